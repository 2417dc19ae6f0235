using System.Runtime.CompilerServices;

namespace Support;

/// <summary>Follows the player's document from upload to upload and across closings, and notes whatever is lost or doubled on the way.</summary>
sealed class Ledger
{
    const int TrailLength = 12;

    readonly HashSet<(int Row, string Id)> orders = [];
    readonly Dictionary<int, Grant> grants = [];
    readonly Dictionary<int, int> grantOfLetter = [];
    /// <summary>For each item, what came in less what the reward windows have shown.</summary>
    readonly Dictionary<int, long> unshown = [];
    /// <summary>The last document that the server surely holds, and the document after each upload since.</summary>
    readonly List<Page> pages = [new(Texts(CoreDataModule.Instance.ServerText), 0)];
    readonly Queue<string> trail = [];
    readonly ConditionalWeakTable<RoomFight, Entry> paidRooms = [];
    bool killed;

    public List<string> Faults { get; } = [];
    /// <summary>The last things that happened, for whoever has to find the cause of a fault.</summary>
    public IEnumerable<string> Trail => trail;
    /// <summary>How many claims of each kind were checked.</summary>
    public Dictionary<string, int> Claims { get; } = [];
    /// <summary>The window that hands one over leaves no mark.</summary>
    public int BatteriesDue { get; set; }
    /// <summary>The server has given something that the document does not hold.</summary>
    public bool Owes => grants.Keys.Any(number => number > CoreDataModule.Instance.Get(Entry.LastGrant, 0));
    /// <summary>While it is set, goods need no claim.</summary>
    public bool LooksAway { get; set; }

    public void Uploaded(IReadOnlyDictionary<string, string> upload)
    {
        var (before, prepaid) = pages[^1];
        Dictionary<string, string> after = new(before);
        foreach (var (key, text) in upload)
        {
            after[key] = text;
            if (key.StartsWith(Entry.Order)) orders.Add((int.Parse(key[Entry.Order.Length..]), text));
        }
        if (prepaid > 0 && after.GetValueOrDefault(Entry.LastGrant) != before.GetValueOrDefault(Entry.LastGrant))
        {
            before = new(before) { [DataModule.Key_Diamond] = $"{Diamonds(before) + prepaid}" };
            prepaid = 0;
        }
        pages.Add(new(after, prepaid));
        Note("upload", upload.Keys.Take(TrailLength));
        if (!LooksAway) Book(new(before, after, upload.Keys, grants.GetValueOrDefault));
    }

    /// <summary>What is written but was never sent must come back too.</summary>
    public void Closed(string document) => Uploaded(Texts(document));

    /// <summary>After a kill the last deeds may be undone, and with them what their windows have shown.</summary>
    public void Ended(bool killed)
    {
        this.killed |= killed;
        Note(killed ? "killed" : "closed", []);
        if (killed) unshown.Clear();
    }

    /// <summary>The document must be the one that was left; after a kill, one that there has been.</summary>
    public void Loaded(string document)
    {
        var loaded = Texts(document);
        Note("loaded", []);
        int page = pages.FindLastIndex(page => !Differences(page, loaded).Any());
        if (page < 0 || page < pages.Count - 1 && !killed) Faults.AddRange(Differences(pages[^1], loaded));
        else
        {
            var (left, prepaid) = pages[page];
            if (page < pages.Count - 1) Tally("undone by a kill");
            pages.RemoveRange(page + 1, pages.Count - page - 1);
            pages.Add(new(loaded, prepaid + Diamonds(left) - Diamonds(loaded)));
        }
        killed = false;
    }

    public void Answered(string reply)
    {
        if (!reply.Contains("grants")) return;
        foreach (var grant in Grant.OwedIn(Json.Parse(reply)))
        {
            grants[grant.Number] = grant;
            foreach (var letter in grant.Goods["letters"]?.To<List<Mail>>() ?? [])
                if (!grantOfLetter.TryAdd(letter.MailID, grant.Number) && grantOfLetter[letter.MailID] != grant.Number)
                    Faults.Add($"Letter {letter.MailID} was given twice.");
        }
    }

    public void Shown(List<ItemObj> stacks)
    {
        if (LooksAway) return;
        Tally("reward window");
        Note("shown", stacks.Select(stack => $"{stack.ID}x{stack.Value}"));
        foreach (var stack in stacks) unshown[stack.ID] = unshown.GetValueOrDefault(stack.ID) - Due.CountOf(stack);
    }

    /// <summary>The server has everything, and no action waits.</summary>
    public void Settled()
    {
        pages.RemoveRange(0, pages.Count - 1);
        Faults.AddRange(unshown.Where(item => item.Value < 0).Select(item => $"{-item.Value} of item {item.Key} were shown, and never given."));
    }

    public void CameHome()
    {
        Settled();
        // No reward window is still to come, and what came without one must not cover for a later one.
        unshown.Clear();
        foreach (var tower in Tower.All.Where(tower => tower.Level > DataModule.GetPaidFloor(tower.Type)))
            Faults.Add($"Floor {tower.Level} of {tower.Type} is won, and was never paid.");
        var pending = Stage.Current.Root.GetBelow<TestStore>()?.Pending ?? [];
        foreach (var sold in orders.GroupBy(order => StoreData.Get(order.Row)))
            if (StoreRules.TimesBought(sold.Key) != sold.Count() && !pending.Exists(product => product.Id == sold.Key.ItemID))
                Faults.Add($"{sold.Key.ItemID} was paid for {sold.Count()} times, and delivered {StoreRules.TimesBought(sold.Key)} times.");
    }

    void Book(Entry entry)
    {
        if (BatteriesDue > 0 && entry.Keys.Contains(DataModule.Key_battery) && entry.Unexplained.Any())
        {
            BatteriesDue--;
            entry.Owe("battery of the window", Con.Int("BatteryGiftDropID"));
        }
        // Who skips the guide gets its hero, and meets him for the first time.
        if (DataModule.MainLv < LogicModule.EndLevel && entry.Keys.Contains(DataModule.Key_FirstGetHero) && entry.Unexplained.Any())
            entry.Owe("skipped guide", LogicData.Get(GuideStep.Fight).SkipDrop);
        // A challenge's try is gone when it begins, and so its fight is the claim.
        if (entry.Unexplained.Any() && GameController.Instance.roomFight is { Enabled: false, fs.IsChallenge: true } room
            && paidRooms.TryAdd(room, entry)) entry.Owe("challenge", room);
        Faults.AddRange(entry.Faults.Concat(entry.Unexplained).Select(fault => $"{fault} The upload: {string.Join(' ', entry.Keys)}"));
        entry.Claims.ForEach(Tally);
        foreach (int item in entry.Gains.Keys.Append(ItemTools.ID_Diamond).Distinct()) unshown[item] = unshown.GetValueOrDefault(item) + entry.Received(item);
    }

    void Note(string what, IEnumerable<string> details)
    {
        trail.Enqueue($"frame {Stage.Current.Clock.Frames}: {what} {string.Join(' ', details)}");
        if (trail.Count > TrailLength) trail.Dequeue();
    }

    void Tally(string kind) => Claims[kind] = Claims.GetValueOrDefault(kind) + 1;

    IEnumerable<string> Differences(Page page, Dictionary<string, string> loaded)
    {
        // The server writes the player's luck, and the price of a draw that the game may never have heard of.
        var serversOwn = LotteryData.All.Select(row => row.Tag).ToHashSet();
        int taken = int.Parse(page.Document.GetValueOrDefault(Entry.LastGrant, "0"));
        int owed = grants.Values.Where(grant => grant.Number > taken).Sum(grant => grant.Price);
        if (Diamonds(page.Document) + page.Prepaid - Diamonds(loaded) is var price && price >= 0 && price <= owed) serversOwn.Add(DataModule.Key_Diamond);
        return page.Document.Keys.Union(loaded.Keys).Except(serversOwn)
            .Where(key => page.Document.GetValueOrDefault(key, "") != loaded.GetValueOrDefault(key, ""))
            .Select(key => $"{key} was left as {page.Document.GetValueOrDefault(key)}, and came back as {loaded.GetValueOrDefault(key)}.");
    }

    static int Diamonds(Dictionary<string, string> document) => int.Parse(document.GetValueOrDefault(DataModule.Key_Diamond, "0"));

    static Dictionary<string, string> Texts(string document) =>
        Json.Parse(document).Members.ToDictionary(member => member.Key,
            member => member.Value is null or { Kind: JsonKind.Empty } ? "" : member.Value.TextForm);

    /// <param name="Prepaid">The diamonds that the server has taken for grants that the document lacks.</param>
    sealed record Page(Dictionary<string, string> Document, int Prepaid);
}
