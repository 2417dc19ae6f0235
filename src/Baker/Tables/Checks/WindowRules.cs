/*
 * Checks that each window the game can open has a row, that it lies on a layer where it can be
 * seen, and that its clips fit the code that plays them. The lists at the top name windows by what
 * code does with them, and Check turns each list into a rule on LayerIndex. A window may be in
 * several lists and must then satisfy them together. At the end the names of reported events are
 * checked in the same way against their enum.
 */
using static FrameData.FrameEnum;

namespace Baker.Tables.Checks;

/// <summary>Windows, their layers and clips, and the names of reported events.</summary>
sealed class WindowRules(Content content) : Rules(content)
{
    /// <summary>
    /// Works in both directions: a value in this list must have no row, and a value outside it must
    /// have one. Whoever adds a window to the enum has to do one or the other.
    /// </summary>
    static readonly FrameData.FrameEnum[] WithoutWindow =
    [
        None, TowerOfBetrayalUI, SimulFrame, RoguelikeMain, RoguelikeResultFail, RoguelikeResultSuccess, RogueTaskFrame, SkillEffectFrame,
        ExplorMainFrame, ArtifactResultFrame, BoilerRoom, ResonanceUI, DrillingrigFrame, QuarryUIFrame, CommercialBankFrame, ArtifactWorkshop,
        ArtifactWorkshopDetail, UniversalUpgrade, RoguelikeRank, RoguelikeSacredStore, RoguelikeStore, RoguelikeSelectSacred, RoguelikeSacredHave,
        ExplorMainBagFrame, ExploreBuffFrame, BuildingTipsFrame,
    ];

    /// <summary>Code turns to these, which only works on layer 1.</summary>
    static readonly object[] Pages =
    [
        HomeUI, HeroListUI, LotteryFrame, ExploreUI, HeroStarUpUI, SpTaskUI, TreeFrame, PreBattleFrame, DustTaskUI, DisPatchUI, SpTaskDragon,
        SpTaskTree, SpTaskTower, ArenaFrame, BattleBottomFrame, BattleResultFrame,
    ];

    /// <summary>On layer 1 these would close the page below them, and nothing would open it again.</summary>
    static readonly object[] Overlays =
    [
        HeroStarUpShowFrame, EquipCollisionFrame, HeroCollisionFrame, HeroCollectFrame, HeroDetailFrame, CheckinFrame, PromotionsFrame,
        HeroBreakThroughFrame, HeroResonanceShowFrame, PromotionsGizmoFrame, LuckyDrawFrame, HeroResonanceOneKeyFrame, StarUpReturnFrame,
        HeroStarUpAskFrame, HeroSkillLvUpFrame, ResonanceSelectUI, HeroResonanceAskFrame,
        TransitionFrame, NextFloorFrame, StoreFrame, GetItemsFrame, WarningFrame,
        MailListFrame, BagFrame, Dailytasks, RankWindow, GrowthFundWindow, GetTenCardFrame, GetOneCardFrame, TipsHuke, BattleOptionUI, SetFrame,
    ];

    /// <summary>The first opens while the second stays, so on a lower layer it would be hidden.</summary>
    static readonly (FrameData.FrameEnum Upper, FrameData.FrameEnum Lower)[] OpenedFrom =
    [
        (HeroCollectFrame, HeroCollisionFrame), (StoreFrame, EquipUpgradeFrame),
        (GetItemsFrame, StoreFrame), (MailDetailFrame, MailListFrame), (BoxFrame, BagFrame),
        (BoxEquipFrame, BagFrame), (EquipUpgradeFrame, EquipDetailFrame), (EquipUpgradeNextFrame, EquipDetailFrame), (StarUpReturnFrame, HeroDetailFrame),
        (TipsSignFrame, HeroDetailFrame), (CollectFrame, TreeUpGradeFrame),
        (EquipTreeFrame, EquipCollisionFrame), (LanguageFrame, SetFrame), (CommunityFrame, SetFrame),
        (ModifyNameUI, PlayerProfileUI), (ModifyIconUI, PlayerProfileUI),
        (ItemDetailFrame, StoreFrame), (ItemFrame, StoreFrame), (EquipDetailFrame, StoreFrame),
        (HeroBuyShowFrame, StoreFrame), (SystemTip, StoreFrame), (NetTip, TipsFrame),
    ];

    protected override void Check()
    {
        Named<FrameData>([.. Enum.GetValues<FrameData.FrameEnum>().Except(WithoutWindow)]);
        Each<FrameData>(window =>
        {
            Expect(!WithoutWindow.Contains(window.FrameType), "the game has no such window");
            Filled(window.PrefabPathFile);
            // Layers are sorted by their names, so 10 would lie under 2.
            Within(window.LayerIndex, 1, 9);
            // Compares with the closing clips of all windows, this one's own included. Two windows
            // may share an opening clip, and an empty one is exempt.
            Expect(window.StartAnim == "" || Rows<FrameData>().All(other => other.EndAnim != window.StartAnim), "one clip can't both open and close");
        });
        Named<FrameData>(Pages, page => Is(page.LayerIndex.Value, 1));
        Named<FrameData>(Overlays, overlay => AtLeast(overlay.LayerIndex, 2));
        // From 3 up these bars lie above the pages on layer 1 and above HeroDetailFrame, which is
        // held on 2 below.
        Named<FrameData>([MainTopBar, MainBottom, FlyResourcesFrame], bar => AtLeast(bar.LayerIndex, 3));
        // Here the upper window must be strictly higher; on the same layer it fails. As
        // HeroStarUpAskFrame is an overlay and so at least on 2, TransitionFrame needs 3 or more.
        foreach (var (upper, lower) in new[]
        {
            (HeroBreakThroughFrame, HeroDetailFrame), (HeroSkillLvUpFrame, HeroDetailFrame),
            (TransitionFrame, HeroStarUpAskFrame), (TransitionFrame, HeroStarUpShowFrame), (TipsFrame, LoadingFrame), (TipsFrame, LoadingServerFrame),
        })
            Named<FrameData>([upper], window => Expect(window.LayerIndex > Get<FrameData>(lower).LayerIndex, $"must lie above {lower}"));
        // The same layer is enough for these. The pairs also form a ring: StoreFrame is not below
        // EquipUpgradeFrame, that not below EquipDetailFrame, and that not below StoreFrame. So
        // the three must share one layer, and moving one means moving all three.
        foreach (var (upper, lower) in OpenedFrom)
            Named<FrameData>([upper], window => Expect(window.LayerIndex >= Get<FrameData>(lower).LayerIndex, $"must not lie below {lower}"));

        // Code waits for the end of these clips.
        Named<FrameData>([BattleResultFrame], window => Filled(window.StartAnim));
        Named<FrameData>([HomeUI, HeroListUI, LotteryFrame, ExploreUI, HeroStarUpUI, EquipNewShowFrame, HeroNewShowFrame, NextFloorFrame, EmergencyNoticeFrame],
            window => Filled(window.EndAnim));
        Named<FrameData>([SystemTip], toast => Expect(toast.StartAnim == "", "would replace the clip that closes the toast"));
        // Fixed to exactly 2, which sets the floor for its neighbours: HeroBreakThroughFrame and
        // HeroSkillLvUpFrame must be on 3 or higher, StarUpReturnFrame and TipsSignFrame on 2 or
        // higher.
        Named<FrameData>([HeroDetailFrame], window =>
        {
            Is(window.LayerIndex.Value, 2);
            Is(window.ShowTop.Value, true);
        });

        // A new value of the enum needs a row with a name, and no two events may report under the
        // same one.
        Named<EventReport>([.. Enum.GetValues<EventReport.EventEnum>()], report => Filled(report.EventName));
        Unique<EventReport>(report => report.EventName);
    }
}
