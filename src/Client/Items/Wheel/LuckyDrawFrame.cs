/*
 * Plays out a spin of the prize wheel whose result is already paid for and saved. A tap goes
 * through Spin to LuckyDrawModule, whose answer reaches BeginShowing and starts the light; the
 * SHOW_DRAW_RESULT notice shortly after schedules the won block, and EachFrame moves the light
 * until it stops there. Further prizes of the same draw get quick runs, until ShowPrizes ends the
 * draw, be it after the last stop, by the skip key or at the season's end. The field shown marks a
 * draw in progress: it has to be set before that notice comes, and cleared only once the delayed
 * steps are stopped.
 */
using static EventReport.EventEnum;

namespace ZovGame;

/// <summary>
/// Stop is the state with spin keys and a live close key. Draw shows the skip key in grey, CanSkip
/// makes it live, and Wait leaves its visibility as it was.
/// </summary>
public enum LuckyDrawState { Draw, CanSkip, Stop, Wait }

/// <summary>The wheel's booth: a light runs round the blocks, and stops on the prizes that are already saved.</summary>
[Template("Prefabs/ui/LuckyDrawFrame")]
public sealed partial class LuckyDrawFrame : ZovFrame
{
    /// <summary>
    /// The first two count from SHOW_DRAW_RESULT: the light circles without a target for a second,
    /// but can be skipped after a tenth.
    /// </summary>
    const float SHOW_RESULT_DELAY = 1, CanSkip_DELAY = 0.1f, QuickResultDelay = 0.1f;
    const float SkipSeconds = 0.5f, CloseAfter = 1, LeapSeconds = 0.9f;
    /// <summary>Seconds between two ticks. The light is up to three times as fast, and as many ticks would be a buzz.</summary>
    const double TickGap = 0.08;
    const int Papers = 6;
    /// <summary>Where it has come by itself: for so many seconds a tap may still be meant for home, whose tabs lie under the keys.</summary>
    const float Surprise = 1.2f;

    readonly RunningLight light = new();
    /// <summary>The delayed steps of the draw that is being shown.</summary>
    readonly List<Routine> steps = [];
    /// <summary>
    /// The draw that is being shown, from its answer until its prizes are, also while the light rests between two runs.
    /// Meanwhile an earlier one may be answered, whose window has closed.
    /// </summary>
    LuckyDrawModule.Prizes? shown;
    /// <summary>
    /// Set once the season has changed; from then on AllowSpins can only lock, and a late answer
    /// bypasses the light.
    /// </summary>
    bool closing;
    /// <summary>
    /// The first is in Clock.Real, the second in Clock.Game, so they must not be compared.
    /// spinsFrom stays 0, which blocks nothing, unless ComeByItself sets it.
    /// </summary>
    double ticked, spinsFrom;

    /// <summary>
    /// False also while the light rests on one prize before running to the next; shown covers the
    /// whole draw.
    /// </summary>
    public bool IsDrawing => light.IsDrawing;
    /// <summary>From the tap that pays until the prizes lie there.</summary>
    public bool OwesPrizes => !BtnSpin.Interactable;

    static LuckyDrawModule Wheel => LuckyDrawModule.Instance;
    static int SinglePrice => LuckyDrawModule.Price(Wheel.IsNewDay ? LuckyDrawModule.FreeCost : LuckyDrawModule.SingleCost);
    static int MultiPrice => LuckyDrawModule.Price(LuckyDrawModule.MultiCost);

    bool IsOpen => !closing && ZovFrameManager.Instance!.Listed.Contains(this);

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.SHOW_DRAW_RESULT, ShowResult);
        this.Listen(NoticeEnum.UPDATE_LUCKY_DRAW_UI, UpdateUI);
        this.Listen(NoticeEnum.LUCKYDRAW_SEASON_END, ChangeSeason);
        this.Listen(NoticeEnum.DIAMOND, UpdateCost);
    }

    protected override void WhenDisabled()
    {
        // Closed in the middle of a draw, the window must give back the diamonds it withheld from
        // the counter.
        if (shown != null) HideInPurse(0);
    }

    protected override void EachFrame()
    {
        if (light.Advance(Clock.Delta) is not { } lit) return;
        PointAt(lit);
        // Advance ends the run before it returns the won block, so a light that no longer draws
        // means that this is the one.
        if (light.IsDrawing) Pass(Blocks[lit]);
        else StopOn(Blocks[lit]);
    }

    /// <summary>Over home, without the player having asked for it.</summary>
    public static void ComeByItself()
    {
        ShowFrame(FrameEnum.LuckyDrawFrame);
        // Shown at 40.0, the wheel drops a tap at 41.0 and takes one at 41.2.
        if (ZovFrameManager.Instance!.GetFrame(FrameEnum.LuckyDrawFrame) is LuckyDrawFrame wheel) wheel.spinsFrom = wheel.Clock.Game + Surprise;
    }

    public override void Init(object[] objects)
    {
        ShowSeason();
        Wheel.InitAccumulationData();
        MakeTiles();
        foreach (var (index, block) in Blocks.Index()) block.Init(index);
        SetBtnState(LuckyDrawState.Stop);
        BtnClose.Clicked += Hide;
        BtnSpin.Clicked += OnSpinClick;
        BtnSpinMulti.Clicked += OnSpinMultiClick;
        BtnSkip.Clicked += ShowPrizes;
        OfferTestKeys();
        Wheel.RefreshDay();
        // RefreshDay announces a change only when the free spin comes back, so the first painting
        // is done here. It needs the tiles made above.
        UpdateUI();
        // Opened in the moment between two seasons, it has missed the end of the old one.
        this.Listen(NoticeEnum.LUCKYDRAW_ENTRANCE_CHECK, ChangeSeason);
        AnalyticsModule.Instance.ReportEvent(E_LUCKYDRAW_UI_ENTER, "LuckyDrawFrame/Init");
    }

    static void ShowPrice(Text text, int price)
    {
        text.Value = $"{price}";
        bool lacking = DataModule.Diamond < price;
        text.Color = ColorTools.ToColor(lacking ? "FFFF0014" : "FFFFFFFF");
        text.Lettering = lacking ? new(Style.Display, 0.12f, 0, Color.White) : Lettering.Edged;
    }

    void ShowSeason()
    {
        // Between seasons the module may still hold the dates of the last one it entered.
        ActiveDuration.Value = Wheel.IsInSeason ? TimeTools.Period(Wheel.SeasonStart, Wheel.SeasonEnd) : "";
        SeasonImg.SetPicture(Wheel.Season.BgPath);
        SeasonBgImg.Sprite = CacheModule.Instance.LoadResources<Sprite>(Wheel.Season.Background);
        ObjTools.ClearChild(SeasonHeroParent);
        ObjTools.CreateFromTemplate(SeasonHeroParent, Wheel.Season.DisplayPrefab);
    }

    void MakeTiles()
    {
        var template = BoxParent.Children[0];
        // The template stays among the children; being inactive, it is passed over when
        // UpdateProgress numbers the tiles.
        template.Active = false;
        int rewards = Wheel.Accumulation.Frequency.Length;
        ProgressBar.Max = rewards;
        for (int index = 0; index < rewards; index++)
        {
            var tile = ObjTools.CopyObject(BoxParent, template);
            tile.Active = true;
            tile.Get<ItemDrawAccumulation>()!.Init(index);
            // With five rewards the notches lie at 0.1, 0.3 and so on to 0.9, the same tile
            // middles that BarLength aims at.
            var notch = At.Spot(new((index + 0.5f) / rewards, 0.5f), 6, 20);
            new RoundFill { Color = Hues.Cream, Radius = 3 }.On(notch).Node.Parent = ProgressBar.Node;
        }
    }

    /// <summary>
    /// Without DEBUG the call in Init is left out of the build; with it, GM must be set as well.
    /// </summary>
    [System.Diagnostics.Conditional("DEBUG")]
    void OfferTestKeys()
    {
        const int Spins = 50;
        if (!SDK_Configs.GM) return;
        TestBtn.Node.Active = TestBtn2.Node.Active = true;
        TestBtn.Clicked += Wheel.ClearDrawData;
        TestBtn2.Clicked += () => EventModule.Instance.InOneUpload(() => DataModule.LuckyDrawTimes += Spins,
            () => Log.Debug("LuckyDrawTimes : " + DataModule.LuckyDrawTimes));
    }

    void UpdateUI()
    {
        UpdateCost();
        UpdateProgress();
    }

    void UpdateCost()
    {
        bool free = Wheel.IsNewDay;
        Skin.Paint(BtnSpin, free ? Lacquer.Leaf : Lacquer.Sun);
        ShowPrice(SpinPrice, SinglePrice);
        ShowPrice(Spin5Price, MultiPrice);
        SpinPrice.Node.Parent!.Active = SpinCostIcon.Node.Active = SpinPrice.Node.Active = !free;
        dailyTag.Active = free;
        SpinOneTitle.Value = free ? StringConfig.FREE : StringConfig.Luckydraw_spin_one_title;
        if (free) FreeButtonAnim.Play();
        else FreeButtonAnim.Stop();
        BtnSpin.Node.Parent!.Scale = Vector3.One;

        int singly = LuckyDrawModule.Price(LuckyDrawModule.SingleCost) * Con.Int(Con.LuckyDrawTimes_Five);
        // Five spins at 100 against 450 together give 100 * 50 / 500, shown as -10%. The division
        // rounds down.
        DisCount.Active = !free && MultiPrice < singly;
        if (DisCount.Active) Saving.Value = $"-{100 * (singly - MultiPrice) / singly}%";
    }

    void UpdateProgress()
    {
        int spins = DataModule.LuckyDrawTimes;
        CurSpinTime.Value = $"{spins}";
        ProgressBar.Value = BarLength(spins);
        foreach (var (index, tile) in BoxParent.Children.Where(tile => tile.Active).Index())
            tile.Get<ItemDrawAccumulation>()!.SetState((int)LuckyDrawModule.StateOf(index));
    }

    /// <summary>In tiles: the bar comes to the middle of each with its number of spins, and to its own end with the last.</summary>
    static float BarLength(int spins)
    {
        var needs = Wheel.Accumulation.Frequency;
        int next = Array.FindIndex(needs, need => spins < need);
        // The step to the full length is a jump: with needs of 10, 30 and 60, 59 spins give about
        // 2.47 and 60 give 3.
        if (next < 0) return needs.Length;
        int before = next == 0 ? 0 : (int)needs[next - 1];
        // With the same needs, 5 spins give 0.25, 10 give 0.5 and 20 give 1. The divisor is above
        // zero, because the need before is at most spins and the next one is greater.
        return float.Lerp(Math.Max(0, next - 0.5f), next + 0.5f, (spins - before) / (float)(needs[next] - before));
    }

    void SetBtnState(LuckyDrawState state)
    {
        bool stopped = state == LuckyDrawState.Stop;
        BtnSpin.Node.Parent!.Active = BtnSpinMulti.Node.Parent!.Active = stopped;
        BtnClose.Interactable = stopped;
        ColorTools.SetGray(BtnClose.Node, !stopped);
        BtnSkip.Interactable = state == LuckyDrawState.CanSkip;
        ColorTools.SetGray(BtnSkip.Node, state == LuckyDrawState.Draw);
        if (state != LuckyDrawState.Wait) BtnSkip.Node.Active = !stopped;
    }

    void AllowSpins(bool allowed) => BtnSpin.Interactable = BtnSpinMulti.Interactable = allowed && !closing;

    void OnSpinClick() => Spin(BtnSpin, Con.LuckyDrawTimes_One, ItemGetReason.LUCKYDRAW, kind: "1");

    void OnSpinMultiClick() => Spin(BtnSpinMulti, Con.LuckyDrawTimes_Five, ItemGetReason.LUCKYDRAW_5, kind: "5");

    void Spin(Button key, string times, string reason, string kind)
    {
        // Returns before anything is locked or paid, so a dropped tap has no effect.
        if (Clock.Game < spinsFrom || ZovFrameManager.Instance!.StillCloses()) return;
        // Locked before the request, or a second tap could pay again while the answer is under
        // way. A failure unlocks at once, a success in ShowPrizes.
        AllowSpins(false);
        string trigger = UITools.GetTriggerPath(key.Node);
        ItemModule.NoteSource(trigger, reason);
        // ReportDraw reads both values back after the answer and parses kind as a number, so it
        // must stay a numeral.
        ThinkingModule.Instance.SetProperty(E_DRAW, trigger, kind);
        Wheel.Draw(Con.Int(times), success: BeginShowing, fail: () => AllowSpins(true));
    }

    void BeginShowing(LuckyDrawModule.Prizes prizes)
    {
        // The prizes are saved even if the window has gone meanwhile, so they are shown without
        // the light.
        if (!IsOpen)
        {
            WheelActions.ShowPrizes(prizes);
            return;
        }
        shown = prizes;
        // The won diamonds are already in the player's data; the counter would betray them before
        // the light stops.
        HideInPurse(prizes.Granted.Where(stack => stack.ID == ItemTools.ID_Diamond).Sum(stack => stack.Value));
        light.StartDrawing(quick: false);
        SetBtnState(LuckyDrawState.Draw);
    }

    static void HideInPurse(int diamonds) => ZovFrameManager.Instance?.TopBar?.diamonds.Withhold(diamonds);

    void ShowResult()
    {
        // The notice carries no draw, so it may belong to one whose window has closed, or come
        // when this one is already scheduled.
        if (shown == null || steps.Count > 0) return;
        Later(CanSkip_DELAY, ShowSkip);
        Later(SHOW_RESULT_DELAY, SetResultBlockIndex);
    }

    /// <summary>
    /// Steps that have run stay listed until ShowPrizes clears them, which lets ShowResult see that
    /// a draw has begun. Use plain After for what must survive a skip.
    /// </summary>
    void Later(float seconds, Action step) => steps.Add(After(seconds, step));

    void ShowSkip() => SetBtnState(LuckyDrawState.CanSkip);

    void SetResultBlockIndex()
    {
        // Taking the box out leaves in the queue just the prizes that still need a run.
        if (shown!.DropBoxes.TryDequeue(out int box)) light.RewardBlockIndex = box;
        else Log.Error("DropBoxes is empty !!!");
    }

    void PointAt(int block)
    {
        var place = ItemDraw.PlaceOf(block);
        // Zero points up: a block at (0, 1) gives 0, one at (1, 0) gives -90.
        Hand.Angle = float.RadiansToDegrees(MathF.Atan2(-place.X, place.Y));
    }

    void Pass(ItemDraw block)
    {
        block.Light(BlockAnim.Once);
        if (Clock.Real - ticked < TickGap) return;
        ticked = Clock.Real;
        AudioModule.Instance.Sound_Custom("luckydrawrun");
    }

    void StopOn(ItemDraw block)
    {
        PutOutLights();
        block.Light(BlockAnim.Result);
        AudioModule.Instance.Sound_Custom("luckydrawend");
        // Listed as a step, so that a skip during the rest cancels it; it would otherwise find
        // shown empty.
        Later(BlockAnim.ResultSeconds / 2, LateShowResult);
        Cheer();
    }

    void Cheer()
    {
        foreach (var papers in Confetti.AllBelow<Particles>()) papers.Emit(Papers);
        if (SeasonHeroParent.GetBelow<Animator>() is not { } guest) return;
        guest.Keep("special");
        // Not a step of the draw: a skip must not leave the guest in its leap.
        After(LeapSeconds, () => guest.Keep("idle"));
    }

    void PutOutLights()
    {
        foreach (var block in Blocks) block.cardlight.Node.Active = false;
    }

    void LateShowResult()
    {
        if (shown!.DropBoxes.Count == 0)
        {
            ShowPrizes();
            return;
        }
        PutOutLights();
        // Goes on from the block after the last stop. Starting forgets the target, so the next box
        // may only be set afterwards.
        light.StartDrawing(quick: true);
        ShowSkip();
        Later(QuickResultDelay, SetResultBlockIndex);
    }

    /// <summary>The light has stopped on all of them, or need not run any longer.</summary>
    void ShowPrizes()
    {
        // A second tap would find shown already null.
        BtnSkip.Interactable = false;
        // The keys that cost diamonds come back in its place, so only once the prizes lie over them.
        After(SkipSeconds, () => SetBtnState(LuckyDrawState.Stop));
        HideInPurse(0);
        // A step left pending would reach for shown after it is cleared.
        foreach (var step in steps) step.Stop();
        steps.Clear();
        // With boxes 3, 7 and 12, a skip on the way to 3 turns the hand to 12. On the final run
        // the queue is empty and the light's target serves, so this is read before StopDrawing
        // resets it. Unknown means that the light has already stopped there.
        int last = shown!.DropBoxes.LastOrDefault(light.RewardBlockIndex);
        if (last != RunningLight.Unknown) PointAt(last);
        light.StopDrawing(isEnd: true);
        PutOutLights();
        // The keys take taps again, but stay hidden until the delayed Stop above.
        AllowSpins(true);
        WheelActions.ShowPrizes(shown);
        shown = null;
    }

    void ChangeSeason()
    {
        // The end of a season and the check for the next can both reach the same window.
        if (closing) return;
        // Set before ShowPrizes, whose AllowSpins(true) would otherwise open the keys again.
        closing = true;
        AllowSpins(false);
        if (shown != null) ShowPrizes();
        After(CloseAfter, Hide);
    }
}
