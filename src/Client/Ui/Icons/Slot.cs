namespace ZovGame;

/// <summary>
/// The square of an icon. Its parts are laid out at the size of the baked frames and scaled as one to the width of its place.
/// </summary>
public sealed class Slot : Arrangement
{
    public const float Side = 120;

    /// <summary>What is not found yet is a pale print of itself, as in a sticker album.</summary>
    public static readonly Look Missing = Look.Tones(Color.Hex(0x6F5F8E), Color.Hex(0xFFFBF4));

    public required Node Body, Face;
    /// <summary>Only slots that make an entrance have these.</summary>
    public Rays? Flash;
    public Particles? Sparks;

    public static Slot Of(params ReadOnlySpan<Thing?> parts)
    {
        var face = FaceOf(parts);
        return new() { Face = face, Body = new("Body", At.Centre(Side, Side), face) };
    }

    /// <summary>A slot with a flash behind it and sparks in front, for the clips of <see cref="IconClips"/>.</summary>
    public static Slot Festive(params ReadOnlySpan<Thing?> parts)
    {
        var face = FaceOf(parts);
        var flash = new Rays { Speed = 90 }.On(At.Centre(360, 360));
        flash.Node.Active = false;
        var sparks = new Particles
        {
            Life = (0.45f, 0.8f),
            Speed = (260, 560),
            Drag = 4.5f,
            Size = (18, 42),
            Spin = (-200, 200),
            Growth = static age => 1 - age * age,
            Colors = [Color.White, Lacquer.Sun.Light, Lacquer.Sun.Face],
        }.On(At.Centre(0, 0), new ParticleImage { Sprite = Art.Prop("spark") });
        return new() { Face = face, Flash = flash, Sparks = sparks, Body = new("Body", At.Centre(Side, Side), flash, face, sparks) };
    }

    public static Image Ground() => Part(At.Centre(Side, Side));

    /// <summary>For pictures that take their own size, which is about that of the whole slot.</summary>
    public static Image Picture(float scale = 0.7f, float y = 3)
    {
        var picture = Part(At.Centre(128, 128, 0, y));
        picture.Node.Scale = new(scale, scale, 1);
        return picture;
    }

    /// <summary>
    /// A portrait that stands on the lower rim; its hat may run out at the top, and its foot is shaded for what is written there.
    /// </summary>
    /// <param name="framed">
    /// The hat ends under the upper rim, for cells with something written above them, and the face stands clear of what is written at its foot.
    /// </param>
    public static Node Bust(Image portrait, Vector2 native, bool framed = false)
    {
        const float Rim = 7, Inner = Side - 2 * Rim, Lift = 12;
        float scale = Inner / native.X, height = native.Y * scale;
        return new("Bust", At.Bottom(framed ? Inner : height, Rim, Rim), new Mask { Radius = 17 },
            new Node("Fit", At.Spot(Anchor.Bottom, 0, 0, y: height / 2 + (framed ? Lift : 0)), portrait) { Scale = new(scale, scale, 1) },
            Skin.Glow(At.Spot(Anchor.Bottom, 320, 78, y: 4), Lacquer.Ink));
    }

    /// <summary>A frame around a portrait, whose cut sides would show on bare paper.</summary>
    public static Node Cameo(Area at, float radius, Thing portrait) => new(nameof(Cameo), at,
        new RoundFill { Color = Hues.Mist, Radius = radius, Line = 4, Catches = false },
        new Node("View", At.Fill(), new Mask { Radius = radius }, portrait));

    /// <summary>The place of a tall portrait in a square of this side: it fills the width, and the hat gives way.</summary>
    public static Area CloseUp(float side) => At.Spot(Anchor.Bottom, side, side * 1.52f, y: side * 0.72f);

    /// <summary>The mark of an element in the upper left corner (0) or of a career in the upper right one (1).</summary>
    public static Image Mark(int corner) => Part(At.Spot(new(corner, 1), 38, 38, x: 10 - 20 * corner, y: -10));

    public static TextEx Count()
    {
        var count = Skin.Title("", 29, At.BottomRight(110, 34, 9, 6), 1);
        count.Lettering = Lettering.Edged with { Edge = 0.16f };
        return count;
    }

    /// <summary>Up to two lines below the slot, outside its place.</summary>
    public static TextEx Caption()
    {
        var name = Skin.Title("", 21, At.Bottom(52, -64, -8));
        name.Wrap = true;
        name.AlignY = 0;
        return name;
    }

    public static Image Part(Area at) => new Image { Catches = false }.On(at);

    public void Sparkle(int count) => Sparks?.Emit(count);

    protected override void Lay(Area area)
    {
        float scale = area.Width / Side;
        if (Body.Scale.X != scale) Body.Scale = new(scale, scale, 1);
    }

    static Node FaceOf(ReadOnlySpan<Thing?> parts) => new("Face", [At.Fill(), new Group(), .. parts]);
}
