/*
 * Draws small treasures around 0, 0 on the Ink it is given, in tones the caller picks, and keeps
 * no state. Every chain runs from back to front, so its order matters.
 */
using Baker.Art.Core;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Interface;

/// <summary>Small treasures in any two colors, with a stone.</summary>
public static class Trinkets
{
    /// <summary>
    /// The collar follows the cloth and its folds to cover the upper edge, and the stone closes the
    /// collar.
    /// </summary>
    public static void Cloak(Ink ink, Tone main, Tone trim, Tone gem) =>
        ink.Solid(Shape.Blob("-20 -40, 20 -40, 34 0, 46 42!, 24 36, 8 46, -8 38, -26 46, -46 38!, -34 0"), main, 12, 4)
            .Line(Shape.Curve("-10 -10, -16 34"), main.Line).Line(Shape.Curve("12 -10, 16 32"), main.Line)
            .Solid(Shape.Blob("-26 -46, 0 -36, 26 -46, 28 -28, 0 -20, -28 -28"), trim, 5, 0).Solid(Shape.Oval(0, -30, 9, 9), gem, 3, 2);

    /// <summary>
    /// The trim fills the whole shield; the smaller main shape, 28 wide to each side instead of 40,
    /// leaves it showing as a rim.
    /// </summary>
    public static void Shield(Ink ink, Tone main, Tone trim, Tone gem) =>
        ink.Solid(Shape.Blob("-40 -38!, 0 -46, 40 -38!, 40 4, 24 32, 0 48!, -24 32, -40 4"), trim, 8, 4)
            .Solid(Shape.Blob("-28 -28!, 0 -34, 28 -28!, 28 2, 16 22, 0 34!, -16 22, -28 2"), main, 8, 3)
            .Solid(Shape.Oval(0, -2, 12, 12), gem, 4, 3, 3);

    /// <summary>
    /// Here gem colors the liquid. Bubbles follow it, and the stopper hides the bottle's mouth.
    /// </summary>
    public static void Potion(Ink ink, Tone trim, Tone gem) =>
        ink.Solid(Shape.Blob("-12 -40!, 12 -40!, 12 -18, 40 14, 30 44, -30 44, -40 14, -12 -18"), "#DDF3FA", 0, 0)
            .Solid(Shape.Blob("-32 8, 0 14, 32 4, 32 32, 24 40, -24 40, -32 32"), gem, 6, 3, 0, false).Mark(Shape.Oval(-8, 24, 5, 5), Shine)
            .Mark(Shape.Oval(10, 30, 4, 4), Shine).Solid(Shape.Box(-17, -54, 34, 17, 7), trim, 4, 3);

    /// <summary>
    /// The ring goes first so that the dome covers its foot.
    /// </summary>
    public static void Bell(Ink ink, Tone main, Tone trim, Tone gem) =>
        ink.Rope(Shape.Oval(0, -42, 10, 10), trim, 7).Solid(Shape.Blob("-44 28!, -30 10, -26 -22, 0 -38, 26 -22, 30 10, 44 28!, 0 36"), main, 10, 4)
            .Solid(Shape.Oval(0, 38, 11, 10), gem, 4, 3);
}
