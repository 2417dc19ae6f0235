/*
 * Tests how drop ids unfold into stacks, how stacks are merged or turned into repeats, and where a
 * granted stack ends up. The constructor lends a nested drop, a weighted pick and a pick by index,
 * which tests wrap in Outer as needed. ItemTools.GetDrops does the unfolding, while Grant passes
 * finished stacks to ItemModule.GetDrop, which stores them. Listed writes stacks as id and count
 * in sequence, so these comparisons check the order too.
 */
namespace Client.Tests;

public sealed class DropTests : DocumentTest
{
    const int Gold = 3000, Diamond = 2000, Screw = 44001, Sword = 41011;
    const int Outer = 32998, Inner = 32999, Coin = 35999, Choice = 36099;

    public DropTests()
    {
        Lend(Inner, new DropData { IDArray = [Gold], NumArray = [50] });
        Lend(Coin, new RandomData { IDArray = [Gold, Diamond], PArray = [3f, 1f] });
        Lend(Choice, new IndexData { IDArray = [Gold, Diamond] });
    }

    /// <summary>
    /// In the first row the direct 7 gold come before the nested 2 * 50 = 100, as a deeper level
    /// follows the one above it. Index 1 picks the diamond, once per unit. 600203 means hero 6002
    /// with 3 stars, so its two units are two stacks of 6002x3. Id 0, counts of 0 or less and the
    /// unknown 32997 give nothing.
    /// </summary>
    [Theory]
    [InlineData(new[] { Inner, Gold }, new[] { 2, 7 }, "3000x7 3000x100")]
    [InlineData(new[] { Choice }, new[] { 3 }, "2000x1 2000x1 2000x1")]
    [InlineData(new[] { 600203, Sword }, new[] { 2, 2 }, "6002x3 6002x3 41011x1 41011x1")]
    [InlineData(new[] { 0, Gold, Diamond, Coin }, new[] { 5, 0, -1, 0 }, "")]
    [InlineData(new[] { 32997, Gold }, new[] { 1, 1 }, "3000x1")]
    public void ADropUnfoldsLevelByLevelIntoUnmergedStacks(int[] ids, int[] counts, string stacks)
    {
        Lend(Outer, new DropData { IDArray = [.. ids], NumArray = [.. counts] });
        Assert.Equal(stacks, Listed(ItemTools.GetDrops(Outer, index: 1)));
    }

    [Fact]
    public void EquipmentThatIsOwnedOrComesTwiceTurnsIntoItsRepeatDrop()
    {
        Some.Items(41011, 1);
        var instead = ItemTools.GetDrops(EquipData.Get(41011).RepeatDropID).Single();

        // The first Sword is owned already and the second 41012 repeats the one before it, so both
        // are marked with -1 in their places. Their two repeat drops come as one stack at the end.
        var drops = EquipModule.Instance.HandleEquipDrop([new(41011, 1), new(41012, 1), new(ItemTools.ID_Gold, 5), new(41012, 1)]);

        Assert.Equal($"41011x-1 41012x1 3000x5 41012x-1 {instead.ID}x{2 * instead.Value}", Listed(drops));
    }

    [Fact]
    public void EachUnitOfARandomEntryIsAPickOfItsOwn()
    {
        Lend(Outer, new DropData { IDArray = [Coin], NumArray = [1000] });
        // Weights of 3 to 1 make 750 gold picks in 1000 likely, with a standard deviation near 14,
        // so a fair pick very rarely leaves these limits.
        Assert.InRange(ItemTools.GetDrops(Outer).Count(stack => stack.ID == Gold), 700, 800);
    }

    [Fact]
    public void EveryDropOfTheContentGivesThingsThatAPlayerCanOwn()
    {
        foreach (var id in DropData.GetKeys().Concat(RandomData.GetKeys()).Concat(DisPatchData.All.Select(errand => errand.PropType.Value)))
        {
            var stacks = ItemTools.GetDrops(id);
            Assert.NotEmpty(stacks);
            foreach (var stack in stacks.Where(stack => stack.ItemType is not (ItemData.ItemEnum.Creature or ItemData.ItemEnum.Equip)))
            {
                // A stack that leaves the server's text unchanged was stored nowhere. Creatures
                // and equipment are left out of this check.
                var before = Core.ServerText;
                ItemModule.Instance.GetDrop([stack]);
                Assert.True(before != Core.ServerText, $"The drop {id} gives {stack.ID}, which is kept nowhere.");
            }
        }
    }

    [Fact]
    public void MergingLeavesSinglePiecesInFrontAndOrdersTheRestFromTheEnd()
    {
        // The two Swords stay apart. Gold adds up to 2 + 3 = 5 and comes after the diamond,
        // because the rest are taken from the back of the list.
        List<ItemObj> stacks = [new(Gold, 2), new(Sword, 1), new(Gold, 3), new(Diamond, 1), new(Sword, 1)];
        ItemTools.CombineDuplicate(ref stacks);
        Assert.Equal("41011x1 41011x1 2000x1 3000x5", Listed(stacks));
    }

    /// <summary>
    /// For 600205 the star in the id replaces the count of 9, whereas the plain 6002 keeps it.
    /// Inner is a drop still to be unfolded, so it makes an empty stack.
    /// </summary>
    [Theory]
    [InlineData(600205, "6002x5", true)]
    [InlineData(6002, "6002x9", true)]
    [InlineData(Gold, "3000x9", false)]
    [InlineData(Choice, "36099x9", false)]
    [InlineData(Inner, "0x0", false)]
    public void AStackIsMadeOfFinalIdsOnly(int id, string stack, bool isHero) =>
        Assert.Equal((stack, isHero), (Listed([new(id, 9)]), ItemTools.IsHeroID(id)));

    [Fact]
    public void EachKindIsGrantedToItsOwnPlaceAndOnlyTheBagIsAnnouncedAtOnce()
    {
        var heard = Hear(NoticeEnum.ITEM_UPDATE, NoticeEnum.GOLD);
        // Gold comes twice, 2 + 10 = 12, and the empty stack at the end changes nothing. No notice
        // is heard yet, not even the one for gold.
        Grant(new(Diamond, 1), new(Gold, 2), new(4000, 3), new(5000, 4), new(7000, 5), new(2001, 6), new(3001, 7), new(Gold, 10), new());
        Assert.Equal(
            [1, 12, 3, 4, 5, 6, 7],
            [DataModule.Diamond, (int)DataModule.Gold, DataModule.Exp, DataModule.Battery, DataModule.Egg, DataModule.Dust, DataModule.Achieve]);
        Assert.Empty(heard);

        // Four stacks for the bag raise a single notice, and the Screws merge to 2 + 3 = 5.
        Grant(new(Screw, 2), new(2101, 1), new(43001, 1), new(Screw, 3));
        Assert.Equal("44001x5 2101x1 43001x1", Listed(DataModule.GetItems()));
        Assert.Equal([NoticeEnum.ITEM_UPDATE], heard);
    }

    [Fact]
    public void APieceIsGrantedOnceAndKeepsItsLevel()
    {
        DataModule.SetEquip(41012, 7);
        // The second Sword does not raise the level above 1, and 41012 stays at 7. The Sword alone
        // counts as newly received.
        Grant(new(Sword, 1), new(Sword, 1), new(41012, 1));

        Assert.Equal((1, 7), (DataModule.GetEquip(Sword), DataModule.GetEquip(41012)));
        Assert.Equal([Sword], EquipModule.Instance.EquipIDsNewGet);
        Assert.Equal(1, Red(RedModule.RedPointTools.EquipPath(Sword)));
    }

    [Fact]
    public void EveryHeroStackIsANewHeroButADustCardIsNone()
    {
        // Two stacks of 6002 become heroes 1 and 2 with their own stars, but the creature is
        // listed once as first received. The dust card 6901 adds no hero.
        Grant(new(600203, 1), new(6901, 1), new(600201, 1));

        Assert.Equal([(1, 6002, 3, 1), (2, 6002, 1, 1)], DataModule.GetHeroDataDic().Values.Select(hero => (hero.id, hero.c, hero.s, hero.level)));
        Assert.Equal([6002], DataModule.FirstGetHeroList);
    }

    [Fact]
    public void ANewHeroDoesNotInheritThePlacesOfTheLastOwnerOfItsId()
    {
        var gone = Some.Hero(6002);
        var kept = Some.Hero(6003);
        Some.Team(kept, gone);
        Core.Set<List<int>>(DataModule.Key_WindTeam, [gone.id, kept.id, 0, 0]);
        // Clearing the hero leaves his id in both teams. The next hero takes over that id, so the
        // grant has to empty those places or the newcomer would stand in them.
        DataModule.Clear(DataModule.HeroDataStr(gone.id));

        Grant(new ItemObj(600401, 1));

        Assert.Equal(6004, DataModule.GetHeroData(gone.id)!.c);
        Assert.Equal([kept.id, 0, 0, 0], DataModule.GetTeamList());
        Assert.Equal([kept.id, 0, 0, 0], Core.Get<List<int>>(DataModule.Key_Team, []));
        Assert.Equal([0, kept.id, 0, 0], DataModule.GetTowerTeamList(GameController.TowerAttribute.wind));
    }

    [Theory]
    [InlineData(new string[0], "unknown")]
    [InlineData(new[] { "Mail/Claim", ItemGetReason.MAIL }, "mail")]
    public void AHeroIsReportedWithTheStoredReasonOrAsUnknown(string[] stored, string reason)
    {
        List<AnalyticsEntry> entries = [];
        AnalyticsService.Sink = entries.Add;
        // The reason must be stored before the grant, since the report is made while the hero is
        // being given.
        if (stored.Length > 0) ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_HERO_GET, stored);

        Grant(new ItemObj(600203, 1));

        var report = entries.First(entry => entry.Subject == EventReport.Get(EventReport.EventEnum.E_HERO_GET).EventName).Properties!;
        Assert.Equal([6002, 3, reason], [report["hero_creature_id"], report["hero_star"], report["hero_get_type"]]);
    }

    [Theory]
    [InlineData(29, 0)]
    [InlineData(30, 1)]
    [InlineData(149, 4)]
    [InlineData(180, 6)]
    public void TheNodesOfTheEquipmentTreeRepeatRoundAfterRound(int totalLevel, int nodes)
    {
        // One piece carries the whole total. The rows agree with one node per full 30 levels: 149
        // gives 4 and 180 gives 6.
        DataModule.SetEquip(Sword, totalLevel);
        Assert.Equal(nodes, EquipModule.Instance.GetCanUnlockCount());
    }

    [Fact]
    public void ADeletedBoxGoesToTheServerAtOnceAndTheBagHearsOfItAfterwards()
    {
        Core.SetRoot("""{"IItem2101":"1"}""");
        var heard = Hear(NoticeEnum.ITEM_UPDATE);
        // Starting at -1 proves that left is written. The upload already holds the new count at
        // that point, but the notice comes only with the answer.
        var left = -1;

        ItemModule.Instance.DeleteBox(2101, ref left);
        Assert.Equal((0, """{"IItem2101":"0"}""", 0), (left, Upload, heard.Count));

        Answer();
        Assert.Single(heard);
    }

    static void Grant(params List<ItemObj> stacks) => ItemModule.Instance.GetDrop(stacks);
}
