namespace Support;

/// <summary>Sample players for tests and pictures: "new" as the real game starts, "veteran" weeks into it, "level80" a new band far down the road.</summary>
public static class Players
{
    /// <summary>
    /// Called between the login and the building of the world. Any other name stays a new player, for screens that give it their own meaning.
    /// </summary>
    public static void Become(string name)
    {
        if (name == "veteran") Veteran();
        else if (name.StartsWith("level")) Traveller(int.Parse(name["level".Length..]));
    }

    static void Traveller(int level)
    {
        HeadStart.Grant();
        Some.Change(() => DataModule.MainLv = level);
    }

    static void Veteran()
    {
        Traveller(126);
        var band = CreatureData.All.Where(row => row.isHero).OrderByDescending(row => (int)row.Rare).Take(24)
            .Select((row, rank) => Some.Hero(row.ID, level: Math.Max(118 - rank * 6, 1), star: Math.Min(rank < 2 ? 7 : 5, row.MaxStar))).ToArray();
        Some.Team(band[..4]);
        Some.Change(() =>
        {
            DataModule.Gold = 48_250_000_000;
            DataModule.Diamond = 14_900;
            DataModule.Dust = 86_400;
            DataModule.Battery = 12;
            CoreDataModule.Instance.Set(DataModule.Key_Name, "Wilhelmina");
        });
    }
}
