namespace ZovGame;

/// <summary>The two actions that the login runs on a freshly loaded document. The second goes on booking time after that.</summary>
static class LoginActions
{
    static CoreDataModule Core => CoreDataModule.Instance;

    [Handles(EventEnum.FILL_DATA)]
    static int FILL_DATA(object[] objs)
    {
        StoredStarts.LeaveNoneAhead();
        FillMissingKeys();
        if (DataModule.HeroCount == 0) GiveFirstHeroes();
        DataModule.RefreshKeyTeamList();
        Fill(DataModule.Key_mainlv, 1);
        // Older games did not note whether the last level is won. Each one before it has counted as one win.
        if (DataModule.MainLv == FloorFightData.GetNum()) Fill(DataModule.Key_RoadWon, TaskRules.LevelsWon >= DataModule.MainLv);
        MendHeroes();
        FormerLevels.Convert();
        StartFeatures();
        EventModule.Instance.SyncData(() =>
        {
            LoginProcessModule.Instance.StateDone();
            ThinkingModule.Instance.UserSetData();
        });
        return 0;
    }

    [Handles(EventEnum.UPDATE_DAYS_TIME)]
    static int UPDATE_DAYS_TIME(object[] objs)
    {
        TimeModule.Instance.UpdateDays();
        // The minutes leave the device's counter as they enter the document: a failed upload is repeated, and would count them twice.
        float moved = TimeModule.Instance.UpdateTimeServer();
        var preferences = Stage.Current.Preferences;
        if (moved > 0) preferences.SetFloat(TimeModule.LocalTime, preferences.GetFloat(TimeModule.LocalTime) - moved);
        EventModule.Instance.SyncData(() =>
        {
            var login = LoginProcessModule.Instance;
            if (login.State is { process: LoginProcess.UPDATE_DAYS, state: ProcessState.Doing }) login.StateDone();
            NoticeTool.Broadcast(NoticeEnum.UPDATE_DAYS);
        });
        return 0;
    }

    static void FillMissingKeys()
    {
        Fill(DataModule.Key_PrivateMaillist, new List<Mail>());
        Fill(DataModule.Key_RegistTime, TimeModule.Instance.NowTickUtc);
        foreach (int index in (int[])[CountdownModule.BatteryGift, CountdownModule.EverydayGold])
            if (!CountdownModule.Instance.HaveCountdown(index)) CountdownModule.Instance.StartCount(index);
        Fill(DataModule.Key_GetGoldTime, TimeModule.Instance.NowTickUtcMilliSecond);
        // The machine works from the first start on, also through a night before its first tap.
        Fill(DataModule.Key_LastClickMachineST, TimeModule.Instance.ServerNowSharpTick);
        Fill(DataModule.Key_sdid, Fingerprint.Of(ZovExtern.DeviceBundleID()));
        Fill(DataModule.Key_Replenishment, 0);
    }

    static void Fill<T>(string key, T value)
    {
        if (!Core.Have(key)) Core.Set(key, value);
    }

    static void GiveFirstHeroes()
    {
        var drops = ItemTools.GetDrops(Con.Int("FirstDropID"));
        ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_HERO_GET, "EventModule/FILL_DATA", "FILL_DATA");
        ItemModule.Instance.GetDrop(drops);
        Core.Set<List<int>>(DataModule.Key_Team, [1, 0, 0, 0]);
    }

    static void MendHeroes()
    {
        var heroes = DataModule.GetHeroDataDic().Values;
        foreach (var hero in heroes.Where(hero => hero.s > hero.maxStar()))
        {
            hero.s = hero.maxStar();
            DataModule.SetHeroData(hero.id, hero);
        }
        foreach (var hero in heroes) HeroModule.Instance.NewHeroCheck(hero.c, true);
    }

    static void StartFeatures()
    {
        HeroModule.Instance.StartInit();
        TimeLeftCountModule.Instance.InitRed();
        RedModule.RedPointTools.RegistAllNewHero();
        RedModule.RedPointTools.RegistAllNewEquip();
        EquipTreeModule.Instance.RedPointInit();
        CountTaskModule.Instance.StartInit();
        SpriteResMgr.Instance.Init();
    }
}
