namespace Shared;

/// <summary>Where the baker's output lies: beside a published program, or at the top of the source tree.</summary>
public static class Baked
{
    public static string Folder { get; } = Find();

    /// <summary>The archives that together are the built-in resources: art, sounds, fonts.</summary>
    public static string Resources => Path.Combine(Folder, "resources");

    static string Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Gildwerk.slnx")) || Directory.Exists(Path.Combine(folder.FullName, "baked")))
                return Path.Combine(folder.FullName, "baked");
        return Path.Combine(AppContext.BaseDirectory, "baked");
    }
}
