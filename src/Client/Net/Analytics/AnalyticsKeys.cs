/*
 * Holds the texts under which reports file their properties, as constants that a derived class can
 * use without a qualifier. The compiler catches a misspelt constant name, but not a changed text:
 * new reports would then use another key than those already gathered, and the two would no longer
 * add up. A constant's text is also compiled into the code that uses it, so another assembly sees
 * a change only after it is rebuilt.
 */
namespace ZovFramework;

/// <summary>The property keys and event names of the reports.</summary>
public abstract partial class AnalyticsKeys : Module<AnalyticsModule>
{
    /// <summary>
    /// In this group each text is the constant's name without P_, in lower case: P_MAIL_ID gives
    /// mail_id. Several figures have both a latest_ and a c_ key, such as latest_main_lv and
    /// c_main_lv, so one report can carry both without a clash. One key can't be made from the
    /// other by swapping the prefix: the gold time is latest_cur_gold_time in one set and
    /// c_curs_gold_time in the other, while the gold count has curs in both. Take the constant
    /// rather than building the text.
    /// </summary>
    public const string
        P_LATEST_MAIN_LV = "latest_main_lv", P_LATEST_TEAM_LV = "latest_team_lv", P_LATEST_TEAM_STAR = "latest_team_star",
        P_LATEST_HERO_COUNT = "latest_hero_count", P_LATEST_CURS_GOLD_COUNT = "latest_curs_gold_count",
        P_LATEST_CUR_GOLD_TIME = "latest_cur_gold_time", P_LATEST_CUR_DIAMOND_COUNT = "latest_cur_diamond_count",
        P_LATEST_EQUIP_COUNT = "latest_equip_count", P_C_TRIGGER = "c_trigger", P_C_MAIN_LV = "c_main_lv", P_C_TEAM_LV = "c_team_lv",
        P_C_TEAM_STAR = "c_team_star", P_C_HERO_COUNT = "c_hero_count", P_C_CURS_GOLD_COUNT = "c_curs_gold_count",
        P_C_CURS_GOLD_TIME = "c_curs_gold_time", P_C_CURS_DIAMOND_COUNT = "c_curs_diamond_count", P_C_EQUIP_COUNT = "c_equip_count",
        P_C_TEAM_TOP_LEVEL = "c_team_top_level", P_C_TEAM_TOP_STAR = "c_team_top_star", P_C_HAVE_MONTH_VIP = "c_have_month_vip",
        P_MODULE = "module", P_URL = "url", P_CODE = "code", P_MSG = "msg", P_TAB_NAME = "tab_name",
        P_USER_PROFILE_NAME = "user_profile_name", P_USER_PROFILE_AVATAR = "user_profile_avatar", P_GUIDE_STEP_INDEX = "guide_step_index",
        P_TEAM_HERO_COUNT = "team_hero_count", P_TEAM_HERO_SAME_ELE = "team_hero_same_ele", P_TEAM_HERO_RESONANCE = "team_hero_resonance",
        P_FIGHT_AUTO = "fight_auto", P_FIGHT_SPEED = "fight_speed", P_FIGHT_RESULT = "fight_result",
        P_HERO_CREATURE_ID = "hero_creature_id", P_HERO_STAR = "hero_star", P_HERO_LV_BEFORE = "hero_lv_before",
        P_HERO_LV_AFTER = "hero_lv_after", P_HERO_FIRST_START_UP = "hero_first_start_up",
        P_HERO_RESONANCE_USE_COUNT = "hero_resonance_use_count", P_HERO_RESONANCE_USE_MAX_COUNT = "hero_resonance_use_max_count",
        P_HERO_RESONANCE_IN_TEAM_COUNT = "hero_resonance_in_team_count", P_HERO_EVOLVE_TYPE = "hero_evolve_type",
        P_HERO_EVOLVE_TARGET_CID = "hero_evolve_target_cid", P_HERO_EVOLVE_MAT_CID_ARRAY = "hero_evolve_mat_cid_array",
        P_COST_FREE = "cost_free", P_EQUIP_ID = "equip_id", P_EQUIP_GET_TYPE = "equip_get_type",
        P_EQUIP_CAN_LEVELUP = "equip_can_levelup", P_EQUIP_LV_BEFORE = "equip_lv_before", P_EQUIP_LV_AFTER = "equip_lv_after",
        P_EQUIP_TECH_LV = "equip_tech_lv", P_EQUIP_TECH_CAN_UNLOCK_COUNT = "equip_tech_can_unlock_count",
        P_TASK_PROGRESS = "task_progress", P_TASK_ID = "task_id", P_ENTER_FROM = "enter_from", P_LOGIN_DAYS = "login_days",
        P_REWARD_ID = "reward_id", P_REWARD_COUNT = "reward_count", P_EXPLORE_ARENA_REMAIN_TIMES = "explore_arena_remain_times",
        P_EXPLORE_ARENA_RANK = "explore_arena_rank", P_EXPLORE_VS_TEAM_UID = "explore_vs_team_uid",
        P_EXPLORE_MONSTERS_REMAIN_TIMES = "explore_monsters_remain_times", P_EXPLORE_BOSS_REMAIN_TIMES = "explore_boss_remain_times",
        P_EXPLORE_HERO_REMAIN_TIMES = "explore_hero_remain_times", P_EXPLORE_TOWER_TYPE = "explore_tower_type",
        P_EXPLORE_TOWER_LV = "explore_tower_lv", P_EXPLORE_TOWER_FUND_CLAIMED_COUNT_FREE = "explore_tower_fund_claimed_count_free",
        P_EXPLORE_TOWER_FUND_CLAIMED_COUNT_PAID = "explore_tower_fund_claimed_count_paid",
        P_EXPLORE_TOWER_FUND_CLAIMED_REWARD_ID = "explore_tower_fund_claimed_reward_id",
        P_EXPLORE_TOWER_FUND_CURRENT_LV = "explore_tower_fund_current_lv",
        P_EXPLORE_DISPATCH_REMAIN_TIMES = "explore_dispatch_remain_times", P_EXPLORE_DISPATCH_ID = "explore_dispatch_id",
        P_LUCKYDRAW_PROGRESS = "luckydraw_progress", P_LUCKYDRAW_TIMES = "luckydraw_times", P_STORE_TAB = "store_tab",
        P_STORE_ITEM_ID = "store_item_id", P_MAIL_ID = "mail_id", P_LOTTERY_HERO_10XA_SHOWBTN = "lottery_hero_10xa_showbtn",
        P_LOTTERY_TYPE = "lottery_type", P_LOTTERY_EQUIP_TYPE = "lottery_equip_type", P_HERO_GET_TYPE = "hero_get_type",
        P_AUTO_OPEN = "auto_open", P_CHECKIN_REWARD_NUM_BEFORE = "checkin_reward_num_before",
        P_CHECKIN_REWARD_NUM_AFTER = "checkin_reward_num_after", P_CHECKIN_DURING_TIME = "checkin_during_time";

    // Reports already gathered use these spellings, the blank after "idle_count" too.
    public const string
        P_EXPLORE_DISPATCH_IDLE_COUNT = "explore_dispatch_idle_count ", P_MACHINE_IS_ENERG = "machine_is_energy",
        P_TopbarClickIndex = "topbar_click_idx";
}
