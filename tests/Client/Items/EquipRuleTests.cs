/*
 * Checks what equipment is worth and what it costs, from the modules' calculations down to the
 * saved level, without opening equipment windows. The tests first plant their own numbers through
 * Gives, Band, SuitGives and Price, then set levels with Some.Piece or Wear, and last ask
 * EquipModule, SuitModule or EquipTreeModule for a value, a text or a refusal. Planted rows and
 * the player's data are shared state that the modules read when asked, so the planting has to come
 * before the question. The base class supplies the running game and a player who owns no pieces.
 */
namespace Client.Tests;

public sealed class EquipRuleTests : EquipmentTest
{
    const int Formula = 2000;

    /// <summary>
    /// The same hero stands on both sides, so a difference between the answers for Friend and Rival
    /// can come only from ctype.
    /// </summary>
    static BaseInfo Friend => new() { creatureID = Rhea, ctype = CreatureType.partner };
    static BaseInfo Rival => new() { creatureID = Rhea, ctype = CreatureType.enimy };

    /// <summary>
    /// Below level 10 the ids count one by one up to the first 0: at 9, {2000, 2002} gives 9 +
    /// 1000, and {2000, 0, 2002} stops at 9. From 10 on, a close pair is a range that takes in the
    /// unnamed 2001, hence 10 + 100 + 1000. The ids 2000 and 3001 lie too far apart and count
    /// singly, without 2001 and 2002 between them. A descending pair gives nothing, and neither
    /// does a piece at level 0.
    /// </summary>
    [Theory]
    [InlineData(0, new[] { 2000, 2002 }, 0)]
    [InlineData(9, new[] { 2000, 2002 }, 9 + 1000)]
    [InlineData(9, new[] { 2000, 0, 2002 }, 9)]
    [InlineData(10, new[] { 2000, 2002, 0 }, 10 + 100 + 1000)]
    [InlineData(10, new[] { 2000, 3001 }, 10 + 50_000)]
    [InlineData(10, new[] { 2002, 2000 }, 0)]
    [InlineData(50, new[] { 2000 }, 50)]
    public void FromTheTenthLevelOnFormulasThatLieCloseTogetherCountAsARange(int level, int[] band, double expected)
    {
        Gives(FType.ATK, (2000, "x"), (2001, "100"), (2002, "1000"), (3001, "50000"));
        Band(level, band);
        Some.Piece(Sword, level);

        Assert.Equal(expected, Equip.CalculateValue(Friend, FType.ATK));
        Assert.Equal(0, Equip.CalculateValue(Friend, FType.DEF));
    }

    /// <summary>
    /// Unlike CalculateValue, the lists don't fill a range: 2001 with its 7 is left out even at
    /// level 10, and the 0 is skipped instead of ending the row. Ids are rounded to the even
    /// neighbour, so 2.5 becomes 2 and 3.5 becomes 4, while the value list keeps the fractions.
    /// Outside an arena fight a rival gets null, not an empty list.
    /// </summary>
    [Fact]
    public void TheListsHoldOnlyWhatIsNamedAndRoundHalvesToEven()
    {
        Gives(FType.BUFF, (2000, "2.5"), (2001, "7"), (2002, "3.5"));
        Band(10, 2000, 0, 2002);
        Some.Piece(Sword, 10);

        Assert.Equal([2, 4], Equip.GetAttribIDList(Friend, FType.BUFF));
        Assert.Equal([2.5f, 3.5f], Equip.GetAttribValueList(Friend, FType.BUFF));
        Assert.Null(Equip.GetAttribIDList(Rival, FType.BUFF));
    }

    /// <summary>
    /// The steps open at 3, 10, 20 and 30, and those reached are added up. The values 1, 10, 100
    /// and 1000 show in the sum which ones counted: 29 gives 111, so the fourth is still shut. The
    /// other two pieces are at 50 and 40, so only the middle one can hold the suit back.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 0)]
    [InlineData(3, 1)]
    [InlineData(9, 1)]
    [InlineData(10, 11)]
    [InlineData(20, 111)]
    [InlineData(29, 111)]
    [InlineData(30, 1111)]
    public void TheLowestOfThreePiecesUnlocksTheSuit(int lowest, double expected)
    {
        SuitGives(FType.DEF, 1, 10, 100, 1000);
        Wear(50, lowest, 40);

        Assert.Equal(expected, SuitModule.Instance.CalculateValue(Friend, FType.DEF));
        Assert.Equal(0, SuitModule.Instance.CalculateValue(Rival, FType.DEF));
    }

    /// <summary>
    /// Each tree level lights one row, and after the last row the count starts again at the first.
    /// Two levels more than there are rows light the first two rows twice and the third once, and
    /// the formula x returns that number of rounds.
    /// </summary>
    [Fact]
    public void TheTreeGoesRoundItsRows()
    {
        var rows = EquipTree2Data.All.ToArray();
        foreach (var row in rows) Gives((FType)(int)row.FTypeNum, (row.AttriFormulaID, "x"));
        Some.Change(() => DataModule.EquipTreeLv = rows.Length + 2);

        Assert.Equal([2, 2, 1], rows[..3].Select(row => EquipTreeModule.Instance.CalculateValue(Friend, (FType)(int)row.FTypeNum)));
        Assert.Equal(0, EquipTreeModule.Instance.CalculateValue(Friend, FType.SKILL));
        // A node of the second round needs the last row's TreeID in total levels on top of its own
        // row's TreeID.
        Assert.Equal((rows[0], 2, rows[^1].TreeID + rows[0].TreeID), EquipTreeModule.NodeAt(rows.Length + 1));
    }

    /// <summary>
    /// The player's own sword is at 9 and the rival's at 4, so a result of 4 proves whose level was
    /// read. Before the arena fight begins, both of the rival's values are 0 although his data is
    /// already there. An empty defence list takes away the pieces but not the tree, which has its
    /// own field.
    /// </summary>
    [Fact]
    public void ARivalBringsHisOwnPiecesAndTreeButOnlyInTheArena()
    {
        var node = EquipTree2Data.All.First();
        var kind = (FType)(int)node.FTypeNum;
        Gives(kind, (Formula, "x"), (node.AttriFormulaID, "100*x"));
        Band(4, Formula);
        Some.Piece(Sword, 9);
        var arena = ArenaModule.Instance;
        arena.OtherDefenceInfo = [new() { id = Rhea, equip1 = 4 }];
        arena.OtherEquipTreeLv = 1;
        Assert.Equal((0, 0), Both());

        GameController.Instance.Fight = FightBuild.ArenaFs([]);
        Assert.Equal((4, 100), Both());

        arena.OtherDefenceInfo = [];
        Assert.Equal((0, 100), Both());

        (double, double) Both() => (Equip.CalculateValue(Rival, kind), EquipTreeModule.Instance.CalculateValue(Rival, kind));
    }

    /// <summary>
    /// The bonus is a share of the bare value: 1 from the piece, 4 from the suit and 2 from the
    /// tree make 7, and with the bare value itself 8 times as much. The bare value has to be read
    /// before AddSevenfold plants its rows.
    /// </summary>
    [Fact]
    public void APieceItsSuitAndTheTreeAllRaiseAHerosPreview()
    {
        var hero = Some.Hero(Rhea, level: 10);
        float bare = FightValueModule.Instance.CalculateValue(hero.GetBaseInfo(), FType.MAXHP);
        AddSevenfold(FType.HP_P);

        Assert.Equal(new BigInteger(bare * 8), HeroModule.Instance.GetLevelUpPropertyData(hero.id, 10).maxhp);
    }

    [Fact]
    public void APieceItsSuitAndTheTreeAllRaiseTheDamageInAFight()
    {
        float bare = FirstBlow();
        // The second fight starts in a reopened game, and the bonuses are planted only after the
        // bare blow has been measured.
        game = game.Reopen();
        AddSevenfold(FType.ATK_UP_P);

        Assert.Equal(8, FirstBlow() / bare, 0.01f);

        float FirstBlow()
        {
            Some.Team(Some.Hero(Rhea, level: 20));
            game.StartFight();
            var blows = BattleCountModule.Instance;
            game.RunUntil(() => blows.hurtlist.Exists(ByTheHero));
            return blows.hurtlist.Find(ByTheHero)!.curDamage;
        }

        static bool ByTheHero(HurtData blow) => blow.from?.ctype == CreatureType.partner;
    }

    /// <summary>
    /// Each character stands for one coloured line, + for lit and - for unlit. A real description
    /// with its suit looks at the pieces owned, here none, so all four suit steps stay dark. A
    /// preview treats the suit as if it had the shown level: its first step is lit from 3 on and
    /// the other three follow the same ladder, so level 10 reads "+--" and then "++--". A piece
    /// from GetGodEquip adds no suit lines.
    /// </summary>
    [Theory]
    [InlineData(9, "---")]
    [InlineData(10, "+--")]
    [InlineData(29, "++-")]
    [InlineData(50, "+++")]
    public void ADescriptionLightsTheStepsThatAreReachedAndAPreviewItsSuitToo(int level, string ladder)
    {
        Assert.Equal(ladder, Lights(Equip.GetDesc(Sword, level, real: false, showsuit: false)));
        Assert.Equal(ladder + "----", Lights(Equip.GetDesc(Sword, level, real: true, showsuit: true)));
        Assert.Equal(ladder + "+" + ladder, Lights(Equip.GetDesc(Sword, level, real: false, showsuit: true)));
        Assert.Equal(ladder, Lights(Equip.GetDesc(Equip.GetGodEquip()[0], level, real: false, showsuit: true)));

        static string Lights(string text) => string.Concat(text.Split('\n').Select(line =>
            line.StartsWith(Tag(SuitModule.ActiveColorID)) ? "+" : line.StartsWith(Tag(SuitModule.NotActiveColorID)) ? "-" : ""));

        // The colour code is a format string, and what stands before its placeholder is the
        // opening tag with which a coloured line begins.
        static string Tag(int color) => ColorData.Get(color).ColorTextCode.Split('{')[0];
    }

    /// <summary>
    /// The artifacts follow the first EquipLocalNum pieces in the hero's list. One is raised to 12
    /// and the other left unowned, so the real summary has to show both forms. For the suit only
    /// the highest step reached is described: 2 lies below the first step, and 19 is still the
    /// second, as the third opens at 20.
    /// </summary>
    [Fact]
    public void AHerosSummaryNamesHisArtifactsAndTheHighestStepOfHisSuit()
    {
        int[] artifacts = [.. Equip.GetCreatureEquip(Rhea).Skip(SuitModule.EquipLocalNum)];
        Some.Piece(artifacts[0], 12);
        string[] names = [.. artifacts.Select(id => LocalModule.Local(EquipData.Get(id).Name))];
        string owned = Equip.GetDesc(artifacts[0], 12, real: true, showsuit: true);
        int secondStep = SuitData.Get(CreatureData.Get(Rhea).SuitID).AttrArray[1];

        Assert.Equal($"{names[0]} : {owned}\n{names[1]} : {LocalModule.Local("not_active_equip")}\n", Equip.GetGlobalDescReal(Rhea));
        Assert.StartsWith($"{names[0]}{owned}\n{names[1]}", Equip.GetGlobalDescFake(Rhea, 12));
        Assert.Equal(LocalModule.Local("not_active_suit"), SuitModule.Instance.GetSingleDesc(Rhea, 2));
        Assert.Equal(AttribTools.GetAttrDesc(secondStep, false), SuitModule.Instance.GetSingleDesc(Rhea, 19));
    }

    /// <summary>
    /// The rows also fix the order of the checks. From 3 to 51 is both above the top and not the
    /// next level, and the answer is AboveTheTop. Six screws against a price of seven fail on the
    /// last check. Level, stock and task progress must be as before in each case.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 99, EquipActions.NotOwned)]
    [InlineData(3, 51, 99, EquipActions.AboveTheTop)]
    [InlineData(50, 51, 99, EquipActions.AboveTheTop)]
    [InlineData(3, 5, 99, EquipActions.NotTheNextLevel)]
    [InlineData(3, 4, 6, EquipActions.TooDear)]
    public void ARefusedUpgradeChangesNothing(int owned, int wanted, int screws, int code)
    {
        Price(4, screws: 7);
        Some.Piece(Sword, owned);
        Hold(Screw, screws);

        Assert.Equal(code, EventModule.Instance.Handlers[EventEnum.EQUIP_UPGRADE]([Sword, wanted]));
        Assert.Equal((owned, screws, 0), (DataModule.GetEquip(Sword), DataModule.GetItem(Screw), Progress(11)));
    }

    [Fact]
    public void AnUpgradeSavesPriceLevelPowerAndTasksInOneUpload()
    {
        Price(4, screws: 7);
        Planted.Row(ChangeLevelData.Get(EquipData.Get(Sword).ChangeLevelIDArray[0]), row => row.CEFomula = "100.5*x");
        // The power gained counts once for each hero of this kind, so the wearers are counted and
        // the bare power is read while the sword is still at level 0. At level 4 the formula gives
        // 100.5 * 4 = 402 for each.
        int wearers = DataModule.GetHeroDataDic().Values.Count(hero => hero.c == Rhea), bare = HeroModule.Instance.GetAllHerosTotalPower();
        Some.Piece(Sword, 3);
        Hold(Screw, 10);

        EquipActions.Upgrade(Sword, 4);
        game.Settle();

        Assert.Single(game.Server.Paths, Uploads);
        Assert.Equal($"{Sword} 3 4", Reported(EventReport.EventEnum.E_EQUIP_LV_UP, "equip_id", "equip_lv_before", "equip_lv_after"));
        // Without a wearer the power check below would hold even if the sword added nothing.
        Assert.NotEqual(0, wearers);
        Assert.Equal(bare + 402 * wearers, DataModule.Power);
        // After reopening, the values come from what was saved: level 4, 10 - 7 = 3 screws and one
        // step in both tasks.
        game = game.Reopen();
        Assert.Equal((4, 3, 1, 1), (DataModule.GetEquip(Sword), DataModule.GetItem(Screw), Progress(11), Progress(26)));
    }

    /// <summary>
    /// The prices of all steps between the two levels are added: 3 to 5 costs 5 + 5 and just fits
    /// the 10 screws, 3 to 6 would cost 15. A level above 50 or a piece that isn't owned is refused
    /// whatever the stock.
    /// </summary>
    [Theory]
    [InlineData(3, 3, false)]
    [InlineData(3, 5, true)]
    [InlineData(3, 6, false)]
    [InlineData(50, 51, false)]
    [InlineData(0, 2, false)]
    public void SeveralStepsAreAffordedTogether(int owned, int wanted, bool affordable)
    {
        foreach (int level in (int[])[2, 4, 5, 6]) Price(level, screws: 5);
        Some.Piece(Sword, owned);
        Hold(Screw, 10);

        Assert.Equal(affordable, Equip.CanAfford(Sword, wanted));
    }

    /// <summary>
    /// The sword is owned already when the harvest comes, so it is handed out as the drop of its
    /// RepeatDropID. The returned list still names it, with -1 as the mark of a double, and its
    /// level stays at 5.
    /// </summary>
    [Fact]
    public void ADoubleThatWaitedForTheHarvestIsConverted()
    {
        Drops(EquipData.Get(Sword).RepeatDropID, (Screw, 18));
        Some.Piece(Sword, 5);
        Some.Change(() => OfflineModule.Instance.AddOfflineItems([new(Sword, 1)]));

        Assert.Equal([(Sword, -1), (Screw, 18)], Some.Change(OfflineModule.Instance.Harvest).Select(stack => (stack.ID, stack.Value)));
        Assert.Equal((5, 18), (DataModule.GetEquip(Sword), DataModule.GetItem(Screw)));
    }

    /// <summary>Four quarters from the sword, 4 from the suit's first step and 2 from the tree's first round.</summary>
    static void AddSevenfold(FType kind)
    {
        // Single throws unless exactly one tree row has this kind. A tree level of index + 1 ends
        // on that row in the first round, so its x is 1 and "2*x" gives 2.
        var (index, node) = EquipTree2Data.All.Index().Single(row => row.Item.FTypeNum == (int)kind);
        Gives(kind, (Formula, "0.25*x"), (node.AttriFormulaID, "2*x"));
        Band(4, Formula);
        // The two other pieces are worn only to complete the suit, so their own formulas are
        // emptied and can't add to the sum.
        foreach (int other in (int[])[Apron, Keepsake])
            Planted.Row(ChangeLevelData.Get(EquipData.Get(other).ChangeLevelIDArray[0]), row => row.AttrFomulaArray = []);
        // The lowest piece is at 3, which opens only the first step. Had a later one counted too,
        // its 100 would spoil the sum visibly.
        SuitGives(kind, 4, 100, 100, 100);
        Wear(4, 3, 3);
        Some.Change(() => DataModule.EquipTreeLv = index + 1);
    }

    static void Gives(FType kind, params (int Id, string Formula)[] formulas)
    {
        foreach (var (id, formula) in formulas)
            Planted.Row(AttributeFormulaData.Get(id), row =>
            {
                row.FTypeNum = (int)kind;
                row.Formula = formula;
            });
    }

    /// <summary>
    /// A piece has one row for each ten levels, picked by whole division: 9 falls on index 0, 10 on
    /// index 1 and 50 on index 5. A test must therefore plant the band of the level it wears.
    /// </summary>
    static void Band(int level, params int[] formulas) => Planted.Row(
        ChangeLevelData.Get(EquipData.Get(Sword).ChangeLevelIDArray[level / 10]), row => row.AttrFomulaArray = [.. formulas.Select(id => (Xint)id)]);

    /// <summary>
    /// Values are paired with the suit's steps in order, and Zip stops at the shorter side, so
    /// steps without a value keep the row they had.
    /// </summary>
    static void SuitGives(FType kind, params float[] values)
    {
        foreach (var (id, value) in SuitData.Get(CreatureData.Get(Rhea).SuitID).AttrArray.Zip(values))
            Planted.Row(AttributeData.Get(id), row =>
            {
                row.FTypeNum = (int)kind;
                row.Value = value;
            });
    }

    /// <summary>
    /// Levels go to the hero's pieces in list order, the sword first. Pieces beyond the given
    /// levels, such as the artifacts, are left alone.
    /// </summary>
    static void Wear(params int[] levels)
    {
        foreach (var (piece, level) in Equip.GetCreatureEquip(Rhea).Zip(levels)) Some.Piece(piece, level);
    }
}
