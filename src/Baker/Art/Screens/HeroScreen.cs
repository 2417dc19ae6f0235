/*
 * Paints the page of one hero from two sources: the FigureSpec found in Roster gives figure, name,
 * element, career and gear, and the Sheet gives the words and the stars. Draw lays down Podium
 * first, because it fills the whole canvas, then the figure, and then header, equipment and
 * details over them. Podium also serves as the ground of both pages in DrawScreen. Stats, levels
 * and prices are literals, the same for each hero.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Interface;
using Baker.Art.World;
using SkiaSharp;
using static Baker.Art.Interface.Kit;
using static Baker.Art.Screens.Chrome;
namespace Baker.Art.Screens;

public static class HeroScreen
{
    /// <summary>
    /// Hero is the key for Roster.Find. Others needs at least two entries, as Details reads the
    /// first two. Stars are counted out of ten.
    /// </summary>
    public sealed record Sheet(string Hero, string Title, int Stars, string Special, string Text, string[] Others);

    public static readonly Sheet Gudrun = new("Gudrun", "Water knight", 7, "Room for Four", "A glass dome: all friends near recover 130% attack of health and take 22% less damage for six seconds.", ["Anchor Swing", "Drop Anchor"]);
    public static readonly Sheet Nyx = new("Nyx", "Dark wizard", 6, "Falling Moon", "The moon falls on the enemies, 515% attack; fifteen dark stars spiral out, 50% each.", ["New Moon", "Familiar"]);

    public static void Draw(SKCanvas c, Sheet sheet)
    {
        var spec = Roster.Find(sheet.Hero);
        Podium(c, spec.Accent, 812);
        // The feet stand at 812, the same floor that Podium was given; move both together. Two
        // kinds of hat bring the figure down to about nine tenths of the usual scale.
        Roster.Rig(spec, fine: true).Draw(c, 540, 812, spec.Hat is Hat.Witch or Hat.Candle ? 1.4f : 1.56f, Motions.Play("idle", 0.2f, spec));
        Header(c, spec, sheet);
        Equipment(c, spec);
        Details(c, spec, sheet);
    }

    /// A pale disc behind the head makes any figure stand out, on a stage of its element's colour.
    public static void Podium(SKCanvas c, Tone element, float floor)
    {
        // All tints of the stage come from the one tone passed in, so a caller can colour it
        // freely; Draw passes the figure's Accent.
        SKColor glow = element.Base, pale = glow.Mix(SKColors.White, 0.62f), deep = glow.Mix(Skin.Night, 0.55f);
        // The gradient ends 150 below the floor, and Clamp carries the pale colour on to the
        // bottom of the page.
        using (var back = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, floor + 150), [deep, glow.Mix(Skin.Dusk, 0.25f), pale], SKShaderTileMode.Clamp) }) c.DrawRect(0, 0, 1080, 1920, back);
        // Rays and discs share this centre, 312 above the floor: a floor of 812 puts it at 500.
        float mid = floor - 312;
        for (int i = 0; i < 16; i++)
        {
            // Sixteen steps of 22.5 degrees make the full circle. Each ray is 0.17 radians wide,
            // nearly 10 degrees, so the gaps are a little wider than the rays.
            float a = (i * 22.5f + 6) * MathF.PI / 180, b = a + 0.17f;
            c.DrawPath(Shape.Blob($"540 {mid}!, {540 + MathF.Cos(a) * 1300} {mid + MathF.Sin(a) * 1300}!, {540 + MathF.Cos(b) * 1300} {mid + MathF.Sin(b) * 1300}!"), Ink.Fill(SKColors.White.Fade(0.06f)));
        }
        // From large and faint to small and nearly solid, so the wide ones remain as soft rings
        // around the disc.
        foreach (var (r, alpha) in ((float, float)[])[(372, 0.14f), (326, 0.20f), (286, 0.9f)]) c.DrawCircle(540, mid, r, Ink.Fill(C("#FFF4DC").Fade(alpha)));
        // The fixed seed keeps the stars in the same places on each call. They lie between y = 150
        // and 799 whatever the floor is.
        var random = new Random(4);
        for (int i = 0; i < 30; i++) c.DrawPath(Shape.Star(random.Next(40, 1040), random.Next(150, 800), 4, 6 + random.Next(0, 13), 2.5f), Ink.Fill(SKColors.White.Fade(0.3f + random.NextSingle() * 0.5f)));
        // Each cloud is x, offset from the floor, width and seed; its height is 42% of the width,
        // so 210 gives about 88.
        foreach (var (x, y, w, seed) in ((float, float, float, int)[])[(90, 38, 210, 5), (1000, 28, 220, 9), (300, 88, 170, 14), (800, 93, 190, 17)])
            Puff.Draw(c, x, floor + y, w, w * 0.42f, 6, seed, pale.Mix(SKColors.White, 0.4f), pale.Mix(glow, 0.35f), pale.Mix(SKColors.White, 0.66f));
        c.DrawOval(540, floor + 30, 312, 70, Ink.Fill(Skin.Ink.Fade(0.25f)));
        // Back to front. The deep and the glowing oval have the same radii but lie 22 apart, and
        // the strip of deep colour left below looks like the edge of a thick disc.
        foreach (var (y, rx, ry, color) in ((float, float, float, SKColor)[])[(20, 292, 66, Skin.Ink), (16, 286, 60, deep), (-6, 286, 60, glow), (-8, 262, 51, pale), (-6, 256, 47, glow.Mix(pale, 0.5f))]) c.DrawOval(540, floor + y, rx, ry, Ink.Fill(color));
    }

    static void Header(SKCanvas c, FigureSpec spec, Sheet sheet)
    {
        Plate(c, Box(32, 40, 96, 96), 30, Skin.Plum, 8);
        Icon("chevron_left").Fit(c, 78, 84, 50);
        Cards.Emblem(c, 184, 86, 36, spec.Element);
        Badges.Career(spec.Career).Fit(c, 262, 86, 88);
        Core.Type.Draw(c, spec.Name, 322, 92, 66, Lettering.Title);
        Core.Type.Draw(c, sheet.Title, 324, 136, 31, new Lettering(Face.Text, C("#F0E6FF")));
        Glass(c, Box(824, 58, 224, 60), 30, 0.6f);
        Icons.Swords.Fit(c, 858, 88, 58);
        Core.Type.Draw(c, "18,450", 1030, 101, 36, new Lettering(Face.Display, C("#FFE9A8")), Align.Right);
        Stars(c, 540, 910, sheet.Stars, 10, 22);
    }

    /// Three pieces on the right, three deeds on the left.
    static void Equipment(SKCanvas c, FigureSpec spec)
    {
        // Gives -1 for a figure that is not in Roster.Heroes, and Gear.Keepsake receives that
        // number as it is.
        int index = Array.IndexOf(Roster.Heroes, spec);
        Stamp[] gear = [Gear.Weapon(spec), Gear.Hat(spec), Gear.Keepsake(spec, index)];
        // Rank and bonus fall together down the column: 3 with +12, 2 with +9, 1 with +6.
        for (int i = 0; i < 3; i++) Cards.Slot(c, Box(898, 230 + i * 168, 138, 138), gear[i], 3 - i, $"+{12 - i * 3}");
        (string, string, bool)[] deeds = [("resonance", "Resonance", false), ("star_up", "Star-up", true), ("reset", "Reset", false)];
        for (int i = 0; i < 3; i++) Side(c, 112, 290 + i * 168, Icon(deeds[i].Item1), deeds[i].Item2, dot: deeds[i].Item3);
    }

    static void Details(SKCanvas c, FigureSpec spec, Sheet sheet)
    {
        Panel(c, Box(28, 966, 1024, 924), 48);
        (string, string, string, string)[] stats = [("Attack", "4,820", "+120", "attack"), ("Health", "31.6K", "+840", "health"), ("Defence", "1,275", "+36", "defence")];
        for (int i = 0; i < 3; i++)
        {
            var r = Box(64 + i * 322, 1006, 308, 118);
            Well(c, r, 24);
            Icon(stats[i].Item4).Fit(c, r.Left + 46, r.Top + 42, 56);
            Core.Type.Draw(c, stats[i].Item1, r.Left + 84, r.Top + 52, 29, Lettering.Quiet);
            Core.Type.Draw(c, stats[i].Item2, r.Left + 24, r.Bottom - 18, 42, new Lettering(Face.Display, Skin.Word));
            Core.Type.Draw(c, stats[i].Item3, r.Right - 20, r.Bottom - 20, 29, new Lettering(Face.Display, Skin.Leaf.Lip), Align.Right);
        }
        var special = Box(64, 1146, 952, 226);
        Well(c, special, 28);
        Cards.Slot(c, Box(88, 1172, 150, 150), Gear.Weapon(spec), 3, "3");
        Core.Type.Draw(c, sheet.Special, 270, 1214, 42, new Lettering(Face.Display, Skin.Word));
        Ribbon(c, Box(828, 1170, 164, 52), Skin.Sun); Core.Type.Draw(c, "Special", 910, 1206, 28, Lettering.Title with { Edge = Skin.Sun.Lip.Mix(Skin.Ink, 0.6f), EdgeWidth = 0.1f }, Align.Center);
        // Lines fall at 1260, 1300 and 1340, and the well ends at 1372, so a text of more than
        // three lines would run out of it.
        Paragraph(c, sheet.Text, 270, 1260, 710, 29, 40);
        for (int i = 0; i < 2; i++)
        {
            var r = Box(64 + i * 484, 1392, 468, 118);
            Well(c, r, 24);
            Cards.Slot(c, Box(r.Left + 16, r.Top + 12, 92, 92), i == 0 ? Icon("critical") : Icon("star"), i + 1);
            Core.Type.Draw(c, sheet.Others[i], r.Left + 128, r.Top + 54, 33, new Lettering(Face.Display, Skin.Word), limit: 320);
            Core.Type.Draw(c, i == 0 ? "Normal attack" : "Every 9 seconds", r.Left + 128, r.Top + 92, 26, Lettering.Quiet);
        }
        Core.Type.Draw(c, "Level 84", 76, 1588, 44, new Lettering(Face.Display, Skin.Word));
        // Measures "Level 84" to place this behind it, so text, size and face here must match the
        // line above.
        Core.Type.Draw(c, "max 120", 76 + Core.Type.Width("Level 84", 44, Face.Display) + 18, 1587, 27, Lettering.Quiet);
        // 0.7 is 84 / 120 worked out by hand; bar, label and the level on the left have to be
        // changed together.
        Bar(c, Box(440, 1560, 572, 32), 0.7f, Skin.Sky, "84 / 120");
        Button(c, Box(64, 1646, 330, 188), "Level ×10", Skin.Sky, 48, below: "148K gold");
        Button(c, Box(424, 1646, 592, 188), "LEVEL UP", Skin.Sun, 68, icon: Icons.GoldCoin, below: "12,800");
        RedDot(c, 1010, 1648);
    }

    /// Breaks a text into lines that fit.
    public static float Paragraph(SKCanvas c, string text, float x, float y, float width, float size, float step, Lettering? look = null)
    {
        // Holds the words that fit so far. Widths are measured in Face.Text, so a look with
        // another face may come out wider or narrower than reckoned.
        string line = "";
        foreach (string word in text.Split(' '))
        {
            string longer = line == "" ? word : line + " " + word;
            // The word that would overflow opens the next line. A single word wider than the space
            // is not split and sticks out; as the very first word it also leaves an empty line
            // above itself.
            if (Core.Type.Width(longer, size, Face.Text) > width) { Core.Type.Draw(c, line, x, y, size, look ?? Lettering.Body); y += step; line = word; }
            else line = longer;
        }
        // The last line is still waiting when the words run out. The result is the y for whatever
        // follows: one line at 1260 with a step of 40 returns 1300.
        Core.Type.Draw(c, line, x, y, size, look ?? Lettering.Body);
        return y + step;
    }
}
