/*
 * Checks what a hero gives back when he is reset to level 1 or dismissed, and when either is
 * refused. A test grants a hero through Given, acts through the hero's window or through
 * HeroActions, and then compares level, gold, dust and diamonds. The constructor plants an extra
 * dust amount for dismissals, so the two refunds can be told apart. The last tests slow or break
 * the upload, and the closing one also kills the game, to show that the refund and the hero's
 * change stand or fall together.
 */
namespace Client.Tests;

public sealed class RefundTests : HeroTest
{
    /// <summary>100 × (1 + … + 20).</summary>
    const int Level = 21, Gold = 21_000, Farewell = 11;

    static readonly Dictionary<string, Fault> Fates = new()
    {
        ["lost"] = Faults.NoConnection,
        ["unanswered"] = Faults.NoAnswer,
        ["late"] = Faults.Late(3),
        ["twice"] = Faults.Twice,
    };

    /// <summary>
    /// A dismissal pays these 11 on top of the dust from the levels, while a reset pays the dust
    /// alone. The planted row keeps the expected sum independent of the game's own tables.
    /// </summary>
    public RefundTests() => Planted.Row(HeroResolve.Get(2), row => row.Epic = Farewell);

    /// <summary>
    /// Crosses both deeds with the four fates and with a kept or lost device: 2 × 4 × 2 = 16 cases.
    /// The table carries the key of a fate, and the test looks the fault up by it.
    /// </summary>
    public static TheoryData<bool, string, bool> Closings()
    {
        TheoryData<bool, string, bool> table = [];
        foreach (bool resolve in (bool[])[false, true])
            foreach (string fate in Fates.Keys)
                foreach (bool deviceLost in (bool[])[false, true]) table.Add(resolve, fate, deviceLost);
        return table;
    }

    [Fact]
    public void AResetGivesAllBackForItsPrice()
    {
        int id = Given(Level, diamonds: ResetPrice);
        var window = Visit(id);

        game.Tap(window.ResetLvBtn);
        game.Answer();
        game.Run(1);

        Assert.Equal((1, Gold, Dust, 0), (LevelOf(id), (int)DataModule.Gold, DataModule.Dust, DataModule.Diamond));
        Assert.Equal($"Lv.1 / {Cap}", window.detailPart.LvText.Value);
        Assert.Equal($"{Dust}", game.Window<StarUpReturnFrame>().dusttext.Value);
        Assert.Single(game.Server.Paths, Uploads);
    }

    /// <summary>
    /// The first row has diamonds enough but no level to give back; the second has a level to give
    /// back but is one diamond short.
    /// </summary>
    [Theory]
    [InlineData(1, ResetPrice, "role_level_1")]
    [InlineData(2, ResetPrice - 1, "tips_no_diamond")]
    public void AResetIsRefusedByWindowAndActionAlike(int level, int diamonds, string said)
    {
        int id = Given(level, diamonds: diamonds);

        // The window and the bare action are both tried, yet the text is expected a single time,
        // and neither try may touch level or diamonds.
        game.Tap(Visit(id).ResetLvBtn);
        HeroActions.Reset(id);

        Assert.Equal([LocalModule.Local(said)], game.Said);
        Assert.Equal((level, diamonds), (LevelOf(id), DataModule.Diamond));
    }

    [Theory]
    [InlineData(Linnet + 20, 1, false, "HERO_RESOLVE_REPEAT")]
    [InlineData(Rhea, 7, false, "HERO_RESOLVE_STAR")]
    [InlineData(Rhea, 1, true, "HERO_IS_DISPATCHING")]
    public void SomeHeroesHaveToStay(int creature, int star, bool away, string said)
    {
        var hero = Some.Hero(creature, star: star);
        hero.isDisPatch = away;
        Some.Change(() => DataModule.SetHeroData(hero.id, hero));

        game.Tap(Visit(hero.id).ResolveBtn);
        HeroActions.Resolve(hero.id);

        Assert.Equal([said], game.Said);
        Assert.NotNull(DataModule.GetHeroData(hero.id));
    }

    [Fact]
    public void TheNextOwnerOfADismissedHerosIdStandsInNoTeam()
    {
        int id = Given(Level);
        Some.Team(DataModule.GetHeroData(id));
        Some.Change(() => CoreDataModule.Instance.Set(DataModule.Key_FireTeam, new List<int> { 0, id, 0, 0 }));
        Save();

        game.Tap(Visit(id).ResolveBtn);
        game.Answer();
        game.Run(1);
        Assert.Equal((Gold, Dust + Farewell), ((int)DataModule.Gold, DataModule.Dust));
        Assert.Equal(Heroes.GetAllHerosTotalPower(), DataModule.Power);
        Assert.True(game.Shows(FrameEnum.StarUpReturnFrame) && !game.Shows(FrameEnum.HeroDetailFrame));

        // The new hero receives the number of the dismissed one. An id left behind in either team
        // list would therefore put a stranger into the team.
        Assert.Equal(id, Some.Hero(Linnet).id);
        Assert.DoesNotContain(id, CoreDataModule.Instance.Get<List<int>>(DataModule.Key_Team, []));
        Assert.DoesNotContain(id, DataModule.GetTowerTeamList(GameController.TowerAttribute.fire));
    }

    [Fact]
    public void OnASlowLineNoWindowShowsADismissedHero()
    {
        int id = Given(Level);
        game.Server.Spoil(Uploads, Faults.Late(3), Faults.Late(3));
        // The egg goes up first on a slow line, so the dismissal has to wait and the hero can
        // still be shown in the meantime.
        EventModule.Instance.InOneUpload(() => DataModule.Egg++);

        HeroActions.Resolve(id);
        HeroDetailFrame.Show(id, "H");
        Assert.True(game.Shows(FrameEnum.HeroDetailFrame));
        // The window has to close in the same step in which the hero disappears; asking for it
        // again with the dead id must open nothing.
        game.RunUntil(() => DataModule.GetHeroData(id) == null);
        Assert.False(game.Shows(FrameEnum.HeroDetailFrame));

        HeroDetailFrame.Show(id, "A");
        Assert.False(game.Shows(FrameEnum.HeroDetailFrame));
        game.Settle();
    }

    [Theory]
    [MemberData(nameof(Closings))]
    public void AGameKilledDuringTheUploadHasDoneAllOrNothing(bool resolve, string fate, bool deviceLost)
    {
        int id = Given(Level, diamonds: ResetPrice);
        game.Server.Spoil(Uploads, Fates[fate]);

        if (resolve) HeroActions.Resolve(id); else HeroActions.Reset(id);
        // 1.5 is less than the 3 of the late fault, so in that case the game stops while the
        // upload is still under way.
        game.Run(1.5f);
        game.Server.Stop();
        game = game.Relaunch();
        game.Server.Calm();
        // Without this entry the relaunched game knows just what the server has taken in.
        if (deviceLost) game.Stage.Preferences.Delete("Unsaved10001");
        game.Arrive().Settle();

        // The first arm has to stand first, since the others would match its cases too. A lost
        // upload on a lost device leaves level 21 and the full purse. With the device kept, a
        // dismissal ends at (0, 21000, Dust + 11, ResetPrice), where level 0 means that the hero
        // is gone, and a reset ends at (1, 21000, Dust, 0).
        var expected = (fate, deviceLost, resolve) switch
        {
            ("lost" or "late", true, _) => (Level, 0, 0, ResetPrice),
            (_, _, true) => (0, Gold, Dust + Farewell, ResetPrice),
            _ => (1, Gold, Dust, 0),
        };
        Assert.Equal(expected, (DataModule.GetHeroData(id)?.level ?? 0, (int)DataModule.Gold, DataModule.Dust, DataModule.Diamond));
    }
}
