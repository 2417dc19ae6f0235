namespace ZovGame;

/// <summary>
/// What a task of the day and its twin of the week count. The value is the key of the daily one's row.
/// The deed is counted where it is done, with GameController.CountDeed; its sign and the way to it stand in TaskDeeds.
/// All places are taken, and saved games know tasks by their rows: a new kind takes the place of an old one.
/// </summary>
public enum TaskKind
{
    MainLevel = 1, EggChallenge, BossChallenge, LadderChallenge, TowerFloor,
    Errand, HeroDraw, LevelUp, StarUp, NewGear,
    GearUpgrade, Heating, Harvest, Box, Play,
}

/// <summary>What an achievement counts or measures; the value is the key of its row.</summary>
public enum AchievementKind { MainLevels = 1, SideDeeds, Heroes, NewGear, HighestHero, TreeLevel, TowerFloors }
