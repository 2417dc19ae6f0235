/*
 * Checks what becomes of the world file and its spare copies when a write fails, a file is damaged
 * or lost, the disk fills up, or two servers share one file. Tests give a World a path in a folder
 * of their own, change the files there directly or through Tamper, and then send requests again.
 * The order matters: a restart comes before the file is replaced, and the next request opens what
 * lies there. Failures that players are told little about arrive in full at the Failed callback.
 */
using Microsoft.Data.Sqlite;

namespace Server.Tests;

public class StorageTests
{
    [Fact]
    public void AFailureHalfWayUndoesTheRequestAndTheSameRequestWorksLater()
    {
        using var folder = new Folder();
        using var world = new World(folder.Database);
        var failures = new List<Exception>();
        world.Failed = failures.Add;
        var player = world.Login();
        player.Save(new { Idiamond = "900" }, number: 1);
        // Aborts the insert into receipts, so the draw fails inside the request. The message must
        // reach Failed but not the player.
        Tamper(folder, "CREATE TRIGGER fault BEFORE INSERT ON receipts BEGIN SELECT raise(ABORT, 'secret detail'); END");

        var reply = player.Ask("user/card/draw", new { times = 10, free = false }, number: 2);

        Assert.Equal(-9, reply.Int("result"));
        Assert.DoesNotContain("secret", reply.Text("detail"));
        Assert.Contains("secret", Assert.Single(failures).Message);
        Tamper(folder, "DROP TRIGGER fault");
        // The same number must now work: 900 less the price of 900 leaves 0, which would be
        // impossible if the payment or the failed reply had been kept.
        Assert.Equal(0, player.Get("user/card/draw", new { times = 10, free = false }, number: 2).Int("Idiamond"));
    }

    [Fact]
    public void ADamagedFileStopsTheLoginAndTheOlderCopyBringsThePlayerBack()
    {
        using var folder = new Folder();
        using var world = new World(folder.Database) { Failed = _ => { } };
        world.Login().Save(new { Sgold = "77" });
        world.Restart();
        // This login opens the saved world again, and with that the spare copy is made that the
        // end of the test puts back.
        world.Login();
        world.Restart();
        byte[] bytes = File.ReadAllBytes(folder.Database);
        bytes.AsSpan(bytes.Length / 2).Fill(0x55);
        File.WriteAllBytes(folder.Database, bytes);

        Assert.Equal(-4001, world.Ask("user/login", """{"Sdid":"device"}""").Int("result"));

        File.Copy(folder.Database + ".older", folder.Database, overwrite: true);
        Assert.Equal("77", world.Login().Document()["Sgold"]);
    }

    /// <summary>
    /// The first value is the share of the file that is kept, null meaning that it is deleted; the
    /// second is where the damage begins within that share. So 1 and 0.5 spoil the second half, and
    /// 0 leaves an empty file.
    /// </summary>
    [Theory]
    [InlineData(1d, 0)]
    [InlineData(1d, 0.5)]
    [InlineData(0d, 0)]
    [InlineData(null, 0)]
    public void AWorldThatIsDamagedEmptiedOrGoneSaysWhereItsCopyLiesAndAnotherWorldLeavesThatCopyAlone(double? left, double damagedFrom)
    {
        using Folder folder = new(), friends = new();
        using World world = new(folder.Database) { Failed = _ => { } }, other = new(friends.Database);
        world.Login().Save(new { Sgold = "77" });
        StartTwice(world);
        // The product is taken before the ??, so a null share gives a length of 0.
        byte[] whole = File.ReadAllBytes(folder.Database), bytes = whole[..(int)(whole.Length * left ?? 0)];
        bytes.AsSpan((int)(bytes.Length * damagedFrom)).Fill(0x55);
        File.WriteAllBytes(folder.Database, bytes);
        if (left == null) File.Delete(folder.Database);

        AssertStopsAndNames(".older");

        other.Login();
        other.Restart();
        // Puts a different world where the lost one lay, beside the lost one's copy.
        File.Move(friends.Database, folder.Database, overwrite: true);
        StartTwice(world);
        StartTwice(world);
        // The foreign world gets its own .older, and the earlier copy has moved to .older-1. The
        // second pair of starts must neither move it again nor add another.
        Assert.Equal(["world.db", "world.db.older", "world.db.older-1"], folder.Files.Select(Path.GetFileName).Order());

        File.Delete(folder.Database);
        File.Delete(folder.Database + ".older");
        // With the world and its newer copy gone, the answer has to name the copy that is left,
        // which still holds the 77.
        AssertStopsAndNames(".older-1");
        File.Move(folder.Database + ".older-1", folder.Database);
        Assert.Equal("77", world.Login().Document()["Sgold"]);

        // The last two lines of the answer are the path of the world and the path of its copy.
        void AssertStopsAndNames(string copy)
        {
            var answer = world.Ask("config");
            Assert.Equal(-4001, answer.Int("result"));
            Assert.EndsWith($"\n{folder.Database}\n{folder.Database}{copy}", answer.Text("detail"));
        }
    }

    [Fact]
    public void ANewWorldDoesNotBeginOverTheLatestChangesOfALostOne()
    {
        using Folder folder = new(), lost = new();
        using World first = new(lost.Database), second = new(folder.Database) { Failed = _ => { } };
        first.Login().Save(new { Sgold = "77" });
        // Both files are read while the first world is still open, because SQLite normally folds
        // the log into the main file and removes it when the last connection closes.
        byte[] changes = ReadShared(lost.Database + "-wal"), rest = ReadShared(lost.Database);
        Directory.CreateDirectory(Path.GetDirectoryName(folder.Database)!);
        File.WriteAllBytes(folder.Database + "-wal", changes);

        // A log without its main file must stop the server. Starting afresh would lose the 77,
        // which appears once the main file lies beside its log again.
        Assert.Equal(-4001, second.Ask("config").Int("result"));

        File.WriteAllBytes(folder.Database, rest);
        Assert.Equal("77", second.Login().Document()["Sgold"]);

        static byte[] ReadShared(string file)
        {
            // Sharing for writing is needed because the server has the file open;
            // File.ReadAllBytes shares it for reading only.
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            byte[] bytes = new byte[stream.Length];
            stream.ReadExactly(bytes);
            return bytes;
        }
    }

    [Fact]
    public void ASpareCopyThatCannotBeWrittenKeepsNobodyOut()
    {
        using var folder = new Folder();
        var failures = new List<Exception>();
        using var world = new World(folder.Database) { Failed = failures.Add };
        world.Login().Save(new { Sgold = "77" });
        world.Restart();
        // A directory of this name stands where the copy would be written, so making the copy
        // fails while the world itself stays usable.
        Directory.CreateDirectory(folder.Database + ".copying");

        Assert.Equal("77", world.Login().Document()["Sgold"]);
        Assert.IsType<NoSpareCopy>(Assert.Single(failures));
    }

    [Fact]
    public void AFullDiskIsNamedAndKeepsNobodyOutWhileThereIsRoomForAVisit()
    {
        using var disk = SmallDisk.Mount();
        // Without a small disk the test ends here and checks nothing.
        if (disk == null) return;
        var failures = new List<Exception>();
        using var world = new World(disk.File("world.db")) { Failed = failures.Add };
        disk.Fill(left: 64_000);
        Assert.Equal("The disk is full", world.Ask("user/login", """{"Sdid":"device"}""").Text("detail"));
        disk.Clear();
        var player = world.Login();
        // The letter makes the world larger than 150,000 bytes, which matters for the copy further
        // down.
        player.Save(new { Sgold = "77", Sletter = new string('x', 200_000) });

        disk.Fill(left: 0);
        var refused = player.Ask("user/setmany", player.Sign("""many|{"Sgold":"78"}|reason"""));
        Assert.Equal((-9, "The disk is full"), (refused.Int("result"), refused.Text("detail")));
        disk.Clear();
        player.Save(new { Sgold = "79" });

        world.Restart();
        // Single below must count only the failure of the copy, not those of the full disk before
        // it.
        failures.Clear();
        // Too little for a copy of a world with a 200,000-character letter, but enough for a
        // login.
        disk.Fill(left: 150_000);
        Assert.Equal("79", world.Login().Document()["Sgold"]);
        Assert.IsType<NoSpareCopy>(Assert.Single(failures));

        world.Restart();
        disk.Fill(left: 0);
        Assert.Equal("The disk is full", world.Ask("user/login", """{"Sdid":"device"}""").Text("detail"));
        disk.Clear();
        Assert.Equal("79", world.Login().Document()["Sgold"]);
    }

    [Fact]
    public void WhatLogsInIsInNoFileNotEvenOfASaveThatHeldIt()
    {
        const string Early = "the-first-device", Late = "the-second-device";
        using var folder = new Folder();
        using var world = new World(folder.Database);
        // Saves an Sdid as well, since the UPDATE below changes only rows that exist.
        world.Login(Early).Save(new { Sgold = "77", Sdid = "" });
        world.Restart();
        // Makes a world that holds the device id in plain text and lacks its own id; the next line
        // gives it a spare copy with the same content.
        Tamper(folder, $"UPDATE documents SET value = '{Early}' WHERE key = 'Sdid'; DELETE FROM world WHERE name = 'id'");
        File.Copy(folder.Database, folder.Database + ".older");

        world.Login(Late).Save(new { Sdid = Late });

        // The first device must still find its document, although its id may no longer be readable
        // in a file.
        Assert.Equal("77", world.Login(Early).Document()["Sgold"]);
        world.Restart();
        Assert.All(folder.Files, file => Assert.DoesNotMatch($"{Early}|{Late}", File.ReadAllText(file)));
    }

    [Fact]
    public void AnUploadWithTooManyKeysIsRefusedBeforeOneIsWritten()
    {
        using var folder = new Folder();
        using var world = new World(folder.Database);
        var player = world.Login();
        // Any insert into documents would now fail, and a failed write answers -9. A result of -3
        // therefore proves that the upload was refused before the first write.
        Tamper(folder, "CREATE TRIGGER fault BEFORE INSERT ON documents BEGIN SELECT raise(ABORT, 'written'); END");
        string keys = string.Join(',', Enumerable.Range(0, 100_000).Select(key => $"\"S{key}\":\"\""));

        Assert.Equal(-3, player.Result("user/setmany", player.Sign($"many|{{{keys}}}")));
    }

    [Fact]
    public async Task TwoServersOnOneFileTakeTurns()
    {
        using var folder = new Folder();
        using World one = new(folder.Database), other = new(folder.Database);
        var (ann, bob) = (one.Login("ann"), other.Login("bob"));

        // The clock is asked in the middle of a request, after its token was read.
        Task? meanwhile = null;
        ann.Document();
        // Starts Bob's save in the middle of Ann's; the ??= keeps later looks at the clock from
        // starting another. The wait ends after 200 ms because Bob may have to wait for Ann, and
        // waiting for him without limit would then block both.
        one.ClockAsked = () => Task.WaitAny([meanwhile ??= Task.Factory.StartNew(() => bob.Save(new { Sgold = "2" }), TaskCreationOptions.LongRunning)], 200);
        ann.Save(new { Sgold = "1" });
        await meanwhile!;

        Assert.Equal(["1", "2"], [ann.Document()["Sgold"], bob.Document()["Sgold"]]);
    }

    /// <summary>
    /// Gives the world two starts with a login each, so that spare copies are made, and a last
    /// restart after which the caller may change the files.
    /// </summary>
    static void StartTwice(World world)
    {
        for (int start = 0; start < 2; start++)
        {
            world.Restart();
            world.Login();
        }
        world.Restart();
    }

    static void Tamper(Folder folder, string sql)
    {
        // Without pooling, disposing the connection really closes the file instead of keeping it
        // open for reuse.
        using var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = folder.Database, Pooling = false }.ToString());
        connection.Open();
        using var command = new SqliteCommand(sql, connection);
        command.ExecuteNonQuery();
    }
}
