/*
 * Holds the keys of the player's document, some state that lives only in memory, and a queue of
 * notices for the screens. The typed members read and write through Saved, and a write that names
 * a notice puts it in the queue by AddEvent. ApplyValueChangedToUI empties the queue and
 * broadcasts what was in it. Init and WhenDestroyed register and remove the red points, so the two
 * must stay a pair.
 */
namespace ZovGame;

/// <summary>
/// The typed face of the player's document. Its members stand in the files beside this one, a subject in each, and are static.
/// All of them work on an empty document. Read anywhere; write only in an action (see
/// <see cref="HandlesAttribute"/>) or in <see cref="EventModule.InOneUpload"/>. A debug build throws at any other write, which would be lost.
/// </summary>
public sealed partial class DataModule : Module<DataModule>
{
    // The first letter of a key names the type of its value. A family's key is followed by an id.
    public const string Key_Diamond = "Idiamond";
    /// <summary>
    /// Values are found by these exact texts, whatever the constant is called. Changing a text,
    /// even its case or spelling, cuts off the entries stored under it, and their readers fall back
    /// to the defaults.
    /// </summary>
    public const string Key_Achieve = "Iachieve";
    public const string Key_DailyRefreshNew = "ODailyRefresh";
    public const string Key_Name = "SplayerName";
    public const string Key_IconPath = "SiconPath";
    public const string Key_Power = "Spower";
    public const string Key_Gold = "Sgold";
    public const string Key_Exp = "Iexp";
    public const string Key_battery = "Ibattery";
    /// <summary>
    /// Reads as 1 while absent. MainLv caps what it writes at the number of rows in FloorFightData.
    /// </summary>
    public const string Key_mainlv = "Imainlv";
    public const string Key_EquipTreeLv = "Iequiptreelv";
    public const string Key_adnum = "Iadnum";
    public const string Key_freead = "Ifreead";
    public const string Key_NewHeroDic = "OD_h_";
    /// <summary>
    /// The start of a family: the record of id 12 stands under "OTask_Daily12".
    /// </summary>
    public const string Key_NewTaskDailyDic = "OTask_Daily";
    public const string Key_TaskAchievementDic = "OTask_Achievement";
    public const string Key_PlayerAchieveInfo = "OAchievementInfo";
    public const string Key_DustFund = "OGrowthFund";
    public const string Key_DustFundPay = "IGrowthFundPay";
    public const string Key_Language = "ILanguage";
    public const string Key_LuckyDrawTimes = "ILuckyDrawTimes";
    public const string Key_LuckyDrawDailyFirstTimeStamp = "LLuckyDrawDailyFirstTimeStamp";
    public const string Key_luckyDrawLastSeason = "SluckyDrawLastSeason";
    public const string Key_luckyDrawShow = "BluckyDrawShow";
    public const string Key_EquipN = "IEquip";
    public const string Key_ItemN = "IItem";
    public const string Key_Dust = "Idust";
    /// <summary>
    /// Holds hero ids by slot, with 0 for an empty one. RefreshKeyTeamList copies the entry's list
    /// into TeamList, which the readers of the main team use.
    /// </summary>
    public const string Key_Team = "OTeam";
    public const string Key_FireTeam = "OFireTeam";
    public const string Key_WindTeam = "OWindTeam";
    public const string Key_WaterTeam = "OWaterTeam";
    public const string Key_OfflineList = "Oofflinelist";
    public const string Key_EverydayLastTickN = "LeverydaycountLasttick";
    public const string Key_EverydayLeftN = "Ieverydaycountleft";
    public const string Key_CountdownLastN = "Lcountdown_timestemp";
    public const string Key_CheckinN = "ICheckin";
    public const string Key_LastDay = "ILastday";
    public const string Key_LoginDays = "ILogindays";
    public const string Key_ContinueLoginDays = "IContinueLogindays";
    public const string Key_HeroListMax = "IHeroListMax";
    public const string Key_Gametime = "DGametime";
    public const string Key_RegistTime = "Lregist";
    public const string Key_StoreBuyCountN = "IBought";
    public const string Key_AccountFirstBuy = "IAccountBuy";
    public const string Key_GetGoldTime = "Lgetgoldtime";
    public const string Key_BatteryStartST = "Lbatterystarttime";
    public const string Key_FirstGetHero = "Ofirstgethero";
    public const string Key_FirstGetEquip = "Ofirstgetequip";
    public const string Key_FirstGetReward = "Ofirstgetreward";
    public const string Key_Dispatch = "ODispatchID";
    public const string Key_FirstSeeEquip = "Ofirstseeequip";
    /// <summary>
    /// A switch kept as a number: 1 is on, 0 is off, and an absent entry reads as on.
    /// </summary>
    public const string Key_AutoHeroTeamUp = "IAutoHeroTeamUp";
    public const string Key_Replenishment = "IReplenishStoreID";
    public const string Key_HeroLevelsConverted = "Iherolevelsconverted";
    public const string Key_HeroLevelsNews = "Oherolevelsnews";
    public const string Key_TreeRowN = "ITreeRow";
    public const string Key_Egg = "Iegg";
    public const string Key_CollectEgg = "Icollectegg";
    public const string Key_Alv_failnum = "IAlv_failnum";
    public const string Key_Alv_lotterygem = "IAlv_ltgem";
    public const string Key_Alv_lotteryad = "IAlv_ltad";
    public const string Key_Alv_lotteryequipgem = "IAlv_lteqgem";
    public const string Key_Alv_lotteryequipad = "IAlv_lteqad";
    public const string Key_Alv_ground = "IAlv_ground";
    public const string Key_Alv_upstar = "IAlv_upstar";
    public const string Key_Alv_uplv = "IAlv_uplv";
    public const string Key_Alv_team = "IAlv_team";
    public const string Key_A_upstarnum = "IA_fupstar";
    public const string Key_Gm = "IGm";
    public const string Key_sdid = "Sdid";
    public const string Key_LastClickMachineST = "Llastclicktime";
    public const string Key_LastClickCrazyDST = "Llastcrazytime";
    public const string Key_NewCountTaskDic = "OD_ct_";
    public const string Key_BoxValue = "DBoxValue";
    public const string Key_ItemState = "IStateItem";
    public const string Key_GetGift = "IGift";
    public const string Key_PowerCache = "Spowercache";
    public const string Key_GoldCache = "Sgoldcache";
    public const string Key_GoldFolded = "Sgoldfolded";
    public const string Key_ExpCache = "Iexpcache";
    public const string Key_PrivateMaillist = "OPrivateMail";
    public const string Key_BoxValueCache = "DBoxValueCache";
    public const string Key_SkipAdTime = "ISkipAdTime";
    public const string Key_OpenResonance = "IOpenResonance";
    public const string Key_ResonanceLevel = "IResonanceLevel";
    public const string Key_CrystalSacrificeDic = "OCrystalSacrificeList";
    public const string Key_ResonanceHeroDic = "OResonanceHeroList";
    public const string Key_ResonanceSpaceList = "OResonanceSpaceList";
    public const string Key_LuckyDrawAccumulationList = "OLuckyDrawAccumulationList";

    /// <summary>
    /// The tower levels as last heard from the server. LoadScores puts in 0 for a tower that is not
    /// there yet and overwrites it when an accepted reply names a score, so 0 can also mean that no
    /// answer has come.
    /// </summary>
    internal readonly Dictionary<ConfigInGame.TaskType, int> dustScoreSet = [];
    /// <summary>
    /// GetTeamList hands out this very list after setting the slots of heroes who no longer exist
    /// to 0, so a caller who edits the result edits the shared team.
    /// </summary>
    internal List<int> TeamList = [];
    internal int _dailyLotteyTimesOneTimes;

    /// <summary>
    /// Notices in the order in which they first arrived, without duplicates.
    /// </summary>
    readonly List<NoticeEnum> event_changed_notice = [];

    /// <summary>
    /// Keeps no rows itself: its indexer goes to the document at each access, so nothing here needs
    /// a reset.
    /// </summary>
    public static TreeData treeData { get; } = new();

    public override void Init() => FacadeRedPoints.Regist();

    protected override void WhenDestroyed()
    {
        FacadeRedPoints.UnRegist();
        // The flag belongs to the type and not to an instance, so it would outlast the module if
        // it were not reset here.
        CoreDataModule.DataInited = false;
    }

    /// <summary>
    /// Nothing separates text and id, so a family's text must not end in a digit: "A1" with 2 and
    /// "A" with 12 would both give "A12".
    /// </summary>
    public static string CombineKey(string text, int id) => text + id;
    /// <summary>
    /// Saved.Exists treats a key marked as cleaned like an absent one, so records read through
    /// ReadRecord then come back as null.
    /// </summary>
    public static void Clear(string key) => CoreDataModule.Instance.Clear(key);

    /// <summary>Keeps a notice until the server has the change: the screens redraw once for each sync.</summary>
    public static void AddEvent(NoticeEnum kind)
    {
        var waiting = Instance.event_changed_notice;
        // Three changes of the main level before a sync leave one MAINLV_UPDATE here, and so cause
        // one broadcast.
        if (!waiting.Contains(kind)) waiting.Add(kind);
    }

    public static void ApplyValueChangedToUI()
    {
        var waiting = Instance.event_changed_notice;
        // The queue is copied and emptied before the first broadcast. A listener may write and
        // thereby call AddEvent; its notice then waits for the next round. Looping over the live
        // list would throw as soon as a listener added to it.
        var kinds = waiting.ToArray();
        waiting.Clear();
        foreach (var kind in kinds) NoticeTool.Broadcast(kind);
    }

    /// <summary>The row that each branch of the egg tree has reached, by the branch's first row.</summary>
    public sealed class TreeData
    {
        public int this[int startId]
        {
            // A branch without an entry stands at its own first row: for startId 100 the key is
            // "ITreeRow100" and the result 100 until another row is set.
            get => CoreDataModule.Instance.Get(CombineKey(Key_TreeRowN, startId), startId);
            set => CoreDataModule.Instance.Set(CombineKey(Key_TreeRowN, startId), value);
        }
    }
}
