using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>The world's file is damaged or gone, and a new one would take its place. The message is meant for its owner.</summary>
/// <param name="told">The same for the client: the key of its own text, and below it the files that belong into that.</param>
sealed class LostWorld(string message, string told, Exception? cause = null) : IOException(message, cause)
{
    public string Told => told;

    public static LostWorld Damaged(string path, string? spare, Exception? cause) => spare == null
        ? new($"The saved game {path} is damaged, and there is no copy of it yet. To begin a new world, move all its files away.",
            $"The saved game {{0}} is damaged and has no copy\n{path}", cause)
        : new($"The saved game {path} is damaged. Close the game, delete that file with its -wal and -shm, "
            + $"and give its name to the copy from the last start, {spare}.",
            $"The saved game {{0}} is damaged and its copy is {{1}}\n{path}\n{spare}", cause);

    public static LostWorld Gone(string path, string copy) => new(
        $"The saved game {path} is gone. Close the game, delete what is left of it with its -wal and -shm, "
            + $"and give its name to its newest copy, {copy}. To begin a new world, move its copies away.",
        $"The saved game {{0}} is gone and its copy is {{1}}\n{path}\n{copy}");
}

/// <summary>The world is open, but damage to its file could not be undone now.</summary>
public sealed class NoSpareCopy(string file, Exception cause) : IOException($"{file} could not be written: {cause.Message}", cause);

/// <summary>The database on the disk, and the spare copy that every start leaves beside it.</summary>
sealed class WorldFile(string path, Action<Exception> failed)
{
    const int Corrupt = 11, Full = 13, NotADatabase = 26;
    /// <summary>A disk without any room at all can't even hold what the connections share.</summary>
    const int NoSharedMemory = 4874;
    const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    readonly string folder = Path.GetDirectoryName(Path.GetFullPath(path))!;

    string Spare => path + ".older";

    /// <summary>The last spare, or else the newest of an earlier world.</summary>
    string? NewestCopy => File.Exists(Spare)
        ? Spare
        : new DirectoryInfo(folder).GetFiles(Path.GetFileName(Spare) + "-*").MaxBy(file => file.LastWriteTimeUtc)?.FullName;

    /// <summary>A damaged file is left as it is, and never takes the place of the last sound copy.</summary>
    public SqliteConnection Open()
    {
        bool known = File.Exists(path) && new FileInfo(path).Length > 0;
        Directory.CreateDirectory(folder);
        if (!known && NewestCopy is { } copy) throw LostWorld.Gone(path, copy);
        // A world that was not closed has its latest changes there, and a new one would delete them.
        if (!known && new FileInfo(path + "-wal") is { Exists: true, Length: > 0 }) throw Damaged(null);
        if (!known) CreatePrivate(path);
        var opened = Connect(path);
        try
        {
            opened.Open();
            if (known && Ask(opened, "PRAGMA quick_check(1)") is not "ok") throw Damaged(null);
            long? world = IdOf(opened);
            Ask(opened, Schema.Script);
            ForgetAccountIds(opened);
            if (known) TryToKeepSpare(opened, world);
            return opened;
        }
        catch (Exception error)
        {
            opened.Dispose();
            if (IsDamage(error)) throw Damaged(error);
            throw;
        }
    }

    public static SqliteConnection Connect(string source) =>
        new(new SqliteConnectionStringBuilder { DataSource = source, Pooling = false, ForeignKeys = true, DefaultTimeout = 5 }.ToString());

    public static bool IsFullDisk(Exception error) => error is SqliteException { SqliteExtendedErrorCode: Full or NoSharedMemory };

    static void CreatePrivate(string file)
    {
        var how = new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.Write, Share = FileShare.ReadWrite };
        if (!OperatingSystem.IsWindows()) how.UnixCreateMode = OwnerOnly;
        File.Open(file, how).Dispose();
    }

    /// <summary>Runs a whole script and gives its first answer.</summary>
    static object? Ask(SqliteConnection connection, string sql)
    {
        using var command = new SqliteCommand(sql, connection);
        using var answers = command.ExecuteReader();
        object? first = answers.Read() ? answers[0] : null;
        // Left to the reader's end, a failure behind the first answer would be passed over in silence.
        while (answers.NextResult()) { }
        return first;
    }

    LostWorld Damaged(Exception? cause) => LostWorld.Damaged(path, File.Exists(Spare) ? Spare : null, cause);

    static bool IsDamage(Exception error) => error is SqliteException { SqliteErrorCode: Corrupt or NotADatabase };

    /// <summary>Null for a world from before they had ids.</summary>
    static long? IdOf(SqliteConnection connection) => Ask(connection, "SELECT 1 FROM sqlite_schema WHERE name = 'world'") == null
        ? null
        : Ask(connection, "SELECT value FROM world WHERE name = 'id'") as long?;

    /// <summary>Early saves hold the id that logs in. The file is written anew, since a changed row leaves traces in its pages.</summary>
    static void ForgetAccountIds(SqliteConnection opened)
    {
        opened.CreateFunction<string, string>("fingerprint", Fingerprint.Of);
        using var change = new SqliteCommand(
            $"UPDATE documents SET value = fingerprint(value) WHERE key = '{Documents.AccountKey}' AND value != fingerprint(value)", opened);
        if (change.ExecuteNonQuery() > 0) Ask(opened, "VACUUM; PRAGMA wal_checkpoint(TRUNCATE)");
    }

    /// <summary>A full disk must not keep the player out.</summary>
    void TryToKeepSpare(SqliteConnection opened, long? world)
    {
        try
        {
            KeepSpare(opened, world);
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException && !IsDamage(error))
        {
            failed(new NoSpareCopy(Spare, error));
        }
    }

    void KeepSpare(SqliteConnection opened, long? world)
    {
        string fresh = path + ".copying";
        File.Delete(fresh);
        CreatePrivate(fresh);
        using var copy = new SqliteCommand("VACUUM INTO ?1", opened) { Parameters = { new("?1", fresh) } };
        copy.ExecuteNonQuery();
        // Whoever deleted a damaged file has begun a new world, and the spare is all that is left of the old one.
        if (File.Exists(Spare) && !SpareIsOf(world))
            File.Move(Spare, Enumerable.InfiniteSequence(1, 1).Select(number => $"{Spare}-{number}").First(name => !File.Exists(name)));
        File.Move(fresh, Spare, overwrite: true);
    }

    bool SpareIsOf(long? world)
    {
        try
        {
            using var spare = Connect(Spare);
            spare.Open();
            return IdOf(spare) == world;
        }
        catch (SqliteException)
        {
            return false;
        }
    }
}
