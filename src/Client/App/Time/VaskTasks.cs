namespace ZovFramework;

/// <summary>
/// The tasks of one kind in a <see cref="VaskTimer"/>. Adding and deleting wait for the pump, so a running task may do both.
/// </summary>
sealed class VaskTasks<T> where T : VaskTask
{
    readonly List<T> pending = [];
    readonly List<int> doomed = [];

    public List<T> Live { get; } = new(capacity: 4);
    /// <summary>The live ones, and then those that wait for the pump.</summary>
    public int Count => Live.Count + pending.Count;
    public T this[int index] => index < Live.Count ? Live[index] : pending[index - Live.Count];

    public int Add(T task)
    {
        pending.Add(task);
        return task.tid;
    }

    public void Delete(int tid) => doomed.Add(tid);

    public T? Find(int tid) => Locate(tid) is ({ } list, int index) ? list[index] : null;

    public bool Replace(T task)
    {
        var (list, index) = Locate(task.tid);
        list?[index] = task;
        return list != null;
    }

    public void Admit()
    {
        Live.AddRange(pending);
        pending.Clear();
    }

    /// <summary>Carries the deletions out and notes the ids that they set free.</summary>
    public void Sweep(List<int> freed)
    {
        foreach (int tid in doomed)
            if (Locate(tid) is ({ } list, int index))
            {
                list.RemoveAt(index);
                freed.Add(tid);
            }
        doomed.Clear();
    }

    public void Clear()
    {
        Live.Clear();
        pending.Clear();
    }

    (List<T>? List, int Index) Locate(int tid)
    {
        foreach (var list in (ReadOnlySpan<List<T>>)[Live, pending])
            for (int i = 0; i < list.Count; i++)
                if (list[i].tid == tid) return (list, i);
        return default;
    }
}

abstract class VaskTask(int id, Action<int>? call, int runs)
{
    public readonly int tid = id;
    public readonly Action<int>? callback = call;
    /// <summary>Runs left; 0 is for ever.</summary>
    public int count = runs;

    public abstract bool IsDue(double now);

    /// <summary>Counts a run and plans the next. False after the last.</summary>
    public bool Repeat()
    {
        if (count == 1) return false;
        if (count != 0) count--;
        Postpone();
        return true;
    }

    protected abstract void Postpone();
}

sealed class VaskTimeTask(int tid, Action<int>? callback, double due, double delay, int count) : VaskTask(tid, callback, count)
{
    public double destTime = due;

    double? pauseTime;

    public override bool IsDue(double now) => pauseTime == null && destTime <= now;

    public void Pause(bool pause, double now)
    {
        if (!pause) destTime += now - pauseTime ?? 0;
        pauseTime = pause ? now : null;
    }

    public void Hurry(float ratio, double now)
    {
        delay /= ratio;
        destTime = now + (destTime - now) / ratio;
    }

    protected override void Postpone() => destTime += delay;
}

sealed class VaskFrameTask(int tid, Action<int>? callback, int destFrame, int delay, int count) : VaskTask(tid, callback, count)
{
    public override bool IsDue(double now) => destFrame <= now;

    protected override void Postpone() => destFrame += delay;
}
