/*
 * Runs each deed from Deeds under a disturbance and compares the outcome with that of an
 * undisturbed run. Do prepares a game, performs the press and returns the change in balance, the
 * visible words and what was said. WhileHeld presses while the upload queue is blocked, so the
 * deed has to wait for its turn. The tests that close the game or take the price away measure the
 * balance themselves.
 */
namespace Client.Tests;

/// <summary>A deed ends alike for the player whatever becomes of its upload, and however long it waits for its turn.</summary>
public sealed class DeedOutcomeTests
{
    const string Unsaved = "ErrorNotSavedYet";

    public static TheoryData<string> Names => [.. Deeds.All.Select(deed => deed.Name)];
    public static TheoryData<string> Priced => [.. Deeds.All.Where(deed => deed.Changes.Any(IsPrice)).Select(deed => deed.Name)];
    public static TheoryData<string> Watched => [.. Deeds.All.Where(deed => deed.Changes.Contains(("plays", 1))).Select(deed => deed.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void ARefusedUploadHidesNothingAndIsCalledNotSavedYet(string name)
    {
        var usual = Do(name, (game, key) => game.Tap(key));
        var refused = Do(name, (game, key) =>
        {
            game.Server.Spoil("user/setmany", Faults.Result(-9));
            game.Tap(key);
        });

        Assert.Equal(usual.Gains, refused.Gains);
        Assert.Equal(usual.Words, refused.Words);
        Assert.Contains(Unsaved, refused.Said);
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void ADeedThatWaitsForAHeroDrawEndsAsUsualAlsoWhenThePlayerHasGone(string name)
    {
        var usual = Do(name, (game, key) => game.Tap(key));
        var waiting = Do(name, (game, key) => WhileHeld(() => game.Tap(key)));
        // The player goes home while the deed is still waiting. Only the gains are compared for
        // this run, since another screen shows other words.
        var left = Do(name, (game, key) => WhileHeld(() =>
        {
            game.Tap(key);
            game.Run(1);
            ZovFrame.TurnFrame(FrameEnum.HomeUI);
            game.Run(1);
        }));

        Assert.Equal([usual.Gains, usual.Gains], [waiting.Gains, left.Gains]);
        Assert.Equal(usual.Words, waiting.Words);
    }

    [Theory]
    [MemberData(nameof(Watched))]
    public void APlayWasNotWatchedForNothingWhenTheGameIsClosedBehindASlowUpload(string name)
    {
        var (game, deed, key) = Deeds.Ready(name);
        var before = Balance.Now;
        game.Server.Spoil("user/setmany", Faults.Late(5));
        // Occupies the queue with a slow upload first, so the deed is still waiting behind it when
        // the game is closed.
        EventModule.Instance.InOneUpload(() => DataModule.Achieve++);

        game.Tap(key);
        game.Run(0.2f);
        game = game.Reopen();

        var gained = Balance.Now - before;
        game.Dispose();
        Assert.All(deed.Changes, change => Assert.Equal(change.Count, gained.GetValueOrDefault(change.What)));
    }

    [Theory]
    [MemberData(nameof(Priced))]
    public void ADeedWhosePriceIsGoneWhenItsTurnComesGivesNothing(string name)
    {
        var (game, _, key) = Deeds.Ready(name);
        using var whole = game;
        Balance? poor = null;
        WhileHeld(() => game.Tap(key));
        // Put ahead of the waiting deed, so everything is spent after the press but before its
        // turn. The balance is noted after the emptying, so any later difference, gain or debt,
        // fails the test.
        EventModule.Instance.PutFirst(() =>
        {
            (DataModule.Diamond, DataModule.Gold, DataModule.Dust, DataModule.Egg) = (0, 0, 0, 0);
            foreach (var stack in DataModule.GetItems()) DataModule.SetItem(stack.ID, 0);
            poor = Balance.Now;
        });

        game.Run(3);
        game.Settle();

        Assert.Equal("", $"{Balance.Now - poor!}");
    }

    /// <summary>
    /// Only a loss counts as a price, and not one of the listed kinds: ("plays", 1) is a gain and
    /// ("heroes", -1) is excluded, so neither makes a deed priced.
    /// </summary>
    static bool IsPrice((string What, long Count) change) =>
        change.Count < 0 && change.What is not ("heroes" or "stars" or "places" or "away" or "nest") && !change.What.StartsWith("tries");

    static void WhileHeld(Action act)
    {
        var release = EventModule.Instance.Hold();
        act();
        EventModule.Instance.After(1, () => release(), real: true);
    }

    /// <summary>What the player has gained by it, and can read afterwards.</summary>
    static (string Gains, string Words, List<string> Said) Do(string name, Action<Game, Component> press)
    {
        var (game, _, key) = Deeds.Ready(name);
        using var whole = game;
        // Every run gets the same luck, otherwise random rewards would make two runs differ.
        game.Stage.Random = new EvenLuck();
        var before = Balance.Now;

        press(game, key);
        game.Settle();
        game.Run(10);

        // The not-saved tip is left out, because it appears only in the disturbed run and would
        // spoil the comparison of words.
        var windows = ZovFrameManager.Instance!.Listed.Where(window => window is not TipsFrame { text: TextEx { storekey: Unsaved } });
        var words = windows.SelectMany(window => window.Node.AllBelow<Text>()).Where(text => text.Live).Select(text => text.Value);
        return ($"{Balance.Now - before}", string.Join('\n', words), game.Said);
    }

    /// <summary>The same luck at any time.</summary>
    sealed class EvenLuck : Random
    {
        /// <summary>
        /// Random derives its ranged numbers from this, so Next(10) gives 5 however many draws came
        /// before.
        /// </summary>
        protected override double Sample() => 0.5;
    }
}
