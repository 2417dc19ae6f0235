/*
 * Tests what the game keeps in its data folder: preferences, the device id and the logs. Each test
 * has a temporary folder of its own and plays the next start of the game by making a second
 * Preferences or Device from the same paths. Preferences are forgiving, as a bad file is set aside
 * and the game goes on. The device id is strict: if it is damaged, held or lost beside other data,
 * the start fails with an error that names the file.
 */
namespace Engine.Tests;

public sealed class DataFolderTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    string Saved => Path.Combine(folder, "preferences.json");
    string Id => Path.Combine(folder, "device-id");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void PreferencesReachTheNextRunWithoutBeingAskedTo()
    {
        using var game = new Headless(new(default) { Preferences = new(Saved) });
        var first = game.Stage.Preferences;
        first.SetInt("count", int.MinValue);
        first.SetFloat("time", 1234567.9f);
        first.SetText("name", "\"ไทย\"\n金");
        first.SetInt("gone", 1);
        // Nobody calls Save here; running the game for a second has to do it.
        game.Run(1);
        // Deleted after it has reached the disk, so the removal must count as a change to be saved
        // too.
        first.Delete("gone");
        game.Run(1);

        var second = new Preferences(Saved);

        Assert.Equal((int.MinValue, 1234567.9f, "\"ไทย\"\n金"), (second.GetInt("count"), second.GetFloat("time"), second.GetText("name")));
        Assert.False(second.Has("gone"));
        // A text under that name is not a number, so the caller's own default comes back.
        Assert.Equal(7, second.GetInt("name", otherwise: 7));
    }

    [Fact]
    public void AFullDiskLeavesTheOldPreferencesWholeAndTheNextSaveMakesUpForIt()
    {
        var preferences = new Preferences(Saved);
        preferences.SetInt("level", 1);
        preferences.Save();
        // A save writes to the ".new" file first. Where /dev/full exists, a link to it refuses the
        // data as a full disk would; elsewhere a folder of that name keeps the file from being
        // opened.
        FileSystemInfo obstacle = File.Exists("/dev/full") ? File.CreateSymbolicLink(Saved + ".new", "/dev/full") : Directory.CreateDirectory(Saved + ".new");
        preferences.SetInt("level", 2);

        Assert.False(preferences.Save());
        Assert.Equal(1, new Preferences(Saved).GetInt("level"));

        obstacle.Delete();
        // The failed save must leave the change pending, or this one would have nothing to write.
        Assert.True(preferences.Save());
        Assert.Equal(2, new Preferences(Saved).GetInt("level"));
    }

    /// <summary>
    /// An empty file, one that was cut off, and sound JSON that is not an object.
    /// </summary>
    [Theory, InlineData(""), InlineData("{\"level\": \"3"), InlineData("[1]")]
    public void UnreadablePreferencesAreSetAsideAndTheGameStarts(string text)
    {
        File.WriteAllText(Saved, text);

        Assert.False(new Preferences(Saved).Has("level"));
        Assert.Equal(text, File.ReadAllText(Saved + ".broken"));
    }

    [Fact]
    public void TheDeviceIdStaysWithItsDataFolder()
    {
        string id = Device.Real(folder).Id;

        Assert.Equal(id, Device.Real(folder).Id);
        Assert.NotEqual(id, Device.Real(Path.Combine(folder, "other")).Id);
    }

    /// <summary>
    /// Nothing at all, too few characters, and the right length filled with zero bytes, as a crash
    /// can leave a file.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("ba24e7278eeb43df")]
    [InlineData("\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0")]
    public void ADamagedDeviceIdStopsTheStartAndIsLeftAsItIs(string text)
    {
        File.WriteAllText(Id, text);

        Assert.Contains(Id, Assert.Throws<IOException>(() => Device.Real(folder)).Message);
        Assert.Equal(text, File.ReadAllText(Id));
    }

    [Fact]
    public void ADeviceIdThatAnotherProgramHoldsIsTheSameAfterwards()
    {
        string id = Device.Real(folder).Id;

        // FileShare.None keeps the id from being read. That must not be taken for a missing id, or
        // a new one would replace it.
        using (new FileStream(Id, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.Contains(Id, Assert.Throws<IOException>(() => Device.Real(folder)).Message);

        Assert.Equal(id, Device.Real(folder).Id);
    }

    [Fact]
    public void AFileThatAnotherProgramHoldsIsToldFromOneThatTheDiskRefuses()
    {
        using var holder = new FileStream(Saved, FileMode.Create, FileAccess.Write, FileShare.None);

        Assert.True(Disk.IsHeld(Refusal(Saved)));
        // A folder opened as a file and a path through a missing folder fail as well, but not
        // because somebody holds them, so waiting would not help.
        Assert.False(Disk.IsHeld(Refusal(folder)));
        Assert.False(Disk.IsHeld(Refusal(Path.Combine(folder, "not there", "file"))));

        static Exception Refusal(string file) =>
            Assert.ThrowsAny<Exception>(() => new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None));
    }

    [Fact]
    public void ALostDeviceIdIsNotDrawnAnewBesideWhatItOpens()
    {
        File.WriteAllText(Saved, "{}");

        // One existing file among those named is enough to refuse a new id, even though the other
        // is absent.
        Assert.Contains(Id, Assert.Throws<IOException>(() => Device.Real(folder, Path.Combine(folder, "other"), Saved)).Message);
        Assert.False(File.Exists(Id));

        File.Delete(Saved);
        // With nothing left that depends on the old id, a new one is drawn and written.
        Assert.Equal(Device.Real(folder, Saved).Id, File.ReadAllText(Id));
    }

    [Fact]
    public void ADataFolderThatEverybodyCouldReadBecomesItsOwnersAlone()
    {
        if (OperatingSystem.IsWindows()) return;
        // Read and search rights for everybody; afterwards just the owner's three bits may remain.
        File.SetUnixFileMode(folder, (UnixFileMode)0b111_101_101);

        Device.Real(folder);

        Assert.Equal((UnixFileMode)0b111_000_000, File.GetUnixFileMode(folder));
    }

    [Fact]
    public void AHandlerThatKeepsThrowingFillsNeitherMemoryNorTheLog()
    {
        // Twenty old logs, from day 10 to 29. Opening the new one leaves ten files, so day 21 is
        // the oldest that survives.
        for (int day = 10; day < 30; day++) File.WriteAllText(Path.Combine(folder, $"2001-01-{day}.log"), "");
        var stage = new Stage(default);
        _ = new Node("faulty", new Faulty()) { Parent = stage.Scene };

        using (new LogFile(folder))
            for (int i = 0; i < 500; i++) stage.Frame();

        string[] logs = [.. Directory.GetFiles(folder).Order()];
        Assert.EndsWith("2001-01-21.log", logs[0]);
        // The log is closed by now and sorts last by its date. 500 equal errors make one line in
        // it, and the stage keeps at most 100 of them.
        Assert.Single(File.ReadLines(logs[^1]), line => line.Contains("out of order"));
        Assert.InRange(stage.Errors.Count, 1, 100);
    }

    sealed class Faulty : Component
    {
        protected override void EachFrame() => throw new InvalidOperationException("out of order");
    }
}
