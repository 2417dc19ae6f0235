/*
 * Names the causes that analytics reports give for a new hero or piece of equipment.
 * ItemModule.NoteSource stores one of these with a trigger, and ItemModule.Report reads the pair
 * back when GetDrop announces what it granted. The source must therefore be noted before the
 * grant, and it stays in force until another is noted. The values are what gets sent, so a changed
 * value counts as a new reason in the reports.
 */
namespace ZovGame;

/// <summary>Why items were obtained, in the words of the analytics.</summary>
public static partial class ItemGetReason
{
    /// <summary>
    /// Report sends this as both trigger and reason when fewer than two entries are stored for the
    /// event.
    /// </summary>
    public const string UNKNOWN = "unknown";
    public const string GM = "gm";
    public const string LOTTERY_1 = "lottery_1";
    public const string LOTTERY_1_FREE_DAILY = "lottery_1_free_daily";
    public const string LOTTERY_10 = "lottery_10";
    public const string LOTTERY_10_AGAIN = "lottery_10_again";
    public const string LOTTERY_90X = "lottery_90x";
    public const string LOTTERY_GOLD_CARD_DAILY_FIRST = "lottery_gold_card_daily_first";
    public const string LOTTERY_GOLD_CARD_DAILY = "lottery_gold_card_daily";
    public const string LOTTERY_PURPLE_CARD_DAILY = "lottery_purple_card_daily";
    public const string LOTTERY_EQUIP_1 = "lottery_equip_1";
    public const string LOTTERY_EQUIP_10 = "lottery_equip_10";
    public const string LOTTERY_EQUIP_20x = "lottery_equip_20x";
    public const string LOTTERY_EQUIP_WATCH_AD_20x = "lottery_equip_20x_ad";
    /// <summary>
    /// The value carries the count 1, which the name leaves out.
    /// </summary>
    public const string LUCKYDRAW = "luckydraw_1";
    public const string LUCKYDRAW_5 = "luckydraw_5";
    public const string LUCKYDRAW_ACCUMULATION = "luckydraw_accumulation";
    public const string CHECKIN = "checkin";
    public const string TASK_MAIN = "task_main";
    public const string TASK_SP = "task_sp";
    public const string BOX = "box";
    public const string BOX_SELF_SELLECT = "box_self_sellect";
    public const string GIFT = "gift";
    public const string SKIP_TUTORIAL = "skip_tutorial";
    public const string HERO_FIRST_GOT_REWARD = "hero_first_got_reward";
    public const string BATTERY_LEVEL_PASS = "battery_level_pass";
    public const string STORE_PURCHASE = "store_purchase";
    public const string DISPATCH = "dispatch";
    public const string PROMOTION_PACK_NOVA = "promotion_pack_nova";
    public const string PROMOTION_PACK_GIZMO = "promotion_pack_gizmo";
}
