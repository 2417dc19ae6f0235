/*
 * Builds a small hero cell and fills it from a creature's number, star and level, or from a hero's
 * data, which adds the resonance color and the duty chip. InitMatFake turns the cell into a
 * pulsing placeholder and hides some of its parts. Init does not switch all of those on again, so
 * ClearFake has to run before the cell shows a real hero.
 */
namespace ZovGame;

/// <summary>The small cell of a hero: portrait, level and marks in the frame of his star.</summary>
public sealed class ItemHero : Component
{
    const float PlaceholderAlpha = 0.6f;

    public required Image bg, backBack, career, element, icon;
    public required Text levelTitle, TxtStatus;
    public required Node plusObj, levelBG, FightStatus, GoRedPoint;

    /// <summary>
    /// Set only while the cell is a placeholder; EachFrame takes null to mean that there is nothing
    /// to animate.
    /// </summary>
    Group? placeholder;

    /// <param name="framed">Keeps the hat inside the frame.</param>
    public static ItemHero Make(Area at, bool framed = false)
    {
        // Made ahead because it is needed twice: as the TxtStatus field and as a child of
        // FightStatus.
        var status = Skin.Title("", 23, At.Inset(4, 0, 4, 2));
        var cell = new ItemHero
        {
            backBack = Slot.Ground(),
            bg = Slot.Ground(),
            icon = Slot.Part(At.Centre(0, 0)),
            element = Slot.Mark(0),
            career = Slot.Mark(1),
            levelTitle = Skin.Title("", 23, At.Bottom(30, 5, 11), 0),
            plusObj = Skin.Picture(Art.Kit("half_step"), At.BottomRight(30, 30, 3, 33)).Node,
            levelBG = new("levelBG", At.Bottom(28, 6, 6),
                new RoundFill { Color = Lacquer.Ink.WithAlpha(0.3f), Radius = 12, Catches = false }),
            TxtStatus = status,
            FightStatus = new("FightStatus", At.Top(28, 14, -2), new Image { Catches = false }, status) { Active = false },
            GoRedPoint = Skin.Icon("red_dot", At.Spot(Anchor.TopRight, 38, 38, x: -6, y: -6)).Named("GoRedPoint").Node,
        };
        cell.GoRedPoint.Active = false;
        var slot = Slot.Of(cell.backBack, cell.bg, Slot.Bust(cell.icon, new(192, 290), framed),
            cell.element, cell.career, cell.levelBG, cell.levelTitle, cell.plusObj, cell.FightStatus, cell.GoRedPoint);
        return cell.On(at, slot, slot.Body);
    }

    /// <summary>
    /// The opacity swings between 0.48 and 0.72, and one breath takes 2π / 3, about 2.1, on
    /// Clock.Real.
    /// </summary>
    protected override void EachFrame() => placeholder?.Alpha = PlaceholderAlpha + 0.12f * (float)Math.Sin(Clock.Real * 3);

    public void Init(int creatureId, int star, int level)
    {
        var row = CreatureData.Get(creatureId);
        bg.SetStarBgFront(star);
        backBack.SetStarBgBack(star);
        career.SetCareerIcon(row.Career);
        element.SetEleIcon(row.Element);
        SetLevelTitle(level);
        // Odd stars above the first carry the half-step mark: 3 and 5 show it, 1, 2 and 4 do not.
        plusObj.Active = star > 1 && star % 2 == 1;
        // A cell that is used again must not keep the last hero's offset.
        icon.Node.Area!.Anchored = default;
        icon.SetHeroBigIconWithPathId(row.BigIconPath, true, row.Offset_Small);
    }

    public void Init(RealHeroData hero, bool isFightState)
    {
        Init(hero.c, hero.s, hero.l);
        ShowResonanceDisplay(hero.isResonance);
        ShowFightState(hero, isFightState);
    }

    public void ShowResonanceDisplay(bool resonates) => levelTitle.Color = resonates ? ResonanceModule.Instance.ColorLv : Color.White;

    /// <summary>
    /// Dispatch goes before the team: a hero who is both reads IN_DISPATCH. When the chip is
    /// hidden, its text and picture keep their old values, and they are set again before it next
    /// appears.
    /// </summary>
    public void ShowFightState(RealHeroData hero, bool show)
    {
        bool away = hero.IsDispatchInUpStarUI;
        FightStatus.Active = show && (away || DataModule.GetTeamList().Contains(hero.id));
        if (!FightStatus.Active) return;
        TxtStatus.Value = away ? "IN_DISPATCH" : "IN_BATTLE";
        FightStatus.Get<Image>()!.Sprite = Art.Kit(away ? "chip_sky" : "chip_leaf");
    }

    public void SetRed(bool lit) => GoRedPoint.Active = lit;

    public void SetLevelTitle(int level) => levelTitle.Value = string.Format(LocalModule.Local("Lv{0}"), level);

    public ButtonEx InitForBtn()
    {
        // Adds the Image only if the node has none, so calling this again on a used cell does not
        // pile them up.
        if (Node.Get<Image>() == null) Node.Add(new Image());
        return Card.Button(Node);
    }

    /// <summary>The empty place of a helper at the star-up of <paramref name="targethero"/>. It breathes until it is cleared.</summary>
    public void InitMatFake(RealHeroData targethero, bool sameCreature)
    {
        // The star is the one that the star-up row of the target's present star asks of a helper.
        // The level 1 is only a filler, as the level is hidden on the next line.
        Init(targethero.c, CreatureStarUpData.Get(targethero.s).CostStar, 1);
        levelTitle.Node.Active = levelBG.Active = FightStatus.Active = false;
        // Career and portrait show only when the helper must be the same creature. The element
        // stays visible in both cases.
        career.Node.Active = icon.Node.Active = sameCreature;
        placeholder = Node.Get<Group>() ?? Node.Add(new Group());
    }

    /// <summary>
    /// The chip is not switched on again, because ShowFightState decides that for each hero. On a
    /// cell that was no placeholder this only makes sure that the four parts are visible.
    /// </summary>
    public void ClearFake()
    {
        levelTitle.Node.Active = levelBG.Active = career.Node.Active = icon.Node.Active = true;
        // Must come before the reference is dropped. EachFrame stops with it, and the cell would
        // otherwise stay at the opacity of its last frame.
        placeholder?.Alpha = 1;
        placeholder = null;
    }
}
