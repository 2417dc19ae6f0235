namespace Client.Tests;

/// <summary>Every key that spends or pays is pressed twice, and the answer to the first press comes after the second.</summary>
public sealed class DoublePressTests
{
    const float Between = 0.15f, Answer = 0.25f;

    public static TheoryData<string> Names => [.. Deeds.All.Select(deed => deed.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void ItActsOnce(string name)
    {
        using var game = Deeds.Player();
        var deed = Deeds.All.Single(deed => deed.Name == name);
        EventModule.Instance.InOneUpload(deed.Given);
        game.Settle();
        var key = deed.Find(game)!;
        game.Settle();
        var before = Balance.Now;
        game.Server.Delay = Answer;
        var at = game.Middle(key.Node);

        game.Tap(key);
        game.Run(Between);
        game.Drag(at, default, Clock.Frame);
        game.Settle();
        game.Run(2);
        game.Settle();

        Assert.Equal($"{new Balance(deed.Changes)}", $"{Balance.Now - before}");
        Assert.Equal(deed.Says, game.Said.SingleOrDefault());
    }
}
