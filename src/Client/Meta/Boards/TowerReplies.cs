namespace ZovGame;

/// <summary>A player on a tower's board.</summary>
public sealed class Ranked_info
{
    public int result, rank, score;
    public string? SplayerName, SiconPath, message;
    /// <summary>By team slot; an id of 0 or less is an empty one.</summary>
    public List<int>? hero_id, hero_lv;
}

public sealed class tower_topRes
{
    public int result;
    public string? message;
    public List<Ranked_info>? ranked_users;
}

public sealed class Tower_rank_getRes
{
    public int result, rank;
    public string? message;
}
