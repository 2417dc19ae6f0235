/*
 * Paints two pages back to front: Draw shows the machine with its prices, Reveal the ten cards
 * that came out. Both take their ground from HeroScreen.Podium, which fills the whole canvas and
 * therefore has to come first. The machine is a static Stamp described once in its own
 * coordinates, and Draw only places and scales it. Prices, counts and names are literals here,
 * while the figures come from Roster by name.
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

/// Heroes come out of a capsule machine, a distant cousin of the Gildwerk.
public static class DrawScreen
{
    public static void Draw(SKCanvas c)
    {
        HeroScreen.Podium(c, "#8E6AE8", 1180);
        Top(c, false);
        Tabs(c, Box(250, 176, 580, 88), 0, "Heroes", "Equipment");
        Roster.Rig("Isolde").Draw(c, 176, 1206, 0.98f, Motions.Play("idle", 0.2f, Roster.Find("Isolde")));
        Roster.Rig("Nyx").Draw(c, 908, 1206, 0.98f, Motions.Play("idle", 0.6f, Roster.Find("Nyx")), flip: true);
        // Comes after the two heroes, so the machine covers them wherever they overlap.
        Machine.Stand(c, 540, 1190, 1.72f);
        Guarantee(c);
        Button(c, Box(48, 1480, 300, 160), "Free", Skin.Leaf, 52, icon: Icon("watch_ad"), below: "2 left today");
        Button(c, Box(368, 1480, 300, 160), "Draw 1", Skin.Sky, 52, icon: Icons.Diamond, below: "100");
        Button(c, Box(688, 1480, 344, 160), "DRAW 10", Skin.Sun, 58, icon: Icons.Diamond, below: "900");
        RedDot(c, 342, 1482);
        // 3 is the place of "Draw" in the page list of Chrome.Bottom.
        Bottom(c, 3);
    }

    static void Guarantee(SKCanvas c)
    {
        Glass(c, Box(48, 1316, 984, 128), 40, 0.66f);
        Core.Type.Draw(c, "Isolde or Nyx, as you like, after 90 draws", 84, 1362, 30, new Lettering(Face.Text, C("#F4EAFF")), limit: 740);
        // The f matters: 64 / 90 in whole numbers would be 0 and leave the bar empty, while this
        // gives about 0.71. The label and the sentence above repeat the numbers, so change them
        // together.
        Bar(c, Box(84, 1384, 740, 36), 64 / 90f, Skin.Sun, "64 / 90");
        Cards.Slot(c, Box(864, 1326, 108, 108), Icon("ticket_hero"), 3); Icon("lock").Fit(c, 964, 1420, 46);
    }

    /// <summary>
    /// Drawn around x = 0 with the foot near y = 0 and negative y going up; the star on top sits at
    /// -414.
    /// </summary>
    static readonly Stamp Machine = new(ink =>
    {
        Tone red = "#E8505F", brass = "#F2B64A", dark = "#4B3D6E";
        ink.Solid(Shape.Blob("-116 -6, -96 -40, 96 -40, 116 -6, 100 6, -100 6"), brass, 8, 4);
        using var dome = Shape.Oval(0, -260, 118, 112);
        // Capsules may reach x = -141 while the dome ends at -118, so they rely on Within to hold
        // them to the dome. The outline follows afterwards, so that no capsule paints over it.
        ink.Solid(dome, "#D8F2FC", 0, 0).Within(dome, () =>
        {
            // Every capsule holds somebody.
            Tone[] caps = ["#FF7466", "#5CC3F5", "#FFCB3D", "#7BD65B", "#B074F5", "#FF8FB0"];
            // A fixed seed gives the same jumble each time. One more or one less call to Next
            // would move all capsules after it.
            var random = new Random(3);
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 6; i++)
                {
                    // Odd rows shift by 22 and each row lies 38 higher. Row 1, capsule 2 lands on
                    // 0, -214, then moves by up to 4 either way.
                    float x = -112 + i * 45 + row % 2 * 22 + random.Next(-4, 5), y = -176 - row * 38 + random.Next(-4, 5);
                    // Outline, pale ball, coloured lower half, then the face, each over the last.
                    // Steps of 5 modulo 6 give the six capsules of a row six different colours:
                    // row 1, capsule 2 takes 13 % 6 = 1.
                    ink.Mark(Shape.Oval(x, y, 25, 25), Core.Ink.Outline).Mark(Shape.Oval(x, y, 21.5f, 21.5f), SKColor.Parse("#F6FBFF")).Mark(Shape.Blob($"{x - 21.5f} {y}!, {x + 21.5f} {y}!, {x + 15} {y + 15}, {x} {y + 21.5f}, {x - 15} {y + 15}"), caps[(i * 5 + row * 3) % 6].Base)
                       .Mark(Shape.Oval(x - 6, y - 5, 2.6f, 3.4f), Core.Ink.Outline).Mark(Shape.Oval(x + 6, y - 5, 2.6f, 3.4f), Core.Ink.Outline).Mark(Shape.Oval(x + 9, y - 13, 4, 3), SKColors.White);
                }
            ink.Mark(Shape.Blob("58 -350, 96 -300, 104 -240, 88 -240, 80 -296, 46 -336"), SKColors.White.Fade(0.8f)).Mark(Shape.Oval(-70, -320, 10, 24, 32), SKColors.White.Fade(0.7f));
        }).Line(dome, Core.Ink.Outline, 5);
        ink.Solid(Shape.Box(-24, -396, 48, 28, 9), brass, 6, 4).Solid(Shape.Star(0, -414, 5, 30, 15), "#FFE27A", 6, 4);
        // Painted after the dome, so the body and its brass trim hide the lower rim, which reaches
        // down to y = -148.
        using var body = Shape.Blob("-108 -170, -94 -36, 94 -36, 108 -170, 0 -158");
        ink.Solid(body, red, 20, 6).Solid(Shape.Blob("-122 -176, 0 -162, 122 -176, 124 -154, 0 -138, -124 -154"), brass, 7, 4);
        foreach (float x in (float[])[-46, 46]) ink.Solid(Shape.Oval(x, -110, 23, 23), "#FFF7EA", 5, 0).Mark(Shape.Oval(x + 3, -108, 9, 11), Core.Ink.Outline).Mark(Shape.Oval(x + 6, -113, 3.4f, 4), SKColors.White);
        ink.Solid(Shape.Blob("-34 -78, 34 -78, 40 -48, -40 -48"), dark, 0, 0).Solid(Shape.Oval(0, -58, 17, 13), "#FFCB3D", 4, 3).Solid(Shape.Limb(0, -108, 7, 0, -92, 7), brass, 3, 2);
        ink.Rope(Shape.Curve("106 -112, 134 -112, 140 -140"), dark, 11).Solid(Shape.Oval(141, -150, 15, 15), "#FFCB3D", 5, 3);
    });

    /// Ten cards; the best one opens last and large.
    public static void Reveal(SKCanvas c)
    {
        var star = Roster.Find("Melis");
        HeroScreen.Podium(c, "#7A4FD8", 1000);
        Clips.Find("ready").Draw(c, 540, 640, 1500, 0.3f);
        Clips.Find("confetti").Draw(c, 540, 560, 1250, 0.42f);
        var r = Box(302, 330, 476, 640);
        // 540, 650 is the middle of the card, so it tilts in place. Everything up to Restore tilts
        // along with it; the coral ribbon and the small cards stay straight.
        c.Save(); c.RotateDegrees(-3, 540, 650);
        Cards.Frame(c, r, 54, 3, 18);
        Roster.Rig(star, fine: true).Draw(c, 540, 884, 1.32f, Motions.Play("idle", 0.2f, star), shadow: true);
        Cards.Emblem(c, r.Left + 36, r.Top + 40, 44, star.Element);
        Badges.Career(star.Career).Fit(c, r.Right - 34, r.Top + 40, 104);
        Ribbon(c, Box(282, 904, 516, 104), Skin.Sun);
        Core.Type.Draw(c, "Melis", 540, 978, 72, Lettering.Title with { Edge = Skin.Sun.Lip.Mix(Skin.Ink, 0.6f) }, Align.Center);
        c.Restore();
        Ribbon(c, Box(250, 72, 580, 98), Skin.Coral); Core.Type.Draw(c, "Legendary!", 540, 142, 60, Lettering.Title, Align.Center);
        Stars(c, 540, 1074, 5, 10, 27);
        // An empty name is a card still closed. It must be caught before Roster.Find, which is
        // only given real names.
        string[] names = ["Pim", "Vesta", "Hazel", "Corky", "", "Merino", "", "Tobi", "", ""];
        for (int i = 0; i < 10; i++)
        {
            // Five to a row: card 7 is column 2 of row 1, at 450, 1396.
            var small = Box(50 + i % 5 * 200, 1150 + i / 5 * 246, 180, 212);
            // The glowing back is chosen by place, not by content: if the names move, the 8 has to
            // move too.
            if (names[i] == "") { Back(c, small, i == 8); continue; }
            var hero = Roster.Find(names[i]);
            // Both numbers follow from rarity: a hero of rarity 2 gets 3 and 5.
            Cards.Hero(c, small, hero, hero.Rarity + 1, hero.Rarity * 2 + 1, 1, plaque: false);
            if (i is 0 or 2) { Plate(c, Box(small.Right - 74, small.Top - 14, 84, 42), 14, Skin.Coral, 5, shadow: false); Core.Type.Draw(c, "NEW", small.Right - 32, small.Top + 13, 25, Lettering.Title with { EdgeWidth = 0.13f }, Align.Center); }
        }
        Button(c, Box(100, 1704, 400, 132), "Open all", Skin.Sky, 50);
        Button(c, Box(540, 1704, 440, 132), "Again", Skin.Sun, 56, icon: Icons.Diamond, below: "900");
    }

    /// Card backs glow in the colour of what is inside.
    static void Back(SKCanvas c, SKRect r, bool good)
    {
        // The halo goes under the plate, so the card itself stays clear of it.
        if (good) Marks.Halo(c, r.MidX, r.MidY, 170, Skin.Rarity[2].Light, 0.9f);
        Plate(c, r, 24, Skin.Plum, 8);
        // The frame keeps 13 from the top and sides but 21 from the bottom.
        c.DrawPath(Shape.Box(r.Left + 13, r.Top + 13, r.Width - 26, r.Height - 34, 16), Ink.Stroke(good ? Skin.Rarity[2].Light : Skin.Plum.Light, 5));
        using var cog = Shape.Cog(r.MidX, r.MidY - 4, 9, 50, 38);
        c.DrawPath(cog, Ink.Fill(good ? C("#FFCB3D") : Skin.Plum.Lip)); c.DrawPath(Shape.Star(r.MidX, r.MidY - 4, 5, 25, 12), Ink.Fill(good ? SKColors.White : Skin.Plum.Light));
    }
}
