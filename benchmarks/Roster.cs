/*
 * Times the hero windows of an account that is filled up to Parameters.RosterSize. Both benchmarks
 * fill the roster first, then pass each deed to SlowestFrame with a step that puts the screen back
 * before it. Their order matters: the scrolling figures use the window that the last opening round
 * left on the screen.
 */
namespace Benchmarks;

/// <summary>The hero list of a full roster, and a key that is held on its best hero.</summary>
public static class Roster
{
    const int Times = 7, OpeningFrames = 30, Flight = 40;
    const double Budget = 16.6, BatchBudget = 250;

    [Bench("roster")]
    public static IEnumerable<Reading> Full()
    {
        using var game = Game.Home("veteran");
        var kinds = CreatureData.All.Where(row => row.isHero).ToArray();
        // Levels run from 1 to 100 and stars from 1 to 6, while the kinds take turns: an i of 107
        // gives level 8 and star 6. Heroes already owned are kept, as counting starts after them.
        for (int i = DataModule.HeroCount; i < Parameters.RosterSize; i++) Some.Hero(kinds[i % kinds.Length].ID, level: i % 100 + 1, star: i % 6 + 1);
        using var driver = new Driver(game);

        yield return driver.Time($"a list of {DataModule.HeroCount} heroes opens", Slowest(OpenList, before: GoHome), Budget);
        // GoHome runs before each opening and not after it, so the list of the last round is still
        // open here.
        var list = ((HeroListUI)ZovFrameManager.Instance!.FFrame!).loopRect;
        var flying = driver.Measure(with: () =>
        {
            // The remainder takes the list back to its start: with a range of 1000, an offset of
            // 980 is followed by 20.
            list.Offset = (list.Offset + Flight) % list.Range;
            game.Frame();
        });
        yield return driver.Time("a whole frame while it flies", flying.Milliseconds, Budget);

        int id = HeroModule.Instance.HeroIds[0];
        yield return driver.Time("a hero's window opens", Slowest(() => HeroDetailFrame.Show(id, "H"), before: GoHome), Budget);
        // Nothing is put back between the rounds, so the same hero is levelled again in each.
        yield return driver.Time("a level is saved", Slowest(() => HeroActions.LevelUp(id, 1), before: () => { }), Budget);

        double Slowest(Action deed, Action before) => SlowestFrame(game, driver, deed, before);

        static void OpenList() => ZovFrame.ShowFrame(FrameEnum.HeroListUI);
    }

    /// <summary>A full roster of doubles: the page, the plan of the one key, and that plan carried out behind the busy screen.</summary>
    [Bench("starup")]
    public static IEnumerable<Reading> StarUp()
    {
        using var game = Game.Home();
        var kinds = CreatureData.All.Where(row => row.isHero).Take(10).ToArray();
        // At most ten kinds are shared out among the added heroes, which makes the doubles that a
        // star-up needs. With ten, an i of 25 gives the sixth kind at level 6.
        for (int i = DataModule.HeroCount; i < Parameters.RosterSize; i++) Some.Hero(kinds[i % kinds.Length].ID, level: i % 20 + 1);
        using var driver = new Driver(game);

        yield return driver.Time($"the page of {DataModule.HeroCount} heroes opens", Opening(FrameEnum.HeroStarUpUI, GoHome), Budget);
        yield return driver.Time("the one key's window plans and opens", Opening(FrameEnum.HeroResonanceOneKeyFrame, ClosePlan), Budget);
        var list = ZovFrameManager.Instance!.GetFrame(FrameEnum.HeroResonanceOneKeyFrame)!.Node.GetBelow<RecyclingList>()!;
        var flying = driver.Measure(with: () =>
        {
            list.Offset = (list.Offset + Flight) % list.Range;
            game.Frame();
        });
        yield return driver.Time("a whole frame while the plan flies", flying.Milliseconds, Budget);

        // The plan is made outside the measured frame, so the figure below holds only its carrying
        // out. That runs once, without a median.
        var plan = OneKeyPlan.Of(HeroModule.Instance.heroDataStarUp);
        yield return driver.Time($"{plan.Count} star-ups are saved", driver.Once(() => StarUpActions.OneKey(plan)), BatchBudget);

        double Opening(FrameEnum window, Action before) => SlowestFrame(game, driver, () => ZovFrame.ShowFrame(window), before);

        static void ClosePlan() => ZovFrame.HideFrame(FrameEnum.HeroResonanceOneKeyFrame);
    }

    /// <summary>
    /// Each round takes the worst of 30 frames, with the deed in the first, and the result is the
    /// median round: of seven in order, index 3 has three on either side. A single round that the
    /// machine held up therefore cannot set the figure. The step before and the frame after it are
    /// not timed.
    /// </summary>
    static double SlowestFrame(Game game, Driver driver, Action deed, Action before) => Enumerable.Range(0, Times).Select(_ =>
    {
        before();
        game.Run(1);
        return Enumerable.Range(0, OpeningFrames).Max(frame => driver.Once(frame == 0 ? deed : () => { }));
    }).Order().ElementAt(Times / 2);

    static void GoHome() => ZovFrame.TurnFrame(FrameEnum.HomeUI);
}
