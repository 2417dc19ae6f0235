/*
 * Plays the game at length instead of checking single steps: the first fight under a dozen seeds,
 * and a simulated player's first day. The day runs once through Career, which keeps the errors,
 * the bouts and the state at given times for the checks afterwards.
 */
using static ZovGame.ConfigInGame;
using static ZovGame.ConfigInGame.TaskType;

namespace Client.Tests;

public sealed class CareerTests
{
    [Fact]
    public void TheVeryFirstFightIsWonEvenWithoutASpecial()
    {
        using var game = Game.Start();
        LogicModule.Instance.Active(GuideStep.Skipped);

        // Several seeds keep one lucky fight from hiding a loss. Each fight is abandoned before
        // the next starts.
        foreach (int seed in Enumerable.Range(1, 12))
        {
            var room = game.StartFight(seed: seed);
            game.RunUntil(() => BattlefieldModule.Instance.Decided, limit: 60);
            Assert.True(room.isFinash, $"Lost with seed {seed}.");
            game.Abandon();
        }
    }

    [Fact]
    public void ADiligentPlayersFirstDayLeadsThroughEveryModeAtThePlannedPace()
    {
        using var career = new Career(seed: 1);

        career.PlayUntil(TimeSpan.FromDays(1));

        Assert.Empty(career.Errors);
        // Wider than the benchmark's limits: any change to the game deals this one player other cards.
        Assert.InRange(career.At(TimeSpan.FromHours(1)).Level, 25, 45);
        var evening = career.At(TimeSpan.FromDays(1));
        Assert.InRange(evening.Level, 45, 75);
        // The property pattern also fails when the record is null.
        Assert.True(evening is { HeroesDrawn: > 10, Floors: > 0 }, $"{evening}");
        // Superset takes the required set first, so further kinds of bout may be won, but each of
        // these needs at least one victory.
        Assert.Superset(new HashSet<TaskType> { Task_Main, Task_Coin, Task_Diamond, Task_Egg, Task_Dust, Arena },
            career.Bouts.Where(bout => bout.Won).Select(bout => bout.Type).ToHashSet());
    }
}
