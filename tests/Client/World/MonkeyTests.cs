using System.Numerics;

namespace Client.Tests;

/// <summary>Whatever is done at home, nothing throws, no gold is lost and the way back stays open.</summary>
public sealed class MonkeyTests : IDisposable
{
    readonly List<string> errors = [];
    readonly Dictionary<int, BigInteger> worthOfLevel = [];

    public MonkeyTests() => Log.Written += Note;

    public void Dispose() => Log.Written -= Note;

    [Theory]
    [InlineData(1, "veteran")]
    [InlineData(2, "new")]
    [InlineData(49, "veteran")]
    [InlineData(162, "new")]
    public void AnEveningWithoutAPlanDoesNoHarm(int seed, string player)
    {
        using var monkey = new Monkey(seed, player);
        BigInteger gold = 0;

        for (int step = 1; step <= 300; step++)
        {
            string move = $"move {step}, {monkey.Move()}";
            if (step % 50 == 0) AssertAtHome(monkey);

            Assert.True(errors.Count == 0, $"After {move}: {string.Join('\n', errors)}");
            if (!MachineModule.Running) continue;
            Assert.True(Wealth() >= gold, $"After {move} the gold fell from {gold} to {Wealth()}.");
            gold = Wealth();
        }

        var before = Owned();
        monkey.Reopen();
        Assert.Equal(before, Owned());
        Assert.InRange(Wealth(), gold, gold + MachineModule.Instance.CalculateGroundGoldByHours(1));

        static string Owned() =>
            $"{DataModule.Name} {DataModule.IconPath} {DataModule.AdNum} {DataModule.GetItem(2101)} {string.Join('/', DataModule.GetTeamList())}";
    }

    /// <summary>Nothing at home costs gold but the heroes' levels, and what those took can be had back.</summary>
    BigInteger Wealth() => DataModule.GetHeroDataDic().Values.Aggregate(DataModule.Gold, (sum, hero) => sum + Worth(hero.level));

    BigInteger Worth(int level) =>
        worthOfLevel.TryGetValue(level, out var known) ? known : worthOfLevel[level] = HeroModule.Instance.ResetGetGold(level);

    /// <summary>The home page can be reached, and shows the document as it is.</summary>
    static void AssertAtHome(Monkey monkey)
    {
        monkey.GoHome();
        // An automatic battery may collect meanwhile.
        monkey.Game.RunUntil(() => ZovFrameManager.Instance!.TopBar!.coin.Sum.Value == UITools.ShowBigNumber(DataModule.Gold), 5);
        Assert.Equal(DataModule.Name, ZovFrameManager.Instance!.TopBar!.Name.Value);
        Assert.Equal(DataModule.GetTeamHeroes().Select(hero => Path.GetFileName(CreatureData.Get(hero.c).PrefabPath)),
            GameController.Instance.FakeCreatueList.OfType<Node>().Select(figure => figure.Name));
    }

    /// <summary>An upload that the monkey spoiled is rightly logged as failed, and so is a login that needed it.</summary>
    void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Error && !line.StartsWith("Request ") && line != "write_server") errors.Add(line);
    }
}
