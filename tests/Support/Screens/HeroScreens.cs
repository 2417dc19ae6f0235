/*
 * Prepares the hero list, one hero's page with the moments of levelling, and the collection. Visit
 * stocks gold and dust, makes a hero and shows his page; Hold goes on from there by holding the
 * upgrade key for a set time. Open finds a window and Then acts and waits, and both are internal
 * because GrowthScreens builds on them too.
 */
namespace Support;

/// <summary>The roster, one hero and his growth, and the collection.</summary>
public static class HeroScreens
{
    const int Rhea = 6001, Linnet = 6002, Breakthrough = 20, SkillLevel = 30;

    [Screen("hero-list")]
    static Game List(Sitting sitting) => Then(Game.Sit(sitting), game => game.Tap(Open<MainBottom>().HeroListTog));

    [Screen("hero-list-nobody")]
    static Game Nobody(Sitting sitting) => Then(List(sitting), game =>
    {
        // The last element and the third career are chosen together, to leave a list that nobody
        // matches.
        game.Tap(Open<HeroListUI>().heroScreen.elements[^1]);
        game.Tap(Open<HeroListUI>().heroScreen.careers[2]);
    });

    /// <summary>The team's first, or the creature that is given.</summary>
    [Screen("hero")]
    static Game Hero(Sitting sitting) => Game.Sit(sitting, () => HeroDetailFrame.Show(
        sitting.Subject is { } creature ? Some.Hero(int.Parse(creature), level: 80, star: 4).id : DataModule.GetTeamHeroes()[0].id, "H"));

    [Screen("hero-limit")]
    static Game AtTheLimit(Sitting sitting) => Visit(sitting, () => Some.Hero(Linnet, level: Breakthrough));

    [Screen("hero-resonating")]
    static Game Resonating(Sitting sitting) => Visit(sitting, () => Some.Hero(Rhea, star: 8, resonating: true));

    /// <summary>
    /// With no time added after the hold, the game stands at the instant the key is let go.
    /// </summary>
    [Screen("hero-hop")]
    static Game Hop(Sitting sitting) => Hold(sitting, level: 3, seconds: 0.54f, after: 0);

    [Screen("hero-ring")]
    static Game Ring(Sitting sitting) => Hold(sitting, Breakthrough, seconds: 0.05f, after: 0.4f);

    [Screen("hero-breakthrough")]
    static Game BrokenThrough(Sitting sitting) => Hold(sitting, Breakthrough, seconds: 0.05f, after: 2);

    /// <summary>
    /// The hero starts at 29, so a single level gained by the short hold brings him to SkillLevel.
    /// </summary>
    [Screen("hero-skill")]
    static Game Skill(Sitting sitting) => Hold(sitting, SkillLevel - 1, seconds: 0.05f, after: 1);

    [Screen("hero-skill-taken")]
    static Game SkillTaken(Sitting sitting) => Then(Skill(sitting), game => game.Tap(Open<HeroSkillLvUpFrame>().UpgradeBtn), seconds: 2);

    [Screen("hero-refund")]
    static Game Refund(Sitting sitting) => Then(Hero(sitting), _ => StarUpReturnFrame.Show(1_234_567, 80));

    /// <summary>The first homecoming after levels have become cheaper.</summary>
    [Screen("hero-risen")]
    static Game Risen(Sitting sitting) => Then(Game.Sit(sitting with { Player = "veteran" }, () => Some.Change(() =>
    {
        // Every hero is raised by 90 levels first, so that the conversion below has something to
        // bring down.
        foreach (var hero in DataModule.GetHeroDataDic().Values)
        {
            hero.level += 90;
            DataModule.SetHeroData(hero.id, hero);
        }
        // Resets the mark to 0 before Convert is called, so that the levels count as not yet
        // converted.
        CoreDataModule.Instance.Set(DataModule.Key_HeroLevelsConverted, 0);
        FormerLevels.Convert();
    })), _ => { }, seconds: 2);

    [Screen("hero-collection")]
    static Game Collection(Sitting sitting) => Game.Sit(sitting, () =>
    {
        // The first legend is marked as met before the frame opens. Met then taps the first entry
        // of that part and Unmet the second.
        Some.Change(() => HeroModule.Instance.NewHeroCheck(FirstLegend.ID, change: true));
        ZovFrame.ShowFrame(FrameEnum.HeroCollisionFrame);
    });

    [Screen("hero-collection-met")]
    static Game Met(Sitting sitting) => Then(Collection(sitting), game => game.Tap(Open<HeroCollisionFrame>().SRPart.ItemParent.Children[0]));

    [Screen("hero-collection-unmet")]
    static Game Unmet(Sitting sitting) => Then(Collection(sitting), game => game.Tap(Open<HeroCollisionFrame>().SRPart.ItemParent.Children[1]));

    /// <summary>
    /// Takes the first hero row whose Rare is 2, in the order of the data; First throws if there is
    /// none.
    /// </summary>
    static CreatureData FirstLegend => CreatureData.All.First(row => row.isHero && row.Rare == 2);

    /// <summary>
    /// The two times differ in kind: seconds is how long the key is held, after is how long the
    /// game runs once it is released.
    /// </summary>
    static Game Hold(Sitting sitting, int level, float seconds, float after) =>
        Then(Visit(sitting, () => Some.Hero(Rhea, level, star: 4)), game => game.Hold(Open<HeroDetailFrame>().UpGradeBtn.Node, seconds), after);

    /// <summary>
    /// The hero comes as a function because he has to be made inside the game that is being set up,
    /// not before it.
    /// </summary>
    static Game Visit(Sitting sitting, Func<RealHeroData> hero) => Game.Sit(sitting, () =>
    {
        Some.Change(() => DataModule.Gold = 50_000_000);
        Some.Change(() => DataModule.Dust = 500);
        HeroDetailFrame.Show(hero().id, "H");
    });

    /// <summary>
    /// Searches below the frame manager's node. If no such window is there the result is null, and
    /// the caller's next step throws.
    /// </summary>
    internal static T Open<T>() where T : ZovFrame => ZovFrameManager.Instance!.Node.GetBelow<T>()!;

    internal static Game Then(Game game, Action<Game> next, float seconds = 1)
    {
        next(game);
        game.Run(seconds);
        return game;
    }
}
