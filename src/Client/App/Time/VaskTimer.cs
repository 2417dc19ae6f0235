namespace ZovFramework;

public enum VaskTimeUnit { Millisecond, Second, Minute, Hour, Day }

/// <summary>
/// Runs tasks by the wall clock or by a count of pumps. The game's speed and pause reach it only when its owner passes them on.
/// </summary>
public sealed partial class VaskTimer
{
    const string AddUnitError = "Add Task TimeUnit Type Error...", ReplaceUnitError = "Replace Task TimeUnit Type Error...";
    /// <summary>A hair more than a sixtieth of a second, so that six frames are 0.1 s however that was rounded.</summary>
    const double FrameMilliseconds = Clock.Frame * 1000.0;

    readonly Stage stage = Stage.Current;
    readonly Routine? srvTimer;
    readonly HashSet<int> tidLst = [];
    readonly List<int> recTidLst = new(capacity: 4);
    readonly VaskTasks<VaskTimeTask> timeTasks = new();
    readonly VaskTasks<VaskFrameTask> frameTasks = new();
    Action<string>? taskLog;
    Action<Action<int>?, int>? taskHandle;
    double nowTime, pumped;
    int tid, frameCounter;
    float timeMutiNum = 1;
    bool byFrames;

    /// <param name="interval">With 0 the owner calls <see cref="Update"/>; otherwise the timer does, every so many milliseconds.</param>
    public VaskTimer(int interval = 0)
    {
        if (interval != 0) srvTimer = RootModule.Instance.Every(interval / 1000f, Update, first: interval / 1000f, real: true);
    }

    /// <summary>
    /// A timer whose time is its pumps, a frame each: no stall and no turn of the wall clock moves its tasks.
    /// Its owner calls <see cref="Update"/> once in every frame.
    /// </summary>
    public static VaskTimer ByFrames() => new() { byFrames = true };

    /// <summary>Each task that is due runs once. Deletions come after that, so a deleted task that is due has one last run.</summary>
    public void Update()
    {
        if (byFrames) pumped += FrameMilliseconds;
        timeTasks.Admit();
        Check(timeTasks.Live, nowTime = GetUTCMilliseconds());
        frameTasks.Admit();
        Check(frameTasks.Live, ++frameCounter);
        timeTasks.Sweep(recTidLst);
        frameTasks.Sweep(recTidLst);
        foreach (int ended in recTidLst) tidLst.Remove(ended);
        recTidLst.Clear();
    }

    /// <param name="count">How often it runs; 0 is for ever.</param>
    public int AddTimeTask(Action<int>? callback, double delay, VaskTimeUnit timeUnit = VaskTimeUnit.Millisecond, int count = 1) =>
        timeTasks.Add(NewTimeTask(GetTid(), callback, delay * Factor(timeUnit, AddUnitError) / timeMutiNum, count));

    /// <summary>Only ever moves the next run later, and by a delay that the speed does not shorten.</summary>
    public bool ResetTimeTaskDesttime(int tid, float delay, VaskTimeUnit timeUnit = VaskTimeUnit.Millisecond)
    {
        double due = (nowTime = GetUTCMilliseconds()) + delay * Factor(timeUnit, ReplaceUnitError);
        if (timeTasks.Find(tid) is not { } task) return false;
        task.destTime = Math.Max(task.destTime, due);
        return true;
    }

    public bool ResetTimeTaskCount(int tid, int count)
    {
        var task = timeTasks.Find(tid);
        task?.count = count;
        return task != null;
    }

    /// <summary>Touches neither frame tasks nor tasks that are added later.</summary>
    public void PauseAllTask(bool pause)
    {
        for (int i = 0; i < timeTasks.Count; i++) timeTasks[i].Pause(pause, GetUTCMilliseconds());
    }

    /// <summary>Shortens or stretches every wait and period. A factor of 0 is refused.</summary>
    public void MutiSpeedChangeAllTask(float mutiNum)
    {
        if (mutiNum is not > 0)
        {
            LogInfo("警告!!倍速不能小于0");
            return;
        }
        for (int i = 0; i < timeTasks.Count; i++) timeTasks[i].Hurry(mutiNum / timeMutiNum, GetUTCMilliseconds());
        timeMutiNum = mutiNum;
    }

    public float GettimeMutiNum() => timeMutiNum;

    /// <summary>The runs that a time task has left; 0 when there is no such task.</summary>
    public int GetCount(int tid) => timeTasks.Find(tid)?.count ?? 0;

    /// <summary>Drops all tasks, also from inside one.</summary>
    public void Reset()
    {
        tid = 0;
        taskLog = null;
        tidLst.Clear();
        recTidLst.Clear();
        timeTasks.Clear();
        frameTasks.Clear();
        srvTimer?.Stop();
    }

    void Check<T>(List<T> live, double now) where T : VaskTask
    {
        for (int i = 0; i < live.Count; i++)
        {
            var task = live[i];
            if (!task.IsDue(now)) continue;
            Run(task);
            // The task that ends a fight resets its own timer.
            if (live.Count == 0) return;
            if (task.Repeat()) continue;
            live.RemoveAt(i--);
            recTidLst.Add(task.tid);
        }
    }

    void Run(VaskTask task)
    {
        try
        {
            if (taskHandle != null) taskHandle(task.callback, task.tid);
            else task.callback?.Invoke(task.tid);
        }
        catch (Exception error)
        {
            LogInfo(error.ToString());
            stage.Report(error);
        }
    }

    VaskTimeTask NewTimeTask(int id, Action<int>? callback, double delay, int count) =>
        new(id, callback, (nowTime = GetUTCMilliseconds()) + delay, delay, count);

    int GetTid()
    {
        do tid = (tid + 1) % int.MaxValue;
        while (!tidLst.Add(tid));
        return tid;
    }

    int Factor(VaskTimeUnit unit, string complaint)
    {
        if (!Enum.IsDefined(unit)) LogInfo(complaint);
        return unit switch
        {
            VaskTimeUnit.Second => 1000,
            VaskTimeUnit.Minute => 60_000,
            VaskTimeUnit.Hour => 3_600_000,
            VaskTimeUnit.Day => 86_400_000,
            _ => 1,
        };
    }

    double GetUTCMilliseconds() => byFrames ? pumped : (stage.Clock.Now - DateTime.UnixEpoch).TotalMilliseconds;

    void LogInfo(string line) => taskLog?.Invoke(line);
}
