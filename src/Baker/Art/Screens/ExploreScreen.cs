/*
 * Draws one window for each entry of Modes, stacked 250 apart between the top bar and the page
 * bar. Window works from back to front: plate, map, figures, shade, and then icon and words. The
 * map, figures and shade are clipped to the window's inner shape; the words come after the clip is
 * lifted. A locked mode goes the same way with a grey plate, a darker picture and a lock for its
 * icon.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Interface;
using Baker.Art.World;
using SkiaSharp;
using static Baker.Art.Interface.Kit;
using static Baker.Art.Screens.Chrome;
namespace Baker.Art.Screens;

/// The hub of all side modes: a column of windows into their places.
public static class ExploreScreen
{
    /// <summary>
    /// Icon has to be a name that Chrome.Icon finds, or drawing throws; the Cast names go to
    /// Roster.Find.
    /// </summary>
    sealed record Mode(string Name, string Line, string Icon, Theme Ground, string[] Cast, Paint Paint, string Note, bool Locked = false);

    /// <summary>
    /// The order here is the order on screen, and Window gives its red dots to places 0 and 3. Six
    /// windows end at 1666; a seventh would start at 1690 and run under the page bar at 1716.
    /// </summary>
    static readonly Mode[] Modes =
    [
        new("Crown of the Day", "Knock it off. Gently.", "boss", Themes.All[5], ["Count Chandelier"], Skin.Coral, "3 tries"),
        new("Dust Towers", "Somebody has to sweep up there.", "tower_dust", Themes.All[1], ["Dustbunny", "Lampwick"], Skin.Plum, "Floor 24"),
        new("Egg Thieves", "The eggs came along by choice.", "egg_thieves", Themes.All[2], ["Gullet", "Tusker"], Skin.Sky, "2 tries"),
        new("Errands", "For heroes without a place.", "dispatch", Themes.Meadow, ["Pim", "Corky"], Skin.Leaf, "4 done"),
        new("Arena", "Bring a cushion.", "arena", Themes.Arena, ["Aurel", "Hollis"], Skin.Sun, "Season 3"),
        new("Endless Ladder", "It has an end. Nobody has asked it.", "ladder", Themes.All[9], ["Cumulamb"], Skin.Off, "Level 41", true),
    ];

    public static void Draw(SKCanvas c)
    {
        Wall(c, C("#4E9E9A"), C("#A8E0C8"));
        Top(c, false);
        for (int i = 0; i < Modes.Length; i++) Window(c, Modes[i], Box(36, 190 + i * 250, 1008, 226), i);
        Bottom(c, 4);
    }

    static void Window(SKCanvas c, Mode mode, SKRect r, int i)
    {
        Plate(c, r, 44, mode.Locked ? Skin.Off : mode.Paint, 12);
        var inner = Box(r.Left + 12, r.Top + 12, r.Width - 24, r.Height - 36);
        // Two saves are nested: the outer one holds the clip, the inner one the map's shift and
        // scale. Figures therefore stand in page coordinates again, but are still clipped.
        c.Save();
        c.ClipPath(Shape.Box(inner.Left, inner.Top, inner.Width, inner.Height, 34), antialias: true);
        // The same maps as in the fights, seen from further down the road.
        c.Save(); c.Translate(inner.Left - 60, inner.Top - 344); c.Scale(1.06f); new Scenery(mode.Ground).View(c, Stage.Home.X, Stage.Home.Y, Stage.HomeHeight); c.Restore();
        float x = inner.Right - 130;
        // The first name stands furthest right and each next one 170 to its left. Dividing by Size
        // evens out the foes: a boss of size 2 is drawn at 0.6 / 2 * 0.95 = 0.285.
        foreach (string name in mode.Cast) { var spec = Roster.Find(name); Roster.Rig(spec).Draw(c, x, inner.Bottom - 14, spec.IsHero ? 0.48f : 0.6f / spec.Size * (spec.Boss ? 0.95f : 1), Motions.Play("idle", i * 0.13f, spec), flip: true); x -= 170; }
        // Lies over map and figures but under the words, darkest at the left where they stand.
        using (var veil = new SKPaint { Shader = SKShader.CreateLinearGradient(new(inner.Left, 0), new(inner.Left + 640, 0), [Skin.Ink.Fade(0.82f), Skin.Ink.Fade(0)], SKShaderTileMode.Clamp) }) c.DrawRect(inner, veil);
        if (mode.Locked) c.DrawRect(inner, Ink.Fill(Skin.Ink.Fade(0.5f)));
        c.Restore();
        Icon(mode.Locked ? "lock" : mode.Icon).Fit(c, inner.Left + 84, inner.MidY, 118);
        Core.Type.Draw(c, mode.Name, inner.Left + 168, inner.Top + 78, 52, Lettering.Title);
        // A second figure stands further left, so the line gets less room.
        Core.Type.Draw(c, mode.Line, inner.Left + 170, inner.Top + 122, 28, new Lettering(Face.Text, C("#F4EAFF")), limit: mode.Cast.Length > 1 ? 400 : 520);
        Glass(c, Box(inner.Left + 168, inner.Top + 134, 170, 44), 22, 0.6f);
        Core.Type.Draw(c, mode.Note, inner.Left + 253, inner.Top + 165, 27, new Lettering(Face.Display, C("#FFE9A8")), Align.Center);
        if (i is 0 or 3) RedDot(c, r.Right - 10, r.Top + 10);
    }
}
