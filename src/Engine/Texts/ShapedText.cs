using System.Text;

namespace Engine;

/// <summary>A letter, a mark or an inline sprite. Measures are shares of the type size.</summary>
/// <param name="Index">Where its cluster begins in the text.</param>
/// <param name="Before">Whether a line may end before it.</param>
readonly record struct Glyph(int Index, Break Before, float Advance,
    Face? Face = null, ushort Id = 0, Vector2 Offset = default, Color? Color = null, Sprite? Icon = null);

/// <summary>The glyphs from <paramref name="Start"/> to before <paramref name="End"/>; spaces at its end have no width.</summary>
readonly record struct Line(int Start, int End, float Width);

/// <summary>A text turned into glyphs once, whatever size and width it is set in later.</summary>
public sealed class ShapedText
{
    internal const int Em = 2048;
    internal const float IconHeight = 1.15f, IconGap = 0.14f;

    [ThreadStatic] static HarfBuzzSharp.Buffer? buffer;
    readonly bool wordsMarked, japanese;

    /// <param name="icons">Inline sprites by name; without it tags are shown as they are written.</param>
    public ShapedText(Fonts fonts, string text, Style style, Func<string, Sprite?>? icons = null)
    {
        Text = text;
        wordsMarked = text.Contains(LineBreaks.UnseenSpace);
        japanese = LineBreaks.IsJapanese(text);
        foreach (var span in icons == null ? [new(0, text.Length)] : Markup.Parse(text))
            if (span.Sprite == null) AddRuns(fonts, style, span);
            else if (icons!(span.Sprite) is { } icon)
                Glyphs.Add(new(span.Start, BreakBefore(span.Start), IconHeight * icon.Width / icon.Height + IconGap, Icon: icon));
    }

    public string Text { get; }

    internal List<Glyph> Glyphs { get; } = [];

    /// <summary>Cuts it into lines of at most this many type sizes. <paramref name="worst"/>: the least willing of its breaks.</summary>
    internal List<Line> Lines(float width, bool byPhrases, out Break worst)
    {
        List<Line> lines = [];
        worst = Break.Always;
        for (int start = 0, end; start < Glyphs.Count; start = end)
        {
            end = LineEnd(start, width, byPhrases);
            if (end < Glyphs.Count && Glyphs[end].Before < worst) worst = Glyphs[end].Before;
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

    int LineEnd(int start, float width, bool byPhrases)
    {
        float x = 0;
        int best = start;
        var atBest = Break.Never;
        for (int i = start; i < Glyphs.Count; i++)
        {
            var here = i > start ? Glyphs[i].Before : Break.Never;
            if (here == Break.Always) return i;
            if (here == Break.Phrase && !byPhrases) here = Break.Gladly;
            // A Thai space ends a phrase. The end of a later word beats it only where the space would leave the line half empty.
            bool better = here >= atBest || (here == Break.Unspaced && atBest == Break.Gladly && Width(start, best) < width * 0.6f);
            if (here != Break.Never && better)
            {
                best = i;
                atBest = here;
            }
            x += Glyphs[i].Advance;
            if (x > width + 0.001f && best > start && !IsBlank(i)) return best;
        }
        return Glyphs.Count;
    }

    bool IsBlank(int glyph) => Text[Glyphs[glyph].Index] is ' ' or '\n';

    Break BreakBefore(int index)
    {
        if (Glyphs.Count == 0 || Glyphs[^1].Index == index) return Break.Never;
        char before = LastCharacter(index);
        var here = LineBreaks.Between(before, Text[index], wordsMarked, japanese);
        // A dash that begins a word, as in "-wal", stays with it.
        if (here == Break.Gladly && before == '-' && Glyphs[^1].Before >= Break.Gladly) return Break.IfNeedBe;
        return here == Break.Gladly && LineBreaks.EndsPhrase(Text.AsSpan(0, index), Text[index]) ? Break.Phrase : here;
    }

    /// <summary>The last mark of the cluster before, or its first character where a tag stands in between.</summary>
    char LastCharacter(int index) => Text[index - 1] == '>' ? Text[Glyphs[^1].Index] : Text[index - 1];

    /// <summary>One run for each stretch that one face can write.</summary>
    void AddRuns(Fonts fonts, Style style, Span span)
    {
        int from = span.Start;
        int end = span.Start + span.Length;
        Face? face = null;
        for (int i = from, length; i < end; i += length)
        {
            Rune.DecodeFromUtf16(Text.AsSpan(i, end - i), out var rune, out length);
            var next = Rune.IsControl(rune) || rune.Value == LineBreaks.UnseenSpace ? null : fonts.Pick(rune, style, face);
            if (next == face && face != null) continue;
            AddRun(fonts, face, from, i, span.Color);
            from = i;
            face = next;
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
        if (face.Heavy)
        {
            buffer.ContentType = HarfBuzzSharp.ContentType.Unicode;
            for (int i = from; i < to; i++) buffer.AddApart(face, Text[i], i);
        }
        else buffer.AddUtf16(Text.AsSpan(), from, to - from);
        buffer.GuessSegmentProperties();
        buffer.Language = fonts.Language;
        buffer.Direction = HarfBuzzSharp.Direction.LeftToRight;
        face.Shaper.Shape(buffer);
        var found = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (int g = 0; g < found.Length; g++)
        {
            int index = (int)found[g].Cluster;
            var offset = new Vector2(places[g].XOffset, -places[g].YOffset) / Em;
            var glyph = new Glyph(index, BreakBefore(index), places[g].XAdvance / (float)Em, face, (ushort)found[g].Codepoint, offset, color);
            Glyphs.Add(face.Heavy ? Roomier(glyph, face) : glyph);
        }
    }

    /// <summary>Swollen letters need a little more room than they were drawn for, beside them and below their accents.</summary>
    static Glyph Roomier(Glyph glyph, Face face)
    {
        float room = face.Swell * 0.3f;
        return glyph.Advance > 0
            ? glyph with { Advance = glyph.Advance + room }
            : glyph with { Face = face.ForAccents, Offset = glyph.Offset - new Vector2(room, Accents.Lift) };
    }
}
