namespace ZovFramework;

/// <summary>
/// One word for each thing that windows are made of, dressed and with its sounds. Texts take keys and ready texts alike.
/// Here are words, pictures and grounds; the files beside this one add keys, controls and the cast.
/// Sun is for the one main action of a screen, Sky for the second, Leaf for what is free or collected, Coral for
/// closing and danger, Plum for the frame.
/// </summary>
public static partial class Skin
{
    /// <summary>White with a dark edge: over the world, on walls and on cards.</summary>
    public static TextEx Title(string key, float size, Area at, float align = 0.5f) =>
        Write(key, size, Color.White, Lettering.Edged, align).On(at);

    /// <summary>Heavy and without an edge: names and values on paper, or in another color on glass.</summary>
    public static TextEx Label(string key, float size, Area at, Color? color = null, float align = 0.5f) =>
        Write(key, size, color ?? Hues.Words, Lettering.Display, align).On(at);

    /// <summary>Plain words on paper that wrap within their place.</summary>
    public static TextEx Words(string key, float size, Area at, Color? color = null, float align = 0.5f)
    {
        var text = Write(key, size, color ?? Hues.Words, Lettering.Body, align).On(at);
        text.Wrap = true;
        text.Balanced = align == 0.5f;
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

    /// <summary>The lettering of a word that stands on a plate.</summary>
    public static TextEx OnLacquer(string key, float size, Lacquer lacquer) => Write(key, size, Color.White, LetteringOn(lacquer));

    /// <summary>A sum on dark glass, 56 high, with its sign on the left end and maybe a <c>PlusKey</c> on the right one.</summary>
    /// <param name="sum">A text that has no node yet.</param>
    public static Node Currency(string icon, Text sum, Area at, Button? plus = null)
    {
        sum.Size = 34;
        sum.Lettering = Lettering.Display;
        sum.Align = 1;
        return Pill(at, sum.On(At.Inset(50, 0, plus == null ? 22 : 62)),
            Icon(icon, At.Spot(Anchor.Left, 68, 68, x: 16)).Named("Icon"), plus);
    }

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

    /// <summary>A red point at the upper right corner of its parent.</summary>
    public static Redpoint Dot(string path)
    {
        var dot = Template.Make<Redpoint>();
        dot.path = path;
        dot.Node.Area!.Anchored = new(-6);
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

    /// <summary>The same with its tail on the left side, for a speaker who stands beside it. At least 90 high.</summary>
    public static Node Aside(Area at, params ReadOnlySpan<Thing?> content) => Ground("Bubble", "aside", at, content);

    /// <summary>A dark note that points at what lies above its middle.</summary>
    public static Node Hint(Area at, params ReadOnlySpan<Thing?> content)
    {
        var tip = new Node("Tip", At.Spot(Anchor.Top, 34, 34), Fill(radius: 4, line: 4)) { Angle = 45 };
        var root = new Node("Root", At.Spot(Anchor.Top, 34, 34), Fill(radius: 4, line: 0)) { Angle = 45 };
        return new(nameof(Hint), [at, new Pop(), tip, Fill(radius: 28, line: 4).On(At.Fill()), root, .. content]);

        static RoundFill Fill(float radius, float line) =>
            new() { Color = Hues.Night, Radius = radius, Line = line, LineColor = Hues.Mist, Catches = false };
    }

    /// <param name="color">"sun", "sky", "coral" or "plum", about 74 high; or "grand", a golden one of 150.</param>
    public static Node Ribbon(string color, Area at, params ReadOnlySpan<Thing?> content) =>
        Ground("Ribbon", $"ribbon_{color}", at, content);

    /// <summary>A plum plate on the upper edge of its parent, as wide as its title.</summary>
    /// <param name="widest">A longer title shrinks.</param>
    public static Node TitlePlate(TextEx title, float widest = 540)
    {
        title.Node.Add(new TextFit { Most = widest });
        return new("TitlePlate", At.Spot(Anchor.Top, 0, 92), new Plate { Lacquer = Lacquer.Plum, Radius = 30 },
            new Stack { Across = true, Fits = true, Padding = new(52, 0, 52, 0) }, title);
    }

    /// <summary>Things side by side, around the middle.</summary>
    public static Node Row(Area at, float gap, params ReadOnlySpan<Thing?> content) =>
        new("Row", [at, new Stack { Across = true, Align = 0.5f, Gap = gap }, .. content]);

    /// <summary>Gives the node of a widget the name by which code looks it up.</summary>
    public static T Named<T>(this T widget, string name) where T : Component
    {
        widget.Node.Name = name;
        return widget;
    }

    static Node Ground(string name, string sprite, Area at, ReadOnlySpan<Thing?> content) =>
        new(name, [at, new Image { Sprite = Art.Kit(sprite) }, .. content]);

    internal static Lettering LetteringOn(Lacquer lacquer) => new(Style.Display, 0.1f, 0.06f, lacquer.Lip.Mix(Lacquer.Ink, 0.62f));

    internal static TextEx Write(string key, float size, Color color, Lettering lettering, float align = 0.5f) =>
        new() { Localization = true, Value = key, Size = size, Color = color, Lettering = lettering, Align = align };
}
