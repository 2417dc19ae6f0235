/*
 * Checks the home page through its node tree: which windows its buttons open, which buttons show
 * in which state, and what the pointer really hits at a given spot. A test calls Arrive to bring a
 * game home at some level, may call Build to supply the windows it expects, then taps, writes data
 * or broadcasts a notice. It reads the result from the shared opened list or from Home, which
 * exists only after Arrive. CanBeHit asks the pointer what lies at a button's middle, so a covered
 * or folded button fails even if it exists.
 */
namespace Client.Tests;

public sealed class HomePageTests : HomeTest
{
    [Theory]
    [InlineData("Daily", FrameEnum.Dailytasks, "")]
    [InlineData("mailbtn", FrameEnum.MailListFrame, "")]
    [InlineData("giftBtn", FrameEnum.PresentCode, "")]
    [InlineData("bagbtn", FrameEnum.BagFrame, "")]
    [InlineData("storebtn", FrameEnum.StoreFrame, "")]
    [InlineData("promotionsBtn", FrameEnum.PromotionsFrame, "")]
    [InlineData("luckydrawBtn", FrameEnum.LuckyDrawFrame, "")]
    [InlineData("checkinbtn", FrameEnum.CheckinFrame, " False HomeUI/Rbtns/View/Buttons/checkinbtn")]
    public void AButtonOpensItsWindow(string name, FrameEnum window, string arguments)
    {
        // The wheel's button is hidden below level 21, so a lower level would leave the
        // luckydrawBtn row without a button to tap.
        Arrive(21);
        Build(window);
        Tap(Home.Node.Find(name)!.Get<Button>()!);
        Assert.Equal([window + arguments], opened);
    }

    [Fact]
    public void TheFightKeyOpensTheLineUpWithTheWayBackHome()
    {
        Arrive();
        Build(FrameEnum.PreBattleFrame);
        Tap(Home.FightBtn);
        // The struct prints as its type name, so this proves that a fight was handed over, but not
        // which one.
        Assert.Equal(["PreBattleFrame ZovGame.FightStruct HomeUI"], opened);
        Assert.EndsWith("A5", StorageModule.PageStream);
    }

    [Fact]
    public void OneWindowOpensByItselfAtATimeAndTheWheelOnlyOnce()
    {
        Arrive(21);
        game.LetWheelCome();
        game.LetCheckinCome().LetPacksCome();
        Build(FrameEnum.CheckinFrame, FrameEnum.PromotionsFrame, FrameEnum.PromotionsGizmoFrame, FrameEnum.LuckyDrawFrame);
        // Between homecomings the test marks one window as dealt with, so that the next one gets
        // its turn. Nothing is changed before the fifth homecoming, and the list must still end
        // with a single LuckyDrawFrame.
        ComeHomeAgain();
        CheckinModule.Instance.show = true;
        ComeHomeAgain();
        StorageModule.SaveStruct(StorageKey.PromotionsLastshowDay, (int)PromotionsEnum.Nova, TimeModule.Instance.Days);
        ComeHomeAgain();
        StorageModule.SaveStruct(StorageKey.PromotionsNever, (int)PromotionsEnum.Gizmo, 1);
        ComeHomeAgain();
        ComeHomeAgain();

        Assert.Equal(["CheckinFrame True HomeUI/OnEnable", "PromotionsFrame", "PromotionsGizmoFrame", "LuckyDrawFrame"], opened);
    }

    [Theory]
    [InlineData(5, false, false)]
    [InlineData(6, true, false)]
    [InlineData(20, true, false)]
    [InlineData(21, true, true)]
    public void ColumnsAndWheelComeWithTheirLevels(int level, bool columns, bool wheel)
    {
        Arrive(level);
        // Both columns share the threshold 6, and the wheel follows at 21; the rows sit on either
        // side of each step.
        Assert.Equal((columns, columns, wheel), (Home.Lbtns.Active, Home.Rbtns.Active, Home.luckydrawBtn.Node.Active));
    }

    [Fact]
    public void AColumnHidesItsFourthButtonUntilItIsUnfolded()
    {
        Arrive();
        var column = Home.Lbtns.Get<HomeBtnListUI>()!;
        Assert.False(CanBeHit(Home.promotionGizmoBtn));
        Tap(column.Toggle);
        Assert.True(CanBeHit(Home.promotionGizmoBtn));
        Tap(column.Toggle);
        Assert.False(CanBeHit(Home.promotionGizmoBtn));
        // Folding must take away the gizmo's button alone, not the whole column.
        Assert.True(CanBeHit(Home.promotionsBtn));
    }

    [Fact]
    public void ATakenBasketLeavesAndAColumnOfThreeNoLongerFolds()
    {
        Arrive();
        // The purchase is stored before it is announced, so whoever hears the notice reads the new
        // state.
        Change(() => CoreDataModule.Instance.Set("IBought16", 1));
        NoticeTool.Broadcast(NoticeEnum.BOUGHT_NOVA);
        game.Frame();
        Assert.False(Home.promotionsBtn.Node.Active);
        Assert.True(CanBeHit(Home.promotionGizmoBtn));
        Assert.False(Home.Lbtns.Get<HomeBtnListUI>()!.Toggle.Live);

        ComeHomeAgain();
        // Coming home sets the page up anew, and that must not bring the fold back.
        Assert.False(Home.Lbtns.Get<HomeBtnListUI>()!.Toggle.Interactable);
    }

    [Theory]
    [InlineData(6, true)]
    [InlineData(7, false)]
    public void TeaLeavesAfterItsSeventhDay(int taken, bool shown)
    {
        Arrive();
        Change(() =>
        {
            // Nine login days reach past the seventh, so only the number of taken days decides:
            // six leave one to claim, seven leave none.
            CoreDataModule.Instance.Set(DataModule.Key_LoginDays, 9);
            foreach (int day in CheckinData.GetKeys().Take(taken)) CoreDataModule.Instance.Set(DataModule.Key_CheckinN + day, 1);
        });
        ComeHomeAgain();
        Assert.Equal(shown, Home.checkinbtn.Node.Active);
    }

    [Theory]
    [InlineData("task done", true)]
    [InlineData("two claimed", false)]
    [InlineData("three claimed fill a chest", true)]
    [InlineData("achievement reached", true)]
    [InlineData("achievement beyond its last stage", false)]
    [InlineData("points reached", true)]
    public void TheListLightsUpForWhatCanBeClaimed(string state, bool lit)
    {
        Arrive();
        // The dot must start dark, or a lit one would prove nothing about the change below.
        Assert.False(Home.DailyDot.Enabled);
        // The default arm serves "points reached", so a new state needs an arm of its own above
        // it. The value 999 is far beyond the 10 that suffices at level 1, so only the stage keeps
        // that dot dark.
        Change(state switch
        {
            "task done" => () => DataModule.SetDailyTaskData(1, new() { ID = 1, Value = 1 }),
            "two claimed" => () => Claim(2),
            "three claimed fill a chest" => () => Claim(3),
            "achievement reached" => () => DataModule.SetTaskAchievementTaskData(1, new() { ID = 1, AchieveLevel = 1, Value = 10 }),
            "achievement beyond its last stage" => () => DataModule.SetTaskAchievementTaskData(1, new() { ID = 1, AchieveLevel = 13, Value = 999 }),
            _ => ReachPoints,
        });
        NoticeTool.Broadcast(NoticeEnum.UPDATE_DAILYRED);
        Assert.Equal(lit, Home.DailyDot.Enabled);

        static void ReachPoints()
        {
            DataModule.SetAchievementInfo(1, new() { ID = 1 });
            DataModule.Achieve = 10;
        }

        static void Claim(int tasks)
        {
            DataModule.SetDailyTaskData(31, new() { ID = 31 });
            // Tasks marked this way have nothing left to claim themselves: two leave the dot dark,
            // and the third lights it through the chest.
            for (int id = 1; id <= tasks; id++) DataModule.SetDailyTaskData(id, new() { ID = id, Value = 99, isDnoe = true });
        }
    }

    [Fact]
    public void TapsBetweenTheButtonsReachTheWorld()
    {
        Arrive();
        var machine = GameController.Instance.MachineObj!.GetBelow<Machine>()!.button.Node;
        Assert.Same(machine, game.Stage.Pointer.Hit(game.Middle(machine))?.Node);
    }

    [Theory]
    [InlineData(360, 900)]
    [InlineData(400, 900)]
    [InlineData(540, 960)]
    public void NothingLiesOverAHerosLevelArrow(int width, int height)
    {
        // A distance of 20 on a screen 1080 wide, scaled with the width: at 360 it is about 6.7.
        const float Reach = 20 / 1080f;
        game.Stage.Resize(new(width, height));
        Arrive();
        // The battery gift appears only after a while and could cover an arrow, so the test waits
        // for it.
        game.RunUntil(() => Home.Node.GetBelow<BatteryGift>()!.button.Node.Active, 40);

        var arrows = game.Stage.Scene.AllBelow<FakeCreatureUI>().Select(hero => hero.UpgradeBtn.Node).ToArray();

        // Without this count the loop would pass on an empty array.
        Assert.Equal(4, arrows.Length);
        foreach (var arrow in arrows)
            foreach (var edge in (Vector2[])[new(0, 1), new(1, 0), new(0, -1), new(-1, 0)])
                Assert.Same(arrow, game.Stage.Pointer.Hit(game.Middle(arrow) + edge * Reach * width)?.Node);
    }

    [Fact]
    public void AQuietFrameAllocatesNothing()
    {
        Arrive(21);
        game.Run(4);
        // After sorting, the value at index 200 of 300 must be zero, so at least 201 frames
        // allocated nothing and up to 99 may be busy.
        var bytes = new long[300];
        for (int i = 0; i < bytes.Length; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            game.Frame();
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // The machine makes gold and its labels change now and then; those frames are not quiet.
        Assert.Equal(0, bytes.Order().ElementAt(bytes.Length * 2 / 3));
    }

    bool CanBeHit(Button button) => game.Stage.Pointer.Hit(game.Middle(button.Node))?.Node == button.Node;
}
