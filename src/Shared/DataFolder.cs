namespace Shared;

/// <summary>Where the player's saved game, preferences and logs lie, and the world of a separate server.</summary>
public static class DataFolder
{
    /// <summary>Holds where nobody has set GILDWERK_DATA.</summary>
    public static string Usual => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Gildwerk");

    public static string Current => Environment.GetEnvironmentVariable("GILDWERK_DATA") is { Length: > 0 } moved ? Path.GetFullPath(moved) : Usual;
}
