/*
 * Gives tests of star-ups and resonance an empty roster, an empty purse and small star-up prices,
 * on top of the level prices that HeroTest plants. The base constructor runs first, so the game
 * and its tables exist before rows are changed here. Derived tests add heroes with Band, walk
 * through the pages with OpenPage and Press, and may break the game off with Kill.
 */
namespace Client.Tests;

/// <summary>A roster of the test's own, in which star 1 takes two doubles, star 2 two heroes of the element, and star 3 one.</summary>
public abstract class GrowthTest : HeroTest
{
    /// <summary>Of Rhea's element.</summary>
    protected const int Pepper = 6003;

    protected GrowthTest()
    {
        Needs(star: 1, helpers: 2, ofStar: 1, doubles: true);
        Needs(star: 2, helpers: 2, ofStar: 2, doubles: false);
        Needs(star: 3, helpers: 1, ofStar: 3, doubles: false);
        Some.Change(() =>
        {
            foreach (var hero in DataModule.GetHeroDataDic().Values) Heroes.RemoveHero(hero.id);
            DataModule.AutoHeroTeamUp = false;
            DataModule.Gold = DataModule.Dust = 0;
        });
        // Called after the roster is emptied, so that the figures at home are made from the new
        // state.
        GameController.Instance.CreateFakeCreatures();
    }

    protected static HeroStarUpModule Stars => HeroStarUpModule.Instance;
    protected static ResonanceModule Resonance => ResonanceModule.Instance;
    protected static HeroManageUI Manage => (HeroManageUI)ZovFrameManager.Instance!.FFrame!;

    /// <summary>
    /// A helper must match either in creature or in element, never both: star 1 asks for two
    /// doubles of star 1, star 2 for two of the element at star 2.
    /// </summary>
    protected static void Needs(int star, int helpers, int ofStar, bool doubles) => Planted.Row(CreatureStarUpData.Get(star), row =>
    {
        row.CostNum = helpers;
        row.CostStar = ofStar;
        row.IsSameCreature = doubles;
        row.IsSameElement = !doubles;
    });

    /// <summary>
    /// The ids come back in the order of the levels given, so tests can pick a hero by index.
    /// </summary>
    protected static int[] Band(int creature, int star, params int[] levels) => [.. levels.Select(level => Some.Hero(creature, level, star).id)];

    protected HeroStarUpNew OpenPage()
    {
        Save();
        game.Tap(ZovFrameManager.Instance!.bottom!.HeroStarUpTog);
        game.Run(0.5f);
        Save();
        return (HeroStarUpNew)Manage.pagesStarUp;
    }

    protected void Press(Component widget, float wait = 0.5f)
    {
        game.Tap(widget);
        game.Run(wait);
    }

    /// <summary>Ends the game without a word to the server, and starts it again.</summary>
    protected void Kill(bool deviceLost = false)
    {
        game.Server.Stop();
        game = game.Relaunch();
        game.Server.Calm();
        // Has to happen before Arrive, while the new game has not yet logged in.
        if (deviceLost) game.Stage.Preferences.Delete("Unsaved10001");
        game.Arrive().Settle();
    }
}
