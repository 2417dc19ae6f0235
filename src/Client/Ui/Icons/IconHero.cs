/*
 * Fills a hero's portrait, stars, name and marks, and picks an entrance by his star. Init must
 * come first: it stores the item and chooses the clip that GetAnimationTime measures and
 * PlayAnimation plays.
 */
namespace ZovGame;

/// <summary>A hero as a reward: portrait, stars and name.</summary>
[Template(IconLoader.HeroTemplate)]
public sealed class IconHero : Component, IconInterface
{
    public required Image head, bg, careericon, eleicon;
    public required Text text;
    public required StarParentUI stars;
    public required ClipPlayer anim;
    public required Button button;
    public Clip[] animations = IconClips.Entrances;

    public ItemObj? item { get; private set; }

    /// <summary>
    /// An index into animations: five stars or more give 2, three or four give 1, fewer give 0.
    /// </summary>
    int Quality => item!.Value switch { > 4 => 2, >= 3 => 1, _ => 0 };

    protected override Node Tree()
    {
        var slot = Slot.Festive(bg = Slot.Ground(),
            Slot.Bust(head = Slot.Part(At.Centre(0, 0)), new(176)), eleicon = Slot.Mark(0), careericon = Slot.Mark(1),
            stars = StarParentUI.Make(At.Bottom(26, 1), 26), text = Slot.Caption());
        return new("hero_icon", this, At.Fill(), slot, anim = new(), button = new() { Enabled = false }, new Image(), slot.Body);
    }

    public void Init(ItemObj item, bool canClick)
    {
        this.item = item;
        var row = CreatureData.Get(item.ID);
        head.SetHeroIcon(row.IconPath, true);
        text.Value = row.Name;
        stars.StarByLv(row.MaxStar, item.Value);
        button.Enabled = canClick;
        if (canClick) button.Clicked += () => ItemDetailFrame.Show(item);
        anim.Clips = [animations[Quality]];
        careericon.SetCareerIcon(row.Career);
        eleicon.SetEleIcon(row.Element);
        // The star is itself the index, so StarBGPath needs an entry for each star a hero can be
        // given with.
        bg.SetHeroIcon(ConfigInGame.StarBGPath[item.Value]);
    }

    public float GetAnimationTime() => anim.Clips[0].Length;

    public void PlayAnimation() => anim.Play();
}
