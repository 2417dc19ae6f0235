/*
 * Checks the fight timer by moving the stage's clock in small steps and pumping the timer by hand.
 * Note writes down the time of each run, so a test compares one list of milliseconds. PumpUntil
 * passes 5 ms and then calls Update, which makes every expected time a multiple of 5. The last
 * test is the exception: its timer pumps itself while the game runs.
 */
namespace Client.Tests;

public sealed class VaskTimerTests : AppTest
{
    readonly VaskTimer timer;
    readonly List<int> runs = [];
    int now;

    /// <summary>
    /// Created in the constructor body, which runs after the base constructor; a field initializer
    /// would run before it.
    /// </summary>
    public VaskTimerTests() => timer = new();

    /// <summary>
    /// The count is the number of runs, and 0 or -1 means without end. 0.1 s is a period of 100 ms.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 100 })]
    [InlineData(3, new[] { 100, 200, 300 })]
    [InlineData(0, new[] { 100, 200, 300, 400, 500 })]
    [InlineData(-1, new[] { 100, 200, 300, 400, 500 })]
    public void ATaskRunsAsOftenAsItsCountSays(int count, int[] expected)
    {
        timer.AddTimeTask(Note, 0.1, VaskTimeUnit.Second, count);
        PumpUntil(500);
        Assert.Equal(expected, runs);
    }

    [Fact]
    public void MissedPeriodsAreMadeUpOneEachPump()
    {
        timer.AddTimeTask(Note, 100, count: 0);
        // The clock moves without a pump, so the runs due at 100, 200 and 300 are late. They
        // follow one per pump at 305, 310 and 315; the next is due at 400.
        Pass(300);
        PumpUntil(350);
        Assert.Equal([305, 310, 315], runs);
    }

    [Fact]
    public void SpeedShortensTheRestOfAWaitAndEveryPeriodButIsNeverZero()
    {
        timer.AddTimeTask(Note, 100, count: 0);
        PumpUntil(50);
        // The 50 ms left shrink to 25, giving 75, and the period becomes 50, giving 125. Speed 0
        // is ignored, so the new wait of 80 takes 40 and ends at 90. Back at speed 1, the wait
        // begun at 125 is 100 again.
        timer.MutiSpeedChangeAllTask(2);
        timer.MutiSpeedChangeAllTask(0);
        timer.AddTimeTask(Note, 80);
        PumpUntil(125);
        timer.MutiSpeedChangeAllTask(1);
        PumpUntil(330);
        Assert.Equal([75, 90, 125, 225, 325], runs);
    }

    [Fact]
    public void APauseDelaysOnlyTheTasksThatItFound()
    {
        timer.AddTimeTask(Note, 100);
        timer.PauseAllTask(false);
        PumpUntil(40);
        timer.PauseAllTask(true);
        // Added during the pause and not moved by it: 40 + 530 = 570. The first task waits out the
        // 500 ms of the pause, and 100 becomes 600.
        timer.AddTimeTask(Note, 530);
        PumpUntil(540);
        timer.PauseAllTask(false);
        PumpUntil(1200);
        Assert.Equal([570, 600], runs);
    }

    [Fact]
    public void ADeletedTaskThatIsDueHasOneLastRun()
    {
        // Deleting takes effect after the due tasks of the next pump have run. This one is due at
        // 5 and runs once more; the next, due at 20, does not.
        timer.DeleteTimeTask(timer.AddTimeTask(Note, 5, count: 0));
        timer.DeleteTimeTask(timer.AddTimeTask(Note, 20, count: 0));
        PumpUntil(50);
        Assert.Equal([5], runs);
    }

    [Fact]
    public void ARenewedBuffTicksLaterButNeverSooner()
    {
        int id = timer.AddTimeTask(Note, 100);
        Assert.True(timer.ResetTimeTaskDesttime(id, 0.25f, VaskTimeUnit.Second));
        // Returns true although an earlier time leaves the 250 ms in place.
        Assert.True(timer.ResetTimeTaskDesttime(id, 10));
        Assert.True(timer.ResetTimeTaskCount(id, 2));
        PumpUntil(300);
        Assert.Equal(1, timer.GetCount(id));
        PumpUntil(600);
        Assert.Equal([250, 350], runs);
        Assert.False(timer.ResetTimeTaskCount(id, 2));
    }

    [Fact]
    public void AReplacedTaskKeepsItsIdAndLosesItsPlan()
    {
        int id = timer.AddTimeTask(_ => Assert.Fail(), 10);
        Assert.True(timer.ReplaceTimeTask(id, Note, 30));
        Assert.False(timer.ReplaceFrameTask(id, Note, 1));
        PumpUntil(100);
        Assert.Equal([30], runs);
        // A callback that throws is caught and noted in Errors, so a run of the old task would not
        // fail the test by itself. This line catches it.
        Assert.Empty(Stage.Errors);
    }

    [Fact]
    public void AFailedRunCountsAndTheNextTaskStillRuns()
    {
        // The failed run uses up its count of 1; there is one error after four pumps.
        timer.AddTimeTask(_ => throw new InvalidOperationException(), 0);
        timer.AddTimeTask(Note, 0);
        PumpUntil(20);
        Assert.Equal([5], runs);
        Assert.Single(Stage.Errors);
    }

    [Fact]
    public void ATaskMayAddAnotherForTheNextPumpOrEndTheFight()
    {
        timer.AddTimeTask(_ => timer.AddTimeTask(Note, 0), 0);
        timer.AddTimeTask(_ => timer.Reset(), 20);
        // Due in the same pump as the Reset before it, and dropped with the rest. After a Reset,
        // ids begin at 1 again.
        timer.AddTimeTask(Note, 20);
        PumpUntil(50);
        Assert.Equal([10], runs);
        Assert.Equal(1, timer.AddFrameTask(Note, 1));
    }

    [Fact]
    public void FrameTasksCountPumpsWhateverPauseAndSpeed()
    {
        int id = timer.AddFrameTask(Note, 2, count: 2);
        timer.PauseAllTask(true);
        timer.MutiSpeedChangeAllTask(2);
        // GetCount knows time tasks, so a frame task gives 0 although two runs are still to come.
        Assert.Equal(0, timer.GetCount(id));
        PumpUntil(50);
        Assert.Equal([10, 20], runs);
    }

    [Fact]
    public void ATimerWithAnIntervalPumpsItselfUntilItIsReset()
    {
        var running = new VaskTimer(100);
        running.AddFrameTask(Note, 1, count: 0);
        // At 100 ms per pump, 0.38 s holds three. After Reset the timer no longer pumps itself,
        // and the task added then does not run.
        game.Run(0.38f);
        running.Reset();
        running.AddFrameTask(Note, 1, count: 0);
        game.Run(1);
        Assert.Equal(3, runs.Count);
    }

    void Note(int id) => runs.Add(now);

    void PumpUntil(int end)
    {
        while (now < end)
        {
            Pass(5);
            timer.Update();
        }
    }

    void Pass(int milliseconds)
    {
        now += milliseconds;
        Stage.Clock.Skip(TimeSpan.FromMilliseconds(milliseconds));
    }
}
