/*
 * Prepares the small windows that lie over a page: tips, toasts, waiting signs, the last-wave
 * warning and the transition. Most are shown by the action given to Game.Sit. Those that must be
 * caught while still moving go through Midway, which opens them only after the game has sat down
 * and then runs an exact time; KitScreens uses it as well.
 */
namespace Support;

static class DialogScreens
{
    [Screen("tips")]
    static Game Tips(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowTips("TIPS", "ARENADEFENCETIPS"));

    /// <summary>
    /// The price goes with the OK key as a list of numbers, while Diamonds passes its 120 as text.
    /// </summary>
    [Screen("tips-cost")]
    static Game TipsWithCost(Sitting sitting) =>
        Game.Sit(sitting, () => ZovFrame.ShowTips("TIPS", "ARENANOTIMES", new("cancel", () => { }), new("OK", () => { }, [120])));

    [Screen("tips-play")]
    static Game Play(Sitting sitting) => Game.Sit(sitting, () =>
        ZovFrame.ShowAdTips("TIPS", "ui_theatre_text", "ui_theatre_watch", "cancel", default, _ => { }));

    [Screen("tips-diamonds")]
    static Game Diamonds(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowDiamondTips("TIPS", "ARENANOTIMES", "OK", "cancel", "120", () => { }));

    [Screen("tips-focus")]
    static Game Focus(Sitting sitting)
    {
        var game = Diamonds(sitting);
        // Shift with Tab steps through the controls backwards. No time is run afterwards, so the
        // result is what the key press alone has done.
        game.Stage.Keyboard.Press(Key.Tab, shift: true);
        return game;
    }

    [Screen("toast")]
    static Game Toasts(Sitting sitting) => Game.Sit(sitting, () =>
    {
        // Both tips are shown with no time between them, so the second arrives while the first is
        // still new.
        ZovFrame.ShowFrame(FrameEnum.SystemTip, ["ad_not_load"]);
        ZovFrame.ShowFrame(FrameEnum.SystemTip, ["General_tips"]);
    });

    [Screen("elements")]
    static Game Elements(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.TipsHuke));

    [Screen("rarities")]
    static Game Rarities(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.TipsSignFrame));

    [Screen("last-wave")]
    static Game LastWave(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.WarningFrame));

    [Screen("busy")]
    static Game Busy(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.LoadingFrame, [30f, "buying"]));

    [Screen("busy-server")]
    static Game BusyServer(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.LoadingServerFrame, [0.1f, "Loading"]));

    [Screen("transition")]
    static Game Transition(Sitting sitting) => Midway(sitting, 0.7f, () => ZovFrame.ShowFrame(FrameEnum.TransitionFrame));

    /// <summary>
    /// The same frame as in Transition, stopped at 0.27 seconds instead of 0.7.
    /// </summary>
    [Screen("transition-opening")]
    static Game TransitionOpening(Sitting sitting) => Midway(sitting, 0.27f, () => ZovFrame.ShowFrame(FrameEnum.TransitionFrame));

    [Screen("tips-opening")]
    static Game TipsOpening(Sitting sitting) => Midway(sitting, 0.04f, () => ZovFrame.ShowTips("TIPS", "ARENADEFENCETIPS"));

    /// <summary>A game some seconds after something was opened in it.</summary>
    public static Game Midway(Sitting sitting, float seconds, Action open)
    {
        // The game sits without an action, so that the seconds below are counted from the opening
        // and nothing else.
        var game = Game.Sit(sitting);
        open();
        game.Run(seconds);
        return game;
    }
}
