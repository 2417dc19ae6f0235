namespace ZovGame;

// What follows a won main level: the way home, news of side modes and of the gold rate, and the level's battery.
public sealed partial class GameController
{
    public const string AnnouncedRate = "GoldSecond";

    /// <summary>While this step was the guide's last, coming home must not disturb it.</summary>
    const int UndisturbedStep = 8;
    const string RewardTrigger = "GameController/MainLvFinished";

    /// <summary>The side modes that open on the way.</summary>
    public static readonly int[] spTaskUIIDTable = [3, 4, 5, 8, 6, 10];

    Routine? newsOfGold;

    public static void LeaveVictory(FightStruct won) => NoticeTool.Broadcast(NoticeEnum.MainLvFinish, [won.Back2Framedatas.ToArray()]);

    public void MainLvFinished(FrameEnum page) => MainLvFinished([new object[] { page }]);

    /// <param name="objects">Its one entry is what <see cref="GameController.ToMainFrameState(object[])"/> takes.</param>
    public void MainLvFinished(object[] objects)
    {
        int level = DataModule.MainLv;
        var guide = LogicModule.Instance;
        if (CheckCurLevelSpTaskOpened(level))
        {
            ZovFrameManager.Instance?.UnlockExploreId = level;
            guide.Active(GuideStep.PageUnlocked);
        }
        ToMainFrameState((object[])objects[0]);
        if (guide.IsPrepared(GuideStep.BackFromFight)) guide.Active(GuideStep.BackFromFight);
        if (guide.LogicCurID != UndisturbedStep) guide.Active(GuideStep.HomeShown);
        if (level >= LogicModule.EndLevel)
        {
            AnnounceRate(level);
            MachineActions.RewardLevel(RewardTrigger);
            if (RateGame.LeadsSomewhere && RateGame.NeedShowRate()) Run(AskForStars());
        }
        golduiFlash = true;
    }

    /// <summary>Whether reaching this level opens a side mode.</summary>
    public bool CheckCurLevelSpTaskOpened(int level) => spTaskUIIDTable.Any(page => SpTaskUIData.Get(page).UnlockLevel + 1 == level);

    static IEnumerator<Wait> AskForStars()
    {
        yield return HomeUI.Calm(1);
        RateGame.Show(FrameEnum.GetBatteryFrame);
    }

    void AnnounceRate(int level)
    {
        int rate = int.CreateSaturating(CalculateTool.Calculate2BigInt(level, FloorFightData.Get(level).GoldSecond));
        if (rate == OldGoldSecond) return;
        Stage.Preferences.SetInt(AnnouncedRate, OldGoldSecond = rate);
        newsOfGold?.Stop();
        newsOfGold = Run(ShowRate());
    }

    /// <summary>
    /// The banner would lie across a window that has just come by itself, so it lets that go first.
    /// Whoever leaves home through that window is told when he is back.
    /// </summary>
    static IEnumerator<Wait> ShowRate()
    {
        const string tag = nameof(FrameEnum.NextFloorFrame);
        yield return Wait.Until(() => HomeUI.IsCalm);
        FrameAnimModule.Instance.AddStruct(tag, null, new FrameAct(tag, FrameEnum.NextFloorFrame, FrameAniType.In));
    }
}
