/*
 * Checks the queue that runs player actions one after another and the uploads that hold it up. The
 * constructor installs small handlers that record each run; the one for GIFT also changes the dust
 * and starts an upload, so later actions have to wait. Tests then give the server's answer by
 * hand, or withhold it, and look at which actions ran, which notices were heard and whether the
 * queue is free. Answer also plays one frame, so one waiting action can run within it.
 */
using static ZovGame.EventEnum;

namespace Client.Tests;

public sealed class EventModuleTests : DocumentTest
{
    readonly List<EventEnum> ran = [];

    public EventModuleTests()
    {
        Handle(GIFT, () =>
        {
            DataModule.Dust++;
            Actions.SyncData();
        });
        Handle(CHECKIN, () => { });
        Handle(BOX_USE, () => { });
    }

    [Fact]
    public void ActionsWaitForTheReplyOneOfEachKindAndThenRunOneAFrame()
    {
        // GIFT runs at once and its upload holds back the rest. The second CHECKIN is dropped
        // because one is already waiting.
        Send(GIFT, CHECKIN, CHECKIN, BOX_USE);
        Game.Run(1);
        Assert.Equal([GIFT], ran);

        Answer();
        Assert.Equal([GIFT, CHECKIN], ran);
        Game.Frame();
        Assert.Equal([GIFT, CHECKIN, BOX_USE], ran);
    }

    [Fact]
    public void AnActionCannotStartItsOwnKind()
    {
        // The inner call comes while CHECKIN is still running, so it is ignored; otherwise the
        // action would repeat without end.
        Handle(CHECKIN, () => Send(CHECKIN));
        Send(CHECKIN);
        Game.Run(1);
        Assert.Equal([CHECKIN], ran);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-5)]
    [InlineData(-100)]
    [InlineData(-3999)]
    public void ARefusedUploadFreesTheQueueAndTheNewValuesAreShownAllTheSame(int result)
    {
        var heard = Hear(NoticeEnum.DUST);
        DataModule.Dust = 1;
        // This callback is for success only. The notice for the dust is still sent after a
        // refusal, because the screen must match the local value.
        Actions.SyncData(() => Assert.Fail("The write was refused."));
        Send(CHECKIN);

        Answer(result);

        Assert.Equal([CHECKIN], ran);
        Assert.Equal([NoticeEnum.DUST], heard);
    }

    [Fact]
    public void ASilentServerHoldsTheQueueOnlyForAWhile()
    {
        Send(GIFT, CHECKIN);
        // No answer is ever given: the queue is still shut one second before the limit and opens
        // by itself one second after it.
        Game.Run(EventModule.SyncLimit - 1);
        Assert.Equal([GIFT], ran);
        Game.Run(2);
        Assert.Equal([GIFT, CHECKIN], ran);
    }

    [Fact]
    public void ASyncWithoutAPlayerLeavesTheQueueFreeAndTheKeyChanged()
    {
        Core.Gid = "";
        DataModule.Dust = 1;
        Actions.SyncData();

        Assert.False(Actions.EventBusy);
        Assert.Equal([DataModule.Key_Dust], Core.DirtyKeys);
    }

    [Fact]
    public void WithNothingChangedASyncSucceedsBeforeItReturns()
    {
        var done = false;
        // There is nothing to send, so the callback runs inside the call and no request is opened.
        Actions.SyncData(() => done = true);
        Assert.Equal((true, false), (done, Actions.EventBusy));
        Assert.Empty(OpenRequests);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    [InlineData(-14, false)]
    public void APurchaseLearnsWhetherItsWriteWasStored(int result, bool stored)
    {
        bool? told = null;
        DataModule.Diamond = 500;
        // Unlike SyncData, this variant calls back after a refusal too and passes false.
        Actions.SyncData_v2(accepted => told = accepted);
        Answer(result);
        Assert.Equal((stored, false), (told, Actions.EventBusy));
    }

    [Fact]
    public void AKindWithoutHandlerIsLoggedAndLocksNothing()
    {
        // Two log lines show that the first unknown kind left no lock behind, or the second would
        // have been dropped silently.
        Send(SYNC_CACHE, SYNC_CACHE, CHECKIN);
        Assert.Equal(2, Logged.Count(line => line.Contains(nameof(SYNC_CACHE))));
        Assert.Equal([CHECKIN], ran);
    }

    [Fact]
    public void AHandlerThatThrowsIsReportedAndItsKindCanRunAgain()
    {
        Handle(CHECKIN, () => throw new InvalidOperationException());
        Send(CHECKIN, CHECKIN);

        // Exceptions are kept until the next frame and thrown together. Two of them prove that the
        // second CHECKIN was let in after the first had failed.
        Assert.Equal(2, Assert.Throws<AggregateException>(Game.Frame).InnerExceptions.Count);
    }

    [Theory]
    [InlineData(-1001, "tips_no_battery")]
    [InlineData(-801, "未定义错误 -801")]
    public void ARefusalIsLogged(int result, string line)
    {
        Actions.Handlers[CHECKIN] = _ => result;
        Send(CHECKIN);
        Assert.Contains(line, Logged);
    }

    [Fact]
    public void ADocumentChangedBehindItsBackIsReloadedAndTheWaitingActionsAreDropped()
    {
        var heard = Hear(NoticeEnum.FRAME_ADD);
        Send(GIFT, CHECKIN, BOX_USE);
        // The diamonds change outside any action while the upload of GIFT is open, and closing the
        // document then leaves that change without an owner.
        DataModule.Diamond = 9999;
        CloseDocument();

        Answer();
        Assert.Equal(["/user/getall"], OpenRequests);
        // The reloaded document holds only the dust, so the diamonds fall back to 0 and their key
        // is logged as lost.
        Answer(new Json { ["result"] = 1, ["time"] = TimeModule.Instance.NowTickUtc, ["values"] = new Json { ["Idust"] = "1" } });
        Game.Run(1);

        Assert.Equal((0, 1), (DataModule.Diamond, DataModule.Dust));
        Assert.Contains(Logged, line => line.EndsWith("lost: Idiamond"));
        Assert.Equal([GIFT], ran);
        Assert.Single(heard);

        // The kind that failed stays shut until another one has run.
        Send(CHECKIN, BOX_USE, CHECKIN);
        Assert.Equal([GIFT, BOX_USE, CHECKIN], ran);
    }

    [Fact]
    public void ValuesAreAnnouncedOnceEachWhenTheServerHasThemAndBeforeTheCallback()
    {
        var heard = Hear(NoticeEnum.DUST, NoticeEnum.GOLD, NoticeEnum.EGG, NoticeEnum.ITEM_UPDATE);
        // Raises a further notice while notices are being sent. It must wait for the next round,
        // which the second SyncData starts at once because nothing is left to upload.
        NoticeTool.RegisterNotice(NoticeEnum.GOLD, (_, _) => DataModule.AddEvent(NoticeEnum.EGG));
        DataModule.Dust = 1;
        DataModule.Gold = 1;
        DataModule.Dust = 2;
        Actions.SyncData(() => NoticeTool.Broadcast(NoticeEnum.ITEM_UPDATE));
        Assert.Empty(heard);

        Answer();
        Assert.Equal([NoticeEnum.DUST, NoticeEnum.GOLD, NoticeEnum.ITEM_UPDATE], heard);

        Actions.SyncData();
        Assert.Equal([NoticeEnum.EGG], heard[3..]);
    }

    static void Send(params EventEnum[] kinds) => Array.ForEach(kinds, kind => Actions.HandleEvent(kind));

    /// <summary>
    /// The kind is noted before the work starts, so a handler that throws still counts as run. The
    /// 0 returned means that the action was not refused.
    /// </summary>
    void Handle(EventEnum kind, Action work) => Actions.Handlers[kind] = _ =>
    {
        ran.Add(kind);
        work();
        return 0;
    };
}
