/*
 * Follows changes that an unreachable server has not taken through quitting, restarting and
 * changing players. They lie in the preferences under a key made of "Unsaved" and the player's
 * gid, and the next login either delivers them or drops them. Offline builds the usual starting
 * point, a purse of 60 and 4 against the server's 100 and 0, and Back starts the game again with
 * the server running. Purse and Entry read static modules, so they speak of the game and player
 * that are current.
 */
namespace Client.Tests;

/// <summary>What the server has not accepted waits on the device for the next login.</summary>
public sealed class UnsavedChangesTests
{
    static (int Diamonds, int Dust) Purse => (DataModule.Diamond, DataModule.Dust);

    [Fact]
    public void ChangesMadeWhileTheServerIsDownOutlastQuittingAndReachItOnce()
    {
        using var game = Offline();
        using var stillDown = game.Relaunch();
        stillDown.Run(15);
        using var back = Back(stillDown);
        Assert.Equal((60, 4), Purse);

        // Goes back to the values from before the outage. If the kept copy were still there, the
        // next start would bring back 60 and 4.
        Save(100, 0);
        back.Settle();
        using var again = back.Reopen();
        Assert.Equal((100, 0), Purse);
    }

    [Fact]
    public void TheyAreOnTheDiskWithinASecondForAGameThatIsKilled()
    {
        // Declared before the game and hence disposed after it, since the game keeps its
        // preferences in this folder.
        using var folder = new Folder();
        using var game = Game.Launch(preferences: new(folder.File("preferences.json"))).Arrive();
        string entry = Entry;
        game.Server.Stop();
        Save(60, 4);
        game.Run(1.1f);
        // A second Preferences object reads the file itself, so this sees what is on the disk and
        // not what the running game merely remembers.
        Assert.True(new Preferences(folder.File("preferences.json")).Has(entry));

        game.Server.Start();
        game.Answer();
        game.RunUntil(() => !ServerModule.Instance.Busy);
        Assert.False(new Preferences(folder.File("preferences.json")).Has(entry));
    }

    [Fact]
    public void ClosingTheWindowKeepsThemAtOnceAndAlsoWhatIsSavedOnTheWayOut()
    {
        using var game = Offline();

        game.Stage.Tell(AppChange.Quits);
        Assert.Contains("60", game.Stage.Preferences.GetText(Entry));
        // No game time passes after this, so a change made once closing has begun must be written
        // at once.
        Save(777, 0);
        Assert.Contains("777", game.Stage.Preferences.GetText(Entry));
    }

    [Fact]
    public void ClosingTheWindowDuringARestartStillWaitsForWhatThatHandsOver()
    {
        using var game = Game.Start();
        // The upload takes 3 seconds and the window closes 1 second after the restart, so the
        // answer is still out when LastUploads is looked at.
        game.Server.Delay = 3;
        Save(60, 4);

        RootModule.Restart();
        game.Run(1);
        game.Stage.Tell(AppChange.Quits);

        Assert.False(ServerModule.LastUploads.IsCompleted);
    }

    [Fact]
    public void AllOfThemGiveWayToWhatWasPlayedElsewhereSince()
    {
        using var game = Offline();
        using var elsewhere = game.Relaunch();
        // The key is written out, so it must fit the gid that the test server gives. NotEmpty
        // fails first if it does not.
        string entry = "Unsaved10001", kept = elsewhere.Stage.Preferences.GetText(entry);
        Assert.NotEmpty(kept);
        elsewhere.Stage.Preferences.Delete(entry);
        elsewhere.Server.Start();
        elsewhere.Arrive();
        Save(5, 0);
        elsewhere.Settle();

        using var home = elsewhere.Relaunch();
        // Puts the old copy back as if this were the first device, after the server has moved on
        // to 5 diamonds.
        home.Stage.Preferences.SetText(entry, kept);
        home.Arrive();

        // The server's dust is still the 0 from which the copy started, yet the copy's 4 is not
        // taken either: one conflict drops the whole copy.
        Assert.Equal((5, 0), Purse);
        Assert.False(home.Stage.Preferences.Has(entry));
    }

    [Fact]
    public void AnotherPlayerOnTheSameDeviceNeitherGetsNorEndsThem()
    {
        using var game = Offline();
        // Another login identity on the same device. Deleting it further down brings back the
        // first player, whose changes must have survived the guest's login.
        AccountModule.Instance.SaveSdid("fb_guest");
        using var guest = Back(game);
        Assert.Equal((0, 0), Purse);

        AccountModule.Instance.DelSdid();
        using var again = guest.Reopen();
        Assert.Equal((60, 4), Purse);
    }

    [Fact]
    public void AChangeThatTheServerNeverTakesDoesNotBarTheLoginForGood()
    {
        using var game = Game.Start();
        // The key has 201 characters, and the server refuses it each time it is sent.
        EventModule.Instance.InOneUpload(() => CoreDataModule.Instance.Set("S" + new string('x', 200), "under too long a key"));
        game.Settle();

        RootModule.Restart();
        // Waits until no box is open, so that Answer meets one that comes after the restart.
        game.RunUntil(() => game.Boxes.Count == 0);
        game.Answer();
        game.Run(1);
        game.Tap(game.LoginPanel!.retrybtn);

        game.ArriveAgain();
    }

    /// <summary>
    /// The copies are empty, no object, cut off, without a pair, and with a text for a number. In
    /// the last three the dust alone could be read, but a purse with 4 dust would be half a trade.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("[4]")]
    [InlineData("""{"Idust":[null,"4"],"Idia""")]
    [InlineData("""{"Idust":[null,"4"],"Idiamond":null}""")]
    [InlineData("""{"Idust":[null,"4"],"Idiamond":[null,"many"]}""")]
    public void ADamagedCopyIsDroppedWhole(string kept)
    {
        using var game = Game.Start();
        string entry = Entry;
        using var again = game.Relaunch();
        again.Stage.Preferences.SetText(entry, kept);

        again.Arrive();

        Assert.Equal((0, 0), Purse);
    }

    static string Entry => "Unsaved" + CoreDataModule.Instance.Gid;

    /// <summary>The server has 100 diamonds and no dust; two trades since have not reached it.</summary>
    static Game Offline()
    {
        var game = Game.Start();
        Save(100, 0);
        game.Settle();
        game.Server.Stop();
        Save(80, 2);
        Save(60, 4);
        return game;
    }

    static Game Back(Game game)
    {
        // The server is started only after the relaunch, so the earlier game cannot deliver its
        // changes itself and what arrives comes from the device.
        var next = game.Relaunch();
        next.Server.Start();
        return next.Arrive();
    }

    static void Save(int diamonds, int dust)
    {
        EventModule.Instance.InOneUpload(() =>
        {
            DataModule.Diamond = diamonds;
            DataModule.Dust = dust;
        });
    }
}
