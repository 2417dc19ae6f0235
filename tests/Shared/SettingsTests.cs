/*
 * Checks how Settings.Read combines the settings files of several folders and refuses faulty ones.
 * xUnit creates the class anew for each test case, so each has its own root, which Dispose removes
 * with everything Folder put there.
 */
namespace Shared.Tests;

public sealed class SettingsTests : IDisposable
{
    readonly DirectoryInfo root = Directory.CreateTempSubdirectory();

    public void Dispose() => root.Delete(recursive: true);

    [Fact]
    public void FilesOverrideEntryByEntryAndTheLastWins()
    {
        // The root itself holds no settings file, so a folder without one is passed over.
        // VersionCode 8 replaces 7, while GM survives because the last file does not mention it.
        var settings = Settings.Read(Folder("""{ "GM": true, "VersionCode": 7 }"""), root.FullName, Folder("""{ "VersionCode": 8 }"""));
        Assert.Equivalent(Settings.Read() with { GM = true, VersionCode = 8 }, settings);
    }

    /// <summary>
    /// An unknown name, a wrong type, null, two addresses without http and broken JSON;
    /// "friend:8640" is tricky because it can parse as a URI with the scheme "friend".
    /// </summary>
    [Theory]
    [InlineData("""{ "Sever": "https://example.org/" }""")]
    [InlineData("""{ "GM": "yes" }""")]
    [InlineData("""{ "Server": null }""")]
    [InlineData("""{ "Server": "192.168.0.5:8640" }""")]
    [InlineData("""{ "Server": "friend:8640" }""")]
    [InlineData("[")]
    public void ASlipIsRefusedWithTheNameOfItsFile(string json)
    {
        string folder = Folder(json);
        Assert.StartsWith(folder, Assert.Throws<InvalidDataException>(() => Settings.Read(folder)).Message);
    }

    /// <summary>
    /// Both spellings end in exactly one slash, so a relative path can be appended directly.
    /// </summary>
    [Theory]
    [InlineData("http://friend:8640")]
    [InlineData("http://friend:8640/")]
    public void APathCanFollowTheServersAddress(string written) =>
        Assert.Equal("http://friend:8640/", Settings.Read(Folder($$"""{ "Server": "{{written}}" }""")).Server);

    [Fact]
    public void NoPasswordShips() => Assert.Equal("", Settings.Read().MailPassword);

    string Folder(string json)
    {
        string folder = root.CreateSubdirectory(Path.GetRandomFileName()).FullName;
        File.WriteAllText(Path.Combine(folder, Settings.FileName), json);
        return folder;
    }
}
