/*
 * Pins how a player's document is kept: values and key order survive a restart, request numbers
 * settle which upload wins, and size and one key are restricted. Tests write through Player.Save
 * or a signed setmany upload and read back with Player.Document, whose ordered dictionary lets
 * them compare the order of keys as well. A number is passed by hand where uploads must arrive in
 * another order than they were sent.
 */
namespace Server.Tests;

public class DocumentTests
{
    [Fact]
    public void AwkwardValuesAndALargeDocumentComeBackUnchangedAndInOrderAfterARestart()
    {
        using var folder = new Folder();
        using var world = new World(folder.Database);
        var document = new OrderedDictionary<string, string>
        {
            ["SplayerName"] = "\"\"Bob\"\"",
            ["ODispatchID"] = """["","","",""]""",
            ["OCleared"] = "",
            ["Sodd"] = "a|b}|reason \\\" \0 世界 🐸 \\",
            ["S'); DROP TABLE documents; --"] = "007",
        };
        // The keys count down from 999, so a store that sorted them would fail. Each value has
        // about 220 characters, which makes the whole document some 220,000 long.
        for (int hero = 999; hero > 0; hero--) document[$"OD_h_{hero}"] = $$"""{"id":{{hero}},"note":"{{new string('x', 200)}}"}""";
        world.Login().Save(document);

        world.Restart();

        var player = world.Login();
        Assert.Equal(document.ToList(), player.Document().ToList());
        string reply = player.AskText("user/getall");
        // The usual escaping would write the value ""Bob"" with "\" at its start and \"" at its
        // end, and both are forbidden here. The reply must therefore spell quotes in another way
        // that still parses to the same text.
        Assert.All(["\\\"\"", "\"\\\"", "\"\"[", "]\"\""], (string repaired) => Assert.DoesNotContain(repaired, reply));
    }

    [Fact]
    public void ARewrittenKeyKeepsItsPlace()
    {
        using var world = new World();
        var player = world.Login();
        player.Save(new { Sb = "1", Sa = "1" });
        // Sb gets an empty value and stays first; only the new key Sc goes to the end.
        player.Save(new { Sc = "2", Sb = "" });
        Assert.Equal([new("Sb", ""), new("Sa", "1"), new("Sc", "2")], player.Document().ToList());
    }

    [Fact]
    public void ALateUploadFillsInOnlyWhatNoNewerOneHasWritten()
    {
        using var world = new World();
        var player = world.Login();
        player.Save(new { Sgold = "new" }, number: 8);
        // Number 7 arrives after 8. Numbers are weighed key by key: Sgold keeps "new", while
        // Idust, which 8 did not write, is taken from the late upload.
        player.Save(new { Sgold = "old", Idust = "5" }, number: 7);
        Assert.Equal(["new", "5"], player.Document().Values);
    }

    [Fact]
    public void NumbersStartAnewWithALoginAndTheFormerRunCanWriteNoMore()
    {
        using var world = new World();
        var former = world.Login();
        former.Save(new { Sgold = "1" }, number: 500);
        var player = world.Login();
        // Numbers 1 and 2 would lose to 500 if they were compared across logins. The former run is
        // then refused for its token, although its 501 is the highest number.
        player.Save(new { Sgold = "2" }, number: 1);
        player.Save(new { Sgold = "3" }, number: 2);

        Assert.Equal(-3001, former.Result("user/setmany", former.Sign("""many|{"Sgold":"4"}"""), number: 501));
        Assert.Equal("3", player.Document()["Sgold"]);
    }

    [Fact]
    public void AClientWithoutRequestNumbersIsServedInOrderOfArrival()
    {
        using var world = new World();
        // Drops reqid on the way, so the second save must win by arrival alone; the two draws then
        // bring the 200 down to 0.
        var player = world.Login() with
        {
            Line = (path, headers, body) => world.Answer(path, headers.Where(header => header.Key != "reqid").ToDictionary(), body),
        };
        player.Save(new { Idiamond = "1" });
        player.Save(new { Idiamond = "200" });
        player.Get("user/card/draw", new { times = 1, free = false });
        Assert.Equal(0, player.Get("user/card/draw", new { times = 1, free = false }).Int("Idiamond"));
    }

    [Fact]
    public void AClientCannotGiveItselfTheDebugTools()
    {
        using var world = new World();
        var player = world.Login();
        // The upload as a whole succeeds: IGm is dropped silently and Sgold beside it is stored.
        player.Save(new { IGm = "1", Sgold = "5" });
        Assert.Equal(["Sgold"], player.Document().Keys);
    }

    [Fact]
    public void ADocumentCannotGrowWithoutEnd()
    {
        using var world = new World();
        var player = world.Login();
        // Key and value together make exactly 1 << 20 = 1,048,576 characters. Four such entries
        // fit and the fifth gets -3; after that even a key with an empty value is refused, so
        // names count towards the limit.
        string megabyte = new('x', (1 << 20) - "S0".Length);
        int[] results = [.. Enumerable.Range(0, 5).Select(i => player.Result("user/setmany", player.Sign($$"""many|{"S{{i}}":"{{megabyte}}"}""")))];
        Assert.Equal([1, 1, 1, 1, -3], results);
        Assert.Equal(-3, player.Result("user/setmany", player.Sign("""many|{"SkeysCountToo":""}""")));
        Assert.Equal(4, player.Document().Count);
    }

    /// <summary>
    /// The first row stores a different key, so the one asked for is missing; missing and empty
    /// both read as "0".
    /// </summary>
    [Theory]
    [InlineData("Iother", "7", "0")]
    [InlineData("IReplenishStoreID", "", "0")]
    [InlineData("IReplenishStoreID", "17", "17")]
    public void ASingleValueAlwaysConvertsToANumber(string key, string stored, string read)
    {
        using var world = new World();
        var player = world.Login();
        player.Save(new Dictionary<string, string> { [key] = stored });
        Assert.Equal(read, player.Get("user/get", new { target = "IReplenishStoreID" }).Text("value"));
    }
}
