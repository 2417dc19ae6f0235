// What no timer in the game is asked for: single tasks that end, change or pause, tasks by frames, and the timer's own calendar.

namespace ZovFramework;

public sealed partial class VaskTimer
{
    public void DeleteTimeTask(int tid) => timeTasks.Delete(tid);

    public bool ReplaceTimeTask(int tid, Action<int>? callback, float delay,
        VaskTimeUnit timeUnit = VaskTimeUnit.Millisecond, int count = 1) =>
        timeTasks.Replace(NewTimeTask(tid, callback, delay * Factor(timeUnit, ReplaceUnitError) / timeMutiNum, count));

    public bool PauseTimeTask(int tid, bool pause)
    {
        var task = timeTasks.Find(tid);
        task?.Pause(pause, GetUTCMilliseconds());
        return task != null;
    }

    public int AddFrameTask(Action<int>? callback, int delay, int count = 1) =>
        frameTasks.Add(new(GetTid(), callback, frameCounter + delay, delay, count));
    public void DeleteFrameTask(int tid) => frameTasks.Delete(tid);
    public bool ReplaceFrameTask(int tid, Action<int>? callback, int delay, int count = 1) =>
        frameTasks.Replace(new(tid, callback, frameCounter + delay, delay, count));

    public void SetLog(Action<string>? log) => taskLog = log;
    /// <summary>The handle gets each due task and runs it in its own way.</summary>
    public void SetHandle(Action<Action<int>?, int>? handle) => taskHandle = handle;

    /// <summary>The moment at which the timer last looked at the clock.</summary>
    public double GetMillisecondsTime() => nowTime;
    public DateTime GetLocalDateTime() => stage.Device.Local(DateTime.UnixEpoch.AddMilliseconds(nowTime));
    public int GetYear() => GetLocalDateTime().Year;
    public int GetMonth() => GetLocalDateTime().Month;
    public int GetDay() => GetLocalDateTime().Day;
    public int GetWeek() => (int)GetLocalDateTime().DayOfWeek;
    public string GetLocalTimeStr() => TimeTools.ShortMachTime(GetLocalDateTime().TimeOfDay);
}
