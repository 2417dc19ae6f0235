/*
 * Paints the victory screen as one still picture with fixed names, rewards and figures. The meadow
 * is dimmed first, so that the glow, the band of heroes and the panel drawn afterwards stand out.
 * Figures come from the roster by name, so a renamed hero must be renamed here too. Below them the
 * panel holds five reward slots and four rows of results, with two buttons underneath.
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

public static class ResultScreen
{
    public static void Draw(SKCanvas c)
    {
        new View(c, Themes.Meadow).Ground();
        c.DrawRect(0, 0, 1080, 1920, Ink.Fill(Skin.Ink.Fade(0.5f)));
        Clips.Find("ready").Draw(c, 540, 560, 1500, 0.2f);
        Clips.Find("confetti").Draw(c, 540, 500, 1300, 0.36f);
        // The crown came off; underneath sits somebody small and embarrassed.
        var jelly = Roster.Find("Snapdaisy") with { Eyes = Eyes.Round, Colours = Roster.Find("Old Bramble").Colours };
        (string Name, float X, string Clip, float T)[] band = [("Gruff", 166, "special", 0.5f), ("Pepper", 348, "idle", 0.2f), ("Linnet", 736, "special", 0.48f), ("Rhea", 950, "special", 0.5f)];
        foreach (var (name, x, clip, t) in band) Roster.Rig(name).Draw(c, x, 770, 0.66f, Motions.Play(clip, t, Roster.Find(name)));
        Roster.Rig(jelly).Draw(c, 534, 806, 0.68f, Motions.Play("idle", 0.3f, jelly), flip: true);
        // The turn is about the crown's own centre, so it leans without moving. Restoring keeps
        // the tilt away from the ribbon and everything after it.
        c.Save(); c.RotateDegrees(-18, 520, 580); Icon("crown").Fit(c, 520, 580, 92); c.Restore();
        Ribbon(c, Box(160, 190, 760, 150), Skin.Sun);
        Core.Type.Draw(c, "Victory!", 540, 298, 112, Lettering.Title, Align.Center);
        Panel(c, Box(60, 860, 960, 792), 52);
        Core.Type.Draw(c, "Level 10 · Sunny Meadow", 540, 934, 40, new Lettering(Face.Display, Skin.Word), Align.Center);
        string[] goods = ["gold", "diamond", "dust", "box_idle_1", "battery"], many = ["12.4K", "20", "35", "1", "2"];
        // Names, counts and the inline numbers are matched by index, so the three lists must stay
        // equally long. The last slot ends at 808 + 156 = 964, just inside the wells below, which
        // end at 968.
        for (int i = 0; i < 5; i++) Cards.Slot(c, Box(112 + i * 174, 968, 156, 156), Icon(goods[i]), new[] { 0, 2, 1, 1, 0 }[i], many[i]);
        (string Name, float Damage, string Text)[] rows = [("Rhea", 0.92f, "48.2K"), ("Linnet", 0.64f, "33.1K"), ("Gruff", 0.3f, "15.9K"), ("Pepper", 0.12f, "+9.6K")];
        // The fourth row is the odd one: it shows health instead of attack, with a green bar. Its
        // place in the list decides this, so reordering the rows changes their meaning.
        for (int i = 0; i < 4; i++)
        {
            float y = 1156 + i * 116;
            Well(c, Box(112, y, 856, 102), 26);
            Cards.Frame(c, Box(126, y + 10, 82, 82), 20, Roster.Find(rows[i].Name).Rarity + 1, 6);
            // The clip begins 18 pixels above the frame and ends 6 short of its bottom, so a head
            // may rise over the top edge while the sides and shoulders stay inside.
            c.Save(); c.ClipPath(Shape.Box(132, y - 8, 70, 94, 14), antialias: true); Cards.Portrait(c, Box(128, y + 12, 78, 76), Roster.Find(rows[i].Name)); c.Restore();
            Icon(i == 3 ? "health" : "attack").Fit(c, 254, y + 51, 52);
            Bar(c, Box(296, y + 36, 500, 30), rows[i].Damage, i == 3 ? Skin.Leaf : Skin.Coral);
            Core.Type.Draw(c, rows[i].Text, 946, y + 64, 38, new Lettering(Face.Display, Skin.Word), Align.Right);
        }
        Button(c, Box(60, 1700, 300, 150), "Home", Skin.Sky, 50, icon: Icon("home"));
        Button(c, Box(390, 1700, 630, 150), "NEXT LEVEL", Skin.Sun, 64);
    }
}
