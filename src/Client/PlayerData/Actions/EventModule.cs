namespace ZovGame;

/// <summary>Runs the player's actions one at a time, and holds the next ones back while an upload is on its way.</summary>
public sealed class EventModule : Module<EventModule>
{
    /// <summary>Real seconds after which an unanswered upload no longer holds the queue.</summary>
    public const float SyncLimit = 30;

    const EventEnum Idle = EventEnum.LOAD_ALL_DATA;
    const int VerifyError = -1;
    const string Reason = "reason";

    readonly HashSet<EventEnum> eventHash = [];
    Queue<EventClass> list = [];
    EventEnum lastevent = Idle;
    bool busy;
    double busySince;
    int holds;
    /// <summary>While <see cref="InOneUpload"/> runs: what follows the syncs that it holds back.</summary>
    (Action? Success, Action? Failed)? gathered;

    public Dictionary<EventEnum, ActionHandler> Handlers { get; } = new(HandlesAttribute.All);
    public bool EventBusy => busy || holds > 0;

    static bool LoggingIn => !LoginProcessModule.Instance.Finished;

    protected override void EachFrame()
    {
        if (busy && Clock.Real - busySince > SyncLimit) busy = false;
        if (EventBusy || !list.TryDequeue(out var next)) return;
        eventHash.Remove(next.eventEnum);
        CheckAndDo(next);
    }

    protected override void WhenDestroyed()
    {
        if (!RootModule.restartflag)
        {
            RedModule.RedPointTools.UnRegistAllNewHero();
            RedModule.RedPointTools.UnRegistAllNewEquip();
        }
        DiscardWaiting();
        busy = false;
    }

    /// <summary>Runs the action now or queues it. One whose kind already waits or runs is dropped, and its callbacks with it.</summary>
    public void HandleEvent(EventEnum kind, params object[] objs)
    {
        if (kind == Idle || kind == lastevent || eventHash.Contains(kind)) return;
        var action = new EventClass(kind, objs ?? []);
        if (!EventBusy && eventHash.Count == 0) CheckAndDo(action);
        else
        {
            list.Enqueue(action);
            eventHash.Add(kind);
        }
    }

    /// <summary>
    /// Runs the action ahead of those that wait.
    /// For one that the player must see at once and that needs no answer: uploads keep their order anyway.
    /// An older one of its kind that still waits would undo it, and is dropped.
    /// </summary>
    public void HandleAtOnce(EventEnum kind, params object[] objs)
    {
        if (eventHash.Remove(kind)) list = new(list.Where(waiting => waiting.eventEnum != kind));
        CheckAndDo(new(kind, objs));
    }

    public bool Waits(EventEnum kind) => eventHash.Contains(kind);

    /// <summary>No action runs until what this returns has been called, once.</summary>
    public Action Hold()
    {
        holds++;
        return () => holds--;
    }

    /// <summary>
    /// Uploads what has changed. Once the server has accepted it, the screens hear of the new values and <paramref name="success"/> runs.
    /// Every other end runs <paramref name="failed"/>.
    /// </summary>
    public void SyncData(Action? success = null, Action? failed = null)
    {
        BeginSync("104. SyncData ");
        if (gathered is { } earlier)
        {
            gathered = (earlier.Success + success, earlier.Failed + failed);
            return;
        }
        CoreDataModule.Instance.SyncData(Reason, reply =>
        {
            Log.Debug("测试重启失败 ---> 事件结束" + reply);
            SyncAnswered(reply, success);
            if (!reply.IsAccepted) failed?.Invoke();
        }, SyncFailed + failed);
    }

    /// <summary>Runs a deed and then syncs once, however often its parts ask for it, as every counter of a task does.</summary>
    public void InOneUpload(Action deed, Action? success = null)
    {
        var outer = gathered;
        gathered = (null, null);
        (Action? Success, Action? Failed) inner;
        try
        {
            deed();
            inner = gathered.Value;
        }
        finally
        {
            gathered = outer;
        }
        SyncData(inner.Success + success, inner.Failed);
    }

    public void SyncDataWithoutApplyUI(Action? success = null)
    {
        BeginSync("105. SyncDataWithoutApplyUI ");
        CoreDataModule.Instance.SyncData(Reason, reply => SyncAnswered(reply, success), SyncFailed);
    }

    /// <summary>For purchases: <paramref name="answered"/> runs on every reply and learns whether the write was stored.</summary>
    public void SyncData_v2(Action<bool>? answered = null)
    {
        BeginSync("104. SyncData_v2 ");
        CoreDataModule.Instance.SyncData_v2(Reason, reply =>
        {
            busy = false;
            DataModule.ApplyValueChangedToUI();
            answered?.Invoke(reply.IsAccepted);
        }, SyncFailed);
    }

    void CheckAndDo(EventClass action)
    {
        lastevent = action.eventEnum;
        int result = CoreDataModule.Instance.Verify() ? DoEvent(action) : Reload(action);
        if (result < 0) Log.Debug(StringConfig.ErrorDict.GetValueOrDefault(result) ?? "未定义错误 " + result);
    }

    int DoEvent(EventClass action)
    {
        try
        {
            if (Handlers.TryGetValue(action.eventEnum, out var handler)) return handler(action.objs);
            Log.Debug($"The action {action.eventEnum} has no handler.");
        }
        catch (Exception error)
        {
            // What it has half written fails the next digest check, and the reload takes it back.
            Stage.Report(error);
            if (LoggingIn) LoginProcessModule.Instance.LoginError("ErrorLoadAllData", CoreDataModule.Instance.Gid);
        }
        finally
        {
            lastevent = Idle;
        }
        return 0;
    }

    int Reload(EventClass action)
    {
        Log.Error("Verify**" + action.eventEnum);
        Log.Error($"Written without a sync, and lost: {string.Join(", ", CoreDataModule.Instance.DirtyKeys)}");
        GameAccountModule.Instance.LoadAllValues();
        DiscardWaiting();
        GameController.Instance.CheckServerErr();
        return VerifyError;
    }

    void DiscardWaiting()
    {
        list.Clear();
        eventHash.Clear();
    }

    void BeginSync(string line)
    {
        busy = true;
        busySince = Clock.Real;
        Log.Debug(line);
    }

    void SyncAnswered(Json reply, Action? success)
    {
        if (!reply.IsAccepted)
        {
            SyncFailed();
            return;
        }
        busy = false;
        DataModule.ApplyValueChangedToUI();
        success?.Invoke();
    }

    void SyncFailed()
    {
        busy = false;
        if (LoggingIn) LoginProcessModule.Instance.LoginError("ErrorWriteToServer", "write_server");
        else AnalyticsModule.Instance.ErrorLog("SYNCDATA", "syncerror", "syncerror");
    }

    sealed record EventClass(EventEnum eventEnum, object[] objs);
}
