/*
 * Starts a game and plants round prices and caps, so that tests can work out levels and gold by
 * hand. The field's initializer runs before the constructor's body, so the game is there when the
 * rows are changed. Tests get a hero and a purse from Given, open the hero's page with Visit, and
 * read the saved level with LevelOf, which may lag behind the level on the screen.
 */
namespace Client.Tests;

/// <summary>A game at home in which level L costs 100 L gold, and level 20 also 7 dust; skills get better at level 30.</summary>
public abstract class HeroTest : IDisposable
{
    protected const int Rhea = 6001, Linnet = 6002, DustLevel = 20, Dust = 7, SkillLevel = 30, Cap = 35, ResetPrice = 20;
    protected const string Uploads = "user/setmany";

    protected Game game = Game.Home();

    protected HeroTest()
    {
        foreach (var level in CreatureLevelData.All.Take(Cap + 1))
            Planted.Row(level, row =>
            {
                // The price is for leaving a level: 1 to 2 costs 100, 2 to 3 costs 200, and 20 to
                // 21 costs 2,000 and the dust.
                row.CostID = "100*x";
                row.DustCost = row.Level == DustLevel ? Dust : 0;
            });
        Planted.Row(CostData.Get(CreatureLevelData.Get(2).ResetCostID), row => row.NumArray = [ResetPrice]);
        Planted.Row(SkillGroupData.Get(CreatureData.Get(Rhea).SkillGroupArray[0]), row => row.LvArray = [1, SkillLevel, 70, 100, 140]);
        foreach (int star in (int[])[2, CreatureData.Get(Rhea).MaxStar])
            Planted.Row(PhysiqueStarData2.Get(IDTools.GetPhysicsID(Rhea, star)), row => row.LevelUpMax = Cap);
    }

    protected static HeroModule Heroes => HeroModule.Instance;

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static int LevelOf(int id) => DataModule.GetHeroData(id)!.level;

    /// <summary>A second Rhea, and a purse that the server knows of.</summary>
    protected int Given(int level, int gold = 0, int dust = 0, int diamonds = 0, int star = 2)
    {
        int id = Some.Hero(Rhea, level, star).id;
        Some.Change(() =>
        {
            // Sets the purse and does not add to it, so after several calls the last one decides.
            DataModule.Gold = gold;
            DataModule.Dust = dust;
            DataModule.Diamond = diamonds;
        });
        Save();
        return id;
    }

    protected void Save()
    {
        EventModule.Instance.SyncData();
        game.Settle();
        // Forgets the uploads of the set-up, so that a test counts its own only.
        game.Server.Heard.Clear();
    }

    protected HeroDetailFrame Visit(int id)
    {
        HeroDetailFrame.Show(id, "H");
        game.Run(0.5f);
        return game.Window<HeroDetailFrame>();
    }
}
