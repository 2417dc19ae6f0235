namespace Engine;

/// <summary>
/// A letter is painted for the card when it is first drawn at its size, and a window full of new ones would take several frames.
/// So a picture takes on only some; the texts that find no room follow in the next pictures, while their window still opens.
/// </summary>
public sealed class LetterRation
{
    /// <summary>
    /// In microseconds, as measured. A picture that follows no refusal gets little, since its frame may have built a window.
    /// </summary>
    const int Usual = 1500, CatchingUp = 4500, PlainLetter = 12, StrokedLetter = 80;
    /// <summary>An ideograph has many more strokes.</summary>
    const int Dense = 4;
    /// <summary>A letter is painted once for each quarter of a pixel that it starts at.</summary>
    const int Variants = 4;
    /// <summary>The table then stays below 0.4 MB; its next size is twice that. Forgetting only makes new texts wait as they did at first.</summary>
    const int MostRemembered = 8000;

    readonly Dictionary<Letter, int> painted = [];
    int left = Usual;
    bool refused, owed;

    public void NextPicture()
    {
        left = refused ? CatchingUp : Usual;
        owed = refused;
        refused = false;
        if (painted.Count > MostRemembered) Forget();
    }

    /// <summary>For when the window's size has changed, and with it that of every letter.</summary>
    public void Forget() => painted.Clear();

    /// <summary>Whether this picture has room for the text. After a refusal the next has room for one text at least, however dear.</summary>
    public bool Admits(TextLayout text)
    {
        int price = 0;
        foreach (var glyph in text.Glyphs)
            if (glyph.Face != null && painted.GetValueOrDefault(new(text, glyph)) < Variants) price += Price(text, glyph);
        if (price == 0) return true;
        if (price > left && !owed)
        {
            refused = true;
            return false;
        }

        left -= price;
        owed = false;
        foreach (var glyph in text.Glyphs)
            if (glyph.Face != null) painted[new(text, glyph)] = painted.GetValueOrDefault(new(text, glyph)) + 1;
        return true;
    }

    static int Price(TextLayout text, Glyph glyph) =>
        (text.Edge > 0 || glyph.Face!.Swell > 0 ? StrokedLetter : PlainLetter) * (glyph.Advance > 0.9f ? Dense : 1);

    readonly record struct Letter(Face Face, ushort Id, float Size, float Edge)
    {
        public Letter(TextLayout text, Glyph glyph) : this(glyph.Face!, glyph.Id, text.Size, text.Edge) { }
    }
}
