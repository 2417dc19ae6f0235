namespace ZovFramework;

// What the player chooses, drags, types and scrolls with.
public static partial class Skin
{
    /// <summary>Tabs of one width, side by side; the first is chosen.</summary>
    public static Tabs Tabs(Area at, params string[] keys)
    {
        var group = new ToggleGroup();
        ToggleEx[] tabs = [.. keys.Select((key, i) => Tab(key,
            new() { AnchorMin = new((float)i / keys.Length, 0), AnchorMax = new((i + 1f) / keys.Length, 1), SizeDelta = new(-18, 0) }))];
        foreach (var tab in tabs)
        {
            tab.Group = group;
            tab.IsOn = tab == tabs[0];
        }
        return new Tabs { Toggles = tabs }.On([at, group, .. tabs]);
    }

    public static ToggleEx Tab(string key, Area at)
    {
        var word = OnLacquer(key, 36, Lacquer.Sun).On(At.Inset(16, 0, 16, 8));
        var mark = new Plate { Lacquer = Lacquer.Sun, Radius = 22, Lip = 8, Shadow = false }.On(At.Inset(top: -8), word);
        return new ToggleEx { canClickEnter = true, Mark = mark.Node }.On(at,
            new Plate { Lacquer = Lacquer.Sand, Radius = 22, Lip = 6, Shadow = false },
            new ToggleSound { On = "ui_tab" }, Label(key, 34, At.Inset(16, 0, 16, 6), Hues.Quiet), mark).Named(key);
    }

    /// <summary>On or off, with a sliding knob; about 130 by 64.</summary>
    public static Toggle Switch(Area at)
    {
        var lit = Filling(Lacquer.Leaf);
        var knob = new Plate { Radius = 99, Lip = 6, Gloss = false }.On(At.Spot(Anchor.Left, at.SizeDelta.Y, at.SizeDelta.Y));
        return new Toggle().On(at, Trough(), new ToggleSound(), new SwitchKnob { Knob = knob.Node, Lit = lit.Add<Group>() }, lit,
            new Node("Track", At.Inset(at.SizeDelta.Y / 2, 0, at.SizeDelta.Y / 2), knob));
    }

    /// <summary>A box to tick, with its words beside it. All of the place takes the tap.</summary>
    public static Toggle Check(string key, Area at)
    {
        var tick = Icon("check", At.Centre(66, 66, 6, 6));
        tick.Node.Add<Pop>();
        var words = Words(key, 36, At.Inset(84)).Named("Text");
        var box = new RoundFill { Color = Color.White, Radius = 14, Line = 5 };
        return new Toggle { Mark = tick.Node }.On(at, new Image(), new ToggleSound(),
            box.On(At.Spot(Anchor.Left, 52, 52, x: 32), new Beside { Word = words, Gap = 26 }, tick), words);
    }

    /// <summary>A progress bar from 0 to 1, 20 to 44 high.</summary>
    public static Bar Bar(Lacquer lacquer, Area at)
    {
        var fill = Filling(lacquer);
        var count = Title("", 28, At.Fill());
        return new Bar { Interactable = false, Fill = fill.Area, Count = count }.On(at, Trough(),
            new Node("Inside", At.Fill(), new Mask { Radius = 99 }, fill), count);
    }

    /// <summary>A bar among others on paper. Its trough is pale, so that an empty one is not taken for a full dark one.</summary>
    public static Bar Gauge(Lacquer lacquer, Area at)
    {
        var bar = Bar(lacquer, at);
        var trough = bar.Node.Get<RoundFill>()!;
        trough.Color = Hues.Cream;
        trough.LineColor = Lacquer.Sand.Lip;
        return bar;
    }

    /// <summary>A bar with a knob to drag; its place is as high as the knob.</summary>
    public static Slider Slider(Area at)
    {
        var fill = Filling(Lacquer.Sky);
        var knob = new Plate { Radius = 99, Lip = 7, Gloss = false }.On(At.Centre(60, 60));
        var track = new Area { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), SizeDelta = new(-60, 30) };
        return new Slider { Fill = fill.Area, Handle = knob.Node.Area }.On(at, new Image(), Click(), Trough().On(track, fill, knob));
    }

    /// <summary>A line to type in, about 96 high, with a hint while it is empty.</summary>
    public static InputFieldEx Field(string hintKey, Area at, int limit = 200)
    {
        var typed = new Text { Size = 42, Color = Hues.Words, Align = 0 }.On(At.Inset(28, 0, 28));
        var hint = Write(hintKey, 38, Hues.Quiet, Lettering.Body, 0).On(At.Inset(28, 0, 28));
        return new InputFieldEx { Label = typed, Placeholder = hint, Limit = limit, ShowsState = false }
            .On(at, new RoundFill { Color = Color.White, Radius = 24 }, new FocusLine(), Click(), hint, typed);
    }

    /// <summary>Any number of copies of one cell, which is a <see cref="VirtualListItem"/>. <c>Init(count)</c> fills it.</summary>
    public static InitVirtualScroll List(Area at, Component cell, int columns = 1, float gap = 16)
    {
        cell.Node.Active = false;
        return new InitVirtualScroll { item = cell.Node }.On(at,
            new RecyclingList { Columns = columns, Gap = new(gap), Padding = new(0, 12, 0, 24) }, cell, Thumb());
    }

    /// <summary>A column that scrolls. Rows take <c>At.Top(height)</c>; more may be hung below its <c>Content</c>.</summary>
    public static Scroll Scroll(Area at, float gap, params ReadOnlySpan<Thing?> column)
    {
        var content = new Node("Content", [At.Top(0), new Stack { Fits = true, Gap = gap, Padding = new(0, 12, 0, 24) }, .. column]);
        return new Scroll { Content = content.Area }.On(at, content, Thumb());
    }

    static RoundFill Trough() => new() { Color = Hues.Trough, Radius = 99, Line = 4 };

    static Node Filling(Lacquer lacquer)
    {
        return new("Fill", At.Fill(), new RoundFill { Color = lacquer.Lip, Radius = 99 },
            Stripe(lacquer.Face, 0.2f, 1, 0), Stripe(lacquer.Light, 0.64f, 0.84f, 10));

        static RoundFill Stripe(Color color, float from, float to, float margin) => new RoundFill { Color = color, Radius = 99 }
            .On(new Area { AnchorMin = new(0, from), AnchorMax = new(1, to), SizeDelta = new(-2 * margin, 0) });
    }

    static ScrollThumb Thumb() => new ScrollThumb().On(At.Right(10, 2),
        new RoundFill { Color = Hues.Words.Fade(0.45f), Radius = 5, Catches = false });
}
