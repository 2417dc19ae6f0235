/*
 * Checks that the login which turns old hero levels into new ones raises the band, tells the
 * player until he agrees, and gives no money twice. The constructor builds a roster, then sets the
 * conversion mark back to 0, empties the purse and saves, so that the next start of the game has
 * the conversion to do. Each test then starts the game anew with Reopen or Relaunch and keeps the
 * returned game in the field, because Dispose closes whichever game is there last.
 */
namespace Client.Tests;

/// <summary>
/// The first login of a game that was played while levels were dearer: three lenders and a fourth who is away on an errand, a guest at their
/// level, and a beginner.
/// </summary>
public sealed class FormerLevelsTests : IDisposable
{
    const int Creature = 6029, Beginner = 60, Errand = 1;
    const string Uploads = "user/setmany";
    /// <summary>What the levels had cost by the former prices, which are no longer in any table.</summary>
    const double Paid = 160_885_725_821.0 + 34_133_287_883 + 8_987_211_569 + 5_917_518_977 + 3_603_346_403;

    /// <summary>
    /// Highest first, in the same order as the amounts in Paid. The first four lend their levels,
    /// index 2 is also away on the errand, and the last one is the guest, who stands at the level
    /// of index 3.
    /// </summary>
    static readonly int[] Levels = [300, 200, 150, 140, 130];

    readonly int[] ids;
    readonly int beginner;
    Game game = Game.Home();

    public FormerLevelsTests()
    {
        Planted.Row(SpTaskUIData.Get(7), row => row.UnlockLevel = 1);
        Planted.Row(ResonanceCrystal.Get(1), row => row.level = 1);
        ids = [.. Levels.Select(level => Some.Hero(Creature, level, star: 10).id)];
        beginner = Some.Hero(Creature, Beginner, star: 10).id;
        ResonanceModule.Instance.CheckOpenResonance();
        ResonanceModule.Instance.SetHeroResonance(ids[^1], 1);
        game.Settle();
        Some.Change(() =>
        {
            DataModule.DispatchList = [$"{new Errand(Errand, TimeModule.Instance.CurSeverTimeStamp(), DisType.ING, [ids[2]])}", "2-0-0-0", "3-0-0-0"];
            GameController.Instance.CheckHeroDispatch();
            // With the mark at 0 the next login takes the levels for unconverted. The gold goes
            // too, so that what is found later can be compared with Paid alone.
            CoreDataModule.Instance.Set(DataModule.Key_HeroLevelsConverted, 0);
            DataModule.Gold = 0;
        });
        EventModule.Instance.SyncData();
        game.Settle();
    }

    /// <summary>
    /// Read anew at each enumeration, so it follows the game that is running. Levels to be compared
    /// across a restart must be copied first, as the first test does.
    /// </summary>
    IEnumerable<RealHeroData> Band => ids.Select(id => DataModule.GetHeroData(id)!);

    public void Dispose() => game.Dispose();

    [Fact]
    public void EverybodyRisesAndThePlayerIsToldUntilHeHasAgreedAndNeverAgain()
    {
        game = game.Reopen();
        int[] levels = [.. Band.Select(hero => hero.level)];
        Assert.All(levels.Zip(Levels), hero => Assert.InRange(hero.First, hero.Second + 1, CreatureLevelData.GetNum()));
        Assert.Equal(Beginner, DataModule.GetHeroData(beginner)!.level);
        Assert.Equal((levels[3], true), (DataModule.GetHeroData(ids[^1])!.l, DataModule.GetHeroData(ids[2])!.isDisPatch));

        game.Run(3);
        // Restarted before the box is answered, so the news has to come again, and only once.
        game = game.Reopen();
        game.Run(3);
        string told = Assert.Single(game.Boxes).text.Value;
        Assert.All(levels[..4], level => Assert.Contains(UITools.Level(level), told));
        game.Answer();
        game.Settle();
        game = game.Reopen();
        game.Run(3);

        Assert.Empty(game.Boxes);
        // The two later starts have not raised the levels a second time.
        Assert.Equal(levels, Band.Select(hero => hero.level));
    }

    [Fact]
    public void TheNewsComesAfterTheNightsHarvestAlsoOnAComputerThatStallsOnTheWayHome()
    {
        Some.Change(() => DataModule.MainLv = 20);
        game.Settle();
        game = game.Relaunch(TimeSpan.FromHours(8)).LetHarvestCome();
        game.RunUntil(() => OfflineModule.Instance.Announced);
        game.Run(0.05f);
        // The jump of one second just after the announcement plays the stalling computer.
        game.Stage.Clock.Skip(TimeSpan.FromSeconds(1));
        game.Run(2);

        Assert.True(game.Shows(FrameEnum.OfflineHarvestFrame));
        Assert.Empty(game.Boxes);
    }

    [Theory]
    [InlineData("lost")]
    [InlineData("unanswered")]
    [InlineData("twice")]
    [InlineData("late")]
    public void AGameKilledDuringThatLoginGivesNothingTwice(string fate)
    {
        // Emptied so that the wait below ends at an upload of the relaunched game and not at one
        // from the set-up.
        game.Server.Heard.Clear();
        game.Server.Spoil(Uploads, fate switch
        {
            "lost" => Faults.NoConnection,
            "unanswered" => Faults.NoAnswer,
            "twice" => Faults.Twice,
            _ => Faults.Late(5),
        });
        game = game.Relaunch();
        game.RunUntil(() => game.Server.Paths.Contains(Uploads));
        game.Run(0.5f);
        game.Server.Stop();
        game = game.Relaunch();
        game.Server.Calm();
        game.Arrive();

        // Adds to the purse what a reset would give back for each level. The amounts in Paid make
        // 213,527,090,653, so a conversion that was lost or paid twice would fall far outside the
        // range.
        var worth = Band.Aggregate(DataModule.Gold, (sum, hero) => sum + HeroModule.Instance.ResetGetGold(hero.level));
        // The machine has made a little meanwhile.
        Assert.InRange((double)worth, Paid - 100, Paid + 100_000);
    }
}
