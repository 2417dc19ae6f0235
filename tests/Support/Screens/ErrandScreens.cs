/*
 * Prepares the errands page, the egg tree with its windows, and the drilling machine. The errand
 * screens start from Errands, which writes three records and shows the page, and then wait or tap
 * their way on. The tree screens start from AtTree, which stores eggs and branch levels, shows the
 * tree and only then opens a window over it. PlaceDrill is public and works on the game that is
 * running, so it must be called after one has started.
 */
namespace Support;

/// <summary>The errands, the egg tree and the drill.</summary>
public static class ErrandScreens
{
    const int Roots = ConfigInGame.StartTree1ID;

    /// <summary>Stands a drill where the gold machine was.</summary>
    public static DrillingMachine PlaceDrill()
    {
        // Without a machine in the running game this yields null, and the lines below throw.
        var machine = GameController.Instance.GetMachine()!;
        var drill = Template.Make<DrillingMachine>();
        // The machine is only switched off and stays in the tree; the drill takes over its
        // position and parent.
        machine.Active = false;
        drill.Node.Position = machine.Position;
        drill.Node.Parent = machine.Parent;
        return drill;
    }

    [Screen("errands")]
    static Game AtRest(Sitting sitting)
    {
        var game = Errands(sitting);
        // Until the finished party has run home across its note.
        game.Run(1.5f);
        return game;
    }

    static Game Errands(Sitting sitting) => Game.Sit(sitting, () =>
    {
        long now = TimeModule.Instance.CurSeverTimeStamp();
        int[] heroes = [Some.Hero(6002, star: 3).id, Some.Hero(6001, star: 3).id, Some.Hero(6008, star: 3).id, Some.Hero(6004, star: 3).id];
        // The heroes are made first because their ids are written into the records. The first two
        // records have a start time, 90,000 and 700 before now, and two heroes each; the third has
        // zeros in those places.
        Some.Change(() => DataModule.DispatchList =
            [$"18-{now - 90_000}-1-{heroes[0]}/{heroes[1]}", $"15-{now - 700}-1-{heroes[2]}/{heroes[3]}", "13-0-0-0"]);
        ZovFrame.ShowFrame(FrameEnum.DisPatchUI, [false]);
    });

    [Screen("errands-picker")]
    static Game Picker(Sitting sitting)
    {
        var game = Errands(sitting);
        // Hero 6007 is in none of the records, so he is not yet away on an errand.
        Some.Hero(6007, star: 3);
        game.Tap(game.Page<DisPatchUI>().Notes[2].ItemParent.Children[0]);
        // The hero list is read only after this run, when the first tap has had time to take
        // effect.
        game.Run(1);
        game.Tap(game.Page<DisPatchUI>().HeroParent.Children[0]);
        game.Run(1);
        return game;
    }

    [Screen("errands-leaving")]
    static Game Leaving(Sitting sitting)
    {
        var game = Errands(sitting);
        var note = game.Page<DisPatchUI>().Notes[2];
        Some.Hero(6007, star: 3);
        game.Run(2);
        game.Tap(note.SelectBtn);
        // Both taps fall in the same moment, so the 0.6 seconds count from the sending.
        game.Tap(note.SendBtn);
        game.Run(0.6f);
        return game;
    }

    [Screen("eggtree")]
    static Game EggTree(Sitting sitting) => AtTree(sitting, () => { });

    [Screen("eggtree-feed")]
    static Game Feed(Sitting sitting) => AtTree(sitting, () => TreeUpGradeFrame.Show(Roots));

    [Screen("eggtree-full")]
    static Game Full(Sitting sitting) => AtTree(sitting, () => TreeUpGradeFrame.Show(ConfigInGame.StartTree2ID));

    /// <summary>
    /// Roots + 3 and 164 repeat the branch level and the eggs that AtTree stores; keep them in
    /// step.
    /// </summary>
    [Screen("eggtree-roll")]
    static Game Roll(Sitting sitting) => AtTree(sitting, () => TreeUpGradingFrame.Show(true, Roots, Roots + 3, 164, null));

    [Screen("eggtree-grown")]
    static Game Grown(Sitting sitting) => AtTree(sitting, () => TreeUpGradeSuccessFrame.Show(Roots, Roots + 3, null));

    [Screen("eggtree-failed")]
    static Game Failed(Sitting sitting) => AtTree(sitting, () => TreeUpGradeFailedFrame.Show(Roots, Roots + 3, 164));

    [Screen("eggtree-nest")]
    static Game Nest(Sitting sitting) => AtTree(sitting, () => ZovFrame.ShowFrame(FrameEnum.CollectFrame));

    [Screen("eggtree-done")]
    static Game Done(Sitting sitting) => AtTree(sitting, () =>
    {
        // The tree frame is already showing when these values change, so UpdateUI has to follow
        // for them to appear.
        Some.Change(() =>
        {
            // Zip pairs by position and stops at the shorter side, so the top rows in TreeData
            // must come in the same order as the branches.
            foreach (var (branch, top) in TreeModule.Branches.Zip(TreeData.All.Where(TreeModule.IsTop))) DataModule.treeData[branch] = top.TreeID;
            DataModule.Egg = 4320;
        });
        ((TreeFrame)ZovFrameManager.Instance!.FFrame!).UpdateUI();
    });

    [Screen("drill")]
    static Game Drill(Sitting sitting)
    {
        var game = Game.Sit(sitting, () => PlaceDrill());
        game.Run(5);
        return game;
    }

    static Game AtTree(Sitting sitting, Action open) => Game.Sit(sitting, () =>
    {
        Some.Change(() =>
        {
            DataModule.Egg = 164;
            DataModule.CollectEgg = 23;
            DataModule.treeData[Roots] = Roots + 3;
            // The second branch gets the second top row, which rests on the same order of rows
            // that Done uses.
            DataModule.treeData[ConfigInGame.StartTree2ID] = TreeData.All.Where(TreeModule.IsTop).ElementAt(1).TreeID;
        });
        // The tree is shown after its data is stored and before the caller's window, which
        // therefore opens over it.
        TreeFrame.Show();
        open();
    });
}
