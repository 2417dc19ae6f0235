namespace Engine;

/// <summary>How willingly a line ends between two characters.</summary>
enum Break : byte { Never, IfNeedBe, WithinWord, Unspaced, Gladly, Phrase, Always }

/// <summary>Where lines may end, in scripts with spaces and in those without.</summary>
static class LineBreaks
{
    const string NeverFirst = "、。，．！？：；）」』】》〉〕］”…ー・々ゝゞ～〜％ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヶ!?,.:;)%ะาำๅๆฯ";
    const string NeverLast = "（「『【《〈〔［(เแโใไั";
    const string Stops = ".,!?:;。，！？：；";
    /// <summary>The kana in which Japanese particles end.</summary>
    const string Particles = "はがをにでともへのてやらば";
    /// <summary>How translators mark the ends of words in a script without spaces.</summary>
    public const char UnseenSpace = '\u200B';

    /// <param name="wordsMarked">The text says where its words end, so nothing is guessed.</param>
    /// <param name="japanese">See <see cref="IsJapanese"/>.</param>
    public static Break Between(char before, char after, bool wordsMarked, bool japanese) => (before, after) switch
    {
        ('\n', _) => Break.Always,
        (_, ' ' or '\n' or UnseenSpace) => Break.Never,
        _ when NeverFirst.Contains(after) || NeverLast.Contains(before) => Break.Never,
        (' ', _) => Break.Gladly,
        (UnseenSpace, _) => Break.Unspaced,
        ('-' or '—' or '/', _) when char.IsLetter(after) => Break.Gladly,
        _ when Ideograph(before) || Ideograph(after) => japanese ? InJapanese(before, after) : Break.Gladly,
        // Thai has no spaces between words; without a dictionary these vowels are the surest ends of a syllable.
        ('ะ' or 'ำ' or 'ๆ' or '์', _) or (_, >= 'เ' and <= 'ไ') when !wordsMarked => Break.Unspaced,
        _ => Break.IfNeedBe,
    };

    /// <summary>After a stop or a comma, or at a space between Thai letters, which stands for one.</summary>
    public static bool EndsPhrase(ReadOnlySpan<char> before, char after) =>
        before.TrimEnd(' ') is [.., var last] && (Stops.Contains(last) || before[^1] == ' ' && Thai(last) && Thai(after));

    /// <summary>Only its kana tell it from Chinese, which may break between any two characters.</summary>
    public static bool IsJapanese(string text) => text.AsSpan().ContainsAnyInRange('ぁ', 'ヺ');

    /// <summary>A word is a stem in kanji or katakana with endings in hiragana, so the next one begins where hiragana stop.</summary>
    static Break InJapanese(char before, char after) => (before, after) switch
    {
        _ when before is 'を' or '、' or '・' or '…' || Stops.Contains(before) || NeverLast.Contains(after) => Break.Gladly,
        // These two are polite beginnings more often than endings.
        ('お' or 'ご', _) => Break.WithinWord,
        _ when Particles.Contains(before) && (!Hiragana(after) || after is 'お' or 'ご') => Break.Gladly,
        _ when Hiragana(before) && !Hiragana(after) => Break.Unspaced,
        _ when Katakana(before) != Katakana(after) && !Hiragana(after) => Break.Unspaced,
        _ => Break.WithinWord,
    };

    static bool Hiragana(char c) => c is >= 'ぁ' and <= 'ゖ';

    static bool Katakana(char c) => c is >= 'ァ' and <= 'ー';

    static bool Thai(char c) => c is >= '\u0E01' and <= '\u0E4F';

    static bool Ideograph(char c) => c is >= '\u2E80' and <= '\u9FFF' or >= '\uFF00' and <= '\uFF65';
}
