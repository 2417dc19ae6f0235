// Nothing reads these. From which main level on a page is open stands in its row of SpTaskUIData, and for the wheel in Parameter 18.

namespace ZovGame;

public static partial class ConfigInGame
{
    public const int ExploreGoldLimit = 10, ExploreDiamondLimit = 20, ExploreEggLimit = 15, ExploreDustLimit = 14, ExploreDispatchLimit = 19;
    public const int MaxCountTaskNumber = 1000, LuckyDrawMainLv = 21, GiveBatteryLv = 5;
    /// <summary>
    /// SyncSecond is a plain count of seconds, unlike BatterySecond, which is in ticks.
    /// </summary>
    public const int UnlockBusytimeCount = 5, TreeCollectAddEgg = 2, CoinTaskCost = 80, SyncSecond = 15;
    public const float ClickBtnBusyTime = 0.1f;

    public const string FLYTEXT_POISION = "<sprite name=\"flytext_poison\">";
    public const string HeroIcon_path = "SkillEffectRes/";
    public const string HeroIcon_path2 = "Images/l_icon/creature_icon/icon_";
    /// <summary>
    /// A prefix, to be completed by the caller, that already contains the folder in HeroIcon_path;
    /// joining the two would double it.
    /// </summary>
    public const string HeroIcon_path3 = "SkillEffectRes/icon_hero_";
    public const string PathHeroManagerAtlas = "Images/HeroManagerAtlas";
    public const string PathHeroScreenAtlas = "Images/HeroScreenAtlas";

    /// <summary>
    /// Grades run in plain order here: stars 0 and 1 give bg_bbr1, star 5 gives bg_bbr3 and star 10
    /// gives bg_bbr6.
    /// </summary>
    public static readonly string[] BattleBtnBGPath = ByStar("Images/battleBtnBG/r/bg_bbr{0}", 1, 2, 3, 4, 5, 6);
    public static readonly string[] SRBattleBtnBGPath = ByStar("Images/battleBtnBG/sr/bg_bbsr{0}", 1, 2, 3, 4, 5, 6);
    public static readonly string[] SRStarBGPath = ByStar("Images/heroItemBG/SR/bg_hsr{0}", 1, 2, 3, 4, 5, 6);
    /// <summary>
    /// Yields colour texts, not paths: the pattern puts ff before six digits, so star 0 has
    /// ff57ff28 and star 10 has ffffe100.
    /// </summary>
    public static readonly string[] HeroItemLegendLightColor = ByStar("ff{0}", "57ff28", "6bbaff", "cb3dff", "fa8a12", "fd4738", "ffe100");
}
