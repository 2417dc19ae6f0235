namespace Screens.Tests;

/// <summary>One walk through all screens, for the tests that have a question about the whole game.</summary>
public sealed class Tour
{
    readonly HashSet<string> tapped = [];

    public Tour()
    {
        foreach (var (name, screen) in ScreenAttribute.All())
        {
            List<int> doubtful;
            using (var game = screen(new()))
            {
                Windows.UnionWith(game.Stage.Root.AllBelow<ZovFrame>().Where(window => window.Live).Select(window => window.FrameEnum));
                doubtful = [.. Tappable(game).Index().Where(key => IsNewAndQuiet(game, key.Item)).Select(key => key.Index)];
                Restart(game, name);
            }

            // A whole tap may change anything, so each gets the screen afresh.
            foreach (int place in doubtful)
            {
                using var game = screen(new());
                var key = Tappable(game)[place];
                string called = NameOf(key);
                if (!Sounds(game, key, game.Stage.Pointer.Release)) Silent[called] = name;
            }
        }
    }

    public HashSet<FrameEnum> Windows { get; } = [];
    /// <summary>What makes no sound when it is tapped, and a screen that has it.</summary>
    public SortedDictionary<string, string> Silent { get; } = [];

    /// <summary>What went wrong when the game was restarted from a screen.</summary>
    public SortedDictionary<string, Exception> Stumbles { get; } = [];

    void Restart(Game game, string screen)
    {
        RootModule.Restart();
        try { game.Run(0.1f); }
        catch (AggregateException errors) { Stumbles[screen] = errors; }
    }

    /// <summary>Most keys are heard as soon as they are pressed, and that needs no click.</summary>
    bool IsNewAndQuiet(Game game, Control key) => tapped.Add(key.Node.Path) && !Sounds(game, key, _ => game.Stage.Pointer.Cancel());

    /// <summary>No frame passes, so nothing else can have made the sound.</summary>
    static bool Sounds(Game game, Control key, Action<Vector2> letGo)
    {
        AudioModule.Instance.Audio = true;
        game.Heard.Clear();
        var at = game.Middle(key.Node);
        game.Stage.Pointer.Press(at);
        letGo(at);
        return game.Heard.Count > 0;
    }

    /// <summary>A slider that takes no hand is a progress bar.</summary>
    static List<Control> Tappable(Game game) => [.. game.Stage.Root.AllBelow<Control>().Where(key =>
        key is { Live: true, Node.Area: not null } and not Slider { Interactable: false }
        && game.Stage.Pointer.Hit(game.Middle(key.Node))?.Node.GetAbove<Control>() == key)];

    static string NameOf(Control key) => string.Join('/', key.Node.Path.Split('/').TakeLast(2));
}
