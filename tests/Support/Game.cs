namespace Support;

/// <summary>The whole game without window, sound and waiting, on a clock that is turned by hand.</summary>
public sealed class Game : Headless
{
    /// <summary>A Wednesday at noon: no day and no week ends near it.</summary>
    public static readonly DateTime FirstDay = new(2027, 1, 6, 12, 0, 0, DateTimeKind.Utc);

    TestServer? server;
    bool closed, reopens, unaided;

    Game(Stage stage) : base(stage) { }

    public TestServer Server => server ?? throw new InvalidOperationException("This game has no server.");

    /// <summary>True when the login screen has made way for the game.</summary>
    public bool Playing => !RootModule.restartflag && Stage.Scene.GetBelow<HomeScene>() is { Arrived: true };

    /// <summary>The same, and no request is under way.</summary>
    public bool Arrived => Playing && !ServerModule.Instance.Busy;

    /// <summary>Assets, tables and modules are at hand; no scene is open and nobody is logged in.</summary>
    public static Game Empty(Preferences? preferences = null) => On(new(FirstDay) { Random = new(1), Preferences = preferences ?? new() });

    /// <summary>A new player at home on the first level, who was spared the opening.</summary>
    public static Game Start(TestServer? server = null) => Launch(server).Arrive();

    /// <summary>The home screen of one of the <see cref="Players"/>, with the camera at rest.</summary>
    public static Game Home(string player = "new", TestServer? server = null) => Launch(server).Play(player);

    /// <summary>A new player's game just before its first frame, for what happens during the login.</summary>
    public static Game Launch(TestServer? server = null, Preferences? preferences = null) => Empty(preferences).Connect(server ?? new());

    /// <summary>The same in a sitting's language and size.</summary>
    public static Game Launch(Sitting sitting) => Seat(sitting).Connect(new());

    /// <summary>The very first start as a player has it: with the opening, and with every window that comes by itself.</summary>
    public static Game FirstStart(Sitting? sitting = null) => Seat(sitting ?? new()).Connect(new(), unaided: true).Arrive();

    /// <summary>The same at another time, with other luck in the game and on the server.</summary>
    public static Game FirstStart(DateTime at, int seed, Preferences? preferences = null) =>
        On(new(at) { Random = new(seed), Preferences = preferences ?? new() }).Connect(new(seed: seed), unaided: true).Arrive();

    /// <summary>A start as a player has it, on a computer that has been played on.</summary>
    public static Game Return(DateTime at, string device, Preferences preferences, TestServer server) =>
        On(new(at) { Random = new(1), Preferences = preferences, Device = new() { Id = device } }).Connect(server, unaided: true).Arrive();

    /// <summary>A game in the sitting's language and size, a second after something was opened in it.</summary>
    public static Game Sit(Sitting sitting, Action? open = null)
    {
        var game = Launch(sitting).Play(sitting.Player);
        open?.Invoke();
        game.Run(1);
        return game;
    }

    /// <summary>Closes this game and starts it again later, on the same computer and with the same server.</summary>
    public Game Reopen(TimeSpan after = default) => Relaunch(after).Arrive();

    public Game Relaunch(TimeSpan after = default)
    {
        Stage.Tell(AppChange.Quits);
        return StartAgain(after);
    }

    /// <summary>Closes this game and starts it on the same computer with another server, as a player has it.</summary>
    public Game Visit(TestServer other)
    {
        Stage.Tell(AppChange.Quits);
        server = other;
        unaided = true;
        return StartAgain(default).Arrive();
    }

    /// <summary>The process vanishes and is started again: only what the server and the file of its preferences hold by now is left.</summary>
    public Game Kill(string preferences, TimeSpan after = default)
    {
        byte[] written = File.Exists(preferences) ? File.ReadAllBytes(preferences) : [.. "{}"u8];
        Stage.Web.Wire = null;
        return StartAgain(after, () =>
        {
            File.WriteAllBytes(preferences, written);
            return new(preferences);
        });
    }

    /// <param name="preferences">Asked when the old game is gone; without it the new one has the same.</param>
    internal Game StartAgain(TimeSpan after, Func<Preferences>? preferences = null)
    {
        var kept = Server;
        server = null;
        reopens = true;
        Dispose();
        var device = new Device { Id = Stage.Device.Id, Language = Stage.Device.Language, Zone = Stage.Device.Zone, DataFolder = Stage.Device.DataFolder };
        var stage = new Stage(Stage.Clock.Now + after) { Random = Stage.Random, Preferences = preferences?.Invoke() ?? Stage.Preferences, Device = device };
        return On(stage).Connect(kept, unaided);
    }

    public Game Arrive()
    {
        RunUntil(() => Arrived, 60);
        return this;
    }

    /// <summary>Lets the check-in open by itself over home, as it does for a player.</summary>
    public Game LetCheckinCome()
    {
        Stage.Kept.GetBelow<Doorman>()!.LetsCheckinCome = true;
        if (MachineModule.Inited) CheckinModule.Instance.show = false;
        return this;
    }

    /// <summary>Lets the harvest of a long absence show itself on arrival, as it does for a player.</summary>
    public Game LetHarvestCome()
    {
        Stage.Kept.GetBelow<Doorman>()!.LetsHarvestCome = true;
        return this;
    }

    /// <summary>Lets the two packs pop up over home, as they do for a player.</summary>
    public Game LetPacksCome()
    {
        Stage.Kept.GetBelow<Doorman>()!.LetPacksCome();
        return this;
    }

    /// <summary>Lets the wheel open by itself at a later homecoming, as it does once for a player.</summary>
    public Game LetWheelCome()
    {
        Some.Change(() => DataModule.HasShowLuckyDraw = false);
        return this;
    }

    /// <summary>Runs until every action and every request has come to its end.</summary>
    public void Settle(float limit = 30)
    {
        Frame();
        RunUntil(() => !ServerModule.Instance.Busy && !EventModule.Instance.EventBusy, limit);
    }

    public override void Dispose()
    {
        if (closed) return;
        closed = RootModule.restartflag = true;
        base.Dispose();
        server?.Dispose();
        if (!reopens) Planted.Uproot();
    }

    static Game On(Stage stage)
    {
        Boot.Prepare(stage);
        return new(stage);
    }

    static Game Seat(Sitting sitting)
    {
        var game = On(new(FirstDay) { Random = new(1), Device = new() { Language = sitting.LanguageCode } });
        game.Stage.Resize(new(sitting.Width, sitting.Height));
        return game;
    }

    public Game Play(string player)
    {
        RunUntil(() => LoginProcessModule.Instance.Finished, 60);
        Players.Become(player);
        Arrive().Run(2);
        return this;
    }

    Game Connect(TestServer to, bool unaided = false)
    {
        this.unaided = unaided;
        Stage.Web.Wire = server = to;
        Settings.Current = Settings.Current with { Server = TestServer.Address, RemovalCode = TestServer.RemovalCode };
        new Node("doorman", new Doorman { Enabled = !unaided }).Parent = Stage.Kept;
        Stage.Open("logo");
        return this;
    }
}
