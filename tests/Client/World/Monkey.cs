/*
 * Plays a running game at random with taps, drags, keys, waits, server faults and restarts. Move
 * rolls one action, performs it and returns its name, and GoHome brings the game back to an
 * uncovered home page. The chances come from one seeded Random, so adding, removing or reordering
 * a roll changes what a known seed plays. Reopen replaces Game, so callers should read that
 * property anew instead of keeping its value.
 */
using System.Numerics;

namespace Client.Tests;

/// <summary>A player without a plan, on a bad line. The same seed plays the same evening.</summary>
sealed class Monkey(int seed, string player) : IDisposable
{
    static readonly Fault[] Mishaps =
        [Faults.NoConnection, Faults.NoAnswer, Faults.Twice, Faults.Late(3), Faults.Late(12), Faults.Garbage(), Faults.Status(500), Faults.Result(0)];

    static readonly string[] Words = ["Mo", "龙", " ", "<color=#", "{0}", "\"\\", "🙂", "a name that is far too long"];

    readonly Random dice = new(seed);

    public Game Game { get; private set; } = Game.Home(player);

    Stage Stage => Game.Stage;
    Vector2 Anywhere => Stage.Size * new Vector2(dice.NextSingle(), dice.NextSingle());

    public void Dispose() => Game.Dispose();

    /// <summary>Does something, and says what.</summary>
    public string Move()
    {
        // The bounds add up: a roll of 0 to 39 taps a widget, 40 to 51 taps anywhere, and only 99
        // reopens the game.
        var move = dice.Next(100) switch
        {
            < 40 => TapAWidget,
            < 52 => TapAnywhere,
            < 62 => Drum,
            < 70 => DragAnywhere,
            < 77 => DragAHero,
            < 81 => Type,
            < 83 => Scroll,
            < 85 => LookAway,
            < 92 => Wait,
            < 97 => SpoilAnUpload,
            < 99 => Doze,
            _ => (Action)Reopen,
        };
        move();
        // Pauses of 0 to 0.3 let the next move come while the last one is still having its effect.
        Game.Run(dice.Next(4) * 0.1f);
        return move.Method.Name;
    }

    public void Reopen()
    {
        Game = Game.Relaunch(TimeSpan.FromMinutes(dice.Next(900)));
        GoHome();
    }

    /// <summary>Closes whatever lies over the home page as a player would, and waits out what can't be closed.</summary>
    public void GoHome()
    {
        for (int second = 0; second < 120; second++)
        {
            if (AtHome()) return;
            var keys = Reachable();
            // The order matters: leaving a fight comes first, then closing a window, then the home
            // tab, and only then any other key of a foreign window. FindLast prefers what comes
            // later in the tree. With no key at all, the loop just lets a second pass.
            var way = keys.FindLast(LeavesTheFight) ?? keys.FindLast(IsCross) ?? keys.Find(IsHomeTab) ?? keys.FindLast(IsWayOut);
            if (way != null) Game.Tap(way);
            Game.Run(1);
        }
        Assert.Fail($"No way home past {string.Join(", ", ZovFrameManager.Instance?.Listed.Select(frame => frame.FrameEnum) ?? [])}.");

        static bool LeavesTheFight(Control key) => key.Node.GetAbove<ZovFrame>() switch
        {
            PreBattleFrame lineUp => key == lineUp.BackBtn,
            BattleBottomFrame fight => key == fight.OptionBtn,
            BattleOptionUI pause => key == pause.GiveUpBtn,
            _ => false,
        };

        static bool IsCross(Control key) => key.Node.GetAbove<Popup>()?.Cross == key
            || key.Node.Name is "close" or "BackBtn" or "backBtn" or nameof(ArenaFrame.CloseRivalsBtn);

        // A tab that is already on is left out, or it would be chosen again and again without
        // leading anywhere.
        static bool IsHomeTab(Control key) => key == ZovFrameManager.Instance?.bottom?.HomeTog && key is Toggle { IsOn: false };

        static bool IsWayOut(Control key) => key.Node.GetAbove<ZovFrame>() is not (null or HomeUI or MainTopBar or MainBottom)
            || key.Node.GetAbove<LoginTips>() != null;
    }

    /// <summary>
    /// Three keys must be reachable, the fight, the settings and the machine, so a window over any
    /// of them still counts as being in the way.
    /// </summary>
    bool AtHome() => Game.Arrived && ZovFrameManager.Instance!.FFrame is HomeUI home && Reachable() is var keys
        && keys.Contains(home.FightBtn) && keys.Contains(ZovFrameManager.Instance.TopBar!.setbtn) && keys.OfType<Machine_button>().Any();

    /// <summary>
    /// Keeps the controls whose middle is on the screen and is hit there first. A hit on a child
    /// node counts for the control above it.
    /// </summary>
    List<Control> Reachable() => [.. Stage.Root.AllBelow<Control>().Where(control => control.Live && control.Node.Area != null
        && Game.Middle(control.Node) is var at && at == Vector2.Clamp(at, default, Stage.Size) && Stage.Pointer.Hit(at)?.Node.GetAbove<Control>() == control)];

    void Tap(Vector2 at) => Game.Drag(at, default, Clock.Frame);

    void TapAWidget()
    {
        // The pattern also rules out an empty list, from which Any couldn't choose.
        if (Reachable() is not [_, ..] widgets) return;
        var at = Game.Middle(Any(widgets).Node);
        for (int taps = dice.Next(5) == 0 ? 2 : 1; taps > 0; taps--) Tap(at);
    }

    void TapAnywhere() => Tap(Anywhere);

    void Drum()
    {
        if (Stage.Root.GetBelow<Machine_button>() is not { } machine) return;
        var at = Game.Middle(machine.Node);
        for (int taps = dice.Next(1, 30); taps > 0; taps--) Tap(at);
    }

    /// <summary>
    /// Anywhere rolls anew at each use, so start and distance are independent; the distance is at
    /// most half the screen either way.
    /// </summary>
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
        // The press is cancelled, never released, and the clock moves on while the game is paused.
        Stage.Pointer.Press(Anywhere);
        Game.Frame();
        Stage.Pointer.Cancel();
        Stage.Tell(AppChange.Paused);
        Stage.Clock.Skip(TimeSpan.FromSeconds(dice.Next(100)));
        Stage.Tell(AppChange.Resumed);
    }

    void Wait() => Game.Run(Any<float>([1, 2, 6, 20]));

    /// <summary>
    /// The fault waits for the next upload, which may come several moves later.
    /// </summary>
    void SpoilAnUpload() => Game.Server.Spoil("user/setmany", Any(Mishaps));

    void Doze() => Stage.Clock.Skip(TimeSpan.FromMinutes(dice.Next(900)));

    T Any<T>(IReadOnlyList<T> choices) => choices[dice.Next(choices.Count)];
}
