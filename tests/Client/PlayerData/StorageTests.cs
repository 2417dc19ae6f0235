/*
 * Checks the settings kept on the device under named keys, which are separate from the player's
 * document. Tests save and load through StorageModule and look past it with DataTools or the raw
 * preferences where the stored form matters. They cover defaults for missing or unreadable
 * entries, two values whose saving is delayed, and the wiping of old entries at a new version. The
 * last two tests concern helpers for padded arrays and table files.
 */
using static ZovFramework.StorageKey;

namespace Client.Tests;

public sealed class StorageTests : DocumentTest
{
    [Fact]
    public void ANumberOutlivesARestartUntilItIsRemoved()
    {
        Assert.Equal(1, StorageModule.LoadInt(Vibrator, 1));
        StorageModule.SaveInt(Vibrator, 0);
        // New modules have to read the preferences, so the 0 cannot come from memory. It also
        // differs from the default 1, which tells a stored zero from a missing entry.
        RootModule.DestroyInstance();
        Assert.Equal(0, StorageModule.LoadInt(Vibrator, 1));

        StorageModule.RemoveInt(Vibrator);
        Assert.Equal(1, StorageModule.LoadInt(Vibrator, 1));
    }

    [Fact]
    public void CollectionsAndIndexedEntriesComeBack()
    {
        StorageModule.SaveStruct(LogicDict, new Dictionary<string, int> { ["step"] = 3 });
        StorageModule.SaveStruct(CpOrderIDs, new HashSet<string> { "a", "b" });
        StorageModule.SaveStruct(PromotionsLastshowDay, 2, 4400);

        Assert.Equal(3, StorageModule.LoadStruct<Dictionary<string, int>>(LogicDict)["step"]);
        Assert.Equal(["a", "b"], StorageModule.LoadStruct<HashSet<string>>(CpOrderIDs));
        // An index is simply appended to the key's name, while index 1 was never saved and gives
        // the default.
        Assert.Equal(4400, DataTools.LoadStruct<int>("PromotionsLastshowDay2"));
        Assert.Equal(-1, StorageModule.LoadStructDef(PromotionsLastshowDay, 1, -1));
    }

    /// <summary>
    /// The last entry is properly encoded but holds a text where a number is wanted.
    /// </summary>
    public static TheoryData<string> Unreadable => ["", "not base 64!", "AAEAAAD/////", Convert.ToBase64String(Codec.Write("a text"))];

    [Theory]
    [MemberData(nameof(Unreadable))]
    public void AnUnreadableEntryGivesTheDefaultAndALineInTheLog(string stored)
    {
        Game.Stage.Preferences.SetText(nameof(Vibrator), stored);
        Assert.Equal(1, StorageModule.LoadInt(Vibrator, 1));
        Assert.Contains(Logged, line => line.Contains(nameof(Vibrator)));
    }

    [Fact]
    public void ThePageTrailAndTheTipCounterShareOneSaveInTenSeconds()
    {
        // Lets the first interval pass, so that "a" is saved at once and starts the next one.
        Game.Run(10.1f);
        StorageModule.PageStream = "a";
        Game.Run(3);
        StorageModule.PageStream += "b";
        StorageModule.Elemap = 2;
        // Three seconds later the new values are only in memory: the store still has "a" and no
        // counter.
        Assert.Equal(("ab", "a", false), (StorageModule.PageStream, StorageModule.LoadStruct<string>(PageStream), StorageModule.HasStruct(Elemap)));

        Game.Run(7.1f);
        // More than ten seconds after the last save, this change is written at once, together with
        // the earlier step to 2.
        StorageModule.Elemap++;
        Assert.Equal(3, StorageModule.LoadStruct<int>(Elemap));
    }

    [Fact]
    public void OldPreferencesAreWipedOnlyOnce()
    {
        StorageModule.SaveInt(ShowFPS, 1);
        StorageModule.DeleteOldVersionData();
        StorageModule.SaveInt(Vibrator, 1);
        // The second call must find that the wipe was done, or it would take the new entry too.
        StorageModule.DeleteOldVersionData();

        Assert.Equal((0, 1), (StorageModule.LoadInt(ShowFPS), StorageModule.LoadInt(Vibrator)));
    }

    /// <summary>
    /// Only a stored code that differs from 8 wipes; with no code at all the entries stay.
    /// </summary>
    [Theory]
    [InlineData(null, 1)]
    [InlineData(8, 1)]
    [InlineData(7, 0)]
    public void OnlyTheFirstStartOfAnotherVersionWipesItsEntries(int? before, int left)
    {
        StringConfig.VERSION_CODE = "8";
        if (before is { } code) StorageModule.SaveInt(VersionCode, code);
        StorageModule.SaveInt(ShowFPS, 1);
        // Only keys on this list are removed when the version changes.
        StorageModule.Instance._afterVersionChangedKeyList.Add(ShowFPS);

        StorageModule.InitStorage();

        Assert.Equal((left, 8), (StorageModule.LoadInt(ShowFPS), StorageModule.LoadInt(VersionCode)));
    }

    /// <summary>
    /// The zero between 3 and 5 stays, because dropping it would move the 5 to another position.
    /// </summary>
    [Theory]
    [InlineData(new[] { 3, 0, 5, 0, 0 }, new[] { 3, 0, 5 })]
    [InlineData(new[] { 0, 0 }, new int[0])]
    public void APaddedArrayLosesOnlyTheZerosAtItsEnd(int[] padded, int[] used) =>
        Assert.Equal(used, DataTools.Array2ListClearZero([.. padded]).Select(number => number.Value));

    [Fact]
    public void ATableFileGivesItsRowsAndAMissingOneThrows()
    {
        Assert.Equal(CostData.GetKeys(), Assert.IsType<Dictionary<int, CostData>>(DataTools.LoadFromFile(nameof(CostData))).Keys);
        Assert.Throws<FileNotFoundException>(() => DataTools.LoadFromFile("NoSuchTable"));
    }
}
