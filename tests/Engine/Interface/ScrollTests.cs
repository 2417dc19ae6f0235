/*
 * Tests scroll views by drag, wheel and code, and lists that recycle their cells. The class is
 * itself the source of cells: the list takes them through GetCell, has them written by Fill and
 * hands them back through Return, while shown, spare and made record this traffic. Page builds a
 * plain view and List a recycling one, both as large as the screen.
 */
namespace Engine.Tests;

public class ScrollTests : WidgetTest, ICells
{
    /// <summary>
    /// The index last written into each cell in use. A cell leaves it on Return, so it never speaks
    /// for spare ones.
    /// </summary>
    readonly Dictionary<Node, int> shown = [];
    readonly Stack<Node> spare = [];
    int made;

    [Fact]
    public void ADragThatBeginsOnAButtonScrollsCoastsAndDoesNotClick()
    {
        var scroll = Page(3000, Key("key", At.Top(3000)));
        Game.Drag(new Vector2(200, 50), new(0, 300));
        Assert.Equal(["key down", "key up"], News());
        // The offset may fall a little short of the 300 dragged, or go slightly past it.
        Assert.InRange(scroll.Offset, 270, 310);

        Game.Run(0.3f);
        float caught = scroll.Offset;
        Assert.True(caught > 450);
        // The press catches the coasting view where it is. Two pixels are too few for a drag, so
        // the offset stays exactly the same and the button gets its click.
        Game.Drag(Middle, new(0, 2), 0.5f);
        Assert.Equal(caught, scroll.Offset);
        Assert.Contains("key click", News());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASoftEndGivesWayAndComesBackEvenWhileTheGameIsPaused(bool soft)
    {
        var scroll = Page(1000);
        scroll.Soft = soft;
        Game.Stage.Clock.Scale = 0;
        // Pulls the content down at its top end, so a soft view goes below 0 by a part of the 300
        // and a hard one not at all.
        Game.Drag(new Vector2(200, 350), new(0, -300));
        Assert.InRange(scroll.Offset, soft ? -150 : 0, soft ? -50 : 0);
        Game.Run(1);
        Assert.Equal(0, scroll.Offset, 0.02f);
    }

    [Fact]
    public void NotchesAddUpAndThePositionIsClampedToContentThatJustGrew()
    {
        // The content has height 0 until its stack fits the row of 1400, yet no frame runs before
        // the position is set. Position 0 is the bottom: 1400 - 400 = 1000.
        var scroll = Page(0, new Stack { Fits = true }, new Node("row", At.Top(1400)));
        scroll.Position = -0.5f;
        Assert.Equal(1000, scroll.Offset, 0.02f);

        scroll.Position = 1.2f;
        float told = -1;
        scroll.Moved += position => told = position;
        Pointer.Move(Middle);
        // Position 1.2 was clamped to 1. Two notches make an offset of 360 out of 1000, hence
        // 0.64; had one been lost, it would be 0.82.
        Pointer.Wheel(new(0, -1));
        Pointer.Wheel(new(0, -1));
        Game.Run(0.5f);
        Assert.Equal(0.64f, told, 0.001f);
    }

    [Theory]
    [InlineData(-150, 10, true)]
    [InlineData(-10, 150, false)]
    public void OfTwoNestedViewsTheOneThatRunsTheDragsWayTakesIt(float x, float y, bool inner)
    {
        var content = new Node("content", At.Left(1000));
        var strip = new Scroll { Across = true, Content = content.Area }.On(At.Top(300), content);
        var page = Page(1000, strip);
        Game.Drag(Middle, new(x, y));
        Assert.Equal((inner, !inner), (strip.Offset > 100, page.Offset > 100));
        Assert.Equal(0, inner ? page.Offset : strip.Offset);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AListFillsWhatCanBeSeenAtOnceAndReusesItsCellsInBothDirections(bool earlierOnTop)
    {
        var list = List(500, earlierOnTop);
        Assert.Equal(Enumerable.Range(0, 15), Shown(list));

        // With three columns 301 is row 100, column 1. The row is 3 * 90 + 2 * 10 = 290 wide and
        // starts at 55, so column 1 starts at 155.
        list.ScrollTo(301, 0.2f);
        Game.Run(0.2f);
        Assert.Equal((155, 0, 90, 90), Box(shown.Single(cell => cell.Value == 301).Key));
        Game.Drag(new Vector2(200, 50), new(0, -40));
        // Must place the list exactly, even straight after a drag. 290 is in row 96, and the cells
        // held are rows 95 to 100, that is 285 to 302.
        list.ScrollTo(290);
        Assert.Equal(Enumerable.Range(285, 18), Shown(list));
        Assert.Equal((255, 0, 90, 90), Box(shown.Single(cell => cell.Value == 290).Key));
        // Some hundred rows have passed, but no more than seven rows of cells may ever have been
        // made.
        Assert.InRange(made, 15, 21);
    }

    /// <summary>
    /// 100 entries make 34 rows, 3390 high, so the offset is held at 2990 and the first row is 29,
    /// index 87.
    /// </summary>
    [Theory]
    [InlineData(500, 297, 18)]
    [InlineData(100, 87, 13)]
    [InlineData(2, 0, 2)]
    [InlineData(0, 0, 0)]
    public void ARefreshKeepsThePlaceAsFarAsTheNewCountAllows(int count, int first, int cells)
    {
        var list = List(500);
        list.ScrollTo(300);
        // Spoils each record, so that a cell which Refresh does not fill again shows up as -1.
        foreach (var cell in list.Cells) shown[cell] = -1;
        list.Refresh(count);
        Assert.Equal(Enumerable.Range(first, cells), Shown(list));
    }

    Node ICells.GetCell(int index) => spare.TryPop(out var cell) ? cell : new($"cell {made++}", At.Centre(90, 90), new Image());

    void ICells.Fill(Node cell, int index) => shown[cell] = index;

    void ICells.Return(Node cell)
    {
        // Fails if the list returns a cell twice, or one that was never filled.
        Assert.True(shown.Remove(cell));
        cell.Parent = null;
        spare.Push(cell);
    }

    /// <summary>From the lowest to the topmost, or the other way round where the earlier ones lie on top.</summary>
    IEnumerable<int> Shown(RecyclingList list)
    {
        // The lookup throws for a child without a record, so a stray cell in the content is
        // noticed too.
        var entries = list.Content!.Node.Children.Select(cell => shown[cell]);
        return list.EarlierOnTop ? entries.Reverse() : entries;
    }

    RecyclingList List(int count, bool earlierOnTop = false)
    {
        var list = new RecyclingList { Source = this, Columns = 3, Gap = new(10), EarlierOnTop = earlierOnTop }.On(At.Fill());
        Show(list);
        list.Build(count);
        return list;
    }

    /// <summary>
    /// The content goes into the node with the given height, so it may hold components such as a
    /// Stack as well as child nodes.
    /// </summary>
    Scroll Page(float height, params ReadOnlySpan<Thing?> content)
    {
        var page = new Node("content", [At.Top(height), .. content]);
        var scroll = new Scroll { Content = page.Area }.On(At.Fill(), page);
        Show(scroll);
        return scroll;
    }
}
