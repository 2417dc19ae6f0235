namespace Client.Tests;

public sealed class MidnightTests : MetaTest
{
    const int HoursBehind = 7;

    /// <summary>Far west of Greenwich the store's gift comes back in the afternoon, and the wheel's free spin at night.</summary>
    [Fact]
    public void BothMidnightsAreSeenAtHomeTheMomentTheyStrike()
    {
        game = Game.Launch();
        game.Stage.Device.Zone = TimeZoneInfo.CreateCustomTimeZone("west", TimeSpan.FromHours(-HoursBehind), "west", "west");
        game.Play("level80");
        EventModule.Instance.InOneUpload(() =>
        {
            TimeLeftCountModule.Instance.Use(StoreData.All.First(row => row.CostType == StoreModule.FREE_TAG).DailyMaxKey);
            DataModule.LuckyDrawDailyFirstTimeStamp = TimeModule.Instance.CurSeverTimeStamp();
        });
        Reopen();
        bool[] Lit() => [.. ((Button[])[Home.storebtn, Home.luckydrawBtn]).Select(key => key.Node.GetBelow<Redpoint>()!.Node.Get<Image>()!.Enabled)];
        Assert.Equal([false, false], Lit());
        var midnight = Game.FirstDay.Date.AddDays(1);

        PlayAt(midnight);
        Assert.Equal([true, false], Lit());

        PlayAt(midnight.AddHours(HoursBehind));
        Assert.Equal([true, true], Lit());
    }

    [Fact]
    public void ALoginDayCountsOnceAlsoWhenTheClockIsPutBackOverItsMidnight()
    {
        game = Game.Home();
        var midnight = Game.FirstDay.Date.AddDays(1);
        PlayAt(midnight);
        Assert.Equal(2, CheckinModule.LoginDays);

        game.Stage.Clock.Set(midnight.AddSeconds(-1));
        game.Run(2);

        Assert.Equal(2, CheckinModule.LoginDays);
    }

    void PlayAt(DateTime moment)
    {
        game.Stage.Clock.Skip(moment - game.Stage.Clock.Now - TimeSpan.FromSeconds(1));
        game.Run(2);
    }
}
