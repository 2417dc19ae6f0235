/*
 * Tests how a team of four is filled, changed and saved, and the power, level and attribute sums
 * built on its heroes. Heroes and table rows are planted through Some, Planted and Lend, a module
 * or event is called, and the stored document is read back. Team changes pass through
 * TEAM_CHANGED, where GameController.Instance.TA and Fight decide which team receives them.
 * BeginUpload leaves a request open until Answer, so the order of upload, change, answer and frame
 * is part of what these tests check.
 */
using System.Numerics;
using static ZovGame.GameController;

namespace Client.Tests;

public sealed class TeamTests : DocumentTest
{
    static HeroModule Heroes => HeroModule.Instance;

    [Fact]
    public void EmptySlotsTakeTheStrongestAtHomeOneOfEachCreature()
    {
        // Two of the five others can join: the level 19 hero is a second 6001 beside the leader,
        // the level 18 one is away, and the level 16 one doubles the 6003 of level 17. The leader
        // keeps the second slot, the strongest takes the first, and the fourth stays 0.
        var (leader, _, away, strong, _, weak) =
            (Some.Hero(6001), Some.Hero(6001, 19), Some.Hero(6002, 18), Some.Hero(6003, 17), Some.Hero(6003, 16), Some.Hero(6004, 2));
        away.isDisPatch = true;
        DataModule.SetHeroData(away.id, away);
        Some.Team(null, leader);

        Assert.Equal([strong.id, leader.id, weak.id, 0], Heroes.AutoHeroTeam());
        Assert.Empty(OpenRequests);
    }

    [Fact]
    public void FillingTheMainTeamLeavesATowersTeamAlone()
    {
        var (fire, _) = (Some.Hero(6001), Some.Hero(6002));
        Some.Team();
        // TA still stands at fire when the fill runs, so the fill must not take its target from
        // TA.
        GameController.Instance.TA = TowerAttribute.fire;
        Change([0, 0, fire.id, 0]);
        Answer();

        Heroes.AutoHeroTeam();

        Assert.Equal([0, 0, fire.id, 0], DataModule.GetTowerTeamList(TowerAttribute.fire));
    }

    [Fact]
    public void AFillDuringAnUploadDoesNotFollowThePlayerIntoATower()
    {
        Some.Team(Some.Hero(6001));
        BeginUpload();

        Heroes.AutoHeroTeam();
        // The tower is entered before the answer and the next frame release whatever waited. A
        // fill that looked up its team that late would write into the fire tower.
        GameController.Instance.TA = TowerAttribute.fire;
        Answer();
        Game.Frame();

        Assert.Equal([0, 0, 0, 0], DataModule.GetTowerTeamList(TowerAttribute.fire));
    }

    [Fact]
    public void AChangeThatWaitsNeverOverwritesANewerOne()
    {
        int hero = Some.Hero(6001).id;
        Some.Team();
        BeginUpload();

        // The older team waits behind the open upload while HandleAtOnce runs the newer one. Once
        // the requests are answered and a frame has passed, the older one must not have come out
        // on top.
        Change([hero, 0, 0, 0]);
        Actions.HandleAtOnce(EventEnum.TEAM_CHANGED, (List<int>)[0, hero, 0, 0]);
        while (OpenRequests.Any()) Answer();
        Game.Frame();

        Assert.Equal([0, hero, 0, 0], DataModule.GetTeamList());
    }

    [Fact]
    public void AChangeThatIsHeldBackStillGoesToTheTeamItWasMadeFor()
    {
        int hero = Some.Hero(6001).id;
        Some.Team();
        var release = Actions.Hold();
        List<int> team = [hero, 0, 0, 0];

        TeamActions.Change(team);
        GameController.Instance.TA = TowerAttribute.fire;
        // Emptying the caller's list after the call shows that the waiting change keeps its own
        // team, just as it keeps the main team as its target although TA has moved.
        team[0] = 0;
        release();
        Game.Frame();

        Assert.Equal([hero, 0, 0, 0], DataModule.GetTeamList());
        Assert.Equal([0, 0, 0, 0], DataModule.GetTowerTeamList(TowerAttribute.fire));
    }

    /// <summary>
    /// Heroes 1 to 5 exist, 1 and 5 being the same creature. Three entries give -801, the absent
    /// hero 9 gives -802, and 1 beside 5 gives -803. The stored team 1, 0, 0, 0 is accepted but
    /// answered with false and not sent again, and a team of four switches the automatic filling
    /// off.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1, 2, 3 }, -801, null, true)]
    [InlineData(new[] { 1, 9, 0, 0 }, -802, null, true)]
    [InlineData(new[] { 1, 0, 5, 0 }, -803, null, true)]
    [InlineData(new[] { 1, 0, 0, 0 }, 0, false, true)]
    [InlineData(new[] { 0, 2, 1, 0 }, 0, true, true)]
    [InlineData(new[] { 4, 3, 2, 1 }, 0, true, false)]
    public void OnlyASoundAndDifferentTeamIsSavedAndAFullOneEndsTheFilling(int[] team, int result, bool? changed, bool stillFills)
    {
        Some.Team(Array.ConvertAll([6001, 6002, 6003, 6004, 6001], creature => Some.Hero(creature))[0]);
        // The planted heroes are uploaded and answered first, so a request open at the end can
        // only come from the tested change.
        Actions.SyncData();
        Answer();
        bool? heard = null;
        int code = 0;

        // Calling the handler itself yields its code, and the callback yields the answer; heard
        // stays null when the team is refused.
        Actions.InOneUpload(() => code = Actions.Handlers[EventEnum.TEAM_CHANGED]([team.ToList(), (Action<bool>)(answer => heard = answer)]));

        Assert.Equal(result, code);
        Assert.Equal((changed, changed == true, stillFills), (heard, OpenRequests.Any(), DataModule.AutoHeroTeamUp));
        Assert.Equal(changed == true ? team : [1, 0, 0, 0], DataModule.GetTeamList());
    }

    [Fact]
    public void ATowerTakesNobodyOfAnotherElement()
    {
        var (fire, other) = (Some.Hero(6001), Some.Hero(6002));
        GameController.Instance.TA = TowerAttribute.fire;
        Change([fire.id, 0, 0, 0]);
        Answer();

        Change([fire.id, other.id, 0, 0]);

        Assert.Equal([fire.id, 0, 0, 0], DataModule.GetTowerTeamList(TowerAttribute.fire));
    }

    [Fact]
    public void TheDefenceIsTheMainTeamUntilOneIsStoredAndIsEditedApartFromIt()
    {
        var main = Some.Hero(6001, 10);
        var guard = Some.Hero(6002);
        Some.Team(main);
        Assert.Equal(main.GetCE(), Heroes.GetCurDefencePower());

        // Positions count from 1, so pos 3 lands at index 2. The entry with od 99 leaves its slot
        // at 0, as the player has no such hero.
        ArenaModule.Instance.UserPvpStatus = new() { def_lineup = [new() { id = guard.c, od = guard.id, pos = 3 }, new() { od = 99, pos = 1 }] };
        Assert.Equal([0, 0, guard.id, 0], ArenaModule.Instance.GetDefenceTeam());
        // A fight marked IsDefence steers the next change to the defence, which is why the main
        // team still holds its single hero at the end.
        GameController.Instance.Fight = new() { IsDefence = true };
        Change([guard.id, main.id, 0, 0]);

        Assert.Equal(main.GetCE() + guard.GetCE(), Heroes.GetCurDefencePower());
        Assert.Equal([main.id, 0, 0, 0], DataModule.GetTeamList());
    }

    [Theory]
    [InlineData(false, false, true)]
    [InlineData(false, true, false)]
    [InlineData(true, false, false)]
    public void ATeamIsOfOneElementOnlyWithALeaderWhomAllMatch(bool leaderless, bool mixed, bool same)
    {
        var leader = Some.Hero(6001);
        // The comparison reads as (same element) != mixed: with mixed false it finds a creature of
        // the leader's element, with mixed true one of another.
        int other = CreatureData.All.First(row => row.isHero && row.ID != 6001 && (int)row.Element == leader.ele() != mixed).ID;

        Some.Team(leaderless ? null : leader, null, Some.Hero(other));

        Assert.Equal(same, Heroes.IsTeamSameElement());
    }

    [Fact]
    public void ACreatureIsKnownFromTheRefreshAfterItJoinedEvenWhenItHasLeft()
    {
        var hero = Some.Hero(6002, level: 9);
        Assert.False(Heroes.CheckHeroIsExisted(6002));
        Heroes.RefreshCreatureList();
        Assert.Equal(9, GameController.Instance.GetMaxHeroLv());

        // After the hero is cleared, the second refresh drops the highest level from 9 to 0, yet
        // the creature stays known.
        CoreDataModule.Instance.Clear(DataModule.HeroDataStr(hero.id));
        Heroes.RefreshCreatureList();

        Assert.Equal((true, 0), (Heroes.CheckHeroIsExisted(6002), GameController.Instance.GetMaxHeroLv()));
    }

    [Fact]
    public void PowerBeyond32BitsIsSavedWhole()
    {
        var giant = Some.Hero(level: 700);
        Some.Team(giant, Some.Hero(6002, level: 700));

        // Power keeps the full sum, whereas the two int getters stop at int.MaxValue instead of
        // wrapping round.
        Heroes.UpdateHerosPower();

        Assert.True(giant.GetCE() > uint.MaxValue);
        Assert.Equal(giant.GetCE() + DataModule.GetHeroData(2)!.GetCE(), DataModule.Power);
        Assert.Equal((int.MaxValue, int.MaxValue), (Heroes.GetCurTeamPower(), Heroes.GetAllHerosTotalPower()));
    }

    /// <summary>
    /// Twelve gold pay for the first level and eleven do not. The other rows carry a million, so
    /// gold cannot be what stops them.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 12, 0)]
    [InlineData(1, 1, 11, HeroModule.NeedsGold)]
    [InlineData(20, 1, 1_000_000, HeroModule.NeedsStar)]
    [InlineData(155, 6, 1_000_000, HeroModule.AtTheTop)]
    [InlineData(20, 2, 1_000_000, HeroModule.NeedsDust)]
    public void ALevelNeedsRoomGoldAndDust(int level, int star, int gold, int code)
    {
        Planted.Row(PhysiqueStarData2.Get(IDTools.GetPhysicsID(6002, star: 6)), row => row.LevelUpMax = 155);
        var hero = Some.Hero(6002, level, star);
        DataModule.Gold = gold;

        Assert.Equal(code, Heroes.CanLevelUp(hero.id, 1));
    }

    [Fact]
    public void ThePreviewOfALevelFollowsThePhysiqueAndSavesNothing()
    {
        var hero = Some.Hero(6001);
        Planted.Row(CreatureData.Get(6001), row =>
        {
            row.ATKScale = 1;
            row.DEFScale = row.HPScale = 0.998f;
        });
        // At level 10 attack is 2*10 + 3*1000 + 1,000,000 and health 6*10 + 7*1000 + 998,000, the
        // scales 1 and 0.998 entering as d. The 8 left over is the same in all three results.
        Lend(900, new MathFormulaData { ID = 900, Formula = "a*x+b*1000+c*10+d*1000000*f" });
        // The assignment inside the call also moves the hero to star 99, so the lent physique is
        // the one he uses once he is stored below.
        Lend(IDTools.GetPhysicsID(6001, hero.s = 99), new PhysiqueStarData2
        {
            AtkFormula = 900,
            DefFormula = 900,
            HpFormula = 900,
            AtkParameterArray = [2, 3],
            DefParameterArray = [4, 5],
            HpParameterArray = [6, 7],
        });
        DataModule.SetHeroData(hero.id, hero);

        var preview = Heroes.GetLevelUpPropertyData(hero.id, 10);

        Assert.Equal(((BigInteger)1_003_028, (BigInteger)1_003_048, (BigInteger)1_005_068), (preview.atk, preview.def, preview.maxhp));
        Assert.Equal((10, 1), (preview.rhdata.l, DataModule.GetHeroData(hero.id)!.l));
    }

    [Fact]
    public void ACreatureWithoutAPhysiqueStillHasTheValuesThatNeedNone() =>
        Assert.Equal(0, PhysiqueModule.Instance.CalculateValue(new BaseInfo(), FType.ATK_UP_P));

    [Fact]
    public void AttributesAreSummedByKindAndWordedByTheirStyle()
    {
        Lend(9001, new AttributeData { FTypeNum = 1, Value = 30, Quality = 2, Desc = "" });
        Lend(9002, new AttributeFormulaData { FTypeNum = 20, Formula = "5+2*x", Quality = 0, Desc = "" });
        Lend(9003, new A_GenusData { Desc = "{0}: {1}", Style = A_GenusData.StyleEnum.Buff });
        Lend(9004, new BuffData { Name = "Wool", Desc = "Warm" });

        // The ids 0, -1 and 1 add nothing and 9001 counts twice, hence 60. The formula gives 5 +
        // 2*10 = 25, and the parameter 9003.5 must lead to buff 9004, not 9003.
        Assert.Equal(60, AttribTools.GetAttrValues((int[])[9001, 0, -1, 1, 9001], 1));
        Assert.Equal("<color=#8A4FD0>Attack +30</color>", AttribTools.GetAttrDesc(9001, true));
        Assert.Equal("Health +25", AttribTools.GetAttrFomulaDesc(9002, 10, false));
        Assert.Equal("Wool: Warm", AttribTools.GetAttrDescWithParam(9003, 9003.5f, ""));
    }

    /// <summary>
    /// The extra dust gives SyncData something to send; the request then stays open until Answer.
    /// </summary>
    static void BeginUpload()
    {
        DataModule.Dust++;
        Actions.SyncData();
    }

    static void Change(List<int> team) => Actions.HandleEvent(EventEnum.TEAM_CHANGED, team);
}
