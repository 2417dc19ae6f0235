/*
 * Checks rules around a fight without playing one: how enemies and heroes are turned into a
 * fight's build lists, how statistics are gathered from notices, and how the countdown and the
 * damage tiers count. The build tests plant table rows and enemy groups first and then call
 * FightBuild, while the others feed small objects or broadcasts directly. Each test gets its own
 * started game, which Dispose ends.
 */
using static ZovGame.ConfigInGame;

namespace Client.Tests;

public sealed class FightRuleTests : IDisposable
{
    const int Monster = 6301, Other = 6302;

    readonly Game game = Game.Start();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The expected values fit an index of level modulo the length up to the last non-zero group.
    /// For level 4, 7 8 9 has length 3 and 4 mod 3 = 1 gives 8; with the 9 in fifth place the
    /// length is 5 and 4 mod 5 = 4 gives 9.
    /// </summary>
    [Theory]
    [InlineData(new[] { 7, 8, 9, 0, 0 }, 8)]
    [InlineData(new[] { 7, 8, 0, 0, 9 }, 9)]
    [InlineData(new[] { 0, 0 }, null)]
    public void GroupsOfAListTakeTurnsByTheLevel(int[] groups, int? level)
    {
        int list = EnimyDGroupData.GetKeys()[0];
        Planted.Row(EnimyDGroupData.Get(list), row => row.Groups = [.. groups.Select(group => new Xint(group))]);
        Planted.Row(FloorFightData.Get(4), row =>
        {
            row.EnimyDGroupTag = list;
            row.EnimyLevelAdd = 0;
        });
        // Each group's monster has the group's number as its level, so the level in the build
        // tells which group was taken.
        foreach (int group in (int[])[7, 8, 9])
            EnimyModule.Instance.game_enimies[group] = [[new(Monster, lv: group, star: 0, num: 1, birthIndex: 0)]];

        Assert.Equal(level, FightBuild.DownFloor(4).enimybuildlist.SingleOrDefault()?[0].lv);
    }

    /// <summary>
    /// The monster starts at level 5 with 2 stars. Gold adds the row's 40 and 4, giving 45 and 6,
    /// while the others end at 6 or 15 with 3 stars whatever the row says.
    /// </summary>
    [Theory]
    [InlineData(TaskType.Task_Coin, 45, 6, FrameEnum.SpTaskDragon)]
    [InlineData(TaskType.Task_Diamond, 6, 3, FrameEnum.SpTaskTower)]
    [InlineData(TaskType.Task_Egg, 15, 3, FrameEnum.SpTaskTree)]
    public void OnlyTheGoldChallengeTakesItsRowsBonus(TaskType mode, int level, int star, FrameEnum back)
    {
        const int group = 99_001;
        EnimyModule.Instance.game_enimies[group] = [[new(Other, 0, 0, num: 0, 0), new(Monster, lv: 5, star: 2, num: 2, birthIndex: 4)],
            [new(Other, 0, 0, 1, 0)]];
        var stage = SpTaskFightData.All.First();
        Planted.Row(stage, row =>
        {
            row.EnimyDGroupTag = group;
            row.EnimyLevelAdd = 40;
            row.EnimyStarAdd = 4;
        });

        var fight = mode switch
        {
            TaskType.Task_Coin => FightBuild.Sptask(stage.Index, 3, 4, mode, isBoss: true),
            TaskType.Task_Diamond => FightBuild.SpTowerTask(group, stage, 3, 4, mode),
            _ => FightBuild.SptaskTree(group, stage, 3, 4, mode),
        };

        // The entry with num 0 adds nobody to the first wave, and num 2 adds the same monster
        // twice at position 4.
        Assert.Equal([(level, star, 4), (level, star, 4)], fight.enimybuildlist[0].Select(enemy => (enemy.lv, enemy.star, enemy.posID)));
        Assert.Equal([Monster, Other], fight.GetSingleEnimy());
        Assert.Equal([back, 3], fight.Back2Framedatas);
    }

    [Fact]
    public void AnEmptySlotKeepsItsPlaceInTheBuildsAndInTheirText()
    {
        Some.Team(Some.Hero(6001, level: 9), null, Some.Hero(6002, star: 3));

        var builds = FightBuild.SetHeroBuildList(DataModule.GetTeamList());

        // A null hero prints as two spaces, so the text shows both that a slot is empty and where
        // it is.
        Assert.Equal(["6001 9 1", "  ", "6002 1 3", "  "], builds.Select(hero => $"{hero?.creatureid} {hero?.lv} {hero?.star}"));
        Assert.Equal([6001, null, 6002, null], FightBuild.GetHeroByJson(FightBuild.GetHeroJson()).Select(hero => hero?.c));
    }

    [Fact]
    public void StatisticsCreditEachHeroWaveByWave()
    {
        var count = BattleCountModule.Instance;
        BaseInfo knight = new() { creatureID = 1, Lv = 40, star = 5 };
        BaseInfo cleric = new() { creatureID = 2 };
        BaseInfo monster = new() { ctype = CreatureType.enimy };
        // Two wave ends make three waves. Both are announced before any hurt, so hurts must be
        // sorted by their time: the one at exactly 12.5 belongs to the second wave.
        NoticeTool.Broadcast(NoticeEnum.GROUPFINISH, 12.5f);
        NoticeTool.Broadcast(NoticeEnum.GROUPFINISH, 30f);

        HurtData[] changes =
        [
            new() { from = knight, to = monster, damage = 100, curDamage = 160, time = 5 },
            new() { from = monster, to = knight, damage = 30, time = 12.5f },
            new() { from = cleric, to = knight, damage = -50, time = 31 },
            new() { to = monster, damage = 999, time = 31 },
        ];
        foreach (var change in changes) NoticeTool.Broadcast(NoticeEnum.HURT, change);

        var heroes = count.AllPartnerData();
        Assert.Equal(["1_40_5", "2_0_0"], heroes.Keys);
        var first = heroes["1_40_5"];
        // Healing is negative damage and is credited to the healer, so the knight's heal stays 0.
        // The hurt without a from is credited to nobody.
        Assert.Equal([[100, 0, 0], [0, 30, 0], [0, 0, 0], [160, 0, 0]],
            (List<float>[])[first.causedamage, first.getdamage, first.heal, first.causeBossdamage]);
        Assert.Equal([100, 30, 50], count.EachMax(heroes));
    }

    [Fact]
    public void TheClockShowsZeroForASecondAndEndsOnce()
    {
        var clock = new CountDown(2);

        // The query is lazy, so the clock ticks only while it is enumerated, and a second pass
        // would tick the same clock further.
        var ticks = Enumerable.Range(0, 4).Select(_ => (clock.Tick(), clock.Elapsed));

        Assert.Equal([(false, 1), (false, 2), (true, 2), (false, 2)], ticks);
    }

    [Fact]
    public void AHitPassesOneTierAtMostAndNeverTheLast()
    {
        var tiers = new DamageTiers([.. ((int[])[100, 50, 10]).Select(damage => new DamageTiers.Tier(damage, [], [], []))]);

        // The 5000 passes the tier of 100 and its surplus is lost, or the following 49 would pass
        // the tier of 50. ToList plays all hits before Shown and Share are read.
        var passed = ((float[])[99.5f, 5000, 49, 1, 5000]).Select(hit => tiers.Add(hit)?.DamageValue).ToList();

        Assert.Equal([null, 100, null, 50, null], passed);
        Assert.Equal((10, 1), (tiers.Shown, tiers.Share));
    }

    [Fact]
    public void ARewardIsPickedAsOftenAsItWeighs()
    {
        var tier = new DamageTiers.Tier(1, [1, 2, 3], [10, 20, 30], [3f, 0f, 1f]);
        var random = new FightRandom(1);

        var picks = Enumerable.Range(0, 1000).Select(_ => tier.Pick(random)).CountBy(pick => pick).ToDictionary();

        // A weight of 3 out of 4 makes about 750 of 1000 picks. The item with weight 0 must not
        // turn up, so the other two make up the full 1000.
        Assert.InRange(picks[(1, 10)], 700, 800);
        Assert.Equal(1000, picks[(1, 10)] + picks[(3, 30)]);
    }
}
