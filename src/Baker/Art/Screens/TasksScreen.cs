/*
 * Paints the daily task list as a still picture over a dimmed home screen. Draw puts down the home
 * screen, the shade, a speaking figure and the panel, then calls Chests for the progress track and
 * Row once for each entry in the task table. The table decides each row's text, bar and button,
 * while the chest progress and the one task already taken are fixed in the code.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Interface;
using Baker.Art.World;
using SkiaSharp;
using static Baker.Art.Interface.Kit;
using static Baker.Art.Screens.Chrome;
namespace Baker.Art.Screens;

/// An overlay: the home screen lies dimmed behind a clipboard.
public static class TasksScreen
{
    /// <summary>
    /// Done may reach Of but Of must not be zero, since the bar divides by it. The speech bubble
    /// counts by hand: seven tasks less the one taken are six.
    /// </summary>
    static readonly (string Icon, string Text, int Done, int Of, int Gems)[] Tasks =
    [
        ("fight", "Win 5 fights on the road", 5, 5, 8), ("home", "Tap the gold machine", 30, 30, 8), ("heroes", "Level up a hero", 3, 10, 8), ("draw", "Draw a hero", 1, 1, 8),
        ("dispatch", "Send heroes on an errand", 1, 3, 8), ("tower_dust", "Climb the dust tower", 0, 2, 8), ("boss", "Try for the crown of the day", 3, 3, 8),
    ];

    public static void Draw(SKCanvas c)
    {
        HomeScreen.Draw(c, Themes.Meadow);
        c.DrawRect(0, 0, 1080, 1920, Ink.Fill(Skin.Ink.Fade(0.62f)));
        var purl = Roster.Find("Purl");
        Roster.Rig(purl).Draw(c, 150, 424, 1.02f, Motions.Play("idle", 0.2f, purl), shadow: false);
        Bubble(c, Box(290, 92, 640, 122)); Core.Type.Draw(c, "Six left. Nobody is counting.", 610, 145, 34, Lettering.Body, Align.Center, 590); Core.Type.Draw(c, "I am.", 610, 189, 34, Lettering.Body, Align.Center);
        // Drawn after the figure, whose drawing point at y = 424 lies below the panel's top edge
        // at 316, so the panel hides the lower part.
        Panel(c, Box(40, 316, 1000, 1500), 52, "Tasks");
        Plate(c, Box(946, 276, 96, 96), 32, Skin.Coral, 8); Icon("close").Fit(c, 994, 319, 50);
        Tabs(c, Box(80, 400, 920, 90), 0, "Today", "This week", "Feats"); RedDot(c, 988, 410);
        Chests(c);
        // The seventh row ends at 1624 + 134 = 1758, inside the panel that ends at 1816. An eighth
        // would run past it.
        for (int i = 0; i < Tasks.Length; i++) Row(c, i, 736 + i * 148);
    }

    static void Chests(SKCanvas c)
    {
        Well(c, Box(80, 512, 920, 200), 32);
        Core.Type.Draw(c, "9", 140, 628, 60, new Lettering(Face.Display, Skin.Word), Align.Center); Core.Type.Draw(c, "done", 140, 664, 27, Lettering.Quiet, Align.Center);
        Bar(c, Box(210, 636, 740, 26), 9 / 15f, Skin.Sun);
        (int At, string Box)[] chests = [(3, "box_idle_1"), (7, "box_idle_1"), (11, "box_idle_2"), (15, "box_idle_3")];
        foreach (var (at, box) in chests)
        {
            // The track counts to 15 over 740 pixels, and each chest sits 20 left of its mark: 7
            // gives 210 + 345.3 - 20, about 535.
            float x = 210 + 740 * at / 15f - 20;
            // With progress at 9, the chest at 3 is already open and the one at 7 waits to be
            // collected; 11 and 15 stay shut. These tests do not follow the number 9, so change
            // them together.
            bool open = at <= 3, ready = at == 7;
            if (ready) Effects.Clips.Find("ready").Draw(c, x, 582, 190, 0.2f);
            Icon(open ? "chest_open" : box).Fit(c, x, 584, ready ? 104 : 84);
            if (ready) RedDot(c, x + 46, 542);
            if (open) Icon("check").Fit(c, x + 30, 610, 46);
            Core.Type.Draw(c, $"{at}", x, 696, 29, new Lettering(Face.Display, Skin.Word), Align.Center);
        }
    }

    static void Row(SKCanvas c, int i, float y)
    {
        var (icon, text, done, of, gems) = Tasks[i];
        // A row ends in one of three states. Index 3 is taken and gets a check mark, other full
        // rows get a gold outline and Claim, and unfinished ones such as 3 of 10 get Go.
        bool full = done >= of, taken = i == 3;
        Well(c, Box(80, y, 920, 134), 28);
        if (full && !taken) c.DrawPath(Shape.Box(82, y + 2, 916, 130, 27), Ink.Stroke(Skin.Sun.Face, 5));
        Plate(c, Box(100, y + 20, 94, 94), 26, new Paint(Skin.Cream, Skin.SandEdge, SKColors.White), 7, shadow: false); Icon(icon).Fit(c, 147, y + 63, 74);
        Core.Type.Draw(c, text, 216, y + 56, 33, Lettering.Body, limit: 440);
        Bar(c, Box(220, y + 82, 380, 26), done / (float)of, full ? Skin.Leaf : Skin.Sky, $"{done} / {of}");
        Icons.Diamond.Fit(c, 694, y + 58, 64); Core.Type.Draw(c, $"{gems}", 694, y + 114, 32, new Lettering(Face.Display, Skin.Word), Align.Center);
        if (taken) Icon("check").Fit(c, 872, y + 66, 76);
        else Button(c, Box(762, y + 22, 214, 90), full ? "Claim" : "Go", full ? Skin.Sun : Skin.Sky, 40);
    }
}
