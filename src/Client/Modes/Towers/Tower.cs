using static ZovGame.ConfigInGame;
using static ZovGame.GameController;

namespace ZovGame;

/// <summary>One of the four towers.</summary>
/// <param name="Look">The name of its masonry.</param>
/// <param name="Floor">The enemies' group and the reward of a floor.</param>
public sealed record Tower(TowerAttribute Attribute, TaskType Type, string Title, string Look, Func<int, (int Enemies, int Drop)> Floor)
{
    public static readonly Tower
        Dust = new(TowerAttribute.none, TaskType.Task_Dust, "Tower001", "tower_dust", FloorOf<DustFightData>),
        Fire = new(TowerAttribute.fire, TaskType.Fire_Dust, "Tower002", "tower_fire", FloorOf<DustFightData1>),
        Wind = new(TowerAttribute.wind, TaskType.Wind_Dust, "Tower003", "tower_wind", FloorOf<DustFightData2>),
        Water = new(TowerAttribute.water, TaskType.Water_Dust, "Tower004", "tower_water", FloorOf<DustFightData3>);

    public static readonly Tower[] All = [Dust, Fire, Wind, Water];

    const int FloorsAhead = 2, FloorsShown = 10;

    public static int AllLevels => All.Sum(tower => tower.Level);

    public string Sign => Attribute == TowerAttribute.none ? Look : $"element_{Attribute}";

    /// <summary>The plain tower is climbed by the main team.</summary>
    public List<int> Team => Attribute == TowerAttribute.none ? DataModule.GetTeamList() : DataModule.GetTowerTeamList(Attribute);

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

    public static Tower Of(TaskType type) => All.First(tower => tower.Type == type);

    static (int, int) FloorOf<TRow>(int floor) where TRow : TowerFloor<TRow>
    {
        var row = TowerFloor<TRow>.Get(floor);
        return (row.EnimyDGroupTag, row.BreakDropID);
    }
}
