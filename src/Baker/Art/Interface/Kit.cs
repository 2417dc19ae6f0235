/*
 * Paints widgets straight onto a canvas as stacks of rounded boxes, from the shadow or dark
 * outline up to the highlights. Round and Grown supply most of the shapes, and the colors come
 * from Skin or from the Paint passed in. No widget state is kept, so callers pass things like
 * pressed or on with every call. Methods that clip do so between Save and Restore, which leaves
 * the canvas as they found it. Outlines, shadows and bubble tails reach beyond the given
 * rectangle, so callers need to leave room around it.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Interface.Skin;

namespace Baker.Art.Interface;

/// <summary>The widgets. Every one is a rounded box: dark line, lip, face, light on the upper edge.</summary>
public static class Kit
{
    /// <summary>
    /// The radius is held to half the shorter side: a box of 100 by 40 with radius 34 gets 20 and
    /// becomes a pill.
    /// </summary>
    static SKPath Round(SKRect r, float radius) => Shape.Box(r.Left, r.Top, r.Width, r.Height, MathF.Min(radius, MathF.Min(r.Width, r.Height) / 2));
    /// <summary>
    /// SKRect is a struct, so Inflate changes this method's copy and not the caller's rectangle.
    /// The distance applies to every side, so the width grows by twice d; a negative d shrinks the
    /// box.
    /// </summary>
    static SKRect Grown(SKRect r, float d) { r.Inflate(d, d); return r; }

    public static void Shadow(SKCanvas c, SKRect r, float radius, float drop = 8, float alpha = 0.28f)
    {
        using var p = new SKPaint { Color = Skin.Ink.Fade(alpha), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        // Grown by Line like the outline it lies under, otherwise the outline would hide more of
        // it.
        c.DrawPath(Round(Grown(r, Line), radius + Line).Moved(0, drop), p);
    }

    /// <summary>The raised plate under all buttons, cards and tabs.</summary>
    public static void Plate(SKCanvas c, SKRect r, float radius, Paint paint, float lip = Lip, bool pressed = false, bool shadow = true)
    {
        if (shadow) Shadow(c, r, radius);
        // Two different things are called Ink: Skin.Ink is the outline color and Core.Ink makes
        // the paints, so both need their prefix here.
        c.DrawPath(Round(Grown(r, Line), radius + Line), Core.Ink.Fill(Skin.Ink));
        c.DrawPath(Round(r, radius), Core.Ink.Fill(paint.Lip));
        // With a lip of 10, a raised face stops 10 above the bottom and shows the lip there. A
        // pressed one starts 7 lower and reaches the bottom, so it covers the lip and seems to
        // sink.
        var face = pressed ? new SKRect(r.Left, r.Top + lip * 0.7f, r.Right, r.Bottom) : new SKRect(r.Left, r.Top, r.Right, r.Bottom - lip);
        using var body = Round(face, radius);
        // A raised face is lightened at the top, while a pressed one is mixed toward the lip color
        // and turns darker throughout.
        SKColor top = pressed ? paint.Face.Mix(paint.Lip, 0.35f) : paint.Face.Mix(paint.Light, 0.45f),
            low = pressed ? paint.Face.Mix(paint.Lip, 0.25f) : paint.Face;
        using var fill = new SKPaint
        { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, face.Top), new(0, face.Bottom), [top, low], SKShaderTileMode.Clamp) };
        c.DrawPath(body, fill);
        c.Save();
        // Keeps the square gloss inside the rounded corners. Without the Restore below, later
        // drawing on this canvas would be clipped as well.
        c.ClipPath(body, antialias: true);
        if (!pressed && face.Height > 60) c.DrawRect(face.Left, face.Top, face.Width, face.Height * 0.46f, Core.Ink.Fill(SKColors.White.Fade(0.16f)));
        // Taking away a copy moved down by 5 leaves a thin strip along the upper edge that follows
        // the corners. Light there looks raised; the dark strip in the other branch looks like a
        // shadow cast inward.
        if (!pressed) c.DrawPath(body.Less(body.Moved(0, 5)), Core.Ink.Fill(SKColors.White.Fade(0.75f)));
        else c.DrawPath(body.Less(body.Moved(0, 6)), Core.Ink.Fill(Skin.Ink.Fade(0.3f)));
        c.Restore();
    }

    /// <summary>The paper panel on which reading happens.</summary>
    public static void Panel(SKCanvas c, SKRect r, float radius = Large)
    {
        Shadow(c, r, radius, 12, 0.35f);
        c.DrawPath(Round(Grown(r, Line), radius + Line), Core.Ink.Fill(Skin.Ink));
        c.DrawPath(Round(r, radius), Core.Ink.Fill(SandEdge));
        // Ends 8 above the bottom so that SandEdge shows as a lip. The border line below is inset
        // from this shorter face and not from r.
        c.DrawPath(Round(new SKRect(r.Left, r.Top, r.Right, r.Bottom - 8), radius), Core.Ink.Fill(Cream));
        c.DrawPath(Round(Grown(new SKRect(r.Left, r.Top, r.Right, r.Bottom - 8), -11), radius - 10), Core.Ink.Stroke(Sand, 4));
    }

    /// <summary>A sunken field on paper: rows, slots, stats.</summary>
    public static void Well(SKCanvas c, SKRect r, float radius = Small)
    {
        using var body = Round(r, radius);
        c.DrawPath(body, Core.Ink.Fill(Sand.Mix(Cream, 0.25f)));
        c.Save(); c.ClipPath(body, antialias: true);
        // The darker strip under the upper edge is what makes the field look sunken.
        c.DrawPath(body.Less(body.Moved(0, 4)), Core.Ink.Fill(SandEdge.Fade(0.8f)));
        c.Restore();
    }

    /// <summary>A dark glass box over the world.</summary>
    public static void Glass(SKCanvas c, SKRect r, float radius = Medium, float alpha = 0.72f)
    {
        c.DrawPath(Round(r, radius), Core.Ink.Fill(Skin.Ink.Fade(alpha)));
        // The box is inset by 2 and the stroke is 3 wide, so the light rim stays inside the glass.
        c.DrawPath(Round(Grown(r, -2), radius - 2), Core.Ink.Stroke(SKColors.White.Fade(0.13f), 3));
    }

    /// <summary>
    /// The dark groove for a bar; call it before Fill, which would otherwise be covered. Its
    /// outline reaches 4 beyond r.
    /// </summary>
    public static void Trough(SKCanvas c, SKRect r)
    {
        float radius = r.Height / 2;
        c.DrawPath(Round(Grown(r, 4), radius + 4), Core.Ink.Fill(Skin.Ink));
        c.DrawPath(Round(r, radius), Core.Ink.Fill(Hex("#4E4070")));
    }

    public static void Fill(SKCanvas c, SKRect r, Paint paint)
    {
        float radius = r.Height / 2;
        c.DrawPath(Round(r, radius), Core.Ink.Fill(paint.Lip));
        c.DrawPath(Round(new SKRect(r.Left, r.Top, r.Right, r.Bottom - r.Height * 0.2f), radius), Core.Ink.Fill(paint.Face));
        // For a height of 40 the light streak runs from 6.4 to 14.4 below the top and starts 12 in
        // from either end, clear of the round caps.
        c.DrawPath(Round(new SKRect(r.Left + radius * 0.6f, r.Top + r.Height * 0.16f, r.Right - radius * 0.6f, r.Top + r.Height * 0.36f), radius),
            Core.Ink.Fill(paint.Light));
    }

    public static void Bubble(SKCanvas c, SKRect r)
    {
        // The tail's root lies 10 inside the box, so Plus can merge both into one outline. Its tip
        // hangs 26 below r.
        using var shape = Round(r, 34).Plus(Shape.Blob($"{r.Left + 70} {r.Bottom - 10}!, {r.Left + 62} {r.Bottom + 26}!, {r.Left + 104} {r.Bottom - 10}!"));
        // The stroke must come first: the fill then covers its inner half and leaves an outline 5
        // wide outside the shape.
        c.DrawPath(shape, Core.Ink.Stroke(Skin.Ink, 10)); c.DrawPath(shape, Core.Ink.Fill(Cream));
    }

    /// <summary>A bubble for somebody who stands to the left of it.</summary>
    public static void Aside(SKCanvas c, SKRect r)
    {
        // Works like Bubble, but the tail leaves the left side near the bottom, and its tip
        // reaches 30 beyond r.
        using var shape = Round(r, 34).Plus(Shape.Blob($"{r.Left + 6} {r.Bottom - 54}!, {r.Left - 30} {r.Bottom - 8}!, {r.Left + 26} {r.Bottom - 18}!"));
        c.DrawPath(shape, Core.Ink.Stroke(Skin.Ink, 10));
        c.DrawPath(shape, Core.Ink.Fill(Cream));
    }

    /// <summary>A cloth band with folded ends, for headings, discounts and news.</summary>
    public static void Ribbon(SKCanvas c, SKRect r, Paint paint)
    {
        // Depth of the notch at both ends, taken from the height: 50 high gives 17. The text has
        // to fit between the notches.
        float f = r.Height * 0.34f;
        using var band =
            Shape.Blob($"{r.Left} {r.Top}!, {r.Right} {r.Top}!, {r.Right - f} {r.MidY}!, {r.Right} {r.Bottom}!, {r.Left} {r.Bottom}!, {r.Left + f} {r.MidY}!");
        c.DrawPath(band, Core.Ink.Stroke(Skin.Ink, 10)); c.DrawPath(band, Core.Ink.Fill(paint.Face));
        c.Save();
        // The strips below are plain rectangles over the full width, so the clip is needed to keep
        // them out of the notches.
        c.ClipPath(band, antialias: true);
        c.DrawRect(r.Left, r.Bottom - 8, r.Width, 8, Core.Ink.Fill(paint.Lip));
        c.DrawRect(r.Left, r.Top, r.Width, 5, Core.Ink.Fill(paint.Light));
        c.Restore();
    }

    public static void Switch(SKCanvas c, SKRect r, bool on)
    {
        Trough(c, r); if (on) Fill(c, r, Leaf);
        // The knob's center stays half a height from the end, so its dark circle just touches that
        // end of the trough.
        float x = on ? r.Right - r.Height / 2 : r.Left + r.Height / 2;
        c.DrawCircle(x, r.MidY, r.Height * 0.5f, Core.Ink.Fill(Skin.Ink));
        c.DrawCircle(x, r.MidY, r.Height * 0.42f, Core.Ink.Fill(SandEdge));
        c.DrawCircle(x, r.MidY - 3, r.Height * 0.39f, Core.Ink.Fill(Cream));
    }

    public static void NavigationBar(SKCanvas c, SKRect r)
    {
        // Starts 6 above r to leave a dark edge over the bar, so the bar covers slightly more than
        // its rectangle.
        c.DrawRect(r.Left, r.Top - 6, r.Width, r.Height + 6, Core.Ink.Fill(Skin.Ink));
        using (var night = new SKPaint
        { Shader = SKShader.CreateLinearGradient(new(0, r.Top), new(0, r.Bottom), [Dusk, Night], SKShaderTileMode.Clamp) }) c.DrawRect(r, night);
        c.DrawRect(r.Left, r.Top, r.Width, 5, Core.Ink.Fill(Mist));
    }
}
