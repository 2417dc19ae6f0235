// Keys and events that no report has.

namespace ZovFramework;

public abstract partial class AnalyticsKeys
{
    /// <summary>
    /// The text on the right is what would appear in a report; the name on the left exists only in
    /// code, so renaming a constant changes no data, while editing its text does. Case matters in
    /// the names: P_Fight_Auto here is a different constant from the P_FIGHT_AUTO that the fight
    /// reports use. As property keys the texts must fit the 40 characters that EventTrack keeps;
    /// the longest, hero_evolve_target_star, has 23.
    /// </summary>
    public const string
        P_ELAPSED_TIME = "elapsed_time", P_HERO_ID = "hero_id", P_HERO_EVOLVE_TARGET_STAR = "hero_evolve_target_star",
        P_EQUIP_ID_ARRAY = "equip_id_array", P_CHECKIN_DAYS = "checkin_days", P_REWARD_ID_ARRAY = "reward_id_array",
        P_REWARD_COUNT_ARRAY = "reward_count_array", P_EXPLORE_TOWER_RANK_LV = "explore_tower_rank_lv", P_Fight_Auto = "fight_auto",
        P_Fight_Speed = "fight_speed", P_Fight_Fail_Num = "fight_fail_num", P_LotteryUseGem_Num = "lotteryusegem_num",
        P_LotteryUseAd_Num = "lotteryusead_num", P_Gabriel_Lv = "gabriel_lv", P_Harvest_Num = "harvest_num", P_Hero_Score = "hero_score",
        P_Team_Change_Num = "team_change_num", P_Hero_Star_Up_Num = "hero_star_up_num", P_Hero_Lv_Up_Num = "hero_lv_up_num",
        P_Page_Stream = "page_stream", P_Team_Lv_Max = "team_lv_max", P_Team_Lv_Min = "team_lv_min", P_Team_Lv_Delta = "team_lv_delta",
        P_Elemap_Show = "elemap_show", P_Equip_Lv_Total = "equip_lv_total", P_LotteryEquipUseGem_Num = "lotteryequipusegem_num",
        P_LotteryEquipUseAd_Num = "lotteryequipusead_num", P_MaxTree = "maxtree", P_MinTree = "mintree", P_Diamond = "diamond",
        P_IAP_Code = "iap_code", P_IAP_Msg = "iap_msg", P_TRANSACTION_ID = "transaction_id";

    /// <summary>
    /// Event names and property keys stand side by side here, and a prefix does not always tell
    /// them apart: FailLv, with the text main_lv_fail, has none. Texts cannot be derived from names
    /// either, since E_ClickTopUpStar is click_up_star but E_ShowTopUpStar is show_top_up_star. The
    /// E_ names are strings and not members of EventEnum, so they fit EventTrack but not
    /// ReportEvent, and would go out without the look-up of a row.
    /// </summary>
    public const string
        E_ClickDrilling = "click_drilling", E_ClickTopUpStar = "click_up_star", E_ShowTopUpStar = "show_top_up_star",
        E_MainLvSuccess = "main_lv_success", E_Background = "background", FailLv = "main_lv_fail", P_LevelUpNum = "levelup_num",
        P_CanLvUpNum = "can_lv_up_num", E_Quit = "m_quit", Lottery_Ad = "lotteryad", E_StoreGet = "storeget", Lottery_1 = "lottery1",
        E_LookStore = "store_show", Lottery_10 = "lottery10", E_PayFunnel = "m_payfunel", OutofRoom = "outofroom",
        E_StoreItem_Detail_Click = "storeitem_detail_click", TouchDrilling = "m_touchdrilling", E_IAP_Entrance = "enter_iap_entrance",
        ResultAdClickNotReady = "resultadnotready", E_IAP_To_Purchase = "iap_to_purchase", AdShowGift = "adshowgift",
        E_IAP_Purchased = "iap_purchased", AdShowResult = "adshowresult", E_IAP_NotPurchased = "iap_not_purchased",
        AdShowLottery = "adshowlottery", P_IAP_Entrance = "entrance", LoginGame = "logingame", P_Entrance_Promotion = "promotion",
        Sleep20minOpen = "sleep20minopen", P_Entrance_Store = "store", E_Reset = "m_reset", P_IAP_SKU = "sku",
        P_ResetCreatureId = "creature_id", P_IAP_Price = "price", P_ResolveCreatureId = "resolve_creature_id",
        P_IAP_Currency = "currency", E_Upstar = "up_star", P_IAP_OrderID = "orderid", P_FirstUp = "first_up", P_IAP_Recept = "receipt",
        P_FirstUpCreatureId = "first_up_creature_id", P_ItemID = "pay_item_id", P_OneKeyUpCount = "onekeyup_count",
        P_PayState = "pay_state", P_FundRewardId = "fund_reward_id", ConvertEvent = "convert";
}
