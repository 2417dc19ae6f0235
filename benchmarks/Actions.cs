namespace Benchmarks;

/// <summary>What the player's document costs, for a beginner and for a full roster.</summary>
static class Actions
{
    [Bench("actions")]
    public static IEnumerable<Reading> Measure() => [.. WithHeroes(10), .. WithHeroes(300)];

    static List<Reading> WithHeroes(int count)
    {
        using var game = Game.Start();
        for (int i = 1; i < count; i++) Some.Hero(6001 + i % 36, level: 1 + i % 20);
        EventModule.Instance.Handlers[EventEnum.HERO_LEVELUP] = SaveHero;
        return
        [
            new($"action to notice, server included, {count} heroes", Reading.Measure(Act).Milliseconds, "ms", Budget: 5),
            new($"digest, {count} heroes", Reading.Measure(() => CoreDataModule.Instance.GenerateMd5()).Milliseconds, "ms"),
            new($"total power, {count} heroes", Reading.Measure(() => HeroModule.Instance.GetAllHerosTotalPower()).Milliseconds, "ms"),
            new($"roster order, {count} heroes", Reading.Measure(() => DataModule.GetHeroDataDicOrder1()).Milliseconds, "ms"),
        ];

        void Act()
        {
            EventModule.Instance.HandleEvent(EventEnum.HERO_LEVELUP);
            game.Settle();
        }
    }

    static int SaveHero(object[] objs)
    {
        DataModule.Gold++;
        DataModule.SetHeroData(1, DataModule.GetHeroData(1)!);
        EventModule.Instance.SyncData();
        return 0;
    }
}
