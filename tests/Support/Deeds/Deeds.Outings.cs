/*
 * Prepares and finds the keys of errands, extra tries, batteries and the machine's harvest, and
 * the one that doubles a fight's reward. Board and Night set the state that Note and Harvest later
 * look for, and TryMore builds a whole deed for each kind of page with tries. Where the awaited
 * state is gone, those helpers give null and the deed is passed over.
 */
namespace Support;

// Errands, challenges, fights and the machine.
public static partial class Deeds
{
    const int Minutes = 30, BatteryItem = 5000, Tins = 3;

    static int BatteryDrop => Con.Int("BatteryGiftDropID");

    static Deed[] Outings =>
    [
        new("an errand", () => Board(DisType.None), game =>
        {
            // A hero must be chosen before the note can be sent, so that press belongs to the way
            // and only SendBtn is the deed.
            if (Note(game, DisType.None) is not { } note) return null;
            game.Press(note.SelectBtn);
            return note.SendBtn;
        }, ("away", 1)),
        new("an errand's reward", () => Board(DisType.ING), game => Note(game, DisType.Done)?.SendBtn,
            ("away", -1), ("diamonds", 7), ($"tries of {ErrandBoard.Tries}", -1)),
        TryMore("the boss", ExplorePages.Boss, ExtraTry.Gold),
        TryMore("the ladder", ExplorePages.Ladder, ExtraTry.Diamond),
        TryMore("the nest", ExplorePages.Eggs, ExtraTry.Egg),
        TryMore("errands", ExplorePages.Errands, ExtraTry.Dispatch),
        new("a doubled reward", () => { }, game =>
        {
            // The drop belongs to the fight that is going on, so it can be planted only after
            // setting out and must be there before the win. The 5 screws listed are those of the
            // doubling; the win itself comes before the press.
            game.SetOut();
            Drops(GameController.Instance.roomFight!.fs.DropID, Screw, 5);
            game.Win();
            return game.Result<BattleResultFrame>().DoubleRewardBtn_2;
        }, ("plays", 1), ("screw", 5)) { Alone = true },
        new("a battery for a play", () => Drops(BatteryDrop, BatteryItem),
            game => game.Paper<GetBatteryADFrame>(() => ZovFrame.ShowFrame(FrameEnum.GetBatteryADFrame)).WatchBtn,
            ("batteries", 1), ("plays", 1), ($"tries of {BatteryGift.DailyCounter}", -1)),
        new("a level's battery", () => Drops(BatteryDrop, BatteryItem),
            game => game.Paper<GetBatteryFrame>(() => ZovFrame.ShowFrame(FrameEnum.GetBatteryFrame)).btn, ("batteries", 1))
        { LeavesNoMark = true },
        new("the harvest", Night, game => Harvest(game)?.getbtn, ("box_tin", Tins)),
        new("the harvest for a play", Night, game => Harvest(game)?.adgetbtn, ("box_tin", 2 * Tins), ("plays", 1)),
        new("a hot machine", () => { }, game => game.Paper<MachineAdTips>(() => ZovFrame.ShowFrame(FrameEnum.MachineAdTips)).okbtn, ("plays", 1)),
    ];

    /// <summary>All errands are alike, and only the new heroes are fit for them.</summary>
    static void Board(DisType state)
    {
        // The same time, reward and demands for all rows, so it doesn't matter which errand is on
        // the board: one hero with 6 stars, 30 minutes, 7 diamonds.
        foreach (var job in DisPatchData.All)
            Planted.Row(job, task =>
            {
                (task.Bg, task.PropType, task.PropsNum, task.Time, task.People) = (3, ItemTools.ID_Diamond, 7, Minutes, 1);
                (task.RequiredStars, task.RequiredElement, task.RequiredOccupation) = (6, [1], []);
            });
        var hero = Some.Hero(Rhea, star: 6);
        hero.isDisPatch = state != DisType.None;
        // The hero is written back after the change, so that his mark agrees with the errand that
        // names him.
        DataModule.SetHeroData(hero.id, hero);
        // Begun 30 × 60 = 1800 seconds ago, the errand is just due. It is stored as ING, yet Find
        // looks for it as Done.
        long since = TimeModule.Instance.CurSeverTimeStamp() - Minutes * TimeSpan.SecondsPerMinute;
        Errand[] errands = [state == DisType.None ? Errand.Idle(1) : new(1, since, state, [hero.id]), Errand.Idle(2), Errand.Idle(3)];
        DataModule.DispatchList = [.. errands.Select(errand => $"{errand}")];
    }

    static DispatchItem? Note(Game game, DisType state) => game.Page<DisPatchUI>(DisPatchUI.Show).Notes.Find(note => note.Type == state);

    /// <summary>
    /// FirstClick is set to 0 in Given. Each deed then trades one of the day's plays for one try,
    /// and gives null when no play is left.
    /// </summary>
    static Deed TryMore(string at, int page, ExtraTry extra)
    {
        return new($"a try more at {at}", () => Left(extra.FirstClick, 0), Offer,
            ("plays", 1), ($"tries of {extra.Tries}", 1), ($"tries of {extra.Plays}", -1))
        { Says = "buy_success" };

        Button? Offer(Game game)
        {
            if (TimeLeftCountModule.Instance.GetCount(extra.Plays) < 1) return null;
            // Errands have a page of their own; the others are found among the challenge modes by
            // number, and Single throws unless just one fits.
            TriesPage tries = page == ExplorePages.Errands ? game.Page<DisPatchUI>(DisPatchUI.Show)
                : game.Page<ChallengePage>(ChallengeMode.All.Single(mode => mode.Page == page).Show);
            return game.Paper<ShowAdTips>(() => game.Tap(tries.AddTimeBtn)).okbtn;
        }
    }

    /// <summary>
    /// Fills the first box value, the one that Harvest reads. As the player's machine stands still,
    /// it stays at 3 until collected.
    /// </summary>
    static void Night() => CoreDataModule.Instance.Set(DataModule.Key_BoxValue + 0, (double)Tins);

    /// <summary>
    /// Null after either harvest was taken, since both keys empty the same boxes: one pays 3 tins,
    /// the one for a play 6.
    /// </summary>
    static OfflineHarvestFrame? Harvest(Game game) => MachineModule.Instance.TotalBoxValues()[0] < Tins ? null
        : game.Paper<OfflineHarvestFrame>(() => ZovFrame.ShowFrame(FrameEnum.OfflineHarvestFrame));
}
