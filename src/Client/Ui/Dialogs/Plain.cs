namespace ZovFramework;

/// <summary>The few undressed widgets that the screens of the start-up and the message boxes are made of.</summary>
public static class Plain
{
    public static readonly Color Night = Color.Hex(0x2A1B3D), Paper = Color.Hex(0xFFF6E0), Gold = Color.Hex(0xFFC53D);

    /// <summary>World units for a design unit, so that the camera at rest sees 1920 of them from top to bottom.</summary>
    const float WorldUnit = 0.0026f;

    public static Node Dialog(Component window, params Thing?[] content) => new(window.GetType().Name, window, At.Fill(), Shade(), Card(content));

    public static Node Card(params Thing?[] content) => new("Panel", [At.Centre(880, 620), new Plate { Radius = 48 }, .. content]);

    public static Node Shade() => Backdrop(Night.Fade(0.6f));

    /// <summary>Reaches past the edges of any screen, and catches every tap.</summary>
    public static Node Backdrop(Color color) => new("Backdrop", At.Fill(-4000), new RoundFill { Color = color, Radius = 0 });

    public static Node InWorld(int order, params Thing?[] content) =>
        new("Canvas", [new WorldCanvas { Layer = Layers.Top, Order = order }, At.Centre(1080, 1920), .. content]) { Scale = new(WorldUnit) };

    public static Text Wordmark(Area place) => new Text { Value = "Gildwerk", Size = 190, Color = Gold, Lettering = Lettering.Edged }.On(place);

    public static Text Title(string key) => Label(key, 60, Night, At.Top(110, 40, 60));

    public static Text Body(string key) => new TextEx { Localization = true, Value = key, Size = 42, Color = Night, Wrap = true }.On(At.Top(250, 160, 70));

    public static Text Label(string key, float size, Color color, Area place) =>
        new TextEx { Localization = true, Value = key, Size = size, Color = color, Lettering = Lettering.Display }.On(place);

    public static Area Foot() => At.Spot(0.5f, 0, 380, 130, 0, 115);

    public static Button Key(string key, Area place)
    {
        var label = Label(key, 46, Night, At.Fill(18));
        label.Node.Name = "Text";
        return new Button().On(place, new Plate { Lacquer = Lacquer.Sun }, label);
    }
}
