namespace ZovGame;

/// <summary>Runs the player's actions one at a time, and holds the next ones back while an upload is on its way.</summary>
/// <remarks>
/// Which entrance is for what:
/// <list type="bullet">
/// <item><see cref="HandleEvent"/>: what a key does. It waits its turn, and the queue drops one whose kind already waits, whatever it is about.</item>
/// <item><see cref="HandleAtOnce"/>: what the player must see at once, or what must not be dropped behind another of its kind.</item>
/// <item><see cref="HandleEarned"/>: what a play, money or a code has paid for.</item>
/// <item><see cref="InOneUpload"/>: a deed that has no kind, or the part of an action that must be whole. Nothing is ever dropped.</item>
/// <item><see cref="Deliver"/>: the same with goods to show.</item>
/// <item><see cref="SyncData"/>: inside a deed, for what follows its upload. Purchases have <see cref="SyncData_v2"/>.</item>
/// <item><see cref="Hold"/> and <see cref="PutFirst"/>: while the server decides. Only <see cref="GrantModule"/> needs them.</item>
/// </list>
/// </remarks>
public sealed class EventModule : Module<EventModule>
{
    /// <summary>Real seconds after which an unanswered upload no longer holds the queue.</summary>
    public const float SyncLimit = 30;

    const EventEnum Idle = EventEnum.LOAD_ALL_DATA;
    const int VerifyError = -1;
    const string Reason = "reason";

    readonly HashSet<EventEnum> eventHash = [];
    /// <summary>Deeds that came while the document was held.</summary>
    readonly Queue<Action> held = [];
    /// <summary>Those that come before them: what the server has given while it was held.</summary>
    readonly Queue<Action> answers = [];
    Queue<EventClass> list = [];
    EventEnum lastevent = Idle;
    bool busy;
    double busySince;
    int holds, outcomes;
    bool ending;
    /// <summary>While the door is open: what follows the one upload of the deed inside.</summary>
    Upload? gathered;

    public Dictionary<EventEnum, ActionHandler> Handlers { get; } = new(HandlesAttribute.All);
    public DeedKeys Keys { get; private set; } = null!;
    public bool EventBusy => busy || IsHeld || gathered != null;

    static CoreDataModule Core => CoreDataModule.Instance;
    static bool LoggingIn => !LoginProcessModule.Instance.Finished;

    bool IsHeld => !ending && (holds > 0 || answers.Count > 0 || held.Count > 0);

    /// <summary>Whether a deed has not had its turn.</summary>
    internal bool AnyWaits => IsHeld || list.Count > 0;
    /// <summary>Grows with every deed that waits for its turn or for the server's word, or has something to show once it is saved.</summary>
    internal int Waiting => list.Count + held.Count + holds + outcomes;

    public override void Init()
    {
        RootModule.Instance.Restarting += LetAllIn;
        Keys = new(this, Core);
        Stage.Pointer.Gate = Keys.Click;
    }

    protected override void EachFrame()
    {
        if (busy && Clock.Real - busySince > SyncLimit) busy = false;
        Keys.EachFrame();
        if (holds == 0) RunHeld();
        if (EventBusy || !list.TryDequeue(out var next)) return;
        eventHash.Remove(next.eventEnum);
        CheckAndDo(next);
    }

    protected override void WhenApp(AppChange change)
    {
        if (change == AppChange.Quits) LetAllIn();
    }

    protected override void WhenDestroyed()
    {
        RedModule.RedPointTools.UnRegistAllNewHero();
        RedModule.RedPointTools.UnRegistAllNewEquip();
        DiscardWaiting();
        busy = false;
        Stage.Pointer.Gate = null;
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
        Enter(() => CheckAndDo(new(kind, objs)));
    }

    /// <summary>
    /// Runs an action for which the player has watched a play, paid, or typed a code. It waits in no queue,
    /// which would drop it behind another of its kind, and forget it when the game is closed.
    /// </summary>
    public void HandleEarned(EventEnum kind, params object[] objs) => InOneUpload(() => Handlers[kind](objs));

    public bool Waits(EventEnum kind) => eventHash.Contains(kind);

    /// <summary>Nothing changes the document until what this returns has been called, once.</summary>
    public Action Hold()
    {
        holds++;
        return () =>
        {
            holds--;
            if (holds == 0) Run(answers);
        };
    }

    /// <summary>Runs a deed as soon as nobody holds the document any more, before all that has waited for that.</summary>
    public void PutFirst(Action deed) => answers.Enqueue(() => Pass(deed));

    /// <summary>
    /// The one door into the player's document: runs a deed, and uploads once what it wrote, however often its parts ask for that.
    /// Within another deed it is a part of it; while the document is held it waits.
    /// </summary>
    /// <param name="success">Runs once the server has accepted it and the screens have heard of the new values.</param>
    /// <param name="failed">Runs on every other end. The deed stands all the same, and goes up again with the next one.</param>
    public void InOneUpload(Action deed, Action? success = null, Action? failed = null) => Enter(() => Pass(deed, success, failed));

    /// <summary>The same for a deed whose goods the player must see, since he has them also when the upload fails.</summary>
    public void Deliver(Action deed, Action show) => InOneUpload(() =>
    {
        outcomes++;
        deed();
        SyncData(show, show);
    });

    /// <summary>Uploads what has changed: in a deed once that is done, else at once.</summary>
    public void SyncData(Action? success = null, Action? failed = null)
    {
        if (gathered != null)
        {
            gathered.IsAsked = true;
            gathered.Success += success;
            gathered.Failed += failed;
            return;
        }
        BeginSync("104. SyncData ");
        Core.SyncData(Reason, reply =>
        {
            Log.Debug("测试重启失败 ---> 事件结束" + reply);
            SyncAnswered(reply, success);
            if (!reply.IsAccepted) failed?.Invoke();
        }, SyncFailed + failed);
    }

    /// <summary>For purchases: opens the waiting window when the reply is slow; <paramref name="answered"/> learns whether the write was stored.</summary>
    public void SyncData_v2(Action<bool>? answered = null)
    {
        outcomes++;
        if (gathered != null)
        {
            gathered.IsPurchase = true;
            gathered.Success += () => answered?.Invoke(true);
            gathered.Failed += () => answered?.Invoke(false);
            return;
        }
        BeginSync("104. SyncData_v2 ");
        Core.SyncData_v2(Reason, reply =>
        {
            busy = false;
            DataModule.ApplyValueChangedToUI();
            answered?.Invoke(reply.IsAccepted);
        }, () =>
        {
            SyncFailed();
            answered?.Invoke(false);
        });
    }

    /// <summary>The same as <see cref="SyncData"/>: the screens hear of the new values here too.</summary>
    public void SyncDataWithoutApplyUI(Action? success = null) => SyncData(success);

    /// <summary>In a deed, or when nothing holds the document, at once; else after those that wait already.</summary>
    void Enter(Action pass)
    {
        if (gathered == null && IsHeld) held.Enqueue(pass);
        else pass();
    }

    /// <summary>The game ends and no answer will come any more, so nobody waits: neither these nor what other modules still save.</summary>
    void LetAllIn()
    {
        ending = true;
        RunHeld();
    }

    void RunHeld()
    {
        Run(answers);
        Run(held);
    }

    static void Run(Queue<Action> waiting)
    {
        while (waiting.TryDequeue(out var pass)) pass();
    }

    void Pass(Action deed, Action? success = null, Action? failed = null)
    {
        if (!IsKnown(deed.Method.Name))
        {
            failed?.Invoke();
            return;
        }
        PassDoor(() =>
        {
            deed();
            SyncData(success, failed);
        });
    }

    void PassDoor(Action deed)
    {
        if (gathered != null)
        {
            deed();
            return;
        }
        int writes = Core.Writes;
        var upload = gathered = new();
        var close = Core.Open();
        try { deed(); }
        finally
        {
            close();
            gathered = null;
        }
        if (upload.IsPurchase) SyncData_v2(stored => (stored ? upload.Success : upload.Failed)?.Invoke());
        else if (upload.IsAsked || Core.Writes != writes) SyncData(upload.Success, upload.Failed);
    }

    void CheckAndDo(EventClass action)
    {
        var outer = gathered != null ? lastevent : Idle;
        lastevent = action.eventEnum;
        int result = VerifyError;
        if (IsKnown($"{action.eventEnum}"))
        {
            result = DoEvent(action);
            lastevent = outer;
        }
        if (result < 0) Log.Debug(StringConfig.ErrorDict.GetValueOrDefault(result) ?? "未定义错误 " + result);
    }

    int DoEvent(EventClass action)
    {
        int result = 0;
        try
        {
            if (Handlers.TryGetValue(action.eventEnum, out var handler)) PassDoor(() => result = handler(action.objs));
            else Log.Debug($"The action {action.eventEnum} has no handler.");
        }
        catch (Exception error)
        {
            // What an action by itself has half written fails the next digest check, and the reload takes it back.
            Stage.Report(error);
            if (LoggingIn) LoginProcessModule.Instance.LoginError(StringConfig.ErrorLoadAllData, Core.Gid);
        }
        return result;
    }

    /// <summary>Whether the document is as the last upload left it. Else it is loaded anew, and whatever waits is dropped.</summary>
    bool IsKnown(string deed)
    {
        if (Core.IsOpen || Core.Verify()) return true;
        Log.Error("Verify**" + deed);
        Log.Error($"Written without a sync, and lost: {string.Join(", ", Core.DirtyKeys)}");
        GameAccountModule.Instance.LoadAllValues();
        DiscardWaiting();
        GameController.Instance.CheckServerErr();
        return false;
    }

    void DiscardWaiting()
    {
        list.Clear();
        eventHash.Clear();
        held.Clear();
        answers.Clear();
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
        if (LoggingIn)
        {
            LoginProcessModule.Instance.LoginError(StringConfig.ErrorWriteToServer, "write_server");
            return;
        }
        AnalyticsModule.Instance.ErrorLog("SYNCDATA", "syncerror", "syncerror");
        // What was written stands, the price too.
        DataModule.ApplyValueChangedToUI();
    }

    /// <summary>What a deed's parts have asked of its one upload.</summary>
    sealed class Upload
    {
        public Action? Success, Failed;
        public bool IsAsked, IsPurchase;
    }

    sealed record EventClass(EventEnum eventEnum, object[] objs);
}
