/*
 * Checks what the analytics module reports and how reports are written to a file, and that a
 * remote configuration is acknowledged only when it can be read. Most tests call Listening, which
 * starts a game and then collects the entries in a list that Events filters down to tracked
 * events. The file tests write through AnalyticsFile into a temporary folder instead. The
 * configuration test answers the game's request itself and looks at the addresses that were
 * called.
 */
using System.Security.Cryptography;
using System.Text;
using static EventReport.EventEnum;
using static ZovGame.ConfigInGame;

namespace Client.Tests;

public sealed class AnalyticsTests
{
    /// <summary>
    /// Number of properties that follow an event's own ones, c_trigger being the first of them.
    /// </summary>
    const int Common = 12;

    readonly List<AnalyticsEntry> entries = [];

    static AnalyticsModule Hub => AnalyticsModule.Instance;

    List<AnalyticsEntry> Events => entries.FindAll(entry => entry is { Service: "first", Operation: "track" });

    [Fact]
    public void AnEventIsBoundedAndCarriesThePlayersState()
    {
        using var game = Listening();
        var key = new string('k', 45);
        var text = new string('t', 60);
        var trigger = new string('p', 70);
        Some.Change(() => DataModule.Gold = BigInteger.Pow(10, 30));

        // Keys are cut to 40 characters and texts to 50, null becomes an empty text, and of a
        // repeated key the last value counts. The trigger keeps all its 70 characters. That leaves
        // three own properties and 15 in total.
        Hub.ReportEvent(E_HERO_UP, trigger, key, text, "none", null, "twice", 1, "twice", true);
        // A key without a value: this report must not be sent, as Single below allows only the
        // first.
        Hub.ReportEvent(E_HERO_UP, trigger, "odd");

        var sent = Assert.Single(Events).Properties!;
        Assert.Equal([new(key[..40], text[..50]), new("none", ""), new("twice", true), new("c_trigger", trigger)], sent.Take(4));
        Assert.Equal(3 + Common, sent.Count);
        // The gold of 10 to the power of 30 does not fit a long, so the largest long is sent.
        Assert.Equal(long.MaxValue, sent["c_curs_gold_count"]);
        Assert.Equal(DataModule.GetHeroData(1)!.s, sent["c_team_top_star"]);
    }

    [Theory]
    [InlineData(TaskType.Task_Main, E_MAIN_FIGHT_ENTER, E_MAIN_FIGHT_START, E_MAIN_FIGHT_END,
        "team_hero_count team_hero_same_ele team_hero_resonance fight_auto fight_speed fight_result")]
    [InlineData(TaskType.Task_Coin, E_EXPLORE_BOSS_FIGHT_ENTER, E_EXPLORE_BOSS_FIGHT_START, E_EXPLORE_BOSS_FIGHT_END, "explore_boss_remain_times")]
    [InlineData(TaskType.Task_Diamond, E_EXPLORE_HERO_FIGHT_ENTER, E_EXPLORE_HERO_FIGHT_START, E_EXPLORE_HERO_FIGHT_END, "explore_hero_remain_times")]
    [InlineData(TaskType.Task_Egg, E_EXPLORE_MONSTERS_FIGHT_ENTER,
        E_EXPLORE_MONSTERS_FIGHT_START, E_EXPLORE_MONSTERS_FIGHT_END, "explore_monsters_remain_times")]
    [InlineData(TaskType.Wind_Dust, E_EXPLORE_TOWER_FIGHT_ENTER, E_EXPLORE_TOWER_FIGHT_START,
        E_EXPLORE_TOWER_FIGHT_END, "explore_tower_type explore_tower_lv fight_result")]
    [InlineData(TaskType.Arena, E_EXPLORE_ARENA_FIGHT_ENTER, E_EXPLORE_ARENA_FIGHT_START,
        E_EXPLORE_ARENA_FIGHT_END, "explore_arena_remain_times explore_arena_rank explore_vs_team_uid")]
    public void EachKindOfFightHasItsThreeEvents(TaskType type, EventReport.EventEnum enter,
        EventReport.EventEnum start, EventReport.EventEnum end, string lastKeys)
    {
        using var game = Listening();

        Hub.EventFightEnterReport(type, "test");
        Hub.EventFightStartReport(type, "test");
        Hub.EventFightEndReport(type, true, "test");

        var fights = Events.FindAll(sent => sent.Properties!["c_trigger"] is "test");
        Assert.Equal(new[] { enter, start, end }.Select(kind => EventReport.Get(kind).EventName), fights.Select(sent => sent.Subject));
        // Relies on the shared properties coming last; without them the end event's own keys
        // remain, in order.
        Assert.Equal(lastKeys.Split(' '), fights[^1].Properties!.Keys.SkipLast(Common));
    }

    [Fact]
    public void TheFileHoldsPlainValuesAndNothingThatLogsIn()
    {
        using var folder = new Folder();
        using var game = Game.Launch();
        using (var file = new AnalyticsFile(folder.Path))
        {
            AnalyticsService.Sink = file.Write;
            game.Arrive();
            Hub.ReportEvent(E_HERO_UP, "test", "level", (Xint)7, "ids", (Xint[])[1, 2]);
            // Detached before the file is disposed, so no later report reaches a closed file.
            AnalyticsService.Sink = null;
        }

        string written = File.ReadAllText(folder.File("analytics.jsonl"));
        Assert.Contains("identify", written);
        Assert.Multiple(
            () => Assert.Contains("\"level\":7,\"ids\":[1,2]", written),
            () => Assert.DoesNotContain(game.Stage.Device.Id, written + CoreDataModule.Instance.ServerText));
    }

    [Fact]
    public void AFailedRequestIsReportedWithItsStateAndCount()
    {
        using var game = Listening();
        game.Server.Spoil("time", Faults.NoConnection, Faults.NoAnswer);

        ServerModule.Instance.GetServerTime(null);
        game.Run(17);

        // The count is that of the retries already made, so the first failure says 0 and the
        // second 1.
        Assert.Equal(["200 ", "404 reconnect type ConnectionTimedOut,retry count 0", "1002 reconnect type TimedOut,retry count 1"],
            Events.Select(sent => $"{sent.Properties!["code"]} {sent.Properties["msg"]}"));
    }

    [Fact]
    public void TheFileRotatesAndKeepsTheNewestReportsWhole()
    {
        using var folder = new Folder();
        using (var file = new AnalyticsFile(folder.Path, limit: 1000))
            for (int i = 0; i < 103; i++)
                file.Write(new(Game.FirstDay, "first", "track", $"{i}", new Dictionary<string, object> { ["heroes"] = new[] { 1, 2 } }));

        // Descending names put the older file first, so the lines read from oldest to newest.
        string[] files = [.. Directory.GetFiles(folder.Path).OrderDescending()];
        int[] kept = [.. files.SelectMany(File.ReadLines).Select(line => int.Parse(Json.Parse(line)["subject"]!.Text))];
        Assert.Equal(2, files.Length);
        Assert.InRange(kept.Length, 5, 25);
        // The survivors must be the last ones without a gap: if 10 are kept, they are 93 to 102.
        Assert.Equal(Enumerable.Range(103 - kept.Length, kept.Length), kept);
    }

    [Theory]
    [InlineData(200, "0123456789abcdef", true)]
    [InlineData(404, "0123456789abcdef", false)]
    [InlineData(200, "fedcba9876543210", false)]
    [InlineData(200, "short", false)]
    public void OnlyARemoteConfigurationThatOpensIsAcknowledged(int status, string vector, bool acknowledged)
    {
        using var game = Game.Launch();
        Settings.Current = Settings.Current with { RemoteConfig = "https://config.test", RemoteConfigKey = new('k', 32) };
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(Settings.Current.RemoteConfigKey);
        // The header names the vector for decryption. The text's 13 bytes fit one block, so a
        // wrong vector garbles all of it, and a vector of five characters is no valid one at all.
        var answer = new WebAnswer(status, aes.EncryptCbc("""{"novalv":19}"""u8, "0123456789abcdef"u8), new Dictionary<string, string> { ["Enciv"] = vector });
        game.Server.Spoil("cfg/update", (_, _) => Task.FromResult(answer));

        game.Arrive();

        var asked = game.Server.Heard.FindAll(sent => sent.Address.Host == "config.test");
        Assert.Equal(acknowledged ? ["/cfg/update", "/cfg/update_ack"] : ["/cfg/update"], asked.Select(sent => sent.Address.AbsolutePath));
        Assert.All(asked, sent => Assert.Matches(@"^\?latest_main_lv=1(&latest_\w+=\d+){7}$", sent.Address.Query));
    }

    /// <summary>
    /// The sink is attached after the start, so what was delivered before is not in the list.
    /// </summary>
    Game Listening()
    {
        var game = Game.Start();
        AnalyticsService.Sink = entries.Add;
        return game;
    }
}
