/*
 * Holds texts as constants, some with a {0} for a value, beside a few lookup tables and two
 * strings that change at run time. The login steps run from "87%" at index 0 to "100%" at index
 * 13. The two changeable strings are shared by the whole process, so the static constructor ties
 * them to Boot.Resetting, which empties them when a new game begins.
 */
namespace ZovGame;

/// <summary>The fixed texts of windows and modules; most are keys for <see cref="LocalModule"/>.</summary>
public static partial class StringConfig
{
    public const string Tips_Title = "Tips";
    public const string HeroBagMax = "tips_role_full";
    public const string LotteryLeftCount = "tips_today_get{0}";
    public const string LotteryTimeCount = "ad_countdown{0}";
    public const string TipsAdNotLoad = "ad_not_load";
    /// <summary>
    /// As a format, P1 multiplies by 100 and keeps one decimal, so the value is a fraction: 0.125
    /// reads as 12.5 percent.
    /// </summary>
    public const string LotteryBetterPercent = "tips_get_epic{0:P1}";
    public const string PerSecond = "{0}/s";
    /// <summary>
    /// Only the count before the slash is filled in; the total of 4 is fixed in the text.
    /// </summary>
    public const string ToPoePaoe = "TO POEPAOE {0}/4";
    public const string Warning = "WARNING";
    /// <summary>
    /// Differs from Tips_Title only in case, so a case-sensitive lookup takes them for two texts.
    /// </summary>
    public const string Tips = "TIPS";
    public const string TeamZero = "tips_no_role_to_fight";
    public const string SameHero = "tips_can_not_same_hero";
    public const string OK = "OK";
    public const string Retry = "retry";
    public const string LoginTips_LowVersion = "login_tips_text1";
    public const string LoginTips_TooLowVersion = "login_tips_text2";
    public const string LoginTips_QuitGame = "login_quit";
    public const string LoginTips_Continue = "login_continue";
    public const string ErrorHotfix = "ErrorHotfix";
    public const string ErrorTimesync = "ErrorTimesync";
    public const string ErrorWriteToServer = "ErrorWriteToServer";
    public const string ErrorLogin = "ErrorLogin";
    public const string ErrorLoadAllData = "ErrorLoadAllData";
    public const string ErrorNetwork = "ErrorNetwork";
    public const string ErrorQuery = "ErrorQuery";
    public const string ErrorVersion = "ErrorVersion";
    public const string ErrorRemotevalue = "ErrorRemotevalue";
    public const string FREE = "free";
    public const string ChosenOneHero = "tips_get_ares_chloe";
    public const string LotteryMore = "tips_recuit_number_not_enough";
    public const string FloorNum = "Floor {0}";
    public const string Tips_LotteryAdTimeLeft_Equip = "ad_get_equip_not_ready";
    public const string Tips_LotteryAdTimeLeft_EquipCount = "SEE_YOU_TOMORROW";
    public const string Turnto_StoreDiamond = "jump to diamond";
    public const string Need_More_Equip = "need_to_draw_more";
    /// <summary>
    /// The leading underscore is needed because a C# name can't begin with a digit.
    /// </summary>
    public const string _99Got = "get_already";
    public const string Luckydraw_spin_one_title = "spin";
    public const string ArenaRewardTip = "SEASONREWARDSTIPS";
    public const string ArenahistoryTip = "ARENARECORD";
    public const string ArenaDefenceTip = "ARENADEFENCETIPS";
    /// <summary>
    /// In these dotted paths the X is a literal letter; the first two share the prefix
    /// "bottom.heroX", and the third shares only "bottom".
    /// </summary>
    public const string RED_POINT_PATH_RESONANCE = "bottom.heroX.resonance";
    public const string RED_POINT_PATH_STAR_UP = "bottom.heroX.starup";
    public const string RED_POINT_PATH_BOTTOM_LOTTERY = "bottom.lottery";

    /// <summary>What the loading screen shows at each step of the login.</summary>
    public static readonly string[] LoginStateString = [.. Enumerable.Range(87, 14).Select(percent => $"{percent}%")];
    /// <summary>
    /// The position is the index, from 0 for "normal" to 3 for "wind", so a new name belongs at the
    /// end unless the code that indexes it changes too.
    /// </summary>
    public static readonly string[] TOWER_NAMES = ["normal", "fire", "water", "wind"];

    /// <summary>The id that the player signed in with.</summary>
    public static string SDID = "";
    /// <summary>The build number; empty until the logo scene has read it.</summary>
    public static string VERSION_CODE = "";

    /// <summary>
    /// A code that is not listed makes the indexer throw, so look codes up with TryGetValue unless
    /// they are known to be here.
    /// </summary>
    static readonly Dictionary<int, string> errortable = new() { [-1001] = "tips_no_battery", [-1] = "verify_error" };

    /// <summary>The text keys of the result codes of player actions.</summary>
    public static IReadOnlyDictionary<int, string> ErrorDict => errortable;

    /// <summary>
    /// Runs at the first use of a static field or property here, not of a constant, which is
    /// compiled into its user. A reset before that misses nothing, since both strings are still
    /// empty.
    /// </summary>
    static StringConfig() => Boot.Resetting += () => SDID = VERSION_CODE = "";
}
