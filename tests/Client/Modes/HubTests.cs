/*
 * Checks the hub page that is reached from home: which mode cards are shut, when a card shows its
 * red point, and how a newly opened mode is introduced. The lock tests start at a level read from
 * the unlock table, then go on with the taps and waits inherited from ExploreTest. A card is still
 * shut at its unlock level, so the two guide tests win a fight there first and go to the hub
 * afterwards.
 */
namespace Client.Tests;

public sealed class HubTests : ExploreTest
{
    static int Unlock(int page) => SpTaskUIData.Get(page).UnlockLevel;

    [Fact]
    public void ACardIsShutAtItsLevelAndSaysWhenItOpens()
    {
        game = Game.Home($"level{Unlock(ExplorePages.Eggs)}");
        var hub = Hub();

        Tap(hub.EggBtn);
        Dismiss("unlock_egg_info");
        Tap(hub.RogueBtn);
        Dismiss("unlock_rouglike_info");

        Assert.Same(hub, OpenPage);
        // At the level of the eggs their card is locked and shows no red point, while the gold
        // card is already open.
        Assert.Equal((true, false, false), (hub.EggBtn.ButtonLock.Active, hub.EggBtn.redpoint.Node.Active, hub.GoldBtn.ButtonLock.Active));
    }

    [Fact]
    public void TheArenasCardHasItsPointWhileDuelsAreLeft()
    {
        game = Game.Home("veteran");
        var dot = Hub().BattleBtn.redpoint.Node.Get<Image>()!;
        Assert.True(dot.Enabled);

        while (ArenaModule.Instance.CheckCount()) ArenaModule.Instance.SetChallengeCount();
        game.EnterArena();
        ExploreUI.Show();

        Assert.False(Reach<ExploreUI>().BattleBtn.redpoint.Node.Get<Image>()!.Enabled);
    }

    [Fact]
    public void TheLevelThatOpensAModeLeadsThroughTheGuideAndTheBreakingLockToItsPage()
    {
        game = Game.Home($"level{Unlock(ExplorePages.Boss)}");
        game.SetOut();
        Finish("won");
        var guide = game.Stage.Root.GetBelow<ZovMaskManager>()!;
        game.RunUntil(() => guide.mask.Node.Active && guide.logicID == GuideStep.NewPage);
        game.Run(1);

        game.Tap(ZovFrameManager.Instance!.bottom!.SpTaskTog);
        var hub = game.Page<ExploreUI>();
        game.Run(1);
        Assert.True(guide.mask.Node.Active && hub.GoldBtn.ButtonLock.Active);
        Assert.True(guide.mask.touchRect.Contains(game.Middle(hub.unlockAnim.Node)));

        // No tap leads to SpTaskDragon: the hub goes on to it by itself, and only after the return
        // must the lock and the mask both be gone.
        Tap(Reach<SpTaskDragon>().BackBtn);
        hub = Reach<ExploreUI>();
        game.Run(3);
        Assert.Same(hub, OpenPage);
        Assert.False(guide.mask.Node.Active || hub.GoldBtn.ButtonLock.Active);
    }

    /// <summary>He taps "Explore" before the glove has pointed there.</summary>
    [Fact]
    public void WhoFindsTheNewPageByHimselfIsNotHeldUpThereByTheGuide()
    {
        game = Game.Home($"level{Unlock(ExplorePages.Boss)}");
        game.SetOut();
        Finish("won");
        game.Page<HomeUI>();
        game.Run(1);

        game.Tap(ZovFrameManager.Instance!.bottom!.SpTaskTog);
        Tap(Reach<SpTaskDragon>().BackBtn);
        Reach<ExploreUI>();
        game.Run(3);

        Assert.False(game.Stage.Root.GetBelow<ZovMaskManager>()!.mask.Node.Active);
    }
}
