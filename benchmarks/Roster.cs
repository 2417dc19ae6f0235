namespace Benchmarks;

/// <summary>The hero list of a full roster, and a key that is held on its best hero.</summary>
public static class Roster
{
    const int Times = 7, OpeningFrames = 30, Flight = 40;
    const double Budget = 16.6;

    [Bench("roster")]
    public static IEnumerable<Reading> Full()
    {
        using var game = Game.Home("veteran");
        var kinds = CreatureData.All.Where(row => row.isHero).ToArray();
        for (int i = DataModule.HeroCount; i < Parameters.RosterSize; i++) Some.Hero(kinds[i % kinds.Length].ID, level: i % 100 + 1, star: i % 6 + 1);
        using var driver = new Driver(game);

        yield return driver.Time($"a list of {DataModule.HeroCount} heroes opens", Slowest(OpenList, before: GoHome), Budget);
        var list = ((HeroListUI)ZovFrameManager.Instance!.FFrame!).loopRect;
        var flying = driver.Measure(with: () =>
        {
            list.Offset = (list.Offset + Flight) % list.Range;
            game.Frame();
        });
        yield return driver.Time("a whole frame while it flies", flying.Milliseconds, Budget);

        int id = HeroModule.Instance.HeroIds[0];
        yield return driver.Time("a hero's window opens", Slowest(() => HeroDetailFrame.Show(id, "H"), before: GoHome), Budget);
        yield return driver.Time("a level is saved", Slowest(() => HeroActions.LevelUp(id, 1), before: () => { }), Budget);

        double Slowest(Action deed, Action before) => Enumerable.Range(0, Times).Select(_ =>
        {
            before();
            game.Run(1);
            return Enumerable.Range(0, OpeningFrames).Max(frame => driver.Once(frame == 0 ? deed : () => { }));
        }).Order().ElementAt(Times / 2);

        static void GoHome() => ZovFrame.TurnFrame(FrameEnum.HomeUI);
        static void OpenList() => ZovFrame.ShowFrame(FrameEnum.HeroListUI);
    }
}
