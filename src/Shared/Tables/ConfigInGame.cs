/*
 * Holds fixed numbers, resource names and battle kinds that other code reads directly; nothing
 * here changes at run time. Durations come in two units: the float constants count seconds, the
 * long ones ticks, so the two can't be compared without converting. Pictures that depend on a
 * hero's stars are arrays of 11 entries, indexed by star from 0 to 10. ByStar fills them once,
 * when the class is initialised, from a pattern and a short list of grades.
 */
namespace ZovGame;

/// <summary>The numbers, row ids and asset paths that a build fixes.</summary>
public static partial class ConfigInGame
{
    public const int MaxCreatureNumber = 1000;
    public const int AudioChannel = 0, MusicChannel = 1;
    public const float GuideMaskR = 0.9f, PhysiquePer = 0.8f;

    // Seconds.
    public const float HpShowTime = 3, BUY_WAITING_DURING = 30, NET_WAITING_DURING = 300;
    public const float LocalSyncTime = 10, ServerSyncTime = 60;

    // Ticks of 100 ns.
    public const long BatterySecond = 60 * TimeSpan.TicksPerSecond;
    /// <summary>
    /// One second is 10,000,000 ticks; the battery variant is a tenth of that, 1,000,000 ticks or
    /// 100 ms.
    /// </summary>
    public const long DrillingTick = TimeSpan.TicksPerSecond, DrillingTick_Battery = TimeSpan.TicksPerSecond / 10;
    /// <summary>
    /// Ten minutes are 6,000,000,000 ticks, which is beyond the range of int, so sums with these
    /// must stay in long.
    /// </summary>
    public const long MinOfflineCount = 10 * TimeSpan.TicksPerMinute, MaxOfflineTick = 10 * TimeSpan.TicksPerHour;
    public const long LotteryAdFreeCount = 60 * TimeSpan.TicksPerSecond, EverydayGoldAdCount = 180 * TimeSpan.TicksPerSecond;
    public const long BatteryGiftCount = 30 * TimeSpan.TicksPerSecond, ShowAdTagTime = 10 * TimeSpan.TicksPerSecond;

    // Main levels.
    public const int TutorialMaxMainlv = 5;
    /// <summary>
    /// The suffixes don't follow the order of the levels: the one ending in 2 is 15 and comes
    /// before the one without a digit, 19. The Gizmo levels are each one higher than these.
    /// </summary>
    public const int NorvaRedpointMainlv1 = 6, NovaRedpointMainlv = 19, NorvaRedpointMainlv2 = 15;
    public const int GizmoRedpointMainlv1 = 7, GizmoRedpointMainlv = 20, GizmoRedpointMainlv2 = 16;

    // Daily counters.
    public const int GoldTaskTime = 4, DiamondTaskTime = 5, EggTaskTime = 6, DisTaskTime = 25;
    /// <summary>
    /// The distance to the matching Time counter is 3 for gold, diamond and egg (4 and 7) but 1 for
    /// Dis (25 and 26), so neither number can be computed from the other.
    /// </summary>
    public const int GoldTaskOther = 7, DiamondTaskOther = 8, EggTaskOther = 9, DisTaskOther = 26;
    public const int EggRedAd = 38, BossRedAd = 39, DiaRedAd = 40, DisPatchRedAd = 41;
    public const int Lottery_One_Free_Daily_ID = 49;

    // Rows of other tables.
    public const int StartTree1ID = 50000, StartTree2ID = 51000, StartTree3ID = 52000;
    public const int FourSameEleBuff = 9003;
    public const int ActiveColorID = 9, NotActiveColorID = 8;
    public const int StoreRedpointStoreID = 10;
    public const int COST_ID_ONE = 27037, COST_ID_FIVE = 27038, COST_ID_ONE_HALF = 27039;

    public const string Key_MUSIC_Tutorial = "bgm_home";
    public const string Key_MUSIC_GoDown = "bgm_go_down";
    public const string Key_MUSIC_HOME = "bgm_home";
    /// <summary>
    /// A pattern for string.Format, not a finished name: with 3 it gives bgm_fight_3.
    /// </summary>
    public const string Key_MUSIC_FIGHT = "bgm_fight_{0}";
    public const string KEY_MUSIC_HEROCARD_N = "herocard_open_n";
    public const string KEY_MUSIC_HEROCARD_R = "herocard_open_r";
    public const string KEY_MUSIC_HEROCARD_SR = "herocard_open_sr";
    public const string KEY_MUSIC_HEROCARD_SSR = "herocard_open_ssr";

    public const string IconHeroPath = "Prefabs/ui/icon/hero_icon";
    public const string IconItemPath = "Prefabs/ui/icon/item_icon";
    public const string HomeLogoPrefab = "Prefabs/ui/Home";
    public const string LoginTipsPrefab = "Prefabs/ui/LoginTips";
    public const string FirstRechargeTag = "Images/store_discount_tag";
    public const string LuckyDrawGemCut = "Images/ui_shop_gemcut";
    public const string LuckyDrawGoldCut = "Images/luckydraw/UI_cut_520_gold2";
    public const string Arena_path = "Images/Arena/iconbadge_";
    public const string PathHeroItems = "Images/HeroItems";
    public const string UI_CUT_weapon_16 = "UI_CUT_weapon_16";
    public const string UI_CUT_weapon_17 = "UI_CUT_weapon_17";
    public const string UI_CUT_weapon_18 = "UI_CUT_weapon_18";
    public const string UI_CUT_weapon_22 = "UI_CUT_weapon_22";
    public const string FLYTEXT_CRI = "<sprite name=\"flytext_cri\">";
    public const string Mask_HeroItem = "cardmask_1";
    public const string Mask_HeroItem_Legend = "cardmask_0";

    public static readonly int moveSpeed = 400;

    /// <summary>
    /// Six grades doubled make 12 entries, and Take(11) drops the last. So stars 0 and 1 get 71,
    /// stars 2 and 3 get 34, and so on to 72 for stars 8 and 9, with 197 for star 10.
    /// </summary>
    public static readonly string[] StarBGPath = ByStar("bg_UI_cut_520_{0}", 71, 34, 169, 170, 72, 197);
    public static readonly string[] StarBgLinePath = ByStar("bg_herocard_line_{0}", 3, 4, 5, 2, 1, 0);
    public static readonly string[] StarNewBGPath = ByStar("herocard_L{0}", 3, 5, 6, 4, 2, 1);
    /// <summary>
    /// Must list its grades in the same order as StarNewBGPath, so that front and back match: star
    /// 4 gives herocard_L6 and bg_herocard_L6.
    /// </summary>
    public static readonly string[] StarNewBGBackPath = ByStar("bg_herocard_L{0}", 3, 5, 6, 4, 2, 1);
    /// <summary>
    /// Four grades give only 8 entries, for stars 0 to 7, so the cut at 11 doesn't act. The three
    /// single names then fill stars 8, 9 and 10, and stars 8 and 9 have different pictures here.
    /// </summary>
    public static readonly string[] StarEnemyCardBgPath =
        [.. ByStar("herocard_L{0}_1", 3, 5, 6, 4), "herocard_L2_1", "herocard_L_1", "herocard_L1_1"];
    public static readonly string[] StarIconBGPath = ByStar("bg_avatar_{0}", 5, 1, 2, 3, 4, 6);
    public static readonly string[] StarIconBGBackPath = ByStar("bg_avatar_{0}_1", 5, 1, 2, 3, 4, 6);
    public static readonly string[] BattleHeroCardPath = ByStar("Images/PreBattleFrame/battle_herocard_{0}", 4, 1, 2, 5, 3, 0);
    public static readonly string[] StarBottomCirclePath =
        ByStar("Animation/ani_prefabs/hero_{0}_circle", "white", "blue", "purple", "orange", "red", "yellow");

    /// <summary>One entry for each star from 0 on: two stars share a grade, and star 10 has the sixth to itself.</summary>
    static string[] ByStar(string pattern, params object[] grades) =>
        [.. grades.SelectMany(grade => Enumerable.Repeat(string.Format(pattern, grade), 2)).Take(11)];

    /// <summary>The kinds of battle.</summary>
    public enum TaskType
    {
        /// <summary>
        /// Values count up from 0 by position, so Task_TaskDeprecated holds number 6. Taking it out
        /// would move Fire_Dust from 7 to 6 and shift those after it; add new kinds at the end.
        /// </summary>
        Task_None, Task_Main, Task_Coin, Task_Diamond, Task_Egg, Task_Dust,
        Task_TaskDeprecated, Fire_Dust, Wind_Dust, Water_Dust, Arena
    }
}
