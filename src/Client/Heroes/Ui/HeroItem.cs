/*
 * Builds a hero's card and fills it, again and again if need be, for one hero after another. Make
 * stacks the layers; Init by creature, star and level then sets every part that differs between
 * heroes and switches badge and glow off. Init by hero data runs that first and adds the level's
 * colour and, on request, the badge for dispatch or team. The other public methods change a card
 * that is already filled, so they belong after Init, which would undo much of what they set.
 */
namespace ZovGame;

/// <summary>The large card of a hero: portrait, level, stars and marks in the frame of his star.</summary>
public sealed partial class HeroItem : Component
{
    /// <summary>
    /// The value of Rare that brings out laurels, the other foot and the outline.
    /// </summary>
    const int Legendary = 2;

    static readonly Color Dimmed = Color.Hex(0x9C94AE);

    public required Text LvText, NameText, TxtStatus;
    public required Image IconImg, CareerImg, EleImg, BGImg, BGBackImg, LightLegend, Mask, Mask2, Foot;
    public required StarParentUI StarUI;
    public required Node ProIcon, FightStatus, BgOutline;
    public required Node[] LegendStaffs;

    (int Most, int Lit) stars;

    /// <summary>A card of this width. Below 165 its words are too small.</summary>
    /// <param name="named">Writes the hero's name below it, outside its place.</param>
    public static HeroItem Make(float width = Card.Width, bool named = false)
    {
        // Made ahead of the card because both TxtStatus and the FightStatus node hold this same
        // text.
        var status = Skin.Title("", 32, At.Inset(8, 0, 8, 4));
        var card = new HeroItem
        {
            BgOutline = Card.Layer().Named(nameof(BgOutline)).Node,
            BGBackImg = Card.Layer(),
            BGImg = Card.Layer(),
            LightLegend = Skin.Glow(At.Fill(), Hues.PaleGold),
            IconImg = Card.Portrait(),
            Foot = Card.Layer(),
            LegendStaffs = [Laurel(Anchor.BottomLeft, 1), Laurel(Anchor.BottomRight, -1)],
            LvText = Skin.Title("", 32, At.Bottom(36, 20, 12)),
            StarUI = StarParentUI.Make(At.Bottom(32, -10), 32),
            ProIcon = Card.Plus(y: Card.Height - 72),
            Mask2 = Card.Veil(),
            Mask = Card.Veil(),
            EleImg = Card.Element(),
            CareerImg = Card.Career(),
            TxtStatus = status,
            FightStatus = new("FightStatus", At.Top(44, 50, -4),
                new Image { Sprite = Art.Kit("chip_leaf"), Catches = false }, status)
            { Active = false },
            NameText = Skin.Title("", 32, At.Bottom(40, -56, -10)),
        };
        card.NameText.Node.Active = named;
        card.LightLegend.Node.Active = false;
        // Listed from back to front. The veils come after portrait, frames and laurels but before
        // level, stars and marks, so a dimmed card can still be read.
        return card.On(Card.Place(width), new Image(), Card.Body(width,
        [
            card.BgOutline, card.BGBackImg, card.BGImg, card.LightLegend, Card.Bust(card.IconImg), card.Foot, .. card.LegendStaffs,
            card.Mask2, card.Mask, card.LvText, card.StarUI, card.ProIcon, card.EleImg, card.CareerImg, card.FightStatus, card.NameText,
        ])).Named(nameof(HeroItem));
    }

    protected override void WhenDestroyed()
    {
        // Lets go of the pictures of the whole branch, including images that others have hung on
        // the card.
        foreach (var image in Node.AllBelow<Image>()) image.Sprite = null;
    }

    public void Init(RealHeroData hero, bool showFightStatus)
    {
        // Must run first, as it switches the badge off. A badge shown before it would be lost.
        Init(CreatureData.Get(hero.c), hero.s, hero.l);
        // White is set again on purpose: the card may have shown a resonant hero before.
        LvText.Color = hero.isResonance ? ResonanceModule.Instance.ColorLv : Color.White;
        if (!showFightStatus) return;
        // Dispatch goes before the team: a hero who is in both shows only the dispatch badge.
        if (hero.IsDispatchInUpStarUI) ShowStatus("IN_DISPATCH", "chip_sky");
        else if (DataModule.GetTeamList().Contains(hero.id)) ShowInTeam(true);
    }

    public void Init(CreatureData creature, int star, int level)
    {
        ShowLevel(level);
        // Level 0 means a card without a level, and its text is hidden.
        LvText.Node.Active = level != 0;
        NameText.Value = creature.Name;
        ShowStars(creature.MaxStar, star);
        BGBackImg.SetLargeBgBack(star, creature.Rare);
        BGImg.SetLargeBgFront(star, creature.Rare);
        LightLegend.Node.Active = FightStatus.Active = false;
        ProIcon.Active = Card.HasPlus(star);
        BgOutline.Get<Image>()!.SetHeroIcon(UITools.StarBgLine(star));
        // Also decides whether the outline given its picture just above is seen.
        ShowLegend(creature.Rare == Legendary);
        CareerImg.SetCareerIcon(creature.Career, nativeSize: true);
        CareerImg.Node.Active = creature.Career != 0;
        EleImg.SetEleIcon(creature.Element, nativeSize: true);
        // Without a picture path the method ends here, so whatever every creature needs has to
        // stand above this line.
        if (creature.BigIconPath.Length == 0) return;
        // A card that is used again must not keep the last hero's offset.
        IconImg.Node.Area!.Anchored = default;
        IconImg.SetHeroBigIconWithPathId(creature.BigIconPath, nativeSize: true, creature.Offset_Big);
    }

    public ButtonEx InitForBtn() => Card.Button(Node);

    /// <summary>Dims a hero who can't be picked.</summary>
    public void ShowMask(bool show, int star)
    {
        // The two veils go together: Mask2 takes the shape of the frame's back and Mask that of
        // its front, for the given star and rarity 0. When hidden they keep their old pictures.
        Mask.Node.Active = Mask2.Node.Active = show;
        // The hat stands out of the frames.
        IconImg.Color = show ? Dimmed : Color.White;
        if (!show) return;
        Mask2.SetLargeBgBack(star, 0);
        Mask.SetLargeBgFront(star, 0);
    }

    public void ShowLegend(bool show)
    {
        foreach (var ornament in LegendStaffs) ornament.Active = show;
        Foot.SetHeroIcon(show ? ConfigInGame.Mask_HeroItem_Legend : ConfigInGame.Mask_HeroItem);
        // The outline follows the rarity here, so a caller who wants it otherwise must call
        // ShowOutLine afterwards.
        ShowOutLine(show);
    }

    public void ShowOutLine(bool show) => BgOutline.Active = show;

    public void ShowInTeam(bool show)
    {
        ShowStatus("IN_BATTLE", "chip_leaf");
        // ShowStatus has just switched the badge on, so this has to come after it. With false the
        // words still change, but out of sight.
        FightStatus.Active = show;
    }

    public void SetResonanceState()
    {
        // Shows the common resonance level in place of the hero's own; SetBeforeResonance turns
        // both colour and level back. Neither brings out a level text that Init hid for level 0.
        LvText.Color = ResonanceModule.Instance.ColorLv;
        ShowLevel(ResonanceModule.Instance.LevelResonance);
    }

    public void SetBeforeResonance(RealHeroData hero)
    {
        LvText.Color = Color.White;
        ShowLevel(hero.level);
    }

    /// <summary>
    /// With inwards at -1 the offset of 10 changes sign and the scale mirrors the picture, so one
    /// drawing serves both corners.
    /// </summary>
    static Node Laurel(Anchor corner, int inwards) =>
        new("Laurel", At.Spot(corner, 84, 84, x: 10 * inwards, y: 30),
            new Image { Sprite = Art.Kit("laurel"), Catches = false })
        { Scale = new(inwards, 1, 1) };

    void ShowLevel(int level) => LvText.Value = UITools.Level(level);

    void ShowStars(int most, int lit)
    {
        // Stands before the comparison because it must be set even when the stars are the same. No
        // lit star hides the whole row.
        StarUI.Node.Active = lit != 0;
        // Spares the row a rebuild when a card is filled with the same pair, such as 3 of 6 twice.
        // The pair starts as 0 and 0, which is harmless because the row is then hidden.
        if (stars == (most, lit)) return;
        stars = (most, lit);
        StarUI.StarByLv(most, lit);
    }

    void ShowStatus(string key, string ground)
    {
        TxtStatus.Value = key;
        // Relies on the image that Make puts on the FightStatus node itself, beside the text.
        FightStatus.Get<Image>()!.Sprite = Art.Kit(ground);
        FightStatus.Active = true;
    }
}
