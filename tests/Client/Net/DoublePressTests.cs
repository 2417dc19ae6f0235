namespace Client.Tests;

/// <summary>Every key that spends or pays is pressed twice, and the answer to the first press comes at once or after the second.</summary>
public sealed class DoublePressTests
{
    const float Between = 0.15f;
    /// <summary>Once it is saved, the next press is another blow.</summary>
    const string Drummed = "a level of a piece";

    public static TheoryData<string, float> Presses
    {
        get
        {
            TheoryData<string, float> presses = [];
            foreach (var deed in Deeds.All)
            {
                presses.Add(deed.Name, 0.25f);
                if (deed.Name != Drummed) presses.Add(deed.Name, 0);
            }
            return presses;
        }
    }

    [Theory]
    [MemberData(nameof(Presses))]
    public void ItActsOnce(string name, float answer)
    {
        using var game = Deeds.Player();
        var deed = Deeds.All.Single(deed => deed.Name == name);
        EventModule.Instance.InOneUpload(deed.Given);
        game.Settle();
        var key = deed.Find(game)!;
        game.Settle();
        var before = Balance.Now;
        game.Server.Delay = answer;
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
