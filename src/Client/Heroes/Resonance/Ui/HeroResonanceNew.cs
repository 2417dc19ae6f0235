/*
 * Shows the page where the four crystal heroes stand round a campfire above a scrolling grid of
 * slots. InitPage brings the module's state up to date, and PageOn fills the camp, the ribbon with
 * the shared level and the slots from it. While the page is enabled, a notice refreshes the grid
 * alone. The display of the four keeps no data: it asks the module for the ids and matches them by
 * rank to its seats.
 */
namespace ZovGame;

/// <summary>The page of the resonance: the four best round a fire, and below them the logs on which others share their level.</summary>
public sealed class HeroResonanceNew : HeroManagePage
{
    const int Columns = 4;
    const float WordsHeight = 100;

    public required CrystalSacrifiesDisplay sacrifiesDisplay;
    public required InitVirtualScroll slots;
    public required RecyclingList looScrollRect;
    public required Text SharedLevel;

    static ResonanceModule Resonance => ResonanceModule.Instance;

    protected override Node Tree()
    {
        // The list starts at 620 + 100 + 20 = 740, just below the words, which run from 638 to
        // 738.
        var belowCamp = At.Inset(0, Campfire.CampHeight + WordsHeight + 20, 0, Page.Navigation - 30);
        slots = Skin.List(belowCamp, ResonanceSpaceVirtual.Make(), Columns);
        looScrollRect = slots.Node.Get<RecyclingList>()!;
        looScrollRect.Padding = new(Top: 24, Bottom: 110);
        looScrollRect.EarlierOnTop = true;
        return new(nameof(HeroResonanceNew), this, At.Fill(),
            Framed(At.Spot(Anchor.Top, Width, Campfire.CampHeight, y: -Campfire.CampHeight / 2),
                new RoundFill { Color = Color.Hex(0x2B2A66) }.On(At.Fill()), Skin.Glow(At.Centre(1500, 700, y: -40), Color.Hex(0x7B4BD0)),
                Campfire.Camp(), Campfire.Make(x: 0, y: 120), sacrifiesDisplay = CrystalSacrifiesDisplay.Make(),
                Skin.Ribbon("plum", At.Spot(Anchor.Top, 340, 84, y: -54), SharedLevel = Skin.Title("", 48, At.Inset(50, 0, 50, 8)))),
            Skin.Words("ui_resonance_text", 34, At.Top(WordsHeight, Campfire.CampHeight + 18, 60), Hues.Cream),
            slots);
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.REFRESH_RESONANCE_SPACE_UI, RefreshList);

    public override void InitPage()
    {
        Log.Debug($"HeroResonanceNew InitPage, IsOpenResonance : {Resonance.IsOpenResonance}");
        // Tests the unlock conditions only while the resonance is closed; if they are met, this
        // also chooses the crystals. The slots are refreshed below in either case.
        if (!Resonance.IsOpenResonance) Resonance.CheckOpenResonance();
        Resonance.RefreshSpaceData();
    }

    public override void PageOn()
    {
        // First, because choosing the four may change the level and free a slot.
        sacrifiesDisplay.Init();
        // Read only after the display's Init, whose look at CrystalSacrificeId chooses the four
        // when fewer are listed and may thereby set another level.
        SharedLevel.Value = UITools.Level(Resonance.LevelResonance);
        SharedLevel.Color = Resonance.ColorLv;
        slots.Init(Resonance.ResonanceSpaceDataList.Count);
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_HERO_RESONANCE_UI_ENTER, "HeroResonanceNew/PageOn");
    }

    void RefreshList() => looScrollRect.Refresh(Resonance.ResonanceSpaceDataList.Count);
}

/// <summary>The four heroes whose level is shared, alive, each with his level and name. A place without a hero stays empty.</summary>
public sealed class CrystalSacrifiesDisplay : Component
{
    /// <summary>
    /// The order of the seats is the order of rank: the two highest levels take the inner places at
    /// x -172 and 172, the next two the outer and lower ones.
    /// </summary>
    public static CrystalSacrifiesDisplay Make() =>
        new CrystalSacrifiesDisplay().On(At.Fill(), Seat(x: -172, y: 246), Seat(x: 172, y: 246), Seat(x: -378, y: 108), Seat(x: 378, y: 108));

    public void Init()
    {
        var ids = ResonanceModule.Instance.CrystalSacrificeId;
        foreach (var (rank, seat) in Node.Children.Index())
        {
            // With fewer ids than seats, ElementAtOrDefault yields 0 instead of throwing; when no
            // hero is found for the id, the seat is switched off.
            var hero = DataModule.GetHeroData(ids.ElementAtOrDefault(rank));
            seat.Active = hero != null;
            if (hero == null) continue;
            seat.Find("level")!.Get<Text>()!.Value = UITools.Level(hero.level);
            seat.Find("name")!.Get<Text>()!.Value = CreatureData.Get(hero.c).Name;
            // Turns everyone towards the fire in the middle: a seat right of it, with x above 0,
            // looks left.
            seat.GetBelow<StageMark>()!.Show(hero.c, looksLeft: seat.Area!.Anchored.X > 0);
        }
    }

    /// <summary>
    /// Init finds the two texts by the names given here, so these must change together with it.
    /// </summary>
    static Node Seat(float x, float y) => new("Seat", At.Spot(Anchor.Bottom, 0, 0, x: x, y: y),
        StageMark.Make(At.Centre(0, 0), height: 280),
        Skin.Title("", 30, At.Centre(200, 40, y: -26)).Named("name"),
        Skin.Title("", 32, At.Centre(200, 40, y: -62)).Named("level"));
}
