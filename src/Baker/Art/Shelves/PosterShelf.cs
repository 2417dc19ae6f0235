using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Interface;
using Baker.Art.Packing;
using Baker.Art.World;
using SkiaSharp;

namespace Baker.Art.Shelves;

/// <summary>Views of the countries for windows: stamps of the chapters, posters of the side modes, the seasons of the wheel.</summary>
static class PosterShelf
{
    static readonly (string Name, string Theme, string Figure)[] Modes =
    [
        ("specialLEVEL_image_3", "Sunny Meadow", "King Jelly"), ("specialLEVEL_image_8", "Saltglass Harbour", "Admiral Squawk"),
        ("specialLEVEL_image_7", "Kettle Springs", "Baroness Boil"), ("specialLEVEL_image_4", "Whistlewood", "Lord Bristleback"),
        ("egg_thieves", "Egg Tree", "Gullet"), ("endless_ladder", "Ladder", "Cumulamb"),
    ];

    static readonly (string Name, string Theme, Stamp Sign)[] Seasons =
    [
        ("winter", "Mitten Pass", Goods.Shot("flake")), ("spring", "Egg Tree", Goods.Shot("pappus")),
        ("summer", "Saltglass Harbour", Goods.Shot("sun")), ("autumn", "Teapot Dunes", Goods.Shot("acorn")),
    ];

    public static void Fill(Catalogue catalogue)
    {
        foreach (var theme in Themes.Everything)
            catalogue.Add(theme.Slug,
                new("themes", 240, 240, canvas => new Scenery(theme).View(canvas, SKRect.Create(Stage.LandmarkX - 280, 660, 560, 560), 240)), "Images/themes");
        foreach (var (name, theme, figure) in Modes)
            catalogue.Add(name, new("Posters/" + name, 720, 360, canvas =>
            {
                new Scenery(Themes.Find(theme)).View(canvas, SKRect.Create(440, 660, 1200, 600), 720);
                var rig = Roster.Rig(Roster.Find(figure));
                canvas.DrawOval(520, 334, 120, 18, Ink.Fill(Ink.Outline.Fade(0.3f)));
                canvas.Scale(-1, 1);
                rig.Draw(canvas, -520, 334, MathF.Min(1.2f, 300 / rig.Bounds(Pose.Rest).Height), Pose.Rest);
            }), "Images/NewSpTask");
        foreach (var (name, theme, sign) in Seasons)
        {
            catalogue.Add("bg_" + name,
                new("Posters/" + name, 540, 960,
                    canvas => new Scenery(Themes.Find(theme)).View(canvas, SKRect.Create(400, 200, 900, 1600), 540)), "Images/luckydraw");
            catalogue.Add("title_" + name, new("Posters/" + name, 540, 170, canvas => Garland(canvas, sign)), "Images/luckydraw");
        }
    }

    /// <summary>A ribbon for the title, between two signs of the season.</summary>
    static void Garland(SKCanvas canvas, Stamp sign)
    {
        Kit.Ribbon(canvas, SKRect.Create(8, 40, 524, 96), Skin.Coral);
        foreach (float x in (float[])[84, 456]) sign.Fit(canvas, x, 80, 120);
    }
}
