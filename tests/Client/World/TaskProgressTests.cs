/*
 * Checks how daily tasks, weekly tasks, achievements and the growth fund count progress and when
 * they begin anew. Progress enters through notices or direct writes to DataModule, and the tests
 * read it back from there. Time moves by skipping the game's clock or by reopening at a given
 * moment through OpenAt, which also triggers the daily check.
 */
using System.Globalization;

namespace Client.Tests;

public sealed class TaskProgressTests
{
    /// <summary>
    /// A property and not a stored reference, so each use reads the present Instance, also after a
    /// Reopen.
    /// </summary>
    static GameController World => GameController.Instance;

    /// <summary>Times are UTC; the player lives in Berlin, where summer time begins on Sunday, 28 March 2027.</summary>
    [Theory]
    [InlineData("2027-01-11 08:00", "2027-01-11 22:59", false, false)]
    [InlineData("2027-01-11 22:59", "2027-01-11 23:01", true, false)]
    [InlineData("2027-01-16 22:00", "2027-01-17 00:00", true, true)]
    [InlineData("2027-01-17 00:00", "2027-01-23 22:00", true, false)]
    [InlineData("2027-01-11 22:00", "2027-01-18 00:00", true, true)]
    [InlineData("2027-03-27 23:30", "2027-03-28 21:59", false, false)]
    [InlineData("2027-03-28 21:59", "2027-03-28 22:01", true, false)]
    public void TasksBeginAnewAtLocalMidnightAndOnSunday(string last, string now, bool newDay, bool newWeek)
    {
        using var first = Game.Start();
        first.Stage.Device.Zone = TimeZoneInfo.FindSystemTimeZoneById("Europe/Berlin");
        // One task for each of the types 1 to 4. The assertion below treats types 1 and 3 as
        // daily, and 2 and 4 as weekly.
        int[] tasks = [.. Enumerable.Range(1, 4).Select(type => DailyTask.All.First(task => task.TaskType == type).TaskID)];
        using var earlier = OpenAt(first, last);
        // Gives each task some progress, so that a value of 0 later can only mean a new beginning.
        foreach (int task in tasks) NoticeTool.Broadcast(NoticeEnum.UPDATE_DAILYTASK, task, 3);
        earlier.Settle();

        using var later = OpenAt(earlier, now);
        using var saved = later.Reopen();

        // In winter Berlin is an hour ahead: 22:59 UTC is 23:59 there and 23:01 is already the
        // next day. In summer it is two hours, so the day turns at 22:00 UTC. From Monday the 11th
        // to Monday the 18th the week begins anew too, though the game was closed on the Sunday
        // between.
        Assert.Equal([newDay, newWeek, newDay, newWeek], tasks.Select(task => DataModule.GetDailyTaskData(task)!.Value == 0));
    }

    /// <summary>While the server owes a draw, all that is counted waits.</summary>
    [Fact]
    public void ADayBeginsOnceHoweverOftenItsPagesOpenedWhileItWaited()
    {
        using var game = Game.Start();
        var release = EventModule.Instance.Hold();
        game.Stage.Clock.Skip(TimeSpan.FromDays(1));
        game.Stage.Frame();

        World.SetDailyTime();
        GameController.CountDailyTask(1);
        // A second beginning after the count would wipe it. The expected 1 shows that one reset
        // ran, and ran before the count.
        World.SetDailyTime();
        release();
        game.Settle();

        Assert.Equal(1, DataModule.GetDailyTaskData(1)!.Value);
    }

    [Fact]
    public void ProgressAddsUpOrIsSetAndKeepsWhatWasClaimed()
    {
        using var game = Game.Start();
        Some.Change(() => DataModule.SetDailyTaskData(8, new() { ID = 8, Value = 2, isDnoe = true }));
        Some.Change(() => DataModule.SetTaskAchievementTaskData(1, new() { ID = 1, AchieveLevel = 4, Value = 10 }));

        NoticeTool.Broadcast(NoticeEnum.UPDATE_DAILYTASK, 8, 5);
        NoticeTool.Broadcast(NoticeEnum.UPDATE_ACHIEVEMENTTASK, 1, 5);
        // 2 + 5 = 7, and the claimed flag survives the addition.
        Assert.Equivalent(new DailyData { ID = 8, Value = 7, isDnoe = true }, DataModule.GetDailyTaskData(8));
        Assert.Equal(15, DataModule.GetTaskAchievementData(1)!.Value);

        // The extra true replaces the value instead of adding, so 15 becomes 3 while AchieveLevel
        // stays at 4.
        NoticeTool.Broadcast(NoticeEnum.UPDATE_ACHIEVEMENTTASK, 1, 3, true);
        Assert.Equivalent(new AchievementData { ID = 1, AchieveLevel = 4, Value = 3 }, DataModule.GetTaskAchievementData(1));
    }

    /// <summary>The fund's first step needs five floors.</summary>
    [Theory]
    [InlineData(1, 4, false, 0, false)]
    [InlineData(1, 5, false, 0, true)]
    [InlineData(1, 5, true, 0, false)]
    [InlineData(1, 5, true, 1, true)]
    [InlineData(2, 99, false, 0, false)]
    public void TheFundIsLitByTheFloorsOfAllTowersUpToItsFirstStepWithoutARecord(int step, int floors, bool freeTaken, int bought, bool lit)
    {
        using var game = Game.Start();
        // Without this a record from the start could hide the case of step 2, where step 1 must
        // have no record and even 99 floors light nothing.
        Some.Change(() => CoreDataModule.Instance.Clear(DataModule.FundData(1)));
        Some.Change(() => DataModule.SetFundDataInfo(step, new() { FundID = step, Free = freeTaken }));
        Some.Change(() =>
        {
            DataModule.GrowthFundPay = bought;
            DataModule.MainLv = SpTaskUIData.Get(8).UnlockLevel;
        });
        // Splits the floors over two towers: 5 becomes 3 and 2, so neither reaches the step alone
        // and only their sum can light the fund.
        Some.Change(() => DataModule.SetSpTaskLv(ConfigInGame.TaskType.Task_Dust, floors - 2));
        Some.Change(() => DataModule.SetSpTaskLv(ConfigInGame.TaskType.Wind_Dust, 2));
        game.Settle();

        Assert.Equal(lit, World.CheckFundRedPoint());
    }

    /// <summary>
    /// Reopen takes a span, so the wanted moment is turned into its distance from the clock's
    /// present time, which may be negative. Parsing leaves the written hours unshifted, whatever
    /// the machine's own zone.
    /// </summary>
    static Game OpenAt(Game game, string utc)
    {
        var again = game.Reopen(DateTime.Parse(utc, CultureInfo.InvariantCulture) - game.Stage.Clock.Now);
        World.SetDailyTime();
        again.Settle();
        return again;
    }
}
