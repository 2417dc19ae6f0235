/*
 * Tests the arena through the requests a player makes: storing a defence, being offered rivals,
 * fights, revenge, badges and seasons. Each test makes its own World, logs players in and moves
 * world.Now by hand, so days and seasons pass without waiting. The steps come from ArenaSteps,
 * while Board and Power read the ranking. Fights count only against rivals offered before, which
 * is why tests call Rivals, Finds or WinUntil first, except for a revenge.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using static Server.Tests.ArenaSteps;

namespace Server.Tests;

public class ArenaTests
{
    /// <summary>
    /// In order: no heroes, an unknown hero, one hero twice, two heroes on position 1, then stars,
    /// level, gear and position out of range. They are handed over as JSON text, so each case is a
    /// plain string.
    /// </summary>
    public static TheoryData<string> UnfitDefences => new(new object[][]
    {
        [], [Hero(id: 0)], [Hero(), Hero(pos: 2)], [Hero(), Hero(id: 6002)], [Hero(star: 9)], [Hero(lv: 100_000)], [Hero(gear: 5000)], [Hero(pos: 0)],
    }.Select(heroes => JsonSerializer.Serialize(heroes)));

    [Fact]
    public void ADefenceIsAbsentOnlyUntilOneWasStoredAndComesBackAsItWent()
    {
        using var world = new World();
        var player = world.Login();
        Assert.Null(player.Status()["def_lineup"]);
        // An empty band counts as stored, so the answer changes from null to an empty list.
        player.Defend(0);
        Assert.Empty(player.Status().List("def_lineup"));

        object[] heroes = [Hero(6014, pos: 4), Hero(6002, pos: 2)];
        player.Defend(900, heroes);
        Assert.Equal(JsonSerializer.Serialize(heroes), player.Status()["def_lineup"]!.ToJsonString());
    }

    [Theory, MemberData(nameof(UnfitDefences))]
    public void ADefenceThatCannotBeFoughtIsOfferedToNobody(string heroes)
    {
        using var world = new World();
        var (ann, bob) = (world.Login("ann"), world.Login("bob"));
        // Both defences have the same power, so only the make-up of bob's band can keep him from
        // being offered.
        ann.Defend(900, Hero());
        bob.Defend(900, JsonSerializer.Deserialize<object[]>(heroes)!);
        Assert.False(ann.Finds(bob));
    }

    [Fact]
    public void TheTownHasWearersOfEveryBadgeEachWithANameAFaceAndABandThatCanExist()
    {
        using var world = new World();
        var player = world.Login();
        // Two pages of 100 lines each, without the player himself, who is not of the town.
        JsonNode[] town = [.. Board(player, 1).Concat(Board(player, 101)).Where(line => line.Text("gid") != player.Gid)];

        Assert.True(town.DistinctBy(line => line.Text("SplayerName")).Count() >= 150);
        // A line's badge is the last one whose points its credit reaches. Counting the different
        // badges must give as many as the table has.
        Assert.Equal(ArenaRank.GetNum(), town.DistinctBy(line => ArenaRank.All.Last(badge => badge.Point <= line.Int("Credit"))).Count());
        Assert.All(town, line =>
        {
            Assert.InRange(line.Text("SplayerName").Length, 2, 16);
            Assert.Contains(CreatureData.All, creature => creature.BigIconPath == line.Text("SiconPath"));
            Assert.Equal(4, line.List("Lineup").DistinctBy(hero => hero.Int("id")).Count());
            Assert.All(line.List("Lineup"), hero => Assert.InRange(hero.Int("star"), 1, CreatureData.Get(hero.Int("id")).MaxStar.Value));
        });

        // One day later the first page must no longer list the same gids in the same order.
        world.Now += TimeSpan.FromDays(1);
        Assert.NotEqual(town.Take(100).Select(line => line.Text("gid")), Board(player, 1).Select(line => line.Text("gid")));
    }

    [Fact]
    public void TheBandsOfTheTownGrowYetANewcomerOfNextYearFindsSomeToBeat()
    {
        using var world = new World();
        var veteran = world.Login("ann");
        var before = Board(veteran, 1).ToDictionary(line => line.Text("gid"), Power);

        // Visits once in every 30 days, so the town is asked to keep up in twelve steps and not in
        // one leap.
        for (int month = 0; month < 12; month++, world.Now += TimeSpan.FromDays(30)) veteran.Status();

        // The lookup in before throws for a gid that was not on the first page a year ago, so this
        // also checks that the top fifty come from there.
        Assert.All(Board(veteran, 1).Take(50), line =>
        {
            Assert.True(Power(line) > before[line.Text("gid")]);
            Assert.Equal(4, line.List("Lineup").Length);
        });
        var newcomer = world.Login("bob");
        newcomer.Defend(1200, Hero());
        Assert.True(newcomer.Rivals().Count(rival => Power(rival) < 1200) >= 5);
    }

    [Theory]
    [InlineData(1200)]
    [InlineData(16_000)]
    [InlineData(100_000)]
    [InlineData(1_500_000)]
    public void ThreePagesOfRivalsAreAContestForEveryPlayerAndGrowWithHim(int power)
    {
        using var world = new World();
        var player = world.Login();
        // Power rises by a fifth after each visit, for example 1200, 1440, 1728, and the offers
        // have to follow.
        for (int visit = 0; visit < 3; visit++, power += power / 5)
        {
            player.Defend(power, Hero());

            var rivals = player.Rivals();

            // No rival may come twice within the three pages, and the player is never offered to
            // himself.
            Assert.Equal(15, rivals.Select(rival => rival.Text("gid")).Except([player.Gid]).Count());
            Assert.All(rivals, rival => Assert.InRange(Power(rival) / (double)power, 0.7, 1.1));
            // Of the fifteen, at least four but at most eleven are clearly weaker, so the list is
            // neither all easy nor all hard.
            Assert.InRange(rivals.Count(rival => Power(rival) < 0.9 * power), 4, 11);
        }
    }

    [Fact]
    public void AFriendIsOfferedAsHeIsThoughTheTownHasNearerRivals()
    {
        using var world = new World();
        var (ann, bob) = (world.Login("ann"), world.Login("bob"));
        ann.Defend(20_000, Hero());
        // Asked before bob has a defence, so he has to turn up among rivals offered later. His
        // 29,000 is 1.45 times ann's power, beyond the 1.1 that the town's rivals keep to.
        ann.Rivals();
        bob.Defend(29_000, Hero());

        Assert.True(ann.Finds(bob));

        // Being offered has left bob's stored band at the level he gave it.
        Assert.Equal(30, bob.Status().List("def_lineup")[0].Int("lv"));
    }

    [Fact]
    public void ARivalBringsAllRoundsOfHisEquipmentTree()
    {
        using var world = new World();
        var (ann, bob) = (world.Login("ann"), world.Login("bob"));
        // One more than three times the rows of the table, for example 31 for 10 rows, so a level
        // cut off at that point would be noticed.
        int nodes = 3 * EquipTree2Data.GetNum() + 1;
        ann.Defend(900, Hero());
        bob.Save(new { Iequiptreelv = $"{nodes}" });
        bob.Defend(900, Hero());

        // The requests are made lazily and stop at the first offer of bob; if forty do not bring
        // him, First throws.
        var offers = Enumerable.Range(0, 40).SelectMany(_ => ann.Rivals());
        Assert.Equal(nodes, offers.First(rival => rival.Text("gid") == bob.Gid).Int("Iequiptreelv"));
    }

    [Fact]
    public void AFightCountsOnceAndOnlyAgainstAnOfferedRivalYetAlwaysGetsItsResult()
    {
        using var world = new World();
        var player = world.Login();
        string rival = player.Rivals()[0].Text("gid");

        // The fixed number makes the next call a repeat of this request, which must give the same
        // answer without counting again.
        int gain = player.Fight(rival, won: true, number: 5000).Int("credit_diff");

        Assert.InRange(gain, 16, 19);
        Assert.Equal(gain, player.Fight(rival, won: true, number: 5000).Int("credit_diff"));
        // The rival already beaten, two gids not taken from the offer and the player himself bring
        // nothing, yet each request is answered.
        Assert.All([rival, "160", "nobody", player.Gid], other => Assert.Equal(0, player.Fight(other, won: true).Int("credit_diff")));
        Assert.Equal(1000 + gain, player.Status().Int("credit"));
        Assert.Single(player.History());
    }

    [Fact]
    public void LossesAreToldWithoutSignAndEndAtTheStartingCredit()
    {
        using var world = new World();
        var player = world.Login();
        int credit = player.WinUntil(1030);
        // The loss is told as a positive number, hence the subtraction. Near the floor it must be
        // cut to what is left: at 1003 the answer has to say 3, or the sum kept here would drop
        // below 1000.
        for (int i = 0; i < 6; i++) credit -= player.Fight(player.Rivals()[0].Text("gid"), won: false).Int("credit_diff");
        Assert.Equal((1000, 1000), (credit, player.Status().Int("credit")));
        // The clock is not moved between these fights, yet their times must differ, because a
        // revenge names its defeat by battle_time.
        Assert.Distinct(player.History().Select(fight => fight.Int("battle_time")));
    }

    [Fact]
    public void ABeatenPlayerLosesCreditAndCanTakeRevengeOnce()
    {
        using var world = new World();
        var (ann, bob) = (world.Login("ann"), world.Login("bob"));
        bob.Defend(900, Hero());
        // Credit cannot fall below 1000, so bob needs a win first to have something to lose.
        int credit = bob.WinUntil(1001);
        ann.Save(new { SplayerName = "Ann" });
        ann.Defend(800, Hero(6003));
        Assert.True(ann.Finds(bob));
        // Puts time between bob's own win and the coming defeat, which then stands first in his
        // history.
        world.Now += TimeSpan.FromMinutes(5);

        ann.Fight(bob.Gid, won: true);

        var defeat = bob.History()[0];
        Assert.Equal(("Ann", false, true), (defeat.Text("RplayerName"), defeat.Bool("battle_result"), defeat.Bool("revengeable")));
        // The history shows the defence that ann has stored, hero 6003, and not the band of hero
        // 6001 that Fight sends.
        Assert.Equal(6003, defeat.List("Rdeflineup")[0].Int("id"));
        Assert.InRange(credit - bob.Status().Int("credit"), 7, 9);
        // The revenge needs no offer: bob never asked for rivals after ann came into it. The
        // battle_time stands for the defeat, and the second attempt brings nothing.
        Assert.True(bob.Fight(ann.Gid, won: true, defeat.Int("battle_time")).Int("credit_diff") > 0);
        Assert.Equal(0, bob.Fight(ann.Gid, won: true, defeat.Int("battle_time")).Int("credit_diff"));
        Assert.DoesNotContain([.. ann.History(), .. bob.History()], fight => fight.Bool("revengeable"));
    }

    [Fact]
    public void ARevengeCountsAlsoWhenItsDefeatTurnsADayOldMeanwhile()
    {
        using var world = new World();
        var (ann, bob) = (world.Login("ann"), world.Login("bob"));
        bob.Defend(900, Hero());
        ann.Defend(800, Hero(6003));
        Assert.True(ann.Finds(bob));
        ann.Fight(bob.Gid, won: true);
        // The defeat is now 23 hours, 59 minutes and 30 seconds old and still listed. The minute
        // added below takes it past a day, after bob has already read its time.
        world.Now += TimeSpan.FromDays(1) - TimeSpan.FromSeconds(30);
        // Picked by ann's gid, since townsfolk may have fought bob during the day as well.
        int defeat = bob.History().Single(fight => fight.Text("Rgid") == ann.Gid).Int("battle_time");
        world.Now += TimeSpan.FromMinutes(1);

        Assert.True(bob.Fight(ann.Gid, won: true, defeat).Int("credit_diff") > 0);
        Assert.DoesNotContain(bob.History(), fight => fight.Int("battle_time") == defeat);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(1_000_000, true)]
    public void TownsfolkTryTheDefenceOfAnAbsentPlayerButOnlyOnTheLastDay(int power, bool holds)
    {
        using var world = new World();
        var player = world.Login();
        player.Defend(power, Hero());
        Assert.Empty(player.History());

        // Two weeks away, but the fights found must all lie within the last 24 hours and number at
        // most six.
        world.Now += TimeSpan.FromDays(14);

        var fights = player.History();
        Assert.InRange(fights.Length, 1, 6);
        Assert.All(fights, fight =>
        {
            // The result is told from the defender's side: a band that holds has won and has
            // nothing to avenge.
            Assert.Equal((holds, !holds), (fight.Bool("battle_result"), fight.Bool("revengeable")));
            Assert.InRange(world.Now.ToUnixTimeSeconds() - fight.Int("battle_time"), 0, TimeSpan.SecondsPerDay);
        });
        // Asking again at the same moment must not make up further fights.
        Assert.Equal(fights.Length, player.History().Length);
    }

    [Fact]
    public void EveryBadgeReachedPaysOnceInALifetime()
    {
        using var world = new World();
        var player = world.Login();
        Assert.False(player.Status().Bool("rank_up"));
        player.WinUntil(1110);
        Assert.True(player.Status().Bool("rank_up"));

        // The climb to 1110 passes several badges at once, and one claim pays them all in a single
        // sum of 120.
        Assert.Equal([30 + 40 + 50], player.Get("pvp/rankup").Ints("RankRewardsNum"));

        // After thirty days the same credit is reached again, but those badges have been paid, so
        // there is nothing to claim.
        world.Now += TimeSpan.FromDays(30);
        player.WinUntil(1110);
        Assert.Equal((false, -2), (player.Status().Bool("rank_up"), player.Result("pvp/rankup")));
    }

    [Fact]
    public void ASeasonEndsAfterItsLastDayWithOneAwardForThoseWhoFought()
    {
        using var world = new World();
        var (player, onlooker) = (world.Login("ann"), world.Login("bob"));
        onlooker.Status();
        // The last second of season 15, in UTC: a claim is still refused here and accepted one
        // second later.
        world.Now = new(2027, 3, 31, 23, 59, 59, TimeSpan.Zero);
        int credit = player.WinUntil(1110);
        Assert.Equal(-2, player.Result("pvp/claim", new { season = 15 }));

        world.Now += TimeSpan.FromSeconds(1);

        Assert.Empty(onlooker.Get("pvp/award").List("award_list"));
        // The new season starts at 1055, while the award below keeps the credit with which the old
        // one ended.
        Assert.Equal((1055, true), (player.Status().Int("credit"), player.Status().Bool("season_reward")));
        Assert.Empty(player.History());
        Assert.Equal([1, -2], [player.Result("pvp/claim", new { season = 15 }), player.Result("pvp/claim", new { season = 15 })]);
        world.Now += TimeSpan.FromDays(100);
        // A hundred days on, the claimed award is still listed and no other has joined it, as the
        // player has not fought since. In this raw string only the doubled braces insert a value.
        Assert.Equal(
            $$"""[{"season":15,"title":"badge_3","credit":{{credit}},"claimed":true,"SeasonRewards":[2000,44003],"SeasonRewardsNum":[125,12]}]""",
            player.Get("pvp/award")["award_list"]!.ToJsonString());
    }

    [Fact]
    public void AClockThatWasYearsAheadForOneVisitDoesNotFreezeTheArena()
    {
        using var world = new World();
        var (player, today) = (world.Login(), world.Now);
        // One visit three years ahead stores a time that then lies in the future. After the return
        // the arena must count from the present again.
        world.Now = today.AddYears(3);
        player.Defend(1, Hero());
        world.Now = today;
        player.Defend(1, Hero());
        player.WinUntil(1001);

        world.Now = today.AddMonths(1);

        // A month later the absent player has been fought by the town, and only the season really
        // played has left an award.
        Assert.NotEmpty(player.History());
        Assert.Equal(15, Assert.Single(player.Get("pvp/award").List("award_list")).Int("season"));
    }

    [Fact]
    public void ASeasonThatEndsAgainAfterTheClockWasSetBackLowersNobodyAgain()
    {
        using var world = new World();
        var (player, today) = (world.Login(), world.Now);
        player.WinUntil(1110);
        world.Now = today.AddMonths(1);
        Assert.Equal(1055, player.Status().Int("credit"));
        world.Now = today;
        // The season runs a second time, and the player climbs from 1055 once more.
        int credit = player.WinUntil(1060);

        world.Now = today.AddMonths(1);
        // The same season ends again and leaves the credit alone; only the end of the next one, a
        // month later, lowers it to 1025.
        Assert.Equal(credit, player.Status().Int("credit"));

        world.Now = today.AddMonths(2);
        Assert.Equal(1025, player.Status().Int("credit"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASeasonThatAClockAheadEndedTooEarlyPaysForItsRealEndAndOnlyOnce(bool claimedEarly)
    {
        using var world = new World();
        var (player, today) = (world.Login(), world.Now);
        int early = player.WinUntil(1001);
        world.Now = today.AddMonths(1);
        Assert.True(player.Status().Bool("season_reward"));
        if (claimedEarly) Assert.Equal(1, Claim());

        world.Now = today;
        int credit = player.WinUntil(1110);
        // Back before the end, the award is out of reach again, whether or not it was claimed
        // during the visit ahead.
        Assert.Equal((false, -2), (player.Status().Bool("season_reward"), Claim()));

        world.Now = today.AddMonths(1);
        // An award already claimed keeps the credit it was paid for; an unclaimed one takes the
        // credit of the real end.
        Assert.Equal(claimedEarly ? early : credit, Assert.Single(player.Get("pvp/award").List("award_list")).Int("credit"));
        // In both cases exactly one claim succeeds over the whole test, either the early one or
        // the first of these two.
        Assert.Equal([claimedEarly ? -2 : 1, -2], [Claim(), Claim()]);

        int Claim() => player.Result("pvp/claim", new { season = 15 });
    }

    /// <summary>
    /// The server sends the power as text, so it has to be parsed before it can be compared.
    /// </summary>
    static int Power(JsonNode line) => int.Parse(line.Text("Spowerdefence"));

    /// <summary>
    /// Both ends are included: a start of 1 asks for places 1 to 100, and 101 for the next hundred.
    /// </summary>
    static JsonNode[] Board(Player player, int start) => player.Get("pvp/top", new { start, end = start + 99 }).List("rankers");
}
