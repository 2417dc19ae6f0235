/*
 * Checks the rules by which ZovFrameManager opens, replaces, closes and queues windows, in an
 * otherwise empty game. The constructor swaps the real window templates for probes and the motions
 * for empty clips of half a second, so the results depend on the manager and not on real windows.
 * Probes write their arguments and finished animations into heard. Tests compare that log, the
 * kinds in Open and the number of windows still on screen.
 */
namespace Client.Tests;

public sealed class FrameManagerTests : IDisposable
{
    /// <summary>
    /// Unbuilt and UnbuiltPage get no template in the constructor, so they stand for windows that
    /// cannot be opened.
    /// </summary>
    const FrameEnum Page = FrameEnum.HeroListUI, OtherPage = FrameEnum.LotteryFrame, Sheet = FrameEnum.BagFrame,
        PopUp = FrameEnum.BoxFrame, Unbuilt = FrameEnum.MailDetailFrame, UnbuiltPage = FrameEnum.ExploreUI;

    /// <summary>
    /// The event a queued act waits for: the end of a window's closing animation.
    /// </summary>
    static readonly FrameListen Closed = new(FrameAniType.Out, AnimStage.End);

    readonly Game game = Game.Empty();
    readonly ZovFrameManager manager = new();
    readonly List<string> heard = [];

    public FrameManagerTests()
    {
        // Every template goes first, so that only the kinds put back below can open.
        foreach (var row in FrameData.All) game.Stage.Assets.Remove(row.PrefabPathFile);
        foreach (var row in new[] { Page, OtherPage, Sheet, PopUp, FrameEnum.MainTopBar, FrameEnum.MainBottom }.Select(FrameData.Get))
        {
            Put(row.PrefabPathFile, new Template(row.PrefabPathFile, () =>
                new(row.FrameType.ToString(), new Probe(heard), At.Fill(), new Image(), new Button())));
            // The tests' times rest on this half second: a closing window still exists after 0.55
            // seconds and is gone by 0.65. Rows without a clip have an empty path and are passed
            // over.
            foreach (string clip in new[] { row.StartAnim, row.EndAnim }.Where(path => path != "")) Put(clip, new Clip(clip, 0.5f, static (_, _) => { }));
        }
        _ = new Node("Canvas", new Canvas(), manager.On(At.Fill())) { Parent = game.Stage.Scene };
    }

    /// <summary>
    /// The page is kept apart from the listed windows and put in front here. OfType also drops it
    /// when it is null, and the two bars are left out.
    /// </summary>
    FrameEnum[] Open => [.. manager.Listed.Prepend(manager.FFrame).OfType<ZovFrame>()
        .Select(frame => frame.FrameEnum).Where(kind => kind is not (FrameEnum.MainTopBar or FrameEnum.MainBottom))];
    /// <summary>
    /// Counts what hangs in the tree, so a window that is no longer listed but still plays its
    /// closing clip is included.
    /// </summary>
    int OnScreen => manager.Node.AllBelow<ZovFrame>().Count();

    public void Dispose() => game.Dispose();

    [Fact]
    public void APageReplacesTheOneBeforeWhichStaysForItsClipOnly()
    {
        ZovFrame.ShowFrame(Page, ["a", 2], "tag");
        var old = manager.FFrame!;
        ZovFrame.ShowFrame(OtherPage);

        // The bars come once, after the first page, and are not initialised again for the second.
        // The tag is not among the arguments that reach Init.
        Assert.Equal(["HeroListUI a 2", "MainTopBar", "MainBottom", "LotteryFrame"], heard);
        Assert.Equal([OtherPage], Open);
        game.Run(0.55f);
        Assert.True(old.Exists());
        Assert.Contains("HeroListUI Out", heard);
        game.Run(0.1f);
        Assert.False(old.Exists());
    }

    [Fact]
    public void OfTwoWindowsOfAKindOneOrBothClose()
    {
        var first = ZovFrame.ShowFrame_v2(PopUp);
        var second = ZovFrame.ShowFrame_v2(PopUp);
        Assert.Same(first, manager.GetFrame(PopUp));

        // With a window given, only that one closes. The call without one, further down, closes
        // both of the kind.
        ZovFrame.HideFrame(PopUp, second);
        Assert.Equal([first!], manager.Listed);

        ZovFrame.ShowFrame(PopUp);
        ZovFrame.HideFrame(PopUp);
        game.Run(1);
        Assert.Equal(0, OnScreen);
    }

    [Fact]
    public void TheNewestSheetDecidesAboutTheBarsWhileItIsOpen()
    {
        ZovFrame.ShowFrame(Page);
        ZovFrame.ShowFrame(Sheet);
        ZovFrame.ShowFrame(PopUp);
        // The sheet keeps the bars away although the pop-up was opened after it, and they return
        // as soon as the sheet closes, with the pop-up still open.
        Assert.False(manager.HaveFrame(FrameEnum.MainBottom));

        ZovFrame.HideFrame(Sheet);
        Assert.True(manager.HaveFrame(FrameEnum.MainBottom));
    }

    [Fact]
    public void ATurnClosesEverythingButOnlyForAPageThatCanOpen()
    {
        ZovFrame.ShowFrame(Page);
        ZovFrame.ShowFrame(PopUp);
        var bar = manager.GetFrame(FrameEnum.MainTopBar);

        // Neither a sheet nor a page without a template may clear the screen, so the page and the
        // pop-up survive all three calls.
        ZovFrame.TurnFrame(Sheet);
        ZovFrame.TurnFrame(UnbuiltPage);
        ZovFrame.ShowFrame(UnbuiltPage);
        Assert.Equal([Page, PopUp], Open);

        ZovFrame.TurnFrame(OtherPage);
        Assert.Equal([OtherPage], Open);
        Assert.NotSame(bar, manager.GetFrame(FrameEnum.MainTopBar));

        ZovFrame.HideAllFrame();
        game.Run(1);
        Assert.Equal(0, OnScreen);
    }

    [Fact]
    public void AWindowMayOpenAnotherAndCloseItselfWhileItOpens()
    {
        // Probe runs these actions inside Init, so the sheet closes before its opening motion has
        // ended. That is why its "Out" is heard but never its "In".
        ZovFrame.ShowFrame(Sheet, [() => ZovFrame.ShowFrame(PopUp), () => ZovFrame.HideFrame(Sheet)]);
        game.Run(1);

        Assert.Equal([PopUp], Open);
        Assert.Contains("BagFrame Out", heard);
        Assert.DoesNotContain("BagFrame In", heard);
    }

    [Fact]
    public void AClosingWindowCanNotBePressedAgain()
    {
        var window = ZovFrame.ShowFrame_v2(PopUp)!;
        window.Node.Get<Button>()!.Clicked += window.Hide;

        game.Tap(window);

        // The window's node may still be there for its closing clip, but the tap no longer finds
        // it and throws.
        Assert.Throws<InvalidOperationException>(() => game.Tap(window));
    }

    [Fact]
    public void InAPauseAWindowStillOpensAndIsDestroyedOnTime()
    {
        // With the clock's scale at zero, game time stands still, so the motions and the removal
        // must run on real time.
        game.Stage.Clock.Scale = 0;
        ZovFrame.ShowFrame(PopUp);
        game.Run(0.5f);
        Assert.Contains("BoxFrame In", heard);

        ZovFrame.HideFrame(PopUp);
        game.Run(0.65f);
        Assert.Contains("BoxFrame Out", heard);
        Assert.Equal(0, OnScreen);
    }

    [Fact]
    public void ASequenceShowsOneWindowAfterTheOtherAndPassesOverAMissingOne()
    {
        foreach (var kind in new[] { PopUp, Unbuilt, Sheet }) FrameAnimModule.Instance.AddStruct("show", Closed, new FrameAct("show", kind, FrameAniType.In));
        game.Run(2);
        Assert.Equal([PopUp], Open);

        ZovFrame.HideFrame(PopUp);
        // The closing clip is not over after 0.45 seconds, so nothing follows yet. At 0.65 the
        // missing window is passed over and the sheet opens.
        game.Run(0.45f);
        Assert.Empty(Open);
        game.Run(0.2f);
        Assert.Equal([Sheet], Open);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASequenceGoesOnPastAWindowThatFailsToOpenOrIsSwitchedOff(bool fails)
    {
        Action init = fails ? () => throw new InvalidOperationException() : () => { };
        FrameAnimModule.Instance.AddStruct("show", Closed, new FrameAct("show", PopUp, FrameAniType.In, objects: [init]));
        FrameAnimModule.Instance.AddStruct("show", Closed, new FrameAct("show", Sheet, FrameAniType.In));
        // The exception from Init comes out of Run, yet the next act must still take its turn.
        Assert.Equal(fails, Record.Exception(() => game.Run(1)) != null);

        if (!fails)
        {
            manager.GetFrame(PopUp)!.Node.Active = false;
            ZovFrame.HideFrame(PopUp);
        }
        game.Run(1);

        Assert.Equal([Sheet], Open);
    }

    [Fact]
    public void ARestartInTheMiddleOfAMotionLeavesNothingBehind()
    {
        Put("logo", new Template("logo", () => new("logo")));
        ZovFrame.ShowFrame(Page, null, "tab");
        FrameAnimModule.Instance.AddStruct("tab", null, new FrameAct("tab", Page, FrameAniType.Out), new("tab", OtherPage, FrameAniType.In, 0.5f));
        // Stops after the page has begun to leave and before the 0.5 second delay of the next page
        // is over, so that the restart cuts into a pending sequence.
        game.Run(0.2f);
        var windows = manager.Node.AllBelow<ZovFrame>().ToArray();

        RootModule.Restart();
        game.Run(2);
        // No manager is loaded after the restart, so this call must open nothing. The last
        // assertion checks it by the missing "BoxFrame" line.
        ZovFrame.ShowFrame(PopUp);

        Assert.False(ZovFrameManager.isFrameManagerLoaded);
        Assert.All(windows, window => Assert.False(window.Exists()));
        Assert.DoesNotContain(heard, line => line.StartsWith("LotteryFrame") || line.StartsWith("BoxFrame"));
    }

    [Fact]
    public void LayersLieInTheOrderOfTheirNames()
    {
        foreach (int layer in new[] { 2, 10, 1 }) manager.GetTransform(layer);
        // Names are compared as text, which puts layer10 before layer2.
        Assert.Equal(["layer1", "layer10", "layer2"], manager.Node.Children.Select(child => child.Name));
    }

    void Put(string path, object asset)
    {
        // Removing first allows a path to be put again, for instance when two rows name the same
        // clip.
        game.Stage.Assets.Remove(path);
        game.Stage.Assets.Add(path, asset);
    }

    /// <summary>Tells of its arguments, and runs those that are actions.</summary>
    sealed class Probe(List<string> heard) : ZovFrame
    {
        public override void Init(object[] objects)
        {
            // The window's own line is written before its actions run, so it stands ahead of the
            // lines of windows they open.
            heard.Add(string.Join(' ', objects));
            foreach (var action in objects.OfType<Action>()) action();
        }

        public override void OnAfterAnimation(FrameAniType aniType) => heard.Add($"{FrameEnum} {aniType}");
    }
}
