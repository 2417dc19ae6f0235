/*
 * Fills the roster to its limit, opens the line-up and measures it in three ways: frames while the
 * list scrolls, frames at rest, and one card that is given hero after hero. The roster must be
 * full before the window opens, and the cells complete before measuring starts.
 */
namespace Benchmarks;

/// <summary>The large hero cards in the biggest crowd that the game allows: the line-up of a full roster.</summary>
public static class LineUp
{
    [Bench("lineup")]
    public static IEnumerable<Reading> FullRoster()
    {
        using var game = Game.Home("veteran");
        var kinds = CreatureData.All.Where(row => row.isHero).ToArray();
        // Kinds repeat in turn, levels run from 1 to 100 and stars from 1 to 6: index 105 gets
        // level 6 and star 4.
        for (int i = DataModule.HeroCount; i < Parameters.RosterSize; i++) Some.Hero(kinds[i % kinds.Length].ID, level: i % 100 + 1, star: i % 6 + 1);
        var window = game.LineUp();
        game.Tap(window.OpenToggle);
        game.RunUntil(() => window.Cells.Count() == DataModule.HeroCount);
        using var driver = new Driver(game);

        var list = window.ItemParent.Parent!.Get<Scroll>()!;
        var scrolling = driver.Measure(with: () =>
        {
            // Wraps to the top: with a range of 1000, 980 is followed by 20.
            list.Offset = (list.Offset + 40) % list.Range;
            game.Frame();
        });
        yield return driver.Time("a whole frame while its list flies", scrolling.Milliseconds, 3);
        yield return new("a frame without drawing", Reading.Measure(game.Frame).Milliseconds, "ms", 1);

        var card = window.Cells.First().Node.Get<HeroItem>()!;
        RealHeroData[] heroes = [.. DataModule.GetHeroDataDic().Values];
        int next = 0;
        // The counter moves on with each call, so the card doesn't get the same hero twice
        // running.
        var filling = Reading.Measure(() => card.Init(heroes[next++ % heroes.Length], showFightStatus: false));
        yield return new("a card given another hero", filling.Milliseconds, "ms", 0.05);
    }
}
