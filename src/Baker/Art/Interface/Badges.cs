/*
 * Builds the badge icons as stamps whose drawing is held in a lambda over the career or rank. Both
 * kinds layer their shapes from back to front, so the order of the calls decides what covers what.
 * All names each badge and gathers careers first, then ranks.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Core.Shape;

namespace Baker.Art.Interface;

/// <summary>Careers and arena ranks.</summary>
public static class Badges
{
    /// <summary>
    /// Four metals times three steps; Arena's arithmetic rests on the same three.
    /// </summary>
    public const int Ranks = 12;

    /// <summary>
    /// Inside this class the plain name Career means this method in an expression, so the enum's
    /// values are written with their namespace.
    /// </summary>
    public static Stamp Career(Career career) => new(ink =>
    {
        Tone t = career switch
        {
            Figures.Career.Knight => "#5C86D8",
            Figures.Career.Berserker => "#E8604F",
            Figures.Career.Cleric => "#F28FB4",
            Figures.Career.Alchemist => "#5DBB63",
            Figures.Career.Wizard => "#9A62F0",
            Figures.Career.Ranger => "#3FA7A3",
            _ => "#E8963D",
        };
        // A hexagon: elements are round, so the two never mix.
        ink.Solid(Star(0, 0, 6, 52, 47, -90), t, 10, 5);
        // The glyph is cut and joined into a single path, so that the shadow and the white sign
        // can both be drawn from it.
        using var glyph = career switch
        {
            Figures.Career.Knight => Blob("-24 -24!, 0 -30, 24 -24!, 24 4, 12 22, 0 32!, -12 22, -24 4").Less(Blob("-4 -22!, 4 -22!, 4 22!, -4 22!")),
            Figures.Career.Berserker =>
                Blob("-5 32!, -5 -30!, 5 -30!, 5 32!").Plus(Blob("4 -28!, 30 -24, 30 6!, 16 2, 4 0!")).Plus(Blob("-4 -28!, -30 -24, -30 6!, -16 2, -4 0!")),
            Figures.Career.Cleric =>
                Blob("0 30!, -30 0, -26 -22, -10 -28, 0 -16!, 10 -28, 26 -22, 30 0").Less(Box(-4, -14, 8, 26, 1).Plus(Box(-13, -5, 26, 8, 1))),
            Figures.Career.Alchemist => Blob("-9 -30!, 9 -30!, 9 -10, 28 18, 20 30, -20 30, -28 18, -9 -10").Less(Oval(-5, 14, 5, 5)).Less(Oval(9, 20, 4, 4)),
            Figures.Career.Wizard => Blob("-32 24!, -14 14, -4 -32!, 20 -22!, 12 -10, 16 14, 32 24!, 0 32"),
            Figures.Career.Ranger =>
                Blob("-14 -32!, 14 -16, 22 0, 14 16, -14 32!, -6 14, 4 0, -6 -14").Plus(Box(-30, -4, 44, 8, 2)).Plus(Blob("22 -11!, 36 0!, 22 11!")),
            _ => Oval(0, 0, 28, 28).Less(Oval(0, 0, 19, 19)).Plus(Oval(0, 0, 7, 7)).Plus(Box(-3.5f, -36, 7, 20, 2)).Plus(Box(-3.5f, 16, 7, 20, 2))
                .Plus(Box(-36, -3.5f, 20, 7, 2)).Plus(Box(16, -3.5f, 20, 7, 2)),
        };
        // The same glyph 4 lower in a faded line color gives the shadow, and has to come first.
        ink.Mark(glyph.Moved(0, 4), t.Line.Fade(0.55f)).Mark(glyph, SKColors.White);
    });

    /// <summary>Four metals, three steps each: more leaves, then wings, then a crown.</summary>
    public static Stamp Arena(int rank) => new(ink =>
    {
        // Ranks count from 1. Rank 8 gives metal 7 / 3 = 2 and step 7 % 3 + 1 = 2; rank 12 gives
        // metal 3 and step 3.
        int metal = (rank - 1) / 3, step = (rank - 1) % 3 + 1;
        var (body, rim, gem) = ((Tone, Tone, Tone))(metal switch
        {
            0 => ((Tone)"#C98A5A", (Tone)"#E8B98A", (Tone)"#7BCB5A"),
            1 => ((Tone)"#9FB2D0", (Tone)"#DDE6F5", (Tone)"#5CC3F5"),
            2 => ((Tone)"#F2A62E", (Tone)"#FFE27F", (Tone)"#FF5F86"),
            _ => ((Tone)"#8E5FE0", (Tone)"#FFCB3D", (Tone)"#7FF0FF"),
        });
        // Wings or leaves go down before the shield, which hides their inner ends. The two lower
        // metals get 2 and 3 leaves a side, each higher and more upright than the last.
        if (metal >= 2)
            foreach (int s in (int[])[-1, 1])
                ink.Solid(Blob($"{s * 30} -20, {s * 56} -44, {s * 88} -46!, {s * 78} -26, {s * 86} -12!, {s * 70} -2, {s * 74} 14!, {s * 34} 18"), "#FFFDF6", 7, 0);
        else
            foreach (int s in (int[])[-1, 1])
                for (int i = 0; i < 2 + metal; i++)
                    ink.At(s * (40 + i * 3), 34 - i * 24, () => ink.Solid(Blob("0 8, -11 -6, 0 -26!, 11 -6"), "#7BCB5A", 4, 2), s * (50 - i * 14));
        ink.Solid(Blob("-42 -40!, 0 -50, 42 -40!, 42 6, 26 36, 0 54!, -26 36, -42 6"), rim, 8, 4)
            .Solid(Blob("-30 -30!, 0 -38, 30 -30!, 30 4, 18 26, 0 40!, -18 26, -30 4"), body, 10, 3);
        // Centres the row of stars: two stand at -9.5 and 9.5, three at -19, 0 and 19 with the
        // middle one raised by 10.
        for (int i = 0; i < step; i++) ink.Solid(Star((i - (step - 1) / 2f) * 19, step == 3 && i == 1 ? -14 : -4, 5, 12, 6), gem, 3, 2, 2.8f);
        // The crown begins with the second metal and grows with it: 0.86, 1.02, then 1.18.
        if (metal > 0) ink.At(0, -46, () => ink.Solid(Blob("-20 6!, -26 -18!, -10 -9, 0 -28!, 10 -9, 26 -18!, 20 6!"), rim, 4, 2), scale: 0.7f + metal * 0.16f);
    });

    /// <summary>
    /// The enum's first value is skipped and gets no badge. Each read of the property makes the
    /// stamps anew.
    /// </summary>
    public static IEnumerable<(string Name, Stamp Icon)> All =>
        [
            .. Enum.GetValues<Career>().Skip(1).Select(c => ($"career_{c.ToString().ToLowerInvariant()}", Career(c))),
            .. Enumerable.Range(1, Ranks).Select(i => ($"arena_{i}", Arena(i))),
        ];
}
