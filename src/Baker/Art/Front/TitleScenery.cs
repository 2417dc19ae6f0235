/*
 * Paints the layers of the title picture, each method on its own and with no shared state. Sky and
 * clouds fill a given area, while rays and hill lie around the canvas origin, so a turned canvas
 * turns them about their own middle. Random generators start from fixed seeds in each call, so the
 * same arguments give the same picture, and one more random call would shift whatever is drawn
 * after it.
 */
using Baker.Art.Core;
using Baker.Art.World;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Front;

/// <summary>The title picture: a round hill above the clouds that turns under the band's feet. Its units are a map's pixels.</summary>
static class TitleScenery
{
    public const float HillRadius = 1000;

    public static void Sky(SKCanvas canvas, SKRect area)
    {
        SKColor[] colors = [Hex("#3567D6"), Hex("#4DB5F5"), Hex("#A5E3FB"), Hex("#FFF3D2"), Hex("#FFD9A8")];
        using var paint = new SKPaint
        { Shader = SKShader.CreateLinearGradient(new(0, area.Top), new(0, area.Bottom), colors, [0, 0.3f, 0.55f, 0.76f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawRect(area, paint);
    }

    public static void Rays(SKCanvas canvas, float radius)
    {
        var light = Hex("#FFFBE8");
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(default, radius, [light.Fade(0.7f), light.Fade(0.2f), light.Fade(0)], SKShaderTileMode.Clamp),
        };
        // Steps of 25.7 degrees with wedges 12 wide leave gaps of 13.7. The light has faded to
        // nothing at the radius, so the wedges show no outer edge.
        for (int ray = 0; ray < 14; ray++) canvas.DrawArc(new(-radius, -radius, radius, radius), ray * 360f / 14, 12, true, paint);
    }

    /// <summary>Grass, the road and what grows beside it, alike all the way round.</summary>
    public static void Hill(SKCanvas canvas)
    {
        var (meadow, random) = (Themes.Meadow, new Random(4));
        var wash = new Wash(canvas, meadow, 0);
        // Each disc covers the middle of the one before, so the depths must rise: the path shows
        // only as the ring from 76 to 236 deep.
        foreach (var (depth, color) in ((float, string)[])[(0, meadow.GrassLight), (16, meadow.Grass), (62, meadow.PathEdge), (76, meadow.Path),
            (236, meadow.GrassLight), (250, meadow.Grass), (400, "#7CC866"), (520, meadow.GrassDark)])
            canvas.DrawCircle(0, 0, HillRadius - depth, Ink.Fill(Hex(color)));
        for (float angle = 0; angle < 358; angle += 5) wash.At(0, 0, () =>
        {
            // A depth minus the radius is a place above the centre: 100 to 214 deep falls on the
            // path, 290 to 479 on the grass.
            float road = random.Next(100, 215) - HillRadius, lawn = random.Next(290, 480) - HillRadius;
            wash.Add(Shape.Oval(0, road, random.Next(26, 64), 6), meadow.PathLight, 0);
            if (random.Next(3) == 0) wash.Add(Shape.Oval(30, random.Next(100, 215) - HillRadius, 13, 8), meadow.PathEdge, 3);
            if (random.Next(5) < 2) wash.At(0, lawn, () => Daisy(wash, random.Next(3) == 0 ? meadow.Bloom : "#FFFFFF"));
            else wash.At(0, lawn, () => wash.Add(Shape.Blob("-16 0!, -20 -22!, -7 -10!, 0 -32!, 7 -10!, 20 -22!, 16 0!"), meadow.GrassLight, 0));
        }, degrees: angle);
    }

    /// <summary>A row of clouds, nearly white so that it can be tinted. The upper kind is solid down to its lower edge.</summary>
    public static void Bank(SKCanvas canvas, SKRect area, bool hangs)
    {
        var random = new Random(hangs ? 8 : 3);
        var mass = Shape.Box(area.Left, hangs ? -60 : 0, area.Width, hangs ? 120 : area.Bottom, 0);
        List<SKPath> crests = [];
        // The step is 1.35 times the crest just made, less than the half widths of two neighbours
        // together, so even a small crest after a large one leaves no gap.
        for (float x = area.Left, r; x < area.Right + 100; x += r * 1.35f)
        {
            r = random.Next(70, 150);
            crests.Add(Shape.Oval(x, random.Next(-10, 30) - (hangs ? 40 : 0), r * 1.1f, r));
            if (hangs) mass = mass.Plus(Shape.Oval(x + 50, 70, r * 1.2f, r * 0.7f));
        }
        mass = crests.Aggregate(mass, Shape.Plus);
        var (white, shade) = (SKColors.White, Hex("#C3D3FB"));
        using var body = new SKPaint
        { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, -80), new(0, 330), [Hex("#EEF3FF"), shade], SKShaderTileMode.Clamp) };
        canvas.DrawPath(mass, body);
        // Taking away a copy moved down and left leaves a lit rim on the upper right edges. The
        // box ends at y 30, which needs a negative area.Top.
        canvas.DrawPath(mass.Less(mass.Moved(-10, 34)).And(Shape.Box(area.Left, area.Top, area.Width, -area.Top + 30, 0)), Ink.Fill(white));
        // A copy moved up leaves the rim of the underside instead.
        if (hangs) canvas.DrawPath(mass.Less(mass.Moved(8, -36)), Ink.Fill(Hex("#B4C4F4")));
    }

    static void Daisy(Wash wash, string color)
    {
        for (int petal = 0; petal < 5; petal++) wash.Add(Shape.Oval(0, -10, 7, 8).Turned(petal * 72), color, 0);
        wash.Add(Shape.Oval(0, 0, 6, 6), "#FFCB3D", 0);
    }
}
