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
        text.Wrap = true;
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
            new Node("Text", At.Inset(26 + beside, 0, 26, 10), OnLacquer(key, size, lacquer)));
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

    public static ButtonSound Click() => new() { PressDownEventKey = "ui_press", PressUpEventKey = "ui_release" };

    /// <summary>A red point at the upper right corner of its parent.</summary>
    public static Redpoint Dot(string path)
    {
        var dot = Template.Make<Redpoint>();
        (dot.path, dot.Node.Area!.Anchored) = (path, new(-6));
        return dot;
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

    /// <param name="color">"sun", "sky", "coral" or "plum".</param>
    public static Node Ribbon(string color, Area at, params ReadOnlySpan<Thing?> content) => Ground("Ribbon", $"ribbon_{color}", at, content);

    /// <summary>A plum plate on the upper edge of its parent, as wide as its title.</summary>
    public static Node TitlePlate(TextEx title)
    {
        title.Node.Add<TextFit>();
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

    static Lettering LetteringOn(Lacquer lacquer) => new(Style.Display, 0.1f, 0.06f, lacquer.Lip.Mix(Lacquer.Ink, 0.62f));

    static TextEx Write(string key, float size, Color color, Lettering lettering, float align = 0.5f) =>
        new() { Localization = true, Value = key, Size = size, Color = color, Lettering = lettering, Align = align };
}
