/*
 * Builds a map for one theme as five drawings stacked from the sky to the foreground, and paints
 * any part of it into a picture. View puts the canvas into map pixels and runs each layer whose
 * area touches the wanted part. Sky, Far, Near and Front each paint one layer; the floor is left
 * to Floor. Sky and Near take their scatter from seeded generators, so the order of their random
 * calls is part of the look.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.World.Stage;

namespace Baker.Art.World;

/// <summary>A map as five layers. Far layers are pale, low in contrast and without lines, so that figures stand out.</summary>
public sealed class Scenery(Theme theme)
{
    /// <summary>
    /// The order is the drawing order, back to front. Areas are left, top, right and bottom, and
    /// overlap so that a nearer layer covers the lower edge of the one behind. Each read builds a
    /// new array and a new Floor.
    /// </summary>
    public Layer[] Layers =>
    [
        new("sky", 0.04f, new(0, 0, Width, 1240), 0.5f, Sky),
        new("far", 0.25f, new(0, 200, Width, 1260), 0.75f, Far),
        new("near", 0.70f, new(0, 700, Width, 1290), 0.9f, Near),
        new("floor", 1f, new(0, 1090, Width, Height), 0.7f, new Floor(theme).Draw),
        new("front", 1.2f, new(0, 1900, Width, Height), 0.5f, Front),
    ];

    /// <summary>Fills a picture with a part of the map, given in its pixels.</summary>
    public void View(SKCanvas canvas, SKRect part, float width)
    {
        canvas.Save();
        // Scale comes before Translate so that the part's corner is moved to zero first and then
        // scaled. A part 600 wide from x 900, shown at width 300, puts map x 1000 at 50. The one
        // factor serves both directions, so part needs a width above zero.
        canvas.Scale(width / part.Width);
        canvas.Translate(-part.Left, -part.Top);
        // Area only decides whether a layer is drawn; it does not clip. Share is not used, so the
        // layers lie as at the camera's home.
        foreach (var layer in Layers.Where(layer => layer.Area.IntersectsWith(part))) layer.Draw(canvas);
        canvas.Restore();
    }

    void Sky(SKCanvas c)
    {
        // Clamp keeps the top colour above y 420 and the low colour below the horizon. The middle
        // colour sits at 420 + 0.62 * 710, about y 860.
        using var sky = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 420), new(0, Horizon), [Hex(theme.SkyTop), Hex(theme.SkyMid), Hex(theme.SkyLow)],
                [0, 0.62f, 1], SKShaderTileMode.Clamp),
        };
        c.DrawRect(0, 0, Width, 1240, sky);
        if (theme.Stars)
        {
            var random = new Random(2);
            for (int i = 0; i < 130; i++)
                c.DrawPath(Shape.Star(random.Next(0, 2400), 300 + random.NextSingle() * 560, 4, 4 + random.Next(0, 8), 2),
                    Ink.Fill(SKColors.White.Fade(0.3f + random.NextSingle() * 0.5f)));
        }
        if (!theme.Sunless)
        {
            using var halo = new SKPaint
            {
                Shader = SKShader.CreateRadialGradient(new(1420, 760), 560, [Hex(theme.Sun).Fade(0.85f), Hex(theme.Sun).Fade(0.25f), Hex(theme.Sun).Fade(0)],
                    [0.1f, 0.42f, 1], SKShaderTileMode.Clamp),
            };
            c.DrawRect(0, 0, Width, 1240, halo);
            c.DrawCircle(1420, 760, 84, Ink.Fill(Hex(theme.Sun)));
        }
        Clouds.Draw(c, theme);
    }

    void Far(SKCanvas c)
    {
        Ridges.Draw(new Wash(c, theme, 0.42f));
        // At moves the origin to the landmark's foot and scales it by 0.7, so a point at -200 ends
        // 140 pixels above LandmarkY. A theme without a landmark draws nothing here.
        new Wash(c, theme, 0.14f).At(LandmarkX, LandmarkY, () => theme.Landmark?.Invoke(new Wash(c, theme, 0.14f)), 0.7f);
        // A low swell of ground ties the landmark to the land.
        using var swell = Shape.Blob($"-100 {Horizon - 10}, 300 {Horizon - 52}, 700 {Horizon - 20}, 1150 {Horizon - 50}, 1600 {Horizon - 26}, 2000 {Horizon - 56}, 2500 {Horizon - 18}!, 2500 1300!, -100 1300!");
        c.DrawPath(swell, Ink.Fill(Hex(theme.Mid).Mix(Hex(theme.SkyLow), 0.22f)));
        // Cutting away a copy moved 12 pixels down leaves only a thin light rim along the top.
        c.DrawPath(swell.Less(swell.Moved(0, 12)), Ink.Fill(SKColors.White.Fade(0.25f)));
    }

    /// <summary>Tall growth on both sides; the middle stays open for the landmark and the machine.</summary>
    void Near(SKCanvas c)
    {
        // The seed is seven times the length of the name, so a new name of another length
        // rearranges the growth.
        var random = new Random(theme.Name.Length * 7);
        foreach (var (haze, y, scale) in ((float, float, float)[])[(0.36f, Horizon + 6, 0.66f), (0f, Horizon + 42, 1f)])
        {
            var wash = new Wash(c, theme, haze);
            for (float x = 40; x < Width; x += (150 + random.Next(0, 90)) * scale)
            {
                // Size is drawn before the gap test, so a skipped place still uses up a random
                // number. Moving the test above it would change every plant after a gap.
                float s = scale * (0.8f + random.NextSingle() * 0.4f);
                bool open = scale > 0.8f ? x is > 480 and < 1430 : x is > 400 and < 900;
                if (open) continue;
                bool tall = random.NextSingle() < 0.55f;
                c.DrawOval(x, y + 10 * s, 80 * s, 14 * s, Ink.Fill(wash.Air(Hex(theme.GrassDark)).Fade(0.55f)));
                wash.At(x, y, () => { if (tall) Growths.Tall(wash, random.Next()); else Growths.Low(wash, random.Next()); }, s);
            }
        }
    }

    /// <summary>The country's own growth, large and dark at the lower corners: depth for little.</summary>
    void Front(SKCanvas c)
    {
        SKColor dark = Hex(theme.TreeShade).Mix(Ink.Outline, 0.62f);
        // The filter works on the finished layer at Restore: it covers what is there with 86
        // percent of the dark tone and leaves empty places empty.
        using var night = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(dark.Fade(0.86f), SKBlendMode.SrcATop) };
        c.SaveLayer(night);
        var wash = new Wash(c, theme, 0);
        // Banks for it to grow on, down to the edge of the map.
        wash.Add(Shape.Blob("-60 2300!, 380 2310, 620 2380, 730 2580, 800 3260!, -60 3260!"), theme.GrassDark, 0);
        wash.Add(Shape.Blob("2460 2300!, 1910 2310, 1670 2380, 1560 2580, 1490 3260!, 2460 3260!"), theme.GrassDark, 0);
        foreach (var (x, y) in ((float, float)[])[(640, 2540), (1650, 2560), (700, 2780), (1590, 2800)])
            wash.At(x, y, () => Growths.Low(wash, (int)y), 2, x < 900 ? 14 : -14);
        foreach (var (x, size, seed) in ((float, float, int)[])[(500, 2.6f, 3), (1790, 2.7f, 6), (60, 3f, 8), (2010, 3.2f, 5), (2340, 3.4f, 4)])
            wash.At(x, 2360, () => Growths.Low(wash, seed), size, x < 900 ? -8 : 8);
        c.Restore();
    }
}
