namespace ZovFramework;

/// <summary>The older names of events (E_) and of their properties (P_).</summary>
public static class TD
{
    public const string
        E_GuideComplete = "guide_complete", E_EnterShop = "enter_shop", E_AD_UserWantShow = "ad_user_want_show",
        E_AD_UserGetReward = "ad_user_get_reward", P_AD_GetRewardType = "ad_get_reward_type", E_AD_Entrance = "ad_entrance",
        E_AD_Clickbtn = "ad_clickbtn", E_AD_Show = "ad_show", E_AD_Fail = "ad_fail", E_AD_Reward = "ad_reward", E_AD_ClickAd = "ad_earnmoney",
        E_AD_ClickAdExtra = "ad_click_ad_extra", E_AD_ImpressionData = "ad_impression_data", P_AD_Location_String = "ad_location",
        P_AD_Failreason_String = "ad_failreason", P_AD_Impression_String = "ad_impression", E_IAP_Start = "iap_start", E_IAP_Paid = "iap_paid",
        E_IAP_Nopaid = "iap_nopaid", E_IAP_Valid = "iap_valid", E_IAP_Unvalid = "iap_unvalid", E_IAP_Reward = "iap_reward",
        E_IAP_AppleChecked = "iap_apple_checked", P_OrderID_String = "order_id", P_ProductID_String = "product_id", P_Payload_String = "payload",
        P_Currency_String = "currency", P_Amount_Number = "amount", P_AmountCN_Number = "amount_cn", P_IsFirst_Bool = "is_first",
        P_FailReason_String = "fail_reason", E_ERROR = "error", P_Detail_String = "detail", E_ERROR_Analytics = "error_analytics",
        E_ERROR_Report = "error_report", E_ERROR_UserData = "error_user_data", E_ERROR_Account = "error_account", E_Checkin = "checkin",
        P_Checkinday_Number = "checkinday", E_FightPrepare = "fight_prepare", E_FightStart = "fight_start", E_FightSuccess = "fight_success",
        E_FightFail = "fight_fail", P_HeroID_List = "hero_id", P_HeroLv_List = "hero_lv", P_HeroStar_List = "hero_star",
        P_HeroIDStar_List = "hero_id_star", P_EquipID_List = "equip_id", P_SpeedUp_Bool = "speed_up", P_Auto_Bool = "auto", P_Mainlv_Number = "mainlv",
        P_FirstGameStartTime_Datetime = "first_game_start_time", P_LastGameStartTime_Datetime = "last_game_start_time",
        P_FirstPay_Datetime = "first_pay", P_LastPay_Datetime = "last_pay", P_TotalRevenue_Number = "total_revenue", P_GuideName_String = "guide_name",
        E_DiamondGet = "diamond_get", E_DiamondConsume = "diamond_consume", P_DiamondBefore_Number = "diamond_before",
        P_DiamondAfter_Number = "diamond_after", P_DiamondDelta_Number = "diamond_delta", P_Reason_String = "reason", E_Mail = "mail",
        P_MailID_String = "mail_id", E_Heroup = "heroup", E_Lottery = "lottery", E_Lottery_Equip = "lottery_equip", P_HeroID_String = "hero_id",
        P_LevelupBefore_Number = "levelup_before", P_LevelupAfter_Number = "levelup_after", P_LotteryID_String = "lottery_id",
        P_Lottery_EquipID_String = "lottery_equip_id", P_LotteryGood_Bool = "lottery_good", P_Lottery_Equip_Good_Bool = "lottery_equip_good",
        P_Hero_StarUp_Number = "hero_star_up", P_Regist_Datetime = "regist", E_SP_FIGHT = "sp_fight", P_SP_SUCCESS_Bool = "sp_success",
        P_SP_TASK_String = "sp_task", P_SP_INDEX = "sp_index", E_MaxActive = "max_active", P_IsEnergy_Bool = "is_energy", E_TreeUpgrade = "tree_upgrade",
        P_TreeIsReupgrade = "tree_is_reupgrade", P_TreeStartID = "tree_start_id", P_TreeLv = "tree_lv", P_TreeIsMax = "tree_is_max",
        P_TreePercent = "tree_percent", E_TreeCollect = "tree_collect", P_TreeCollectNum = "tree_collect_num",
        P_TreeUpgradeSuccess = "tree_upgrade_success", E_HeroAdGold = "hero_ad_gold", E_HeroAdPurple = "hero_ad_purple", E_LotterySSR = "lottery_ssr",
        P_LotterySSR_Number = "lottery_ssr", E_RemoteGet = "remote_get", E_StoreGet = "store_get", P_StoreID_Number = "store_id", E_EquipUp = "equip_up",
        P_EquipID_String = "equip_id", P_EquipBefore_Number = "equip_before", P_EquipAfter_Number = "equip_after", P_EquipNum = "equip_num",
        E_UseGM = "use_gm", E_EventHandler = "event_handler", P_EventEnum = "event_enum", P_Stack = "stack", P_Repeat = "repeat",
        E_EventVerify = "event_verify", P_EventLast = "event_last", P_AppServicesID = "app_services_id", E_AuthChanged = "auth_changed",
        P_AuthOldPlatform = "auth_old_platform", P_AuthNewPlatform = "auth_new_platform", P_AuthOldID = "auth_old_id", P_AuthNewID = "auth_new_id",
        P_AuthFunction = "auth_function", P_AuthAct = "auth_act", E_AuthLogin = "auth_login", E_FBAuthChangeID = "fbauth_change_id",
        E_AppleSignLogout = "apple_sign_logout", E_AppleSignLogin = "apple_sign_login", E_SKIP = "skip", P_SKIP_Index = "skip_index",
        P_SKIP_Reward = "skip_reward", E_HeroicResonance = "heroic_resonance", E_UnlockResonanceSlot = "unlock_resonance_slot",
        E_RemoveResonanceCooling = "remove_resonance_cooling", E_ResonanceBattle = "resonance_battle", E_DailyTaskCompletion = "daily_task_completion",
        E_WeeklyTaskCompletion = "weekly_task_completion", E_AchievementTaskCompletion = "achievement_task_completion",
        E_OpenDispatchInterFace = "open_dispatch_inter_face", E_RefreshDispatchTask = "refresh_dispatch_task", E_StartAssignment = "start_assignment",
        E_ChallengeMonsters = "challenge_monsters", E_ChallengeHero = "challenge_hero", E_ChallengeBoss = "challenge_boss",
        E_ChallengeTower = "challenge_tower", E_ChallengeTowerFail = "challenge_tower_fail", E_OpenLeaderboard = "open_leaderboard",
        P_DailyFinash = "daily_finash", P_DailySlider = "daily_slider", P_WeekFinash = "week_finash", P_WeekSlider = "week_slider",
        P_AchFinash = "ach_finash", P_AchSlider = "ach_slider", P_DispatchID = "dispatch_id", P_SpHeroValue = "sp_hero_value",
        P_SpBOSSValue = "sp_bossvalue", P_SpTreeValue = "sp_tree_value", P_DustTowerType = "dust_tower_type", P_DustTowerLevel = "dust_tower_level",
        P_DustTowerFailType = "dust_tower_fail_type", P_DustTowerFailLevel = "dust_tower_fail_level", P_HeroResonanceSlotUse = "hero_resonance_slot_use",
        P_HeroResonanceSlotHave = "hero_resonance_slot_have", P_HeroResonanceBattle = "hero_resonance_battle", P_ChangeTab = "change_tab",
        P_ChangeTab_From = "change_tab_from", P_ChangeTab_To = "change_tab_to";

    public static string NtpServer => Settings.Current.TimeServer;
}
