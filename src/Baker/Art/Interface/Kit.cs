using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Interface.Skin;
namespace Baker.Art.Interface;

/// The widgets. Every one is a rounded box: dark line, lip, face, light on the upper edge.
public static class Kit
{
    public static SKRect Box(float x, float y, float w, float h) => new(x, y, x + w, y + h);
    static SKPath Round(SKRect r, float radius) => Shape.Box(r.Left, r.Top, r.Width, r.Height, MathF.Min(radius, MathF.Min(r.Width, r.Height) / 2));
    static SKRect Grown(SKRect r, float d) { r.Inflate(d, d); return r; }

    public static void Shadow(SKCanvas c, SKRect r, float radius, float drop = 8, float alpha = 0.28f)
    {
        using var p = new SKPaint { Color = Skin.Ink.Fade(alpha), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        c.DrawPath(Round(Grown(r, Line), radius + Line).Moved(0, drop), p);
    }

    /// The raised plate under all buttons, cards and tabs.
    public static void Plate(SKCanvas c, SKRect r, float radius, Paint paint, float lip = Lip, bool pressed = false, bool shadow = true)
    {
        if (shadow) Shadow(c, r, radius);
        c.DrawPath(Round(Grown(r, Line), radius + Line), Core.Ink.Fill(Skin.Ink));
        c.DrawPath(Round(r, radius), Core.Ink.Fill(paint.Lip));
        var face = pressed ? new SKRect(r.Left, r.Top + lip * 0.7f, r.Right, r.Bottom) : new SKRect(r.Left, r.Top, r.Right, r.Bottom - lip);
        using var body = Round(face, radius);
        SKColor top = pressed ? paint.Face.Mix(paint.Lip, 0.35f) : paint.Face.Mix(paint.Light, 0.45f), low = pressed ? paint.Face.Mix(paint.Lip, 0.25f) : paint.Face;
        using var fill = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, face.Top), new(0, face.Bottom), [top, low], SKShaderTileMode.Clamp) };
        c.DrawPath(body, fill);
        c.Save();
        c.ClipPath(body, antialias: true);
        if (!pressed && face.Height > 60) c.DrawRect(face.Left, face.Top, face.Width, face.Height * 0.46f, Core.Ink.Fill(SKColors.White.Fade(0.16f)));
        if (!pressed) c.DrawPath(body.Less(body.Moved(0, 5)), Core.Ink.Fill(SKColors.White.Fade(0.75f)));
        else c.DrawPath(body.Less(body.Moved(0, 6)), Core.Ink.Fill(Skin.Ink.Fade(0.3f)));
        c.Restore();
    }

    public static void Button(SKCanvas c, SKRect r, string text, Paint paint, float size = 44, bool pressed = false, Stamp? icon = null, string? below = null)
    {
        Plate(c, r, MathF.Min(36, r.Height * 0.34f), paint, pressed: pressed);
        float mid = r.MidY - Lip / 2 + (pressed ? Lip * 0.8f : 0), room = r.Width - 48;
        bool off = paint == Off;
        var look = new Lettering(Face.Display, off ? C("#F6F2F8") : SKColors.White, off ? C("#8C8199") : paint.Lip.Mix(Skin.Ink, 0.62f), 0.10f, 0.06f);
        float wide = Core.Type.Width(text, size, Face.Display), iconSize = icon == null ? 0 : size * 1.35f;
        float x = r.MidX + (icon == null ? 0 : iconSize * 0.56f);
        if (icon != null) icon.Fit(c, x - MathF.Min(wide, room - iconSize) / 2 - iconSize * 0.62f, mid - 2, iconSize);
        Core.Type.Draw(c, text, x, mid + size * (below == null ? 0.35f : 0.04f), size, look, Align.Center, room - iconSize);
        float small = MathF.Max(26, size * 0.40f);
        if (below != null) Core.Type.Draw(c, below, x, mid + size * 0.28f + small, small, look with { Color = C("#FFF7D8") }, Align.Center, room);
    }

    /// The paper panel on which reading happens.
    public static void Panel(SKCanvas c, SKRect r, float radius = Large, string? title = null)
    {
        Shadow(c, r, radius, 12, 0.35f);
        c.DrawPath(Round(Grown(r, Line), radius + Line), Core.Ink.Fill(Skin.Ink));
        c.DrawPath(Round(r, radius), Core.Ink.Fill(SandEdge));
        c.DrawPath(Round(new SKRect(r.Left, r.Top, r.Right, r.Bottom - 8), radius), Core.Ink.Fill(Cream));
        c.DrawPath(Round(Grown(new SKRect(r.Left, r.Top, r.Right, r.Bottom - 8), -11), radius - 10), Core.Ink.Stroke(Sand, 4));
        if (title == null) return;
        float w = Core.Type.Width(title, 46, Face.Display) + 130;
        Plate(c, Box(r.MidX - w / 2, r.Top - 44, w, 86), 30, Plum);
        Core.Type.Draw(c, title, r.MidX, r.Top + 11, 46, Lettering.Title, Align.Center);
    }

    /// A sunken field on paper: rows, slots, stats.
    public static void Well(SKCanvas c, SKRect r, float radius = Small)
    {
        using var body = Round(r, radius);
        c.DrawPath(body, Core.Ink.Fill(Sand.Mix(Cream, 0.25f)));
        c.Save(); c.ClipPath(body, antialias: true);
        c.DrawPath(body.Less(body.Moved(0, 4)), Core.Ink.Fill(SandEdge.Fade(0.8f)));
        c.Restore();
    }

    /// A dark glass box over the world.
    public static void Glass(SKCanvas c, SKRect r, float radius = Medium, float alpha = 0.72f)
    {
        c.DrawPath(Round(r, radius), Core.Ink.Fill(Skin.Ink.Fade(alpha)));
        c.DrawPath(Round(Grown(r, -2), radius - 2), Core.Ink.Stroke(SKColors.White.Fade(0.13f), 3));
    }

    public static void Currency(SKCanvas c, float x, float y, float w, Stamp icon, string amount, bool plus = true)
    {
        Glass(c, Box(x, y, w, 56), 28, 0.78f);
        icon.Fit(c, x + 20, y + 28, 68);
        Core.Type.Draw(c, amount, x + (plus ? w - 54 : w - 22), y + 41, 34, new Lettering(Face.Display, SKColors.White), Align.Right, w - 112);
        if (!plus) return;
        Plate(c, Box(x + w - 44, y + 7, 42, 42), 14, Leaf, 5, shadow: false);
        c.DrawPath(Shape.Box(x + w - 34, y + 22, 22, 7, 3).Plus(Shape.Box(x + w - 26.5f, y + 14.5f, 7, 22, 3)), Core.Ink.Fill(SKColors.White));
    }

    public static void Trough(SKCanvas c, SKRect r)
    {
        float radius = r.Height / 2;
        c.DrawPath(Round(Grown(r, 4), radius + 4), Core.Ink.Fill(Skin.Ink));
        c.DrawPath(Round(r, radius), Core.Ink.Fill(C("#4E4070")));
    }

    public static void Fill(SKCanvas c, SKRect r, Paint paint)
    {
        float radius = r.Height / 2;
        c.DrawPath(Round(r, radius), Core.Ink.Fill(paint.Lip));
        c.DrawPath(Round(new SKRect(r.Left, r.Top, r.Right, r.Bottom - r.Height * 0.2f), radius), Core.Ink.Fill(paint.Face));
        c.DrawPath(Round(new SKRect(r.Left + radius * 0.6f, r.Top + r.Height * 0.16f, r.Right - radius * 0.6f, r.Top + r.Height * 0.36f), radius), Core.Ink.Fill(paint.Light));
    }

    public static void Bar(SKCanvas c, SKRect r, float share, Paint paint, string? text = null)
    {
        Trough(c, r);
        c.Save();
        c.ClipPath(Round(r, r.Height / 2), antialias: true);
        if (share > 0) Fill(c, Box(r.Left, r.Top, MathF.Max(r.Height, r.Width * share), r.Height), paint);
        c.Restore();
        if (text != null) Core.Type.Draw(c, text, r.MidX, r.MidY + r.Height * 0.30f, r.Height * 0.84f, Lettering.Title with { EdgeWidth = 0.15f }, Align.Center);
    }

    public static void Bubble(SKCanvas c, SKRect r)
    {
        using var shape = Round(r, 34).Plus(Shape.Blob($"{r.Left + 70} {r.Bottom - 10}!, {r.Left + 62} {r.Bottom + 26}!, {r.Left + 104} {r.Bottom - 10}!"));
        c.DrawPath(shape, Core.Ink.Stroke(Skin.Ink, 10)); c.DrawPath(shape, Core.Ink.Fill(Cream));
    }

    /// A cloth band with folded ends, for headings, discounts and news.
    public static void Ribbon(SKCanvas c, SKRect r, Paint paint)
    {
        float f = r.Height * 0.34f;
        using var band = Shape.Blob($"{r.Left} {r.Top}!, {r.Right} {r.Top}!, {r.Right - f} {r.MidY}!, {r.Right} {r.Bottom}!, {r.Left} {r.Bottom}!, {r.Left + f} {r.MidY}!");
        c.DrawPath(band, Core.Ink.Stroke(Skin.Ink, 10)); c.DrawPath(band, Core.Ink.Fill(paint.Face));
        c.Save(); c.ClipPath(band, antialias: true); c.DrawRect(r.Left, r.Bottom - 8, r.Width, 8, Core.Ink.Fill(paint.Lip)); c.DrawRect(r.Left, r.Top, r.Width, 5, Core.Ink.Fill(paint.Light)); c.Restore();
    }

    public static void Switch(SKCanvas c, SKRect r, bool on)
    {
        Trough(c, r); if (on) Fill(c, r, Leaf);
        float x = on ? r.Right - r.Height / 2 : r.Left + r.Height / 2;
        c.DrawCircle(x, r.MidY, r.Height * 0.5f, Core.Ink.Fill(Skin.Ink)); c.DrawCircle(x, r.MidY, r.Height * 0.42f, Core.Ink.Fill(SandEdge)); c.DrawCircle(x, r.MidY - 3, r.Height * 0.39f, Core.Ink.Fill(Cream));
    }

    public static void NavigationBar(SKCanvas c, SKRect r)
    {
        c.DrawRect(r.Left, r.Top - 6, r.Width, r.Height + 6, Core.Ink.Fill(Skin.Ink));
        using (var night = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, r.Top), new(0, r.Bottom), [Dusk, Night], SKShaderTileMode.Clamp) }) c.DrawRect(r, night);
        c.DrawRect(r.Left, r.Top, r.Width, 5, Core.Ink.Fill(Mist));
    }

    public static void Tabs(SKCanvas c, SKRect r, int chosen, params string[] names)
    {
        float w = r.Width / names.Length;
        for (int i = 0; i < names.Length; i++)
        {
            bool on = i == chosen;
            var t = Box(r.Left + i * w + 5, r.Top + (on ? 0 : 8), w - 10, r.Height - (on ? 0 : 8));
            Plate(c, t, 22, on ? Sun : new Paint(Sand, SandEdge, Cream), on ? 8 : 6, shadow: false);
            Core.Type.Draw(c, names[i], t.MidX, t.MidY + 9, 32, on ? Lettering.Title with { Edge = Sun.Lip.Mix(Skin.Ink, 0.6f), EdgeWidth = 0.1f } : new Lettering(Face.Display, Quiet), Align.Center, t.Width - 20);
        }
    }

    public static void RedDot(SKCanvas c, float x, float y, string? count = null)
    {
        c.DrawCircle(x, y, 20, Core.Ink.Fill(Skin.Ink)); c.DrawCircle(x, y, 16, Core.Ink.Fill(Coral.Lip)); c.DrawCircle(x, y - 1.5f, 15, Core.Ink.Fill(C("#FF4F55")));
        c.DrawOval(x - 4, y - 8, 5, 3, Core.Ink.Fill(SKColors.White.Fade(0.6f)));
        if (count != null) Core.Type.Draw(c, count, x, y + 8, 24, new Lettering(Face.Display, SKColors.White), Align.Center);
    }

    public static void Stars(SKCanvas c, float midX, float y, int lit, int of, float size = 20)
    {
        for (int i = 0; i < of; i++)
        {
            float x = midX + (i - (of - 1) / 2f) * size * 1.75f;
            using var star = Shape.Star(x, y, 5, size, size * 0.52f);
            c.DrawPath(star.Moved(0, size * 0.1f), Core.Ink.Stroke(Skin.Ink, size * 0.56f));
            c.DrawPath(star, Core.Ink.Stroke(Skin.Ink, size * 0.5f));
            Tone t = i < lit ? "#FFC63F" : "#6B5C8C";
            c.DrawPath(star, Core.Ink.Stroke(t.Base, size * 0.14f)); c.DrawPath(star, Core.Ink.Fill(t.Base));
            c.Save(); c.ClipPath(star); c.DrawPath(star.Less(star.Moved(size * 0.1f, -size * 0.24f)), Core.Ink.Fill(t.Shade)); c.Restore();
            if (i < lit) c.DrawOval(x - size * 0.1f, y - size * 0.38f, size * 0.14f, size * 0.18f, Core.Ink.Fill(SKColors.White.Fade(0.9f)));
        }
    }

    /// A round or square icon button over the world, with its name below.
    public static void Side(SKCanvas c, float x, float y, Stamp icon, string name, Paint? paint = null, bool dot = false)
    {
        Plate(c, Box(x - 52, y - 52, 104, 104), 32, paint ?? new Paint(Cream, SandEdge, SKColors.White), 8);
        icon.Fit(c, x, y - 6, 84);
        Core.Type.Draw(c, name, x, y + 72, 26, Lettering.Title with { EdgeWidth = 0.16f }, Align.Center, 132);
        if (dot) RedDot(c, x + 46, y - 46);
    }

    public static SKColor C(string s) => SKColor.Parse(s);
}
