/*
 * Checks when the promotion packs and other popups greet a player on the home page, and what a
 * pack gives. The tests switch the popups on with LetPacksCome and its like, return home through
 * ComeHome, and read the open popups from Papers. Pack and the single-item asserts fail when two
 * windows are open together, which is how the rule of one window at a time is enforced.
 */
namespace Client.Tests;

public sealed class PackTests : MetaTest
{
    PackFrame Pack => Papers.OfType<PackFrame>().Single();

    static Popup[] Papers => [.. ZovFrameManager.Instance!.Listed.OfType<Popup>()];

    [Theory]
    [InlineData(5, "")]
    [InlineData(6, "CheckinFrame PromotionsFrame")]
    [InlineData(7, "CheckinFrame PromotionsFrame PromotionsGizmoFrame")]
    public void ANewcomerIsShownOneWindowAtEachHomecomingAndEachOnlyOnce(int level, string expected)
    {
        game = Game.Launch().LetCheckinCome().LetPacksCome().Play($"level{level}");
        List<FrameEnum> seen = [];

        // Four visits are one more than the longest expected list, so a window that came a second
        // time would lengthen the string. SingleOrDefault throws if two popups are open at once.
        for (int visit = 0; visit < 4; visit++)
        {
            if (Papers.SingleOrDefault() is { } paper)
            {
                seen.Add(paper.FrameEnum);
                Tap(paper.Cross);
            }
            ComeHome();
        }

        Assert.Equal(expected, string.Join(' ', seen));
    }

    [Fact]
    public void APackWaitsForTheGuideAndTheHarvestForThePack()
    {
        game = Game.Home("level7").LetPacksCome();
        // While this guide step is active the homecoming brings no popup. NewPage is activated
        // before the relaunch, after which the pack may come.
        LogicModule.Instance.Active(GuideStep.PageUnlocked);
        ComeHome();
        Assert.Empty(Papers);
        LogicModule.Instance.Active(GuideStep.NewPage);

        // Five hours away give the harvest something to report. Both switches are set before
        // Arrive, and the harvest must stay back until the pack is closed.
        game = game.Relaunch(TimeSpan.FromHours(5)).LetPacksCome().LetHarvestCome().Arrive();
        game.Run(3);
        Tap(Assert.IsType<PromotionsFrame>(Assert.Single(Papers)).Cross);
        Assert.IsType<OfflineHarvestFrame>(Assert.Single(Papers));
    }

    [Theory]
    [InlineData(FrameEnum.PromotionsFrame)]
    [InlineData(FrameEnum.PromotionsGizmoFrame)]
    public void APackHasNoPriceAndGivesWhatItShowsOnce(FrameEnum kind)
    {
        game = Game.Home("level7");
        ZovFrame.ShowFrame(kind);
        game.Run(1);
        var pack = Pack;
        // The number of pieces shown is read now, while the pack is still on the screen.
        var pieces = EquipModule.Instance.GetCreatureEquip(pack.creatureid).Take(pack.equipsParent.Children.Count);
        Assert.False(pack.text.Node.ActiveInTree || pack.oldtext.Node.ActiveInTree);
        Tap(pack.equipsParent.Children[2].Get<Button>()!);
        Tap(game.Window<EquipDetailFrame>().Cross);

        // This tap lets no extra time pass, so the direct call is a second purchase begun while
        // the first is still under way.
        game.Tap(pack.buybtn);
        pack.OnBtnBuyClick();
        game.Run(2);

        Assert.False(game.Shows(kind));
        game.Answer();
        game.Run(5);
        Tap(game.Window<GetItemsFrame>().close);
        game.Run(1);
        Assert.Empty(Papers);
        // After the reopening the hero and pieces come from what was saved: one hero of that
        // creature, and one of each piece.
        Reopen();
        Assert.False((kind == FrameEnum.PromotionsFrame ? Home.promotionsBtn : Home.promotionGizmoBtn).Node.Active);
        var hero = Assert.Single(DataModule.GetHeroDataDic().Values, hero => hero.c == pack.creatureid);
        Assert.Equal((pack.level, pack.star), ((int)hero.l, (int)hero.s));
        Assert.All(pieces, piece => Assert.Equal(1, DataModule.GetEquip(piece)));
    }

    [Fact]
    public void APackComesAgainEachDayUnlessItsBoxIsTicked()
    {
        game = Game.Launch().LetPacksCome().Play("level6");
        Tap(Pack.toggle);
        Tap(Pack.neverbtn);
        PassMidnight();
        ComeHome();
        Assert.Empty(Papers);

        // The home button opens the pack even when its box is ticked, and the tick has been kept;
        // taking it off lets the pack come again.
        Tap(Home.promotionsBtn);
        Assert.True(Pack.toggle.IsOn);
        Tap(Pack.toggle);
        Tap(Pack.neverbtn);
        // The earlier skip may have left the clock before 11:00, where one more stays within the
        // same day. Two skips make 26 hours and so cross at least one midnight.
        PassMidnight();
        PassMidnight();
        ComeHome();
        Assert.IsType<PromotionsFrame>(Pack);
    }

    /// <summary>
    /// The first pack's point begins at level 19 and the second's at 20. Opening the first clears
    /// its own point and leaves the other as it was.
    /// </summary>
    [Theory]
    [InlineData(18, 0, 0)]
    [InlineData(19, 1, 0)]
    [InlineData(20, 1, 1)]
    public void APackHasARedPointFromItsLevelUntilItIsSeen(int level, int basket, int crate)
    {
        game = Game.Home($"level{level}").LetPacksCome();
        Assert.Equal((basket, crate), Points());

        Tap(Home.promotionsBtn);
        Assert.Equal((0, crate), Points());

        static (int, int) Points() => (RedModule.Instance.GetRedNum("leftlist.nova"), RedModule.Instance.GetRedNum("leftlist.gizmo"));
    }

    void ComeHome()
    {
        // Turning to the home page counts as a homecoming even if the player is there already; the
        // wait gives a popup time to appear.
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1.5f);
    }
}
