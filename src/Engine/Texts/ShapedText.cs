using System.Text;

namespace Engine;

/// <summary>A letter, a mark or an inline sprite. Measures are shares of the type size.</summary>
/// <param name="Index">Where its cluster begins in the text.</param>
/// <param name="Before">Whether a line may end before it.</param>
readonly record struct Glyph(int Index, Break Before, float Advance, Face? Face = null, ushort Id = 0, Vector2 Offset = default, Color? Color = null, Sprite? Icon = null);

/// <summary>The glyphs from <paramref name="Start"/> to before <paramref name="End"/>; spaces at its end have no width.</summary>
readonly record struct Line(int Start, int End, float Width);

/// <summary>A text turned into glyphs once, whatever size and width it is set in later.</summary>
public sealed class ShapedText
{
    internal const int Em = 2048;
    internal const float IconHeight = 1.15f;

    [ThreadStatic] static HarfBuzzSharp.Buffer? buffer;

    /// <param name="icons">Inline sprites by name; without it tags are shown as they are written.</param>
    public ShapedText(Fonts fonts, string text, Style style, Func<string, Sprite?>? icons = null)
    {
        Text = text;
        foreach (var span in icons == null ? [new(0, text.Length)] : Markup.Parse(text))
            if (span.Sprite == null) AddRuns(fonts, style, span);
            else if (icons!(span.Sprite) is { } icon) Glyphs.Add(new(span.Start, BreakBefore(span.Start), IconHeight * icon.Width / icon.Height, Icon: icon));
    }

    public string Text { get; }

    internal List<Glyph> Glyphs { get; } = [];

    /// <summary>Cuts it into lines of at most this many type sizes. <paramref name="torn"/>: a word had to be cut to fit.</summary>
    internal List<Line> Lines(float width, out bool torn)
    {
        List<Line> lines = [];
        torn = false;
        for (int start = 0, end; start < Glyphs.Count; start = end)
        {
            end = LineEnd(start, width);
            torn |= end < Glyphs.Count && Glyphs[end].Before == Break.IfNeedBe;
            int last = end;
            while (last > start && IsBlank(last - 1)) last--;
            lines.Add(new(start, end, Width(start, last)));
        }
        if (lines.Count == 0 || Text.EndsWith('\n')) lines.Add(new(Glyphs.Count, Glyphs.Count, 0));
        return lines;
    }

    internal float Width(int start, int end)
    {
        float width = 0;
        for (int i = start; i < end; i++) width += Glyphs[i].Advance;
        return width;
    }

    int LineEnd(int start, float width)
    {
        var (x, best, atBest) = (0f, start, Break.Never);
        for (int i = start; i < Glyphs.Count; i++)
        {
            var here = i > start ? Glyphs[i].Before : Break.Never;
            if (here == Break.Always) return i;
            // The end of a Thai syllable beats an earlier space only where that space would leave the line half empty.
            bool better = here >= atBest || here == Break.Syllable && Width(start, best) < width * 0.6f;
            if (here != Break.Never && better) (best, atBest) = (i, here);
            x += Glyphs[i].Advance;
            if (x > width + 0.001f && best > start && !IsBlank(i)) return best;
        }
        return Glyphs.Count;
    }

    bool IsBlank(int glyph) => Text[Glyphs[glyph].Index] is ' ' or '\n';

    Break BreakBefore(int index) => Glyphs.Count == 0 || Glyphs[^1].Index == index ? Break.Never : LineBreaks.Between(LastCharacter(index), Text[index]);

    /// <summary>The last mark of the cluster before, or its first character where a tag stands in between.</summary>
    char LastCharacter(int index) => Text[index - 1] == '>' ? Text[Glyphs[^1].Index] : Text[index - 1];

    /// <summary>One run for each stretch that one face can write.</summary>
    void AddRuns(Fonts fonts, Style style, Span span)
    {
        var (from, end) = (span.Start, span.Start + span.Length);
        Face? face = null;
        for (int i = from, length; i < end; i += length)
        {
            Rune.DecodeFromUtf16(Text.AsSpan(i, end - i), out var rune, out length);
            var next = Rune.IsControl(rune) || rune.Value == 0x200B ? null : fonts.Pick(rune, style, face);
            if (next == face && face != null) continue;
            AddRun(fonts, face, from, i, span.Color);
            (from, face) = (i, next);
        }
        AddRun(fonts, face, from, end, span.Color);
    }

    void AddRun(Fonts fonts, Face? face, int from, int to, Color? color)
    {
        if (from == to) return;
        if (face == null)
        {
            Glyphs.Add(new(from, BreakBefore(from), 0));
            return;
        }
        buffer ??= new();
        buffer.ClearContents();
        buffer.AddUtf16(Text.AsSpan(), from, to - from);
        buffer.GuessSegmentProperties();
        (buffer.Language, buffer.Direction) = (fonts.Language, HarfBuzzSharp.Direction.LeftToRight);
        face.Shaper.Shape(buffer);
        var found = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (int g = 0; g < found.Length; g++)
        {
            int index = (int)found[g].Cluster;
            // Swollen letters need a little more room than they were drawn for.
            float advance = places[g].XAdvance / (float)Em + (places[g].XAdvance == 0 || face.Swell < 0.05f ? 0 : face.Swell * 0.3f);
            Glyphs.Add(new(index, BreakBefore(index), advance, face, (ushort)found[g].Codepoint, new Vector2(places[g].XOffset, -places[g].YOffset) / Em, color));
        }
    }
}
