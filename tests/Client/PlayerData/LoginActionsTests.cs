/*
 * Checks the actions that run around login: filling a new or old document with what it lacks, and
 * counting play time. Most tests put a raw document in place, run FILL_DATA, and read the heroes,
 * counters and currencies that result. The conversion of high hero levels is tested by value: what
 * a reset would pay back plus what lies in the purse must equal what the player once spent. Where
 * the server's answer matters, it is given by hand, since the login step ends only with it.
 */
namespace Client.Tests;

public sealed class LoginActionsTests : DocumentTest
{
    /// <summary>
    /// Play time that is not yet in the document lives in the preferences of the device.
    /// </summary>
    static float UnsentSeconds
    {
        get => Stage.Current.Preferences.GetFloat(TimeModule.LocalTime);
        set => Stage.Current.Preferences.SetFloat(TimeModule.LocalTime, value);
    }

    [Fact]
    public void ANewPlayerGetsAHeroATeamAndAllClocksInOneUpload()
    {
        // The base class starts after the login, so the step is set back for the login state to
        // follow this action.
        LoginProcessModule.Instance.State.process = LoginProcess.FillData;
        Actions.HandleEvent(EventEnum.FILL_DATA);

        // The listed keys must be among those uploaded; further keys are allowed.
        Assert.Subset(Json.Parse(Upload).Members.Keys.ToHashSet(), new HashSet<string>
        {
            "OPrivateMail", "Lregist", "Lcountdown_timestemp2", "Lcountdown_timestemp4", "Lgetgoldtime", "Sdid", "IReplenishStoreID",
            "OD_h_1", "OTeam", "Imainlv", "Ofirstgethero", "Spower", "OD_ct_1", "OD_ct_3", "OD_ct_4",
        });
        Assert.Equal([6001, 0, 0, 0], DataModule.GetTeamCIDs());
        Assert.Equal(DataModule.GetHeroData(1)!.GetCE(), DataModule.Power);
        Assert.Equal(new DateTimeOffset(Game.FirstDay).ToUnixTimeSeconds(), Core.Get("Lregist", 0L));
        Assert.Equal(1, Red("bottom.herolist"));
        Assert.Equal(ProcessState.Doing, LoginProcessModule.Instance.State.state);

        Answer();
        Assert.Equal(ProcessState.Done, LoginProcessModule.Instance.State.state);
    }

    [Fact]
    public void ASecondFillingChangesNothing()
    {
        Actions.HandleEvent(EventEnum.FILL_DATA);
        Answer();
        var filled = Core.ServerText;
        Game.Stage.Clock.Skip(TimeSpan.FromDays(2));

        Actions.HandleEvent(EventEnum.FILL_DATA);

        Assert.Equal(filled, Core.ServerText);
    }

    [Fact]
    public void AnOldDocumentIsMendedAndItsTeamLeftAlone()
    {
        // The hero's stars are brought to his maximum, the unknown counter 77 goes and counter 3
        // keeps its 8. No team is made, because the document already has a hero.
        Core.SetRoot("""{"OD_h_4":"{\"id\":4,\"c\":6002,\"level\":3,\"s\":9}","OD_ct_77":"{\"ID\":77}","OD_ct_3":"{\"ID\":3,\"C\":8,\"L\":[0]}"}""");

        Actions.HandleEvent(EventEnum.FILL_DATA);

        Assert.Equal(CreatureData.Get(6002).MaxStar.Value, Assert.Single(DataModule.GetHeroDataDic()).Value.s);
        Assert.False(Core.Have(DataModule.Key_Team));
        Assert.Null(DataModule.GetRealCountTask(77));
        Assert.Equal(8, DataModule.GetRealCountTask(3)!.C);
    }

    /// <summary>The sums are those of the former prices: they are no longer in any table.</summary>
    [Theory]
    [InlineData(102, 597_245_135.0, 102)]
    [InlineData(109, 976_984_528.0, 109)]
    [InlineData(114, 1_377_958_646.0, 115)]
    [InlineData(115, 1_475_030_301.0, 116)]
    [InlineData(116, 1_578_640_949.0, 117)]
    [InlineData(140, 5_917_518_977.0, 141)]
    [InlineData(141, 6_200_475_292.0, 142)]
    [InlineData(200, 34_133_287_883.0, 201)]
    [InlineData(300, 160_885_725_821.0, 301)]
    public void AHeroOfTheDearerLevelsRisesToWhereHisGoldLeadsToday(int level, double paid, int least)
    {
        Core.SetRoot($$"""{"OD_h_4":"{\"id\":4,\"c\":6029,\"level\":{{level}},\"s\":10}"}""");

        Actions.HandleEvent(EventEnum.FILL_DATA);
        Answer();
        // Running the filling again must not convert him a second time, or the sum below would
        // change.
        Actions.HandleEvent(EventEnum.FILL_DATA);

        var hero = DataModule.GetHeroData(4)!;
        Assert.InRange(hero.level, least, CreatureLevelData.GetNum());
        // Gold that does not reach the next level goes to the purse. At level 200 the
        // 34,133,287,883 paid must come back as reset value plus purse.
        Assert.Equal(paid, (double)(HeroModule.Instance.ResetGetGold(hero.level) + DataModule.Gold), tolerance: 10);
        var row = PhysiqueStarData2.Get(IDTools.GetPhysicsID(6029, 10));
        // The former health grew by 3 percent a level, so level 200 means the base times 1.03 to
        // the power of 199. The new level may fall short of it by a thousandth at most.
        double former = row.HpParameterArray[0] * Math.Pow(1.03, level - 1) * CreatureData.Get(6029).HPScale;
        Assert.InRange(PhysiqueModule.Instance.CalculateValue(hero.GetBaseInfo(), FType.MAXHP), former * 0.999, double.MaxValue);
    }

    /// <summary>The sums are those of the breakthroughs that he has made.</summary>
    [Theory]
    [InlineData(281, 3030)]
    [InlineData(284, 3030)]
    [InlineData(285, 4530)]
    [InlineData(288, 4530)]
    [InlineData(289, 6530)]
    [InlineData(292, 6530)]
    [InlineData(293, 9530)]
    [InlineData(296, 9530)]
    [InlineData(297, 13_530)]
    [InlineData(300, 13_530)]
    public void ARisenHeroHasNoDustInHimThatHeNeverCost(int level, int paid)
    {
        Core.SetRoot($$"""{"OD_h_4":"{\"id\":4,\"c\":6029,\"level\":{{level}},\"s\":10}"}""");

        Actions.HandleEvent(EventEnum.FILL_DATA);

        // Gold alone lifts the level, so without a correction a later reset could pay out dust for
        // breakthroughs he never bought. At level 284 the total stays 3030; from 285 it is 4530.
        Assert.Equal(paid, HeroModule.Instance.ResetGetDust(DataModule.GetHeroData(4)!.level) + DataModule.Dust);
    }

    [Fact]
    public void WhoeverBorrowsHisLevelRisesWithThem()
    {
        var heroes = Enumerable.Range(1, 4)
            .Select(id => $$"""
                "OD_h_{{id}}":"{\"id\":{{id}},\"c\":6029,\"level\":200,\"s\":5,\"isCrystalSacrifice\":true}"
                """);
        Core.SetRoot($$"""{"IOpenResonance":1,"IResonanceLevel":200,{{string.Join(',', heroes)}}}""");

        Actions.HandleEvent(EventEnum.FILL_DATA);

        // The shared level is stored apart from the heroes, so it has to rise with them or the
        // borrowers would fall behind.
        Assert.Equal(DataModule.GetHeroData(1)!.level, DataModule.GetResonanceLevel());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-100)]
    public void ARefusedFillingStopsTheLoginWithAReason(int result)
    {
        LoginProcessModule.Instance.State.process = LoginProcess.FillData;
        Actions.HandleEvent(EventEnum.FILL_DATA);
        Answer(result);

        var login = LoginProcessModule.Instance.State;
        Assert.Equal((ProcessState.Error, "ErrorWriteToServer"), (login.state, login.message));
    }

    [Fact]
    public void PlayTimeIsCountedOnceEvenWhenItsUploadFails()
    {
        // Only whole minutes are moved: 120 seconds go into the document and 30 stay here. They
        // are taken off although the upload fails, so the second run sends the same 120 again and
        // not 240.
        UnsentSeconds = 150;
        Actions.HandleEvent(EventEnum.UPDATE_DAYS_TIME);
        Answer(0);

        Actions.HandleEvent(EventEnum.UPDATE_DAYS_TIME);

        Assert.Equal("120.0", Json.Parse(Upload)[DataModule.Key_Gametime]!.Text);
        Assert.Equal(30, UnsentSeconds);
    }
}
