namespace ZovGame;

/// <summary>Something that the server has given, and keeps until the document holds its number.</summary>
/// <param name="Time">The Unix second at which it was given; after a crash that may be days ago.</param>
/// <param name="Goods">The members of the reply that gave it.</param>
public sealed record Grant(int Number, string Kind, long Time, Json Goods)
{
    /// <summary>The diamonds that the server took for it.</summary>
    public int Price => Goods["diamond_usage"]?.Int ?? 0;

    /// <summary>What a reply lists as owed, oldest first.</summary>
    public static List<Grant> OwedIn(Json reply) => reply["grants"]?.Items.ConvertAll(entry => Read(entry!)) ?? [];

    static Grant Read(Json entry) => new(entry["number"]!.Int, entry["kind"]!.Text, entry["time"]!.Long, entry["goods"]!);

    /// <summary>Writes goods and counters into the document. It also runs after a login, when no window waits for it.</summary>
    public Haul Take() => Kind switch
    {
        "draw" => DrawGrant.Take(this),
        "mail" => new(MailModule.Instance.ReadMails(Goods["letters"]!.To<List<Mail>>())),
        "rankup" => ArenaReward("RankRewards", "RankRewardsNum"),
        "season" => ArenaReward("SeasonRewards", "SeasonRewardsNum"),
        _ => throw new InvalidDataException($"The server has given something of the unknown kind \"{Kind}\"."),
    };

    public List<int> Numbers(string member) => Goods[member]!.To<List<int>>();

    Haul ArenaReward(string ids, string amounts) =>
        new(ItemModule.Give([.. Numbers(ids).Zip(Numbers(amounts), (id, amount) => new ItemObj(id, amount))]));
}

/// <summary>What a grant has brought, for the window that shows it.</summary>
public sealed record Haul(List<ItemObj> Stacks)
{
    /// <summary>The creatures of a draw that the player never had before.</summary>
    public List<int> NewHeroes { get; init; } = [];
}
