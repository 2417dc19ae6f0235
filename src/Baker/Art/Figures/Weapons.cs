using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.Figures;

/// <summary>Weapons with the grip at the origin, pointing up (bow and blaster point right).</summary>
public static partial class Weapons
{
    static readonly Tone Steel = "#DCE6F5", Wood = "#A26A42", Gold = "#FFC63F", Handle = "#6A4254", White = "#FFFDF6";

    /// <summary>Angle of the weapon over the world when the figure stands still.</summary>
    public static float Lean(Weapon w) => w switch
    {
        Weapon.Bow => 8,
        Weapon.Blaster => -6,
        Weapon.Staff => 10,
        Weapon.Trident => 24,
        Weapon.Book => 14,
        Weapon.Fan => 64,
        Weapon.Greatsword => 36,
        Weapon.Scythe => 18,
        Weapon.Hammer => 42,
        Weapon.SunStaff => 34,
        Weapon.MoonStaff or Weapon.Snuffer or Weapon.Flag or Weapon.Dipper => 12,
        Weapon.Anchor => 34,
        Weapon.Rocket => -8,
        Weapon.Lamp => 0,
        Weapon.Claws => 74,
        Weapon.Needle => 44,
        Weapon.Cards => 30,
        _ => 38
    };

    public static void Draw(Ink ink, FigureSpec spec, Grip grip = Grip.Rest)
    {
        Tone glow = spec.Accent;
        switch (spec.Weapon)
        {
            case Weapon.Sword:
                ink.Solid(Shape.Blob("-10 -16!, -12 -84, 0 -112!, 12 -84, 10 -16!"), Steel, 0, 0).Mark(Shape.Blob("1 -18!, 1 -106!, 10 -82, 8 -18!"), Steel.Shade)
                   .Solid(Shape.Limb(0, -12, 6, 0, 14, 6), Handle, 3, 0).Solid(Shape.Blob("-26 -20, 0 -16, 26 -20, 26 -8, 0 -5, -26 -8"), Gold, 4, 2).Solid(Shape.Oval(0, -13, 7, 7), glow, 3, 2, 2.5f);
                break;
            case Weapon.Greatsword:
                ink.Solid(Shape.Blob("-15 -24!, -22 -60, -20 -130, 2 -166!, 22 -126, 20 -60, 15 -24!"), glow, 0, 0).Mark(Shape.Blob("-8 -28!, -10 -122, 2 -146!, 12 -122, 8 -28!"), glow.Light)
                   .Mark(Shape.Blob("2 -28!, 2 -144!, 12 -122, 8 -28!"), SKColors.White.Fade(0.55f))
                   .Solid(Shape.Limb(0, -16, 7, 0, 26, 7), Handle, 3, 0).Solid(Shape.Blob("-38 -38!, -28 -20, 0 -14, 28 -20, 38 -38!, 34 -10, 0 -2, -34 -10"), Gold, 6, 3);
                break;
            case Weapon.Staff:
                ink.Solid(Shape.Limb(0, 44, 6, 0, -74, 6.5f), Wood, 3, 2)
                   .Solid(Shape.Blob("-10 -70, -34 -88, -32 -122, -14 -138!, -18 -112, -8 -92, 8 -92, 18 -112, 14 -138!, 32 -122, 34 -88, 10 -70"), Gold, 6, 3)
                   .Solid(Shape.Oval(0, -112, 17, 18), glow, 8, 3).Mark(Shape.Oval(5, -119, 5, 6), SKColors.White.Fade(0.9f));
                break;
            case Weapon.Bow: Bow(ink, spec, grip); break;
            case Weapon.Blaster:
                ink.Solid(Shape.Blob("-14 -8, 8 -10, 8 20, -10 24"), Handle, 5, 2).Solid(Shape.Blob("-30 -36, 20 -40, 62 -32, 62 -8, 20 -4, -30 -8"), spec.Colours.Metal, 9, 4)
                   .Solid(Shape.Blob("56 -44, 84 -48, 84 4, 56 0"), Gold, 8, 3).Solid(Shape.Box(-12, -34, 44, 20, 10), glow, 6, 3).Mark(Shape.Box(-4, -31, 22, 5, 2.5f), SKColors.White.Fade(0.8f));
                break;
            case Weapon.Hammer:
                ink.Solid(Shape.Limb(0, 34, 7, 0, -70, 7), Wood, 3, 2).Solid(Shape.Box(-48, -124, 96, 58, 14), spec.Colours.Metal, 12, 5)
                   .Solid(Shape.Box(-54, -130, 22, 70, 9), Gold, 8, 3).Solid(Shape.Box(32, -130, 22, 70, 9), Gold, 8, 3).Solid(Shape.Star(0, -95, 4, 18, 9), glow, 4, 2, 2.5f);
                break;
            case Weapon.Dagger:
                ink.Solid(Shape.Blob("-9 -14!, -16 -46, 2 -84!, 12 -44, 9 -14!"), glow.Light, 0, 0).Mark(Shape.Blob("0 -16!, 2 -78!, 10 -44, 7 -16!"), glow.Base)
                   .Solid(Shape.Limb(0, -8, 6, 0, 12, 6), Handle, 3, 0).Solid(Shape.Blob("-18 -16, 18 -16, 18 -6, -18 -6"), Gold, 3, 2);
                break;
            case Weapon.Scythe:
                ink.Solid(Shape.Limb(0, 54, 6, 0, -108, 6.5f), Handle, 3, 2)
                   .Solid(Shape.Blob("-12 -120, 24 -142, 74 -128, 108 -78!, 62 -102, 20 -100, -12 -90"), glow.Light, 0, 0).Mark(Shape.Blob("0 -122, 30 -138, 74 -124, 100 -88!, 60 -112, 20 -114"), glow.Base)
                   .Solid(Shape.Oval(-2, -106, 15, 15), Gold, 6, 3);
                break;
            case Weapon.Trident:
                ink.Solid(Shape.Limb(0, 56, 6, 0, -82, 6), Gold, 3, 2)
                   .Solid(Shape.Blob("-9 -72, -36 -84, -38 -128!, -22 -102, -9 -100, 0 -150!, 9 -100, 22 -102, 38 -128!, 36 -84, 9 -72"), glow, 7, 4);
                break;
            case Weapon.Pan:
                ink.Solid(Shape.Limb(0, 14, 7, 0, -36, 6), Wood, 3, 2).Solid(Shape.Oval(0, -78, 42, 44), "#59506E", 10, 4).Solid(Shape.Oval(0, -78, 29, 31), "#7A7292", 0, 0, 0)
                   .Mark(Shape.Blob("-20 -78, -8 -100, 14 -98, 22 -76, 8 -60, -14 -60"), SKColors.White).Mark(Shape.Oval(2, -80, 10, 10), SKColor.Parse("#FFB928")).Mark(Shape.Oval(5, -84, 3.4f, 3), SKColors.White);
                break;
            case Weapon.Book:
                ink.At(18, 8, () => ink.Solid(Shape.Blob("0 -14, -44 -26, -46 -70, 0 -58, 46 -70, 44 -26"), glow, 0, 0).Solid(Shape.Blob("0 -22!, -38 -32, -38 -74, 0 -62!, 38 -74, 38 -32"), "#FFF7EA", 6, 0)
                   .Line(Shape.Curve("0 -62!, 0 -22!"), Tone.Of("#FFF7EA").Line, 3).Mark(Shape.Star(-19, -50, 4, 10, 4), glow.Base).Line(Shape.Curve("12 -54, 28 -58"), glow.Shade, 3).Line(Shape.Curve("12 -44, 28 -48"), glow.Shade, 3));
                break;
            case Weapon.Fan:
                using (var leaf = Shape.Blob("-4 -2!, -62 -50, -50 -72!, -36 -74, -24 -90!, 0 -84, 24 -90!, 36 -74, 50 -72!, 62 -50, 4 -2!"))
                {
                    ink.Solid(leaf, glow, 0, 0).Within(leaf, () => ink.Line(Shape.Curve("-56 -46, -30 -68, 0 -74, 30 -68, 56 -46"), SKColors.White.Fade(0.9f), 9));
                    foreach (float x in (float[])[-36, -13, 13, 36]) ink.Line(Shape.Curve($"0 -4, {x} {-78 + MathF.Abs(x) * 0.4f}"), glow.Line, 3);
                }
                ink.Solid(Shape.Oval(0, -2, 8, 8), Gold, 3, 2);
                break;
            case Weapon.Wrench:
                ink.Solid(Shape.Limb(0, 20, 9, 0, -60, 8), spec.Colours.Metal, 4, 3)
                   .Solid(Shape.Oval(0, -82, 33, 31).Less(Shape.Blob("-12 -130!, 12 -130!, 12 -84, 0 -74, -12 -84")), spec.Colours.Metal, 8, 4).Solid(Shape.Limb(0, 16, 9.5f, 0, -12, 9), glow, 4, 3);
                break;
            default: Odd(ink, spec, glow); break;
        }
    }
}
