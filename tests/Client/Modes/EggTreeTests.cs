/*
 * Feeds eggs to the roots of the tree and follows success, failure, retry and refusal up to the
 * saved result. Feed plants the terms of the first row, supplies the eggs and taps through to the
 * window of the roll, from which each test goes on. The outcome is read through State, which looks
 * at DataModule afresh and so also holds after a reopening.
 */
namespace Client.Tests;

public sealed class EggTreeTests : IDisposable
{
    /// <summary>
    /// No number of eggs reaches Hopeless, so a roll that needs it is sure to fail, while a need of
    /// Eggs is met exactly.
    /// </summary>
    const int Roots = ConfigInGame.StartTree1ID, Eggs = 10, Bonus = 3, Hopeless = int.MaxValue;

    Game game = Game.Home("level80");

    static (int Row, int Eggs, int Bin) State => (DataModule.treeData[Roots], DataModule.Egg, DataModule.CollectEgg);

    public void Dispose() => game.Dispose();

    [Fact]
    public void ASuccessKeepsTheEggsAndAddsItsBonusEvenIfTheGameIsClosedWhileTheEggWobbles()
    {
        Feed(need: Eggs);
        // Closes the game while the roll is still showing, so the outcome must not depend on the
        // window being finished.
        game = game.Reopen();

        Assert.Equal((Roots + 1, Eggs + Bonus, 0), State);
    }

    [Fact]
    public void AFailureFillsTheBinAndAPlayEmptiesIt()
    {
        Tap(Feed(need: Hopeless).closebtn);
        Assert.Equal((Roots, 0, Eggs), State);
        Tap(game.Window<TreeUpGradeFailedFrame>().backbtn);
        Tap(game.Window<TreeUpGradeFrame>().getallbtn);
        Tap(game.Window<CollectFrame>().okbtn);
        game.RunUntil(() => DataModule.AdNum == 1);
        game.Settle();
        game = game.Reopen();

        // The play gives back the ten eggs from the bin and two more, which makes twelve.
        Assert.Equal((Roots, Eggs + 2, 0), State);
    }

    [Fact]
    public void ARetryRollsWithTwoMoreEggs()
    {
        Tap(Feed(need: Hopeless).closebtn);
        // The need is lowered only after the failure, to twelve: the ten lost eggs and the two
        // extra ones just meet it.
        Planted.Row(TreeData.Get(Roots), row => row.NeedEgg = Eggs + 2);
        Tap(game.Window<TreeUpGradeFailedFrame>().upgradebtn);
        game.RunUntil(() => DataModule.AdNum == 1);
        game.Run(2);
        var roll = game.Window<TreeUpGradingFrame>();
        Assert.Equal("12/12", roll.setegg.Value);
        Tap(roll.closebtn);
        var grown = game.Window<TreeUpGradeSuccessFrame>();
        Assert.Equal(grown.tolv.Value, grown.row.lv.Value);
        Tap(grown.backbtn);

        Assert.NotNull(game.Window<GetItemsFrame>());
        Assert.Equal((Roots + 1, Eggs + 2 + Bonus, 0), State);
    }

    [Theory]
    [InlineData(Eggs + 1, false)]
    [InlineData(-1, false)]
    [InlineData(Eggs, true)]
    public void TheActionRefusesEggsThatAreNotThereAndAFullyGrownBranch(int eggs, bool top)
    {
        Some.Items(ItemTools.ID_Egg, Eggs);
        if (top) Grow();
        // Taken after Grow, so that in the last case the top row itself has to stay as it was.
        var before = State;

        TreeActions.Feed(Roots, eggs);
        game.Settle();

        Assert.Equal(before, State);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void GrownRootsStrengthenEveryBlowExceptInTheArena(bool arena)
    {
        float bare = Strength();
        // Leaves the first fight, so that the second measurement starts from home again, now with
        // grown roots.
        game = game.Reopen();
        Grow();

        // Outside the arena the gain must exceed seven percent. In the arena it must not.
        Assert.Equal(!arena, Strength() > bare * 1.07f);

        float Strength()
        {
            Some.Team(Some.Hero(level: 150, star: 6));
            if (arena) game.SetOut(Outing.ToArena);
            else game.StartFight();
            var hero = Fights.Standing(CreatureType.partner)[0];
            // Joins the flat attack with its percentage bonus, so growth counts whichever of the
            // two it raises.
            return hero.GetFightValue(FType.ATK) * (1 + hero.GetFightValue(FType.ATK_UP_P));
        }
    }

    static void Grow() => Some.Change(() => DataModule.treeData[Roots] = TreeData.All.First(TreeModule.IsTop).TreeID);

    TreeUpGradingFrame Feed(int need)
    {
        Planted.Row(TreeData.Get(Roots), row =>
        {
            row.NeedEgg = need;
            row.AddEgg = Bonus;
        });
        Some.Items(ItemTools.ID_Egg, Eggs);
        Tap(game.Page<HomeUI>().treeBtn);
        Tap(game.Page<TreeFrame>().upgradebtns[0]);
        Tap(game.Window<TreeUpGradeFrame>().upgradebtn);
        return game.Window<TreeUpGradingFrame>();
    }

    void Tap(Component key)
    {
        game.Tap(key);
        // Gives the next window time to open before it is looked up.
        game.Run(0.8f);
    }
}
