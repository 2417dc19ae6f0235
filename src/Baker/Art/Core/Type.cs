using SkiaSharp;
using SkiaSharp.HarfBuzz;
namespace Baker.Art.Core;

public enum Face { Display, Text }
public enum Align { Left, Center, Right }

/// How a text looks. EdgeWidth is the width of the dark outline and Drop its fall, both in parts of the size. Low is the colour at the foot of the letters.
public sealed record Lettering(Face Face, SKColor Color, SKColor? Edge = null, float EdgeWidth = 0.13f, float Drop = 0.05f, SKColor? Low = null)
{
    public static readonly Lettering Title = new(Face.Display, SKColors.White, Ink.Outline);
    public static readonly Lettering Body = new(Face.Text, SKColor.Parse("#4A3A5E"));
    public static readonly Lettering Quiet = new(Face.Text, SKColor.Parse("#8C7A92"));
}

/// One display and one text face, each with fallbacks for Chinese, Japanese, Korean and Thai.
public static class Type
{
    sealed record Cut(SKTypeface Typeface, SKFont Probe, SKShaper Shaper, float Swell);

    static readonly string[] Fonts = Directory.GetFiles("/usr/share/fonts", "*.*", SearchOption.AllDirectories);
    /// The display face is Quicksand Bold, swelled with a round stroke of its own colour: a heavy round face in every script.
    static readonly Cut[] Display = [Load("Quicksand-Bold", 0.062f), Load("NotoSansCJK-Black", 0.012f), Load("NotoSansThai-Black", 0.02f)];
    static readonly Cut[] Text = [Load("Mplus1-Bold", 0), Load("NotoSansCJK-Bold", 0), Load("NotoSansThai-SemiBold", 0)];

    static Cut Load(string name, float swell)
    {
        var t = SKTypeface.FromFile(Fonts.First(f => Path.GetFileNameWithoutExtension(f) == name));
        return new(t, new SKFont(t), new SKShaper(t), swell);
    }

    static List<(string Text, Cut Cut)> Runs(string text, Face face)
    {
        var chain = face == Face.Display ? Display : Text;
        var runs = new List<(string, Cut)>();
        foreach (var rune in text.EnumerateRunes())
        {
            var cut = chain.FirstOrDefault(c => c.Probe.GetGlyph(rune.Value) != 0) ?? chain[0];
            if (runs.Count > 0 && (runs[^1].Item2 == cut || rune.Value == ' ')) runs[^1] = (runs[^1].Item1 + rune, runs[^1].Item2);
            else runs.Add((rune.ToString(), cut));
        }
        return runs;
    }

    static SKFont Font(Cut cut, float size) => new(cut.Typeface, size) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };

    public static float Width(string text, float size, Face face)
    {
        float w = 0;
        foreach (var (t, cut) in Runs(text, face)) { using var font = Font(cut, size); w += cut.Shaper.Shape(t, font).Width; }
        return w;
    }

    /// Draws on the baseline y; shrinks the text if it would be wider than limit.
    public static void Draw(SKCanvas canvas, string text, float x, float y, float size, Lettering look, Align align = Align.Left, float limit = float.MaxValue)
    {
        float width = Width(text, size, look.Face);
        if (width > limit) { size *= limit / width; width = limit; }
        x -= align switch { Align.Center => width / 2, Align.Right => width, _ => 0 };
        var runs = Runs(text, look.Face);
        if (look.Edge is { } edge)
        {
            Pass(canvas, runs, x, y + size * look.Drop, size, edge, look.EdgeWidth * 2);
            Pass(canvas, runs, x, y, size, edge, look.EdgeWidth * 2);
        }
        Pass(canvas, runs, x, y, size, look.Color, 0, look.Low);
    }

    static void Pass(SKCanvas canvas, List<(string Text, Cut Cut)> runs, float x, float y, float size, SKColor color, float extra, SKColor? low = null)
    {
        foreach (var (t, cut) in runs)
        {
            using var font = Font(cut, size);
            float stroke = (cut.Swell + extra) * size;
            using var paint = new SKPaint { Color = color, IsAntialias = true, StrokeWidth = stroke, StrokeJoin = SKStrokeJoin.Round, Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill };
            using var blend = low is { } foot ? SKShader.CreateLinearGradient(new(0, y - size * 0.62f), new(0, y), [color, foot], SKShaderTileMode.Clamp) : null;
            paint.Shader = blend;
            canvas.DrawShapedText(cut.Shaper, t, x, y, SKTextAlign.Left, font, paint);
            x += cut.Shaper.Shape(t, font).Width;
        }
    }
}
