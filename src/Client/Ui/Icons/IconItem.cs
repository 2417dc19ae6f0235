/*
 * Shows a stack of items or a piece of equipment and picks an entrance by its worth. Init decides
 * by the ID which table to read, draws from that row, then loads the clip; GetAnimationTime and
 * PlayAnimation rely on that clip, so they come after it.
 */
namespace ZovGame;

/// <summary>An item or a piece of equipment as a reward: picture, count and name.</summary>
[Template(IconLoader.ItemTemplate)]
public sealed class IconItem : Component, IconInterface
{
    /// <summary>A digit more would shrink the count until nobody could read it.</summary>
    const int LargestInFull = 99_999;

    public required Image head, bg;
    public required Text lineup, linedown;
    public required ClipPlayer anim;
    public required Button button;
    public string[] animations = IconClips.Paths;

    public ItemObj? item { get; private set; }

    /// <summary>
    /// Only diamonds earn a greater entrance: 50 give 0, 51 to 1000 give 1, and 1001 give 2.
    /// Equipment stays at 0 whatever its own quality.
    /// </summary>
    int Quality => item!.ItemType != ItemData.ItemEnum.Diamond ? 0 : item.Value switch { > 1000 => 2, > 50 => 1, _ => 0 };

    protected override Node Tree()
    {
        var slot = Slot.Festive(bg = Slot.Ground(), head = Slot.Picture(), lineup = Slot.Count(), linedown = Slot.Caption());
        return new("item_icon", this, At.Fill(), slot, anim = new(), button = new() { Enabled = false }, new Image(), slot.Body);
    }

    public void Init(ItemObj item, bool canClick)
    {
        this.item = item;
        bool isEquip = ItemTools.IsEquipID(item.ID);
        if (isEquip) DrawEquip(EquipData.Get(item.ID));
        else DrawItem(ItemTools.KindOf(item.ID)!, item.Value);
        button.Enabled = canClick;
        if (canClick) button.Clicked += () =>
        {
            if (isEquip) EquipNewShowFrame.Show(item.ID);
            else ItemFrame.Show(item.ID);
        };
        // Here the entrances are paths, so the clips must have been added by IconClips.Register
        // before an icon is filled.
        anim.Clips = [CacheModule.Instance.LoadResources<Clip>(animations[Quality])!];
    }

    public float GetAnimationTime() => anim.Clips[0].Length;

    public void PlayAnimation() => anim.Play();

    void DrawEquip(EquipData row)
    {
        head.SetHeroIcon(row.Icon, true);
        bg.SetHeroIcon(EquipModule.Instance.GetBgByQuality(row.Quality));
        lineup.Value = "";
        linedown.Value = row.Name;
    }

    void DrawItem(ItemData row, int count)
    {
        head.SetPicture(row.IconArray[0]);
        bg.SetHeroIcon(IconUI.GetItemBgByQuality(row.Quality));
        // 1 shows nothing, 99999 is written in full as "x99999", and from 100000 on the number is
        // shortened.
        lineup.Value = count == 1 ? "" : count > LargestInFull ? "x" + UITools.ShowBigNumber(count) : $"x{count}";
        linedown.Value = row.Name;
    }
}
