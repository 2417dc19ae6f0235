/*
 * Plays the machine through the home screen: taps, the window that offers a harvest, plays that
 * double it or heat the machine, batteries, the gift and the tag. The constructor replaces the
 * game of MachineTest with one that has arrived at home, and Wake replaces it again with one
 * reopened after an absence. The tests therefore look up windows and controls in the current stage
 * when they need them. Gold is mostly compared with what Model.CalculateGroundGold gave just
 * before the tap.
 */
using System.Numerics;

namespace Client.Tests;

/// <summary>The machine as the player meets it: through taps on the home screen.</summary>
public sealed class MachinePlayTests : MachineTest
{
    /// <summary>
    /// Searched afresh at each use, because the window comes and goes and the game itself is
    /// replaced. While the window is closed the search yields null, so ask game.Shows first where
    /// it may be missing.
    /// </summary>
    OfflineHarvestFrame Harvest => game.Stage.Root.GetBelow<OfflineHarvestFrame>()!;

    public MachinePlayTests()
    {
        // The base constructor has already started a game, so that one is disposed first. The
        // rates are planted before Game.Home, so that the new game finds 18 gold a second from its
        // start.
        game.Dispose();
        PlantRates();
        game = Game.Home();
        game.Run(70);
    }

    [Fact]
    public void TheMorningsTapOpensTheHarvestThoughABatteryWaits()
    {
        Wake(batteries: 1);
        var gold = Gold;
        var tins = DataModule.GetItem(2101);
        var tasks = Hear(NoticeEnum.UPDATE_DAILYTASK);
        // Twelve hours away are paid as ten, and the battery is still unused while the window is
        // open.
        Assert.Equal(("10:00:00", 1), (Harvest.timespan.Value, DataModule.Battery));
        // Ten hours are 36,000 s, and only whole boxes are shown: 36,000 * 0.000598 = 21.5 gives
        // 21, 36,000 * 0.000113 = 4.07 gives 4, and 36,000 * 0.000028 = 1.008 gives 1.
        Assert.Equal(["x21", "x4", "x1"], Harvest.rewardcontent.Children.Where(cell => cell.Active).Select(cell => cell.Get<IconUI>()!.numText!.Value));
        var shown = Model.CalculateGroundGold();
        Assert.Equal($"{shown / 1000} K", Harvest.goldtext.Value);

        game.Tap(Harvest.getbtn);

        Assert.Equal((gold + shown, tins + 21), (Gold, DataModule.GetItem(2101)));
        Assert.Equal([13, 28], tasks.Select(task => task[0]));
        // Taking the harvest closes the window, and only then does the waiting battery go in.
        game.RunUntil(Model.IsEnergy, 3.5f);
    }

    [Theory]
    [InlineData(0, "ui_offline_title_ready")]
    [InlineData(12, "ui_offline_title")]
    public void OnlyAPlayerWhoWasAwayIsWelcomedBack(int hours, string title)
    {
        // More than one whole box opens the window even after no absence at all, so the row with 0
        // hours also gets a title to check.
        Some.Change(() => CoreDataModule.Instance.Set("DBoxValue1", 1.5));
        Wake(hours);

        Assert.Contains(LocalModule.Local(title), Harvest.Node.AllBelow<Text>().Select(text => LocalModule.Local(text.Value)));
    }

    [Fact]
    public void APlayDoublesTheHarvestAndIsOfferedForTheNextOneToo()
    {
        Wake();
        var gold = Gold;
        var tins = DataModule.GetItem(2101);
        var shown = Model.CalculateGroundGold();

        game.Tap(Harvest.adgetbtn);
        // The play is still running after three seconds, and nothing may be paid before it has
        // ended.
        game.Run(3);
        Assert.Equal(gold, Gold);
        game.RunUntil(() => DataModule.AdNum == 1);
        // Both gold and boxes are doubled: the 21 boxes of ten hours become 42.
        Assert.Equal((gold + 2 * shown, tins + 42), (Gold, DataModule.GetItem(2101)));

        Wake(hours: 5);
        Assert.True(Harvest.adgetbtn.Interactable);
    }

    [Fact]
    public void ABatteryThatRunsOutDuringThePlayTakesNothingOutOfTheHarvest()
    {
        Give(5);
        // The window would not open after less than ten minutes without a box that is full, so one
        // and a half are planted.
        Some.Change(() => CoreDataModule.Instance.Set("DBoxValue0", 1.5));
        Collect(save: true);
        game.RunUntil(Model.IsEnergy, 5);
        // A battery lasts 60 s, so after 45 s about 15 are left, and it runs out while the play is
        // on.
        game.Run(45);
        game.Tap(Machine.button);
        game.Run(0.5f);
        long gold = Gold;
        var shown = Model.CalculateGroundGold();

        game.Tap(Harvest.adgetbtn);
        game.RunUntil(() => DataModule.AdNum == 1, 40);

        // The machine works on during the play, so the payment may exceed twice what was shown
        // when the window opened, but must not fall below it.
        Assert.InRange(Gold - gold, 2 * (long)shown, 4 * (long)shown);
        // The first battery is spent by now, so energy can only come from the next of the five,
        // which had to wait for the harvest.
        game.RunUntil(Model.IsEnergy, 5);
    }

    [Fact]
    public void WhileAHarvestLiesOpenABatteryWaitsInSilence()
    {
        Some.Change(() => CoreDataModule.Instance.Set("DBoxValue0", 1.5));
        game.Tap(Machine.button);
        // Given only after the window has opened, so that the battery meets an open harvest from
        // the start.
        Give(1);
        game.Settle();
        // A battery that kept trying to go in would betray itself by requests, so they are counted
        // over the next minute.
        int requests = ServerModule.Instance.DocumentRequests;

        game.Run(60);

        Assert.Equal(1, DataModule.Battery);
        // The time played is saved once a minute.
        Assert.InRange(ServerModule.Instance.DocumentRequests, requests, requests + 1);
        game.Tap(Harvest.Cross);
        game.RunUntil(Model.IsEnergy, 3.5f);
    }

    [Fact]
    public void APlayForAnythingElseHoldsUpNoBattery()
    {
        game.Tap(game.Stage.Root.GetBelow<BatteryGift>()!.button);
        Give(1);

        game.Run(3.5f);

        // The play is still on and the battery is already in: it is an open harvest that holds a
        // battery back, not a play as such.
        Assert.Equal((true, true), (PuppetTheatre.Instance.Playing, Model.IsEnergy()));
    }

    /// <summary>Its turn comes only when a slow upload is through.</summary>
    [Fact]
    public void ABatteryThatHadToWaitTakesNothingOutOfAHarvestThatWasOpenedMeanwhile()
    {
        Give(1);
        Some.Change(() => CoreDataModule.Instance.Set("DBoxValue0", 1.5));
        game.Server.Delay = 8;
        // Any change will do here. It only makes an upload that takes eight seconds, behind which
        // the use of the battery has to queue.
        EventModule.Instance.InOneUpload(() => DataModule.Dust++);
        game.RunUntil(() => EventModule.Instance.Waits(EventEnum.BATTERY_USE), 4);
        game.Tap(Machine.button);
        game.Run(0.5f);
        var shown = Model.CalculateGroundGold();

        game.Run(10);

        // The upload is through after ten seconds and the battery has had its turn. Had it
        // collected on going in, less would lie on the ground than when the window opened.
        Assert.True(Model.CalculateGroundGold() > shown);
    }

    [Theory]
    [InlineData(595, false)]
    [InlineData(605, true)]
    public void TenMinutesWithoutATapMakeAHarvestAlsoForAPlayerWhoNeverLeft(int seconds, bool window)
    {
        // At level 6 about 675 s give only 675 * 0.000598 = 0.4 of a box, so no full box can open
        // the window and the ten minutes alone decide.
        Some.Change(() => (DataModule.MainLv, DataModule.Battery) = (6, 0));
        game.Run(70);
        Collect(save: true);
        game.Run(seconds);

        game.Tap(Machine.button);
        game.Run(0.5f);

        Assert.Equal(window, game.Shows(FrameEnum.OfflineHarvestFrame));
        if (window) Assert.Equal("ui_offline_title_ready", ((TextEx)Harvest.title).storekey);
    }

    [Fact]
    public void ClosingTheHarvestCollectsNothing()
    {
        Wake();
        long gold = Gold;

        game.Tap(Harvest.Cross);
        game.Run(6);

        // The gold stays on the ground, so the harvest is offered again at the next tap.
        Assert.Equal((gold, true), (Gold, Model.ShowOffline()));
    }

    [Fact]
    public void ATapSendsTheCoinsOnTheGroundToTheCounter()
    {
        var flights = Hear(NoticeEnum.FLY_RESOURCES);
        var gold = Gold;
        var lying = Machine.coin.Count;

        game.Tap(Machine.button);

        var points = (Vector2[])Assert.Single(flights)[1];
        // At least 20 coins fly even if fewer lie there, and at most three more than were lying.
        Assert.InRange(points.Length, Math.Max(lying, 20), lying + 3);
        Assert.All(points, point => Assert.InRange(Vector2.Distance(point, Machine.Node.WorldPosition.AsVector2()), 0, 1.2f));
        Assert.Equal($"+{Gold - gold:N0}", Machine.textcontent.Sums.Single().Value);
    }

    [Theory]
    [InlineData(1, BattleState.normal)]
    [InlineData(6, BattleState.fighting)]
    public void AtTheFirstLevelAndInAFightATapDoesNothing(int level, BattleState state)
    {
        Some.Change(() => DataModule.MainLv = level);
        NoticeTool.Broadcast(NoticeEnum.TASK_FINISH_MAIN_UI_UPDATE);
        BattlefieldModule.Instance.BattleState = state;
        long gold = Gold;

        game.Tap(Machine.button);

        // Each row breaks one condition only: level 1 without a fight, or level 6 in a fight.
        // Neither gold nor charge may come of the tap.
        Assert.Equal((gold, 0), (Gold, Model.Active_dst_now));
    }

    [Fact]
    public void QuickTapsNeverLayOneSumOverAnotherAndHidingTakesThemAway()
    {
        for (int tap = 0; tap < 20; tap++)
        {
            game.Tap(Machine.button);
            game.Run(0.07f);
            var labels = Machine.textcontent.Sums.Select(sum => sum.Node).ToArray();
            // Neighbours in the list are compared: the older sum must have risen above the newer
            // one by at least 0.16 of the newer one's scale, even at a tap every 0.07 s.
            Assert.All(labels.Zip(labels.Skip(1)), pair => Assert.True(pair.First.Position.Y - pair.Second.Position.Y >= 0.16f * pair.Second.Scale.Y));
        }

        // The sums hang in the frame of flying resources and not under the machine, so hiding the
        // machine has to remove them separately.
        GameController.Instance.ActiveMachineObj(false);

        Assert.Empty(game.Stage.Root.GetBelow<FlyResourcesFrame>()!.Front.Stand.Children);
    }

    [Theory]
    [InlineData(FrameEnum.BagFrame)]
    [InlineData(FrameEnum.HeroStarUpUI)]
    public void ACoveredMachinePaysWithoutCoinsOrSumsAcrossTheWindow(FrameEnum cover)
    {
        // A page takes the place of the one before, while a window is laid over it, so the two
        // covers are opened by different calls.
        if (ZovFrameManager.IsPage(cover)) ZovFrame.TurnFrame(cover);
        else ZovFrame.ShowFrame(cover);
        game.Run(2);
        long gold = Gold;

        // Called directly, since a covered machine cannot be reached by a tap.
        Machine.Harvest();
        game.Run(0.2f);

        Assert.True(Gold > gold);
        Assert.Empty(Machine.textcontent.Sums);
        Assert.Equal(0, game.Stage.Root.GetBelow<FlyResourcesFrame>()!.ps.Count);
        game.Run(2);
        // Without flying coins the counter at the top must still arrive at the new sum.
        Assert.Equal(UITools.ShowBigNumber(Gold), ZovFrameManager.Instance!.TopBar!.coin.Sum.Value);
    }

    [Fact]
    public void ItsPlateHasTheCommaOfTheWordsBesideIt()
    {
        LocalModule.Instance.SetDicByLanguage(Languages.German);

        game.Tap(Machine.button);
        game.Run(0.1f);

        // One tap brings the charge from 0 to 60 s, which lies in the first stage, the one that
        // multiplies by 1.5.
        Assert.Equal("x1,5", Machine.multitext.Value);
    }

    [Fact]
    public void TapsHeatItUntilAPlayIsOfferedAndThePlayFillsTheTopStage()
    {
        game.Heard.Clear();
        // From nothing, 28 taps would fill the 600 s that taps can reach: 18 of them add a tenth
        // of what is missing, the rest ten seconds each. The other four make up for the charge
        // that burns away between taps.
        for (int tap = 0; tap < 32; tap++)
        {
            game.Tap(Machine.button);
            game.Run(0.1f);
        }
        Assert.Equal(["machine_happy", "machine_happy", "machine_overheat"],
            game.Heard.Select(Path.GetFileName).Where(sound => sound is "machine_happy" or "machine_overheat"));
        Assert.Equal(("x2.5", true, false), (Machine.multitext.Value, Machine.smokebig.Active, Machine.smokesideleft.Active));

        game.Tap(Machine.x5btn);
        game.Run(0.5f);
        game.Tap(game.Stage.Root.GetBelow<MachineAdTips>()!.okbtn);
        game.RunUntil(() => DataModule.AdNum == 1);
        game.Run(0.5f);

        // The play lifts the charge past the 600 s where taps stop, into the stage that multiplies
        // by 4, and the offer disappears.
        Assert.Equal(("x4", true, false), (Machine.multitext.Value, Machine.smokesideleft.Active, Machine.x5btn.Active));
        Assert.Equal(1, DataModule.GetRealCountTask(1)!.C);
    }

    [Theory]
    [InlineData(-1, -1)]
    [InlineData(1, 1)]
    public void ItsEyesFollowThePointer(int right, int up)
    {
        var hull = Machine.mood.Body.Hull;

        game.Stage.Pointer.Move(game.Middle(Machine.button.Node) + new Vector2(right, up) * 150);
        game.Run(0.5f);

        // Measured against the open eyes and not the machine, so that a movement of the whole body
        // does not count as a look. Only the direction matters.
        var look = hull.Find("pupils")!.Position - hull.Find("eyes-open")!.Position;
        Assert.Equal((right, up), (Math.Sign(look.X), Math.Sign(look.Y)));
    }

    [Fact]
    public void TheTagTellsSpeedAndTimeLeft()
    {
        var tag = game.Stage.Root.GetBelow<MachineTag>()!;
        Assert.Equal(("18/s", false, false, false),
            (tag.speed.speedText.Value, tag.speed.Badge.Active, tag.machineobj.Node.Active, tag.batteryobj.Node.Active));
        // The charge set next burns from the last collection on, so the machine is emptied first
        // to let the 200 s begin now.
        Collect();
        Model.Active_dst_now = 200 * Second;
        Give(1);
        Some.Change(() => Model.UseBattery());

        game.Run(4.5f);

        // Stage two doubles and the battery triples, hence 600%. The stage ends when the charge
        // has fallen from 200 s to 120 s: 80 - 4.5 = 75.5 s, shown as 01:15. The battery has 60 -
        // 4.5 = 55.5 s left, shown as 00:55.
        Assert.Equal(["x600%", "Boost x2", "01:15", "Battery x3", "00:55"],
            ((Text[])[tag.speed.multiText, tag.machineobj.Title, tag.machineobj.Time, tag.batteryobj.Title, tag.batteryobj.Time]).Select(text => text.Value));
    }

    [Fact]
    public void TheGiftComesThreeTimesADayAndAgainTomorrow()
    {
        var gift = game.Stage.Root.GetBelow<BatteryGift>()!;
        var batteries = Hear(NoticeEnum.BATTERY_IN);
        for (int taken = 1; taken <= 3; taken++)
        {
            game.Tap(gift.button);
            game.RunUntil(() => DataModule.AdNum == taken);
            game.Run(28);
            Assert.False(gift.button.Node.Active);
            ZovFrame.HideFrame(FrameData.FrameEnum.GetItemsFrame);
            // The gift hides after it is taken and is back 200 s later, except after the third of
            // the day.
            Skip(200);
            game.Run(1.5f);
            Assert.Equal(taken < 3, gift.button.Node.Active);
        }
        Assert.True(batteries.Count >= 3);

        Skip(24 * 3600);
        game.Run(1.5f);

        Assert.True(gift.button.Node.Active);
    }

    /// <summary>In a small harvest, without boxes, the upper edge of the key that takes it lies over the gift.</summary>
    [Fact]
    public void WhoTakesTheHarvestWithOneTapTooManyWatchesNoPlay()
    {
        var gift = game.Stage.Root.GetBelow<BatteryGift>()!.button;
        ZovFrame.ShowFrame(FrameEnum.OfflineHarvestFrame);
        game.Run(1);
        var key = Harvest.getbtn.Node;
        // A point a little left of the middle of the key and close to its upper edge, turned from
        // the key's own coordinates into those of the world. There the gift lies underneath once
        // the window has gone.
        var take = Vector2.Transform(key.Area!.Size * new Vector2(-0.1f, 0.45f), key.World);

        for (int tap = 0; tap < 2; tap++)
        {
            // A drag over no distance for a single frame is a tap at a place instead of on a
            // control, so the second one hits whatever lies there after the window has closed.
            game.Drag(take, default, Clock.Frame);
            game.Run(0.5f);
        }
        Assert.False(game.Shows(FrameEnum.OfflineHarvestFrame) || PuppetTheatre.Instance.Playing);

        // The gift is deaf only for a moment: 0.2 s later a deliberate tap must start its play.
        game.Run(0.2f);
        game.Tap(gift);
        Assert.True(PuppetTheatre.Instance.Playing);
    }

    [Theory]
    [InlineData(12, true)]
    [InlineData(0, false)]
    public void AfterALongAbsenceTheHarvestShowsItselfOnce(int hours, bool shown)
    {
        Collect(save: true);
        game.Settle();
        game = game.Relaunch(TimeSpan.FromHours(hours)).LetHarvestCome().Arrive();
        game.Run(2);
        Assert.Equal(shown, game.Stage.Root.GetBelow<OfflineHarvestFrame>() != null);

        ZovFrame.HideFrame(FrameEnum.OfflineHarvestFrame);
        // Coming home a second time in the same session must not open the window again.
        GameController.Instance.ToMainFrameState([FrameEnum.HomeUI]);
        game.Run(2);
        Assert.Null(game.Stage.Root.GetBelow<OfflineHarvestFrame>());
    }

    /// <summary>The machine comes into sight a second before the page of home.</summary>
    [Fact]
    public void AHarvestThatWasOpenedOnTheWayHomeDoesNotComeAgainByItself()
    {
        Collect(save: true);
        game.Settle();
        game = game.Relaunch(TimeSpan.FromHours(12)).LetHarvestCome();
        // Waits until the button is alive, on the screen and the topmost control at its own
        // middle. A tap any earlier would hit whatever still covers it.
        game.RunUntil(() => GameController.Instance.GetMachine()?.Get<Machine>()?.button is { Live: true } button
            && game.Middle(button.Node).Y > 0 && game.Stage.Pointer.Hit(game.Middle(button.Node))?.Node.GetAbove<Control>() == button);
        game.Tap(Machine.button);
        game.Run(2.5f);
        Assert.IsType<HomeUI>(ZovFrameManager.Instance!.FFrame);

        game.Tap(Harvest.Cross);
        game.Run(3);

        Assert.False(game.Shows(FrameEnum.OfflineHarvestFrame));
    }

    [Theory]
    [InlineData(1, 1.5f, 4)]
    [InlineData(0, 0, 0)]
    public void ATapJoltsTheWorldByAFewPixelsUnlessThatIsSwitchedOff(int shake, float least, float most)
    {
        StorageModule.SaveInt(StorageKey.Vibrator, shake);
        // The limits of 1.5 and 4 are in pixels, so the size of the screen has to be fixed.
        game.Stage.Resize(new(540, 960));
        var camera = game.Stage.Camera!;
        game.Tap(Machine.button);

        // Each round measures first and then moves on by one frame, so the largest shift within
        // twelve frames is found. By then the camera must rest again.
        float furthest = Enumerable.Range(0, 12).Max(_ =>
        {
            float pixels = Vector2.Distance(camera.Screen(camera.Jolt), camera.Screen(default));
            game.Frame();
            return pixels;
        });

        Assert.InRange(furthest, least, most);
        Assert.Equal(default, camera.Jolt);
    }

    [Fact]
    public void AFrameWithoutNewsAllocatesNothing()
    {
        // A full charge and a battery keep both countdowns running, and 20 s pass before the
        // frames are counted.
        Collect(MachineModule.FullCharge, save: true);
        Give(1);
        game.Run(20);

        // Once a second a countdown has a new text, and the gift looks at the date.
        int busy = Enumerable.Range(0, 120).Count(_ =>
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            game.Frame();
            return GC.GetAllocatedBytesForCurrentThread() > before;
        });

        Assert.InRange(busy, 0, 14);
    }

    /// <summary>
    /// Saves, closes the game for some hours, reopens it and taps the machine, which opens the
    /// window if a harvest is due. The batteries are given before the save so that they outlast the
    /// closing. The field game holds another game afterwards, so take gold, controls and listeners
    /// only after this call.
    /// </summary>
    void Wake(int hours = 12, int batteries = 0)
    {
        Give(batteries);
        Collect(save: true);
        game.Settle();
        game = game.Reopen(TimeSpan.FromHours(hours));
        game.Run(12);
        game.Tap(Machine.button);
        game.Run(2);
    }
}
