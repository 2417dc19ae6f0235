namespace Engine;

/// <summary>How willingly a line ends between two characters.</summary>
enum Break : byte { Never, IfNeedBe, Syllable, Gladly, Always }

/// <summary>Where lines may end, in scripts with spaces and in those without.</summary>
static class LineBreaks
{
    const string NeverFirst = "、。，．！？：；）」』】》〉…ー・々～ぁぃぅぇぉっゃゅょァィゥェォッャュョ!?,.:;)%ะาำๅๆฯ";
    const string NeverLast = "（「『【《〈(เแโใไั";
    /// <summary>How translators mark the ends of words in a script without spaces.</summary>
    const char UnseenSpace = '\u200B';

    public static Break Between(char before, char after) => (before, after) switch
    {
        ('\n', _) => Break.Always,
        (_, ' ' or '\n' or UnseenSpace) => Break.Never,
        _ when NeverFirst.Contains(after) || NeverLast.Contains(before) => Break.Never,
        (' ' or UnseenSpace, _) => Break.Gladly,
        ('-' or '—' or '/', _) when char.IsLetter(after) => Break.Gladly,
        _ when Ideograph(before) || Ideograph(after) => Break.Gladly,
        // Thai has no spaces between words; without a dictionary these vowels are the surest ends of a syllable.
        ('ะ' or 'ำ' or 'ๆ' or '์', _) or (_, >= 'เ' and <= 'ไ') => Break.Syllable,
        _ => Break.IfNeedBe,
    };

    static bool Ideograph(char c) => c is >= '\u2E80' and <= '\u9FFF' or >= '\uFF00' and <= '\uFF65';
}
