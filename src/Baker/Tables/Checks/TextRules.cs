/*
 * Checks that the English texts keep the placeholders the game fills, have no stray braces and
 * hold to the tone. For texts that code asks for, the key itself shows which placeholders are due.
 */
using System.Text.RegularExpressions;

namespace Baker.Tables.Checks;

/// <summary>The English texts.</summary>
sealed class TextRules(Content content) : Rules(content)
{
    /// <summary>The one text whose key does not show its placeholder.</summary>
    const string ResolveQuestion = "HERO_RESOLVE_TIPS";

    /// <summary>
    /// Gives the digits that follow an opening brace, each once: "{0:N0} of {1}, {0}" gives 0 and
    /// 1.
    /// </summary>
    public static HashSet<int> Placeholders(string text) => [.. Regex.Matches(text, @"\{([0-9])").Select(place => int.Parse(place.Groups[1].Value))];

    protected override void Check()
    {
        Named<LanguageData>(Content.CodeTexts, text =>
            Expect(Placeholders(text.english).SetEquals(text.key == ResolveQuestion ? [0] : Placeholders(text.key)),
                "must have the placeholders that the game fills"));
        Each<LanguageData>(text =>
        {
            Filled(text.english);
            Expect(!Regex.Replace(text.english, @"\{[0-9](:[^{}]*)?\}", "").AsSpan().ContainsAny('{', '}'), "has a brace that belongs to no placeholder");
            // The \b in front lets "skill" pass, the one after "dead" lets "deadline" pass;
            // "killer" is caught.
            Expect(!Regex.IsMatch(text.english, @"\b(kill|dead\b|death|blood)", RegexOptions.IgnoreCase), "leaves the tone: nobody dies in this game");
        });
    }
}
