/*
 * Exercises login, tokens, sign-in binding and account removal by asking the server directly. Most
 * tests get their players from a World; two build a bare GameServer because they need other
 * options. Result is used where a refusal is expected, while Get and Save fail the test on any
 * code but 1, so a bare call to them is itself an assertion. Here -3001 answers a token that is
 * missing, unknown or no longer valid, and -4 a refused bind or removal.
 */
using System.Text;

namespace Server.Tests;

public class AccountTests
{
    [Fact]
    public void TheTokenAloneSaysWhoIsAsking()
    {
        using var world = new World();
        var (ann, bob) = (world.Login("ann"), world.Login("bob"));
        ann.Save(new { Sgold = "9" });
        // The copy keeps Bob's token and only names Ann's Gid, so the empty document shows that
        // the server goes by the token. Sign uses the copied Gid too, which is why the upload gets
        // -3002 and not -3001: the token is good, but the text was encoded for another player.
        var impostor = bob with { Gid = ann.Gid };

        Assert.Empty(impostor.Document());
        Assert.Equal(-3002, impostor.Result("user/setmany", impostor.Sign("""many|{"Sgold":"0"}""")));
        Assert.Equal(-3001, (ann with { Token = "guess" }).Result("user/getall"));
        Assert.Equal(-3001, world.Ask("pvp/status").Int("result"));
    }

    [Fact]
    public void ALoginThatArrivesAgainDoesNotEndTheRunningGame()
    {
        using var world = new World();
        var player = world.Login();
        player.Document();
        // None of these later tokens is used, and that matters: once a newer login has saved, the
        // former token is refused, as DocumentTests shows.
        for (int i = 0; i < 20; i++) Assert.Equal(player.Gid, world.Login().Gid);
        player.Save(new { Sgold = "1" });
    }

    [Fact]
    public void TokensOutliveARestartYetNeitherTheyNorDeviceIdsAreInTheFiles()
    {
        using var folder = new Folder();
        using var world = new World(folder.Database);
        var player = world.Login("my-own-device");
        world.Restart();
        player.Save(new { Sgold = "plain to see" });
        world.Restart();

        // Latin1 turns each byte into one character, so binary files can be searched as text.
        // Finding the saved value proves that the search sees real contents; without it the two
        // misses would mean nothing.
        string files = string.Concat(Directory.GetFiles(Path.GetDirectoryName(folder.Database)!).Select(file => File.ReadAllText(file, Encoding.Latin1)));
        Assert.Equal((true, false, false), (files.Contains("plain to see"), files.Contains(player.Token), files.Contains("my-own-device")));
    }

    [Fact]
    public void ASignInStaysWithTheFirstPlayerWhoBindsItFromTheirOwnDevice()
    {
        using var world = new World();
        var (ann, bob) = (world.Login("ann"), world.Login("bob"));
        Assert.Equal(-4, bob.Result("user/bind_fb", new { fbid = "fb_1", sdid = "ann" }));
        ann.Get("user/bind_fb", new { fbid = "fb_1", sdid = "ann" });
        // Bob's bind from his own device is answered with 1, yet it moves nothing: fb_1 still logs
        // in as Ann.
        bob.Get("user/bind_fb", new { fbid = "fb_1", sdid = "bob" });
        Assert.Equal(ann.Gid, world.Login("fb_1").Gid);
    }

    [Fact]
    public void PlayersCanRemoveOnlyThemselvesAndOnlyWithTheCode()
    {
        using var world = new World();
        var (ann, bob) = (world.Login("ann"), world.Login("bob"));
        bob.Save(new { SplayerName = "Bob" });
        bob.Get("user/tower_score_set", new { tower = "Fire", score = 120, hero_id = new[] { 6001 }, hero_lv = new[] { 9 } });
        bob.Get("pvp/battle/rival");
        Assert.Equal(-4, ann.Result("admin/user_remove", new { auth = World.RemovalCode, gid = bob.Gid }));
        Assert.Equal(-4, bob.Result("admin/user_remove", new { auth = "guess", gid = bob.Gid }));

        bob.Get("admin/user_remove", new { auth = World.RemovalCode, gid = bob.Gid });

        Assert.Equal(-3001, bob.Result("user/setmany", bob.Sign("""many|{"Sgold":"1"}""")));
        // Entry 0 is read without a check, so the ranking must still hold somebody after Bob has
        // gone.
        Assert.NotEqual(120, ann.Get("tower_top", new { tower = "Fire", start = 1, end = 1, show_team = false }).List("ranked_users")[0].Int("score"));
        var newcomer = world.Login("bob");
        Assert.NotEqual(bob.Gid, newcomer.Gid);
        Assert.Empty(newcomer.Document());
    }

    [Fact]
    public void InsideAGameAnotherDeviceIdBeginsNoSecondPlayer()
    {
        using var server = new GameServer(new() { OneDevice = true });
        var player = Player.Login(server.Answer, "device");

        // Unlike Player.Login, which sends an empty token, this login carries the token of a
        // running game.
        Assert.Equal(-4001, player.Result("user/login", new { Sdid = "other" }));
        Assert.Equal(player.Gid, Player.Login(server.Answer, "device").Gid);
    }

    [Fact]
    public void AServerWithoutARemovalCodeRemovesNobody()
    {
        using var server = new GameServer(new());
        var player = Player.Login(server.Answer, "device");
        // The player names its own Gid, so only the code can be the reason for -4.
        Assert.Equal(-4, player.Result("admin/user_remove", new { auth = "", gid = player.Gid }));
    }
}
