using System.Runtime.CompilerServices;

namespace Client.Tests;

/// <summary>The real dialogs, over the real home screen.</summary>
public sealed class DialogTests : IDisposable
{
    readonly Game game = Game.Home("veteran");
    readonly List<string> done = [];

    ZovFrameManager Manager => ZovFrameManager.Instance!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("OK")]
    [InlineData("cross")]
    [InlineData("beside")]
    public void ABoxOfTwoTextsClosesItselfOnlyInTheFrameOfTheTap(string way)
    {
        var older = Open<TipsFrame>(FrameEnum.TipsFrame);
        var newer = Open<TipsFrame>(FrameEnum.TipsFrame);
        var at = way switch { "OK" => game.Middle(Keys(newer).Single().Node), "cross" => game.Middle(newer.Cross.Node), _ => new(10) };

        game.Stage.Pointer.Press(at);
        game.Stage.Pointer.Release(at);

        Assert.Equal([older], Manager.Listed.OfType<TipsFrame>());
    }

    [Fact]
    public void ABoxWithButtonsOfItsCallerShowsThePriceAndClosesOnlyByThem()
    {
        var box = Open<TipsFrame>(FrameEnum.TipsFrame, "TIPS", "text",
            new ButtonData("no", () => done.Add("no")), new ButtonData("pay", () => done.Add("pay"), [120]));
        Assert.Equal(["no", "pay 120"],
            Keys(box).Select(key => string.Join(' ', key.Node.AllBelow<Text>().Where(text => text.Live).Select(text => text.Value))));

        game.Drag(new Vector2(10), default);
        foreach (var key in Keys(box)) game.Tap(key);

        Assert.Equal(["no", "pay"], done);
        Assert.True(Manager.HaveFrame(FrameEnum.TipsFrame));
    }

    [Fact]
    public void HammeringOnAButtonThatClosesItsDialogPaysOnce()
    {
        var dialog = Open<CostDiamondTips>(FrameEnum.CostDiamondTips, "TIPS", "text", "OK", "cancel", "120", () =>
        {
            done.Add("paid");
            ZovFrame.HideFrame(FrameEnum.CostDiamondTips);
        });
        var at = game.Middle(dialog.okbtn.Node);

        while (dialog.Exists())
        {
            for (int i = 0; i < 3; i++) game.Drag(at, default, 0);
            Assert.Equal(["paid"], done);
        }
    }

    [Fact]
    public void AnOfferHandsOverTheNumberOfItsShowingAndStaysUntilItIsDeclined()
    {
        var offer = Open<ShowAdTips>(FrameEnum.ShowAdTips, "TIPS", "text", "OK", "cancel", Enum.GetValues<AdReason>()[2], (Action<string>)done.Add);

        game.Tap(offer.okbtn);
        Assert.NotEqual("", offer.adshow.seq);
        Assert.Equal([offer.adshow.seq], done);
        Assert.Equal(Enum.GetValues<AdReason>()[2], offer.adshow.reason);

        game.Tap(offer.cancel);
        Assert.False(Manager.HaveFrame(FrameEnum.ShowAdTips));
    }

    [Fact]
    public void AToastLetsTapsThroughAndLeavesEvenInAPause()
    {
        game.Stage.Clock.Scale = 0;
        var toast = Open<SystemTip>(FrameEnum.SystemTip, 42);

        Assert.Equal("42", toast.Title.Value);
        Assert.Null(game.Stage.Pointer.Hit(game.Middle(toast.Title.Node))?.Node.GetAbove<SystemTip>());
        game.RunUntil(() => !toast.Exists(), 3);
    }

    [Fact]
    public void AToastThatIsCalledForAgainTakesTheOldOnesPlace()
    {
        foreach (string text in (string[])["ad_not_load", "General_tips", "General_tips"]) SystemTip.Show(text);
        game.Run(0.5f);

        Assert.Equal(["ad_not_load", "General_tips"], game.Toasts);
    }

    [Fact]
    public void WhenTheOldestToastLeavesAllLeaveWithIt()
    {
        SystemTip.Show("ad_not_load");
        game.Run(1.9f);
        SystemTip.Show("General_tips");
        game.Run(0.5f);

        Assert.Empty(game.Toasts);
    }

    [Theory]
    [InlineData(FrameEnum.LoadingFrame, NoticeEnum.BUY_WAIT_END, NoticeEnum.SERVER_WAIT_END)]
    [InlineData(FrameEnum.LoadingServerFrame, NoticeEnum.SERVER_WAIT_END, NoticeEnum.BUY_WAIT_END)]
    public void ABusyOverlayBlocksAtOnceShowsLateAndEndsWithItsOwnNotice(FrameEnum kind, NoticeEnum own, NoticeEnum other)
    {
        var overlay = (BusyFrame)AnyWindow.Show(kind);
        Assert.True(overlay == game.Stage.Pointer.Hit(new(10))?.Node.GetAbove<BusyFrame>());
        game.Run(0.3f);
        Assert.Equal(0, overlay.Sight.Alpha);

        NoticeTool.Broadcast(other);
        game.Run(1);
        Assert.Equal((1, true), (overlay.Sight.Alpha, Manager.HaveFrame(kind)));

        NoticeTool.Broadcast(own);
        Assert.False(Manager.HaveFrame(kind));
    }

    [Fact]
    public void AWaitIsSeenOnlyOnceTheQuestionBeforeItIsAnswered()
    {
        ZovFrame.Ask("Buy it?", () => { });
        var overlay = (BusyFrame)AnyWindow.Show(FrameEnum.LoadingFrame);
        game.Run(1);
        Assert.Equal(0, overlay.Sight.Alpha);

        game.Answer();
        Assert.Equal(0, overlay.Sight.Alpha);
        game.Run(1);
        Assert.Equal(1, overlay.Sight.Alpha);
    }

    [Fact]
    public void AWaitThatNobodyEndsEndsAtItsLimit()
    {
        ZovFrame.ShowFrame(FrameEnum.LoadingFrame, [2f, ""]);
        game.Run(1.9f);
        Assert.True(Manager.HaveFrame(FrameEnum.LoadingFrame));
        game.Run(0.2f);
        Assert.False(Manager.HaveFrame(FrameEnum.LoadingFrame));
    }

    [Fact]
    public void TheLimitOfAWaitThatIsOverEndsNoLaterOne()
    {
        ZovFrame.ShowFrame(FrameEnum.LoadingFrame, [0.001f, ""]);
        NoticeTool.Broadcast(NoticeEnum.BUY_WAIT_END);
        ZovFrame.ShowFrame(FrameEnum.LoadingFrame, [30f, ""]);
        game.Run(1);
        Assert.True(Manager.HaveFrame(FrameEnum.LoadingFrame));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(60, true)]
    public void AnUrgentNoticeScrollsRatherThanPushItsButtonOffTheScreen(int sentences, bool scrolls)
    {
        VersionModule.Instance.UrgentNotice = string.Concat(Enumerable.Repeat("The road is being swept tonight. ", sentences));
        var notice = Open<EmergencyNotice>(FrameEnum.EmergencyNoticeFrame);

        Assert.Equal(scrolls, notice.Node.GetBelow<Scroll>()!.Range > 0);
        game.Tap(notice.button);
        Assert.False(Manager.HaveFrame(FrameEnum.EmergencyNoticeFrame));
    }

    [Fact]
    public void TheTransitionRunsItsTwoStepsInOrderWhileItHidesEverything()
    {
        NoticeTool.RegisterNotice(NoticeEnum.AfterPlayUpHeroStarAnim, (_, _) => Note("effect over"));
        HeroStarUpModule.Instance.starUpSuccessActions.Add(() => Note("next step"));

        ZovFrame.ShowFrame(FrameEnum.TransitionFrame);
        game.RunUntil(() => !Manager.HaveFrame(FrameEnum.TransitionFrame), 2);

        Assert.Equal(["effect over, hidden", "next step, hidden"], done);

        void Note(string step)
        {
            var cover = (TransitionFrame)Manager.GetFrame(FrameEnum.TransitionFrame)!;
            done.Add($"{step}, {(cover.Sight.Alpha == 1 && cover.Discs[^1].Area!.Contains(default, radius: 9999) ? "hidden" : "in sight")}");
        }
    }

    [Fact]
    public void TheLastWaveIsCalledOnceWhenItsWarningHasGone()
    {
        NoticeTool.RegisterNotice(NoticeEnum.WARNING_FINISH, (_, _) => done.Add("wave"));
        Open<WarningFrame>(FrameEnum.WarningFrame);
        Assert.Empty(done);

        game.Run(3);

        Assert.Equal(["wave"], done);
    }

    [Fact]
    public void TheElementChartCountsItsVisits()
    {
        game.Tap(Open<TipsHuke>(FrameEnum.TipsHuke).Close);
        Assert.Equal((1, false), (StorageModule.Elemap, Manager.HaveFrame(FrameEnum.TipsHuke)));
    }

    [Fact]
    public void NoWindowLeavesANodeBehindOrIsKeptInMemory()
    {
        FrameEnum[] built = AnyWindow.All;
        Assert.Contains(FrameEnum.TipsFrame, built);
        // The first visit makes layers and modules, which stay.
        foreach (var kind in built) Visit(kind);
        var before = Paths(Manager.Node.Parent!).ToList();

        var closed = (from round in Enumerable.Range(0, 5) from kind in built select (Kind: kind, Window: Visit(kind))).ToArray();
        GC.Collect();

        Assert.Empty(Paths(Manager.Node.Parent!).Where(path => !before.Remove(path)).ToList());
        // One may still be remembered as the last of its kind; more would add up.
        Assert.Empty(from visit in closed where visit.Window.IsAlive group visit by visit.Kind into kept where kept.Count() > 1 select kept.Key);

        static IEnumerable<string> Paths(Node node) => node.Children.SelectMany(Paths).Append(node.Path);
    }

    [Fact]
    public void AWindowThatIsOpenedAgainOnlyShowsAndWritesNothing()
    {
        foreach (var kind in AnyWindow.All) Writes(kind);

        Assert.DoesNotContain(AnyWindow.All, Writes);

        bool Writes(FrameEnum kind)
        {
            var arguments = AnyWindow.Prepare(kind);
            int before = CoreDataModule.Instance.Writes;
            var window = ZovFrame.ShowFrame_v2(kind, null, arguments)!;
            foreach (var tab in window.Node.AllBelow<Toggle>().Where(tab => tab.Live && tab.Node.GetAbove<ToggleGroup>() != null).ToList()) tab.IsOn = true;
            bool wrote = CoreDataModule.Instance.Writes > before;
            ZovFrame.HideAllFrame();
            game.Run(1);
            return wrote;
        }
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference Visit(FrameEnum kind)
    {
        var window = AnyWindow.Show(kind);
        game.Run(0.6f);
        ZovFrame.HideAllFrame();
        game.Run(3);
        return new(window.Node);
    }

    T Open<T>(FrameEnum kind, params object?[] arguments) where T : ZovFrame
    {
        var window = (T)(arguments.Length > 0 ? ZovFrame.ShowFrame_v2(kind, null, arguments)! : AnyWindow.Show(kind));
        game.Run(0.6f);
        return window;
    }

    static Button[] Keys(TipsFrame box) => [.. box.tempbtn.Node.Parent!.AllBelow<Button>().Where(key => key.Live)];
}
