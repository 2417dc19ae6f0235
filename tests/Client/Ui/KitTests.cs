/*
 * Checks the kit of ready-made controls that `Skin` builds: tabs, switch, key, shine, figure and
 * balanced text. Each test hangs its widget with `Show`, acts on it through `game` and reads
 * nodes, pixels or the sounds collected in `game.Heard`. xUnit makes a new instance for each case,
 * so no test sees the sounds or the clock of another.
 */
namespace Client.Tests;

public sealed class KitTests : IDisposable
{
    readonly Game game = Game.Empty();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TabsTellOfEachNewChoiceOnceAndSoundOnlyForThePlayer()
    {
        var tabs = Show(Skin.Tabs(At.Centre(900, 88), "FIRE", "WIND", "WATER"));
        var chosen = new List<int>();
        tabs.Chosen += chosen.Add;

        game.Tap(tabs.Toggles[2]);
        game.Tap(tabs.Toggles[2]);
        // Setting the index from code raises `Chosen` too, whereas the second tap on the same tab
        // did not: hence 2, 1 and not 2, 2, 1.
        tabs.Index = 1;

        Assert.Equal([2, 1], chosen);
        Assert.Equal(["Sounds/ui_tab", "Sounds/ui_press"], game.Heard);
    }

    [Fact]
    public void ASwitchSlidesToWhereItStandsAndSaysSo()
    {
        var toggle = Show(Skin.Switch(At.Centre(130, 64)));
        // Gives 1 with the knob right of the switch's middle and -1 with it on the left.
        float Side() => Math.Sign(game.Middle(toggle.Node.Get<SwitchKnob>()!.Knob).X - game.Middle(toggle.Node).X);

        game.Tap(toggle);
        game.Run(0.2f);
        Assert.Equal(1, Side());
        game.Tap(toggle);
        game.Run(0.2f);

        Assert.Equal(-1, Side());
        Assert.Equal(["Sounds/ui_toggle_on", "Sounds/ui_toggle_off"], game.Heard);
    }

    [Fact]
    public void AGreyButtonRefusesWithItsOwnSoundAndEndsUpStraight()
    {
        var key = Show(Skin.Key("OK", Lacquer.Sun, At.Centre(300, 120)));
        game.Tap(key);
        key.Interactable = false;
        // The refused tap adds the error sound alone, with neither press nor release.
        game.Tap(key);
        game.Run(0.4f);

        Assert.Equal(["Sounds/ui_press", "Sounds/ui_release", "Sounds/ui_error"], game.Heard);
        Assert.Equal(0, key.Node.Angle, 0.001f);
    }

    [Fact]
    public void AShineRestsOnAGreyButtonAndComesRoundAgainOnALiveOne()
    {
        var shine = Skin.Shine();
        var key = Show(Skin.Key(Lacquer.Sun, At.Centre(300, 120), shine));
        var light = shine.Node.Children[0].Area!;
        game.Run(shine.LoopTime);
        // Past 300 the light has left the key, which is 300 wide; after the break it is back in
        // the left half.
        Assert.True(light.Anchored.X > 300);
        game.Run(shine.BreakTime + 0.1f);
        Assert.InRange(light.Anchored.X, 1, 150);

        key.Interactable = false;
        game.Run(0.2f);
        Assert.Equal(0, light.Anchored.X);
    }

    [Fact]
    public void AFigureInAWindowMovesThereEvenInAPauseAndFadesWithIt()
    {
        var fade = new Group();
        Show(fade.On(At.Fill(), Skin.Figure("rhea", At.Centre(600, 800), "run")));
        // Game time stands still from here on, so a changed picture proves that the figure runs on
        // another clock.
        game.Stage.Clock.Scale = 0;
        byte[] first = game.Picture();

        game.Run(0.2f);
        Assert.NotEqual(first, game.Picture());

        fade.Alpha = 0;
        using var empty = game.Pixels();
        // A single colour over the whole screen means that nothing of the figure is drawn.
        Assert.Single(empty.Pixels.Distinct());
    }

    [Fact]
    public void BalancedWordsLeaveNoneAloneInTheLastLine()
    {
        var text = Show(Skin.Words("one two three four five six seven eight", 40, At.Centre(2000, 200)));
        float whole = text.Lines.Width;

        // Twenty units too narrow for one line, plain wrapping would push only the last word down;
        // balanced lines are each about half the whole width.
        text.Node.Area!.Width = whole - 20;

        Assert.Equal(2, text.Lines.LineCount);
        Assert.InRange(text.Lines.Width, 0.4f * whole, 0.65f * whole);
    }

    /// <summary>
    /// Runs a frame after hanging the widget, so that tests can read its layout straight away.
    /// </summary>
    T Show<T>(T widget) where T : Component
    {
        _ = new Node("Canvas", new Canvas(), widget) { Parent = game.Stage.Scene };
        game.Frame();
        return widget;
    }
}
