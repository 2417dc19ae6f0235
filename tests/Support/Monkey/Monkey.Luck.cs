namespace Support;

// What chance alone would never bring about: full purses, won fights, matching cards, and the conditions of the rare windows.
public sealed partial class Monkey
{
    const ConfigInGame.TaskType PlainTower = ConfigInGame.TaskType.Task_Dust;

    /// <summary>No key of the game opens these.</summary>
    static readonly FrameEnum[] Doorless =
        [FrameEnum.SpTaskUI, FrameEnum.GetBatteryADFrame, FrameEnum.GetBatteryFrame, FrameEnum.CostDiamondTips, FrameEnum.RateGame, FrameEnum.CommunityFrame];

    Action Luck()
    {
        var luck = dice.Next(20) switch
        {
            < 7 => FindSomethingToClaim,
            < 12 => SetOut,
            < 14 => FindADoorlessWindow,
            < 15 => PeepIntoTheWorkshop,
            < 16 => Tamper,
            < 17 => DrumUntilItGlows,
            _ => (Action)Browse,
        };
        if (luck == Tamper) return luck;
        if (dice.Next(2) == 0) FindAPurse();
        if (dice.Next(4) == 0) BeKilled();
        return luck;
    }

    /// <summary>Without luck he would soon be too poor for the windows that cost something.</summary>
    void FindAPurse() => auditor.Overlook(() =>
    {
        ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_HERO_GET, "Monkey/FindAPurse", "sample_player");
        DataModule.Diamond += 3000;
        DataModule.Dust += 20_000;
        // With few eggs the tree may fail.
        DataModule.Egg = Any([1, 2, 500]);
        // Stars are paid for with spare cards.
        var hero = Any([.. DataModule.GetHeroDataDic().Values]);
        ItemModule.Instance.GetDrop([new(hero.c, Math.Min((int)hero.s, 5)), new(hero.c, Math.Min((int)hero.s, 5))]);
    });

    void FindADoorlessWindow()
    {
        // For an empty team a sample hero would be made.
        if (DataModule.GetTeamHeroes().Count == 0) return;
        if (AnyWindow.Show(Any(Doorless)) is GetBatteryFrame) auditor.ExpectABattery();
    }

    /// <summary>Whatever he finds there, he must claim with his own taps.</summary>
    void FindSomethingToClaim()
    {
        (Action Earn, Action Show)[] places =
        [
            (FinishTasks, () => ZovFrame.ShowFrame(FrameEnum.Dailytasks)),
            (FinishErrands, DisPatchUI.Show),
            (SpinAWhile, () => ZovFrame.ShowFrame(FrameEnum.LuckyDrawFrame)),
            (ClimbAWhile, (Action)DustTaskUI.Show + GrowthFundWindow.Show),
            (() => { }, TreeFrame.Show),
        ];
        if (!ExplorePages.IsOpen(ExplorePages.Errands)) return;
        var (earn, show) = Any(places);
        auditor.Overlook(earn);
        show();
        for (int looks = 0; looks < 4; looks++)
        {
            Game.Run(0.5f);
            Browse();
        }
    }

    void FinishTasks()
    {
        foreach (int task in TaskRules.Tasks(Any([TaskEnum.Daily, TaskEnum.Week]))) GameController.CountDailyTask(task, 1000);
    }

    /// <summary>Those on offer were begun a day ago.</summary>
    static void FinishErrands()
    {
        long yesterday = TimeModule.Instance.CurSeverTimeStamp() - (long)TimeSpan.FromDays(1).TotalSeconds;
        DataModule.DispatchList = DataModule.DispatchList.ConvertAll(slot =>
            Errand.Parse(slot) is { State: DisType.None } errand ? $"{errand with { StartTime = yesterday, State = DisType.ING }}" : slot);
    }

    static void SpinAWhile()
    {
        DataModule.LuckyDrawTimes += 20;
        LuckyDrawModule.Instance.InitAccumulationData();
    }

    static void ClimbAWhile()
    {
        DataModule.SetPaidFloor(PlainTower, DataModule.GetPaidFloor(PlainTower) + 5);
        DataModule.SetSpTaskLv(PlainTower, DataModule.GetPaidFloor(PlainTower));
    }

    /// <summary>The guide leaves him free to stray, and he would never come to its end.</summary>
    void HeadForTheRoad()
    {
        // The opening has no key, and begins anew at every start: by chance alone he may never hit its three holes in one sitting.
        if (Stage.Scene.GetBelow<GuideHighlightMask>() is { Live: true } darkness) Tap(darkness.touchRect.Middle);
        for (int windows = 0; windows < 3 && Reachable().FindLast(IsCross) is { } cross; windows++) TapIfFree(cross);
        if (Game.Playing) SetOut();
    }

    /// <summary>On the road, or up one of the towers.</summary>
    void SetOut()
    {
        // The tower's page lets nobody in while the score of a paid floor is on its way.
        bool mayClimb = ExplorePages.IsOpen(ExplorePages.Towers) && DataModule.GetSpTaskLv(PlainTower) >= DataModule.GetPaidFloor(PlainTower);
        if (dice.Next(2) == 0 && mayClimb) Outing.ToTower(default)();
        else if (Stage.Root.GetBelow<HomeUI>() is { } home) TapIfFree(home.FightBtn);
        Game.Run(1);
        if (Stage.Root.GetBelow<PreBattleFrame>() is { } lineUp) TapIfFree(lineUp.FightBtn);
    }

    /// <summary>He may look, but its commands would give him what no claim covers.</summary>
    void PeepIntoTheWorkshop()
    {
        SDK_Configs.GM = true;
        TapIfFree(ZovFrameManager.Instance!.TopBar!.setbtn);
        Game.Run(1);
        if (Stage.Root.GetBelow<GMBtn>()?.Node.Get<Button>() is { } door) TapIfFree(door);
        SDK_Configs.GM = false;
        Walk(AtHome);
    }

    /// <summary>A write that no action has made: the next action finds it out, and the game must start again without it.</summary>
    void Tamper()
    {
        Game.Server.Calm();
        Some.Tamper(() => DataModule.Diamond += 1000);
        auditor.ExpectReload();
        BagActions.ClearNew();
        Game.Run(1);
        Walk(AtHome);
    }

    void DrumUntilItGlows()
    {
        const int Patience = 400;
        var machine = Game.Middle(Stage.Root.GetBelow<Machine_button>()!.Node);
        for (int taps = 0; taps < Patience && AtHome() && !MachineModule.Instance.ShowAdTag(); taps += 10)
            for (int beat = 0; beat < 10; beat++) Tap(machine);
        Game.Run(0.3f);
        if (Stage.Root.GetBelow<Machine_x5_button>() is { } offer) TapIfFree(offer.multiadbtn);
    }

    void PostAnUrgentNotice()
    {
        Game.RunUntil(() => Stage.Scene.GetBelow<HomeScene>() != null);
        VersionModule.Instance.UrgentNotice = "The road is being swept tonight.";
    }

    void TypeAGiftCode()
    {
        if (Stage.Root.GetBelow<GiftFrame>() is not { } window) return;
        window.inputField.Value = Any([.. GiftData.All]).text;
        TapIfFree(window.okbtn);
    }

    /// <summary>Left to himself he would give up nearly every fight before its end.</summary>
    void EndTheFight()
    {
        var losers = dice.Next(3) == 0 ? CreatureType.partner : CreatureType.enimy;
        for (int second = 0; second < 12 && Open.Contains(FrameEnum.BattleBottomFrame); second++)
        {
            if (Stage.Clock.Scale > 0) Fights.Fell(losers);
            Game.Run(1);
        }
    }

    /// <summary>Chance alone would never lay the right cards on the table.</summary>
    void PickTwins()
    {
        if (Stage.Root.GetBelow<HeroStarUpNew>() is not { } page) return;
        var twins = page.Node.AllBelow<StarUpItemMini>().Where(card => Reaches(card.button) && DataModule.GetHeroData(card.hid) != null)
            .GroupBy(card => DataModule.GetHeroData(card.hid)!.c, card => (int)card.hid).MaxBy(cards => cards.Count());
        foreach (int hero in twins?.ToArray() ?? [])
        {
            if (page.Node.AllBelow<StarUpItemMini>().FirstOrDefault(card => card.Live && card.hid == hero) is { } card) TapIfFree(card.button);
            if (!page.Live) return;
        }
        TapIfFree(page.BtnStarUp);
    }

    void TapIfFree(Control key)
    {
        if (Reaches(key)) Tap(Game.Middle(key.Node));
        Game.Run(0.3f);
    }
}
