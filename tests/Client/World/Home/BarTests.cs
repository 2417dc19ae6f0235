/*
 * Tests the bars above and below the home page, whose tabs and keys open pages and whose texts
 * follow the player's data. A test names the frames it expects to Build, calls Arrive, and then
 * taps or changes data; what was opened is read from the recorded list. The tab tests also check
 * that just one page is left in its layer.
 */
namespace Client.Tests;

public sealed class BarTests : HomeTest
{
    static Text Power => Top.powerTxtBtn.Node.GetBelow<Text>()!;

    [Fact]
    public void TabsTurnThePagesAndTheLitOneChangesNothing()
    {
        Build(FrameEnum.HeroListUI, FrameEnum.ExploreUI);
        Arrive();
        var home = Home;
        Tap(Bottom.HomeTog);
        Assert.Same(home, Home);

        Tap(Bottom.HeroListTog);
        Tap(Bottom.HeroListTog);
        Tap(Bottom.SpTaskTog);
        Tap(Bottom.HomeTog);

        // The second tap on the lit hero tab adds no entry, and the tab hands the explore page an
        // argument of 1.
        Assert.Equal(["HeroListUI", "ExploreUI 1"], opened);
        Assert.NotSame(home, Home);
        Assert.Single(Manager.GetTransform(1).Children);
    }

    [Fact]
    public void HastyTapsEndOnThePageOfTheLitTab()
    {
        Build(FrameEnum.HeroListUI, FrameEnum.ExploreUI);
        Arrive();
        // Forty quick taps go round hero list, explore and home. Some may fall into a running
        // change of page, so the test doesn't assume which one counts.
        for (int i = 0; i < 40; i++)
            game.Drag(game.Middle((i % 3 == 0 ? Bottom.HeroListTog : i % 3 == 1 ? Bottom.SpTaskTog : Bottom.HomeTog).Node), default, 0.03f);
        game.Run(4);

        Assert.True(opened.Count > 1);
        // The lit tab decides which page is expected, so tab and page must agree whatever taps
        // were dropped.
        Assert.Equal(Bottom.HomeTog.IsOn ? FrameEnum.HomeUI : Bottom.SpTaskTog.IsOn ? FrameEnum.ExploreUI : FrameEnum.HeroListUI, Manager.FFrame?.FrameEnum);
        Assert.Single(Manager.GetTransform(1).Children);
    }

    [Fact]
    public void ANewBarLightsTheTabOfItsPageWithoutOpeningIt()
    {
        Build(FrameEnum.ExploreUI);
        Arrive();
        ZovFrame.TurnFrame(FrameEnum.ExploreUI);
        game.Run(1);
        Assert.True(Bottom.SpTaskTog.IsOn);
        // The page was opened directly, without the tab's argument. A single entry shows that
        // lighting the tab did not open it again.
        Assert.Equal(["ExploreUI"], opened);
    }

    [Theory]
    [InlineData(true, "StoreFrame")]
    [InlineData(false, "shop_not_ready")]
    public void TheStoreKeyAsksWhetherTheStoreIsOpen(bool open, string outcome)
    {
        Build(FrameEnum.StoreFrame);
        Arrive();
        ConfigModule.Instance.StoreOpen = open;
        Tap(Top.storebtn);
        // Joining both lists also proves that the other one is empty: an open store says nothing,
        // and a closed one opens nothing.
        Assert.Equal([outcome], opened.Concat(game.Said));
    }

    [Fact]
    public void ThePowerTipStaysUntilTheNextPress()
    {
        Arrive();
        Tap(Top.powerTxtBtn);
        Assert.True(Top.TipPower.Active);
        Assert.Equal(LocalModule.Local("Information_total_combat"), Top.TipPower.GetBelow<Text>()!.Value);
        // A press without movement, near the right edge and away from the button.
        game.Drag(game.Stage.Size * new Vector2(0.9f, 0.28f), default);
        Assert.False(Top.TipPower.Active);
    }

    [Fact]
    public void PowerBeyondThirtyTwoBitsShowsInShortAndStillFollows()
    {
        Arrive();
        // The first two values exceed an int and are shortened. The last two fit, int.MaxValue
        // being 2147483647, and are written out, so the text must also follow a fall back into
        // that range.
        foreach (var (power, shown) in ((long, string)[])[(50_000_000_000, "50 G"),
            (70_000_000_000, "70 G"), (int.MaxValue - 50_001, "2147433646"), (int.MaxValue - 1, "2147483646")])
        {
            Change(() => DataModule.Power = power);
            Assert.Equal(shown, Power.Value);
        }
    }

    [Fact]
    public void NameFaceAndCrownFollowTheirNotices()
    {
        Build(FrameEnum.NoAdFrame);
        Arrive();
        var plate = Top.Node.GetBelow<TopBatIcon>()!;
        var face = CreatureData.Get(6002).BigIconPath;
        Assert.False(plate.btnVip.Node.Active);

        Change(() =>
        {
            DataModule.Name = "Tips";
            DataModule.IconPath = face;
        });
        NoticeTool.Broadcast(NoticeEnum.BUY_ADSKIP);
        // The notice is sent twice on purpose: one tap may still open just one frame.
        NoticeTool.Broadcast(NoticeEnum.BUY_ADSKIP);
        Tap(plate.btnVip);

        Assert.Equal("Tips", Top.Name.Value);
        // The first argument is the expected ending, so the path must end with the name of the
        // sprite shown.
        Assert.EndsWith(Top.Icon.Sprite!.Name, face);
        Assert.Equal(["NoAdFrame"], opened);
    }
}
