namespace ZovGame;

/// <summary>The rules of the count tasks. Its callers sync.</summary>
public sealed class CountTaskModule : Module<CountTaskModule>
{
    /// <summary>The two tasks that count the plays watched.</summary>
    public static readonly int[] PlayTasks = [1, 2];

    /// <summary>Drops the tasks that the table no longer has and starts those that start by themselves.</summary>
    public void StartInit()
    {
        var saved = DataModule.GetCountTaskDataDic().Values.Select(task => task.ID).ToList();
        var known = CountTaskData.GetKeys();
        foreach (var id in saved.Except(known)) DataModule.Clear(DataModule.CountTaskDataStr(id));
        foreach (var id in known.Except(saved))
            if (CountTaskData.Get(id).AutoAdd) SetNew(id);
    }

    public void AddOne(int[] ctids) => Add(ctids, 1);

    /// <summary>Advances those of the tasks that the player has and that are not full.</summary>
    public void Add(int[] ctids, int count)
    {
        var open = DataModule.GetCountTaskDataDic().Values.Where(
            task => ctids.Contains(task.ID) && CountTaskData.Has(task.ID) && task.C < task.FullCount()).ToList();
        foreach (var task in open)
        {
            task.C = Math.Min(task.C + count, task.FullCount());
            DataModule.SetRealCountTask(task.ID, task);
        }
        if (open.Count > 0) NoticeTool.Broadcast(NoticeEnum.COUNTTASK_COUNTCHANGE, ctids);
    }

    public static void SetNew(int id)
    {
        var task = new RealCountTask { ID = id };
        task.L = new int[task.DropCountNums().Count];
        DataModule.SetRealCountTask(id, task);
    }
}
