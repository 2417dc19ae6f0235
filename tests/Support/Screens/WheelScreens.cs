namespace Support;

/// <summary>The prize wheel in its seasons. "wheel-running" can show any moment of a spin.</summary>
static class WheelScreens
{
    [Screen("wheel")]
    static Game Fresh(Sitting sitting) => Game.Sit(sitting, Open);

    [Screen("wheel-spring")]
    static Game Spring(Sitting sitting) => Regular(sitting, days: 90);

    [Screen("wheel-summer")]
    static Game Summer(Sitting sitting) => Regular(sitting, days: 180);

    [Screen("wheel-autumn")]
    static Game Autumn(Sitting sitting) => Regular(sitting, days: 270);

    [Screen("wheel-running")]
    static Game Running(Sitting sitting)
    {
        var game = Fresh(sitting);
        game.Tap(ZovFrameManager.Instance!.Listed.OfType<LuckyDrawFrame>().Single().BtnSpin);
        game.Run(sitting.Moment ?? 1.4f);
        return game;
    }

    static void Open() => ZovFrame.ShowFrame(FrameEnum.LuckyDrawFrame);

    /// <summary>Somebody who has used the free spin, has taken two rewards, and can pay for one spin more.</summary>
    static Game Regular(Sitting sitting, int days)
    {
        var game = Game.Sit(sitting);
        game.Stage.Clock.Skip(TimeSpan.FromDays(days));
        game.Run(3);
        Some.Change(() =>
        {
            DataModule.Diamond = 200;
            DataModule.LuckyDrawTimes = 37;
            DataModule.LuckyDrawAccumulationList = [(int)LuckyDrawAccumulationState.GOT, (int)LuckyDrawAccumulationState.GOT];
            DataModule.LuckyDrawDailyFirstTimeStamp = TimeModule.Instance.CurSeverTimeStamp();
        });
        LuckyDrawModule.Instance.SetIsNewDay(false);
        Open();
        game.Run(1);
        return game;
    }
}
