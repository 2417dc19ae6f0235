namespace Server.Tests;

/// <summary>A place for a database file that goes with the test.</summary>
sealed class Folder : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("gildwerk-server-");

    public string Database => Path.Combine(folder.FullName, "not yet; there", "world.db");

    public string[] Files => Directory.GetFiles(Path.GetDirectoryName(Database)!);

    public void Dispose() => folder.Delete(recursive: true);
}
