/*
 * Stages the sandbox, the community and rating windows and the workshop's tools, mostly by tapping
 * real buttons. Sandbox fills both sides in an empty game and also serves the sandbox screens
 * here. Rated and Loose work on a seated game: Rated writes the settings, opens the window and
 * taps the answer, and Loose shows a window by its type.
 */
namespace Support;

public static class WorkshopScreens
{
    /// <summary>The sandbox with nobody logged in, and these creatures of its list on either side.</summary>
    public static Game Sandbox(Sitting sitting, int[] mine, int[] theirs)
    {
        var game = Game.Empty();
        // Game.Empty is not given the sitting, so its size is applied here, before the scene
        // opens.
        game.Stage.Resize(new(sitting.Width, sitting.Height));
        game.Stage.Open(SandboxScene.Name);
        game.Run(0.1f);
        var panel = game.Stage.Scene.GetBelow<ArtScene_GMFrame>()!;
        game.Tap(panel.btn1);
        game.Run(0.1f);
        // Index numbers the two lists, 0 for mine and 1 for theirs, and that number selects the
        // party. With [0, 5] and [9], entries 0 and 5 go to party 0 and entry 9 to party 1.
        // Entries are positions in the panel's list, so reordering that list changes who is
        // picked.
        foreach (var (side, entries) in new[] { mine, theirs }.Index())
            foreach (int entry in entries)
            {
                panel.dpParty.Index = side;
                game.Tap(panel.Content.Children[entry]);
                game.Tap(panel.btnHandle);
            }
        return game;
    }

    [Screen("community")]
    static Game Community(Sitting sitting) => Game.Sit(sitting, () =>
    {
        const string page = "http://localhost/";
        // The copy keeps the other settings, and it must be in place before the window opens.
        Settings.Current = Settings.Current with { CommunityChat = page, CommunityNews = page, CommunityForum = page };
        ZovFrame.ShowFrame(FrameEnum.CommunityFrame);
    });

    [Screen("rate")]
    static Game Rate(Sitting sitting) => Rated(sitting, 4, accepted: false);

    [Screen("rate-thanks")]
    static Game Thanks(Sitting sitting) => Rated(sitting, 5, accepted: true);

    [Screen("rate-letter")]
    static Game Letter(Sitting sitting) => Rated(sitting, 2, accepted: true, mail: "localhost");

    [Screen("rate-honest")]
    static Game Honest(Sitting sitting) => Rated(sitting, 2, accepted: true);

    [Screen("workshop")]
    static Game Commands(Sitting sitting)
    {
        var game = Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.GMFrame));
        // The command's number is the index of its button, so the buttons must stand in the order
        // of the enum.
        game.Tap(game.Stage.Root.GetBelow<GMFrame>()!.buttons[(int)GMCommand.MainLevel]);
        return game;
    }

    [Screen("workshop-one-command")]
    static Game OneCommand(Sitting sitting) => Loose<GMExFrame>(sitting);

    [Screen("workshop-test-window")]
    static Game TestWindow(Sitting sitting) => Loose<TestFrame>(sitting);

    [Screen("workshop-test-scene")]
    static Game TestScene(Sitting sitting)
    {
        var game = Game.Launch(sitting);
        game.Stage.Open("test_loader");
        game.Run(1);
        return game;
    }

    [Screen("workshop-sandbox")]
    static Game SandboxList(Sitting sitting) => Sandbox(sitting, [0, 5], [9]);

    [Screen("workshop-sandbox-fight")]
    static Game SandboxFight(Sitting sitting)
    {
        var game = Sandbox(sitting, [0, 5], [9, 10]);
        game.Tap(game.Stage.Scene.GetBelow<ArtScene_GMFrame>()!.btnRun);
        game.Run(3);
        return game;
    }

    static Game Rated(Sitting sitting, int stars, bool accepted, string mail = "")
    {
        var game = Game.Sit(sitting, () =>
        {
            Settings.Current = Settings.Current with { StorePage = "http://localhost/", MailHost = mail, MailFrom = mail, MailTo = mail };
            RateGame.Show(FrameEnum.GetBatteryFrame);
        });
        var window = game.Stage.Root.GetBelow<RateGame>()!;
        // Stars count from 1 and buttons from 0: 5 stars tap starButton[4], and 0 would fall
        // outside the list.
        game.Tap(window.starButton[stars - 1]);
        if (accepted) game.Tap(window.acceptButton);
        game.Run(0.6f);
        return game;
    }

    /// <summary>A window that has no kind, and so no way through the manager.</summary>
    static Game Loose<T>(Sitting sitting) where T : ZovFrame
    {
        var game = Game.Sit(sitting);
        // The type's name is also the prefab's name, so TestFrame asks for Prefabs/ui/TestFrame,
        // and renaming the class changes the path. The manager whose node becomes the parent has
        // to exist, hence the sitting first.
        game.Show<T>("Prefabs/ui/" + typeof(T).Name, ZovFrameManager.Instance!.Node);
        game.Run(1);
        return game;
    }
}
