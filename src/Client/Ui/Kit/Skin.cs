namespace ZovFramework;

/// <summary>
/// One word for each thing that windows are made of, dressed and with its sounds. Texts take keys and ready texts alike.
/// Sun is for the one main action of a screen, Sky for the second, Leaf for what is free or collected, Coral for closing and danger, Plum for the frame.
/// </summary>
public static class Skin
{
    /// <summary>White with a dark edge: over the world, on walls and on cards.</summary>
    public static TextEx Title(string key, float size, Area at, float align = 0.5f) => Write(key, size, Color.White, Lettering.Edged, align).On(at);

    /// <summary>Heavy and without an edge: names and values on paper, or in another colour on glass.</summary>
    public static TextEx Label(string key, float size, Area at, Color? color = null, float align = 0.5f) => Write(key, size, color ?? Hues.Words, Lettering.Display, align).On(at);

    /// <summary>Plain words on paper that wrap within their place.</summary>
    public static TextEx Words(string key, float size, Area at, Color? color = null, float align = 0.5f)
    {
        var text = Write(key, size, color ?? Hues.Words, Lettering.Body, align).On(at);
        (text.Wrap, text.Balanced) = (true, align == 0.5f);
        return text;
    }

    /// <summary>Words in a column, as high as they need.</summary>
    public static TextEx Paragraph(string key = "", float size = 42, Color? color = null)
    {
        var text = Words(key, size, At.Top(size, 0, 64), color);
        text.Node.Add<TextFit>();
        return text;
    }

    public static Image Icon(string name, Area at) => Picture(Art.Icon(name), at);

    public static Image Picture(Sprite? sprite, Area at) => new Image { Sprite = sprite, KeepAspect = true, Catches = false }.On(at);

    /// <summary>A button with a word on it, in the child "Text".</summary>
    public static Button Key(string key, Lacquer lacquer, Area at, string? icon = null, float size = 46)
    {
        float beside = icon == null ? 0 : size * 1.4f;
        return Key(lacquer, at,
            icon == null ? null : Icon(icon, At.Spot(0, 0.5f, beside, beside, 26 + beside / 2, 5)),
            new Node("Text", At.Inset(26 + beside * 1.15f, 0, 26, 10), OnLacquer(key, size, lacquer)));
    }

    /// <summary>A button with whatever stands on it.</summary>
    public static Button Key(Lacquer lacquer, Area at, params ReadOnlySpan<Thing?> content) => new Button().On([at, new Plate { Lacquer = lacquer }, Click(), .. content]);

    /// <summary>A square button with a sign on it.</summary>
    public static Button IconKey(string icon, Area at, Lacquer? lacquer = null, float margin = 12) =>
        new Button().On(at, new Plate { Lacquer = lacquer ?? Lacquer.Cream, Lip = 8, Radius = 32 }, Click(), Icon(icon, At.Inset(margin, margin - 5, margin, margin + 5)).Named("Icon"));

    /// <summary>A sign over the world with its name below, and a red point if it has a path.</summary>
    public static Button SideKey(string icon, string key, Area at, string? redPath = null, Lacquer? lacquer = null)
    {
        var button = IconKey(icon, at, lacquer, 8);
        Title(key, 26, At.Spot(0.5f, 0, 150, 36, 0, -12)).Named("Text").Node.Parent = button.Node;
        if (redPath != null) Dot(redPath).Node.Parent = button.Node;
        return button;
    }

    /// <summary>The lettering of a word that stands on a plate.</summary>
    public static TextEx OnLacquer(string key, float size, Lacquer lacquer) => Write(key, size, Color.White, LetteringOn(lacquer));

    /// <summary>Gives a button another lacquer, and its words the edge that goes with it.</summary>
    public static void Paint(Control key, Lacquer lacquer)
    {
        key.Node.Get<Plate>()!.Lacquer = lacquer;
        foreach (var text in key.Node.AllBelow<Text>()) text.Lettering = LetteringOn(lacquer);
    }

    /// <summary>The way back from a page that has no navigation bar.</summary>
    public static Button BackKey() => IconKey("back", At.BottomLeft(150, 120, 36, 44), Lacquer.Plum, 20);

    public static ButtonSound Click() => new KeySound();

    /// <summary>A light that sweeps over the button that it lies on, while that can be pressed.</summary>
    public static ButtonLight Shine(float radius = 36) => new ButtonLight().On(At.Fill(), new Mask { Radius = radius },
        new Node("Light", new Area { AnchorMin = new(0, 0.5f), AnchorMax = new(0, 0.5f), Pivot = new(1, 0.5f), SizeDelta = new(130, 100) }, Streak(34, 0), Streak(12, 38)));

    /// <summary>Tabs of one width, side by side; the first is chosen.</summary>
    public static Tabs Tabs(Area at, params string[] keys)
    {
        var group = new ToggleGroup();
        ToggleEx[] tabs = [.. keys.Select((key, i) => Tab(key, new() { AnchorMin = new((float)i / keys.Length, 0), AnchorMax = new((i + 1f) / keys.Length, 1), SizeDelta = new(-18, 0) }))];
        foreach (var tab in tabs) (tab.Group, tab.IsOn) = (group, tab == tabs[0]);
        return new Tabs { Toggles = tabs }.On([at, group, .. tabs]);
    }

    public static ToggleEx Tab(string key, Area at)
    {
        var mark = new Plate { Lacquer = Lacquer.Sun, Radius = 22, Lip = 8, Shadow = false }.On(At.Inset(top: -8), OnLacquer(key, 36, Lacquer.Sun).On(At.Inset(16, 0, 16, 8)));
        return new ToggleEx { canClickEnter = true, Mark = mark.Node }.On(at, new Plate { Lacquer = Lacquer.Sand, Radius = 22, Lip = 6, Shadow = false },
            new ToggleSound { On = "ui_tab" }, Label(key, 34, At.Inset(16, 0, 16, 6), Hues.Quiet), mark).Named(key);
    }

    /// <summary>On or off, with a sliding knob; about 130 by 64.</summary>
    public static Toggle Switch(Area at)
    {
        var (lit, knob) = (Filling(Lacquer.Leaf), new Plate { Radius = 99, Lip = 6, Gloss = false }.On(At.Spot(0, 0.5f, at.SizeDelta.Y, at.SizeDelta.Y)));
        return new Toggle().On(at, Trough(), new ToggleSound(), new SwitchKnob { Knob = knob.Node, Lit = lit.Add<Group>() }, lit, new Node("Track", At.Inset(at.SizeDelta.Y / 2, 0, at.SizeDelta.Y / 2), knob));
    }

    /// <summary>A box to tick, with its words beside it. All of the place takes the tap.</summary>
    public static Toggle Check(string key, Area at)
    {
        var tick = Icon("check", At.Centre(66, 66, 6, 6));
        tick.Node.Add<Pop>();
        return new Toggle { Mark = tick.Node }.On(at, new Image(), new ToggleSound(),
            new RoundFill { Color = Color.White, Radius = 14, Line = 5 }.On(At.Spot(0, 0.5f, 52, 52, 32), tick), Words(key, 36, At.Inset(84), align: 0).Named("Text"));
    }

    /// <summary>A progress bar from 0 to 1, 20 to 44 high.</summary>
    public static Bar Bar(Lacquer lacquer, Area at)
    {
        var (fill, count) = (Filling(lacquer), Title("", 28, At.Fill()));
        return new Bar { Interactable = false, Fill = fill.Area, Count = count }.On(at, Trough(), new Node("Inside", At.Fill(), new Mask { Radius = 99 }, fill), count);
    }

    /// <summary>A bar with a knob to drag; its place is as high as the knob.</summary>
    public static Slider Slider(Area at)
    {
        var (fill, knob) = (Filling(Lacquer.Sky), new Plate { Radius = 99, Lip = 7, Gloss = false }.On(At.Centre(60, 60)));
        var track = new Area { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), SizeDelta = new(-60, 30) };
        return new Slider { Fill = fill.Area, Handle = knob.Node.Area }.On(at, new Image(), Click(), Trough().On(track, fill, knob));
    }

    /// <summary>A line to type in, about 96 high, with a hint while it is empty.</summary>
    public static InputFieldEx Field(string hintKey, Area at, int limit = 200)
    {
        var (typed, hint) = (new Text { Size = 42, Color = Hues.Words, Align = 0 }.On(At.Inset(28, 0, 28)), Write(hintKey, 38, Hues.Quiet, Lettering.Body, 0).On(At.Inset(28, 0, 28)));
        return new InputFieldEx { Label = typed, Placeholder = hint, Limit = limit, ShowsState = false }
            .On(at, new RoundFill { Color = Color.White, Radius = 24 }, new FocusLine(), Click(), hint, typed);
    }

    /// <summary>Any number of copies of one cell, which is a <see cref="VirtualListItem"/>. <c>Init(count)</c> fills it.</summary>
    public static InitVirtualScroll List(Area at, Component cell, int columns = 1, float gap = 16)
    {
        cell.Node.Active = false;
        return new InitVirtualScroll { item = cell.Node }.On(at, new RecyclingList { Columns = columns, Gap = new(gap), Padding = new(0, 12, 0, 24) }, cell, Thumb());
    }

    /// <summary>A column that scrolls. Rows take <c>At.Top(height)</c>; more may be hung below its <c>Content</c>.</summary>
    public static Scroll Scroll(Area at, float gap, params ReadOnlySpan<Thing?> column)
    {
        var content = new Node("Content", [At.Top(0), new Stack { Fits = true, Gap = gap, Padding = new(0, 12, 0, 24) }, .. column]);
        return new Scroll { Content = content.Area }.On(at, content, Thumb());
    }

    /// <summary>A sum on dark glass, 56 high, with its sign on the left end and maybe a <see cref="PlusKey"/> on the right one.</summary>
    /// <param name="sum">A text that has no node yet.</param>
    public static Node Currency(string icon, Text sum, Area at, Button? plus = null)
    {
        (sum.Size, sum.Lettering, sum.Align) = (34, Lettering.Display, 1);
        return Pill(at, sum.On(At.Inset(58, 0, plus == null ? 22 : 62)), Icon(icon, At.Spot(0, 0.5f, 68, 68, 16)).Named("Icon"), plus);
    }

    public static Button PlusKey() => new Button().On(At.Spot(1, 0.5f, 92, 92, -28), new Image(), Click(),
        new Plate { Lacquer = Lacquer.Leaf, Radius = 14, Lip = 5, Shadow = false }.On(At.Centre(40, 40), Icon("plus", At.Centre(28, 28, 0, 2))));

    /// <summary>A sign and a number, together around the middle of their place.</summary>
    public static Node Amount(string icon, Text number, Area at)
    {
        number.Node.Add<TextFit>();
        return Row(at, 10, Icon(icon, At.Centre(number.Size * 1.4f, number.Size * 1.4f)).Named("Icon"), number);
    }

    /// <summary>A line on paper, 6 high.</summary>
    public static Node Divider(Area at) => Ground("Divider", "divider", at, []);

    /// <summary>A soft patch of light or of shade.</summary>
    public static Image Glow(Area at, Color color) => new Image { Sprite = Art.Prop("glow"), Color = color, Catches = false }.On(at);

    /// <summary>Light that turns slowly behind something precious.</summary>
    public static Rays Rays(Area at, Color? color = null) => new Rays { Color = color ?? Hues.PaleGold.Fade(0.6f) }.On(at);

    /// <summary>Somebody of the <see cref="Cast"/>, alive, feet on the lower edge of a place of fixed height. Its <c>Node.GetBelow&lt;Animator&gt;()</c> plays other motions.</summary>
    public static Showcase Figure(string name, Area at, string motion = "idle")
    {
        var figure = Cast.Make(name);
        if (figure.Get<Animator>() is { Motions: { } motions } animator) animator.Motions = motions with { First = motion };
        return Showcase(figure, 0.64f, at);
    }

    public static Showcase Figure(CreatureData creature, Area at) => Figure(Path.GetFileName(creature.PrefabPath), at);

    /// <summary>One of the <see cref="Films"/>, in the middle of its place. It plays whenever its node is switched on.</summary>
    public static Showcase Film(string name, Area at) => Showcase(Films.Make(name), Art.Index.Films.FirstOrDefault(film => film.Name == name)?.Size ?? 1, at, 0.5f);

    public static Showcase Machine(MachineBody body, Area at) => Showcase(body.Node, 1.25f, at);

    /// <param name="units">World units that the height of the place shows.</param>
    /// <param name="level">Where in that height the thing has its origin.</param>
    public static Showcase Showcase(Node thing, float units, Area at, float level = 0)
    {
        thing.Get<Animator>()?.Real = true;
        var stand = new Node("Stand", At.Spot(0.5f, level, 0, 0), thing) { Scale = new(new Vector2(at.SizeDelta.Y / units), 1) };
        return new Showcase { Stand = stand }.On(at, stand);
    }

    /// <summary>A red point at the upper right corner of its parent.</summary>
    public static Redpoint Dot(string path)
    {
        var dot = Template.Make<Redpoint>();
        (dot.path, dot.Node.Area!.Anchored) = (path, new(-6));
        return dot;
    }

    public static T WithDot<T>(this T widget, string path) where T : Component
    {
        Dot(path).Node.Parent = widget.Node;
        return widget;
    }

    /// <summary>Lets a step of the guide point at a widget.</summary>
    public static T Marked<T>(this T widget, int step, float delay = 0) where T : Component
    {
        widget.Node.Add(new LogicTag { LogicID = step, delay = delay });
        return widget;
    }

    /// <summary>The panel on which reading happens.</summary>
    public static Node Paper(Area at, params ReadOnlySpan<Thing?> content) => Ground("Paper", "panel", at, content);

    /// <summary>A sunken field on paper: rows, slots, figures.</summary>
    public static Node Well(Area at, params ReadOnlySpan<Thing?> content) => Ground("Well", "well", at, content);

    /// <summary>Dark glass over the world.</summary>
    public static Node Glass(Area at, params ReadOnlySpan<Thing?> content) => Ground("Glass", "glass", at, content);

    public static Node Pill(Area at, params ReadOnlySpan<Thing?> content) => Ground("Pill", "pill", at, content);

    /// <summary>What somebody of the band says; its tail points to the lower left.</summary>
    public static Node Bubble(Area at, params ReadOnlySpan<Thing?> content) => Ground("Bubble", "bubble", at, content);

    /// <param name="color">"sun", "sky", "coral" or "plum", about 74 high; or "grand", a golden one of 150.</param>
    public static Node Ribbon(string color, Area at, params ReadOnlySpan<Thing?> content) => Ground("Ribbon", $"ribbon_{color}", at, content);

    /// <summary>A plum plate on the upper edge of its parent, as wide as its title.</summary>
    public static Node TitlePlate(TextEx title)
    {
        title.Node.Add(new TextFit { Most = 540 });
        return new("TitlePlate", At.Spot(0.5f, 1, 0, 92), new Plate { Lacquer = Lacquer.Plum, Radius = 30 }, new Stack { Across = true, Fits = true, Padding = new(64, 0, 64, 0) }, title);
    }

    /// <summary>Things side by side, around the middle.</summary>
    public static Node Row(Area at, float gap, params ReadOnlySpan<Thing?> content) => new("Row", [at, new Stack { Across = true, Align = 0.5f, Gap = gap }, .. content]);

    /// <summary>Gives the node of a widget the name by which code looks it up.</summary>
    public static T Named<T>(this T widget, string name) where T : Component
    {
        widget.Node.Name = name;
        return widget;
    }

    static Node Ground(string name, string sprite, Area at, ReadOnlySpan<Thing?> content) => new(name, [at, new Image { Sprite = Art.Kit(sprite) }, .. content]);

    static Node Streak(float width, float x) => new("Streak", At.Centre(width, 130, x), new RoundFill { Color = Color.White.Fade(0.45f), Catches = false }) { Angle = -20 };

    static RoundFill Trough() => new() { Color = Hues.Trough, Radius = 99, Line = 4 };

    static Node Filling(Lacquer lacquer)
    {
        return new("Fill", At.Fill(), new RoundFill { Color = lacquer.Lip, Radius = 99 }, Stripe(lacquer.Face, 0.2f, 1, 0), Stripe(lacquer.Light, 0.64f, 0.84f, 10));

        static RoundFill Stripe(Color color, float from, float to, float margin) =>
            new RoundFill { Color = color, Radius = 99 }.On(new Area { AnchorMin = new(0, from), AnchorMax = new(1, to), SizeDelta = new(-2 * margin, 0) });
    }

    static ScrollThumb Thumb() => new ScrollThumb().On(At.Right(10, 2), new RoundFill { Color = Hues.Words.Fade(0.45f), Radius = 5, Catches = false });

    static Lettering LetteringOn(Lacquer lacquer) => new(Style.Display, 0.1f, 0.06f, lacquer.Lip.Mix(Lacquer.Ink, 0.62f));

    static TextEx Write(string key, float size, Color color, Lettering lettering, float align = 0.5f) =>
        new() { Localization = true, Value = key, Size = size, Color = color, Lettering = lettering, Align = align };
}
