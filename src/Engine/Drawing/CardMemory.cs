using SkiaSharp;

namespace Engine;

/// <summary>
/// The sheets whose pixels lie on the graphics card, and only there. When they are too many, those go that were not drawn for longest.
/// </summary>
sealed class CardMemory(GRContext card)
{
    const long Room = 100_000_000;
    /// <summary>Reading a large sheet again costs several frames, so one that was drawn in the last ten seconds always stays.</summary>
    const int PicturesKept = 600;
    const int PicturesAwaited = 120;
    /// <summary>Handing a megabyte to the card takes a millisecond or two.</summary>
    const long EnoughForAPicture = 1_500_000;

    readonly Dictionary<Sheet, long> bytes = [];
    /// <summary>Sheets that are read for a picture, and the last picture that asked for each.</summary>
    readonly Dictionary<Sheet, long> awaited = [];
    long held, taken;

    /// <summary>Null except while a picture is drawn for the card.</summary>
    public static CardMemory? Drawing { get; private set; }

    /// <summary>How many pictures were drawn so far.</summary>
    public long Pictures { get; private set; }

    /// <summary>False once this picture has brought enough sheets to the card: those that can wait, wait.</summary>
    public bool TakesMore => taken < EnoughForAPicture;

    /// <summary>Whether the last picture did without a sheet or a text.</summary>
    public bool LeftOut { get; set; }

    public LetterRation Letters { get; } = new();

    public void Draw(Action<SKCanvas> draw, SKCanvas canvas)
    {
        Pictures++;
        taken = 0;
        LeftOut = false;
        Letters.NextPicture();
        Drawing = this;
        try { draw(canvas); }
        finally { Drawing = null; }
        if (held > Room) Oldest()?.Unload();
        DropUnclaimed();
    }

    public void DoWithout(Sheet sheet)
    {
        LeftOut = true;
        awaited[sheet] = Pictures;
    }

    /// <summary>Takes over the pixels of a sheet. A picture that the card refuses stays as it is.</summary>
    public SKImage Take(Sheet sheet, SKImage pixels)
    {
        taken += pixels.Info.BytesSize64;
        // The smaller copies add a third.
        held += bytes[sheet] = sheet.Kept ? 0 : pixels.Info.BytesSize64 * 4 / 3;
        // In two steps, so that the card makes those copies: asked for them at once, the library has the processor do it.
        var flat = pixels.ToTextureImage(card, mipmapped: false, budgeted: false);
        var texture = flat?.ToTextureImage(card, mipmapped: true, budgeted: false);
        // Where there are none to make, as of a single pixel, the second step gives the first one's picture back.
        if (texture != flat) flat!.Dispose();
        if (texture == null) return pixels;
        pixels.Dispose();
        return texture;
    }

    public void Forget(Sheet sheet)
    {
        if (bytes.Remove(sheet, out long freed)) held -= freed;
    }

    /// <summary>Sheets outlive the window, and must find their pixels again without it.</summary>
    public void Clear()
    {
        foreach (var sheet in bytes.Keys.ToArray()) sheet.Unload();
    }

    /// <summary>What asked for a sheet may be gone before it has been read, and then nobody would ever take its pixels.</summary>
    void DropUnclaimed()
    {
        foreach (var (sheet, asked) in awaited)
        {
            if (asked >= Pictures - PicturesAwaited || sheet.Underway) continue;
            awaited.Remove(sheet);
            if (!sheet.Loaded && !sheet.Kept) sheet.Unload();
        }
    }

    Sheet? Oldest()
    {
        Sheet? oldest = null;
        foreach (var sheet in bytes.Keys)
            if (!sheet.Kept && sheet.LastDrawn < (oldest?.LastDrawn ?? Pictures - PicturesKept)) oldest = sheet;
        return oldest;
    }
}
