using System.IO.Compression;
using System.Text.Json.Nodes;
using System.Xml.Linq;
using Baker.Fonts;

namespace Baker.Publishing;

/// <summary>Gathers the licences of all fonts and libraries that a published game carries, from their own packages.</summary>
public static class Licences
{
    const string RuntimePack = "runtimepack.";

    /// <param name="dependencies">The file in which the build lists all libraries.</param>
    public static void Gather(string published, string dependencies, string packages)
    {
        string folder = Directory.CreateDirectory(Path.Combine(published, "licences")).FullName;
        GatherFonts(Directory.CreateDirectory(Path.Combine(folder, "fonts")).FullName);
        var libraries = JsonNode.Parse(File.ReadAllText(dependencies))!["libraries"]!.AsObject();
        foreach (var (key, _) in libraries.Where(library => (string?)library.Value!["type"] != "project"))
        {
            string nameAndVersion = key.Replace(RuntimePack, "");
            GatherPackage(Path.Combine(packages, nameAndVersion.ToLowerInvariant()), Path.Combine(folder, nameAndVersion.Split('/')[0]));
        }
    }

    static void GatherFonts(string folder)
    {
        using var fonts = ZipFile.OpenRead(Path.Combine(Baked.Folder, FontBaker.Job.Output));
        foreach (var entry in fonts.Entries.Where(entry => entry.Name.Contains("-licence")))
            entry.ExtractToFile(Path.Combine(folder, Path.ChangeExtension(entry.Name, "txt")), overwrite: true);
    }

    /// <summary>Some packages only name their licence, so what each says of itself is kept beside the texts that it brings.</summary>
    static void GatherPackage(string package, string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (string file in Directory.GetFiles(package).Where(IsNotice))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)), overwrite: true);
        var facts = XDocument.Load(Directory.GetFiles(package, "*.nuspec").Single()).Descendants()
            .Where(fact => fact.Name.LocalName is "id" or "version" or "authors" or "copyright" or "license" or "licenseUrl" or "projectUrl");
        File.WriteAllLines(Path.Combine(folder, "about.txt"), facts.Select(fact => $"{fact.Name.LocalName}: {fact.Value}"));
    }

    static bool IsNotice(string file) => Path.GetFileName(file).ToUpperInvariant() is var name && (name.Contains("LICENSE") || name.Contains("NOTICE"));
}
