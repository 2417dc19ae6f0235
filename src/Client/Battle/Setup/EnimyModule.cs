namespace ZovGame;

/// <summary>One entry of a wave's recipe. Level and star come on top of the fight's own.</summary>
public record struct EnimyStruct(int creatureID, int lv, int star, int num, int birthIndex)
{
    public EnimyStruct(ZZZ_EnimyData row) : this(row.CreatureID, row.AddLv, row.AddStar, row.Num, row.birthIndex) { }

    public EnimyStruct(EnimyStruct other) : this(other.creatureID, other.lv, other.star, other.num, other.birthIndex) { }
}

/// <summary>The recipes of all enemy groups, wave by wave.</summary>
public sealed class EnimyModule : Module<EnimyModule>
{
    public readonly Dictionary<int, List<List<EnimyStruct>>> game_enimies = [];

    public override void Init()
    {
        foreach (var group in ZZZ_EnimyData.All.GroupBy(row => (int)row.roomTag))
            game_enimies[group.Key] = [.. group.GroupBy(row => (int)row.indexTag, row => new EnimyStruct(row)).Select(wave => wave.ToList())];
    }

    /// <summary>A copy that the caller may change; null for a group without a recipe.</summary>
    public List<List<EnimyStruct>>? GetEnimies(int roomTag)
    {
        if (game_enimies.TryGetValue(roomTag, out var waves)) return waves.ConvertAll(wave => wave.ToList());
        Log.Error("Error GetEnimies roomTag:" + roomTag);
        return null;
    }
}
