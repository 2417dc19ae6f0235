/*
 * Paints the ground of a theme from the horizon down. Draw lays the grass and keeps its outline as
 * a clip, then Way paints the path with its pattern, and Edge sets plants, specks and rails around
 * it. Outline gives the shape of the path to both, and Shore gives its lower edge to Outline and
 * to the fringe of grass in Edge. Way and Edge have their own Random with a fixed seed, so the
 * scatter is the same on each run, but only as long as the numbers are drawn in the same order.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.World.Stage;

namespace Baker.Art.World;

/// <summary>The ground, seen slightly from above. The fight happens on the path: the calmest place of the picture.</summary>
public sealed class Floor(Theme theme)
{
    /// <summary>
    /// Outline and the patterns in Way count from these two. The ring's centre of 1740 is their
    /// middle written as a plain number, and the grid in Edge starts at its own 1930, so moving the
    /// path means changing those as well.
    /// </summary>
    const float Top = 1290, Bottom = 2190;

    public void Draw(SKCanvas canvas)
    {
        // The sides lie 60 units outside the range 0 to 2400 in which the patterns are scattered,
        // so their ends stay out of it.
        using var field = Shape.Blob($"-60 {Horizon + 34}!, 300 {Horizon + 8}, 800 {Horizon + 30}, 1300 {Horizon + 6}, 1900 {Horizon + 26}, 2460 {Horizon + 10}!, 2460 3300!, -60 3300!");
        using var grass = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(new(0, Horizon), new(0, 2500), [Hex(theme.GrassLight), Hex(theme.Grass), Hex(theme.GrassDark)],
                [0, 0.30f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(field, grass);
        canvas.Save();
        // Holds for Way and Edge too, so nothing they draw rises above the wavy upper edge of the
        // grass.
        canvas.ClipPath(field, antialias: true);
        for (int i = 0; i < 26; i++)
        {
            // Multiples taken modulo a range scatter the patches without a Random. The first six
            // lie just below the horizon, the others from y = 2248 down to 3065, which leaves out
            // the band that the path covers.
            float x = i * 397 % 2400, y = i < 6 ? Horizon + 70 + i * 20 : 1990 + i * 43, w = 240 + i * 83 % 230, h = 30 + i * 17 % 30;
            canvas.DrawPath(Shape.Blob($"{x - w} {y}, {x - w * 0.5f} {y - h}, {x + w * 0.3f} {y - h * 0.8f}, {x + w} {y}, {x + w * 0.4f} {y + h}, {x - w * 0.4f} {y + h * 0.7f}"),
                Ink.Fill(Hex(theme.GrassLight).Fade(0.42f)));
        }
        // The path has to come first, because the tufts and plants of Edge hang over its rim.
        Way(canvas);
        Edge(canvas);
        canvas.Restore();
    }

    /// <summary>Lower edge of the path. It opens toward the lower right, where the enemies come from; grass fills the corner that the team leaves free.</summary>
    static float Shore(float x) { float t = Math.Clamp((x - 620) / 860, 0, 1); return Bottom - 240 * (1 - t * t * (3 - 2 * t)) + 14 * MathF.Sin(x / 130); }

    /// <summary>
    /// Positive grow moves the rim outward, negative inward; the carpet grows only up and down. The
    /// last shape follows the upper edge to the right and comes back along Shore in 17 points from
    /// x = 2480 to -80, so the two must keep opposite directions. Shore lies at about 1950 up to x
    /// = 620, at 2070 halfway at 1050 and at 2190 from 1480 on, give or take 14.
    /// </summary>
    SKPath Outline(float grow = 0) => theme.Ground == Ground.Ring
        ? Shape.Oval(1200, 1740, 1040 + grow, 470 + grow)
        : theme.Ground == Ground.Carpet
        ? Shape.Box(-80, Top + 20 - grow, 2560, Bottom - Top - 20 + grow * 2, 0)
        : Shape.Blob($"-80 {Top + 30 - grow}, 300 {Top - 6 - grow}, 760 {Top + 24 - grow}, 1250 {Top - 14 - grow}, 1800 {Top + 20 - grow}, 2480 {Top - grow}, "
            + string.Join(", ", Enumerable.Range(0, 17).Select(i => $"{2480 - i * 160} {Shore(2480 - i * 160) + grow}")));

    void Way(SKCanvas canvas)
    {
        using var path = Outline();
        // The path covers this raised copy except for a dark rim 13 units high along its far side.
        canvas.DrawPath(path.Moved(0, -13), Ink.Fill(Hex(theme.GrassDark).Fade(0.7f)));
        canvas.DrawPath(path, Ink.Fill(Hex(theme.Path)));
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        // Taking away a copy lowered by 19 leaves a band of that depth along the far edge, which
        // makes the path look sunk into the grass.
        canvas.DrawPath(path.Less(path.Moved(0, 19)), Ink.Fill(Hex(theme.PathEdge).Fade(0.75f)));
        // The ovals below and the pattern after them share this Random: another oval would move
        // the slabs and pebbles too.
        var random = new Random(8);
        for (int i = 0; i < 34; i++)
            canvas.DrawOval(random.Next(0, 2400), Top + 60 + i * 27, 180 + random.Next(0, 230), 17 + random.Next(0, 12), Ink.Fill(Hex(theme.PathLight).Fade(0.7f)));
        switch (theme.Ground)
        {
            case Ground.Slabs:
                // Loose paving: rows grow toward the eye, every third stone has sunk into the ground.
                float top = Top + 30;
                for (int row = 0; top < Bottom + 40; row++)
                {
                    // Rows are 46, 55, 64 units high and so on. The start left of 0 differs from
                    // row to row, so the joints do not line up.
                    float high = 46 + row * 9, x = -random.Next(0, 180);
                    while (x < 2400)
                    {
                        float wide = high * (2.2f + random.NextSingle() * 2.4f);
                        // Next gives 0 to 4, so about two stones in five are left out. Their width
                        // still counts below, which leaves a gap.
                        if (random.Next(0, 5) > 1)
                        {
                            // A darker copy 5 units lower shows as the front edge of the stone.
                            canvas.DrawPath(Shape.Box(x + 6, top + 5, wide - 12, high - 10, high * 0.36f), Ink.Fill(Hex(theme.PathEdge).Fade(0.22f)));
                            canvas.DrawPath(Shape.Box(x + 6, top, wide - 12, high - 10, high * 0.36f), Ink.Fill(Hex(theme.PathLight).Fade(0.55f)));
                        }
                        x += wide;
                    }
                    top += high;
                }
                break;
            case Ground.Carpet:
                foreach (float y in (float[])[Top + 52, Bottom - 46])
                {
                    canvas.DrawRect(0, y, 2400, 13, Ink.Fill(Hex(theme.Bloom).Fade(0.4f)));
                    // The far stripe has its stars below it and the near stripe above, so both
                    // rows face the middle of the carpet.
                    for (int i = 0; i < 26; i++)
                        canvas.DrawPath(Shape.Star(i * 96 + 40, y + (y < 1600 ? 36 : -22), 4, 15, 8), Ink.Fill(Hex(theme.Bloom).Fade(0.34f)));
                }
                break;
            case Ground.Ring:
                // A line that runs 60 units inside the rim.
                canvas.DrawPath(Outline(-60), Ink.Stroke(SKColors.White.Fade(0.55f), 13));
                break;
            // Planks have no case of their own: they get these pebbles here and their rails in
            // Edge.
            default:
                for (int i = 0; i < 76; i++)
                {
                    float x = random.Next(0, 2400), y = Top + 60 + random.NextSingle() * 880, r = 7 + random.NextSingle() * 11;
                    canvas.DrawOval(x, y + r * 0.35f, r * 1.7f, r * 0.75f, Ink.Fill(Hex(theme.PathEdge).Fade(0.6f)));
                    canvas.DrawOval(x, y, r * 1.6f, r * 0.65f, Ink.Fill(Hex(theme.PathLight)));
                }
                break;
        }
        canvas.Restore();
    }

    void Edge(SKCanvas canvas)
    {
        var random = new Random(12);
        var wash = new Wash(canvas, theme, 0);
        // Wider than the path by 50, so that the scattered marks keep a distance from its rim.
        using var way = Outline(50);
        bool leafy = theme.Growth is Growth.Round or Growth.Fern or Growth.Lantern;
        // One mark per cell of a loose grid: even, but never in rows.
        for (int i = 0; i < 168; i++)
        {
            // Cells 0 to 23 form one row below the horizon, 100 units apart. The other 144 make
            // twelve rows of twelve, 200 by 100 units each, starting at y = 1930, and their marks
            // grow toward the eye: scale 1 at 1930, 2 at 2830.
            bool above = i < 24;
            float x = above ? i * 100 + random.Next(0, 90) : i % 12 * 200 + random.Next(0, 190),
                y = above ? Horizon + 50 + random.Next(0, 100) : 1930 + (i / 12 - 2) * 100 + random.Next(0, 90), s = above ? 0.8f : 1 + (y - 1930) / 900;
            // Drawn before the test for the path, so a skipped cell uses up as many numbers as a
            // filled one and the marks after it stay where they are.
            int kind = random.Next(0, 10);
            if (way.Contains(x, y)) continue;
            // Leafy ground gets tufts for 0 to 4. Elsewhere 1 falls through to the specks, while
            // 0, 2, 3 and 4 leave the cell empty.
            if (kind < 5 && leafy) Tuft(canvas, x, y, s, kind < 2 ? Hex(theme.GrassLight) : Hex(theme.GrassDark).Fade(0.75f));
            else if (kind is 5 or 6 or 1)
            {
                wash.At(x, y, () => Growths.Speck(wash, i), s);
                wash.At(x + 34 * s, y + 13 * s, () => Growths.Speck(wash, i), s * 0.7f);
            }
            else if (kind == 9 && !above) wash.At(x, y, () => Growths.Low(wash, i), s * 0.7f);
        }
        if (theme.Ground == Ground.Planks) Rails(canvas);
        // Blades 40 to 129 units apart, rooted 2 to 21 units below Shore, break up the hard line
        // of the path.
        if (leafy)
            for (float x = -20; x < 2420; x += 40 + random.Next(0, 90))
                Tuft(canvas, x, Shore(x) + random.Next(2, 22), 1.2f, Hex(theme.Grass).Mix(Hex(theme.GrassDark), 0.35f));
        // A few tall things below the fight frame it without covering anybody.
        foreach (var (x, y, s, seed) in ((float, float, float, int)[])[(470, 2110, 1.05f, 4), (1930, 2330, 1.1f, 2), (120, 2200, 1.1f, 3)])
            wash.At(x, y, () => { canvas.DrawOval(0, 10, 84, 15, Ink.Fill(Hex(theme.GrassDark).Fade(0.7f))); Growths.Tall(wash, seed); }, s);
    }

    /// <summary>Behind the fight, where nobody stands.</summary>
    void Rails(SKCanvas canvas)
    {
        for (int i = 0; i < 42; i++) canvas.DrawPath(Shape.Box(i * 58 - 20, 1208, 26, 56, 6), Ink.Fill(Hex("#7A5A5E")));
        foreach (float y in (float[])[1217, 1249])
        {
            // The light strip drawn next covers the upper part of this one and leaves 4 units of
            // shadow under the rail.
            canvas.DrawRect(-10, y + 3, 2420, 7, Ink.Fill(Hex("#4A3A52")));
            canvas.DrawRect(-10, y, 2420, 6, Ink.Fill(Hex("#B8A8C4")));
        }
    }

    /// <summary>
    /// The tuft stands on 0, 0 and is scaled before it is moved, so x and y remain floor
    /// coordinates.
    /// </summary>
    static void Tuft(SKCanvas canvas, float x, float y, float s, SKColor c) =>
        canvas.DrawPath(Shape.Blob("-15 2!, -13 -8, -20 -18, -6 -12, -2 -27, 5 -12, 17 -19, 12 -6, 15 2!, 0 5").Scaled(s, s * 0.9f).Moved(x, y), Ink.Fill(c));
}
