/*
 * Drives the pointer over buttons, toggles and sliders and checks who is hit and what is heard.
 * Screen points count from the bottom left, with Middle at (200, 200). Key buttons write their
 * down, up and click into Heard, and News hands over what has gathered since it was last asked.
 * Some tests press and release directly, others tap through the game so that frames pass.
 */
namespace Engine.Tests;

public class PointerTests : WidgetTest
{
    /// <summary>
    /// A press that has been heard is owed exactly one up, even when the button is switched off or
    /// the press cancelled before the release. The click is what gets lost.
    /// </summary>
    [Theory]
    [InlineData("stays", true)]
    [InlineData("leaves", false)]
    [InlineData("greyed", false)]
    [InlineData("disabled", false)]
    [InlineData("hidden", false)]
    [InlineData("cancelled", false)]
    public void TheUpAlwaysArrivesAndOnlyAWholePressClicks(string meanwhile, bool clicks)
    {
        var key = Key("key", At.Centre(100, 100));
        Show(key);
        Pointer.Press(Middle);
        key.Interactable = meanwhile != "greyed";
        key.Enabled = meanwhile != "disabled";
        key.Node.Active = meanwhile != "hidden";
        if (meanwhile == "cancelled") Pointer.Cancel();
        // The key spans 150 to 250, so a release at (10, 10) is well outside it.
        Pointer.Release(meanwhile == "leaves" ? new(10) : Middle);

        Assert.Equal(clicks ? ["key down", "key up", "key click"] : ["key down", "key up"], News());
    }

    [Fact]
    public void CanvasesAreAskedByOrderWhateverTheirAge()
    {
        var guide = Key("guide", At.Fill());
        var window = Key("window", At.Fill());
        var top = Show(guide);
        // The guide's canvas is the older one, so only its order can bring it to the front. The
        // next Hit follows the change without a frame in between.
        top.Order = 1;
        Show(window);
        Assert.Same(guide.Node, Pointer.Hit(Middle)?.Node);
        top.Order = -1;
        Assert.Same(window.Node, Pointer.Hit(Middle)?.Node);
    }

    [Fact]
    public void WhatIsMaskedDeafOrScaledToNothingIsNotHit()
    {
        // The child is far larger than the mask, so the mask alone limits it: a circle of radius
        // 50 about the middle. (245, 200) is 45 away and hits; (245, 245) lies within the square
        // but about 64 away. The deaf and the tiny key lie above and must let the pointer through.
        var inside = Key("inside", At.Centre(400, 400));
        var tiny = Key("tiny", At.Fill());
        tiny.Node.Scale = default;
        Show(new Mask { Radius = 50 }.On(At.Centre(100, 100), inside), new Group { Clickable = false }.On(At.Fill(), Key("deaf", At.Fill())), tiny);

        Assert.Same(inside.Node, Pointer.Hit(new(245, 200))?.Node);
        Assert.Null(Pointer.Hit(new(255, 200)));
        Assert.Null(Pointer.Hit(new(245, 245)));
    }

    /// <summary>
    /// The first tap closes the window. Of the three quick taps that follow just one may reach the
    /// button behind; the others are swallowed as parts of the same burst.
    /// </summary>
    [Fact]
    public void TheSecondPressOfADoubleClickDoesNotFallThroughAWindowThatTheFirstHasClosed()
    {
        var window = Key("window", At.Fill());
        window.Clicked += () => window.Node.Active = false;
        Show(Key("behind", At.Fill()), window);
        TapAt(200, 200);
        News();

        for (int tap = 0; tap < 3; tap++)
        {
            Game.Run(0.1f);
            TapAt(200, 200);
        }
        Assert.Equal(["behind down", "behind up", "behind click"], News());
    }

    [Fact]
    public void TheTwoSidesOfASwitchHearEachTapHoweverQuick()
    {
        var on = Key("on", At.Fill());
        var off = Key("off", At.Fill());
        // Each click hides the key under the pointer and puts the other in its place. Here, under
        // a parent with Sides, quick taps must not be swallowed as they are behind a closed
        // window.
        on.Clicked += () => Turn(false);
        off.Clicked += () => Turn(true);
        Turn(true);
        Show(new Node("switch", At.Centre(100, 100), new Sides(), on, off));

        for (int tap = 0; tap < 3; tap++)
        {
            TapAt(200, 200);
            Game.Run(0.1f);
        }
        Assert.Equal(["on click", "off click", "on click"], News().Where(line => line.EndsWith("click")));

        void Turn(bool to) => (on.Node.Active, off.Node.Active) = (to, !to);
    }

    [Fact]
    public void AFilterSeesAReleaseOnceAndNeverOneThatWasCaughtAboveIt()
    {
        var hole = new Hole();
        var blocker = Key("blocker", At.Left(100));
        Show(Key("key", At.Fill()), hole.On(At.Fill(), new Image()), blocker);
        // The blocker is shown last and covers x from 0 to 100, so it takes this tap before the
        // filter is asked about the release.
        TapAt(50, 200);
        Assert.Equal(0, hole.Releases);
        News();

        Pointer.Press(Middle);
        Pointer.Release(Middle);
        // The move and the frames that follow give the filter further chances to be asked, yet it
        // may see the release just once.
        Pointer.Move(new(210));
        Game.Run(0.1f);
        Assert.Equal(1, hole.Releases);
        Assert.Contains("key click", News());
    }

    [Fact]
    public void HoverFollowsWhatMovesUnderARestingPointer()
    {
        var key = Key("key", At.Centre(100, 100));
        Show(key);
        Pointer.Move(Middle);
        Game.Frame();
        Assert.True(key.Hovered);

        // Moved by 150, the key spans 300 to 400 and no longer lies under the pointer, which has
        // not moved itself.
        key.Node.Position = new(150, 0, 0);
        Game.Frame();
        Assert.False(key.Hovered);
    }

    [Fact]
    public void AHandlerThatThrowsIsReportedAndThePressGoesOn()
    {
        var key = Key("key", At.Fill());
        // The logging handler was added first, so the down is heard before this one throws. The
        // exception is kept and comes out of the next frame, not out of Press.
        key.Pushed += () => throw new InvalidOperationException();
        Show(key);
        Pointer.Press(Middle);
        Pointer.Release(Middle);

        Assert.Equal(["key down", "key up", "key click"], News());
        Assert.Throws<AggregateException>(Game.Frame);
    }

    [Fact]
    public void InTheWorldTheBoardThatIsDrawnInFrontTakesTheTap()
    {
        Game.Stage.Camera = Hang(new Camera());
        Game.Stage.Camera.Node.Position = new(0, 0, -10);
        // At scale 0.01 each key is one unit wide, so both boards cover the centre. They share the
        // same depth, and low wins although it was hung first.
        foreach (var (name, y) in new[] { ("low", -0.1f), ("high", 0.1f) })
        {
            var board = Hang(new WorldCanvas(), Key(name, At.Centre(100, 100)));
            board.Position = new(0, y, 0);
            board.Scale = new(0.01f);
        }
        TapAt(200, 200);
        Assert.Contains("low click", News());
    }

    [Fact]
    public void InAGroupTheOldToggleSaysOffFirstAndAClickCannotLeaveNoneOn()
    {
        var group = new ToggleGroup();
        Toggle[] tabs = [new Toggle { Group = group, IsOn = true }.On(At.Left(100), new Image()),
            new Toggle { Group = group, Mark = new("mark") }.On(At.Right(100), new Image())];
        // Subscribed after the first toggle was switched on, so that its initial state is not
        // heard.
        foreach (var (i, tab) in tabs.Index()) tab.Changed += on => Heard.Add($"{i} {on}");
        Show([group, .. tabs]);
        Assert.False(tabs[1].Mark!.Active);

        Game.Tap(tabs[1]);
        // A second click on the toggle that is on changes nothing, and neither does setting it
        // again. Only code can switch off the last one.
        Game.Tap(tabs[1]);
        tabs[1].IsOn = true;
        Assert.Equal(["0 False", "1 True"], News());
        Assert.True(tabs[1].Mark!.Active);

        tabs[1].IsOn = false;
        Assert.Equal(["1 False"], News());
        Assert.Null(group.Current);
    }

    [Fact]
    public void ASliderFollowsThePointerInWholeStepsUnlessItIsOnlyABar()
    {
        var fill = new Node("fill", At.Fill());
        var slider = new Slider { Max = 10, Whole = true, Fill = fill.Area }.On(At.Centre(200, 40), new Image(), fill);
        slider.Changed += value => Heard.Add($"{value}");
        Show(slider);

        // The slider spans 100 to 300: (163 - 100) / 200 * 10 = 3.15 becomes 3, and the fill gets
        // 3 / 10 of 200 = 60.
        TapAt(163, 200);
        Assert.Equal((100, 180, 60, 40), Box(fill));
        // Ends at 393, beyond the slider, so the value stops at 10.
        Game.Drag(new Vector2(163, 200), new(230, 0), Clock.Frame);
        slider.Interactable = false;
        TapAt(163, 200);
        Assert.Equal(["3", "10"], News());
    }

    sealed class Hole : Component, IHitFilter
    {
        public int Releases;

        /// <summary>
        /// Asked during hit tests. It notes whether the pointer has just been released and lets
        /// everything through, so the key below still gets its click.
        /// </summary>
        public bool Catches(Vector2 screen)
        {
            if (Stage.Pointer.Released) Releases++;
            return false;
        }
    }
}
