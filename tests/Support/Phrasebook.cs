using System.Text.RegularExpressions;

namespace Support;

/// <summary>Finds out from which rows an English text on the screen was put together, so that it can be said in another language.</summary>
static partial class Phrasebook
{
    static readonly Lazy<List<(string Key, string Longest, string English)>> Phrases = new(() =>
    [
        .. from row in LanguageData.All
           let longest = Placeholder().Split(row.english).MaxBy(piece => piece.Length)!
           where longest.Count(char.IsLetter) > 1
           orderby longest.Length descending
           select (row.key, longest, row.english),
    ]);

    /// <summary>Gives the text in whatever language is spoken when it is called.</summary>
    public static Func<string> Recognize(Text text) =>
        text is TextEx { storekey: var key } && LocalModule.Local(key, "") != "" ? () => LocalModule.Local(key) : Recognize(text.Value);

    static Func<string> Recognize(string words)
    {
        if (!words.Any(char.IsLetter)) return () => words;
        foreach (var (key, _, english) in Phrases.Value.Where(phrase => words.Contains(phrase.Longest)))
        {
            string pattern = string.Join(@"(\S+(?: \S+)*?)", Placeholder().Split(english).Select(Regex.Escape));
            if (Regex.Match(words, $@"(?<!\p{{L}}){pattern}(?!\p{{L}})") is not { Success: true } match) continue;
            var before = Recognize(words[..match.Index]);
            var after = Recognize(words[(match.Index + match.Length)..]);
            return () => before() + Placeholder().Replace(LocalModule.Local(key), place => match.Groups[place.Value[1] - '0' + 1].Value) + after();
        }
        return () => words;
    }

    [GeneratedRegex(@"\{\d[^}]*\}")]
    private static partial Regex Placeholder();
}
