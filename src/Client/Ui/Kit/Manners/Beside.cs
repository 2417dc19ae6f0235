namespace ZovFramework;

/// <summary>Keeps a sign just before the word that it belongs to, however long that is in the player's language.</summary>
public sealed class Beside : Arrangement
{
    /// <summary>Centred in a place of the same parent, from whose left edge the sign is measured.</summary>
    public required Text Word;
    public float Gap;

    protected override void Lay(Area area)
    {
        if (Word.Value == "") return;
        var place = Word.Node.Area!;
        float begins = place.OffsetMin.X + (place.Width - Word.Lines.Width) / 2;
        area.Anchored = area.Anchored with { X = begins - Gap - area.Width / 2 };
    }
}
