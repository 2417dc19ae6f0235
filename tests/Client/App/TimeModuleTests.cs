/*
 * Checks the server clock, the count of login days and the booking of play time. Server time needs
 * two calls in order: HandleTimeZone, then HandleJsonTime with the server's seconds, and the time
 * between them is taken as the round trip. The other tests move the stage's clock or run the game,
 * then read the document or the preferences.
 */
namespace Client.Tests;

public sealed class TimeModuleTests : AppTest
{
    static TimeModule Time => TimeModule.Instance;
    static CoreDataModule Document => CoreDataModule.Instance;

    [Theory]
    [InlineData(4, 2002)]
    [InlineData(3, 2002)]
    [InlineData(0, 2000)]
    public void TheServerIsTakenToHaveReadItsClockHalfWay(int roundTrip, long now)
    {
        // Starts the round trip that HandleJsonTime ends. Half of it is added to the server's
        // time: 4 s gives 2000 + 2, and 3 s gives 2001.5, which becomes 2002.
        Time.HandleTimeZone();
        Stage.Clock.Skip(TimeSpan.FromSeconds(roundTrip));
        Time.HandleJsonTime(2000);

        Assert.Equal(now, Time.CurSeverTimeStamp());
        Assert.Equal(DateTime.UnixEpoch.AddSeconds(now).Ticks, Time.ServerNowSharpTick);
    }

    [Theory]
    [InlineData("2014-10-25T23:59:59Z", 0, 0)]
    [InlineData("2014-10-26T00:00:00Z", 0, 1)]
    [InlineData("2014-10-26T15:59:59Z", 8, 1)]
    [InlineData("2014-10-26T16:00:00Z", 8, 2)]
    public void ADayBeginsAtMidnightInTheServersZone(string now, int zone, int day)
    {
        // The offset is set before HandleTimeZone. With zone 8, 15:59:59Z is 23:59:59 on the 26th,
        // still day 1, and one second later day 2 begins.
        ConfigModule.Instance.TimeZoneOffset = zone;
        Time.HandleTimeZone();
        Time.HandleJsonTime(DateTimeOffset.Parse(now).ToUnixTimeSeconds());

        Assert.Equal((day, zone * 3600), (Time.Days, Time.NowTick - Time.NowTickUtc));
    }

    [Theory]
    [InlineData(new[] { 0, 0 }, 1, 1)]
    [InlineData(new[] { 0, 1, 0, 1 }, 3, 3)]
    [InlineData(new[] { 0, 1, 2 }, 3, 1)]
    [InlineData(new[] { 0, 1, -1 }, 2, 2)]
    public void ADayCountsOnceAndAGapEndsTheStreak(int[] daysBetweenLogins, int logins, int streak)
    {
        // A gap of 2 days puts the streak back to 1 while the logins reach 3. A clock set back by
        // a day (-1) changes neither number.
        foreach (int days in daysBetweenLogins)
        {
            Stage.Clock.Skip(TimeSpan.FromDays(days));
            Some.Change(() => Time.UpdateDays());
        }
        Assert.Equal((logins, streak), (Document.Get("ILogindays", 1), Document.Get("IContinueLogindays", 1)));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 20)]
    [InlineData(2, 50)]
    public void PlayTimeFollowsTheSpeedInStepsOfTenSeconds(float speed, float booked)
    {
        // Reading the property creates the module, so that it is there to book time during the
        // run. At speed 2, 26 s make 52 s of play, of which 50 are booked.
        _ = Time;
        AppControlModule.Instance.ScaleGame(speed);
        game.Run(26);
        Assert.Equal(booked, Stage.Preferences.GetFloat(TimeModule.LocalTime));
    }

    [Theory]
    [InlineData(130, 120)]
    [InlineData(60, 0)]
    public void OnlyWholeMinutesMoveIntoTheDocument(float played, float moved)
    {
        Stage.Preferences.SetFloat(TimeModule.LocalTime, played);
        // Of 130 s, 120 move and the change returns the same amount that the document holds.
        // Exactly 60 s move nothing.
        Assert.Equal((moved, moved), (Some.Change(Time.UpdateTimeServer), Document.Get("DGametime", 0.0)));
    }
}
