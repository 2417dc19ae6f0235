/*
 * Two weekday challenges that differ from each other only in their table entry, prizes, look and
 * fight builder. The base page calls SetFsInfo once on opening, which loads the entry and builds
 * the fight from today's opponent, and later calls Enter, which hands both stored values to the
 * game controller.
 */
using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>The Endless Ladder: wave upon wave, of another troop each weekday.</summary>
[Template("Prefabs/ui/SpTaskTower")]
public sealed class SpTaskTower : ChallengePage
{
    const int Entry = 8001;

    protected override ChallengeMode Mode => ChallengeMode.Ladder;
    protected override IEnumerable<Xint> Prizes => HeroRewardData.All.SelectMany(tier => tier.PropID);

    protected override Node Tree() => Challenge(Wall.Blue, Lacquer.Of(0xEAF4FF, 0xA8C4EC, 0xFFFFFF), "Boss016", "ui_ladder_text");

    /// <summary>
    /// The entry comes first, since the stage, the page and the counter given to the builder are
    /// all read from it.
    /// </summary>
    protected override void SetFsInfo()
    {
        data = SpTaskItemData.Get(Entry);
        fs = FightBuild.SpTowerTask(GetBossID(), SpTaskFightData.Get(data.BattleID),
            data.Page, data.DayCountLimitIndex, TaskType.Task_Diamond);
    }

    protected override void Enter() => GameController.Instance.SpTowerPreBattleFrame(fs, data);
}

/// <summary>The Egg Thieves: another gang of monsters each weekday.</summary>
[Template("Prefabs/ui/SpTaskTree")]
public sealed class SpTaskTree : ChallengePage
{
    const int Entry = 7001;

    protected override ChallengeMode Mode => ChallengeMode.Eggs;
    /// <summary>
    /// Ids that several tiers share may repeat here; the base page collects them into a set.
    /// </summary>
    protected override IEnumerable<Xint> Prizes => MobsRewardData.All.SelectMany(tier => tier.PropID);

    protected override Node Tree() => Challenge(Wall.Mint, Lacquer.Leaf, "Boss017", "ui_eggs_text");

    protected override void SetFsInfo()
    {
        data = SpTaskItemData.Get(Entry);
        fs = FightBuild.SptaskTree(GetBossID(), SpTaskFightData.Get(data.BattleID), data.Page, data.DayCountLimitIndex, TaskType.Task_Egg);
    }

    protected override void Enter() => GameController.Instance.SpEggTreePreBattleFrame(fs, data);
}
