/*
 * Presses a deed's key again while the first press is still being answered, and holds the change
 * in Balance against that of a single deed. Deeds.Ready yields the running game, the deed and its
 * key; Server.Delay then sets how long an answer stays away, and so where the later presses fall.
 * Balance and the modules are static, so the balance must be noted after Ready and before the
 * first press. Two tests count no balance: one asks Keys directly when the key hears again, the
 * other watches that no second play begins.
 */
namespace Client.Tests;

/// <summary>Every key that spends or pays is pressed twice, or again and again until its deed is saved.</summary>
public sealed class DoublePressTests
{
    /// <summary>
    /// Seconds of game time. Between is shorter than SlowAnswer, so several presses fit into one
    /// wait: at about 0, 0.15 and 0.3 while the answer comes at 0.4.
    /// </summary>
    const float Between = 0.15f, SlowAnswer = 0.4f;
    /// <summary>Once it is saved, the next press is another blow.</summary>
    const string Drummed = "a level of a piece";

    public static TheoryData<string, float> Presses
    {
        // A delay of 0.25 outlasts the 0.15 between the presses, so the second meets an unanswered
        // first. With 0 the first may be saved by then, and the deed named by Drummed would
        // rightly happen twice; it therefore has no such row.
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

    /// <summary>
    /// Drummed is left out because the pressing goes on until the modules are idle, so a press
    /// right after a save would count as another deed.
    /// </summary>
    public static TheoryData<string> Names => [.. Deeds.All.Select(deed => deed.Name).Where(name => name != Drummed)];

    [Theory]
    [MemberData(nameof(Presses))]
    public void ItActsOnce(string name, float answer)
    {
        var (game, deed, key) = Deeds.Ready(name);
        using var whole = game;
        var before = Balance.Now;
        game.Server.Delay = answer;
        // Taken before the first press, so that the second lands on the same spot whatever the
        // first has opened, moved or hidden there.
        var at = game.Middle(key.Node);

        game.Tap(key);
        game.Run(Between);
        game.Drag(at, default, Clock.Frame);
        game.Settle();
        // Two seconds more, settled again, bring to light a second deed that was merely put off
        // and not dropped.
        game.Run(2);
        game.Settle();

        Assert.Equal($"{new Balance(deed.Changes)}", $"{Balance.Now - before}");
        // SingleOrDefault throws on two messages and gives null on none, so a deed that says
        // nothing needs a null Says, and a refusal of the second press would show here.
        Assert.Equal(deed.Says, game.Said.SingleOrDefault());
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void ImpatientFingersDoItOnceToo(string name)
    {
        var (game, deed, key) = Deeds.Ready(name);
        using var whole = game;
        var before = Balance.Now;
        game.Server.Delay = SlowAnswer;
        var at = game.Middle(key.Node);

        // Presses once at least and looks at the modules after the pause, since nothing is busy
        // before the first press. It ends at the first pause that finds both idle.
        do
        {
            game.Drag(at, default, Clock.Frame);
            game.Run(Between);
        }
        while (ServerModule.Instance.Busy || EventModule.Instance.EventBusy);
        game.Run(1);
        game.Settle();

        Assert.Equal($"{new Balance(deed.Changes)}", $"{Balance.Now - before}");
        // The deed may speak for itself, but these two words would mean that a later press got
        // through and was turned down. The second argument names the message if the check fails.
        Assert.All(game.Said, said => Assert.False(said is "have_bought" or "today_finish", said));
    }

    /// <summary>A hero's page lies over the key, and what closes it just there.</summary>
    [Theory]
    [InlineData("ten heroes", 0.15f)]
    [InlineData("a piece", 0.25f)]
    [InlineData("five spins", 0.5f)]
    [InlineData("a thing in the store", 0.8f)]
    [InlineData("a piece for a play", 0.4f, true)]
    public void WhoGoesOnTappingWhereHeHasClosedAWindowBuysNothingForASecondAndBesideThatSpotAtOnce(string name, float apart, bool beside = false)
    {
        var (game, deed, key) = Deeds.Ready(name);
        using var whole = game;
        var before = Balance.Now;
        HeroBuyShowFrame.Show(6016, level: 1, star: 3);
        game.Run(1);
        var close = game.Window<HeroBuyShowFrame>().OkBtn.Node;
        var at = game.Middle(key.Node);
        // Lays the closing button's middle on the key's. Both points are turned into the button's
        // parent's coordinates first, because Anchored is moved within the parent.
        close.Area!.Anchored += close.Parent!.ToLocal(at) - close.Parent.ToLocal(game.Middle(close));
        game.Frame();

        var clock = game.Stage.Clock;
        // The first press closes the window and later ones fall on the key beneath. With 0.5 apart
        // there are presses at about 0 and 0.5 before the second is over; with beside, the time
        // ends after a single press.
        for (double until = clock.Real + (beside ? apart : 1); clock.Real < until; game.Run(apart)) game.Drag(at, default, Clock.Frame);
        Assert.Equal(("", false), ($"{Balance.Now - before}", game.Shows(FrameEnum.HeroBuyShowFrame)));

        // Must buy at once. On the same spot this shows that the second is counted from the
        // closing and not from the last ignored tap. Beside it, the point lies 0.4 of the key's
        // width from its origin, and there 0.4 seconds were enough.
        game.Drag(beside ? Vector2.Transform(key.Node.Area!.Size * new Vector2(0.4f, 0), key.Node.World) : at, default, Clock.Frame);
        game.Settle();
        Assert.Equal($"{new Balance(deed.Changes)}", $"{Balance.Now - before}");
    }

    /// <summary>Two older uploads are still on their way when the key is pressed, and the second is answered between the two presses.</summary>
    [Theory]
    [InlineData("ten pieces")]
    [InlineData("boxes")]
    [InlineData("a thing in the store")]
    public void TheAnswerToAnOlderUploadDoesNotOpenTheKey(string name)
    {
        var (game, deed, key) = Deeds.Ready(name);
        using var whole = game;
        game.Settle();
        var at = game.Middle(key.Node);
        game.Server.Delay = 1;
        for (int older = 0; older < 2; older++)
        {
            EventModule.Instance.InOneUpload(() => DataModule.Exp++);
            game.Run(0.6f);
        }
        // Noted after the loop, so that the two older changes are not counted with the deed.
        var before = Balance.Now;

        game.Tap(key);
        // Puts the second press right at the moment when EventBusy falls, which an older upload's
        // answer can bring about before the key's own has come.
        game.RunUntil(() => !EventModule.Instance.EventBusy);
        game.Drag(at, default, Clock.Frame);
        game.Settle();
        game.Run(2);
        game.Settle();

        Assert.Equal($"{new Balance(deed.Changes)}", $"{Balance.Now - before}");
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, EventModule.SyncLimit)]
    public void TheKeyHearsAgainAfterItsOwnAnswerOrALongSilenceWhateverElseIsSent(bool answers, float seconds)
    {
        var (game, _, key) = Deeds.Ready("ten pieces");
        using var whole = game;
        game.Server.Delay = 1;
        if (!answers) game.Server.Stop();

        game.Tap(key);
        game.Run(seconds / 2);
        Assert.False(Hears());
        EventModule.Instance.InOneUpload(() => DataModule.Exp++);
        // With answers, the key's own is due at 1 second and the check comes at 1.2, while the
        // upload added at 0.5 is still out: Busy holds, yet the key hears. Without a server, the
        // key must open once SyncLimit has passed.
        game.Run(seconds / 2 + 0.2f);

        Assert.True(ServerModule.Instance.Busy);
        Assert.True(Hears());

        // Asks with a harmless action whether Keys lets a click through. The action has to run
        // before Click returns, or the key counts as deaf.
        bool Hears()
        {
            bool heard = false;
            EventModule.Instance.Keys.Click((Button)key, () => heard = true);
            return heard;
        }
    }

    [Fact]
    public void NoOtherPlayBeginsBeforeTheRewardOfTheFirstIsSaved()
    {
        var (game, _, key) = Deeds.Ready("the store's play");
        using var whole = game;
        // Changed and settled before the delay is set, so that this upload is not the one that
        // holds the key back.
        Some.Change(() => DataModule.SkipAdTime = 0);
        game.Settle();
        game.Server.Delay = SlowAnswer;

        game.Tap(key);
        game.RunUntil(() => PuppetTheatre.Instance.Playing);
        game.RunUntil(() => !PuppetTheatre.Instance.Playing);
        game.Tap(key);
        // Waits 0.1 seconds longer than the answer takes, so a play that was put off until the
        // save, and not refused, would be seen too.
        game.Run(SlowAnswer + 0.1f);

        Assert.False(PuppetTheatre.Instance.Playing);
    }
}
