/*
 * Shows the profile and settings windows over a seated game. Showing hands Game.Sit an action that
 * opens one window, while the settings screens pass their own action, which writes the switches
 * before SetFrame opens.
 */
namespace Support;

static class ProfileScreens
{
    [Screen("profile")]
    static Game Profile(Sitting sitting) => Showing(sitting, FrameEnum.PlayerProfileUI);

    [Screen("profile-name")]
    static Game Name(Sitting sitting)
    {
        var game = Showing(sitting, FrameEnum.ModifyNameUI);
        // The typing comes after Showing has opened the window, and the short run then gives the
        // game time to take the text in.
        game.Stage.Keyboard.Type("Wilhelmina the Third");
        game.Run(0.3f);
        return game;
    }

    [Screen("profile-face")]
    static Game Face(Sitting sitting) => Showing(sitting, FrameEnum.ModifyIconUI);

    [Screen("settings")]
    static Game Switches(Sitting sitting) => Game.Sit(sitting, () =>
    {
        AudioModule.Instance.Music = false;
        ZovFrame.ShowFrame(FrameEnum.SetFrame);
    });

    [Screen("settings-all")]
    static Game EveryRow(Sitting sitting) => Game.Sit(sitting, () =>
    {
        SDK_Configs.GM = true;
        AccountModule.Instance.SaveSdid("fb_1");
        StorageModule.SaveInt(StorageKey.Vibrator, 0);
        ZovFrame.ShowFrame(FrameEnum.SetFrame);
    });

    [Screen("settings-language")]
    static Game Language(Sitting sitting) => Showing(sitting, FrameEnum.LanguageFrame);

    static Game Showing(Sitting sitting, FrameEnum window) => Game.Sit(sitting, () => ZovFrame.ShowFrame(window));
}
