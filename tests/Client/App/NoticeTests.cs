namespace Client.Tests;

public sealed class NoticeTests : AppTest
{
    const NoticeEnum Gold = NoticeEnum.GOLD;

    string heard = "";

    [Fact]
    public void TheNewestHearsFirstNobodyTwiceAndOnlyItsOwnKind()
    {
        Register(A, B, A, C);

        NoticeTool.Broadcast(Gold);
        NoticeTool.Broadcast(NoticeEnum.DUST);
        NoticeTool.Broadcast((DayOfWeek)Gold);

        Assert.Equal("CBA", heard);
    }

    [Fact]
    public void AFailingHandlerStopsNobodyButFailsTheTestThatRunsTheStage()
    {
        Register(A, (_, _) => throw new InvalidOperationException("dropped the purse"), C);

        NoticeTool.Broadcast(Gold);

        Assert.Equal("CA", heard);
        Assert.Single(logged, line => line.StartsWith("dropped the purse"));
        Assert.Throws<AggregateException>(game.Frame);
    }

    [Fact]
    public void WhoLeavesOrJoinsDuringABroadcastDisturbsNobody()
    {
        Register(A, Swap, B);

        NoticeTool.Broadcast(Gold);
        heard += "|";
        NoticeTool.Broadcast(Gold);

        Assert.Equal("BA|CBA", heard);

        void Swap(Enum id, object[] objects)
        {
            NoticeTool.UnRegisterNotice(Gold, Swap);
            Register(C);
        }
    }

    [Fact]
    public void AHandlerMayEmptyTheWholeList()
    {
        Register(A, B, Sweep);

        NoticeTool.Broadcast(Gold);

        Assert.Equal("", heard);
        Assert.Empty(Stage.Errors);

        void Sweep(Enum id, object[] objects)
        {
            foreach (var call in (NoticeCall[])[A, B, Sweep]) NoticeTool.UnRegisterNotice(Gold, call);
        }
    }

    [Fact]
    public void AComponentListensExactlyWhileItIsLive()
    {
        var purse = Add<Purse>();

        NoticeTool.Broadcast(Gold, 1);
        purse.Enabled = false;
        NoticeTool.Broadcast(Gold, 10);
        purse.Enabled = true;
        NoticeTool.Broadcast(Gold, 100);
        purse.Node.DestroyNow();
        NoticeTool.Broadcast(Gold, 1000);

        Assert.Equal(101, purse.Coins);
    }

    static void Register(params NoticeCall[] calls) => Array.ForEach(calls, call => NoticeTool.RegisterNotice(Gold, call));

    void A(Enum id, object[] objects) => heard += "A";
    void B(Enum id, object[] objects) => heard += "B";
    void C(Enum id, object[] objects) => heard += "C";

    sealed class Purse : Component
    {
        public int Coins;

        protected override void WhenEnabled() => this.Listen(Gold, objects => Coins += (int)objects[0]);
    }
}
