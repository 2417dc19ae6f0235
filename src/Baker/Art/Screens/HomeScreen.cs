/*
 * Paints the main page over the map of the given theme. View draws the ground, the machine and the
 * team in the map's own coordinates and converts them to the canvas; buttons, bars and labels then
 * follow in fixed page coordinates. The theme also decides the chapter's name, the level shown on
 * the fight button and in the chapter strip, and the next country pictured there.
 */
using Baker.Art.Core;
using Baker.Art.Effects;
using Baker.Art.Figures;
using Baker.Art.Interface;
using Baker.Art.World;
using SkiaSharp;
using static Baker.Art.Interface.Kit;
using static Baker.Art.Screens.Chrome;
namespace Baker.Art.Screens;

public static class HomeScreen
{
    public static void Draw(SKCanvas c, Theme theme)
    {
        var view = new View(c, theme);
        view.Ground();
        view.Machine(0.66f, 0.45f);
        string[] team = ["Nyx", "Rhea", "Snow", "Linnet"];
        // Largest Y first, so those with a smaller Y are painted later and stand in front. Sorting
        // indices rather than names keeps each hero with its own place and pose: index 2 gets
        // 0.56.
        foreach (int i in Enumerable.Range(0, 4).OrderByDescending(i => Stage.Team[i].Y)) view.Stand(Roster.Find(team[i]), Stage.Team[i].X, Stage.Team[i].Y, "idle", i * 0.23f + 0.1f);
        // These are map coordinates, so view.At has to turn them into canvas points first. The
        // shadow goes down before its coin.
        foreach (var (x, y) in ((float, float)[])[(0.94f, -1.86f), (1.08f, -1.92f), (1.22f, -1.84f), (0.84f, -1.96f), (1.32f, -1.95f)]) { var p = view.At(x, y); Props.ShadowAt(c, p.X, p.Y + 13, 16); Props.Coin.Draw(c, p.X, p.Y, 0.85f); }
        Marks.Number(c, "+240", 590, 420, 54, C("#FFF3A0"), 0, C("#FFB62E"));
        Speed(c);
        Top(c);
        Chapter(c, theme);
        Side(c, 84, 388, Icon("tasks"), "Tasks", dot: true); Side(c, 84, 552, Icon("mail"), "Mail"); Side(c, 84, 716, Icon("ranks"), "Ranks");
        Side(c, 996, 388, Icon("wheel"), "Wheel", dot: true); Side(c, 996, 552, Icon("check_in"), "Check-in"); Side(c, 996, 716, Icon("fund"), "Fund");
        Button(c, Box(306, 1478, 468, 172), "FIGHT!", Skin.Sun, 84, icon: Icons.Swords, below: $"Level {LevelIn(theme)}");
        Side(c, 186, 1560, Icon("bag"), "Bag", Skin.Sky, dot: true);
        Side(c, 894, 1560, Icon("boss"), "Crown", Skin.Coral);
        Bottom(c, 0);
    }

    /// <summary>
    /// The first level of each theme, in the order of Themes.All. A theme added there needs an
    /// entry here, or LevelIn reads past the end.
    /// </summary>
    static readonly int[] First = [1, 11, 26, 46, 71, 101, 131, 166, 201, 241, 281, 321];
    /// <summary>
    /// Theme 4 gives 71 + 5 = 76. A theme outside the list has index -1, which Max turns into 0, so
    /// it shows level 6.
    /// </summary>
    static int LevelIn(Theme theme) => First[Math.Max(0, Array.IndexOf(Themes.All, theme))] + 5;

    /// What the machine earns, and its battery.
    static void Speed(SKCanvas c)
    {
        // Shifts the whole group, so the glass really starts at 712, 1010. Without the Restore the
        // bars drawn next would be shifted too.
        c.Save(); c.Translate(116, 230);
        Glass(c, Box(596, 780, 300, 58), 29);
        Icons.GoldCoin.Fit(c, 628, 809, 60);
        Core.Type.Draw(c, "42 / s", 716, 821, 33, new Lettering(Face.Display, C("#FFE9A8")), Align.Center);
        Plate(c, Box(786, 786, 104, 44), 16, Skin.Leaf, 5, shadow: false);
        Core.Type.Draw(c, "×150%", 838, 814, 27, Lettering.Title with { EdgeWidth = 0.12f }, Align.Center);
        c.Restore();
    }

    /// Levels behind, the level now, levels ahead, and a glimpse of the next country.
    static void Chapter(SKCanvas c, Theme theme)
    {
        Glass(c, Box(150, 172, 780, 104), 36, 0.62f);
        Core.Type.Draw(c, theme.Name, 500, 206, 30, Lettering.Title with { EdgeWidth = 0.12f }, Align.Center);
        const float y = 242, step = 108;
        // The gold part is two steps long and ends at x = 428, in the middle of the third dot, the
        // level now.
        c.DrawPath(Shape.Box(210, y - 6, step * 5 + 30, 12, 6), Ink.Fill(Skin.Ink)); c.DrawPath(Shape.Box(212, y - 3, step * 2, 6, 3), Ink.Fill(Skin.Sun.Face));
        for (int i = 0; i < 6; i++)
        {
            float x = 212 + i * step, r = i == 2 ? 25 : i == 5 ? 25 : 16;
            Paint p = i < 2 ? Skin.Sun : i == 2 ? Skin.Leaf : i == 5 ? Skin.Coral : new Paint(Skin.Mist, Skin.Night, Skin.Mist.Mix(SKColors.White, 0.3f));
            // Dark rim, lip, and a slightly smaller face set higher: together they read as a
            // raised bead.
            c.DrawCircle(x, y, r + 5, Ink.Fill(Skin.Ink)); c.DrawCircle(x, y + 1, r, Ink.Fill(p.Lip)); c.DrawCircle(x, y - 1.5f, r - 1.5f, Ink.Fill(p.Face));
            // Ticks for levels done, the number for the level now, a crown shape on the last.
            // Three digits get a smaller size: 106 is drawn at 23, 76 at 28.
            if (i < 2) c.DrawPath(Shape.Curve($"{x - 7} {y - 2}!, {x - 2} {y + 4}!, {x + 8} {y - 7}!"), Ink.Stroke(SKColors.White, 5));
            else if (i == 2) Core.Type.Draw(c, $"{LevelIn(theme)}", x, y + 9, LevelIn(theme) > 99 ? 23 : 28, Lettering.Title with { EdgeWidth = 0.12f }, Align.Center);
            else if (i == 5) c.DrawPath(Shape.Blob($"{x - 13} {y + 8}!, {x - 15} {y - 9}!, {x - 6} {y - 1}, {x} {y - 14}!, {x + 6} {y - 1}, {x + 15} {y - 9}!, {x + 13} {y + 8}!"), Ink.Fill(SKColors.White));
        }
        // The remainder wraps around, so the last theme is followed by the first.
        var next = Themes.All[(Array.IndexOf(Themes.All, theme) + 1) % Themes.All.Length];
        var box = Box(826, 184, 88, 80);
        Plate(c, box, 22, Skin.Plum, 6, shadow: false);
        // The clip is set before the scaling, so its numbers are still page units.
        c.Save(); c.ClipPath(Shape.Box(box.Left + 5, box.Top + 5, box.Width - 10, box.Height - 16, 18), antialias: true);
        // The last shift acts first: map point 20, 330 lands on 826, 178, and all else is drawn
        // from there at 0.19 of its size.
        c.Translate(826, 178); c.Scale(0.19f); c.Translate(-20, -330); new Scenery(next).View(c, Stage.Home.X, Stage.Home.Y, Stage.HomeHeight); c.Restore();
        Icon("lock").Fit(c, 906, 250, 40);
    }
}
