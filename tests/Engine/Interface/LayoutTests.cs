/*
 * Checks where areas, stacks, grids and fitted texts put their nodes on a screen of 400 by 400.
 * Box turns a node into left, top, width and height with y downwards. Areas answer at once after a
 * change, while Stack, Grid and TextFit are given a frame before their result is read.
 */
namespace Engine.Tests;

public class LayoutTests : WidgetTest
{
    /// <summary>
    /// Distances count from the named edge. Top(50, 10, 5) is 50 high, 10 below the top and 5 in
    /// from both sides, so 390 wide; BottomRight starts at 400 - 10 - 60 = 330 and 400 - 20 - 40 =
    /// 340.
    /// </summary>
    [Fact]
    public void TheWordsPutWidgetsWhereTheySay()
    {
        (Area, (float, float, float, float))[] cases =
        [
            (At.Inset(10, 20, 30, 40), (10, 20, 360, 340)),
            (At.Top(50, 10, 5), (5, 10, 390, 50)),
            (At.Bottom(50, 10, 5), (5, 340, 390, 50)),
            (At.Left(50, 10, 5), (10, 5, 50, 390)),
            (At.Right(50, 10, 5), (340, 5, 50, 390)),
            (At.TopLeft(60, 40, 10, 20), (10, 20, 60, 40)),
            (At.TopRight(60, 40, 10, 20), (330, 20, 60, 40)),
            (At.BottomLeft(60, 40, 10, 20), (10, 340, 60, 40)),
            (At.BottomRight(60, 40, 10, 20), (330, 340, 60, 40)),
        ];
        var canvas = Show();
        foreach (var (area, box) in cases) Assert.Equal(box, Box(new Node("widget", area) { Parent = canvas.Node }));
    }

    [Fact]
    public void ChildrenFollowTheirParentAndTheScreenInTheSameCall()
    {
        var child = new Node("child", At.Fill(10));
        var window = new Node("window", At.Centre(100, 100), child);
        // With Match at 0 the width decides the scale. At 200 by 400 pixels the canvas stays 400
        // wide at scale 0.5 and becomes 800 high, which leaves the child 380 by 780.
        Show(window).Match = 0;
        Assert.Equal(80, child.Area!.Width);

        window.Area!.Stretch();
        Assert.Equal(new(380), child.Area.Size);
        Game.Stage.Resize(new(200, 400));
        Assert.Equal(new(380, 780), child.Area.Size);
        Assert.Equal(new(100, 200, 0), child.WorldPosition);
    }

    /// <summary>
    /// Two rows of 50 and a gap of 5 take 105. Aligned to the end they start at 400 - 10 - 105 =
    /// 285, in the middle at 10 + (380 - 105) / 2 = 147.5. An inactive child takes no room, one
    /// scaled to zero still does.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 10, 10, 65)]
    [InlineData(false, 1, 10, 285, 340)]
    [InlineData(true, 0.5f, 147.5f, 10, 202.5f)]
    public void AStackSkipsHiddenChildrenAndAlignsTheRest(bool across, float align, float left, float top, float next)
    {
        Node[] rows = [new("a", At.Centre(50, 50)), new("hidden", At.Centre(50, 50)) { Active = false }, new("b", At.Centre(50, 50)) { Scale = default }];
        Show(new Stack { Across = across, Gap = 5, Padding = 10, Align = align, CrossAlign = 0 }.On([At.Fill(), .. rows]));
        Game.Frame();

        Assert.Equal((left, top, 50, 50), Box(rows[0]));
        Assert.Equal(across ? (next, top, 50, 50) : (left, next, 50, 50), Box(rows[2]));
    }

    [Fact]
    public void AFittedTextThatGrowsPushesItsNeighbourOn()
    {
        var text = new Text { Value = "one", Wrap = true }.On(At.Top(0), new TextFit());
        var after = new Node("after", At.Top(20));
        Show(new Stack { Gap = 0 }.On(At.Fill(), text, after));
        Game.Frame();
        // Without a gap the neighbour's top equals the height of the text, here that of one line.
        float line = Box(after).Item2;
        Assert.True(line >= text.Size);

        text.Value = "one\ntwo\nthree";
        Game.Frame();
        Assert.Equal(3 * line, Box(after).Item2, 0.5f);
    }

    [Fact]
    public void NestedFitsSettleInOneFrameAndASwitchedOffGridLeavesItsCells()
    {
        var grid = new Grid { Cell = new(100, 40), Gap = new(20, 10), Padding = new(Left: 30), Fits = true }.On(At.Top(0));
        var after = new Node("after", At.Top(20));
        var stack = new Stack { Gap = 0, Fits = true }.On(At.Top(0), grid, after);
        Show(stack);
        // Of 400 less the padding of 30, three columns of 100 with gaps of 20 fit. Four cells make
        // two rows, 40 + 10 + 40 = 90 high, and the row of 20 below brings the stack to 110.
        for (int i = 0; i < 4; i++) new Node("cell", new Area()).Parent = grid.Node;
        Game.Frame();

        Assert.Equal((270, 0, 100, 40), Box(grid.Node.Children[2]));
        Assert.Equal((0, 90, 400, 20), Box(after));
        Assert.Equal(110, stack.Node.Area!.Height);

        grid.Enabled = false;
        // The destroyed child leaves the list at once, so index 2 is now the former fourth cell.
        // It must keep its place in the second row; a working grid would move it up to (270, 0).
        grid.Node.Children[0].Destroy();
        Game.Frame();
        Assert.Equal((30, 50, 100, 40), Box(grid.Node.Children[2]));
    }
}
