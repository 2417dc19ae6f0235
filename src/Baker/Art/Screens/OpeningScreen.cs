/*
 * Paints the first scene of the game as one still picture, from back to front. A View places the
 * ground, the machine and two figures in world units; the rest is laid over them in canvas pixels.
 * The shade goes on after the scene and before the text panel, hero card, hand and Skip button,
 * which therefore stay bright.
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

/// Minute nought: the machine has just sneezed, Rhea is alone with one jelly, and a hand shows where to tap.
public static class OpeningScreen
{
    public static void Draw(SKCanvas c)
    {
        var view = new View(c, Themes.Opening, 0.5f, -2.55f, 5f);
        view.Ground();
        view.Machine(0.2f, 0.95f);
        // Gold dust drifts over the land.
        var random = new Random(6);
        // The fixed seed repeats the same dust at each bake, as long as the draws keep their
        // order. The drift fans out to the right: y spreads over 270 pixels at x = 0 and about 917
        // at the right edge.
        for (int i = 0; i < 90; i++)
        {
            float x = random.Next(0, 1080), y = 420 + random.NextSingle() * 900 * (0.3f + x / 1500), s = 4 + random.NextSingle() * 9;
            Marks.Halo(c, x, y, s * 3, C("#FFD84F"), 0.6f); c.DrawPath(Shape.Star(x, y, 4, s, s * 0.34f), Ink.Fill(C("#FFF6C8")));
        }
        view.Stand(Roster.Find("Rhea"), 0.14f, -2.62f, "attack", 0.3f);
        // The changes go into a copy, so the Jelly in the roster keeps its own eyes and size.
        var crowned = Roster.Find("Jelly") with { Boss = true, Eyes = Eyes.Wide, Size = 1.15f };
        view.Stand(crowned, 0.98f, -2.62f, "idle", 0.3f, flip: true);
        Marks.Number(c, "ACHOO!", 846, 360, 88, C("#FFF3A0"), 8, C("#FFB62E"));
        // Everything but the thing to tap lies in the shade.
        using (var shade = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 1060), new(0, 1400), [Skin.Ink.Fade(0), Skin.Ink.Fade(0.66f)], SKShaderTileMode.Clamp) })
            c.DrawPath(Shape.Box(0, 1060, 1080, 860, 0).Less(Shape.Oval(540, 1640, 222, 236)), shade);
        Panel(c, Box(120, 1130, 840, 158), 44);
        Core.Type.Draw(c, "It licked the gold dust. Now it thinks it is a king.", 540, 1196, 34, Lettering.Body, Align.Center, 780); Core.Type.Draw(c, "A good knock helps.", 540, 1246, 34, Lettering.Body, Align.Center);
        var card = Box(420, 1494, 240, 292);
        Clips.Find("ready").Draw(c, 540, 1640, 620, 0.4f);
        Cards.Hero(c, card, Roster.Find("Rhea"), 2, 3, 1, plaque: false);
        Bar(c, Box(card.Left + 6, card.Bottom + 22, card.Width - 12, 26), 1, Skin.Sun);
        Icon("hand").Fit(c, 694, 1744, 190);
        Button(c, Box(890, 44, 158, 84), "Skip", Skin.Plum, 38);
    }
}
