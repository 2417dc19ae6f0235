namespace ZovFramework;

/// <summary>The property keys and event names of the reports; callers reach them through <see cref="AnalyticsModule"/>.</summary>
public abstract class AnalyticsKeys : Module<AnalyticsModule>
{
    public const string
        P_LATEST_MAIN_LV = "latest_main_lv", P_LATEST_TEAM_LV = "latest_team_lv", P_LATEST_TEAM_STAR = "latest_team_star",
        P_LATEST_HERO_COUNT = "latest_hero_count", P_LATEST_CURS_GOLD_COUNT = "latest_curs_gold_count", P_LATEST_CUR_GOLD_TIME = "latest_cur_gold_time",
        P_LATEST_CUR_DIAMOND_COUNT = "latest_cur_diamond_count", P_LATEST_EQUIP_COUNT = "latest_equip_count", P_C_TRIGGER = "c_trigger",
        P_C_MAIN_LV = "c_main_lv", P_C_TEAM_LV = "c_team_lv", P_C_TEAM_STAR = "c_team_star", P_C_HERO_COUNT = "c_hero_count",
        P_C_CURS_GOLD_COUNT = "c_curs_gold_count", P_C_CURS_GOLD_TIME = "c_curs_gold_time", P_C_CURS_DIAMOND_COUNT = "c_curs_diamond_count",
        P_C_EQUIP_COUNT = "c_equip_count", P_C_TEAM_TOP_LEVEL = "c_team_top_level", P_C_TEAM_TOP_STAR = "c_team_top_star",
        P_C_HAVE_MONTH_VIP = "c_have_month_vip", P_MODULE = "module", P_URL = "url", P_CODE = "code", P_MSG = "msg", P_ELAPSED_TIME = "elapsed_time",
        P_TAB_NAME = "tab_name", P_USER_PROFILE_NAME = "user_profile_name", P_USER_PROFILE_AVATAR = "user_profile_avatar",
        P_GUIDE_STEP_INDEX = "guide_step_index", P_TEAM_HERO_COUNT = "team_hero_count", P_TEAM_HERO_SAME_ELE = "team_hero_same_ele",
        P_TEAM_HERO_RESONANCE = "team_hero_resonance", P_FIGHT_AUTO = "fight_auto", P_FIGHT_SPEED = "fight_speed", P_FIGHT_RESULT = "fight_result",
        P_HERO_CREATURE_ID = "hero_creature_id", P_HERO_ID = "hero_id", P_HERO_STAR = "hero_star", P_HERO_LV_BEFORE = "hero_lv_before",
        P_HERO_LV_AFTER = "hero_lv_after", P_HERO_FIRST_START_UP = "hero_first_start_up", P_HERO_RESONANCE_USE_COUNT = "hero_resonance_use_count",
        P_HERO_RESONANCE_USE_MAX_COUNT = "hero_resonance_use_max_count", P_HERO_RESONANCE_IN_TEAM_COUNT = "hero_resonance_in_team_count",
        P_HERO_EVOLVE_TYPE = "hero_evolve_type", P_HERO_EVOLVE_TARGET_CID = "hero_evolve_target_cid",
        P_HERO_EVOLVE_TARGET_STAR = "hero_evolve_target_star", P_HERO_EVOLVE_MAT_CID_ARRAY = "hero_evolve_mat_cid_array", P_COST_FREE = "cost_free",
        P_EQUIP_ID = "equip_id", P_EQUIP_GET_TYPE = "equip_get_type", P_EQUIP_ID_ARRAY = "equip_id_array", P_EQUIP_CAN_LEVELUP = "equip_can_levelup",
        P_EQUIP_LV_BEFORE = "equip_lv_before", P_EQUIP_LV_AFTER = "equip_lv_after", P_EQUIP_TECH_LV = "equip_tech_lv",
        P_EQUIP_TECH_CAN_UNLOCK_COUNT = "equip_tech_can_unlock_count", P_TASK_PROGRESS = "task_progress", P_TASK_ID = "task_id",
        P_ENTER_FROM = "enter_from", P_CHECKIN_DAYS = "checkin_days", P_LOGIN_DAYS = "login_days", P_REWARD_ID = "reward_id",
        P_REWARD_ID_ARRAY = "reward_id_array", P_REWARD_COUNT = "reward_count", P_REWARD_COUNT_ARRAY = "reward_count_array",
        P_EXPLORE_ARENA_REMAIN_TIMES = "explore_arena_remain_times", P_EXPLORE_ARENA_RANK = "explore_arena_rank",
        P_EXPLORE_VS_TEAM_UID = "explore_vs_team_uid", P_EXPLORE_MONSTERS_REMAIN_TIMES = "explore_monsters_remain_times",
        P_EXPLORE_BOSS_REMAIN_TIMES = "explore_boss_remain_times", P_EXPLORE_HERO_REMAIN_TIMES = "explore_hero_remain_times",
        P_EXPLORE_TOWER_TYPE = "explore_tower_type", P_EXPLORE_TOWER_LV = "explore_tower_lv",
        P_EXPLORE_TOWER_FUND_CLAIMED_COUNT_FREE = "explore_tower_fund_claimed_count_free",
        P_EXPLORE_TOWER_FUND_CLAIMED_COUNT_PAID = "explore_tower_fund_claimed_count_paid",
        P_EXPLORE_TOWER_FUND_CLAIMED_REWARD_ID = "explore_tower_fund_claimed_reward_id",
        P_EXPLORE_TOWER_FUND_CURRENT_LV = "explore_tower_fund_current_lv", P_EXPLORE_TOWER_RANK_LV = "explore_tower_rank_lv",
        P_EXPLORE_DISPATCH_REMAIN_TIMES = "explore_dispatch_remain_times", P_EXPLORE_DISPATCH_ID = "explore_dispatch_id",
        P_LUCKYDRAW_PROGRESS = "luckydraw_progress", P_LUCKYDRAW_TIMES = "luckydraw_times", P_STORE_TAB = "store_tab", P_STORE_ITEM_ID = "store_item_id",
        P_MAIL_ID = "mail_id", P_LOTTERY_HERO_10XA_SHOWBTN = "lottery_hero_10xa_showbtn", P_LOTTERY_TYPE = "lottery_type",
        P_LOTTERY_EQUIP_TYPE = "lottery_equip_type", P_HERO_GET_TYPE = "hero_get_type", P_AUTO_OPEN = "auto_open",
        P_CHECKIN_REWARD_NUM_BEFORE = "checkin_reward_num_before", P_CHECKIN_REWARD_NUM_AFTER = "checkin_reward_num_after",
        P_CHECKIN_DURING_TIME = "checkin_during_time", P_Fight_Auto = "fight_auto", P_Fight_Speed = "fight_speed", P_Fight_Fail_Num = "fight_fail_num",
        P_LotteryUseGem_Num = "lotteryusegem_num", P_LotteryUseAd_Num = "lotteryusead_num", P_Gabriel_Lv = "gabriel_lv", P_Harvest_Num = "harvest_num",
        P_Hero_Score = "hero_score", P_Team_Change_Num = "team_change_num", P_Hero_Star_Up_Num = "hero_star_up_num", P_Hero_Lv_Up_Num = "hero_lv_up_num",
        P_Page_Stream = "page_stream", P_Team_Lv_Max = "team_lv_max", P_Team_Lv_Min = "team_lv_min", P_Team_Lv_Delta = "team_lv_delta",
        P_Elemap_Show = "elemap_show", P_Equip_Lv_Total = "equip_lv_total", P_LotteryEquipUseGem_Num = "lotteryequipusegem_num",
        P_LotteryEquipUseAd_Num = "lotteryequipusead_num", P_MaxTree = "maxtree", P_MinTree = "mintree", P_Diamond = "diamond", P_IAP_Code = "iap_code",
        P_IAP_Msg = "iap_msg", P_TRANSACTION_ID = "transaction_id";

    // Reports already gathered use these spellings, the blank after "idle_count" too.
    public const string
        P_EXPLORE_DISPATCH_IDLE_COUNT = "explore_dispatch_idle_count ", E_ClickDrilling = "click_drilling", P_MACHINE_IS_ENERG = "machine_is_energy",
        E_ClickTopUpStar = "click_up_star", P_TopbarClickIndex = "topbar_click_idx", E_ShowTopUpStar = "show_top_up_star",
        E_MainLvSuccess = "main_lv_success", E_Background = "background", FailLv = "main_lv_fail", P_LevelUpNum = "levelup_num",
        P_CanLvUpNum = "can_lv_up_num", E_Quit = "m_quit", Lottery_Ad = "lotteryad", E_StoreGet = "storeget", Lottery_1 = "lottery1",
        E_LookStore = "store_show", Lottery_10 = "lottery10", E_PayFunnel = "m_payfunel", OutofRoom = "outofroom",
        E_StoreItem_Detail_Click = "storeitem_detail_click", TouchDrilling = "m_touchdrilling", E_IAP_Entrance = "enter_iap_entrance",
        ResultAdClickNotReady = "resultadnotready", E_IAP_To_Purchase = "iap_to_purchase", AdShowGift = "adshowgift", E_IAP_Purchased = "iap_purchased",
        AdShowResult = "adshowresult", E_IAP_NotPurchased = "iap_not_purchased", AdShowLottery = "adshowlottery", P_IAP_Entrance = "entrance",
        LoginGame = "logingame", P_Entrance_Promotion = "promotion", Sleep20minOpen = "sleep20minopen", P_Entrance_Store = "store", E_Reset = "m_reset",
        P_IAP_SKU = "sku", P_ResetCreatureId = "creature_id", P_IAP_Price = "price", P_ResolveCreatureId = "resolve_creature_id",
        P_IAP_Currency = "currency", E_Upstar = "up_star", P_IAP_OrderID = "orderid", P_FirstUp = "first_up", P_IAP_Recept = "receipt",
        P_FirstUpCreatureId = "first_up_creature_id", P_ItemID = "pay_item_id", P_OneKeyUpCount = "onekeyup_count", P_PayState = "pay_state",
        P_FundRewardId = "fund_reward_id", ConvertEvent = "convert";
}
