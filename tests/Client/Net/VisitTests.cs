/*
 * Moves one game between two servers and checks that each world keeps its own purse, unsent
 * changes and opening, while language and sound are shared. Visit replaces the game field by the
 * game in the other world, so Purse and ShowsOpening must be read after it. LeaveUnsent prepares a
 * trade that the own server has not received.
 */
namespace Client.Tests;

/// <summary>One computer in two worlds: the player's own and a friend's.</summary>
public sealed class VisitTests : IDisposable
{
    readonly TestServer own = new(), friends = new();
    Game game;

    public VisitTests()
    {
        game = Game.Start(own);
        // Without this the guide would still be at its beginning at home, and coming back could
        // show the opening again.
        LogicModule.Instance.Active(GuideStep.Skipped);
    }

    static (int Diamonds, int Dust) Purse => (DataModule.Diamond, DataModule.Dust);

    static bool ShowsOpening => GameController.Instance.TimelineObj.Exists();

    public void Dispose()
    {
        // The game goes before the two servers that it may still be talking to.
        game.Dispose();
        own.Dispose();
        friends.Dispose();
    }

    [Fact]
    public void AVisitBeginsAnewAndLeavesWhatWasUnsentAtHome()
    {
        LeaveUnsent();

        Visit(friends);
        Assert.Equal(((0, 0), true), (Purse, ShowsOpening));
        // Ends the guide in the friend's world, which is why the second visit there shows no
        // opening.
        LogicModule.Instance.Active(GuideStep.Skipped);

        Visit(own);
        Assert.Equal(((60, 4), false), (Purse, ShowsOpening));
        Visit(friends);
        Assert.Equal(((0, 0), false), (Purse, ShowsOpening));
    }

    [Fact]
    public void LanguageAndSoundComeAlong()
    {
        AudioModule.Instance.Music = false;
        LocalModule.Choose(Languages.German);
        // The choice of a language makes the game start again, so the visit has to wait for its
        // arrival.
        game.ArriveAgain();

        Visit(friends);

        Assert.Equal((Languages.German, false), (LocalModule.Instance.Spoken, AudioModule.Instance.Music));
    }

    /// <summary>The preferences are as an earlier build left them: one set for all worlds.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void WhoPlayedBeforeWorldsWereToldApartSeesNoOpeningAgainAndLosesNothing(bool firstToFriends, bool knownThere)
    {
        if (knownThere)
        {
            Visit(friends);
            Visit(own);
        }
        LeaveUnsent();
        var preferences = game.Stage.Preferences;
        // Deletes the note of the current world and the keys that belong to a single one. ToList
        // copies the names first, because the set changes while the loop runs.
        foreach (string key in preferences.Keys.Where(key => key == "World" || key.Contains('/')).ToList()) preferences.Delete(key);

        if (firstToFriends)
        {
            Visit(friends);
            // If the friend's server has met the player before, there is no opening, although the
            // local notes of that visit are gone.
            Assert.Equal(((0, 0), !knownThere), (Purse, ShowsOpening));
        }
        Visit(own);

        Assert.Equal(((60, 4), false), (Purse, ShowsOpening));
    }

    /// <summary>The server has 100 diamonds and no dust; a trade since has not reached it.</summary>
    void LeaveUnsent()
    {
        EventModule.Instance.InOneUpload(() => DataModule.Diamond = 100);
        // The 100 has to reach the server before it stops, or there would be two unsent changes
        // instead of one.
        game.Settle();
        own.Stop();
        EventModule.Instance.InOneUpload(() => (DataModule.Diamond, DataModule.Dust) = (60, 4));
    }

    void Visit(TestServer world)
    {
        // LeaveUnsent has stopped this server; it must run again before the game can come home.
        own.Start();
        game = game.Visit(world);
        game.Run(1.1f);
    }
}
