/// <summary>A kind of window; layer 1 is the one full-screen window, layer 2 an overlay that decides the bars.</summary>
public sealed class FrameData : Row<FrameData.FrameEnum, FrameData>
{
    /// <summary>
    /// The key has to stay the first public field: Schema.Columns sorts fields by metadata token,
    /// which follows the order of declaration, and Load and RootOf take the type of column 0 as the
    /// table's key type.
    /// </summary>
    public FrameEnum FrameType;
    public string PrefabPathFile;
    public Xint LayerIndex;
    public string StartAnim, EndAnim;
    public Xbool ShowTop, ShowBottom;

    /// <summary>
    /// The key is an enum, so in Table.Miss the test "key is int" fails even though the underlying
    /// type is int: an absent window gets no derived row from the overrides, only a logged error
    /// and null.
    /// </summary>
    public enum FrameEnum
    {
        /// <summary>
        /// Numbers follow position: None is 0, which is also what an unset FrameType holds, HomeUI
        /// is 1 and BattleBottomFrame 9. A name put in or taken out here shifts all later ones, and
        /// a number stored before then means another window.
        /// </summary>
        None, HomeUI, HeroListUI, LotteryFrame, ExploreUI, HeroStarUpUI, SpTaskUI, TreeFrame, PreBattleFrame, BattleBottomFrame,
        BattleResultFrame, DustTaskUI, DisPatchUI, TowerOfBetrayalUI, SpTaskDragon, SimulFrame, SpTaskTree, SpTaskTower, RoguelikeMain,
        RoguelikeResultFail, RoguelikeResultSuccess, BattleResultBossFrame, RogueTaskFrame, ArenaFrame, SkillEffectFrame, ExplorMainFrame,
        HeroStarUpShowFrame, EquipCollisionFrame, HeroCollisionFrame, ArtifactResultFrame, HeroCollectFrame, StoreFrame, GetTenCardFrame,
        GetOneCardFrame, HeroDetailFrame, NextFloorFrame, TreeUpGradeFrame, TreeUpGradingFrame, TreeUpGradeSuccessFrame,
        TreeUpGradeFailedFrame, MailListFrame, MailDetailFrame, GetItemsFrame, BagFrame, BoxFrame, EquipDetailFrame, EquipUpgradeFrame,
        EquipUpgradeNextFrame, CheckinFrame, HeroBuyShowFrame, PromotionsFrame, RankWindow, GrowthFundWindow, Dailytasks, BoilerRoom,
        ResonanceUI, DrillingrigFrame, QuarryUIFrame, CommercialBankFrame, ArtifactWorkshop, ArtifactWorkshopDetail, UniversalUpgrade,
        RoguelikeRank, RoguelikeSacredStore, RoguelikeStore, RoguelikeSelectSacred, RoguelikeSacredHave, HeroBreakThroughFrame,
        HeroResonanceShowFrame, PromotionsGizmoFrame, LuckyDrawFrame, BoxEquipFrame, HeroResonanceOneKeyFrame, StarUpReturnFrame,
        ArenaBattlerecordFrame, ArenaRecordFrame, ArenaUpFrame, ExplorMainBagFrame, ExploreBuffFrame, MainTopBar, MainBottom,
        HeroStarUpAskFrame, GMFrame, SetFrame, HeroSkillLvUpFrame, ItemDetailFrame, TipsHuke, BattleOptionUI, TipsSignFrame,
        EmergencyNoticeFrame, TipsFrame, WarningFrame, FlyResourcesFrame, LoadingFrame, LoadingServerFrame, GetBatteryADFrame,
        MachineAdTips, ShowAdTips, CostDiamondTips, PreviewNewTips, CollectFrame, RateGame, OfflineHarvestFrame, LotteryPickAresChloe,
        GetBatteryFrame, EquipTreeFrame, ItemFrame, EquipNewShowFrame, HeroNewShowFrame, EquipDrawTips, PresentCode, NoAdFrame,
        LanguageFrame, CommunityFrame, SystemTip, PlayerProfileUI, ModifyNameUI, ModifyIconUI, BuildingTipsFrame, ResonanceSelectUI,
        /// <summary>
        /// These are 120 to 122; a name added after TransitionFrame becomes 123 and leaves the
        /// others unchanged.
        /// </summary>
        HeroResonanceAskFrame, NetTip, TransitionFrame,
    }
}
