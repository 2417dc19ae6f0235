/*
 * Builds a database from a stored SQL dump, lays the stored preferences beside it and returns to
 * that save with today's game. A few known values show that it was read, a won fight shows that it
 * goes on, and 300 moves of a seeded Monkey with a reopening look for what breaks later. Open
 * prepares both files inside the Folder, whose life must span the game's.
 */
using Microsoft.Data.Sqlite;

namespace Client.Tests;

/// <summary>The database and the preferences in Saves were left by the game as it was before it had fights, after two days at the machine.</summary>
public sealed class OldSaveTests
{
    /// <summary>
    /// Names the player in the dump. With another id the login would not find him, and the values
    /// checked below would be a new player's.
    /// </summary>
    const string Device = "ba24e7278eeb43df9660f48fb8c1a1dd";

    [Fact]
    public void ASaveFromBeforeTheFightsOpensAndPlays()
    {
        // Disposed in reverse order: the monkey, then the log, and the folder last, when its files
        // are no longer in use.
        using var folder = new Folder();
        using var errors = new ErrorLog();
        using var monkey = new Monkey(seed: 1, Open("before-the-fights", folder));
        var game = monkey.Game;

        Assert.Equal((6, 20, 1), (DataModule.MainLv, DataModule.Diamond, DataModule.GetEquip(41011)));
        Assert.Equal([6003, 6004, 6001, 6002], DataModule.GetTeamCIDs());
        // A lower bound, whereas the values above must match exactly.
        Assert.True(DataModule.Gold >= 7960);

        monkey.GoHome();
        game.SetOut();
        game.Win();
        Assert.Equal(7, DataModule.MainLv);
        Assert.Empty(errors.Lines);

        while (monkey.Taps < 300) monkey.Move();
        monkey.Reopen();
        monkey.GoHome();
    }

    static Game Open(string save, Folder folder)
    {
        string kept = Path.Combine(AppContext.BaseDirectory, "Net", "Saves", save);
        // Without pooling, disposing the connection really closes the file, so the server can take
        // it over and the folder can be deleted.
        using (var database = new SqliteConnection($"Data Source={folder.File("server.db")};Pooling=False"))
        {
            database.Open();
            using var dump = new SqliteCommand(File.ReadAllText(kept + ".sql"), database);
            dump.ExecuteNonQuery();
        }
        // A copy, so that playing leaves the stored save as it was for the next run.
        File.Copy(kept + ".json", folder.File("preferences.json"));
        return Game.Return(Game.FirstDay.AddDays(30), Device, new(folder.File("preferences.json")), new(folder.File("server.db")));
    }
}
