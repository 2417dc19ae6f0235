/*
 * Brings the gold machine into a chosen state and stops the game at a chosen moment. The screens
 * start from Tapped, directly or through Heated, Charged or Morning, so they share the same empty
 * battery; only the offer window is opened without it. Then lets the remaining seconds pass.
 */
namespace Support;

/// <summary>The gold machine in each of its moods, and its two windows.</summary>
static class MachineScreens
{
    /// <summary>
    /// Looked up anew on each use, because the machine belongs to the game now running. It throws
    /// before a game is seated.
    /// </summary>
    static Machine Machine => GameController.Instance.GetMachine()!.Get<Machine>()!;

    [Screen("machine")]
    static Game AtRest(Sitting sitting) => Then(Tapped(sitting, 0), 14);

    [Screen("machine-warm")]
    static Game Warm(Sitting sitting) => Then(Tapped(sitting, 1), 5);

    [Screen("machine-hot")]
    static Game Hot(Sitting sitting) => Then(Tapped(sitting, 5), 5);

    [Screen("machine-taps")]
    static Game Taps(Sitting sitting) => Tapped(sitting, 36);

    [Screen("machine-sneeze")]
    static Game Sneeze(Sitting sitting) => Then(Heated(sitting), 15);

    [Screen("machine-battery-in")]
    static Game BatteryIn(Sitting sitting) => Then(Charged(sitting), 0.33f);

    [Screen("machine-battery")]
    static Game Battery(Sitting sitting) => Then(Charged(sitting), 34);

    [Screen("machine-battery-out")]
    static Game BatteryOut(Sitting sitting) => Then(Charged(sitting), 60.4f);

    [Screen("machine-offer")]
    static Game Offer(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.MachineAdTips));

    [Screen("machine-morning")]
    static Game Morning(Sitting sitting)
    {
        var game = Tapped(sitting, 0);
        // The clock jumps 9 hours, 41 minutes and 7 seconds at once, with no frame in between.
        game.Stage.Clock.Skip(new(9, 41, 7));
        game.Tap(Machine.button);
        return Then(game, 2);
    }

    /// <summary>The same after a quarter of an hour in the game, without a tap on the machine.</summary>
    [Screen("machine-break")]
    static Game Break(Sitting sitting)
    {
        var game = Tapped(sitting, 1);
        // Goes minute by minute with a frame after each, so the game sees fifteen short steps and
        // not one long absence as in Morning.
        for (int minute = 0; minute < 15; minute++)
        {
            game.Stage.Clock.Skip(TimeSpan.FromMinutes(1));
            game.Frame();
        }
        game.Tap(Machine.button);
        return Then(game, 2);
    }

    [Screen("machine-harvest")]
    static Game Harvest(Sitting sitting)
    {
        var game = Morning(sitting);
        // Relies on Morning having left the harvest window open.
        game.Tap(game.Stage.Root.GetBelow<OfflineHarvestFrame>()!.getbtn);
        game.Run(4);
        ZovFrame.HideFrame(FrameEnum.GetItemsFrame);
        return Then(game, 0.45f);
    }

    static Game Tapped(Sitting sitting, int taps)
    {
        var game = Game.Sit(sitting);
        // Clears the battery and its start time, so that no charge carried by the player warms the
        // machine.
        Some.Change(() =>
        {
            DataModule.Battery = 0;
            CoreDataModule.Instance.Set(DataModule.Key_BatteryStartST, 0L);
        });
        game.Run(2);
        // Each tap is followed by 0.16 seconds, so 36 taps take 5.76 seconds of game time.
        for (int tap = 0; tap < taps; tap++)
        {
            game.Tap(Machine.button);
            game.Run(0.16f);
        }
        return game;
    }

    static Game Heated(Sitting sitting)
    {
        var game = Tapped(sitting, 0);
        NoticeTool.Broadcast(NoticeEnum.HARVESTGROUND_X5);
        return game;
    }

    static Game Charged(Sitting sitting)
    {
        var game = Tapped(sitting, 1);
        Some.Change(() => DataModule.Battery = 3);
        // Waits for the charge itself, so the seconds in the battery screens count from the moment
        // it takes hold.
        game.RunUntil(MachineModule.Instance.IsEnergy);
        return game;
    }

    static Game Then(Game game, float seconds)
    {
        game.Run(seconds);
        return game;
    }
}
