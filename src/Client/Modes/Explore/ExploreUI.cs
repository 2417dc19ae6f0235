/*
 * Builds the cards and lets SetBtn decide for each whether a tap opens its mode or only tells what
 * unlocks it. When Manager.UnlockExploreId matches a card, BeginShow dresses that card as still
 * locked and puts a mask with a hole over it. OnMaskFinish then plays the lock's motion, EndShow
 * gives the card back, and the mode opens. The progress of the show is kept in the manager, while
 * unlocking and cachedOpenClick hold the card and its action until they are used.
 */
namespace ZovGame;

/// <summary>
/// The hub of the side modes: a card for each. The one that the last level has opened loses its lock and opens by itself.
/// </summary>
[Template("Prefabs/ui/ExploreUI")]
public sealed class ExploreUI : ZovFrame
{
    /// <summary>What <see cref="ZovFrameManager.UnlockExploreId"/> holds before and after the lock begins to shake.</summary>
    const int ShowBegun = -10, ShowOver = -1;
    /// <summary>
    /// The first is counted from BeginShow, the other two from OnMaskFinish, so a mode opens 30 +
    /// 96 = 126 frames after its show began.
    /// </summary>
    const int FramesToShake = 30, FramesToClear = 86, FramesToOpen = 96;
    /// <summary>
    /// Bursts is the share of the open clip at which the rattle ends and the burst starts.
    /// OnMaskFinish times the second sound by it as well: 86 * 0.5 is frame 43.
    /// </summary>
    const float Hole = 150, Bursts = 0.5f;
    const string PlayTrigger = nameof(PlayTrigger);

    /// <summary>
    /// The effect is parked here instead of being switched off, and its shut clip idles unseen
    /// until BeginShow moves it.
    /// </summary>
    static readonly Vector3 OffScreen = new(-10000, 0, 0);
    static readonly MotionSet Unlocking = new("shut",
        new Clip("shut", 1, static (node, _) => PoseLock(node, 0), loop: true),
        new Clip("open", FramesToClear * Clock.Frame, PoseLock))
    { Triggers = { [PlayTrigger] = "open" } };

    public required ExploreCard GoldBtn, DiamondBtn, EggBtn, DustBtn, DisPatch, RogueBtn, BattleBtn;
    public required Animator unlockAnim;

    ExploreCard? unlocking;
    Action? cachedOpenClick;

    static ZovFrameManager Manager => ZovFrameManager.Instance!;
    Node transUnlockAnim => unlockAnim.Node.Parent!;

    /// <summary>
    /// ExploreCard.Make divides the height into seven equal rows, so places run from 0 to 6. An
    /// eighth card would lie below the area unless the constant Cards grew with it.
    /// </summary>
    protected override Node Tree() => new(nameof(ExploreUI), this, At.Fill(), FrameClips.Ground(Wall.Mint), FrameClips.Panel(
        new Node("Cards", At.Inset(top: Page.TopBar + 4, bottom: Page.Navigation + 26),
            GoldBtn = ExploreCard.Make(0, ExplorePages.Boss, "boss", Lacquer.Coral, "boss.red.ad", "baronessboil"),
            DustBtn = ExploreCard.Make(1, ExplorePages.Towers, "tower_dust", Lacquer.Plum, "fund_red", "dustbunny", "wisp"),
            EggBtn = ExploreCard.Make(2, ExplorePages.Eggs, "egg_thieves", Lacquer.Sky, "egg.red.ad", "gullet", "tusker"),
            DisPatch = ExploreCard.Make(3, ExplorePages.Errands, "dispatch", Lacquer.Leaf, "dis.red.ad", "pim", "corky"),
            DiamondBtn = ExploreCard.Make(4, ExplorePages.Ladder, "ladder", Lacquer.Cream, "dia.red.ad", "cumulamb", "merino"),
            BattleBtn = ExploreCard.Make(5, ExplorePages.Arena, "arena", Lacquer.Sun, ArenaModule.RedPath, "aurel", "shade"),
            RogueBtn = ExploreCard.Make(6, ExplorePages.Rogue, "explore", Lacquer.Off, "bottom.explore.rogue", "hoot")),
        new Node("Unlock", At.Centre(0, 0, x: OffScreen.X),
            unlockAnim = new Animator { Motions = Unlocking, Real = true }.On(At.Centre(0, 0),
                Skin.Rays(At.Centre(520, 520), Lacquer.Sun.Light).Named("Light"),
                Skin.Icon("lock", At.Centre(124, 124)).Named("Lock")))));

    // Only this window would ever lift its darkness.
    protected override void WhenDestroyed()
    {
        if (unlocking != null) NoticeTool.Broadcast(NoticeEnum.MASK_CLEAR);
    }

    public static void Show() => ShowFrame(FrameEnum.ExploreUI);

    public override void Init(object[] objects)
    {
        // Back from a tower, every line-up would go on editing that tower's team.
        GameController.Instance.TA = GameController.TowerAttribute.none;
        // Whoever is here before the guide's finger has pointed the way needs it no more.
        if (LogicModule.Instance.CheckLogicPrep(GuideStep.NewPage)) LogicModule.Instance.Active(GuideStep.NewPage);
        SetBtn(ExplorePages.Boss, GoldBtn, "unlock_gold_info", ChallengeMode.Boss.Show);
        SetBtn(ExplorePages.Ladder, DiamondBtn, "unlock_diamond_info", ChallengeMode.Ladder.Show);
        SetBtn(ExplorePages.Eggs, EggBtn, "unlock_egg_info", ChallengeMode.Eggs.Show);
        SetBtn(ExplorePages.Towers, DustBtn, "unlock_dust_info", DustTaskUI.Show);
        SetBtn(ExplorePages.Errands, DisPatch, "unlock_dispatch_info", DisPatchUI.Show);
        SetBtn(ExplorePages.Rogue, RogueBtn, "unlock_rouglike_info", ShowGeneralTip);
        SetBtn(ExplorePages.Arena, BattleBtn, "unlock_arena_info", OpenArena);
    }

    public void SetBtn(int spTaskUIId, ExploreCard button, string locktip, Action openClick)
    {
        // A mode is open from the level after its UnlockLevel: with 10, IsOpen first holds at
        // level 11, and 11 is the id that starts the show. BeginShow then writes -10, so the later
        // calls fail the first test and no second card joins in.
        if (Manager.UnlockExploreId >= 0 && Manager.UnlockExploreId == SpTaskUIData.Get(spTaskUIId).UnlockLevel + 1)
            BeginShow(button, openClick);
        if (ExplorePages.IsOpen(spTaskUIId))
        {
            // The lock is left alone here, because BeginShow may just have put it on for the show.
            // A new card starts without one anyway.
            button.Clicked += openClick;
            return;
        }
        button.redpoint.Node.Active = false;
        button.ShowLock(true);
        button.Remark.Value = locktip;
        button.Clicked += () => ShowTips("TIPS", locktip);
    }

    public void OnMaskFinish()
    {
        if (Manager.UnlockExploreId != ShowBegun) return;
        // Moved on before anything plays, so a second call returns early and cannot start the
        // motion and its timers twice.
        Manager.UnlockExploreId = ShowOver;
        unlockAnim.Trigger(PlayTrigger);
        AudioModule.Instance.Sound_Custom("lock_rattle");
        AfterFrames((int)(FramesToClear * Bursts), () => AudioModule.Instance.Sound_Custom("lock_open"));
        AfterFrames(FramesToClear, EndShow);
        AfterFrames(FramesToOpen, () =>
        {
            // In the last ten frames the player may have gone elsewhere already.
            if (Manager.FFrame == this) cachedOpenClick?.Invoke();
            cachedOpenClick = null;
        });
    }

    static void OpenArena()
    {
        // The season is asked at each tap, so a card without a lock can still answer with a tip.
        if (TimeTools.IsBetweenTime(out _)) ShowFrame(FrameEnum.ArenaFrame);
        else ShowTips("Tips", "赛季未开放");
    }

    /// <summary>The lock rattles harder and harder, then jumps and is gone in a flash.</summary>
    static void PoseLock(Node effect, float share)
    {
        var padlock = effect.Find("Lock")!;
        float rattle = share.Between(0, Bursts);
        float burst = share.Between(Bursts, 1);
        // The swing widens with the rattle: at share 0.25 rattle is 0.5, which gives an amplitude
        // of 10 and a scale of 1.125.
        padlock.Angle = burst > 0 ? -70 * burst : 20 * rattle * MathF.Sin(rattle * 40);
        padlock.Scale = new(new Vector2(1 + 0.25f * rattle + 0.6f * burst), 1);
        padlock.Get<Image>()!.Color = Color.White.WithAlpha(1 - burst.Between(0, 0.6f));
        effect.Find("Light")!.Scale = new(new Vector2(Eases.Hump(burst)), 1);
    }

    void BeginShow(ExploreCard card, Action openClick)
    {
        Manager.UnlockExploreId = ShowBegun;
        unlocking = card;
        cachedOpenClick = openClick;
        var middle = card.LockPos.Area!.Middle;
        ZovMaskManager.ShowWithoutStep(middle, new Vector2(Hole), iscamerapos: false, canactive: false);
        card.ShowLock(true);
        // The moving lock stands in for the card's own, which is hidden until EndShow while the
        // dark cover stays.
        card.LockPos.Active = false;
        transUnlockAnim.WorldPosition = new(middle, 0);
        AfterFrames(FramesToShake, OnMaskFinish);
    }

    void EndShow()
    {
        unlocking!.LockPos.Active = true;
        unlocking.ShowLock(false);
        unlocking = null;
        transUnlockAnim.WorldPosition = OffScreen;
        NoticeTool.Broadcast(NoticeEnum.MASK_CLEAR);
    }

    void AfterFrames(int frames, Action step)
    {
        // Each call runs a coroutine of its own, so the waits that OnMaskFinish starts run side by
        // side, not one after another.
        Run(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Frames(frames);
            step();
        }
    }
}
