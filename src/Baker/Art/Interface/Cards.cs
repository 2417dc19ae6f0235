/*
 * Draws the frames of cards and slots and the round emblems of the elements straight on a canvas.
 * Frame stacks shadow, outline, metal and a dark inner line, then has Field fill the opening; Rim
 * runs the same Frame with the opening clipped away. The rarity is an index into Skin.Rarity, so
 * it must lie within that table, and it also decides which extras appear.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Interface.Kit;

namespace Baker.Art.Interface;

/// <summary>Hero cards, item slots and element emblems.</summary>
public static class Cards
{
    /// <summary>
    /// Every size follows from r, so an emblem looks alike at any scale.
    /// </summary>
    public static void Emblem(SKCanvas c, float x, float y, float r, Element e)
    {
        Tone t = Elements.Tone(e);
        // The dark disc is larger and sits 0.08 r low, so the outline is 0.12 r thick above and
        // 0.28 r below.
        c.DrawCircle(x, y + r * 0.08f, r * 1.2f, Ink.Fill(Skin.Ink));
        c.DrawCircle(x, y, r, Ink.Fill(t.Shade));
        // Raised and slightly smaller, it leaves a crescent of shade 0.16 r high at the foot.
        c.DrawCircle(x, y - r * 0.09f, r * 0.93f, Ink.Fill(t.Base));
        // The glyphs are drawn for a radius of 40, so a point at 28 lands at 0.7 r. Restore below
        // undoes both the shift and the scale.
        c.Save(); c.Translate(x, y - r * 0.04f); c.Scale(r / 40);
        using var glyph = e switch
        {
            Element.Fire => Shape.Blob("4 -28!, 20 -4, 18 16, 0 26, -18 16, -18 -2, -10 -14!, -5 -5, 2 -12").Less(Shape.Blob("1 2!, 8 12, 0 20, -8 12")),
            Element.Water => Shape.Blob("0 -28!, 18 2, 15 20, 0 26, -15 20, -18 2").Less(Shape.Blob("-10 6, -5 17, 3 19, -6 21, -13 14")),
            Element.Wind => Shape.Blob("-24 22!, -22 -6, -2 -24, 26 -24!, 24 2, 8 20, -12 18!").Less(Shape.Blob("-16 18!, -6 0, 12 -14!, 0 4, -11 19!")),
            Element.Light => Shape.Star(0, 0, 8, 28, 16).Less(Shape.Oval(0, 0, 11, 11)).Plus(Shape.Oval(0, 0, 7, 7)),
            Element.Dark => Shape.Oval(-2, 0, 24, 24).Less(Shape.Oval(9, -7, 19, 19)),
            _ => Shape.Cog(0, 0, 8, 27, 19).Less(Shape.Oval(0, 0, 8, 8)),
        };
        c.DrawPath(glyph.Moved(0, 3), Ink.Fill(t.Line.Fade(0.55f)));
        c.DrawPath(glyph, Ink.Fill(SKColors.White));
        c.Restore();
    }

    /// <summary>The colored field behind a hero or an item: rays for the upper ranks.</summary>
    static void Field(SKCanvas c, SKRect r, float radius, int rarity)
    {
        Paint p = Skin.Rarity[rarity];
        using var body = Shape.Box(r.Left, r.Top, r.Width, r.Height, radius);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(new(0, r.Top), new(0, r.Bottom),
                [rarity is 3 or 5 ? Hex("#E9832B") : p.Lip.Mix(Skin.Night, 0.25f), p.Face, p.Light], [0, 0.7f, 1], SKShaderTileMode.Clamp),
        };
        c.DrawPath(body, paint);
        // Keeps rays and stars inside the rounded corners until Restore.
        c.Save(); c.ClipPath(body, antialias: true);
        if (rarity >= 2)
            for (int i = 0; i < 12; i++)
            {
                // Rays start 30 degrees apart and are 0.24 radians, about 14 degrees, wide. Their
                // length is the field's height, which passes the corners while the width stays
                // under about 1.7 times the height.
                float a = i * 30 * MathF.PI / 180, b = a + 0.24f, d = r.Height;
                using var ray = Shape.Blob($"{r.MidX} {r.MidY}!, {r.MidX + MathF.Cos(a) * d} {r.MidY + MathF.Sin(a) * d}!, {r.MidX + MathF.Cos(b) * d} {r.MidY + MathF.Sin(b) * d}!");
                c.DrawPath(ray, Ink.Fill(p.Light.Fade(0.28f)));
            }
        // Places are fractions of the field and sizes follow its width: at 170 wide, a 9 is a star
        // of radius 9.
        if (rarity >= 4)
            foreach (var (x, y, s) in ((float, float, float)[])[(0.16f, 0.3f, 9), (0.84f, 0.42f, 12), (0.25f, 0.62f, 7), (0.72f, 0.16f, 7)])
                c.DrawPath(Shape.Star(r.Left + r.Width * x, r.Top + r.Height * y, 4, s * r.Width / 170, s * r.Width / 520), Ink.Fill(SKColors.White));
        c.Restore();
    }

    public static void Frame(SKCanvas c, SKRect r, float radius, int rarity, float rim)
    {
        Paint p = Skin.Rarity[rarity];
        Shadow(c, r, radius, 6);
        // Five wider on each side, with the radius grown by 5 as well, so the outline keeps an
        // even width round the corners.
        c.DrawPath(Shape.Box(r.Left - 5, r.Top - 5, r.Width + 10, r.Height + 10, radius + 5), Ink.Fill(Skin.Ink));
        using var metal = new SKPaint
        {
            IsAntialias = true,
            Shader = rarity >= 4
            ? SKShader.CreateLinearGradient(new(r.Left, r.Top), new(r.Right, r.Bottom),
                [Hex("#FFE28A"), Hex("#FF7E9B"), Hex("#B56BFF"), Hex("#63C9FF")], SKShaderTileMode.Clamp)
            : SKShader.CreateLinearGradient(new(0, r.Top), new(0, r.Bottom), [p.Light, p.Face, p.Lip], [0, 0.5f, 1], SKShaderTileMode.Clamp),
        };
        c.DrawPath(Shape.Box(r.Left, r.Top, r.Width, r.Height, radius), metal);
        // SKRect is a struct, so inflating this copy leaves r whole. The radius shrinks by the
        // same rim, so it should be at least as large as the rim.
        var inner = r; inner.Inflate(-rim, -rim);
        c.DrawPath(Shape.Box(inner.Left - 3, inner.Top - 3, inner.Width + 6, inner.Height + 6, radius - rim + 3), Ink.Fill(Skin.Ink.Fade(0.75f)));
        Field(c, inner, radius - rim, rarity);
    }

    /// <summary>The frame without its field, to be laid over a portrait.</summary>
    public static void Rim(SKCanvas c, SKRect r, float radius, int rarity, float rim)
    {
        // Shuts out the opening, so that the field Frame paints there never reaches the portrait.
        // The clip stays on the canvas after the call; a caller that draws on must save before and
        // restore after.
        c.ClipPath(Shape.Box(r.Left + rim, r.Top + rim, r.Width - 2 * rim, r.Height - 2 * rim, radius - rim), SKClipOperation.Difference, antialias: true);
        Frame(c, r, radius, rarity, rim);
    }
}
