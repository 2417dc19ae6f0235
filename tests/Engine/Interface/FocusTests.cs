/*
 * Tests the keyboard focus: where Tab goes, what Enter and Space press, and how the ring is drawn.
 * Widgets are laid out with Show, keys are pressed through the stage's keyboard, and News tells
 * which key went down, up and was clicked. The class is itself the source of cells for the list
 * that Tab walks through.
 */
namespace Engine.Tests;

public class FocusTests : WidgetTest, ICells
{
    Keyboard Keys => Game.Stage.Keyboard;

    [Theory]
    [InlineData(1, false, "first")]
    [InlineData(2, false, "last")]
    [InlineData(3, false, "first")]
    [InlineData(1, true, "last")]
    public void TabGoesRoundWhatAClickCouldReach(int tabs, bool shift, string reached)
    {
        // Four of the six keys must be passed over: one covered by the backdrop, the backdrop,
        // which shows no state, the grey one and the one outside. That leaves two, so a third Tab
        // is back at the first, and Shift starts from the last.
        var backdrop = Key("backdrop", At.Fill());
        var grey = Key("grey", At.Centre(50, 50, -60));
        backdrop.ShowsState = false;
        grey.Interactable = false;
        Show(Key("covered", At.Centre(50, 50, 0, 150)), backdrop, Key("first", At.Centre(50, 50, -120)), grey,
            Key("outside", At.Centre(50, 50, 300)), Key("last", At.Centre(50, 50, 120)));

        for (int i = 0; i < tabs; i++) Keys.Press(Engine.Key.Tab, shift);
        Keys.Press(Engine.Key.Enter);

        Assert.Equal([$"{reached} down", $"{reached} up", $"{reached} click"], News());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TabWalksThroughAListFromItsFirstCell(bool earlierOnTop)
    {
        // Which cell is drawn on top must not change the order of the walk.
        var list = new RecyclingList { Source = this, Columns = 2, EarlierOnTop = earlierOnTop }.On(At.Fill());
        Show(list);
        list.Build(4);

        // Left before right within a cell, and the cells in their order, whatever lies on top.
        foreach (var key in list.Cells.SelectMany(cell => cell.Children))
        {
            Keys.Press(Engine.Key.Tab);
            Assert.Same(key, Keys.Focus!.Node);
        }
    }

    [Theory]
    [InlineData("nothing", true)]
    [InlineData("covered", false)]
    [InlineData("clicked", false)]
    public void SpacePressesOnlyWhatStillHasTheFocusAndLiesOpen(string meanwhile, bool presses)
    {
        Show(Key("key", At.Centre(50, 50)));
        Keys.Press(Engine.Key.Tab);
        // The shade leaves the focus on the key but lies over it, so Space must not press what a
        // click could not reach.
        if (meanwhile == "covered") Show(Key("shade", At.Fill()));
        if (meanwhile == "clicked") TapAt(200, 200);
        // Empties the news, since the tap elsewhere may have left some.
        News();

        Keys.Press(Engine.Key.Space);

        Assert.Equal(presses ? ["key down", "key up", "key click"] : [], News());
    }

    [Fact]
    public void TheRingShowsAlsoInAGroupThatIsDrawnFromItsPicture()
    {
        // An alpha below 1 has the group drawn from a picture of itself, which must not hide the
        // ring that comes later.
        Show(new Group { Alpha = 0.9f }.On(At.Fill(), Key("key", At.Centre(100, 100), new RoundFill())));
        byte[] plain = Game.Picture();

        Keys.Press(Engine.Key.Tab);
        Assert.NotEqual(plain, Game.Picture());
        TapAt(200, 200);
        Game.Frame();
        // The tap on an empty spot takes the focus away, and the ring has to vanish without a
        // trace.
        Assert.Equal(plain, Game.Picture());
    }

    Node ICells.GetCell(int index) => new("cell", At.Centre(90, 90), Key("left", At.Left(40)).Node, Key("right", At.Right(40)).Node);

    /// <summary>
    /// Cells look the same at every index, so there is nothing to fill in.
    /// </summary>
    void ICells.Fill(Node cell, int index) { }

    void ICells.Return(Node cell) => cell.Destroy();
}
