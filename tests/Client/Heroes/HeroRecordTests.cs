/*
 * Checks what a hero's record holds and what is worked out from the whole roster: power, sort
 * order and readiness for a star. The tests work on the data modules directly, without opening a
 * window. Heroes get the ids 1, 2, 3 and so on in the order they are made, and the expected lists
 * rest on that.
 */
namespace Client.Tests;

public sealed class HeroRecordTests : DocumentTest
{
    [Fact]
    public void AResonatingHeroFightsAtTheSharedLevelAndKeepsItsOwn()
    {
        DataModule.SetResonanceLevel(60);
        Some.Hero(level: 10, star: 3, resonating: true);
        var hero = DataModule.GetHeroData(1)!;

        // Compared as text, so the names, the order of the fields and their values all count. The
        // hero's own level 10 stays in level, while the shared 60 stands in l.
        Assert.Equal(
            """{"isResonance":true,"isCrystalSacrifice":false,"l":60,"IsDispatchInUpStarUI":false,"id":1,"c":6001,"level":10,"s":3,"isDisPatch":false}""",
            Json.From(hero).ToString());
        Assert.Equal((10, 60, 60), (hero.level, hero.GetBaseInfo().Lv, hero.GetCopy().level));
        Assert.Equal(Some.Hero(level: 60, star: 3).GetCE(), hero.GetCE());
    }

    [Theory]
    [InlineData(6, 0, true)]
    [InlineData(6, 1, false)]
    [InlineData(5, 0, false)]
    public void OnlyTheCapOfTheHighestStarIsTheLastLevel(int star, int belowCap, bool last) =>
        Assert.Equal(last, Some.Hero(6002, PhysiqueStarData2.Get(IDTools.GetPhysicsID(6002, star)).LevelUpMax - belowCap, star).isMaxLv());

    [Fact]
    public void TheSavedPowerFollowsEveryHeroAndCountsTheirOwnEquipment()
    {
        HeroModule.Instance.StartInit();
        DataModule.SetEquip(41011, 12);

        var bare = Some.Hero(6001, level: 5).GetCE() + Some.Hero(6002).GetCE();

        // Makes sure that the level of the equipment matters, or the sums below could pass with
        // level 1.
        Assert.True(EquipModule.Instance.GetCENum(41011, 12) > EquipModule.Instance.GetCENum(41011, 1));
        Assert.Equal(bare + EquipModule.Instance.GetCENum(41011, 12), DataModule.Power);

        var twins = Some.Hero(6001, level: 5).GetCE() + Some.Hero(6001, level: 6).GetCE() + Some.Hero(6001, level: 5, star: 2).GetCE();
        // Three more of 6001 make four, and the equipment counts once for each of them. Hero 6002
        // adds nothing for it.
        Assert.Equal(bare + twins + 4 * EquipModule.Instance.GetCENum(41011, 12), DataModule.Power);
    }

    [Fact]
    public void TheRosterGoesByLevelStarCareerAndCreatureAndThenByAge()
    {
        foreach (var creature in (int[])[6002, 6007, 6004, 6004]) Some.Hero(creature);
        Some.Hero(6002, star: 2);
        Some.Hero(6002, level: 2);

        // Hero 6 leads by level and 5 by star. The rest are equal in both, so 6004 comes before
        // 6007 and 6002, and of the two 6004 the older, 3, comes before 4.
        Assert.Equal(["6", "5", "3", "4", "2", "1"], DataModule.GetHeroDataDicOrder1().Keys);
    }

    // Heroes are creature and star. 6002, 6004 and 6006 share an element and end at six stars; 6023 has it too and ends at eight.
    [Theory]
    [InlineData(new[] { 600201, 600201 }, 0, new[] { 1, 2 })]
    [InlineData(new[] { 600406, 600201, 600201, 600201 }, 3, new[] { 2, 3, 4, 1 })]
    [InlineData(new[] { 600201, 600401, 600601 }, 0, new[] { 1, 2, 3 })]
    [InlineData(new[] { 600602, 600402, 600302, 600202 }, 3, new[] { 4, 2, 1, 3 })]
    [InlineData(new[] { 600205, 600405, 602306, 600606 }, 1, new[] { 3, 4, 1, 2 })]
    public void HeroesWithEnoughOthersForAStarComeFirst(int[] heroes, int ready, int[] order)
    {
        // 600201 is split into creature 6002 and star 1. In the last case hero 3 has six stars and
        // can still rise, with hero 4 as its helper, while hero 4 has reached its end and goes
        // last.
        foreach (var hero in heroes) Some.Hero(hero / 100, star: hero % 100);

        Assert.Equal(order, DataModule.GetHeroDataDicOrderStarUp(out var upNum).Select(hero => hero.id));
        Assert.Equal((ready, ready > 0), (upNum, DataModule.HaveStarUpHero()));
        Assert.Equal(order[..ready], HeroStarUpModule.Instance.StarUpListItemDatasTotal.Where(entry => entry.redpoint).Select(entry => entry.heroId));
    }

    [Fact]
    public void AHeroOnAnErrandIsNeitherListedNorMaterial()
    {
        for (int i = 0; i < 3; i++) Some.Hero();
        DataModule.DispatchList = ["6-1700-1-2", "5-0-0-0", ""];

        // Three alike would be enough for a star, but hero 2 is away, and the two who are left are
        // one short.
        Assert.Equal([1, 3], DataModule.GetHeroDataDicOrderStarUp(out var upNum).Select(hero => hero.id));
        Assert.Equal(0, upNum);
    }
}
