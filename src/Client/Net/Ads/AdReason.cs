/*
 * Names the offers, report steps, vendors and events that the ad classes pass to one another.
 */
namespace ZovFramework;

/// <summary>Where a play is offered, and for what reward.</summary>
public enum AdReason
{
    /// <summary>
    /// AdModule hands the member's name to the theatre as text, so renaming one changes that text
    /// too.
    /// </summary>
    ResultDouble, BatteryGift, Lottery, Store, Machine, AddDiamondTaskTime, OfflineDouble, AddEggTaskTime, CollectEgg, EggReupgrade,
    GoldResultDouble, DiamondResultDouble, EggResultDouble, GetGoldCard, Lottery_Equip, AddDisPatchTime, AddGoldTaskTime,
}

public enum AdReportEvent { c_ad_entrance, c_ad_to_show, c_ad_show, c_ad_not_show, c_ad_click, c_ad_rewarded, c_ad_impressiondata }

public enum AdVendor { None, Theatre }

/// <summary>
/// AdModule.Callback acts on onShowSuccess and onShowFailed and returns at once for the others.
/// </summary>
public enum AdEvent
{
    onInitSuccess, onInitFailed, onLoadSuccess, onLoadFailed, toShow, onShow,
    onShowSuccess, onClick, onClickData, onClickImpressionData, onShowFailed,
}
