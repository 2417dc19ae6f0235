/*
 * Lets the player pick a hero and his helpers, and plays the star-up on a small stage. The choice
 * itself lives in HeroStarUpModule: clicks on the cells and filters change it there, and the
 * HERO_STARUP_REFRESH_UI notice makes UpdateUI draw the stage, slots, button and list from it
 * again. The PlayUpHeroStarAnim notice starts the show: the helpers bow, StarBurst takes over, and
 * its end opens TransitionFrame. Leaving the page goes through DestroyPage, which first ends a
 * show that is still running.
 */
using static ZovFramework.AnalyticsKeys;
using Report = EventReport.EventEnum;

namespace ZovGame;

/// <summary>The page of the star-up: the chosen hero on a stage between his helpers, above the list from which all three are taken.</summary>
public sealed class HeroStarUpNew : HeroManagePage
{
    const int Columns = 5, FramesToEffect = 18;
    /// <summary>
    /// Stacked from the stage down: with a stage of 660 the keys begin at 684 and the list at 818.
    /// </summary>
    const float KeysTop = LittleStage.Height + 24, KeysHeight = 120, ListTop = KeysTop + KeysHeight + 14, ScrollSeconds = 0.2f;

    public required HeroScreen screen;
    public required InitVirtualScroll candidates;
    public required RecyclingList loopScrollRect;
    public required ItemHero StarUpTarget;
    public required ItemHero[] Mats;
    public required Button BtnTarget, BtnStarUp, BtnStarUpDeep;
    public required Button[] BtnMats;
    public required Node topTargetRedPoint, topTargetDisplay, topTargetEffect;
    public required Node MatSecondDisplay, ChooseHeroLight, StarUpBtnLight, readyDisplay;
    public required Node[] MatPos, topMatRedPoint, topMatStars;
    public required StageMark Hero;
    public required StarParentUI HeroStars;
    public required StarParentUI[] MatStars;
    public required HelperBow[] UpStarAnims;
    public required StarBurst starUpEffect;
    public required TextEx TxtChooseHeroStatus, Needs;
    public required StarUpBtnDisplay starUpBtnDisplay;
    public required Node Nobody;

    /// <summary>
    /// Set while the show runs, so that DestroyPage knows whether it still has to end it.
    /// </summary>
    bool playing;

    static HeroStarUpModule Stars => HeroStarUpModule.Instance;

    protected override Node Tree()
    {
        candidates = Skin.List(At.Inset(156, ListTop, 14, Page.Navigation - 30), StarUpListItemVirtual.Make(), Columns);
        loopScrollRect = candidates.Node.Get<RecyclingList>()!;
        loopScrollRect.Gap = new(20, 48);
        loopScrollRect.Padding = new(Top: 62, Bottom: 110);
        loopScrollRect.EarlierOnTop = true;
        return new(nameof(HeroStarUpNew), this, At.Fill(),
            Theatre(),
            BtnStarUpDeep = Skin.Key("ui_starup_onekey", Lacquer.Sky, At.TopLeft(400, KeysHeight, x: 30, y: KeysTop), size: 42),
            BtnStarUp = Skin.Key(Lacquer.Sun, At.TopRight(600, KeysHeight, x: 30, y: KeysTop),
                starUpBtnDisplay = StarUpBtnDisplay.Make(At.Spot(Anchor.Left, 250, 72, x: 150, y: 5)),
                new Node("Text", At.Inset(284, 0, 24, 10), Skin.OnLacquer("ui_starup_tab", 46, Lacquer.Sun)),
                StarUpBtnLight = Skin.Shine().Node),
            screen = HeroScreen.Column(At.TopLeft(124, 596, x: 26, y: ListTop + 10)),
            candidates,
            Nobody = Skin.Title("ui_heroes_nobody", 44, At.TopRight(860, 80, x: 40, y: ListTop + 240)).Node);
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.PlayUpHeroStarAnim, () => Run(OnPlayUpHeroStarAnim()));
        this.Listen(NoticeEnum.HERO_STARUP_REFRESH_UI, UpdateUI);
    }

    public override void InitPage()
    {
        BtnStarUp.Clicked += OnStarUpClick;
        BtnStarUpDeep.Clicked += () => ZovFrame.ShowFrame(FrameEnum.HeroResonanceOneKeyFrame);
        screen.RegToggleHandlerElement(OnElementSelect);
        screen.RegScreenFinishHandler(OnScreenEnd);
        BtnTarget.Clicked += () => Stars.ClearTarget();
        // Each box keeps its own slot number; the helper in it is looked up only at the click.
        foreach (var (slot, box) in BtnMats.Index()) box.Clicked += () => LateMatClick(slot);
        starUpEffect.Ended = OnStarUpEffectEnd;
        Stars.RefreshDispatchIDs();
        Stars.RefreshData(clearSelectNum: true);
    }

    public override void PageOn()
    {
        Stars.HasStage = true;
        candidates.Init(Stars.StarUpListItemDatas.Count);
        UpdateUI();
        // A bow plays as soon as its node is switched on, so one cut short by leaving could
        // otherwise start again.
        foreach (var bow in UpStarAnims) bow.Node.Active = false;
        AnalyticsModule.Instance.ReportEvent(Report.E_HERO_EVOLVE_UI_ENTER, "HeroStarUpNew/PageOn");
    }

    public override void PageOff()
    {
        foreach (var element in screen.elements) element.IsOn = false;
        DestroyPage();
    }

    public override void DestroyPage()
    {
        // If the show is cut short, its end is made up for here, so TransitionFrame still opens.
        // That clears playing, so a second call does not open it again.
        if (playing) OnStarUpEffectEnd();
        Stars.HasStage = false;
        Stars.RefreshData(clearSelectNum: true);
    }

    Node Theatre()
    {
        // Slot 0 is the left wing at -290, slot 1 the right one at 290; the arrays below share
        // this order.
        float[] wings = [-LittleStage.Wing, LittleStage.Wing];
        StageMark[] helpers = [.. wings.Select(x => StageMark.Make(LittleStage.OnFloor(x), height: 270))];
        Hero = StageMark.Make(LittleStage.OnFloor(0), height: 350);
        UpStarAnims = [.. helpers.Select(HelperBow.Make)];
        // Framed, as a tall hat would cover the stars.
        Mats = [.. wings.Select(_ => ItemHero.Make(At.Fill(), framed: true))];
        MatStars = [.. wings.Select(_ => StarParentUI.Make(At.Fill(), 46))];
        topMatStars = [.. MatStars.Select(stars => Skin.Pill(At.Spot(Anchor.Top, 160, 52, y: 31), stars))];
        topMatRedPoint = [.. wings.Select(_ => TakeBackMark())];
        // Filled at once, so the three arrays it draws on must exist before this line.
        MatPos = [.. wings.Select((_, slot) => new Node("MatPos", At.Fill(), topMatStars[slot], Mats[slot], topMatRedPoint[slot]))];
        BtnMats = [.. wings.Select((x, slot) => Box(x, MatPos[slot]))];
        MatSecondDisplay = BtnMats[1].Node;
        // Placed by its middle, so half the height of 660 is taken off to bring the upper edge to
        // the top of the page. The entries run from back to front, with the sparks last.
        return Framed(At.Spot(Anchor.Top, Width, LittleStage.Height, y: -LittleStage.Height / 2),
        [
            LittleStage.Cloth("stage"),
            readyDisplay = Skin.Rays(At.Spot(Anchor.Bottom, 640, 560, y: LittleStage.Floor + 160)).Node,
            topTargetEffect = Skin.Picture(Art.Picture("Growth/beam"), At.Spot(Anchor.Top, 480, 470, y: -235)).Node,
            ChooseHeroLight = new("ChooseHeroLight", At.Fill(),
                Skin.Picture(Art.Picture("Growth/stool"), At.Spot(Anchor.Bottom, 180, 160, y: LittleStage.Floor + 64)),
                Skin.Figure("big/pim", At.Spot(Anchor.Bottom, 270, 270, x: -310, y: LittleStage.Floor + 135)),
                Skin.Bubble(At.Spot(Anchor.Top, 520, 110, x: 20, y: -190), new Pop { Delay = 0.3f },
                    Skin.Words("ui_starup_free_stage", 32, At.Inset(28, 8, 28, 8)))),
            .. helpers, Hero,
            LittleStage.Cloth("curtains"),
            topTargetDisplay = Skin.Pill(At.Spot(Anchor.Bottom, 250, 52, y: LittleStage.Floor - 34),
                HeroStars = StarParentUI.Make(At.Fill(), 46)),
            Skin.Ribbon("plum", At.Spot(Anchor.Top, 820, 74, y: -48), TxtChooseHeroStatus = Skin.Title("", 34, At.Inset(50, 0, 50, 8))),
            .. BtnMats,
            BtnTarget = Box(0, StarUpTarget = ItemHero.Make(At.Fill(), framed: true), topTargetRedPoint = TakeBackMark()),
            Needs = Skin.Title("", 28, At.Spot(Anchor.Top, 600, 40, y: -106)),
            .. UpStarAnims, starUpEffect = StarBurst.Make(Hero),
        ]);

        // Vacancy lies before the content, and shows when the cell laid over it is switched off.
        static Button Box(float x, params ReadOnlySpan<Thing?> content) => new Button().On([LittleStage.Box(x), Skin.Click(),
            new RoundFill { Color = Lacquer.Ink.WithAlpha(0.45f), Radius = 26 }, Vacancy(), .. content]);

        static Image Vacancy() => new Image { Sprite = Art.Icon("heroes"), Color = Hues.Mist.Fade(0.22f), Catches = false }.On(At.Fill(26));

        static Node TakeBackMark() => new("TakeBack", At.Spot(Anchor.TopRight, 48, 48, x: -8, y: -10),
            new RoundFill { Color = Lacquer.Coral.Face, Radius = 22, Line = 4 }, Skin.Icon("close", At.Fill(10)));
    }

    static void OnElementSelect(int element, bool on)
    {
        if (on) Stars.AddSelectEleNums(element);
        else Stars.RemoveSelectEleNum(element);
    }

    void OnScreenEnd()
    {
        // The module goes first, as RefreshList takes the count of entries from it; the stage is
        // left as it is.
        Stars.RefreshStarUpAfterScreen();
        RefreshList();
    }

    static void LateMatClick(int slot)
    {
        if (!Stars.IsEmptyMatId(Stars.MatHeroIDs[slot])) Stars.RemoveMat(Stars.MatHeroIDs[slot]);
    }

    static void OnStarUpClick()
    {
        // Kept in a local, as the report below still needs him after HandleUpStar.
        if (Stars.UpStarHero is not { } hero) return;
        Stars.HandleUpStar();
        AnalyticsModule.Instance.ReportEvent(Report.E_HERO_EVOLVE, "HeroManageUI/HeroStarUpNew/BtnStarUp",
            P_HERO_FIRST_START_UP, Saved.Read(DataModule.Key_A_upstarnum, 0) == 0, P_HERO_CREATURE_ID, hero.c, P_HERO_STAR, hero.s);
    }

    /// <summary>
    /// The order matters for Needs: UpdateTarget switches it on with a hero, and
    /// UpdateBtnStarUpDisplay may only switch it off again.
    /// </summary>
    void UpdateUI()
    {
        var target = Stars.UpStarHero;
        UpdateTarget(target);
        UpdateMats(target);
        UpdateBtnStarUpDisplay();
        RefreshList();
    }

    void UpdateTarget(RealHeroData? target)
    {
        StarUpTarget.Node.Active = topTargetRedPoint.Active = topTargetDisplay.Active = Needs.Node.Active = target != null;
        // The show switches the beam off, so it is lit again here, with or without a hero.
        topTargetEffect.Active = true;
        Hero.Show(target?.c ?? 0);
        if (target == null) return;
        StarUpTarget.Init(target, isFightState: true);
        HeroStars.StarByLv(target.maxStar(), target.s);
        Needs.Value = CreatureStarUpData.Get(target.s).IsSameCreature ? "ui_starup_needs_same" : "ui_starup_needs_element";
    }

    void UpdateMats(RealHeroData? target)
    {
        // The second slot is hidden only for a hero who needs no second helper.
        MatSecondDisplay.Active = target == null || Stars.MatCostNum > 1;
        int star = target == null ? 0 : CreatureStarUpData.Get(target.s).CostStar;
        foreach (var (slot, box) in Mats.Index())
        {
            var helper = DataModule.GetHeroData(Stars.MatHeroIDs[slot]);
            // OnPlayUpHeroStarAnim hides these nodes, so each redraw brings them back.
            MatPos[slot].Active = true;
            box.Node.Active = topMatStars[slot].Active = target != null && slot < Stars.MatCostNum;
            topMatRedPoint[slot].Active = helper != null;
            // The right-hand helper is turned round to face the middle; 0 clears the place.
            UpStarAnims[slot].Helper.Show(helper?.c ?? 0, looksLeft: slot == 1);
            // Shows the star that is asked of a helper, not the one he has: a CostStar of 3 is
            // passed as 3 out of 4.
            MatStars[slot].StarByLv(star + 1, star);
            // The hint of an earlier draw goes first; then the slot shows its helper, a hint of
            // what is wanted, or nothing.
            box.ClearFake();
            if (helper != null) box.Init(helper, isFightState: true);
            else if (target != null) box.InitMatFake(target, CreatureStarUpData.Get(target.s).IsSameCreature);
        }
    }

    void UpdateBtnStarUpDisplay()
    {
        bool ready = Stars.CanStarUpNow();
        BtnStarUp.Interactable = StarUpBtnLight.Active = readyDisplay.Active = ready;
        ChooseHeroLight.Active = !Stars.ExistUpStarHero;
        TxtChooseHeroStatus.Value = ready ? "TXT_READY_TO_EVOLVE" : Stars.ExistUpStarHero ? "TXT_SELECT_CARDS_AS_MATS" : "choose_a_hero";
        Needs.Node.Active &= !ready;
        starUpBtnDisplay.UpdateUI(ready);
    }

    void RefreshList()
    {
        loopScrollRect.Refresh(Stars.StarUpListItemDatas.Count);
        Nobody.Active = loopScrollRect.Count == 0;
        int firstHelper = Stars.GetItemIndexForMat();
        // Scrolls only while helpers are still wanted. An index of 0 is at the start already, and
        // a negative one is passed over too.
        if (Stars.ExistUpStarHero && !Stars.CanStarUpNow() && firstHelper > 0) loopScrollRect.ScrollTo(firstHelper, ScrollSeconds);
    }

    /// <summary>
    /// Touches are blocked for 20 frames and the 1.35 seconds of StarBurst, two frames more than
    /// the wait and the burst below take.
    /// </summary>
    IEnumerator<Wait> OnPlayUpHeroStarAnim()
    {
        playing = true;
        // The list still shows the helpers who are gone.
        ZovTouchManager.Block((FramesToEffect + 2) * Clock.Frame + StarBurst.Seconds);
        AudioModule.Instance.Sound_Custom("star_gather");
        int helpers = Stars.GetMatCount(useTemp: true);
        // The range starts at slot 0, so a count of one plays only the left bow; a count above two
        // would overrun the arrays.
        foreach (var bow in UpStarAnims[..helpers]) bow.Node.Active = true;
        yield return Wait.Frames(FramesToEffect);
        // The bows were started above and run on by themselves while the cells vanish and the
        // burst begins.
        foreach (var box in MatPos[..helpers]) box.Active = false;
        starUpEffect.Node.Active = true;
        topTargetEffect.Active = false;
    }

    void OnStarUpEffectEnd()
    {
        // playing is cleared before the frame opens, so that leaving the page from then on does
        // not run this a second time.
        playing = starUpEffect.Node.Active = false;
        ZovFrame.ShowFrame(FrameEnum.TransitionFrame);
    }
}
