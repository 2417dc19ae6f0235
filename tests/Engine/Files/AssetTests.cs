/*
 * Tests how sprites, atlases and raw bytes are found in zip archives and what happens when those
 * are damaged. Write packs text entries into an archive in a temporary folder, and Mounted adds a
 * real picture and mounts the folder as a stage would. Whatever the engine logs is collected in
 * one list, so a test can count complaints as well as look at results. The log is shared by the
 * whole process, so the constructor subscribes to it and Dispose has to let go.
 */
using System.IO.Compression;
using System.Text;
using SkiaSharp;

namespace Engine.Tests;

public sealed class AssetTests : IDisposable
{
    const string List = """[["b", "page", 0, 0, 2, 2, 1, 1, 400], ["a/line", "page", 2, 0, 6, 4, 0, 0, 100, 1, 1, 1, 1, 1, 0, 2, 1]]""";

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly List<string> logged = [];

    public AssetTests()
    {
        Log.DebugEnabled = true;
        Log.Written += Note;
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void SpritesAreFoundByPathAndInTheOrderOfTheirListWithoutReadingThePicture()
    {
        var assets = Mounted();

        // The path is that of the atlas without its ending, followed by the sprite's name, which
        // may contain a slash itself.
        var line = assets.Find<Sprite>("Images/set/a/line")!;

        Assert.Equal(["b", "a/line"], assets.Sprites("Images/set").Select(sprite => sprite.Name));
        Assert.Same(line, assets.Find<Atlas>("Images/set")!["a/line"]);
        Assert.Equal(new(3, 3), line.NativeSize);
        // Finding and measuring work from the list alone; the picture is read when its image is
        // asked for.
        Assert.False(line.Sheet.Loaded);
    }

    [Fact]
    public void StagesShareASheetAndOneThatWasUnloadedIsReadAgain()
    {
        var first = Mounted();
        var second = new Assets();
        second.Mount(folder);
        var sheet = first.Find<Sprite>("Images/set/b")!.Sheet;
        Assert.Same(sheet.Image, second.Find<Sprite>("Images/set/b")!.Sheet.Image);

        // Unloading through the second stage empties the sheet that the first one holds too.
        // Asking for its image then reads the picture again, 8 pixels wide.
        second.Unload(second.Find<Atlas>("Images/set")!);

        Assert.False(sheet.Loaded);
        Assert.Equal(8, sheet.Image.Width);
    }

    /// <summary>
    /// A name that is not in the atlas, one in the wrong case, an entry that is no sprite, and an
    /// empty path.
    /// </summary>
    [Theory]
    [InlineData("Images/set/c")]
    [InlineData("images/set/b")]
    [InlineData("rows.v2")]
    [InlineData("")]
    public void WhatIsNoSpriteGivesNothingAndIsLoggedOnce(string path)
    {
        Log.DebugEnabled = false;
        var assets = Mounted();

        Assert.Null(assets.Find<Sprite>(path));
        // The second search must fail as quietly as it is remembered: one line in the log for
        // both.
        Assert.Null(assets.Find<Sprite>(path));

        Assert.Contains($"\"{path}\"", Assert.Single(logged));
    }

    [Fact]
    public void ABundleGivesBytesAndWhatOthersNeedUntilItIsUnloaded()
    {
        // Just the last ending is dropped from an entry's name, so "rows.v2.bytes" is found as
        // "rows.v2".
        var bundle = Bundle.Open(Write("Windows", ("manifest.json", """{"a": ["c", "b"]}"""), ("rows.v2.bytes", "xy")))!;

        Assert.Equal("xy"u8.ToArray(), bundle.Find<byte[]>("rows.v2"));
        Assert.Equal(["c", "b"], bundle.Manifest!.Needs("a"));
        // A bundle without an entry in the manifest needs nothing, which is an empty list and not
        // null.
        Assert.Empty(bundle.Manifest.Needs("b"));
        bundle.Unload();
        Assert.Null(bundle.Find<byte[]>("rows.v2"));
    }

    [Fact]
    public void DamageIsLoggedAndThrowsNothing()
    {
        File.WriteAllText(Path.Combine(folder, "torn"), "no archive");
        var bundle = Bundle.Open(Write("bad", ("cut.atlas", "[[\"b\", "), ("short.atlas", "[[\"b\"]]"), ("set.atlas", List), ("page.png", "no picture")))!;

        Assert.Null(Bundle.Open(Path.Combine(folder, "torn")));
        Assert.Null(Bundle.Open(Path.Combine(folder, "absent")));
        Assert.Null(bundle.Find<Atlas>("cut"));
        Assert.Null(bundle.Find<Atlas>("short"));
        // The list is sound and the picture is not, so the sprite exists and still has a shader to
        // draw with.
        Assert.NotNull(bundle.Find<Sprite>("set/b")!.Sheet.Shader);
        // One line for each of the five failures: the torn file, the absent one, the two bad lists
        // and the picture.
        Assert.Equal(5, logged.Count);
        bundle.Unload();
    }

    void Note(LogLevel level, string line) => logged.Add(line);

    Assets Mounted()
    {
        // Write takes text alone, so the archive is opened again to add the picture. The entry is
        // closed before the archive, which is written out at the end of the block and must be
        // complete before Mount.
        using (var archive = ZipFile.Open(Write("art", ("Images/set.atlas", List), ("rows.v2.bytes", "xy")), ZipArchiveMode.Update))
        using (var picture = new SKBitmap(8, 4))
        using (var entry = archive.CreateEntry("page.png").Open())
            picture.Encode(entry, SKEncodedImageFormat.Png, 100);
        var assets = new Assets();
        assets.Mount(folder);
        return assets;
    }

    string Write(string name, params (string Name, string Text)[] entries)
    {
        string file = Path.Combine(folder, name);
        using var archive = ZipFile.Open(file, ZipArchiveMode.Create);
        foreach (var (entryName, text) in entries)
        {
            using var entry = archive.CreateEntry(entryName).Open();
            entry.Write(Encoding.UTF8.GetBytes(text));
        }
        return file;
    }
}
