namespace Support;

/// <summary>A player without a plan, on a bad line. The same seed plays the same evening. It throws when it finds a fault.</summary>
public sealed partial class Monkey : IDisposable
{
    /// <summary>Moves after which he must find his way home.</summary>
    const int Round = 60;
    /// <summary>Seconds. Home counts only with an idle line, and a line that he has slowed several times needs minutes for its queue.</summary>
    const int WayHome = 900;
    /// <summary>In moves.</summary>
    const int LongestGuide = 1500;

    static readonly Fault[] Mishaps =
        [Faults.NoConnection, Faults.NoAnswer, Faults.Twice, Faults.Late(3), Faults.Late(12), Faults.Garbage(), Faults.Status(500), Faults.Result(0)];

    static readonly string[] Words = ["Mo", "龙", " ", "<color=#", "{0}", "\"\\", "🙂", "a name that is far too long"];

    readonly Random dice;
    readonly Auditor auditor;
    /// <summary>Where the device's preferences are written, which a kill goes by.</summary>
    readonly DirectoryInfo? disk;
    /// <summary>How often he has pressed the key at a place of a window.</summary>
    readonly Dictionary<(FrameEnum? Window, int X, int Y), int> worn = [];
    int moves;

    /// <param name="player">One of the <see cref="Players"/>, or "first" for one who has the opening and the guide before him.</param>
    public Monkey(int seed, string player) : this(seed, player, Directory.CreateTempSubdirectory("gildwerk-monkey-")) { }

    /// <summary>A game that is handed to him is never killed.</summary>
    public Monkey(int seed, Game game)
    {
        dice = new(seed);
        Game = game;
        auditor = new(game);
        Game.LetCheckinCome().LetHarvestCome().LetPacksCome();
    }

    Monkey(int seed, string player, DirectoryInfo disk) : this(seed, Start(seed, player, new(PreferencesOn(disk))))
    {
        this.disk = disk;
        Guided = player == "first";
    }

    public Game Game { get; private set; }
    /// <summary>False for an evening in one sitting.</summary>
    public bool Closes { get; init; } = true;
    /// <summary>True for one who may find diamonds, spare cards or a rare window when he comes home.</summary>
    public bool Lucky { get; init; }
    /// <summary>While the guide leads him he can't go home as he likes; instead he must come to its end.</summary>
    public bool Guided { get; private set; }
    public int Taps { get; private set; }
    public int Closings { get; private set; }
    public int Kills { get; private set; }
    public HashSet<FrameEnum> Seen => auditor.Seen;
    /// <summary>How many claims of each kind the auditor has checked.</summary>
    public Dictionary<string, int> Claims => auditor.Claims;
    /// <summary>What he is doing, and where he began it.</summary>
    public string Doing { get; private set; } = "";

    Stage Stage => Game.Stage;
    Vector2 Anywhere => Stage.Size * new Vector2(dice.NextSingle(), dice.NextSingle());
    TimeSpan Absence => TimeSpan.FromMinutes(dice.Next(900));

    static IEnumerable<FrameEnum> Open =>
        ZovFrameManager.Instance is { } windows ? windows.Listed.Prepend(windows.FFrame).OfType<ZovFrame>().Select(frame => frame.FrameEnum) : [];

    public void Dispose()
    {
        Game.Dispose();
        auditor.Dispose();
        disk?.Delete(recursive: true);
    }

    public void Move()
    {
        Guided &= !Game.Playing || DataModule.MainLv < LogicModule.EndLevel;
        if (Guided && moves == LongestGuide) throw new InvalidOperationException($"The guide leads nowhere after step {LogicModule.Instance.LogicCurID}.");
        var move = ++moves % Round == 0 && !Guided ? GoHome : dice.Next(200) switch
        {
            < 110 => Browse,
            < 130 => TapAnywhere,
            < 134 => Drum,
            < 146 => DragAnywhere,
            < 150 => DragAHero,
            < 156 => Type,
            < 162 => Scroll,
            < 166 => LookAway,
            < 174 => Wait,
            < 186 => SpoilARequest,
            < 190 => SlowTheLine,
            < 194 => PullThePlug,
            < 196 => Doze,
            < 198 => BeKilled,
            _ => Closes ? Reopen : (Action)Wait,
        };
        if (Open.Contains(FrameEnum.BattleBottomFrame) && dice.Next(2) == 0) move = dice.Next(3) == 0 ? Wait : EndTheFight;
        if (Open.Contains(FrameEnum.HeroStarUpUI) && dice.Next(3) == 0) move = PickTwins;
        if (Open.Contains(FrameEnum.PresentCode) && dice.Next(2) == 0) move = TypeAGiftCode;
        if (Lucky && !Guided && moves % Round == 1 && AtHome() && Auditor.IsSettled) move = Luck();
        if (Guided && dice.Next(6) == 0) move = dice.Next(4) == 0 ? BeKilled : HeadForTheRoad;
        if (Stage.Device.Quitting) move = Reopen;
        Doing = $"move {moves}, {move.Method.Name} in {string.Join(", ", Open)}";
        try
        {
            move();
            Game.Run(dice.Next(4) * 0.1f);
        }
        catch (AggregateException frame) when (frame.InnerExceptions is [Watcher.Vanished])
        {
            Kills++;
            ComeBack(auditor.Kill(PreferencesOn(disk!), Absence));
        }
        auditor.Check();
    }

    /// <summary>Closes the game wherever it stands, half of the times with a dead line, and comes back up to fifteen hours later.</summary>
    public void Reopen()
    {
        Closings++;
        if (dice.Next(2) == 0) Game.Server.Stop();
        ComeBack(auditor.Relaunch(Absence));
    }

    /// <summary>Closes whatever lies over the home page as a player would, and waits out what can't be closed.</summary>
    public void GoHome()
    {
        auditor.Watcher.Fuse = null;
        Walk(AtHome);
        auditor.CheckHome();
    }

    /// <summary>Goes towards home until he is there.</summary>
    public void Walk(Func<bool> there)
    {
        Dictionary<(FrameEnum?, int, int), int> tried = [];
        for (int second = 0; !there(); second++)
        {
            if (second == WayHome) throw new InvalidOperationException($"No way home past {string.Join(", ", Open)}.");
            var keys = Reachable().FindAll(key => key.Interactable);
            var way = keys.FindLast(LeavesTheFight) ?? keys.FindLast(IsCross) ?? keys.Find(IsHomeTab);
            way ??= LeastWorn(keys.Where(IsWayOut).Reverse(), tried);
            // A hint of the guide leaves one key to tap.
            way ??= keys is [var hinted] ? hinted : null;
            if (way != null) Tap(Game.Middle(way.Node));
            Game.Run(1);
            if (Stage.Device.Quitting) Reopen();
        }

        static bool LeavesTheFight(Control key) => key.Node.GetAbove<ZovFrame>() switch
        {
            PreBattleFrame lineUp => key == lineUp.BackBtn,
            BattleBottomFrame fight => key == fight.OptionBtn,
            BattleOptionUI pause => key == pause.GiveUpBtn,
            _ => false,
        };

        static bool IsHomeTab(Control key) => key == ZovFrameManager.Instance?.bottom?.HomeTog && key is Toggle { IsOn: false };

        static bool IsWayOut(Control key) => key.Node.GetAbove<ZovFrame>() is not (null or HomeUI or MainTopBar or MainBottom)
            || key.Node.GetAbove<LoginTips>() != null;
    }

    static bool IsCross(Control key) => key.Node.GetAbove<Popup>()?.Cross == key
        || key.Node.Name is "close" or "BackBtn" or "backBtn" or nameof(ArenaFrame.CloseRivalsBtn);

    static Game Start(int seed, string player, Preferences preferences) =>
        player == "first" ? Game.FirstStart(Game.FirstDay, seed, preferences) : Game.Launch(new(seed: seed), preferences).Play(player);

    static string PreferencesOn(DirectoryInfo disk) => Path.Combine(disk.FullName, "preferences.json");

    void ComeBack(Game game)
    {
        Game = game.LetCheckinCome().LetHarvestCome().LetPacksCome();
        if (Lucky && dice.Next(20) == 0) PostAnUrgentNotice();
        Walk(() => Game.Playing);
        auditor.Check();
    }

    /// <summary>The process will vanish in the middle of a later move: at any frame, or close behind an upload that is slow.</summary>
    void BeKilled()
    {
        if (!Closes || disk == null) return;
        bool byUpload = auditor.Watcher.LitByUpload = dice.Next(4) > 0;
        auditor.Watcher.Fuse = dice.Next(byUpload ? Any([1, 4, 120]) : 600);
        if (dice.Next(2) == 0) SlowTheLine();
    }

    bool AtHome() => Game.Arrived && ZovFrameManager.Instance!.FFrame is HomeUI home && Reachable() is var keys
        && keys.Contains(home.FightBtn) && keys.Contains(ZovFrameManager.Instance.TopBar!.setbtn) && keys.OfType<Machine_button>().Any();

    List<Control> Reachable() => [.. Stage.Root.AllBelow<Control>().Where(Reaches)];

    bool Reaches(Control key) => key.Live && key.Node.Area != null && Game.Middle(key.Node) is var at
        && at == Vector2.Clamp(at, default, Stage.Size) && Stage.Pointer.Hit(at)?.Node.GetAbove<Control>() == key;

    void Tap(Vector2 at)
    {
        Taps++;
        Game.Drag(at, default, Clock.Frame);
    }

    void Browse()
    {
        for (int keys = dice.Next(1, 8); keys > 0; keys--)
        {
            TapAKey();
            Game.Run(Any<float>([0, 0, 0.1f, 0.2f, 0.4f]));
        }
    }

    /// <summary>He is curious: of two keys he takes the one that he has pressed less. That leads him into the far windows.</summary>
    void TapAKey()
    {
        if (Reachable() is not [_, ..] keys) return;
        var at = Game.Middle(LeastWorn([Any(keys), Any(keys)], worn)!.Node);
        for (int taps = dice.Next(5) == 0 ? 2 : 1; taps > 0; taps--) Tap(at);
    }

    Control? LeastWorn(IEnumerable<Control> keys, Dictionary<(FrameEnum?, int, int), int> presses)
    {
        var key = keys.MinBy(key => presses.GetValueOrDefault(PlaceOf(key)));
        if (key != null) presses[PlaceOf(key)] = presses.GetValueOrDefault(PlaceOf(key)) + 1;
        return key;
    }

    (FrameEnum?, int, int) PlaceOf(Control key)
    {
        const int Finger = 60;
        var at = Game.Middle(key.Node) / Finger;
        return (key.Node.GetAbove<ZovFrame>()?.FrameEnum, (int)at.X, (int)at.Y);
    }

    void TapAnywhere() => Tap(Anywhere);

    void Drum()
    {
        if (Stage.Root.GetBelow<Machine_button>() is not { } machine) return;
        var at = Game.Middle(machine.Node);
        for (int taps = dice.Next(1, 12); taps > 0; taps--) Tap(at);
    }

    void DragAnywhere() => Game.Drag(Anywhere, Anywhere - Stage.Size / 2, dice.NextSingle() / 2);

    void DragAHero()
    {
        if (Stage.Scene.GetBelow<HomeScene>() is not { Arrived: true }) return;
        var (from, to) = (Game.Over(dice.Next(4)), Game.Over(dice.Next(4)));
        Game.Drag(from, to - from, dice.NextSingle() / 3);
    }

    void Type()
    {
        Stage.Keyboard.Type(Any(Words));
        Stage.Keyboard.Press(Any(Enum.GetValues<Key>()));
    }

    void Scroll()
    {
        Stage.Pointer.Move(Anywhere);
        Stage.Pointer.Wheel(new(0, dice.Next(-9, 10)));
    }

    /// <summary>Minimises the window in the middle of a press.</summary>
    void LookAway()
    {
        Stage.Pointer.Press(Anywhere);
        Game.Frame();
        Stage.Pointer.Cancel();
        Stage.Tell(AppChange.Paused);
        Stage.Clock.Skip(TimeSpan.FromSeconds(dice.Next(100)));
        Stage.Tell(AppChange.Resumed);
    }

    void Wait() => Game.Run(Any<float>([1, 2, 6, 20]));

    /// <summary>Any request that the game has been heard to make; now and then its second try fails too.</summary>
    void SpoilARequest()
    {
        string path = dice.Next(2) == 0 ? "user/setmany" : Any([.. auditor.Paths]);
        for (int tries = dice.Next(4) == 0 ? 2 : 1; tries > 0; tries--) Game.Server.Spoil(path, Any(Mishaps));
    }

    /// <summary>Actions queue up behind the uploads, while he taps on in windows that are out of date.</summary>
    void SlowTheLine() => Game.Server.Spoil("user/setmany", Enumerable.Repeat(Faults.Late(Any<float>([1.5f, 4, 8])), dice.Next(3, 12)));

    /// <summary>The line is dead for the next few taps.</summary>
    void PullThePlug()
    {
        Game.Server.Stop();
        Browse();
        Game.Server.Start();
    }

    void Doze() => Stage.Clock.Skip(Absence);

    T Any<T>(IReadOnlyList<T> choices) => choices[dice.Next(choices.Count)];
}
