namespace ZovFramework;

// Buttons of all kinds, with their sounds.
public static partial class Skin
{
    /// <summary>A button with a word on it, in the child "Text".</summary>
    public static Button Key(string key, Lacquer lacquer, Area at, string? icon = null, float size = 46)
    {
        float beside = icon == null ? 0 : size * 1.4f;
        float margin = icon == null ? 26 : 24;
        var word = OnLacquer(key, size, lacquer).On(At.Inset(margin + beside * 1.2f, 0, margin, 10)).Named("Text");
        return Key(lacquer, at, icon == null ? null : SignBefore(word, icon, beside), word);
    }

    /// <summary>A sign that stays before a centred word on a key. The word's place leaves 1.2 of its sides free on the left.</summary>
    public static Image SignBefore(Text word, string icon, float side)
    {
        var sign = Icon(icon, At.Spot(Anchor.Left, side, side, x: side, y: 5));
        sign.Node.Add(new Beside { Word = word, Gap = side * 0.2f });
        return sign;
    }

    /// <summary>A button with whatever stands on it.</summary>
    public static Button Key(Lacquer lacquer, Area at, params ReadOnlySpan<Thing?> content) =>
        new Button().On([at, new Plate { Lacquer = lacquer }, Click(), .. content]);

    /// <summary>A square button with a sign on it.</summary>
    public static Button IconKey(string icon, Area at, Lacquer? lacquer = null, float margin = 12) =>
        new Button().On(at, new Plate { Lacquer = lacquer ?? Lacquer.Cream, Lip = 8, Radius = 32 }, Click(),
            Icon(icon, At.Inset(margin, margin - 5, margin, margin + 5)).Named("Icon"));

    /// <summary>A sign over the world with its name below, and a red point if it has a path.</summary>
    public static Button SideKey(string icon, string key, Area at, string? redPath = null, Lacquer? lacquer = null)
    {
        var button = IconKey(icon, at, lacquer, 8);
        var name = Title(key, 26, At.Spot(Anchor.Bottom, 176, 36, y: -12)).Named("Text");
        name.Catches = true;
        name.Node.Parent = button.Node;
        if (redPath != null) Dot(redPath).Node.Parent = button.Node;
        return button;
    }

    /// <summary>Gives a button another lacquer, and its words the edge that goes with it.</summary>
    public static void Paint(Control key, Lacquer lacquer)
    {
        key.Node.Get<Plate>()!.Lacquer = lacquer;
        foreach (var text in key.Node.AllBelow<Text>()) text.Lettering = LetteringOn(lacquer);
    }

    /// <summary>The way back from a page that has no navigation bar.</summary>
    public static Button BackKey() => IconKey("chevron_left", At.BottomLeft(150, 120, 36, 44), Lacquer.Plum, 20);

    /// <summary>Takes the taps on its place, and is neither seen nor heard.</summary>
    public static Button Catcher(Area at, params ReadOnlySpan<Thing?> content) =>
        new Button { ShowsState = false }.On([at, new Image(), .. content]);

    public static ButtonSound Click() => new KeySound();

    /// <summary>Half a click, for what is tapped without being a key: a backdrop, a card.</summary>
    public static ButtonSound Tick() => new() { PressUpEventKey = "ui_release" };

    /// <summary>A light that sweeps over the button that it lies on, while that can be pressed.</summary>
    public static ButtonLight Shine(float radius = 36) => new ButtonLight().On(At.Fill(), new Mask { Radius = radius },
        new Node("Light", new Area { AnchorMin = new(0, 0.5f), AnchorMax = new(0, 0.5f), Pivot = new(1, 0.5f), SizeDelta = new(130, 100) },
            Streak(34, 0), Streak(12, 38)));

    public static Button PlusKey() => new Button().On(At.Spot(Anchor.Right, 92, 92, x: -28), new Image(), Click(),
        new Plate
        {
            Lacquer = Lacquer.Leaf,
            Radius = 14,
            Lip = 5,
            Shadow = false
        }.On(At.Centre(40, 40), Icon("plus", At.Centre(28, 28, 0, 2))));

    static Node Streak(float width, float x) =>
        new("Streak", At.Centre(width, 130, x), new RoundFill { Color = Color.White.Fade(0.45f), Catches = false }) { Angle = -20 };
}
