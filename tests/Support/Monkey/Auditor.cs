namespace Support;

/// <summary>Looks over the monkey's shoulder, and throws when an error is logged or something is lost or doubled.</summary>
sealed class Auditor : IDisposable
{
    const string LastGrant = "ILastGrant";

    static readonly string[] Giving = ["user/card/draw", "user/mail_operate", "pvp/rankup", "pvp/claim"];
    static readonly string[] Complaints = ["Request ", "The last changes did not reach the server", "返回错误码", "错误返回值"];

    readonly ErrorLog errors = new();
    readonly Dictionary<int, BigInteger> worthOfLevel = [];
    /// <summary>Every request for a grant since the start of the game, once however often it was sent.</summary>
    readonly HashSet<string> asked = [];
    int askedEarlier;
    BigInteger wealth;

    /// <summary>The kinds of request that were heard.</summary>
    public SortedSet<string> Paths { get; } = new(StringComparer.Ordinal) { "user/setmany" };

    public void Dispose() => errors.Dispose();

    /// <summary>The home page shows the document as it is.</summary>
    public static void CheckHome(Game game)
    {
        // The screens hear of new values only when an upload is accepted.
        if (CoreDataModule.Instance.DirtyKeys.Count > 0) return;
        // An automatic battery may collect meanwhile.
        game.RunUntil(() => ZovFrameManager.Instance!.TopBar!.coin.Sum.Value == UITools.ShowBigNumber(DataModule.Gold), 5);
        Require(DataModule.Name == ZovFrameManager.Instance!.TopBar!.Name.Value, "The bar shows another name.");
        var team = DataModule.GetTeamHeroes().Select(hero => Path.GetFileName(CreatureData.Get(hero.c).PrefabPath));
        var band = GameController.Instance.FakeCreatueList.OfType<Node>().Select(figure => figure.Name);
        Require(team.SequenceEqual(band), $"The team is {string.Join(", ", team)}, but at home stand {string.Join(", ", band)}.");
    }

    public void Check(Game game)
    {
        Listen(game);
        errors.Lines.RemoveAll(IsAboutTheLine);
        Require(errors.Lines.Count == 0, string.Join('\n', errors.Lines));
        if (!game.Playing || !MachineModule.Running) return;

        if (Proofreader.Raw(game) is { } text && !text.Value.Contains("Response Err"))
            throw new InvalidOperationException($"\"{text.Value}\" is shown raw in {text.Node.Path}.");
        var now = Wealth();
        Require(now >= wealth, $"The gold fell from {wealth} to {now}.");
        wealth = now;
        int[] balances = [DataModule.Gold.Sign, DataModule.Diamond, DataModule.Dust, DataModule.Egg, DataModule.Battery];
        Require(balances.Min() >= 0 && CoreDataModule.Instance.GetAll<int>(DataModule.Key_ItemN).Values.All(count => count >= 0), "A balance is below 0.");
        Require(CoreDataModule.Instance.Get<int>(LastGrant, 0) <= askedEarlier + asked.Count, "More grants were taken than asked for.");
    }

    /// <summary>Closes the game and starts it again. The document that it loads must be the one that it was closed with.</summary>
    public Game Relaunch(Game game, TimeSpan after)
    {
        var closed = game.Playing ? CoreDataModule.Instance : null;
        game = game.Relaunch(after);
        game.Server.Start();
        Listen(game);
        askedEarlier += asked.Count;
        asked.Clear();
        if (closed == null) return game;

        string before = closed.ServerText;
        var opened = CoreDataModule.Instance;
        opened.LocalEmptied += CompareOnce;
        return game;

        void CompareOnce()
        {
            opened.LocalEmptied -= CompareOnce;
            errors.Lines.AddRange(Differences(Json.Parse(before), Json.Parse(opened.ServerText)));
        }
    }

    IEnumerable<string> Differences(Json before, Json after)
    {
        // The server writes the player's luck, and the price of a draw that the game may never have heard of.
        var serversOwn = LotteryData.All.Select(row => row.Tag).ToHashSet();
        if (askedEarlier > (before[LastGrant]?.Int ?? 0)) serversOwn.Add(DataModule.Key_Diamond);
        return before.Members.Keys.Except(serversOwn).Where(key => Form(before[key]) != Form(after[key]))
            .Select(key => $"{key} was {before[key]} at the closing, and came back as {after[key]}.");

        static string Form(Json? value) => value is null or { Kind: JsonKind.Empty } ? "" : value.TextForm;
    }

    /// <summary>Also empties the stage's records, which would grow without end.</summary>
    void Listen(Game game)
    {
        foreach (var (path, transfer) in game.Server.Paths.Zip(game.Server.Heard))
        {
            Paths.Add(path);
            if (Giving.Contains(path)) asked.Add(transfer.Headers["reqid"]);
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
