/*
 * Draws a reward as an icon: a hero's portrait with stars and element, or an item's picture with
 * its count. Tree builds the nodes and fills the image and text fields, so it has to run before
 * Init, which writes the ItemObj into them. The animation members answer for IconInterface with a
 * length of 0 and no movement.
 */
namespace ZovGame;

/// <summary>A reward in a level's row. It makes no entrance.</summary>
public abstract class SpTaskIcon : Component, IconInterface
{
    public required Image head, bg;

    public ItemObj? item { get; protected set; }

    public abstract void Init(ItemObj item, bool canClick);

    public float GetAnimationTime() => 0;

    public void PlayAnimation() { }
}

public sealed class SpTaskIconHero : SpTaskIcon
{
    public required Image eleicon;
    public required Text text;
    public required StarParentUI stars;

    protected override Node Tree()
    {
        var slot = Slot.Of(bg = Slot.Ground(), Slot.Bust(head = Slot.Part(At.Centre(0, 0)), new(176)), eleicon = Slot.Mark(0),
            stars = StarParentUI.Make(At.Bottom(26, 1), 26), text = Slot.Caption());
        // The row has no room below its cells.
        text.Node.Active = false;
        return new(nameof(SpTaskIconHero), this, At.Fill(), slot, slot.Body);
    }

    /// <summary>
    /// For a hero, item.Value is the star level, not a count: it sets both the stars and the
    /// background. canClick has no effect here.
    /// </summary>
    public override void Init(ItemObj item, bool canClick)
    {
        this.item = item;
        var row = CreatureData.Get(item.ID);
        head.SetHeroIcon(row.IconPath, true);
        text.Value = row.Name;
        stars.StarByLv(row.MaxStar, item.Value);
        eleicon.SetEleIcon(row.Element);
        bg.SetLargeBgBack(item.Value, row.Rare);
    }
}

public sealed class SpTaskIconItem : SpTaskIcon
{
    public required Text lineup;
    public required Button button;

    protected override Node Tree()
    {
        var slot = Slot.Of(bg = Slot.Ground(), head = Slot.Picture(scale: 1.3f), lineup = Slot.Count());
        return new(nameof(SpTaskIconItem), this, At.Fill(), slot, button = new(), new Image(), slot.Body);
    }

    public override void Init(ItemObj item, bool canClick)
    {
        this.item = item;
        var kind = ItemTools.KindOf(item.ID)!;
        head.SetPicture(kind.IconArray[1]);
        bg.SetHeroIcon(IconUI.GetItemBgByQuality(kind.Quality));
        lineup.Value = $"x{UITools.ShowBigNumber(item.Value)}";
        // Init adds a handler and removes none, so a second call on the same icon would open the
        // window twice for one tap.
        if (canClick) button.Clicked += () => Explain(item);
    }

    static void Explain(ItemObj item)
    {
        if (item.ItemType == ItemData.ItemEnum.Creature) ItemDetailFrame.Show(item);
        else if (item.ItemType != ItemData.ItemEnum.Equip) ItemFrame.Show(item.ID);
        else
        {
            // The level of the player's own equipment decides the view: level 0 shows the piece as
            // not owned, level 3 as owned at 3.
            int level = DataModule.GetEquip(item.ID);
            EquipDetailFrame.Show(item.ID, own: level > 0, level);
        }
    }
}
