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
        var icon = stage.Assets.Sprite("Icons/gold")!;
        var list = new RecyclingList { Columns = 8, Source = new Cells(icon) }.On(At.Bottom(560));
        var window = new Group().On(At.Fill(), new Plate(), list,
            new Grid { Cell = new(92, 116), Padding = 8 }.On([At.Top(1340), .. Enumerable.Range(0, Cards).Select(i => Card(icon, $"{i * 37}"))]));
        _ = new Node("canvas", new Canvas(), window) { Parent = stage.Scene };
        list.Build(Entries);
        stage.Pointer.Move(new(540, 1900));

        var (frame, drawing) = (Reading.Measure(game.Frame), Driver.Measure(stage));
        yield return new("a frame without drawing", frame.Milliseconds, "ms", 1);
        yield return new("drawing up to the driver", drawing.Milliseconds, "ms", 3);
        yield return new("allocated in a steady frame", frame.Bytes + drawing.Bytes, "bytes", 0);

        using var canvas = new SkiaSharp.SKNoDrawCanvas((int)stage.Size.X, (int)stage.Size.Y);
        var scrolling = Reading.Measure(() =>
        {
            list.Offset = (list.Offset + 40) % list.Range;
            game.Frame();
            stage.Draw(canvas);
        });
        yield return new("a whole frame while its list flies", scrolling.Milliseconds, "ms", 3);

        window.Alpha = 0.5f;
        var fading = Driver.Measure(stage);
        yield return new("drawing while it fades", fading.Milliseconds, "ms", 1);
        yield return new("allocated while it fades", fading.Bytes, "bytes", 0);
    }

    static Node Card(Sprite icon, string amount) => new("card", At.Centre(112, 116), new Button(), new Plate { Lacquer = Lacquer.Sky },
        new Image { Sprite = icon, Color = Lacquer.Sun.Light }.On(At.Fill(14)),
        new RoundFill { Color = Lacquer.Ink.Fade(0.6f), Radius = 14 }.On(At.Bottom(30, 12, 6), new Text { Value = amount, Size = 26 }.On(At.Fill())),
        new Text { Value = "Lv 12", Size = 26, Lettering = Lettering.Edged }.On(At.Top(32)));

    sealed class Cells(Sprite icon) : ICells
    {
        readonly Stack<Node> spare = [];

        public Node GetCell(int index) => spare.TryPop(out var cell) ? cell : Card(icon, "");

        public void Fill(Node cell, int index) => cell.GetBelow<Text>()!.Value = $"{index}";

        public void Return(Node cell)
        {
            cell.Parent = null;
            spare.Push(cell);
        }
    }
}
