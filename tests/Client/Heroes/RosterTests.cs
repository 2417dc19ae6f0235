/*
 * Checks the hero list with its filters, the collection with its rewards for first meetings, and
 * the bonds that a team's heroes form. The list and the collection are worked through real taps,
 * starting from OpenList, and compared with what the tables and the hero data yield. The bond test
 * calls BondageTool directly on rows it has planted itself, built by Bond.
 */
namespace Client.Tests;

public sealed class RosterTests : HeroTest
{
    [Fact]
    public void FiltersAddUpWithinTheirGroupAndNarrowAcrossGroups()
    {
        foreach (var row in CreatureData.All.Where(row => row.isHero)) Some.Hero(row.ID);
        var list = OpenList();

        // Two careers and one element: a hero passes with either career but must have the element
        // as well.
        foreach (var toggle in (Toggle[])[list.heroScreen.careers[0], list.heroScreen.careers[1], list.heroScreen.elements[0]]) game.Tap(toggle);

        int[] wanted = [.. DataModule.GetHeroDataDicOrder1().Values.Where(hero => hero.career() <= 2 && hero.ele() == 1).Select(hero => hero.id)];
        Assert.Equal(wanted, Heroes.HeroListSelectIds);
        Assert.Equal($"{wanted.Length}/{DataModule.HeroListMax}", list.NumText.Value);
        // The last cell must open the last hero of the filtered order, which shows that cells and
        // ids run in step.
        var window = game.Enter<HeroDetailFrame>(list.loopRect.Cells[^1].Get<HeroItem>()!);
        Assert.Equal(CreatureData.Get(DataModule.GetHeroData(wanted[^1])!.c).Name, ((TextEx)window.detailPart.NameText).storekey);

        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);
        // Leaving the list drops the filters, so all heroes are back on the next visit.
        Assert.Equal(DataModule.HeroCount, OpenList().loopRect.Count);
    }

    [Fact]
    public void TheCollectionGlidesToTheCardWhoseRewardWaits()
    {
        int last = CreatureData.All.Last(row => row.isHero && row.Rare == 0).ID;
        // Clears the red points of the heroes met so far, so that the one planted next is the sole
        // reward for the collection to glide to.
        foreach (int met in DataModule.FirstGetHeroList.ToArray()) RedModule.UnRegist(RedModule.RedPointTools.HeroPath(met));
        Some.Change(() => Heroes.NewHeroCheck(last, change: true));
        var collection = game.Enter<HeroCollisionFrame>(OpenList().CollisionBtn);
        game.Run(2);

        var friend = game.Enter<HeroCollectFrame>(collection.NPart.ItemParent.AllBelow<HeroItem>().Last());

        Assert.True(friend.RedPoint.Lit);
    }

    [Fact]
    public void AFirstMeetingIsPaidOnceAndOnlyAfterItHasHappened()
    {
        int[] legends = [.. CreatureData.All.Where(row => row.isHero && row.Rare == 2).Select(row => row.ID)];
        Some.Change(() => Heroes.NewHeroCheck(legends[0], change: true));
        // Worked out before the claim, as the purse plus one drop. Single also requires that the
        // drop holds exactly one kind of item.
        int expected = DataModule.Diamond + (int)ItemTools.GetDrops(HeroActions.FirstMeetingDrop).Single().Value;
        var collection = game.Enter<HeroCollisionFrame>(OpenList().CollisionBtn);
        game.RunUntil(() => collection.Loaded);
        var cards = collection.SRPart.ItemParent.AllBelow<HeroItem>().ToList();
        Assert.Equal(CreatureData.All.Count(row => row.isHero), collection.Node.AllBelow<HeroItem>().Count(card => card.Live));

        var stranger = game.Enter<HeroCollectFrame>(cards[1]);
        Assert.False(stranger.GetRewardBtn.Live);
        game.Tap(stranger.BackBtn);
        game.Run(0.5f);
        var friend = game.Enter<HeroCollectFrame>(cards[0]);
        game.Tap(friend.GetRewardBtn);
        // The reward has just been claimed by the button; this second claim goes past the greyed
        // button and must pay nothing.
        HeroActions.ClaimFirstMeeting(legends[0]);
        game.Run(1);

        Assert.Equal(expected, DataModule.Diamond);
        Assert.False(friend.GetRewardBtn.Interactable);
        Assert.Equal(0, RedModule.Instance.GetRedNum(RedModule.RedPointTools.HeroPath(legends[0])));
    }

    /// <summary>
    /// One hero fills no tier. Three fill the tier of two, since the tier of three holds just a 0:
    /// buffs 20 and 21, with the 0 between them skipped, and 50 from the added bond. Four reach 40,
    /// while the added bond has a 0 there and falls back to 50. It is named twice but counts once.
    /// </summary>
    [Theory]
    [InlineData(new[] { 6 }, new int[0], null)]
    [InlineData(new[] { 4, 6, 2 }, new[] { 20, 21, 50 }, "two")]
    [InlineData(new[] { 1, 0, 6, 2 }, new[] { 40, 50 }, "four")]
    public void ABondTakesItsHighestLevelAndTheBestTierThatIsFilled(int[] stars, int[] buffs, string? text)
    {
        // The hero's row names bond 12, and with a hero of six stars in the team row 123 applies;
        // in the same way the added 13 leads to row 133.
        Planted.Row(CreatureData.Get(Rhea), row => row.BondageArray = [12, 0]);
        Planted.NewRow(123, Bond(123, two: [20, 0, 21], four: [40], adds: [13, 13]));
        Planted.NewRow(133, Bond(133, two: [50], four: [0], adds: []));
        // The closing 0 is an empty place in the team and may not be counted as a hero.
        List<int> team = [.. stars.Select(star => Some.Hero(Rhea, star: star).id), 0];

        Assert.Equal(stars.Length, BondageTool.GetBondageDicData(team)[123]);
        Assert.Equal(buffs, BondageTool.GetBuffIDList(team));
        Assert.Equal(text, BondageTool.GetBuffDesc(team).GetValueOrDefault("bond123"));
        var beside = Assert.Single(BondageTool.GetHeroBuffDesc(team[Array.IndexOf(stars, 6)]));
        // The empty icon path is left out, so "face" is the single one.
        Assert.Equal(("bond123\nbeside", "face"), (beside.desc, beside.iconpaths.Single()));
    }

    static BondageData Bond(int key, Xint[] two, Xint[] four, Xint[] adds) => new()
    {
        BondageID = key,
        Name = $"bond{key}",
        E2BuffArray = two,
        E3BuffArray = [0],
        E4BuffArray = four,
        ShowDesc = true,
        DescArray = ["two", "three", "four", "beside"],
        IconPathArray = ["", "face"],
        BondageArray = adds,
    };

    /// <summary>
    /// The half second lets the tab's frame come up; before that, the cast could meet the previous
    /// one.
    /// </summary>
    HeroListUI OpenList()
    {
        game.Tap(ZovFrameManager.Instance!.bottom!.HeroListTog);
        game.Run(0.5f);
        return (HeroListUI)ZovFrameManager.Instance.FFrame!;
    }
}
