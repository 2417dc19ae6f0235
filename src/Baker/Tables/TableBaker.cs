using System.Text.Json;
using Baker.Tables.Checks;

namespace Baker.Tables;

/// <summary>Turns the content folder into the bundle of tables, unless anything is wrong with it.</summary>
public static class TableBaker
{
    const string ReportFile = "artifacts/untranslated.csv";

    public static Job Job { get; } = new(TableFiles.Bundle,
        ["content", "src/Baker/Tables", "src/Shared/Codec", "src/Shared/Formulas", "src/Shared/Tables", "src/Shared/Values"], BakeAndReport);

    /// <summary>Lists every bundle with those that it needs.</summary>
    public static Job Manifest { get; } = new("AssetBundles/Windows/Windows", ["src/Baker/Tables/TableBaker.cs"],
        () => [("manifest.json", JsonSerializer.SerializeToUtf8Bytes(new Dictionary<string, string[]> { [Path.GetFileName(TableFiles.Bundle)] = [] }))]);

    public static string ReadFile(string path) => File.ReadAllText(Path.Combine(Job.Root, "content", path));

    /// <exception cref="ContentException">With every problem.</exception>
    public static List<(string Name, byte[] Bytes)> Bake(Content content)
    {
        // Rules can't be held against rows that could not be read.
        if (content.Problems.Count == 0) Rules.CheckAll(content);
        if (content.Problems.Count > 0) throw new ContentException(content.Problems);
        return [.. Schema.Tables.Select(table => (table.Name + ".bytes", Codec.WriteTable(content[table])))];
    }

    static List<(string Name, byte[] Bytes)> BakeAndReport()
    {
        var content = new Content(ReadFile);
        var entries = Bake(content);
        string report = Path.Combine(Job.Root, ReportFile);
        Directory.CreateDirectory(Path.GetDirectoryName(report)!);
        File.WriteAllText(report, Translations.Report(content));
        if (content.Untranslated.Count > 0)
            Console.WriteLine($"{content.Untranslated.Count} texts are baked in English for want of a translation: see {ReportFile}");
        return entries;
    }
}
