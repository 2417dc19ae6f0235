/*
 * Registers views of the countries, cut from Scenery at different sizes, some with a creature or a
 * title added. The boss posters are worked out from the game's tables by Bosses, while the gangs
 * and seasons are listed here. Names of themes and figures are looked up when a poster is painted,
 * so a wrong one in the lists shows up then and not in Fill.
 */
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
    const string BossStage = "2";

    /// <summary>
    /// Bosses reads all five of these files; keep the list in step with it.
    /// </summary>
    public static readonly string[] Tables =
        [Table("SpTaskItemData"), Table("SpTaskFightData"), Table("ZZZ_EnimyData"), Table("CreatureData"), Table("ThemeData")];

    static readonly (string Name, string Theme, string Figure)[] Gangs = [("egg_thieves", "Egg Tree", "Gullet"), ("endless_ladder", "Ladder", "Cumulamb")];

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
        // Distinct drops entries that agree in name, theme and figure. Two that share a name but
        // differ in the rest both stay.
        foreach (var (name, theme, figure) in Bosses().Distinct().Concat(Gangs))
            catalogue.Add(name, new("Posters/" + name, 720, 360, canvas =>
            {
                // The cut of 1200 by 600 has the same 2 to 1 shape as the 720 by 360 poster; the
                // other views keep their proportions likewise.
                new Scenery(Themes.Find(theme)).View(canvas, SKRect.Create(440, 660, 1200, 600), 720);
                var rig = Roster.Rig(Roster.Find(figure));
                canvas.DrawOval(360, 334, 120, 18, Ink.Fill(Ink.Outline.Fade(0.3f)));
                canvas.Scale(-1, 1);
                // After the mirroring, x -360 lands on the middle of the poster. The scale caps
                // the height at 300: a figure 500 high gets 0.6, one of 250 or less gets 1.2.
                rig.Draw(canvas, -360, 334, MathF.Min(1.2f, 300 / rig.Bounds(Pose.Rest).Height), Pose.Rest);
            }), "Images/NewSpTask");
        foreach (var (name, theme, sign) in Seasons)
        {
            catalogue.Add("bg_" + name,
                new("Posters/" + name, 540, 960,
                    canvas => new Scenery(Themes.Find(theme)).View(canvas, SKRect.Create(400, 200, 900, 1600), 540)), "Images/luckydraw");
            catalogue.Add("title_" + name, new("Posters/" + name, 540, 170, canvas => Garland(canvas, sign)), "Images/luckydraw");
        }
    }

    static string Table(string name) => $"content/tables/{name}.csv";

    /// <summary>The poster of each boss stage shows the last creature of its group, in the stage's country.</summary>
    static IEnumerable<(string Name, string Theme, string Figure)> Bosses()
    {
        var stages = SkillShelf.Rows(Table("SpTaskFightData"));
        var enemies = SkillShelf.Rows(Table("ZZZ_EnimyData")).Values;
        var creatures = SkillShelf.Rows(Table("CreatureData"));
        var themes = SkillShelf.Rows(Table("ThemeData"));
        foreach (var entry in SkillShelf.Rows(Table("SpTaskItemData")).Values)
        {
            // Skips entries whose battle has no row as well as stages of another type.
            if (stages.GetValueOrDefault(entry["BattleID"]) is not { } stage || stage["TaskType"] != BossStage) continue;
            // Depends on the order of the rows, and throws if no enemy carries the group's tag.
            string creature = enemies.Last(enemy => enemy["roomTag"] == stage["EnimyDGroupTag"])["CreatureID"];
            string slug = Path.GetFileName(creatures[creature]["PrefabPath"]);
            // Index counts from 1 in the table, so "1" means Themes.All[0].
            var country = Themes.All[int.Parse(themes[stage["ThemeID"]]["Index"]) - 1];
            // Takes the file name of the first picture in a list parted by bars: "a/b|c/d" gives
            // "b". First throws if no figure's slug equals the prefab's file name.
            yield return (Path.GetFileName(entry["Images"].Split('|')[0]), country.Name, Roster.Everyone.First(spec => spec.Slug == slug).Name);
        }
    }

    /// <summary>A ribbon for the title, between two signs of the season.</summary>
    static void Garland(SKCanvas canvas, Stamp sign)
    {
        Kit.Ribbon(canvas, SKRect.Create(8, 40, 524, 96), Skin.Coral);
        // Both signs stand 84 pixels from their edge, drawn after the ribbon to lie over its ends.
        foreach (float x in (float[])[84, 456]) sign.Fit(canvas, x, 80, 120);
    }
}
