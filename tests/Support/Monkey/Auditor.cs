namespace Support;

/// <summary>Looks over the monkey's shoulder, and throws when an error is logged or something is lost or doubled.</summary>
sealed class Auditor : IDisposable
{
    /// <summary>The requests with which the server gives something, each once however often it is sent.</summary>
    public static readonly string[] Giving = ["user/card/draw", "user/mail_operate", "pvp/rankup", "pvp/claim"];

    static readonly string[] Complaints = ["Request ", "The last changes did not reach the server", "返回错误码", "错误返回值"];

    readonly ErrorLog errors = new();
    readonly Ledger ledger;
    readonly Dictionary<int, BigInteger> worthOfLevel = [];
    /// <summary>Every request for a grant since the start of the game, once however often it was sent. A restart counts from 1 again.</summary>
    readonly HashSet<(string? Session, string Number)> asked = [];
    int askedEarlier;
    BigInteger wealth;
    Game game;
    bool expectsReload;

    public Auditor(Game game)
    {
        this.game = game;
        // What a sample player was given is not on the server yet.
        EventModule.Instance.SyncData();
        game.Settle();
        ledger = new();
        game.Server.Answered += ledger.Answered;
        Watch();
    }

    /// <summary>The server has all that was written, and no action waits.</summary>
    public static bool IsSettled => !ServerModule.Instance.Busy && !EventModule.Instance.EventBusy
        && !Enum.GetValues<EventEnum>().Any(EventModule.Instance.Waits) && CoreDataModule.Instance.DirtyKeys.Count == 0;

    /// <summary>The kinds of request that were heard.</summary>
    public SortedSet<string> Paths { get; } = new(StringComparer.Ordinal) { "user/setmany" };
    public HashSet<FrameEnum> Seen { get; } = [];
    public Dictionary<string, int> Claims => ledger.Claims;
    public bool ServerOwes => ledger.Owes;
    public Watcher Watcher { get; private set; } = null!;

    public void Dispose() => errors.Dispose();

    /// <summary>Makes a change that is no deed of the player's, and uploads it.</summary>
    public void Overlook(Action gift)
    {
        ledger.LooksAway = true;
        EventModule.Instance.InOneUpload(gift);
        ledger.LooksAway = false;
    }

    public void ExpectABattery() => ledger.BatteriesDue++;

    public void ExpectReload() => expectsReload = true;

    /// <summary>The home page shows the document as it is, and the document has all that was won and paid for.</summary>
    public void CheckHome()
    {
        // The screens hear of new values only when an upload is accepted.
        if (!IsSettled) return;
        // A window that takes its turn opens two frames after the answer that called it.
        for (int i = 0; i < 3; i++) game.Frame();
        if (!game.Playing || !IsSettled) return;
        ledger.CameHome();
        // An automatic battery may collect meanwhile.
        game.RunUntil(() => ZovFrameManager.Instance!.TopBar!.coin.Sum.Value == UITools.ShowBigNumber(DataModule.Gold), 5);
        Require(DataModule.Name == ZovFrameManager.Instance!.TopBar!.Name.Value, "The bar shows another name.");
        var team = DataModule.GetTeamHeroes().Select(hero => Path.GetFileName(CreatureData.Get(hero.c).PrefabPath));
        var band = GameController.Instance.FakeCreatueList.OfType<Node>().Select(figure => figure.Name);
        Require(team.SequenceEqual(band), $"The team is {string.Join(", ", team)}, but at home stand {string.Join(", ", band)}.");
        CheckPoints();
    }

    public void Check()
    {
        Listen();
        errors.Lines.RemoveAll(IsAboutTheLine);
        if (expectsReload) errors.Lines.RemoveAll(line => line.StartsWith("Verify**") || line.StartsWith("Written without a sync"));
        expectsReload = false;
        if (game.Playing && IsSettled) ledger.Settled();
        errors.Lines.AddRange(ledger.Faults);
        if (errors.Lines.Count > 0) throw new InvalidOperationException(string.Join('\n', errors.Lines.Concat(ledger.Trail)));
        if (!game.Playing || !MachineModule.Inited) return;

        if (Proofreader.Raw(game) is { } text && !text.Value.Contains("Response Err"))
            throw new InvalidOperationException($"\"{text.Value}\" is shown raw in {text.Node.Path}.");
        var now = Wealth();
        Require(now >= wealth, $"The gold fell from {wealth} to {now}.");
        wealth = now;
        int[] balances = [DataModule.Gold.Sign, DataModule.Diamond, DataModule.Dust, DataModule.Egg, DataModule.Battery];
        Require(balances.Min() >= 0 && CoreDataModule.Instance.GetAll<int>(DataModule.Key_ItemN).Values.All(count => count >= 0), "A balance is below 0.");
        Require(CoreDataModule.Instance.Get<int>(Entry.LastGrant, 0) <= askedEarlier + asked.Count, "More grants were taken than asked for.");
    }

    public Game Relaunch(TimeSpan after)
    {
        var closed = game.Playing ? CoreDataModule.Instance : null;
        // The quit's own uploads need the game that is about to go.
        game.Stage.Tell(AppChange.Quits);
        if (closed != null) ledger.Closed(closed.ServerText);
        ledger.Ended(killed: false);
        return Follow(game.StartAgain(after));
    }

    public Game Kill(string preferences, TimeSpan after)
    {
        ledger.Ended(killed: true);
        wealth = 0;
        return Follow(game.Kill(preferences, after));
    }

    Game Follow(Game next)
    {
        game = next;
        game.Server.Start();
        Listen();
        askedEarlier += asked.Count;
        asked.Clear();
        Watch();
        return game;
    }

    void Watch()
    {
        Watcher = new() { Ledger = ledger, Seen = Seen };
        new Node("watcher", Watcher).Parent = game.Stage.Kept;
        Watcher.Follow();
    }

    void CheckPoints()
    {
        var stale = game.Stage.Root.AllBelow<Redpoint>().FirstOrDefault(point => point.Live && point.Node.Get<Image>()!.Enabled != point.Lit);
        Require(stale == null, $"The red point of {stale?.path} is {(stale?.Lit == true ? "out" : "lit")}.");
        bool lit = ((HomeUI)ZovFrameManager.Instance!.FFrame!).DailyDot.Enabled;
        Require(lit == TaskRules.AnyClaimable, $"The red point of the tasks is {(lit ? "lit" : "out")}.");
    }

    /// <summary>Also empties the stage's records, which would grow without end.</summary>
    void Listen()
    {
        foreach (var (path, transfer) in game.Server.Paths.Zip(game.Server.Heard))
        {
            Paths.Add(path);
            if (Giving.Contains(path)) asked.Add((transfer.Headers.GetValueOrDefault("token"), transfer.Headers["reqid"]));
        }
        game.Server.Heard.Clear();
        game.Heard.Clear();
        game.Links.Clear();
    }

    /// <summary>A spoiled request is rightly logged as failed, and so is a login that needed it, whose line is no more than its detail.</summary>
    static bool IsAboutTheLine(string line) => Complaints.Any(line.StartsWith) || line is "write_server" or "synctime" or "init" || line.All(char.IsDigit);

    /// <summary>Nothing costs gold but the heroes' levels, and what those took can be had back.</summary>
    BigInteger Wealth() => DataModule.GetHeroDataDic().Values.Aggregate(DataModule.Gold, (sum, hero) => sum + Worth(hero.level));

    BigInteger Worth(int level) =>
        worthOfLevel.TryGetValue(level, out var known) ? known : worthOfLevel[level] = HeroModule.Instance.ResetGetGold(level);

    static void Require(bool holds, string otherwise)
    {
        if (!holds) throw new InvalidOperationException(otherwise);
    }
}
