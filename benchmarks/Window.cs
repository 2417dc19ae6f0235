/*
 * Measures what trees of nodes cost: a crowded window that stands still, scrolls and fades, and
 * small trees that are built, copied and destroyed. Busiest takes its steady figures first,
 * because scrolling and fading then change the same window for good. Card makes the nodes for both
 * benchmarks, and also for Cells, which supplies the list and takes back the cells it no longer
 * shows.
 */
namespace Benchmarks;

/// <summary>The busiest window: 300 widgets and 200 texts that can all be seen, and a scrolling list of 500 cells.</summary>
public static class Window
{
    const int Cards = 100, Entries = 500;

    [Bench("window")]
    public static IEnumerable<Reading> Busiest()
    {
        using var game = Game.Empty();
        var stage = game.Stage;
        var icon = stage.Assets.Sprite("Icons/gold");
        var list = new RecyclingList { Columns = 8, Source = new Cells(icon) }.On(At.Bottom(560));
        var window = new Group().On(At.Fill(), new Plate(), list,
            new Grid { Cell = new(92, 116), Padding = 8 }.On([At.Top(1340), .. Enumerable.Range(0, Cards).Select(i => Card(icon, $"{i * 37}"))]));
        _ = new Node("canvas", new Canvas(), window) { Parent = stage.Scene };
        list.Build(Entries);
        using var driver = new Driver(game);
        stage.Pointer.Move(stage.Size * new Vector2(0.5f, 0.99f));

        // The frame and its drawing are measured apart, so that each has its own budget; their
        // allocations are added up again below.
        var frame = Reading.Measure(game.Frame);
        var drawing = driver.Measure();
        yield return new("a frame without drawing", frame.Milliseconds, "ms", 1);
        yield return driver.Time("drawing up to the driver", drawing.Milliseconds, 3);
        yield return driver.Garbage("allocated in a steady frame", frame.Bytes + drawing.Bytes);

        var scrolling = driver.Measure(with: () =>
        {
            // Moves on by 40 in each frame and wraps at the end of the range, so the list keeps
            // flying however many frames are measured.
            list.Offset = (list.Offset + 40) % list.Range;
            game.Frame();
        });
        yield return driver.Time("a whole frame while its list flies", scrolling.Milliseconds, 3);

        window.Alpha = 0.5f;
        // No game frame runs in this measurement, so the figures are those of drawing alone.
        var fading = driver.Measure();
        yield return driver.Time("drawing while it fades", fading.Milliseconds, 1);
        yield return driver.Garbage("allocated while it fades", fading.Bytes);
    }

    [Bench("trees")]
    public static IEnumerable<Reading> Trees()
    {
        using var game = Game.Empty();
        var icon = game.Stage.Assets.Sprite("Icons/gold");
        var canvas = new Node("canvas", new Canvas()) { Parent = game.Stage.Scene };
        var row = Card(icon, "1");
        row.Parent = canvas;

        // One window and four cards of five nodes make the 21. Destroying them inside the measured
        // call leaves the canvas as it was, so later rounds do not meet a growing tree.
        var built = Reading.Measure(() => new Node("window", At.Fill(), Card(icon, "1"),
            Card(icon, "2"), Card(icon, "3"), Card(icon, "4"))
        { Parent = canvas }.DestroyNow());
        yield return new("21 nodes built, shown and destroyed", built.Milliseconds, "ms", 0.2);
        yield return new("5 nodes copied and destroyed", Reading.Measure(() => row.Copy().DestroyNow()).Milliseconds, "ms", 0.05);
    }

    /// <summary>
    /// Makes five nodes: the card, its icon, the round fill, the amount on that and the level. With
    /// plate, icon and fill as widgets, 100 cards give the 300 widgets and 200 texts of the window.
    /// </summary>
    static Node Card(Sprite icon, string amount) => new("card", At.Centre(112, 116), new Button(), new Plate { Lacquer = Lacquer.Sky },
        new Image { Sprite = icon, Color = Lacquer.Sun.Light }.On(At.Fill(14)),
        new RoundFill { Color = Lacquer.Ink.Fade(0.6f), Radius = 14 }.On(At.Bottom(30, 12, 6), new Text { Value = amount, Size = 26 }.On(At.Fill())),
        new Text { Value = "Lv 12", Size = 26, Lettering = Lettering.Edged }.On(At.Top(32)));

    sealed class Cells(Sprite icon) : ICells
    {
        readonly Stack<Node> spare = [];

        /// <summary>
        /// Takes a returned cell before building a new one, so scrolling need not build a card for
        /// each entry. The index is not needed here, since Fill writes the number.
        /// </summary>
        public Node GetCell(int index) => spare.TryPop(out var cell) ? cell : Card(icon, "");

        public void Fill(Node cell, int index) => cell.GetBelow<Text>()!.Value = $"{index}";

        public void Return(Node cell)
        {
            // Taken out of the tree first, so that a spare cell is not drawn while it waits on the
            // stack.
            cell.Parent = null;
            spare.Push(cell);
        }
    }
}
