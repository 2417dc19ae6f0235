using SkiaSharp;

namespace Engine;

/// <summary>The three colors of a plate: its face, the lip under it, the light on its top.</summary>
public readonly record struct Lacquer(Color Face, Color Lip, Color Light)
{
    /// <summary>The dark plum of lines and shadows.</summary>
    public static readonly Color Ink = Lettering.Ink;

    public static readonly Lacquer Sun = Of(0xFFCB3D, 0xE2861F, 0xFFE27F),
        Sky = Of(0x5CC3F5, 0x2B7FC2, 0xA2E4FF), Leaf = Of(0x7BD65B, 0x3C9A4B, 0xB8F08A),
        Coral = Of(0xFF7466, 0xC43B50, 0xFFA898), Plum = Of(0x7A63B8, 0x4A3885, 0xA08CD8), Off = Of(0xCFC6D6, 0xA297B0, 0xE2DBE8),
        Cream = Of(0xFFF7E6, 0xDDC297, 0xFFFFFF), Sand = Of(0xF4E3C3, 0xDDC297, 0xFFF7E6);

    public static Lacquer Of(uint face, uint lip, uint light) => new(Color.Hex(face), Color.Hex(lip), Color.Hex(light));
}

/// <summary>
/// The raised, lacquered shape under buttons, tabs and cards. Line and shadow lie outside its rectangle.
/// On the node of a control it sinks under a press and turns <see cref="Lacquer.Off"/> by itself.
/// </summary>
public sealed class Plate : Graphic
{
    (PlateMould Mould, Sprite Sprite)? cast;

    public Lacquer Lacquer { get; set => Change(ref field, value); } = Lacquer.Cream;
    /// <summary>Without one it suits the height.</summary>
    public float? Radius { get; set => Change(ref field, value); }
    public float Lip { get; set => Change(ref field, value); } = 10;
    public bool Shadow { get; set => Change(ref field, value); } = true;
    /// <summary>The lighter upper half of all but small plates.</summary>
    public bool Gloss { get; set => Change(ref field, value); } = true;
    /// <summary>Keeps it sunk.</summary>
    public bool Pressed { get; set => Change(ref field, value); }

    internal static float RadiusFor(float height) => Math.Min(36, height * 0.34f);

    protected internal override SKRect Reach(Vector2 size) =>
        new(-PlateMould.Outset.Left, -PlateMould.Outset.Top, size.X + PlateMould.Outset.Right, size.Y + PlateMould.Outset.Bottom);

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (size.X < 1 || size.Y < 1) return;
        float radius = MathF.Round(Math.Min(Radius ?? RadiusFor(size.Y), Math.Min(size.X, size.Y) / 2));
        var mould = new PlateMould(DrawState.Off ? Lacquer.Off : Lacquer, radius, Lip, Pressed || DrawState.Pressed, Shadow, Gloss).For(size);
        if (cast?.Mould != mould) cast = (mould, mould.Cast());
        Pictures.Draw(canvas, cast.Value.Sprite, SKRect.Create(size.X, size.Y), Pictures.Paint(Shown, ShownLook));
    }
}
