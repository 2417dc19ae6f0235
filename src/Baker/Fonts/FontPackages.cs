using System.ComponentModel;
using System.Diagnostics;
using System.Formats.Tar;
using System.IO.Compression;

namespace Baker.Fonts;

/// <summary>Whole font files under the Open Font License, fetched once by package name and kept beside the sources.</summary>
public static class FontPackages
{
    const string Scope = "expo-google-fonts";

    /// <summary>The files of a package whose names end as asked, in that order.</summary>
    public static byte[][] Read(string package, string version, params string[] endings)
    {
        using var archive = new TarReader(new GZipStream(File.OpenRead(Fetch(package, version)), CompressionMode.Decompress));
        var files = new byte[]?[endings.Length];
        while (archive.GetNextEntry() is { } entry)
            if (Array.FindIndex(endings, entry.Name.EndsWith) is >= 0 and var i)
                entry.DataStream!.ReadExactly(files[i] = new byte[entry.Length]);
        return [.. files.Select((file, i) => file ?? throw new InvalidDataException($"The font package {package} holds no {endings[i]}."))];
    }

    static string Fetch(string package, string version)
    {
        string cache = Path.Combine(Job.Root, ".cache", "fonts"), name = $"{Scope}-{package}-{version}.tgz", file = Path.Combine(cache, name);
        if (File.Exists(file)) return file;
        // Fetched aside: a download that is cut short must not pass for the package next time.
        var aside = Directory.CreateDirectory(Path.Combine(cache, package));
        Pack($"@{Scope}/{package}@{version}", aside.FullName);
        File.Move(Path.Combine(aside.FullName, name), file);
        aside.Delete(recursive: true);
        return file;
    }

    static void Pack(string package, string folder)
    {
        string arguments = $"pack --silent --ignore-scripts {package}";
        var start = OperatingSystem.IsWindows() ? new ProcessStartInfo("cmd", $"/c npm {arguments}") : new("npm", arguments);
        start.WorkingDirectory = folder;
        start.RedirectStandardOutput = true;
        try
        {
            using var npm = Process.Start(start)!;
            npm.WaitForExit();
            if (npm.ExitCode != 0) throw new IOException($"npm could not fetch {package}; the first bake needs the network.");
        }
        catch (Win32Exception error)
        {
            throw new IOException("The first bake fetches the fonts with npm: install npm.", error);
        }
    }
}
