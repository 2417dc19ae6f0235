namespace Support;

/// <summary>
/// A player who does one deed after the other on a bad line. Whatever he has changes only by what those deeds cost and give, each once.
/// </summary>
sealed class Trial : IDisposable
{
    const float Between = 0.15f;
    /// <summary>Seconds. A line that has been slowed often needs minutes for its queue.</summary>
    const int LongestRest = 900, LongestWait = 60;

    /// <summary>The machine takes a battery by itself.</summary>
    static readonly Deed Ignition = new("a battery going in", () => { }, _ => null, ("batteries", -1));

    readonly DirectoryInfo disk = Directory.CreateTempSubdirectory("gildwerk-trial-");
    readonly Dictionary<string, Deed> deeds = Deeds.All.Where(deed => !deed.Alone).ToDictionary(deed => deed.Name);
    /// <summary>Pressed, and not seen in the balance.</summary>
    readonly List<Deed> open = [];
    /// <summary>Seen since the last rest, each with the balance before it. A kill may undo them.</summary>
    readonly List<(Balance Before, Deed Deed)> done = [];
    /// <summary>The draws and letters that have reached the server, or still may.</summary>
    readonly HashSet<(string? Session, string Number)> reached = [];
    readonly Auditor auditor;
    Game game;
    Balance balance;
    string? fault;

    public Trial(int diamonds)
    {
        game = Deeds.Player(new(PreferencesFile));
        EventModule.Instance.InOneUpload(() =>
        {
            foreach (var deed in deeds.Values) deed.Given();
            DataModule.Diamond = diamonds;
        });
        game.Settle();
        auditor = new(game);
        balance = Balance.Now;
        Watch();
    }

    /// <summary>How often each deed was seen in the balance.</summary>
    public Dictionary<string, int> Seen { get; } = [];

    string PreferencesFile => Path.Combine(disk.FullName, "preferences.json");

    public void Dispose()
    {
        game.Dispose();
        auditor.Dispose();
        disk.Delete(recursive: true);
    }

    /// <summary>Throws when the balance has changed by more or less than the deeds.</summary>
    public void Check()
    {
        Book();
        if (fault != null) throw new InvalidOperationException(fault);
        auditor.Check();
    }

    /// <summary>A key that can't be reached now is left alone.</summary>
    public void Press(string name, int times)
    {
        var deed = deeds[name];
        if (Find(deed) is not { Live: true } key) return;
        var at = game.Middle(key.Node);
        if (game.Stage.Pointer.Hit(at)?.Node.GetAbove<Control>()?.Node != key.Node) return;
        if (deed.LeavesNoMark) auditor.ExpectABattery();
        for (int press = 0; press < times; press++)
        {
            if (press > 0) game.Run(Between);
            // A press behind the answer is another deed. Whatever else the server is asked, such as the time, keeps no key deaf.
            bool isAnswered = !open.Contains(deed) && ServerModule.Instance.DocumentReplies == ServerModule.Instance.DocumentRequests;
            if (press == 0 || isAnswered) open.Add(deed);
            game.Drag(at, default, Clock.Frame);
        }
    }

    public void Wait(float seconds) => game.Run(seconds);

    /// <summary>From now on every answer takes so many seconds.</summary>
    public void Slow(float seconds) => game.Server.Delay = seconds;

    /// <summary>Until he rests or comes back, no request gets through.</summary>
    public void Cut() => game.Server.Stop();

    public void Spoil(string path, Fault with, int times) =>
        game.Server.Spoil(path, Enumerable.Repeat(Auditor.Giving.Contains(path) ? OneAnswer(with) : with, times));

    /// <summary>Until the server has all that was done.</summary>
    public void Rest()
    {
        Settle();
        Check();
        BeginAnew();
    }

    public void Close(bool deadLine, TimeSpan absence)
    {
        if (deadLine) game.Server.Stop();
        game = auditor.Relaunch(absence);
        Return(killed: false);
    }

    public void Kill(TimeSpan absence)
    {
        game = auditor.Kill(PreferencesFile, absence);
        Return(killed: true);
    }

    /// <summary>The server has everything, so a new device shows the same.</summary>
    public void ChangeDevice()
    {
        // What a closing game hands over comes late here, and is lost with its stage.
        Slow(0);
        game.Server.Calm();
        Rest();
        game = auditor.Relaunch(default);
        game.Stage.Preferences.DeleteAll();
        Return(killed: false);
    }

    static string Names(IEnumerable<Deed> deeds) => string.Join(" and ", deeds.Select(deed => deed.Name).DefaultIfEmpty("nothing"));

    /// <summary>The server has one answer to each draw and letter: one that may have reached it is not refused when it is sent again.</summary>
    Fault OneAnswer(Fault fault) => (transfer, serve) =>
    {
        var answer = fault(transfer, serve);
        var request = (transfer.Headers.GetValueOrDefault("token"), transfer.Headers["reqid"]);
        if (transfer.Connected) reached.Add(request);
        bool isRefused = answer.IsCompleted && !transfer.Connected;
        return isRefused && reached.Contains(request) ? Task.FromResult(serve()) : answer;
    };

    void Watch() => CoreDataModule.Instance.Uploading += _ => Book();

    Component? Find(Deed deed)
    {
        try
        {
            GoHome();
            return deed.Find(game);
        }
        // What he looks for is not there, or lies under another window.
        catch (Exception error) when (error is InvalidOperationException or TimeoutException)
        {
            return null;
        }
    }

    /// <summary>He waits as long as he is told to, reads what he is told, and closes all windows.</summary>
    void GoHome()
    {
        game.RunUntil(() => !game.Shows(FrameEnum.LoadingFrame) && !game.Shows(FrameEnum.LoadingServerFrame), LongestWait);
        Answer();
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(0.3f);
    }

    /// <summary>The first key is the only one, or says no.</summary>
    void Answer()
    {
        for (int boxes = 0; boxes < 5 && game.Boxes is [.., var box]; boxes++)
        {
            game.Run(0.5f);
            var key = box.tempbtn.Node.Parent!.Children.FirstOrDefault(key => key.Active && key.Get<Button>() != null);
            if (key != null) game.Drag(game.Middle(key), default, Clock.Frame);
            game.Run(0.5f);
        }
    }

    void Settle()
    {
        game.Server.Start();
        // A key may take its time to begin its deed, so one quiet moment is not enough.
        for (int second = 0, quiet = 0; quiet < 2; second++)
        {
            if (second == LongestRest) throw new InvalidOperationException("The line never comes to rest.");
            if (game.LoginPanel is { } panel) game.Drag(game.Middle(panel.retrybtn.Node), default, Clock.Frame);
            Answer();
            game.Run(1);
            quiet = game.Playing && Auditor.IsSettled && game.Boxes.Count == 0 ? quiet + 1 : 0;
        }
    }

    /// <summary>All is as it was left, but for deeds that have come meanwhile; after a kill, as it was at some moment since the last rest.</summary>
    void Return(bool killed)
    {
        Settle();
        var now = Balance.Now;
        for (int kept = done.Count; kept >= (killed ? 0 : done.Count); kept--)
        {
            var before = kept == done.Count ? balance : done[kept].Before;
            if (Explain(now - before, [.. open, .. done.Skip(kept).Select(entry => entry.Deed)]) == null) continue;
            balance = now;
            Watch();
            BeginAnew();
            return;
        }
        throw new InvalidOperationException($"After the {(killed ? "kill" : "closing")} there is {now - balance}, where {Names(open)} may have come, "
            + $"after {Names(done.Select(entry => entry.Deed))}.");
    }

    /// <summary>What has not come by now never will, unless the server owes it: that comes with the next login at the latest.</summary>
    void BeginAnew()
    {
        if (!auditor.ServerOwes) open.Clear();
        done.Clear();
    }

    void Book()
    {
        var change = Balance.Now - balance;
        if (change.IsNothing) return;
        if (Explain(change, open) is not { } found)
        {
            fault ??= $"There is {change}, where {Names(open)} may have come, after {Names(done.Select(entry => entry.Deed))}.";
            return;
        }
        foreach (var deed in found)
        {
            done.Add((balance, deed));
            balance += new Balance(deed.Changes);
            open.Remove(deed);
            Seen[deed.Name] = Seen.GetValueOrDefault(deed.Name) + 1;
        }
    }

    /// <summary>The fewest of the deeds that make up the change together, or null.</summary>
    static List<Deed>? Explain(Balance change, List<Deed> may)
    {
        may = [.. may, Ignition, Ignition];
        return Enumerable.Range(0, may.Count + 1).Select(most => Choose(change, may, most)).FirstOrDefault(chosen => chosen != null);
    }

    static List<Deed>? Choose(Balance change, List<Deed> from, int most)
    {
        if (change.IsNothing) return [];
        if (most == 0) return null;
        string good = change.First(entry => entry.Value != 0).Key;
        foreach (var deed in from.Where(deed => deed.Changes.Any(part => part.What == good)).DistinctBy(deed => deed.Name))
        {
            List<Deed> others = [.. from];
            others.Remove(deed);
            if (Choose(change - new Balance(deed.Changes), others, most - 1) is { } rest) return [deed, .. rest];
        }
        return null;
    }
}
