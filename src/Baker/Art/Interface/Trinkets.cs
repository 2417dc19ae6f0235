using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Interface;

/// <summary>Twelve small treasures in any two colors, with an element's stone.</summary>
public static class Trinkets
{
    public static readonly string[] Names = ["ring", "amulet", "boots", "gloves", "belt", "cloak", "orb", "feather", "shield", "potion", "bell", "compass"];

    public static void Draw(Ink ink, int kind, Tone main, Tone trim, Tone gem)
    {
        switch (kind)
        {
            case 0:
                ink.Solid(Shape.Oval(0, 14, 36, 34).Less(Shape.Oval(0, 15, 21, 20)), trim, 7, 4)
                    .Solid(Shape.Blob("-16 -48!, 16 -48!, 28 -32!, 0 -6!, -28 -32!"), gem, 7, 4).Mark(Shape.Blob("-12 -42!, 4 -42!, -4 -30!, -18 -32!"), Shine);
                break;
            case 1:
                ink.Rope(Shape.Curve("-30 -44, -26 -14, 0 4, 26 -14, 30 -44"), trim, 9).Solid(Shape.Oval(0, 20, 27, 27), trim, 7, 4)
                    .Solid(Shape.Oval(0, 20, 16, 16), gem, 6, 3).Mark(Shape.Oval(6, 13, 4, 5), Shine);
                break;
            case 2:
                ink.Solid(Shape.Blob("-30 -46!, 8 -46!, 10 -4, 40 14, 46 42!, -30 42!, -34 10"), main, 10, 4).Solid(Shape.Box(-36, -50, 50, 20, 8), trim, 5, 0)
                    .Solid(Shape.Blob("-34 34, 48 34, 48 48, -34 48"), Dark, 3, 2).Solid(Shape.Oval(-12, -6, 9, 9), gem, 3, 2);
                break;
            case 3:
                ink.Solid(Shape.Blob("-24 44!, 22 44!, 24 16, 44 2, 38 -14, 20 -4, 22 -38, 2 -46, -24 -38, -30 -4"), main, 9, 4)
                    .Line(Shape.Curve("-8 -42, -9 -20"), main.Line).Line(Shape.Curve("8 -42, 8 -20"), main.Line)
                    .Solid(Shape.Box(-30, 22, 60, 26, 9), trim, 6, 4)
                    .Solid(Shape.Oval(0, 35, 8, 8), gem, 3, 2, 2.6f);
                break;
            case 4:
                ink.Solid(Shape.Blob("-50 -14, 0 -4, 50 -14, 50 16, 0 26, -50 16"), main, 8, 4).Solid(Shape.Box(-21, -18, 42, 46, 9), trim, 7, 4)
                    .Solid(Shape.Oval(0, 5, 11, 12), gem, 4, 3);
                break;
            case 5:
                ink.Solid(Shape.Blob("-20 -40, 20 -40, 34 0, 46 42!, 24 36, 8 46, -8 38, -26 46, -46 38!, -34 0"), main, 12, 4)
                    .Line(Shape.Curve("-10 -10, -16 34"), main.Line).Line(Shape.Curve("12 -10, 16 32"), main.Line)
                    .Solid(Shape.Blob("-26 -46, 0 -36, 26 -46, 28 -28, 0 -20, -28 -28"), trim, 5, 0).Solid(Shape.Oval(0, -30, 9, 9), gem, 3, 2);
                break;
            case 6:
                ink.Solid(Shape.Blob("-30 44!, -20 24, 20 24, 30 44!"), trim, 5, 3).Solid(Shape.Oval(0, -8, 38, 38), gem, 13, 5)
                    .Mark(Shape.Oval(-8, 4, 18, 12, -20), main.Light.Fade(0.6f)).Mark(Shape.Star(8, -14, 4, 15, 5), SKColors.White);
                break;
            case 7:
                ink.Solid(Shape.Blob("-34 46!, -30 4, -6 -34, 40 -50!, 42 -8, 26 -6!, 24 16, 4 14!, -8 32"), main, 10, 4)
                    .Line(Shape.Curve("-38 50, -14 8, 28 -38"), main.Line, 5).Solid(Shape.Oval(-30, 40, 9, 9), gem, 3, 2);
                break;
            case 8:
                ink.Solid(Shape.Blob("-40 -38!, 0 -46, 40 -38!, 40 4, 24 32, 0 48!, -24 32, -40 4"), trim, 8, 4)
                    .Solid(Shape.Blob("-28 -28!, 0 -34, 28 -28!, 28 2, 16 22, 0 34!, -16 22, -28 2"), main, 8, 3)
                    .Solid(Shape.Oval(0, -2, 12, 12), gem, 4, 3, 3);
                break;
            case 9:
                ink.Solid(Shape.Blob("-12 -40!, 12 -40!, 12 -18, 40 14, 30 44, -30 44, -40 14, -12 -18"), "#DDF3FA", 0, 0)
                    .Solid(Shape.Blob("-32 8, 0 14, 32 4, 32 32, 24 40, -24 40, -32 32"), gem, 6, 3, 0, false).Mark(Shape.Oval(-8, 24, 5, 5), Shine)
                    .Mark(Shape.Oval(10, 30, 4, 4), Shine).Solid(Shape.Box(-17, -54, 34, 17, 7), trim, 4, 3);
                break;
            case 10:
                ink.Rope(Shape.Oval(0, -42, 10, 10), trim, 7).Solid(Shape.Blob("-44 28!, -30 10, -26 -22, 0 -38, 26 -22, 30 10, 44 28!, 0 36"), main, 10, 4)
                    .Solid(Shape.Oval(0, 38, 11, 10), gem, 4, 3);
                break;
            default:
                ink.Solid(Shape.Oval(0, 2, 44, 44), trim, 9, 5).Solid(Shape.Oval(0, 2, 32, 32), "#FFFDF6", 6, 0)
                    .Solid(Shape.Blob("0 -24!, 10 2!, -10 2!"), gem, 3, 2, 2.5f).Solid(Shape.Blob("0 28!, 10 2!, -10 2!"), main, 3, 2, 2.5f)
                    .Solid(Shape.Box(-8, -54, 16, 13, 4), trim, 3, 2);
                break;
        }
    }
}
