namespace Client.Tests;

/// <summary>A player who goes on playing while everything goes wrong at once. The server's document must end as a ledger of the actions says.</summary>
public sealed class StormTests : IDisposable
{
    const int Turns = 150, Shelves = 6;

    static readonly string[] Paths = ["user/setmany", "user/setmany", "user/setmany", "user/getall", "user/login"];
    static readonly EventEnum[] Kinds = [EventEnum.NONE, EventEnum.SYNC_CACHE, EventEnum.GM_COMMAND];

    static readonly Fault[] Weather =
    [
        Faults.NoConnection, Faults.NoAnswer, Faults.Twice, Faults.Late(3), Faults.Late(25), Faults.Garbage(), Faults.Garbage(""),
        .. ((int[])[404, 500, 502]).Select(Faults.Status),
        .. ((int[])[0, -14, -5, -11, -100, -3001, -4000, -4001, -5000]).Select(Faults.Result),
    ];

    readonly Folder folder = new();
    /// <summary>The shelf that each action has put a diamond on, in the order in which they ran.</summary>
    readonly List<int> ledger = [];
    Game game;

    public StormTests() => game = Game.Start(new(folder.File("server.db")));

    public void Dispose()
    {
        game.Dispose();
        folder.Dispose();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void NoChangeIsLostOrDoubledAndNoWaitGoesUnexplained(int seed)
    {
        var chance = new Random(seed);
        for (int turn = 0; turn < Turns; turn++)
        {
            Turn(chance);
            game.Run(chance.GetItems([0, 0.05f, 0.5f, 3], 1)[0]);
            if (game.Stage.Device.Quitting) game = game.Relaunch();
        }

        game.Server.Calm();
        for (int waited = 0; !game.Arrived; waited++)
        {
            Assert.InRange(waited, 0, 20);
            Respond();
        }
        // With nothing kept on the device, all that is loaded now is the server's.
        game = game.Relaunch();
        game.Stage.Preferences.DeleteAll();
        game.Server.Stop();
        game.Server.Start();
        game.Arrive();

        Assert.NotEmpty(ledger);
        Assert.Equal(ledger, CoreDataModule.Instance.Get<List<int>>("Odiary", []));
        Assert.Equal(-ledger.Count, DataModule.Diamond);
        Assert.All(Enumerable.Range(0, Shelves), shelf => Assert.Equal(ledger.Count(used => used == shelf), CoreDataModule.Instance.Get($"Ishelf{shelf}", 0)));
    }

    void Turn(Random chance)
    {
        switch (chance.Next(30))
        {
            case < 17 when game.Playing: Act(Kinds[chance.Next(Kinds.Length)], chance.Next(Shelves)); break;
            case < 20: Respond(); break;
            case < 24: game.Server.Spoil(Paths[chance.Next(Paths.Length)], Weather[chance.Next(Weather.Length)]); break;
            case 24: game.Server.Stop(); break;
            case < 28: game.Server.Start(); break;
            case 28: RootModule.Restart(); break;
            default: game = game.Relaunch(TimeSpan.FromMinutes(chance.Next(600))); break;
        }
    }

    void Act(EventEnum kind, int shelf)
    {
        EventModule.Instance.Handlers[kind] = Shelve;
        EventModule.Instance.HandleEvent(kind, shelf);
    }

    int Shelve(object[] objs)
    {
        var shelf = (int)objs[0];
        var document = CoreDataModule.Instance;
        ledger.Add(shelf);
        DataModule.Diamond--;
        document.Set($"Ishelf{shelf}", document.Get($"Ishelf{shelf}", 0) + 1);
        document.Set<List<int>>("Odiary", [.. document.Get<List<int>>("Odiary", []), shelf]);
        EventModule.Instance.SyncData();
        return 0;
    }

    /// <summary>Waits until the game is at rest or says why not, and presses the button that it offers.</summary>
    void Respond()
    {
        game.RunUntil(() => game.Arrived || game.Boxes.Count > 0 || game.LoginPanel != null, 90);
        game.Run(0.7f);
        if (game.Boxes is [.., var box]) Press(box.Key);
        else if (game.LoginPanel is { } panel) Press(panel.retrybtn.Node);
        game.Run(0.6f);
        if (game.Stage.Device.Quitting) game = game.Relaunch();
    }

    /// <summary>Like a player's, this tap may fall into a moment in which the game takes none.</summary>
    void Press(Node key) => game.Drag(game.Middle(key), default, Clock.Frame);
}
