/*
 * Draws the three pieces of a prize wheel: the booth, the round disc and the hand that points.
 * Fill enters each on the "fair" sheet and moves the origin to the middle of the canvas's width,
 * so shapes can mirror by the sign of x. The booth counts y down from the top edge, while disc and
 * hand have their origin in the canvas's centre. Later shapes cover earlier ones, so the roof
 * comes last.
 */
using Baker.Art.Core;
using Baker.Art.Packing;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Shelves;

/// <summary>The booth of the prize wheel, its disc and its hand. In pixels of the canvas.</summary>
static class FairShelf
{
    const int Stripes = 10, Slices = 16;

    static readonly Tone Velvet = "#4B3577", Teal = "#3FA7A3", Oak = "#D99A5B", Bulb = "#FFF0A8";

    public static void Fill(Catalogue catalogue)
    {
        Add("booth", 880, 1280, 0, Booth);
        Add("disc", 440, 440, 220, Disc);
        Add("hand", 400, 400, 200, Hand);

        void Add(string name, int width, int height, float y, Action<Ink> draw) =>
            catalogue.Add(name, new("fair", width, height, canvas => new Stamp(draw).Draw(canvas, width / 2f, y)), "Fair");
    }

    static void Booth(Ink ink)
    {
        ink.Solid(Box(-410, 240, 820, 880, 0), Velvet, 0, 0);
        foreach (int side in (int[])[-1, 1]) Post(ink, side * 408);
        var front = Box(-414, 1110, 828, 156, 12);
        ink.Solid(front, Teal, 14, 0).Within(front, () =>
        {
            // The step of two lightens every other board and leaves teal between them: boards
            // start at x -415, -249, -83, 83 and 249.
            for (int plank = -5; plank < 5; plank += 2) ink.Mark(Box(plank * 83, 1114, 83, 148, 0), White.Base.Fade(0.22f));
        });
        ink.Solid(Box(-430, 1092, 860, 34, 12), Oak, 8, 4);
        Roof(ink);
    }

    static void Post(Ink ink, float x)
    {
        ink.Solid(Box(x - 17, 240, 34, 870, 8), Red, 6, 3);
        for (int y = 340; y < 1090; y += 66) Lamp(ink, x, y, 10);
    }

    static void Roof(Ink ink)
    {
        const float Ridge = 250, Eaves = 428, Top = 70, Hem = 236;
        for (int stripe = 0; stripe < Stripes; stripe++)
        {
            // Both edges run from -1 to 1, so stripe 0 spans -1 to -0.8. One stripe's right edge
            // equals the next one's left edge, which leaves no gap between them.
            float from = 2f * stripe / Stripes - 1, to = 2f * (stripe + 1) / Stripes - 1;
            var cloth = stripe % 2 == 0 ? Red : White;
            var slope = Blob($"{(int)(from * Ridge)} {Top}!, {(int)(to * Ridge)} {Top}!, {(int)(to * Eaves)} {Hem}!, {(int)(from * Eaves)} {Hem}!");
            // The second box cuts off everything above the hem, so only the rounded lower end of
            // the first hangs down as a scallop, from y 236 to 300.
            ink.Solid(Box(from * Eaves, Hem - 44, (to - from) * Eaves, 108, 42).And(Box(-440, Hem, 880, 80, 0)), cloth, 12, 0).Solid(slope, cloth, 0, 4);
        }
        ink.Solid(Box(-432, Hem - 8, 864, 16, 8), Gold, 4, 2);
        foreach (int side in (int[])[-1, 1])
            ink.Rope(Curve($"{side * 330} 140, {side * 330} 30"), Wood, 8)
                .Solid(Blob($"{side * 334} 28!, {side * 372} 34, {side * 414} 54!, {side * 372} 68, {side * 334} 78!"), side < 0 ? Blue : Green, 6, 3)
                .Solid(Oval(side * 330, 22, 11, 11), Gold, 3, 2);
    }

    static void Disc(Ink ink)
    {
        Tone[] paints = [Red, White, Teal, White, Gold, White, Purple, White];
        ink.Solid(Oval(0, 0, 208, 208), Oak, 10, 4);
        for (int slice = 0; slice < Slices; slice++)
        {
            // The triangle opens about 11.26 degrees to each side, half of 360 / 16. Another
            // number of slices needs another half width than 40, or wedges gap or overlap.
            var wedge = Blob("0 0!, 201 -40!, 201 40!").And(Oval(0, 0, 178, 178)).Turned(slice * 360f / Slices);
            ink.Solid(wedge, paints[slice % paints.Length], 0, 0, outline: false);
            // Radius 193 is the middle of the wooden rim between 178 and 208, and each lamp sits
            // at the centre of a wedge.
            var (sin, cos) = MathF.SinCos(slice * MathF.Tau / Slices);
            Lamp(ink, 193 * cos, 193 * sin, 8);
        }
    }

    static void Hand(Ink ink) => ink
        .Solid(Blob("0 -186!, 44 -110!, 16 -118!, 20 50!, 38 92!, 0 76!, -38 92!, -20 50!, -16 -118!, -44 -110!"), Dark, 7, 4)
        .Solid(Oval(0, 0, 46, 46), Gold, 9, 4)
        .Solid(Star(0, 2, 5, 30, 14), White, 3, 0, outline: false);

    static void Lamp(Ink ink, float x, float y, float radius) =>
        ink.Glow(x, y, radius * 2.6f, Bulb.Base, 0.6f).Solid(Oval(x, y, radius, radius), Bulb, 2, 1, 2, outline: false);
}
