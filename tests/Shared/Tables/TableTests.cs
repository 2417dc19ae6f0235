/*
 * Checks how a table reads its rows, reports what it can't find and derives new rows from
 * overrides. xUnit builds a new instance for each test, so the log, the overrides and both tables
 * start fresh. The tables are given the module, and the module gets its source rows through
 * FileRow, which reads the same tables. Both write to one log, so a test that counts lines counts
 * those of both.
 */
using System.IO.Compression;
using ZovFramework;

namespace Shared.Tests;

public sealed class TableTests : IDisposable
{
    readonly string archive = Path.GetTempFileName();
    readonly List<string> log = [];
    readonly List<ModifyExcelData> overrides = [];
    readonly ModifyExcelModule module;
    readonly Table<int, SuitData> suits;
    readonly Table<int, ItemData> items;

    public TableTests()
    {
        // The module comes first because TableOf hands it to both tables; FileRow touches them
        // only when it is called. The lookup searches the list at each call, so a test may add
        // overrides later.
        module = new(id => overrides.Find(change => change.ID == id), FileRow, log.Add);
        suits = TableOf<int, SuitData>(HandWritten.Suits());
        items = TableOf<int, ItemData>(Codec.Write(new Dictionary<int, ItemData> { [1] = new() { ItemType = ItemData.ItemEnum.Gold, CanCombine = false } }));
    }

    /// <summary>
    /// The type is the exact error that the first caller gets, the text a piece of the logged
    /// reason. A second key of 9 repeats the key of the first suit.
    /// </summary>
    public static TheoryData<byte[], Type, string> BadFiles => new()
    {
        { HandWritten.Suits()[..^20], typeof(InvalidDataException), "damaged" },
        { "not a stream"u8.ToArray(), typeof(InvalidDataException), "damaged" },
        { HandWritten.Suits(secondKey: 9), typeof(InvalidDataException), "same key" },
        { HandWritten.Suits(extraClass: "System.Diagnostics.Process"), typeof(InvalidDataException), "foreign class System.Diagnostics.Process" },
        { HandWritten.Suits(attributeClass: "Xfloat"), typeof(InvalidDataException), "Xfloat" },
        { Codec.Write(new Dictionary<int, BoxData>()), typeof(InvalidCastException), "BoxData" },
    };

    public void Dispose() => File.Delete(archive);

    [Fact]
    public void AFileWithOtherRecordArrangementsIsRead()
    {
        Assert.Equal([9, 4], suits.Rows.Keys);
        var full = suits.Find(9)!;
        var bare = suits.Find(4)!;
        Assert.Equal((9, "Sunday best"), (full.SuitID, full.Name));
        Assert.Equal([5, null, null, 5], full.AttrArray.Select(attribute => attribute?.Value));
        Assert.Equal((0, "Sunday best", null), (bare.SuitID, bare.Name, bare.AttrArray));
        Assert.Empty(log);
    }

    [Theory, MemberData(nameof(BadFiles))]
    public void ABadFileFailsTheFirstCallerAndIsAnEmptyTableAfterwards(byte[] file, Type error, string reason)
    {
        var table = TableOf<int, SuitData>(file);
        Assert.Throws(error, () => table.Find(9));
        Assert.StartsWith("The table SuitData can't be read", Assert.Single(log));
        Assert.Contains(reason, log[0]);
        Assert.Null(table.Find(9));
        Assert.Empty(table.Rows);
    }

    [Fact]
    public void EveryMissIsLoggedWithItsKey()
    {
        // The second Find runs because the first gave null, hence the two equal lines below: a
        // repeated miss is logged again.
        Assert.Null(items.Find(99) ?? items.Find(99));
        Assert.Null(TableOf<FrameData.FrameEnum, FrameData>(Codec.Write(new Dictionary<FrameData.FrameEnum, FrameData>())).Find(FrameData.FrameEnum.HomeUI));
        Assert.Equal(["在表格 ItemData中没有找到ID99", "在表格 ItemData中没有找到ID99", "在表格 FrameData中没有找到IDHomeUI"], log);
    }

    [Fact]
    public void AnotherThreadReadsTheArchiveAndDoesNotDecideWhatTheGameSees()
    {
        // The archive differs from Source in its second key, 5 instead of 4, so the keys tell
        // which of them was read. The entry must close before the archive, which writes its
        // directory on closing.
        using (var bundle = new ZipArchive(File.Create(archive), ZipArchiveMode.Create))
        using (var entry = bundle.CreateEntry("SuitData.bytes").Open()) entry.Write(HandWritten.Suits(secondKey: 5));
        var seen = new SuitData?[8];
        var threads = Enumerable.Range(0, seen.Length).Select(i => new Thread(() => seen[i] = suits.Find(5))).ToList();
        threads.ForEach(thread => thread.Start());
        threads.ForEach(thread => thread.Join());
        Assert.NotNull(Assert.Single(seen.Distinct()));
        Assert.Equal([9, 4], suits.Rows.Keys);
    }

    [Fact]
    public void AnOverrideIsAChangedCopyForItsOwnTableAloneUntilARestart()
    {
        overrides.AddRange(Change(100, 9, "AttrArray", "25", index: 3), Change(101, 100, "Name", "Monday worst"));
        // Row 101 starts from row 100, and that from row 9 of the file: 100 sets entry 3 to 25,
        // 101 sets the name. Row 9 must still show 5 there, so the array may not be shared.
        var derived = suits.Find(101)!;
        Assert.Equal(("Monday worst", 5, 25), (derived.Name, derived.AttrArray[0].Value, derived.AttrArray[3].Value));
        Assert.Equal(("Sunday best", 5), (suits.Find(100)!.Name, suits.Find(9)!.AttrArray[3].Value));
        Assert.Same(derived, suits.Find(101));
        // An override meant for another table gives null without a line in the log, unlike an
        // ordinary miss.
        Assert.Null(items.Find(101));
        Assert.Empty(log);
        module.Clear();
        Assert.NotSame(derived, suits.Find(101));
    }

    [Fact]
    public void AnOverrideOfAnEnumerationIsLoggedAndLeavesZero()
    {
        overrides.AddRange(Change(100, 1, "ItemType", "Egg", table: "ItemData"), Change(101, 100, "CanCombine", " TRUE ", table: "ItemData"));
        // Row 1 holds Gold, yet None is expected: a refused column is emptied, not inherited. Two
        // calls for row 101 leave one line, as a row once made is kept.
        Assert.Equal((ItemData.ItemEnum.None, true), (items.Find(101)!.ItemType, items.Find(101)!.CanCombine.Value));
        Assert.Equal(["ItemData.ItemType不支持的类型ItemData+ItemEnum"], log);
    }

    /// <summary>
    /// Row 8 is not among the file's 9 and 4, row 100 names itself as its source, and AttrArray has
    /// four entries, so index 4 is one past the end.
    /// </summary>
    [Theory]
    [InlineData("SoundData", 9, "Name", 0, "x", "no table")]
    [InlineData("SuitData", 8, "Name", 0, "x", "no row 8")]
    [InlineData("SuitData", 100, "Name", 0, "x", "from itself")]
    [InlineData("SuitData", 9, "Nome", 0, "x", "no column")]
    [InlineData("SuitData", 9, "AttrArray", 4, "1", "no entry 4")]
    [InlineData("SuitData", 9, "AttrArray", 0, "1.5", "no Xint")]
    public void AnUnsoundOverrideGivesNoRow(string table, int key, string column, int index, string value, string reason)
    {
        overrides.Add(Change(100, key, column, value, index, table));
        Assert.Null(suits.Find(100));
        Assert.Contains(reason, log[0]);
    }

    static ModifyExcelData Change(int id, int key, string column, string value, int index = 0, string table = "SuitData") =>
        new() { ID = id, Data = table, Key = key, Name = column, ArrayIndex = index, Value = value };

    /// <summary>
    /// Looks in Rows instead of calling Find, so a missing row gives null here and the module can
    /// log its own reason first.
    /// </summary>
    object? FileRow(Type table, int key) => table == typeof(SuitData) ? suits.Rows.GetValueOrDefault(key) : items.Rows.GetValueOrDefault(key);

    Table<TKey, TRow> TableOf<TKey, TRow>(byte[] file) where TKey : notnull where TRow : class, IRow =>
        new(new TableFiles(archive) { Source = _ => file, LogError = log.Add }, module);
}
