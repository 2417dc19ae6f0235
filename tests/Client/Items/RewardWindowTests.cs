/*
 * Follows the rewards window through its reveal, on the game's own clock. Show opens it with
 * stacks of items, game.Run moves time on, and the tests then look at the icons, the sliding strip
 * movetrans and the sounds heard. Rewards follow each other at 0.8 seconds, and about half a
 * second after the last beat the close button and the icons begin to take taps. A tap on maskbtn
 * skips the rest, which must lead to the same final state.
 */
namespace Client.Tests;

public sealed class RewardWindowTests : ItemWindowTest
{
    /// <summary>
    /// A running total over everything heard so far, so after the third reward it has to be 3.
    /// </summary>
    int Chimes => game.Heard.Count(sound => sound == SoundData.Get("btn4").sound);
    int Flips => game.Heard.Count(sound => sound == "Sounds/card_flick");

    /// <summary>
    /// Icons stand 65 apart, five to a row. Four of them start at 1.5 * 65 = 97.5; with seven, the
    /// sixth opens a second row and the strip jumps back to 130.
    /// </summary>
    [Theory]
    [InlineData(new float[] { 0 })]
    [InlineData(new float[] { 97.5f, 32.5f, -32.5f, -97.5f })]
    [InlineData(new float[] { 130, 65, 0, -65, -130, 130, 65 })]
    public void RewardsComeOneByOneEachInTheMiddleOfTheScreen(float[] offsets)
    {
        var window = Show(Screws(offsets.Length));
        foreach (var (index, offset) in offsets.Index())
        {
            // 0.75 and 0.05 make up one beat of 0.8 seconds, so each look comes just before the
            // next reward.
            game.Run(0.75f);
            Assert.Equal((index + 1, index + 1), (window.icons.Count(icon => icon.show.Active), Chimes));
            Assert.Equal(offset, window.movetrans.Position.X, 0.01f);
            Assert.Equal(game.Stage.Size.X / 2, game.Middle(window.icons[index].Node).X, 0.5f);
            game.Run(0.05f);
        }

        // The end is pinned between 0.45 and 0.55 seconds after the last beat: nothing can be
        // clicked before, everything after.
        game.Run(0.45f);
        Assert.False(window.close.Live || window.icons.Any(icon => icon.CanClick));
        game.Run(0.1f);
        Assert.True(window.close.Live && window.icons.All(icon => icon.CanClick));
        Assert.Equal(0, window.movetrans.Position.X);
    }

    [Fact]
    public void ThreeRewardsStayWhereTheyAre()
    {
        var window = Show(Screws(3));
        for (int beat = 0; beat < 3; beat++)
        {
            game.Run(0.75f);
            Assert.Equal(0, window.movetrans.Position.X);
        }
    }

    [Fact]
    public void AHeroAmongTheRewardsShowsHisStars()
    {
        var window = Show([new(Rhea, 3, 12)]);
        Tap(window.maskbtn);
        var lights = window.icons.Single().stars.StarParent.AllBelow<Image>().Where(star => star.Live).Select(star => star.Node.Name);
        Assert.Equal(["star", "star_half"], lights.Where(name => name.StartsWith("star")));
    }

    [Fact]
    public void TheRevealGoesByGameTime()
    {
        var window = Show(Screws(5));
        game.Stage.Clock.Scale = 2;
        game.Run(1);
        // At double speed one second counts as two, enough for the beats at about 0, 0.8 and 1.6;
        // unscaled, two icons would be out.
        Assert.Equal(3, window.icons.Count(icon => icon.show.Active));
    }

    [Fact]
    public void ATapShowsEverythingAtOnceAndASecondOneDoesNotPutOffTheEnd()
    {
        var window = Show(Screws(14));
        Tap(window.maskbtn);
        Assert.All(window.icons, icon => Assert.True(icon.show.Active));

        game.Run(0.3f);
        game.Tap(window.maskbtn);
        // 0.3 and 0.25 make 0.55 seconds since the first tap, but 0.25 since the second, so a
        // countdown that began anew would still be running.
        game.Run(0.25f);
        Assert.True(window.close.Live);
        // Fourteen beats take 11.2 seconds; a step left over from the skipped reveal would chime
        // or move the strip within these 12.
        game.Run(12);
        Assert.Equal((1, 0f), (Chimes, window.movetrans.Position.X));
    }

    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(1f, 0)]
    [InlineData(1.45f, 1)]
    [InlineData(null, 1)]
    public void ADoubleEndsUpTurnedOverWheneverTheRevealIsSkipped(float? skipAt, int flips)
    {
        // The value -1 marks a double. It comes second, at about 0.8 seconds: a skip at 1 precedes
        // its flick, one at 1.45 follows it, and null lets the reveal run out.
        var window = Show(new(Sword, 1), new(Sword, -1), new(Gold, 5));
        game.Run(skipAt ?? 0);
        if (skipAt != null) game.Tap(window.maskbtn);
        game.Run(5);

        var first = window.icons[0];
        var twice = window.icons[1];
        Assert.Equal(flips, Flips);
        Assert.True(first.icon.Live && !first.equipResolveDisplay.Live);
        Assert.True(twice.equipResolveDisplay.ResultIcon is { Live: true, Sprite.Name: "screw" } && !twice.icon.Live);
        // A full width shows that the turn was not left halfway.
        Assert.Equal(1, twice.equipResolveDisplay.ResultBg.Node.Scale.X, 0.001f);
    }

    [Theory]
    [InlineData(Gold, 5, "ItemFrame 3000 False False")]
    [InlineData(Rhea, 3, "ItemDetailFrame 6001/3")]
    [InlineData(Sword, 1, "EquipNewShowFrame 41011")]
    [InlineData(Sword, -1, "SystemTip A double becomes screws or embers.")]
    public void AfterTheRevealATapExplainsAReward(int id, int value, string opened)
    {
        var window = Show(new(Screw, 1), new(id, value));
        game.Run(2);
        Tap(window.icons[1]);
        Assert.Equal([opened], asked);
    }

    [Fact]
    public void TheLastOfVeryManyRewardsIsSeenWhenItComesAndTheButtonStaysInReach()
    {
        var window = Show(Screws(40));
        // The fortieth reward begins at 39 * 0.8 = 31.2 seconds, and by 0.4 later the rows must
        // have scrolled to it.
        game.Run(39 * 0.8f + 0.4f);
        Assert.True(window.Rows.Node.Area!.Contains(game.Middle(window.icons[^1].Node)));

        game.Run(1);
        Tap(window.close);
        Assert.False(game.Shows(FrameEnum.GetItemsFrame));
    }

    [Fact]
    public void ClosedInTheMiddleItFallsSilentAndTellsTheGuide()
    {
        var window = Show(Screws(5));
        Assert.Equal(GuideStep.RewardShown, LogicModule.Instance.LogicCurID);
        game.Run(0.75f);

        window.Hide();
        // Five beats would be over after 4 seconds, so a reveal that outlived its window would
        // have chimed again by now.
        game.Run(6);

        Assert.False(window.Exists());
        Assert.Equal((1, GuideStep.RewardClosed), (Chimes, LogicModule.Instance.LogicCurID));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void EarlyInTheGameNewHeroesJoinTheTeamOnClosing(int levelsBeyond, int joined)
    {
        // The limit itself still counts as early: 0 levels beyond fills the team, 1 beyond leaves
        // it empty.
        Some.Change(() => DataModule.MainLv = Parameters.AutoTeamUpToLevel + levelsBeyond);
        Some.Team();
        var window = Show();
        game.Run(0.6f);

        Tap(window.close);

        Assert.Equal(joined, Math.Sign(DataModule.GetTeamHeroes().Count()));
        Assert.False(game.Shows(FrameEnum.GetItemsFrame));
    }

    /// <summary>
    /// The stacks share one item but hold 1, 2, 3 and so on; they must still come as separate
    /// icons.
    /// </summary>
    static ItemObj[] Screws(int stacks) => [.. Enumerable.Range(1, stacks).Select(count => new ItemObj(Screw, count))];

    GetItemsFrame Show(params ItemObj[] stacks) => Open<GetItemsFrame>(FrameEnum.GetItemsFrame, stacks.ToList());
}
