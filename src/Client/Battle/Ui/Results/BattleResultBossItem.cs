namespace ZovGame;

/// <summary>What one box of a challenge held.</summary>
public sealed class BattleResultBossItem : Component
{
    public required Image icon, ground;
    public required Text num;

    /// <summary>Switched off; it springs up when it is switched on.</summary>
    public static BattleResultBossItem Make()
    {
        var box = new BattleResultBossItem { ground = Slot.Ground(), icon = Slot.Picture(), num = Slot.Count() };
        var slot = Slot.Of(box.ground, box.icon, box.num);
        box.On(At.Centre(Slot.Side, Slot.Side), new Pop(), slot, slot.Body).Node.Active = false;
        return box;
    }

    public void Init(ItemObj item, bool canClick)
    {
        var kind = ItemTools.KindOf(item.ID)!;
        ground.SetHeroIcon(IconUI.GetItemBgByQuality(kind.Quality));
        icon.SetPicture(kind.IconArray[0]);
        num.Value = UITools.ShowBigNumber(item.Value).TrimEnd();
    }
}
