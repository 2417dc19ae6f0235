/*
 * Compares the marks of two texts as sorted lists, and writes the content's untranslated texts as
 * CSV rows of language, key and English text.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using CsvHelper;

namespace Baker.Tables;

/// <summary>What a translation must keep of the English text, and the list of those that are still to be made.</summary>
public static class Translations
{
    public const string Rule = "must have the placeholders, tags and line breaks of the English text";

    /// <summary>
    /// A placeholder counts whole, so {0} and {0:P1} differ; a stray brace counts alone.
    /// </summary>
    static readonly Regex Mark = new(@"\{\d+[^{}]*\}|<[^>]*>|[{}\n]");

    public static bool KeepsMarks(string english, string translation) => Marks(english).SequenceEqual(Marks(translation));

    public static string Report(Content content)
    {
        var report = new StringWriter();
        // Disposing the writer flushes its rows, so the block must end before the text is read.
        using (var csv = new CsvWriter(report, CultureInfo.InvariantCulture))
            csv.WriteRecords(content.Untranslated.Select(text =>
                new { language = text.Language, key = text.Key, ((LanguageData)content[typeof(LanguageData)][text.Key]!).english }));
        return report.ToString();
    }

    /// <summary>
    /// Sorting lets a translation reorder marks, while one dropped or doubled still shows.
    /// </summary>
    static IEnumerable<string> Marks(string text) => Mark.Matches(text).Select(mark => mark.Value).Order(StringComparer.Ordinal);
}
