// Reasons that nothing gives.

namespace ZovGame;

public static partial class ItemGetReason
{
    /// <summary>
    /// These share one class with the reasons in use, so a repeated name does not compile, while a
    /// repeated value does and would merge two sources in the reports.
    /// </summary>
    public const string LOGIN_FILL_DATA = "login_fill_data";
    public const string LOTTERY_WATCH_AD = "lottery_watch_ad";
    public const string MACHINE_CLICK = "machine_click";
    public const string MACHINE_OFFLINE = "machine_offline";
    public const string TASK_DUST = "task_dust";
    public const string TASK_DOUBLE_REWARD = "task_double_reward";
    public const string MAIL = "mail";
    public const string COUNTTASK = "count_task";
    public const string BATTERY_GIFT = "battery_gift";
    /// <summary>
    /// Extends the value of STORE_PURCHASE, so a search by that prefix finds this one too.
    /// </summary>
    public const string STORE_PURCHASE_AD = "store_purchase_ad";
    public const string STORE_PURCHASE_FREE = "store_purchase_free";
    public const string STORE_PURCHASE_MONEY = "store_purchase_money";
    public const string STORE_PURCHASE_EXCHANGE = "store_purchase_exchange";
    public const string ARENA_REWARD = "arena_reward";
    public const string EGG_COLLECT = "eggcollect";
}
