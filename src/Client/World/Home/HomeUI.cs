/*
 * Builds the home page and ties its buttons to the windows they open. Tree makes the nodes and
 * fills the fields, and WhenEnabled opens at most one due window and starts to listen for notices.
 * Init tells the world that home is showing, decides which buttons are seen, attaches the taps and
 * starts the wait for the offline harvest. Notices later rerun refresh methods such as UpdateUI
 * and ShowLevel, which read the current state anew each time. Calm is a wait built on IsCalm, and
 * so depends on the Announced flag that CheckOffline sets.
 */
namespace ZovGame;

/// <summary>
/// The home page: the chapter, the fight button and the ways into everything else, around a world that takes all other taps.
/// </summary>
[Template("Prefabs/ui/HomeUI")]
public sealed class HomeUI : ZovFrame
{
    const int CheckinDays = 7;
    /// <summary>
    /// Passed by PopUp as the trigger of a window that no tap has opened; a tap on the check-in
    /// button passes the path of that button instead.
    /// </summary>
    const string ByItself = "HomeUI/OnEnable";

    static readonly Clip Rattle = new("rattle", 3.2f, static (swords, share) =>
    {
        // The range 0.8 to 1 is the last 0.64 of the 3.2 seconds. The sine makes 15 turns a loop,
        // so three fall into that range, and it is zero at both ends of it: the swords start and
        // stop upright.
        float swing = Eases.Hump(share.Between(0.8f, 1));
        swords.Angle = 11 * swing * MathF.Sin(share * MathF.Tau * 15);
        swords.Scale = new(new Vector2(1 + 0.14f * swing), 1);
    }, loop: true);

    public required Button storebtn, mailbtn, checkinbtn, FightBtn, promotionsBtn,
        promotionGizmoBtn, giftBtn, bagbtn, Daily, SimBtn, luckydrawBtn, treeBtn;
    public required Node Lbtns, Rbtns;
    public required HomeUITop Chapter;
    public required TreeEntrance Equipment;
    public required Text Level;
    public required Image DailyDot;

    /// <summary>The harvest has been announced, and the player is at home without any window that has his attention.</summary>
    public static bool IsCalm => OfflineModule.Instance.Announced && ZovFrameManager.Instance is { FFrame: HomeUI, HasDialog: false };

    protected override Node Tree()
    {
        // Made ahead of the page, because SimBtn is the chapter's own Glimpse button and not a
        // second one.
        Chapter = Template.Make<HomeUITop>();
        SimBtn = Chapter.Glimpse;
        // Gets no red path, unlike the mail button: its dot is laid on by hand below, and
        // CheckDailyRedPoint switches it.
        Daily = Side("tasks", "ui_home_tasks");
        DailyDot = Skin.Icon("red_dot", At.Spot(Anchor.TopRight, 48, 48, x: -6, y: -6)).Named("redpoint");
        DailyDot.Node.Parent = Daily.Node;
        return new(nameof(HomeUI), this, At.Fill(),
            Template.Make<MachineTag>(), Template.Make<BatteryGift>(),
            Lbtns = HomeBtnListUI.Make(nameof(Lbtns), 0,
                Daily,
                mailbtn = Side("mail", "ui_home_mail", "rightlist.mail"),
                promotionsBtn = Side("gift", "ui_home_basket", PromotionsModule.NovaRedPath),
                promotionGizmoBtn = Side("box_gear_2", "ui_home_spares", PromotionsModule.GizmoRedPath)),
            Rbtns = HomeBtnListUI.Make(nameof(Rbtns), 1,
                luckydrawBtn = Side("wheel", "ui_home_wheel", "spin"),
                checkinbtn = Side("check_in", "ui_home_checkin", "rightlist.checkin"),
                giftBtn = Side("code", "ui_home_code")),
            Chapter,
            bagbtn = Skin.SideKey("bag", "ui_home_bag", At.Spot(Anchor.Bottom, 104, 104, x: -354, y: 344), "rightlist.bag", Lacquer.Sky),
            storebtn = Skin.SideKey("store", "ui_home_shop", At.Spot(Anchor.Bottom, 104, 104, x: 354, y: 344), "store.free", Lacquer.Coral),
            treeBtn = Skin.SideKey("egg", "ui_home_eggtree", At.Spot(Anchor.Bottom, 104, 104, x: 354, y: 508), lacquer: Lacquer.Leaf),
            Equipment = TreeEntrance.Make(At.Spot(Anchor.Bottom, 104, 104, x: -354, y: 508)),
            FightBtn = Skin.Key(Lacquer.Sun, At.Spot(Anchor.Bottom, 468, 172, y: 332),
                new Node("Swords", At.Spot(Anchor.Left, 116, 116, x: 88, y: 6),
                    new Image { Sprite = Art.Icon("fight") }, new ClipPlayer { Clips = [Rattle], Starts = true }),
                new Node("Text", At.Inset(156, 10, 28, 74), Skin.OnLacquer("ui_home_fight", 72, Lacquer.Sun)),
                Level = Skin.OnLacquer("", 32, Lacquer.Sun).On(At.Inset(156, 110, 28, 20)))
                    .Marked(GuideStep.Fight).Marked(GuideStep.FightAgain));
    }

    protected override void WhenEnabled()
    {
        StorageModule.PageStream += "A";
        // Access is refreshed only while the wheel may not be shown at home.
        if (!LuckyDrawModule.Instance.CanShowDrawHome) LuckyDrawModule.Instance.RefreshAccess();
        PopUp();
        NoticeTool.Broadcast(NoticeEnum.CHECK_Replenishment);
        // A purchase made while home is open must take its button away at once, and the column may
        // then have nothing left to unfold.
        this.Listen(NoticeEnum.BOUGHT_NOVA, UpdateUI);
        this.Listen(NoticeEnum.BOUGHT_GIZMO, UpdateUI);
        this.Listen(NoticeEnum.UPDATE_DAILYRED, CheckDailyRedPoint);
        this.Listen(NoticeEnum.LUCKYDRAW_ENTRANCE_CHECK, CheckLuckyDrawEntrance);
        this.Listen(NoticeEnum.HideCheckInBtn, HideCheckInBtn);
        this.Listen(NoticeEnum.MAINLV_UPDATE, ShowLevel);
        this.Listen(NoticeEnum.CHANGE_LANGUAGE_UI, ShowLevel);
    }

    /// <summary>
    /// Visibility is settled here, before the harvest routine starts. The columns are hidden as a
    /// whole below ColumnsFromLevel, whatever their single buttons say.
    /// </summary>
    public override void Init(object[] objects)
    {
        // The monsters of countries that lie behind would pile up; those of the last fight stay for the next.
        Stage.Assets.ReleaseUnused(Cast.Sheets);
        var world = GameController.Instance;
        world.ResolveFrameType = GameController.ResolveHeroFrame.Main;
        world.ActiveFakeBtn(FrameEnum.HomeUI);
        world.SetDailyTime();

        Lbtns.Active = Rbtns.Active = DataModule.MainLv >= Parameters.ColumnsFromLevel;
        checkinbtn.Node.Active = CheckInOpen();
        treeBtn.Node.Active = TreeFrame.IsOpen;
        // Handlers are added with +=, so a second call on the same page would make one tap act
        // twice.
        Attach();
        ShowLevel();
        CheckDailyRedPoint();
        UpdateUI();
        CheckLuckyDrawEntrance();
        Run(AnnounceHarvest());
    }

    /// <summary>
    /// Counts the days already collected: with six the button stays, with the seventh it goes.
    /// </summary>
    public static bool CheckInOpen() => CheckinData.GetKeys()
        .Count(day => CheckinModule.Instance.GetState(day) == CheckinStateEnum.Got) < CheckinDays;

    public static IEnumerator<Wait> CheckOffline() => TimeTools.DelayScaleCallback(0.1f, () =>
    {
        // ShowOffline is asked only if HaveOffline is false and the machine is ready.
        bool waiting = OfflineModule.Instance.HaveOffline || (MachineModule.Inited && MachineModule.Instance.ShowOffline());
        if (waiting) ShowFrame(FrameEnum.OfflineHarvestFrame);
        // Set even when there was nothing to show. Otherwise IsCalm would stay false, and whatever
        // waits on Calm would never come.
        OfflineModule.Instance.Announced = true;
    });

    /// <summary>
    /// Until home has been calm for so many seconds.
    /// Whatever comes by itself waits for a time of its own, so that no two come in the same moment; in game time, which no stall skips.
    /// </summary>
    public static Wait Calm(float seconds)
    {
        // The clock and the starting time belong to this one call, so several waits can run side
        // by side without disturbing each other.
        var clock = Stage.Current.Clock;
        double since = clock.Game;
        return Wait.Until(() =>
        {
            // Any unrest starts the count again. With 5 seconds asked, a home calm from 10 but
            // under a dialog from 13 to 15 ends the wait at about 20, not at 15.
            if (!IsCalm) since = clock.Game;
            return clock.Game - since >= seconds;
        });
    }

    /// <summary>On arrival, as soon as nothing else asks for attention.</summary>
    IEnumerator<Wait> AnnounceHarvest()
    {
        // The machine must be ready, or CheckOffline would skip its share and still mark the
        // harvest as announced. A window from PopUp has to be closed first.
        yield return Wait.Until(() => MachineModule.Inited && !ZovFrameManager.Instance!.HasDialog);
        // Asked after the wait, since the harvest may have been announced in the meantime.
        if (!OfflineModule.Instance.Announced) Run(CheckOffline());
    }

    static Button Side(string icon, string key, string? redPath = null) => Skin.SideKey(icon, key, HomeBtnListUI.Place, redPath);

    /// <summary>Opens the first window that is due, and no other.</summary>
    static void PopUp()
    {
        // The guide is about to point at a new page; what is due stays due until the next homecoming.
        if (LogicModule.Instance.CheckLogicPrep(GuideStep.NewPage)) return;
        // The order is the priority: check-in, Nova, Gizmo, wheel. Once one is due the later ones
        // are not even asked, so with check-in and Nova both due only check-in opens.
        if (CheckinModule.Instance.ShowCheckinFrame()) CheckinFrame.Show(byItself: true, ByItself);
        else if (Due(PromotionsEnum.Nova, PromotionsModule.NovastoreID)) StoreDoor.Nova.Open(ByItself, "auto");
        else if (Due(PromotionsEnum.Gizmo, PromotionsModule.GizmostoreID)) StoreDoor.Gizmo.Open(ByItself, "auto");
        else if (LuckyDrawModule.Instance.CheckShowUI())
        {
            LuckyDrawFrame.ComeByItself();
            EventModule.Instance.InOneUpload(() => DataModule.HasShowLuckyDraw = true);
        }

        static bool Due(PromotionsEnum pack, int id) => PromotionsModule.Instance.CheckShowPromotions(pack, id);
    }

    void Attach()
    {
        Daily.Clicked += () => ShowFrame(FrameEnum.Dailytasks);
        SimBtn.Clicked += Chapter.Explain;
        FightBtn.Clicked += Fight;
        storebtn.Clicked += () => StoreDoor.Store.Enter(storebtn);
        mailbtn.Clicked += () => ShowFrame(FrameEnum.MailListFrame);
        checkinbtn.Clicked += () => CheckinFrame.Show(byItself: false, UITools.GetTriggerPath(checkinbtn.Node));
        promotionsBtn.Clicked += () => StoreDoor.Nova.Enter(promotionsBtn);
        promotionGizmoBtn.Clicked += () => StoreDoor.Gizmo.Enter(promotionGizmoBtn);
        giftBtn.Clicked += () => ShowFrame(FrameEnum.PresentCode);
        treeBtn.Clicked += TreeFrame.Show;
        bagbtn.Clicked += () => ShowFrame(FrameEnum.BagFrame);
        luckydrawBtn.Clicked += () => ShowFrame(FrameEnum.LuckyDrawFrame);
    }

    /// <summary>
    /// The text is looked up by its key and only then filled, so a translation must keep the {0} or
    /// the level vanishes. Runs again on a change of language, because the finished string is
    /// stored in the label.
    /// </summary>
    void ShowLevel() => Level.Value = string.Format(LocalModule.Local("LEVEL {0}"), DataModule.MainLv);

    void CheckDailyRedPoint() => DailyDot.Enabled = TaskRules.AnyClaimable;

    /// <summary>
    /// The packs are hidden before OfferFold counts the active buttons. With tasks, mail and both
    /// packs there are four against the three shown folded, so the toggle appears; once a pack is
    /// bought, three are left and it goes.
    /// </summary>
    void UpdateUI()
    {
        promotionsBtn.Node.Active = !PromotionsModule.Instance.Bought(PromotionsModule.NovastoreID);
        promotionGizmoBtn.Node.Active = !PromotionsModule.Instance.Bought(PromotionsModule.GizmostoreID);
        Lbtns.Get<HomeBtnListUI>()!.OfferFold();
    }

    /// <summary>
    /// The right column holds three buttons at most, which all fit while it is folded, so this
    /// needs no OfferFold. The red point is checked only while its button is visible.
    /// </summary>
    void CheckLuckyDrawEntrance()
    {
        luckydrawBtn.Node.Active = LuckyDrawModule.Instance.CanShowEntrance;
        if (luckydrawBtn.Node.Active) LuckyDrawModule.Instance.CheckHomeRedPoint();
    }

    void HideCheckInBtn() => checkinbtn.Node.Active = false;

    /// <summary>
    /// Reads the level at the moment of the tap, and lets AutoHeroTeam supply the team that is
    /// handed to the line-up.
    /// </summary>
    static void Fight()
    {
        ThinkingModule.Instance.UserSetData();
        StorageModule.PageStream += "5";
        GameController.Instance.LineUp(FightBuild.DownFloor(DataModule.MainLv), HeroModule.Instance.AutoHeroTeam(), FrameEnum.HomeUI);
    }
}
