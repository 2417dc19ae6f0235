/*
 * Paints the cottage, the lantern and the balloon that larger scenes reuse, and holds the colours
 * they share. Each method layers shapes on the given Wash from back to front, so the order of the
 * Add calls decides what covers what.
 */
using Baker.Art.Core;

namespace Baker.Art.World;

/// <summary>The colors and small things that several buildings share.</summary>
public static class LandmarkParts
{
    public const string Dark = "#4A3A5E", Cream = "#FFF4E0", Lamp = "#FFD36B";

    /// <summary>
    /// Numbers are relative to (x, y). The walls end at -56 + 80 = 24, so the foot stands 24 * s
    /// below y.
    /// </summary>
    public static void Cottage(Wash w, float x, float y, float s) => w.At(x, y, () => w.Add(Shape.Box(20, -128, 20, 60, 4), w.Theme.Wall, 4)
        .Add(Shape.Box(-50, -56, 100, 80, 6), w.Theme.Wall, 14).Add(Shape.Blob("-72 -44!, -20 -114, 0 -122, 20 -114, 72 -44!, 0 -54"), w.Theme.Roof, 13)
        .Add(Shape.Box(-30, -32, 24, 26, 6), Lamp, 0).Add(Shape.Box(10, -24, 26, 48, 12), Dark, 0), s);

    public static void Hanging(Wash w, float x, float y) => w.Glow(x, y + 12, 84, "#FFC86B", 0.55f).Line(Shape.Curve($"{x} {y - 44}, {x} {y - 14}"), Dark, 5)
        .Add(Shape.Box(x - 16, y - 14, 32, 40, 9), "#FFE3A1", 7).Add(Shape.Box(x - 20, y - 20, 40, 9, 4), Dark, 0)
        .Add(Shape.Box(x - 20, y + 24, 40, 9, 4), Dark, 0);

    public static void Balloon(Wash w, float x, float y, string c, float s = 1) => w.At(x, y,
        () => w.Add(Shape.Blob("0 42!, -36 18, -42 -16, -22 -42, 0 -38, 22 -42, 42 -16, 36 18"), c, 10)
        .Add(Shape.Blob("2 -38, 6 -58, 30 -66!, 24 -48"), "#7BD65B", 3).Add(Shape.Oval(17, -17, 7, 11, -30), "#FFFFFF", 0), s);
}
