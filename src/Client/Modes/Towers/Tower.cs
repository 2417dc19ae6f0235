using static ZovGame.ConfigInGame;
using static ZovGame.GameController;

namespace ZovGame;

/// <summary>One of the four towers, and all that tells it from the others.</summary>
public sealed class Tower
{
    public static readonly Tower
        Dust = new()
        {
            Attribute = TowerAttribute.none,
            Type = TaskType.Task_Dust,
            Board = "Normal",
            Title = "Tower001",
            Look = "tower_dust",
            TeamKey = DataModule.Key_Team,
            Floor = FloorOf<DustFightData>,
            NextFight = FightBuild.DustTask,
        },
        Fire = new()
        {
            Attribute = TowerAttribute.fire,
            Type = TaskType.Fire_Dust,
            Element = CreatureElement.fire,
            Board = "Fire",
            Title = "Tower002",
            Look = "tower_fire",
            TeamKey = DataModule.Key_FireTeam,
            Floor = FloorOf<DustFightData1>,
            NextFight = FightBuild.DustFireTask,
        },
        Wind = new()
        {
            Attribute = TowerAttribute.wind,
            Type = TaskType.Wind_Dust,
            Element = CreatureElement.wind,
            Board = "Wind",
            Title = "Tower003",
            Look = "tower_wind",
            TeamKey = DataModule.Key_WindTeam,
            Floor = FloorOf<DustFightData2>,
            NextFight = FightBuild.DustWindTask,
        },
        Water = new()
        {
            Attribute = TowerAttribute.water,
            Type = TaskType.Water_Dust,
            Element = CreatureElement.water,
            Board = "Water",
            Title = "Tower004",
            Look = "tower_water",
            TeamKey = DataModule.Key_WaterTeam,
            Floor = FloorOf<DustFightData3>,
            NextFight = FightBuild.DustWaterTask,
        };

    /// <summary>
    /// One more also needs its tabs in <see cref="DustTaskUI"/> and <see cref="RankWindow"/>, its name in <see cref="StringConfig.TOWER_NAMES"/>
    /// and in the server's Towers. The baker draws it in ExploreShelf, checks its floors in StageRules and GrowthRules, and counts the towers
    /// in StoreRules. Two texts say how many there are.
    /// </summary>
    public static readonly Tower[] All = [Dust, Fire, Wind, Water];

    const int FloorsAhead = 2, FloorsShown = 10;

    static readonly Dictionary<TaskType, Tower> byType = All.ToDictionary(tower => tower.Type);

    public required TowerAttribute Attribute { get; init; }
    public required TaskType Type { get; init; }
    /// <summary>Of the heroes whom it admits; null for all.</summary>
    public CreatureElement? Element { get; init; }
    /// <summary>Its name on the server.</summary>
    public required string Board { get; init; }
    public required string Title { get; init; }
    /// <summary>The name of its masonry.</summary>
    public required string Look { get; init; }
    /// <summary>Where the document keeps the team that climbs it.</summary>
    public required string TeamKey { get; init; }
    /// <summary>The enemies' group and the reward of a floor.</summary>
    public required Func<int, (int Enemies, int Drop)> Floor { get; init; }
    /// <summary>Null at the top.</summary>
    public required Func<FightStruct?> NextFight { get; init; }

    public static int AllLevels => All.Sum(tower => tower.Level);
    public static int FloorsLeft => All.Length * DustFightData.GetNum() - AllLevels;

    public string Sign => Element == null ? Look : $"element_{Element}";
    /// <summary>Its name in reports.</summary>
    public string Name => StringConfig.TOWER_NAMES[(int)Attribute];
    public List<int> Team => this == Dust ? DataModule.GetTeamList() : DataModule.GetTowerTeamList(Attribute);

    /// <summary>The highest floor that is won, as the server last told.</summary>
    public int Level => DataModule.GetSpTaskLv(Type);

    /// <summary>
    /// False from the payment of a floor until <see cref="Level"/> has caught up: a fight would be for the same floor again.
    /// </summary>
    public bool Settled => Level >= DataModule.GetPaidFloor(Type);

    /// <summary>Those around the player's level, the highest first.</summary>
    public IEnumerable<int> FloorsInView
    {
        get
        {
            int top = Math.Min(Level + FloorsAhead, DustFightData.GetNum());
            return Enumerable.Range(0, Math.Min(top, FloorsShown)).Select(down => top - down);
        }
    }

    public static Tower Of(TowerAttribute attribute) => All.First(tower => tower.Attribute == attribute);

    /// <summary>Null for the kinds of fight that are in no tower.</summary>
    public static Tower? Of(TaskType type) => byType.GetValueOrDefault(type);

    public bool Admits(RealHeroData hero) => Element is not { } element || hero.ele() == (int)element;

    static (int, int) FloorOf<TRow>(int floor) where TRow : TowerFloor<TRow>
    {
        var row = TowerFloor<TRow>.Get(floor);
        return (row.EnimyDGroupTag, row.BreakDropID);
    }
}
