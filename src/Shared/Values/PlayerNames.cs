using System.Globalization;
using System.Text;

namespace Shared;

/// <summary>What of a player's name others can read.</summary>
public static class PlayerNames
{
    /// <summary>Thai writes a vowel and a tone over one letter.</summary>
    const int MostAccents = 2;

    /// <summary>The scripts that the game has faces for.</summary>
    static readonly (int First, int Last)[] Scripts =
    [
        (0x20, 0x52F), (0xE00, 0xE7F), (0x1E00, 0x1EFF), (0x2000, 0x22FF), (0x25A0, 0x266F),
        (0x3000, 0x30FF), (0x4E00, 0x9FFF), (0xAC00, 0xD7A3), (0xFF01, 0xFF65),
    ];

    /// <summary>The name without unseen characters, foreign scripts and piles of accents. Empty when only blanks are left.</summary>
    public static string Readable(string name)
    {
        var kept = new StringBuilder();
        int accentsLeft = 0;
        foreach (var letter in name.EnumerateRunes())
        {
            var kind = Rune.GetUnicodeCategory(letter);
            bool isAccent = kind is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark;
            bool isSeen = IsWritten(letter, kind) && (!isAccent || accentsLeft > 0);
            if (isSeen) kept.Append(letter);
            if (isAccent) accentsLeft--;
            else accentsLeft = isSeen && kind != UnicodeCategory.SpaceSeparator ? MostAccents : 0;
        }
        return string.IsNullOrWhiteSpace($"{kept}") ? "" : $"{kept}";
    }

    static bool IsWritten(Rune letter, UnicodeCategory kind) =>
        kind is not (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.OtherNotAssigned
            or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator)
        && Scripts.Any(script => letter.Value >= script.First && letter.Value <= script.Last);
}
