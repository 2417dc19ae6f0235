/*
 * Checks the strip of level cells above the home page: which levels it lists, where it rolls, what
 * is ticked, and what a tap or drag does. Arrive opens the home page at a given level, and Change
 * then moves the player on while the page stays open. Cells are looked up anew at each read, so a
 * saved array shows whether they were kept or replaced.
 */
namespace Client.Tests;

public sealed class ChapterStripTests : HomeTest
{
    static HomeUITop Strip => Home.Chapter;
    static HomeUITopItem[] Cells => [.. Strip.content.AllBelow<HomeUITopItem>()];

    [Fact]
    public void ALevelWithoutADropShowsNoReward()
    {
        Arrive(11);
        var level = FloorFightData.Get(12);
        var drop = level.BreakDropID;
        level.BreakDropID = 0;
        // Level data is a shared table, so the finally block restores the drop even if the update
        // throws.
        try { Cells.First().UpdateUI(12, passed: false, tag: false); }
        finally { level.BreakDropID = drop; }

        Assert.Null(Cells.First().icon.Sprite);
    }

    [Theory]
    [InlineData(11, 11, 25, 0)]
    [InlineData(18, 11, 25, 4)]
    [InlineData(25, 11, 25, 7)]
    [InlineData(10, 1, 10, 7)]
    [InlineData(360, 321, 360, 7)]
    public void TheLevelRollsAsNearToTheFifthPlaceAsTheChapterAllows(int level, int first, int last, int place)
    {
        // Places count from 0. Level 18 is the eighth of 11 to 25 and rolls back to place 4, the
        // fifth. Level 11 has nothing before it and stays at 0, while the last level of a chapter
        // stops at place 7, where the strip ends.
        Arrive(level);
        var here = Assert.Single(Cells, cell => cell.tagobj.Active);

        Assert.Equal(Enumerable.Range(first, last - first + 1), Cells.Select(cell => cell.indexlv));
        Assert.Equal(level, here.indexlv);
        var view = Strip.scroll.Node;
        // The distance runs from the view's left edge to the cell's middle, so place 4 means 4.5
        // cell widths.
        Assert.Equal((place + 0.5f) * HomeUITopItem.Width, view.ToLocal(game.Middle(here.Node)).X - view.Area!.Corner.X, 0.5f);
    }

    [Fact]
    public void AtTheLastLevelTheSignToTheNextCountryIsNotCut()
    {
        Arrive(10);
        var (view, sign) = (Strip.scroll.Node, Strip.content.Children[^1]);

        float edge = view.Area!.Corner.X + view.Area.Width;
        foreach (var part in sign.Children)
        {
            var (middle, half) = (view.ToLocal(game.Middle(part)).X, part.Area!.Width / 2);
            // A part may lie wholly inside or wholly outside the right edge, with 1 to spare, but
            // not across it.
            Assert.False(middle - half < edge - 1 && middle + half > edge + 1, $"{part.Name} is cut");
        }
    }

    [Fact]
    public void AWonLevelKeepsTheCellsAndANewChapterReplacesThem()
    {
        Arrive(9);
        var before = Cells;
        Change(() => DataModule.MainLv = 10);
        Assert.Equal(before, Cells);
        // Index 8 is level 9, now ticked, and index 9 is level 10, now the current one.
        Assert.True(before[8].state1[0].Active && before[9].tagobj.Active);

        Change(() => DataModule.MainLv = 11);
        Assert.DoesNotContain(before, cell => cell.Exists());
        // Sixteen children are the fifteen cells of levels 11 to 25 and the sign at the end.
        Assert.Equal(("Lantern Ruins", "Level 11", 16, 0), (Strip.chaptername.Value, Home.Level.Value, Strip.content.Children.Count, (int)Strip.scroll.Offset));
    }

    [Fact]
    public void OnlyALevelThatIsNotWonShowsItsReward()
    {
        Build(FrameEnum.ItemFrame);
        Arrive(6);
        // Index 4 is level 5, already won at level 6; index 9 is level 10, still ahead.
        Tap(Cells[4]);
        Assert.Empty(opened);

        Tap(Cells[9]);
        Assert.Equal(HomeUITopItemRewardState.DIAMOND, Cells[9].rewardState);
        Assert.Equal([$"ItemFrame {ItemTools.GetDrops(FloorFightData.Get(10).BreakDropID)[^1].ID} False False"], opened);
    }

    [Fact]
    public void TheLastLevelGetsItsTickAndTheHouseSaysWhetherTheBandIsHome()
    {
        Arrive(360);
        Assert.Equal((true, false), (Cells[^1].tagobj.Active, Cells[^1].state1[0].Active));
        Assert.StartsWith("Win level 360", AskTheHouse());

        // No level follows 360, so winning it can't raise the level; this flag alone turns the
        // mark into a tick.
        Change(() => DataModule.RoadWon = true);

        Assert.Equal((false, true), (Cells[^1].tagobj.Active, Cells[^1].state1[0].Active));
        Assert.StartsWith("All 360 levels are won", AskTheHouse());

        string AskTheHouse()
        {
            Tap(Strip.Glimpse);
            var tip = Manager.Listed.OfType<TipsFrame>().Single();
            string said = tip.text.Value;
            // Closing the tip matters, because Single would fail on the second call if the first
            // were still listed.
            Tap(tip.Cross);
            return said;
        }
    }

    [Fact]
    public void ADragScrollsAndOpensNothing()
    {
        Arrive(11);
        // The drag starts on a cell, so it must count as scrolling and not as a tap on that cell.
        game.Drag(Cells[6].Node, new(-300, 0));
        game.Run(1);
        Assert.True(Strip.scroll.Offset > 200);
        Assert.Empty(game.Said);
    }
}
