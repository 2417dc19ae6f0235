/*
 * Checks how durations are written, how delays behave in a pause and how local dates become Unix
 * time. Formatting is tested on plain numbers. The delay test runs coroutines on an idle component
 * and steps the game at two speeds, while the date tests give the device a time zone of their own,
 * so the zone of the machine plays no part.
 */
namespace Client.Tests;

public sealed class TimeToolsTests : AppTest
{
    [Theory]
    [InlineData(0, "0", "00:00:00", "00:00", "0s")]
    [InlineData(59, "59", "00:00:59", "00:59", "59s")]
    [InlineData(61, "1:01", "00:01:01", "01:01", "1m")]
    [InlineData(3600, "1:00:00", "01:00:00", "01:00:00", "1h 0m")]
    [InlineData(86400, "1 00:00:00", "00:00:00", "00:00", "0s")]
    [InlineData(90061, "1 01:01:01", "01:01:01", "01:01:01", "1h 1m")]
    public void DurationsRead(long seconds, string countdown, string machine, string boss, string age)
    {
        // ShortTime and ShortMachineTime take ticks, while the two Sec_ methods take seconds.
        long ticks = seconds * TimeSpan.TicksPerSecond;
        Assert.Equal((countdown, machine, boss, age),
            (TimeTools.ShortTime(ticks), TimeTools.ShortMachineTime(ticks), TimeTools.Sec_to_hms(seconds), TimeTools.Sec_to_dhm(seconds)));
    }

    [Theory]
    [InlineData(990, "0.9")]
    [InlineData(65050, "1:05.0")]
    public void TenthsAreCutNotRounded(int milliseconds, string text) => Assert.Equal(text, TimeTools.ShortTime(TimeSpan.FromMilliseconds(milliseconds), true));

    /// <summary>
    /// A speed of 2 is undone by 1 / 2 = 0.5. At 0.1 and at 0 the unit stays 1, so slow motion is
    /// not stretched and a pause divides nothing by zero.
    /// </summary>
    [Theory]
    [InlineData(2f, 0.5f)]
    [InlineData(0.1f, 1f)]
    [InlineData(0f, 1f)]
    public void TheTimeUnitUndoesTheSpeedButNotAPause(float scale, float unit)
    {
        Stage.Clock.Scale = scale;
        Assert.Equal(unit, TimeTools.TimeUnit);
    }

    [Fact]
    public void InAPauseOnlyGameTimeWaits()
    {
        var (owner, done) = (Add<Idle>(), "");
        Stage.Clock.Scale = 0;
        owner.Run(TimeTools.DelayScaleCallback(0.1f, () => done += " game"));
        owner.Run(TimeTools.DelayCallback(0.1f, () => done += " real"));
        owner.Run(TimeTools.DelayFrameCallback(1, () => done += " next"));
        // A delay of 0 frames calls back inside Run. It is started last and still comes first in
        // the text.
        owner.Run(TimeTools.DelayFrameCallback(0, () => done += "now"));
        Assert.Equal("now", done);

        // At scale 0 this second passes in real time only: the frame delay and the real delay end,
        // and the game delay has not moved.
        game.Run(1);
        Assert.Equal("now next real", done);

        Stage.Clock.Scale = 1;
        game.Run(1);
        Assert.Equal("now next real game", done);
    }

    [Theory]
    [InlineData("20270106", false, "2027-01-05T23:00:00Z")]
    [InlineData("20270706", true, "2027-07-06T21:59:59Z")]
    public void ALocalDateGivesTrueUnixSecondsAlsoInSummer(string date, bool last, string utc)
    {
        // Summer time adds an hour to the base of +1 from 28 March to 28 October. So 6 January
        // begins at 23:00Z the day before, and the last second of 6 July is 21:59:59Z, at +2.
        var march = TimeZoneInfo.TransitionTime.CreateFixedDateRule(default, 3, 28);
        var october = TimeZoneInfo.TransitionTime.CreateFixedDateRule(default, 10, 28);
        var summer = TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(new(2000, 1, 1), new(2100, 1, 1), TimeSpan.FromHours(1), march, october);
        Stage.Device.Zone = TimeZoneInfo.CreateCustomTimeZone("home", TimeSpan.FromHours(1), "", "", "", [summer]);

        Assert.Equal(DateTimeOffset.Parse(utc).ToUnixTimeSeconds(), TimeTools.DateStringToTimeStamp(date, last));
    }

    [Fact]
    public void ASeasonLastsToTheEndOfItsLastLocalDayAndNoneFollowsTheLast()
    {
        Stage.Device.Zone = TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(8), "", "");
        var last = ArenaSeason.All.Last();
        // 15:30 UTC is 23:30 at +8 on the season's last day; an hour later it is 00:30 on the
        // next. This needs the table's last row to be the season that ends last.
        Stage.Clock.Skip(DateTime.Parse(last.EndTime).Date.AddHours(15.5) - Stage.Clock.Now);
        Assert.Equal((true, last.SeasonID), (TimeTools.IsBetweenTime(out int season), season));

        Stage.Clock.Skip(TimeSpan.FromHours(1));
        Assert.Equal((false, 0), (TimeTools.IsBetweenTime(out season), season));
    }
}
