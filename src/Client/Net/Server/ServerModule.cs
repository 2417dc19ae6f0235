using static ZovFramework.AnalyticsKeys;

namespace ZovFramework;

/// <summary>The client of the game server: sends requests, reads replies and sends again what got lost.</summary>
public sealed partial class ServerModule : Module<ServerModule>
{
    const float ConnectLimit = 5, Limit = 10, SoonAgain = 1, LaterAgain = 10, RetryInterval = 0.3f, UploadPatience = 2;
    const float QuitTipAfter = 1, RestartAfter = 0.5f, LongestRetryWait = ConfigInGame.NET_WAITING_DURING, LongestUploadWait = 200;
    /// <summary>Statuses of the web, which the analytics use as well, and the analytics' own code for a time-out.</summary>
    const int Ok = 200, BadRequest = 400, NotFound = 404, ServerFault = 500, TimedOut = 1002;

    readonly Dictionary<WebCall, ReqData> open = [];
    /// <summary>Requests that read or write the document. Only the first is under way, so none overtakes another.</summary>
    readonly Queue<WebCall> line = [];
    readonly Queue<WebCall> _retryRequestsSet = [];
    readonly Dictionary<WebCall, Routine> resting = [];
    readonly HashSet<WebCall> holders = [];
    readonly ServerTips tips = new();
    Routine? uploadWait, retrying;
    long lastNumber;
    bool ends;

    /// <summary>Ends when the uploads that a closed game left behind have been handed over.</summary>
    public static Task LastUploads { get; private set; } = Task.CompletedTask;

    public string URL { get; set; } = "";
    public string Ticket { get; set; } = "";
    /// <summary>True while some request has not come to its end.</summary>
    public bool Busy => open.Count > 0;
    /// <summary>A server on this computer, inside the game or beside it, answers without any network.</summary>
    public bool Reachable => Stage.Device.Reachable || (Uri.TryCreate(URL, UriKind.Absolute, out var address) && address.IsLoopback);
    /// <summary>How many requests that read or write the document have been made.</summary>
    public int DocumentRequests { get; private set; }
    /// <summary>How many of them have come to their end, the oldest first.</summary>
    public int DocumentReplies => DocumentRequests - line.Count;
    /// <summary>How many requests have ended without a word of the server, which may have served them all the same.</summary>
    public int Unanswered { get; private set; }
    /// <summary>The player has still to read what the server says, or it ends the game or starts it anew.</summary>
    public bool HasTheWord => ends || tips.AnyUnread;

    internal string _gid { get; private set; } = "";

    bool WaitsForPlayer => (_retryRequestsSet.Count > 0 && retrying == null) || resting.Keys.Any(holders.Contains);

    public override void Init() => NetworkRetryManager.Instance.Forget(RetryKeys.NETWORK_RETRY);

    protected override void EachFrame()
    {
        tips.ShowHeld();
        // Another dialog's button closes all message boxes, ours among them.
        if (holders.Count > 0 && WaitsForPlayer && !tips.AnyOpen) RetryBeginAction();
    }

    protected override void WhenApp(AppChange change)
    {
        if (change != AppChange.Quits) return;
        UploadWhatIsLeft();
        HandOverUploads();
    }

    protected override void WhenDestroyed() => HandOverUploads();

    public void InitUrl() => URL = Settings.Current.Server;

    public void SetGid(string gid) => _gid = gid;

    public void Request1(ReqData req, byte[] body)
    {
        Report(EventReport.EventEnum.E_QUALITY_HTTP_TRACK, nameof(Request1), $"Post{req.uri}", Ok, "");
        if (req.uri.Contains("pvp") || req.uri.Contains("tower")) LoadingServerFrame.Show();

        var call = new WebCall(req.method, req.uri) { Body = body, Limit = Limit, ConnectLimit = ConnectLimit, HeadersArrived = Hear };
        call.Headers["Content-Type"] = "application/json";
        // By this number the server knows a request that it has answered before.
        call.Headers["reqid"] = $"{++lastNumber}";
        if (!string.IsNullOrEmpty(Ticket))
        {
            call.Headers["token"] = Ticket;
            call.Headers["gid"] = CoreDataModule.Instance.Gid;
            call.Headers["pkg"] = Stage.Device.Package;
            call.Headers["pkgver"] = StringConfig.VERSION_CODE;
            call.Headers["language"] = $"{LocalModule.OfDevice}";
        }
        open[call] = req;
        if (req.TouchesDocument)
        {
            line.Enqueue(call);
            DocumentRequests++;
        }
        if (!req.TouchesDocument || line.Count == 1) call.Send(this, Complete);
    }

    public void ErrFuncForQuitApp(string tips)
    {
        ends = true;
        After(QuitTipAfter, () => this.tips.Show(tips, Stage.Device.Quit), real: true);
    }

    public void ErrFuncForRestart(string tips)
    {
        ends = true;
        this.tips.Show(tips, () => After(RestartAfter, RootModule.Restart, real: true));
    }

    public void ErrFuncForTips(string tips, Action? cb) => this.tips.Show(tips, cb);

    /// <summary>Once by itself, then when the player asks for it, and from then on every ten seconds.</summary>
    public void HandleRetryRequest(WebCall request)
    {
        int count = RetryCount(request);
        int code = request.State switch { WebState.TimedOut => TimedOut, WebState.Aborted => ServerFault, _ => NotFound };
        Report(EventReport.EventEnum.E_QUALITY_ERROR, nameof(HandleRetryRequest),
            request.Address, code, $"reconnect type {request.State},retry count {count}");
        Log.Error($"Request {request.State}!");

        if (request.State == WebState.Aborted || IsRefusal(request))
        {
            Unanswered++;
            Conclude(request, req => req.lost_call?.Invoke());
        }
        else if (count == 1)
        {
            _retryRequestsSet.Enqueue(request);
            holders.Add(request);
            NetworkRetryManager.Instance.AddRefOnce(RetryKeys.NETWORK_RETRY, true, RetryBeginAction, RetryCloseAction);
        }
        else
        {
            float rest = count == 0 && LoginProcessModule.Instance.Finished ? SoonAgain : LaterAgain;
            resting[request] = After(rest, () => SendAgain(request), real: true);
        }
    }

    public void RetryBeginAction()
    {
        // It is the player's turn, and the wait begins anew with his answer.
        ZovFrame.HideFrame(FrameEnum.LoadingFrame);
        tips.AskForRetry(() =>
        {
            foreach (var call in resting.Keys.Where(holders.Contains).ToArray())
            {
                Wake(call);
                _retryRequestsSet.Enqueue(call);
            }
            retrying?.Stop();
            retrying = Run(RetryAllPendingReq());
        });
    }

    public IEnumerator<Wait> RetryAllPendingReq()
    {
        LoadingFrame.Show(LongestRetryWait);
        while (NetworkRetryManager.Instance.GetRefHoldingNum(RetryKeys.NETWORK_RETRY) > 0)
        {
            if (_retryRequestsSet.TryDequeue(out var call)) SendAgain(call);
            yield return Wait.Seconds(RetryInterval);
        }
    }

    public void RetryCloseAction()
    {
        retrying?.Stop();
        retrying = null;
        tips.WithdrawRetry();
        ZovFrame.HideFrame(FrameEnum.LoadingFrame);
    }

    internal void WatchUpload()
    {
        uploadWait?.Stop();
        uploadWait = After(UploadPatience, () => LoadingFrame.Show(LongestUploadWait), real: true);
    }

    void Hear(WebCall call)
    {
        if (call.Status is not (NotFound or ServerFault)) return;
        string details = $"Response Err: {new Uri(call.Address).AbsolutePath}_{call.Status}";
        tips.Show($"{LocalModule.Local(StringConfig.ErrorQuery)}\n{details}", null);
        open[call].err_call?.Invoke(call.Status, "Response Error");
    }

    void Complete(WebCall call)
    {
        if (call.Succeeded && Reply.Read(call.Text, repair: call.Address.Contains("user/get")) is { } reply)
            Conclude(call, req => Apply(req, reply));
        else HandleRetryRequest(call);
    }

    /// <summary>The end of every request, whatever became of it: nothing goes on waiting for it.</summary>
    void Conclude(WebCall call, Action<ReqData> outcome)
    {
        open.Remove(call, out var req);
        if (holders.Remove(call)) NetworkRetryManager.Instance.DelRefOnce(RetryKeys.NETWORK_RETRY);
        if (req!.TouchesDocument)
        {
            line.Dequeue();
            if (line.TryPeek(out var next)) next.Send(this, Complete);
        }
        uploadWait?.Stop();
        NoticeTool.Broadcast(NoticeEnum.BUY_WAIT_END);
        try { outcome(req); }
        finally { NoticeTool.Broadcast(NoticeEnum.SERVER_WAIT_END); }
    }

    void Apply(ReqData req, Reply reply)
    {
        string tip = GoesUpAgain(req, reply) ? reply.TipOr("ErrorNotSavedYet") : reply.Tip;
        switch (reply.Verdict)
        {
            case Verdict.Success:
                req.suc_call?.Invoke(reply.Body);
                return;
            case Verdict.Quit:
                ErrFuncForQuitApp(reply.Tip);
                break;
            case Verdict.Restart:
                ErrFuncForRestart(reply.Tip);
                break;
            case Verdict.Tip:
                ErrFuncForTips(tip, () => req.err_call?.Invoke(reply.Result, reply.Text));
                break;
            case Verdict.Nothing:
                // Nothing to answer and nobody to call back, but the player learns why nothing happens.
                SystemTip.Show(tip);
                break;
        }
        // The login's upload carries what the device had kept, and would fail on it every time.
        if (req.IsUpload && reply.Malformed && !LoginProcessModule.Instance.Finished) CoreDataModule.Instance.AbandonUnsaved();
        req.lost_call?.Invoke();
    }

    void SendAgain(WebCall call)
    {
        Wake(call);
        call.Tag = RetryCount(call) + 1;
        // Counted from the first try, half of an outage would be added to the game's clock.
        if (open[call].TellsTime) TimeModule.Instance.HandleTimeZone();
        call.SendAgain();
    }

    void Wake(WebCall call)
    {
        if (resting.Remove(call, out var rest)) rest.Stop();
    }

    /// <summary>The keys of a refused upload wait for the next one, and none would come.</summary>
    static void UploadWhatIsLeft()
    {
        if (LoginProcessModule.Instance.Finished && CoreDataModule.Instance is { DirtyKeys.Count: > 0 } document && document.Verify())
            EventModule.Instance.SyncData();
    }

    /// <summary>
    /// No answer will be heard any more, but the player may go on at another computer, where the copy on this device is of no use.
    /// Of a defence for the arena there is none.
    /// </summary>
    void HandOverUploads()
    {
        WebCall[] uploads = [.. line.Where(call => open[call].IsUpload)];
        WebCall[] defences = [.. open.Keys.Where(call => open[call].IsDefence)];
        // Whoever has nothing leaves alone what the game before a restart still hands over.
        if (uploads.Length + defences.Length == 0 || Stage.Current.Web.Wire is not { } wire) return;
        // The server orders defences by their numbers, so none has to wait for an upload that may get no answer.
        LastUploads = Task.WhenAll([Carry(uploads), .. defences.Select(call => Carry([call]))]);

        async Task Carry(WebCall[] calls)
        {
            try
            {
                foreach (var call in calls)
                    await wire.Carry(new(call.Method, new(call.Address), call.Headers, call.Body, default)).ConfigureAwait(false);
            }
            catch (Exception error) when (error is IOException or HttpRequestException)
            {
                Log.Error($"The last changes did not reach the server: {error.Message}");
            }
        }
    }

    /// <summary>The server has changed nothing, but can't know that the player's deed stands here.</summary>
    static bool GoesUpAgain(ReqData req, Reply reply) => req.IsUpload && !reply.Malformed && LoginProcessModule.Instance.Finished;

    static int RetryCount(WebCall call) => call.Tag as int? ?? 0;

    /// <summary>Above 500 it is the way to the server that fails, and that may mend.</summary>
    static bool IsRefusal(WebCall call) => call.Status is >= BadRequest and <= ServerFault;

    static void Report(EventReport.EventEnum kind, string operation, string url, int code, string message) =>
        AnalyticsModule.Instance.ReportEvent(kind, $"ServerModule/{operation}", P_MODULE, "http", P_URL, url, P_CODE, code, P_MSG, message);

    /// <summary>One request and who hears of its end.</summary>
    /// <param name="err_call">Hears the code and the reply's text once the player has read the refusal.</param>
    /// <param name="lost_call">Hears at once that the request has ended and <paramref name="suc_call"/> will never run.</param>
    public sealed record ReqData(string uri, Action<Json>? suc_call = null, Action<int, string>? err_call = null, Action? lost_call = null)
    {
        public string method => "POST";

        internal bool IsUpload => uri.EndsWith("user/setmany");
        internal bool IsDefence => uri.EndsWith("pvp/defend");
        internal bool TellsTime => uri.EndsWith("time") || uri.EndsWith("user/getall");
        internal bool TouchesDocument => IsUpload || uri.Contains("user/get") || uri.EndsWith("user/card/draw");
    }
}
