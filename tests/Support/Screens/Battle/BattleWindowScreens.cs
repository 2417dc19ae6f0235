/*
 * Brings the game to a line-up, a moment of a fight or a result window, and returns it there for
 * the picture. Play is the common path: it seats the player, performs the given steps and lets the
 * clock run on for a while. Ended and Idle are ready steps on top of it, one for a fight finished
 * by order and one for a fight in which the player does nothing. The fight itself is reached
 * through the global GameController, so steps that use Room must come after SetOut.
 */
namespace Support;

/// <summary>The windows before, over and after a fight.</summary>
static class BattleWindowScreens
{
    /// <summary>
    /// Looked up anew at each use, since every screen starts its own fight. It is null-forgiving,
    /// so using it before a fight exists throws.
    /// </summary>
    static RoomFight Room => GameController.Instance.roomFight!;

    [Screen("lineup")]
    static Game LineUp(Sitting sitting) => Play(sitting, game => game.LineUp());

    /// <summary>
    /// The harmony is arranged before the line-up opens, so that the window already finds it when
    /// the toggle unfolds the details.
    /// </summary>
    [Screen("lineup-open")]
    static Game Unfolded(Sitting sitting) => Play(Veteran(sitting), game =>
    {
        Outing.Harmony(CreatureElement.fire, level: 120);
        game.Tap(game.LineUp().OpenToggle);
    });

    /// <summary>
    /// The tap on the first cell is followed by just 0.15 seconds, less than the usual half second,
    /// so the picture shows what the tap has set going.
    /// </summary>
    [Screen("lineup-tower")]
    static Game Tower(Sitting sitting) =>
        Play(Veteran(sitting), game => game.Tap(game.LineUp(Outing.ToTower(GameController.TowerAttribute.water)).Cells.First()), then: 0.15f);

    [Screen("lineup-challenge")]
    static Game Challenge(Sitting sitting) => Play(sitting, game => game.LineUp(Outing.ToChallenge));

    [Screen("lineup-arena")]
    static Game Arena(Sitting sitting) => Play(Veteran(sitting), game => game.LineUp(Outing.ToArena));

    [Screen("lineup-defence")]
    static Game Defence(Sitting sitting) => Play(sitting, game => game.LineUp(Outing.ToDefence));

    /// <summary>Every monster and boss, as wide as the line-up shows them, so that all their names are proofread.</summary>
    [Screen("lineup-enemies")]
    static Game Enemies(Sitting sitting) => Game.Sit(sitting, () =>
    {
        var grid = new Node("Cards", At.Fill(), Wall.Blue,
            new Grid { Cell = new(178, 236), Gap = default, Columns = 6, Align = 0.5f, Padding = new(Top: 16) });
        grid.Parent = ZovFrameManager.Instance!.GetTransform(9);
        // Enemies are simply the creature rows not marked as heroes, so a new row in the data
        // turns up here without a change to the screen.
        foreach (var enemy in CreatureData.All.Where(row => !row.isHero))
        {
            var card = EnemyCard.Make(PreBattleFrame.EnemyWidth);
            card.Node.Parent = grid;
            card.Init(enemy.ID, star: 2);
        }
    });

    [Screen("fight-cards")]
    static Game Cards(Sitting sitting) => Play(sitting, game =>
    {
        var window = game.SetOut();
        game.Tap(window.AutoTog);
        // Energy is filled after the fight has begun, because it belongs to the heroes standing on
        // the field. The wait then ends as soon as one card reports that it can be used.
        ChargeSpecials();
        game.RunUntil(() => window.Node.AllBelow<SpSkillBtn>().Any(card => card.state == SpSkillBtn.SpSkillBtnState.canuse));
    });

    /// <summary>The guide's lesson in the first fight.</summary>
    [Screen("guide-special")]
    static Game Lesson(Sitting sitting) => Play(sitting, game =>
    {
        // The guide's step and the level are set before setting out, so that the fight starts
        // under the lesson's conditions. The wait ends when the lesson pauses the app, and the two
        // seconds of "then" are counted from that pause.
        Guided.Reach(GuideStep.SpecialReady);
        Some.Change(() => DataModule.MainLv = 1);
        game.SetOut();
        ChargeSpecials();
        game.RunUntil(() => AppControlModule.Instance.IsPause);
    }, then: 2);

    [Screen("fight-cut-in")]
    static Game CutIn(Sitting sitting) => Play(sitting, game =>
    {
        var window = game.SetOut();
        ChargeSpecials();
        // Stopping at the freeze makes the moment count from the start of the cut-in, not from the
        // start of the fight: at=0.2 is 0.2 seconds into the banner.
        game.RunUntil(() => window.CutIn.Freezes);
    }, then: sitting.Moment ?? 0.45f);

    /// <summary>A friend's special in the moment that calls for the last wave.</summary>
    [Screen("fight-two-banners")]
    static Game TwoBanners(Sitting sitting) => Play(sitting, game =>
    {
        var window = game.SetOut();
        // This condition acts as well as tests: at each check it fells the enemies, which drives
        // the fight through its waves until the warning for the last one is open.
        game.RunUntil(() =>
        {
            Fights.Fell(CreatureType.enimy);
            return ZovFrameManager.Instance!.HaveFrame(FrameEnum.WarningFrame);
        });
        // Every partner still standing must have a special here, whereas ChargeSpecials passes
        // over those without one. Filling them right after the warning appears is what brings the
        // two banners together.
        foreach (var hero in Fights.Standing(CreatureType.partner)) hero.GetSpSkill()!.curEnergy = 1000;
        game.RunUntil(() => window.CutIn.Freezes);
    }, then: sitting.Moment ?? 0.45f);

    [Screen("fight-challenge")]
    static Game Clock(Sitting sitting) => Play(sitting, game =>
    {
        game.SetOut(Outing.ToChallenge);
        // More than one item must have dropped, and the speed band must have finished, or it would
        // lie across the picture. Such a drop takes a while, hence the longer limit of 70.
        game.RunUntil(() => Room.BossItemNum > 1 && !game.Page<BattleBottomFrame>().CutIn.Node.GetBelow<SpeedBand>()!.Live, limit: 70);
    });

    /// <summary>The enemy who dropped it falls at once, and vanishes two seconds later.</summary>
    [Screen("fight-loot")]
    static Game Loot(Sitting sitting) => Play(Veteran(sitting), game =>
    {
        // Picks the first task item that leads to an egg fight. The test for a battle ID other
        // than 0 stands first, so that items without a battle are never looked up in the fight
        // table.
        game.SetOut(() => GameController.Instance.SpTask2PreBattleFrame(SpTaskItemData.All.First(item =>
            item.BattleID != 0 && SpTaskFightData.Get(item.BattleID).TaskType == (int)ConfigInGame.TaskType.Task_Egg)));
        game.RunUntil(() => Room.BossItemNum > 0, limit: 70);
        Fights.Fell(CreatureType.enimy);
    }, then: sitting.Moment ?? 0.8f);

    [Screen("fight-arena")]
    static Game Duel(Sitting sitting) => Play(sitting, game => game.SetOut(Outing.ToArena));

    [Screen("fight-pause")]
    static Game Pause(Sitting sitting) => Play(sitting, game =>
    {
        game.SetOut();
        game.Pause();
    });

    [Screen("result-won")]
    static Game Won(Sitting sitting) => Ended(sitting, enter: null, win: true);

    /// <summary>The moments in which the result takes the place of the fight: <c>of=lost</c>, <c>duel</c> or <c>challenge</c>, else a victory.</summary>
    [Screen("result-opening")]
    static Game Opening(Sitting sitting) => Play(sitting, game =>
    {
        // The subject chooses both the kind of fight and its outcome. With of=lost the switch
        // falls to null, an ordinary fight, and TaskFinish below gets false; of=duel sets out to
        // the arena and wins.
        game.SetOut(sitting.Subject switch { "duel" => Outing.ToArena, "challenge" => Outing.ToChallenge, _ => null });
        game.Run(6);
        Room.TaskFinish(sitting.Subject != "lost");
        // Waits for the first moment at which the outcome is known, so that the moment, 0.2
        // seconds by default, is counted from the decision.
        game.RunUntil(() => Room.Won != null);
    }, then: sitting.Moment ?? 0.2f);

    /// <summary>The last level of the road, won for the first time.</summary>
    [Screen("result-home")]
    static Game Home(Sitting sitting) => Ended(sitting with { Player = $"level{FloorFightData.GetNum()}" }, enter: null, win: true, after: 1);

    [Screen("result-joins")]
    static Game Joined(Sitting sitting) => Play(sitting, game =>
    {
        // The level's row is altered before the fight is won, so that the victory reads the
        // planted drop. A subject has to be a whole number, or int.Parse throws; without one
        // 600502 is used.
        Planted.Row(FloorFightData.Get(DataModule.MainLv), row => row.BreakDropID = int.Parse(sitting.Subject ?? "600502"));
        game.SetOut();
        Room.TaskFinish(true);
        game.Result<BattleResultFrame>();
    }, then: sitting.Moment ?? 2);

    [Screen("result-lost")]
    static Game Lost(Sitting sitting) => Ended(sitting, enter: null, win: false);

    [Screen("result-undecided")]
    static Game Undecided(Sitting sitting) => Idle(sitting, enter: null);

    [Screen("result-arena-undecided")]
    static Game UndecidedDuel(Sitting sitting) => Idle(sitting, Outing.ToArena);

    [Screen("result-arena")]
    static Game Duelled(Sitting sitting) => Play(sitting, game =>
    {
        game.SetOut(Outing.ToArena);
        // The rival is made up, and the server would refuse the duel.
        game.Server.Spoil("pvp/battle/upload", Faults.Reply("""{"result":0,"credit_diff":17}"""));
        // The made-up reply is already in place when the fight is finished, because finishing it
        // is what leads to the upload.
        game.Run(6);
        Room.TaskFinish(true);
        game.Result<BattleResultFrame>();
    });

    [Screen("result-boxes")]
    static Game Boxes(Sitting sitting) => Play(Veteran(sitting), game =>
    {
        game.SetOut(Outing.ToChallenge);
        // Waits until at least eight items have dropped before the win, so that the result has
        // boxes to show. NoBoxes ends the same kind of fight after two seconds instead.
        game.RunUntil(() => Room.BossItemNum > 7, limit: 70);
        Room.TaskFinish(true);
        game.Result<BattleResultBossFrame>();
    }, then: 1);

    [Screen("result-no-boxes")]
    static Game NoBoxes(Sitting sitting) => Ended(sitting, Outing.ToChallenge, win: true, after: 2);

    /// <summary>The last level has the longest numbers.</summary>
    [Screen("next-floor")]
    static Game NextFloor(Sitting sitting) =>
        Play(sitting with { Player = "level360" }, _ => ZovFrame.ShowFrame(FrameEnum.NextFloorFrame), then: 0.65f);

    [Screen("skill-rows")]
    static Game Rows(Sitting sitting) => Play(sitting, _ =>
    {
        var paper = Skin.Paper(At.Centre(920, 0), new Stack { Fits = true, Padding = 40 });
        paper.Parent = ZovFrameManager.Instance!.GetTransform(9);
        var hero = CreatureData.All.First();
        foreach (int group in hero.SkillGroupArray)
        {
            var row = SkillDetailItem.Make(At.Top(SkillDetailItem.Height, 0, 40));
            row.Node.Parent = paper;
            // Only the first skill group is switched on, so one picture shows a row in both
            // states.
            row.Toggle.IsOn = group == hero.SkillGroupArray[0];
            row.Init(group, lv: 42);
        }
        var bond = BuffDetailItem.Make(margin: 40);
        bond.Node.Parent = paper;
        bond.Init(new() { desc = "ui_prebattle_harmony_text", iconpaths = [.. CreatureData.All.Take(4).Select(row => row.IconPath)] });
    });

    /// <summary>
    /// Returns a changed copy, so the language, size, subject and moment asked for are kept, but a
    /// player named on the command line is overridden.
    /// </summary>
    static Sitting Veteran(Sitting sitting) => sitting with { Player = "veteran" };

    /// <summary>A strong band would win, and a weak one fall, before anybody is ready.</summary>
    static void ChargeSpecials()
    {
        foreach (var hero in Fights.Standing(CreatureType.partner).Take(2))
            if (hero.GetSpSkill() is { } special) special.curEnergy = special.NeedEnergy;
    }

    /// <summary>
    /// Finishes the fight by order after the given seconds, so the outcome does not depend on how
    /// the band fares. A null "enter" is passed on to SetOut for an ordinary fight.
    /// </summary>
    static Game Ended(Sitting sitting, Action? enter, bool win, float after = 9) => Play(sitting, game =>
    {
        game.SetOut(enter);
        game.Run(after);
        Room.TaskFinish(win);
        game.Result<ResultFrame>();
    });

    static Game Idle(Sitting sitting, Action? enter) => Play(sitting, game =>
    {
        game.SetOut(enter);
        // Set before idling, so that the reply is ready whenever the fight runs out. It is set for
        // ordinary fights too, since both kinds share this path.
        game.Server.Spoil("pvp/battle/upload", Faults.Reply("""{"result":0,"credit_diff":0}"""));
        game.Idle();
        game.Result<ResultFrame>();
    });

    /// <summary>
    /// "then" is counted from the end of the steps. A step that waits for an event therefore makes
    /// that event second zero of the picture.
    /// </summary>
    static Game Play(Sitting sitting, Action<Game> steps, float then = 0.5f)
    {
        var game = Game.Sit(sitting);
        steps(game);
        game.Run(then);
        return game;
    }
}
