namespace Client.Tests;

/// <summary>Whatever is tapped, nothing throws, nothing is lost or doubled, and the way home stays open.</summary>
public sealed class MonkeyTests
{
    [Theory]
    [InlineData(1, "veteran")]
    [InlineData(2, "new")]
    [InlineData(49, "veteran")]
    [InlineData(162, "new")]
    public void AnEveningWithoutAPlanDoesNoHarm(int seed, string player)
    {
        using var monkey = new Monkey(seed, player);

        while (monkey.Taps < 400) monkey.Move();
        monkey.GoHome();
        var before = Owned();
        var gold = DataModule.Gold;
        monkey.Reopen();

        Assert.Equal(before, Owned());
        Assert.InRange(DataModule.Gold, gold, gold + MachineModule.Instance.CalculateGroundGoldByHours(1));

        static string Owned() =>
            $"{DataModule.Name} {DataModule.IconPath} {DataModule.AdNum} {DataModule.GetItem(2101)} {string.Join('/', DataModule.GetTeamList())}";
    }
}
