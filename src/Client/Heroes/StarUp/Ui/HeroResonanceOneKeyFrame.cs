/*
 * Shows the planned star-ups as rows that can be switched off, and carries out the rest in one go.
 * BuildHeroOneKeyData asks OneKeyPlan for the plan, and RefreshScrollView sorts it into the rows
 * the recycling list draws on: each item climbs to the window, whose Fill hands it its entry. A
 * toggle changes the set of skipped heroes, after which the roster to come, the total and the
 * visible rows are worked out anew. The button passes the chosen entries to StarUpActions, and the
 * ONEKEY_HERO_STARUP_REFRESH notice starts the round again.
 */
namespace ZovGame;

/// <summary>Every star-up that doubles allow, as a list to tick and to carry out in one go.</summary>
[Template("Prefabs/ui/HeroResonanceOneKeyFrame")]
public sealed class HeroResonanceOneKeyFrame : PaperSheet
{
    public required InitVirtualScroll Content;
    public required TotalStrength Total;
    public required Text Nobody;
    public required Button btnEvolve;
    public required Node BtnEffect, txt_DescNoHero, Heads;

    /// <summary>
    /// Holds the MainId of each row switched off, not its place in the list, so an empty set means
    /// that all are ticked.
    /// </summary>
    readonly HashSet<int> JumpHeroMainIDSet = [];
    List<HeroOneKeyData> resultOneKeyList = [], rows = [];
    /// <summary>Who is left, and as what, once the ticked rows are done.</summary>
    List<RealHeroData> after = [];
    /// <summary>
    /// True from the click until the refresh notice or a refusal, so that one plan is not sent
    /// twice.
    /// </summary>
    bool bClickHandleEvolve;

    public Button btnClose => Cross;

    protected override (string, string?)? Quip => ("marlo", "ui_starup_onekey_quip");

    protected override Node Tree() => Frame("ui_starup_onekey_title",
        Heads = new("Heads", At.Top(44, 76),
            Skin.Label("ui_starup_material", 32, At.Centre(330, 44, x: HeroResonanceOneKeyItem.Helpers), Hues.Quiet)),
        Content = Skin.List(At.Inset(30, 120, 30, 332), HeroResonanceOneKeyItem.Make()),
        txt_DescNoHero = new("txt_DescNoHero", At.Centre(800, 620, y: 60),
            HeroManagePage.Framed(At.Top(520), LittleStage.Cloth("stage"),
                Skin.Picture(Art.Picture("Growth/stool"), At.Spot(Anchor.Bottom, 144, 128, y: 220)), LittleStage.Cloth("curtains")),
            Nobody = Skin.Words("", 38, At.Bottom(230, -160))),
        Total = TotalStrength.Make(At.Bottom(TotalStrength.Height, 200, 60)),
        btnEvolve = Skin.Key(Lacquer.Sun, At.Spot(Anchor.Bottom, 540, 124, y: 116),
            new Node("Text", At.Inset(26, 0, 26, 10), Skin.OnLacquer("ui_starup_onekey", 46, Lacquer.Sun)), BtnEffect = Skin.Shine().Node));

    protected override void WhenEnabled() => this.Listen(NoticeEnum.ONEKEY_HERO_STARUP_REFRESH, RefreshCB);

    public override void Init(object[] objects)
    {
        btnEvolve.Clicked += OnOneKeyEvolveClick;
        BuildHeroOneKeyData();
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_HERO_EVOLVE_ONCLICK_UI_ENTER, "HeroResonanceOneKeyFrame/Init");
    }

    public void BuildHeroOneKeyData()
    {
        // HeroData is looked up afresh at each read and may be null; OfType drops those entries
        // before the planning.
        var heroes = HeroStarUpModule.Instance.StarUpListItemDatas.Select(entry => entry.HeroData);
        resultOneKeyList = OneKeyPlan.Of(heroes.OfType<RealHeroData>());
        // Must be empty before the rows are built, as Chosen reads it there; a new plan starts
        // fully ticked.
        JumpHeroMainIDSet.Clear();
        RefreshScrollView(resultOneKeyList);
    }

    /// <summary>Rows are used again while the list scrolls, so the window remembers which are switched off.</summary>
    public void Fill(HeroResonanceOneKeyItem item, int row) =>
        item.Init(rows[row], after.Find(hero => hero.id == rows[row].MainId), !JumpHeroMainIDSet.Contains(rows[row].MainId),
            on => ItemToggleClick(on, row));

    void RefreshScrollView(List<HeroOneKeyData> plan)
    {
        // Sorted into a list of its own: resultOneKeyList keeps the order of the plan, and Chosen
        // follows that order, not the one on the screen.
        rows = [.. plan.OrderByDescending(entry => entry.TargetStar).ThenByDescending(entry => entry.TargetLevel)];
        // Runs before the list is filled, since Fill looks for its heroes in after.
        UpdateEvoBtnStatus(rows.Count > 0);
        Content.Init(rows.Count);
        Heads.Active = rows.Count > 0;
        Total.Node.Active = rows.Count > 0;
        txt_DescNoHero.Active = rows.Count == 0;
        // The red points count those too who take more than doubles.
        bool byHand = HeroStarUpModule.Instance.StarUpListItemDatas.Exists(entry => entry.redpoint);
        Nobody.Value = byHand ? "ui_starup_onekey_byhand" : "ui_starup_onekey_none";
    }

    void ItemToggleClick(bool isOn, int row)
    {
        if (isOn) JumpHeroMainIDSet.Remove(rows[row].MainId);
        else JumpHeroMainIDSet.Add(rows[row].MainId);
        // With three rows and two switched off, 2 != 3 keeps the button on; the third makes it 3
        // and turns it off. This counts on one row for each MainId.
        UpdateEvoBtnStatus(JumpHeroMainIDSet.Count != rows.Count);
        // Who lends a level in one row may be used up in another.
        Content.Node.Get<RecyclingList>()!.Refresh(rows.Count);
    }

    void UpdateEvoBtnStatus(bool active)
    {
        btnEvolve.Interactable = BtnEffect.Active = active;
        after = HeroModule.RosterAfter(Chosen().Select(entry => (entry.MainId, entry.Materials)));
        Total.Show(after);
    }

    List<HeroOneKeyData> Chosen() => resultOneKeyList.FindAll(entry => !JumpHeroMainIDSet.Contains(entry.MainId));

    void OnOneKeyEvolveClick()
    {
        var handleList = Chosen();
        if (bClickHandleEvolve || handleList.Count == 0) return;
        bClickHandleEvolve = true;
        // A helper who stands in the team needs a confirmation first. Only a refusal frees the
        // flag here; after OneKey it stays set until RefreshCB.
        if (handleList.SelectMany(entry => entry.Materials).Intersect(DataModule.GetTeamList()).Any())
            HeroStarUpModule.Warn("up_star_tips1", () => StarUpActions.OneKey(handleList), refused: () => bClickHandleEvolve = false);
        else StarUpActions.OneKey(handleList);
    }

    void RefreshCB()
    {
        bClickHandleEvolve = false;
        BuildHeroOneKeyData();
    }
}

/// <summary>One star-up of the plan: the hero, his helpers, and what he becomes.</summary>
public sealed class HeroResonanceOneKeyItem : Component, VirtualListItem
{
    /// <summary>The middle between the two helpers.</summary>
    public const float Helpers = 22;

    const float Side = 140, Lift = 4;

    public required ItemHero MainHeroItem, MatHeroItem1, MatHeroItem2, TargetHeroItem;
    public required StarParentUI StarsBefore, StarsAfter;
    public required Toggle ConfirmToggle;

    public static HeroResonanceOneKeyItem Make()
    {
        // The helpers' cells stand 82 to each side of 22, at -60 and 104, under the heading that
        // Tree centres on the same constant.
        var row = new HeroResonanceOneKeyItem
        {
            ConfirmToggle = Skin.Check("", At.Fill()),
            MainHeroItem = Cell(-270),
            MatHeroItem1 = Cell(Helpers - 82),
            MatHeroItem2 = Cell(Helpers + 82),
            TargetHeroItem = Cell(350),
            StarsBefore = Stars(-270),
            StarsAfter = Stars(350),
        };
        row.ConfirmToggle.Node.GetBelow<RoundFill>()!.Node.Area!.Anchored = new(56, 0);
        return row.On(At.Top(216, 0, 14), Skin.Well(At.Fill(), row.ConfirmToggle,
            row.MainHeroItem, Skin.Icon("plus", At.Centre(36, 36, x: -162, y: Lift)), row.MatHeroItem1, row.MatHeroItem2,
            Skin.Icon("chevron_right", At.Centre(56, 56, x: 226, y: Lift)), row.TargetHeroItem, row.StarsBefore, row.StarsAfter));

        static ItemHero Cell(float x) => ItemHero.Make(At.Centre(Side, Side, x: x, y: Lift));

        static StarParentUI Stars(float x) => StarParentUI.Make(At.Centre(Side, 34, x: x, y: -78), 34);
    }

    public void Init(int index) => Node.GetAbove<HeroResonanceOneKeyFrame>()!.Fill(this, index);

    /// <param name="raised">The hero as he will be.</param>
    public void Init(HeroOneKeyData entry, RealHeroData? raised, bool kept, Action<bool> toggled)
    {
        // A reused row may still hold the handler of the entry it showed before, bound to another
        // row number.
        ConfirmToggle.Forget();
        ConfirmToggle.IsOn = kept;
        // Added after IsOn is set, so that restoring a tick does not count as a click.
        ConfirmToggle.Changed += toggled;
        RefreshUIs(entry, raised);
    }

    void RefreshUIs(HeroOneKeyData entry, RealHeroData? raised)
    {
        SetHeroData(MainHeroItem, DataModule.GetHeroData(entry.MainId));
        SetHeroData(MatHeroItem1, DataModule.GetHeroData(entry.MixedId1));
        SetHeroData(MatHeroItem2, DataModule.GetHeroData(entry.MixedId2));
        // In a row that is not ticked he keeps his star.
        raised?.s = entry.TargetStar;
        // A hero missing from the coming roster arrives as null, and his cell is hidden.
        SetHeroData(TargetHeroItem, raised);
        int most = CreatureData.Get(entry.CreatureId).MaxStar;
        // The plan's entry gives both rows of stars: a TargetStar of 5 shows 4 before and 5 after.
        StarsBefore.StarByLv(most, entry.TargetStar - 1);
        StarsAfter.StarByLv(most, entry.TargetStar);
    }

    static void SetHeroData(ItemHero cell, RealHeroData? hero)
    {
        cell.Node.Active = hero != null;
        if (hero == null) return;
        cell.Init(hero, isFightState: true);
        cell.element.Enabled = hero.s != 1;
    }
}
