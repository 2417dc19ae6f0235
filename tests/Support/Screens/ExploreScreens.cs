/*
 * Prepares the explore hub, the challenge pages and the towers. Far sits the game as "veteran"
 * whatever player was asked for, while Until still reads the caller's own sitting; that is how the
 * player's name can carry a number of seconds without changing who plays. AtFloor sets a tower's
 * level and shows its page, and Over opens a further window on top and waits for it. Screens
 * without a moving moment ignore the seconds.
 */
using System.Globalization;

namespace Support;

/// <summary>The hub and what lies behind it. Where something moves, seconds named as the player move the moment: player=0.5,1,1.5.</summary>
static class ExploreScreens
{
    [Screen("explore")]
    static Game Hub(Sitting sitting) => Far(sitting, TurnToHub);

    [Screen("explore-locked")]
    static Game Locked(Sitting sitting) => Game.Sit(sitting with { Player = "level15" }, TurnToHub);

    [Screen("explore-unlock")]
    static Game Unlock(Sitting sitting)
    {
        var game = Game.Sit(sitting with { Player = "level15" });
        // Must be set before the hub is turned to, so that the hub opens with an unlock waiting.
        // The level is read after the game has sat down as "level15".
        ZovFrameManager.Instance!.UnlockExploreId = DataModule.MainLv;
        TurnToHub();
        // The sitting passed on is the caller's, not the copy with "level15", so its player may
        // still name the seconds.
        return Until(game, sitting, 1.5f);
    }

    [Screen("challenge-boss")]
    static Game Boss(Sitting sitting) => Far(sitting, ChallengeMode.Boss.Show);

    [Screen("challenge-boss-skill")]
    static Game BossSkill(Sitting sitting)
    {
        var game = Boss(sitting);
        game.Tap(game.Page<SpTaskDragon>().Skill_2);
        return Until(game, sitting, 0.5f);
    }

    [Screen("challenge-ladder")]
    static Game Ladder(Sitting sitting) => Far(sitting, ChallengeMode.Ladder.Show);

    [Screen("challenge-eggs")]
    static Game Eggs(Sitting sitting) => Far(sitting, ChallengeMode.Eggs.Show);

    [Screen("challenge-no-tries")]
    static Game NoTries(Sitting sitting)
    {
        var game = Far(sitting, () =>
        {
            // The tries are eaten before the page opens, so the tap on the fight key below meets a
            // page that already knows of it.
            TimeLeftCountModule.Instance.Eat(ExtraTry.Egg.Tries);
            ChallengeMode.Eggs.Show();
        });
        game.Tap(game.Page<SpTaskTree>().FightBtn);
        return Until(game, sitting, 1);
    }

    [Screen("challenge-fight")]
    static Game CountDown(Sitting sitting)
    {
        var game = Boss(sitting);
        // The tap is handed to SetOut as an action instead of being made directly, because it
        // leaves the page for a fight.
        game.SetOut(() => game.Tap(game.Page<SpTaskDragon>().FightBtn));
        return Until(game, sitting, 4);
    }

    [Screen("challenge-list")]
    static Game Levels(Sitting sitting) => Far(sitting, () => SpTaskUI.Show(ExplorePages.Boss));

    [Screen("challenge-list-menu")]
    static Game Menu(Sitting sitting) => Far(sitting, () =>
    {
        SpTaskUI.Show(ExplorePages.Eggs);
        var list = ((SpTaskUI)ZovFrameManager.Instance!.FFrame!).ItemParent;
        // The entries are taken from the end: the last one gets the first template named here. Zip
        // stops at the shorter side, so at most three rows are made.
        foreach (var (row, entry) in ((string[])["SpTaskItem1", "SpTaskItem1", "SpTaskItem2"]).Zip(SpTaskItemData.All.Reverse()))
        {
            // The content has no menus, so none of its rows leads anywhere.
            Planted.Row(entry, card => card.NextPage = card.Page);
            ObjTools.CreateFromTemplate(list, "Prefabs/ui/" + row)!.Get<ISpTaskItem>()!.Init(entry);
        }
    });

    [Screen("tower")]
    static Game Dust(Sitting sitting) => AtFloor(sitting, Tower.Dust, 24);

    [Screen("tower-foot")]
    static Game Foot(Sitting sitting) => AtFloor(sitting, Tower.Fire, 0);

    /// <summary>
    /// The level follows the number that the data gives, so it moves along when floors are added.
    /// </summary>
    [Screen("tower-top")]
    static Game Top(Sitting sitting) => AtFloor(sitting, Tower.Water, DustFightData.GetNum());

    [Screen("tower-climb")]
    static Game Climb(Sitting sitting)
    {
        var game = AtFloor(sitting, Tower.Wind, 10);
        // AtFloor has already shown this page with false; showing it again with true starts the
        // climb, and the seconds count from here.
        ZovFrame.ShowFrame(FrameEnum.DustTaskUI, [true]);
        return Until(game, sitting, 2.2f);
    }

    [Screen("tower-board")]
    static Game Board(Sitting sitting) => Over(Dust(sitting), RankWindow.Show);

    [Screen("tower-board-empty")]
    static Game EmptyBoard(Sitting sitting)
    {
        var game = Foot(sitting);
        // The two replies must be in place before the board opens and asks for them. They hold a
        // result and no ranks.
        game.Server.Spoil("tower_top", Enumerable.Repeat(Faults.Reply("""{"result":1}"""), 2));
        return Over(game, RankWindow.Show);
    }

    [Screen("tower-fund")]
    static Game Fund(Sitting sitting) => Over(Dust(sitting), () =>
    {
        // The fund's record is written before the window opens, so the window is built with its
        // free part already set.
        Some.Change(() => DataModule.SetFundDataInfo(2, new() { FundID = 2, Free = true }));
        GrowthFundWindow.Show();
    });

    static void TurnToHub() => ZovFrame.TurnFrame(FrameEnum.ExploreUI);

    static Game Far(Sitting sitting, Action? open = null) => Game.Sit(sitting with { Player = "veteran" }, open);

    /// <summary>
    /// The level is stored while the game sits; the attribute is set afterwards, and both come
    /// before the page is shown.
    /// </summary>
    static Game AtFloor(Sitting sitting, Tower tower, int level) => Over(Far(sitting, () => DataModule.SetSpTaskLv(tower.Type, level)), () =>
    {
        GameController.Instance.TA = tower.Attribute;
        ZovFrame.ShowFrame(FrameEnum.DustTaskUI, [false]);
    });

    static Game Over(Game game, Action open)
    {
        open();
        game.Run(1.15f);
        return game;
    }

    static Game Until(Game game, Sitting sitting, float seconds)
    {
        // A player named "0.5" runs half a second; "veteran" or no player at all fails to parse
        // and leaves the default. The invariant culture makes the point the decimal sign on every
        // machine.
        game.Run(float.TryParse(sitting.Player, CultureInfo.InvariantCulture, out float named) ? named : seconds);
        return game;
    }
}
