/*
 * Prepares and finds the keys that raise gear and heroes, grow the tree and fill the places by the
 * fire. Forge, Stars, Triplets, Twigs and Fire plant costs and goods; Blow, StarUp, AllStars,
 * Visit, Tree, Retry, Place and Seat walk through the windows to the key. Heroes are told apart by
 * creature and level, because cards made for other deeds may lie in the same bag. Finds that meet
 * a state other than the prepared one mostly give null, so that a press can't move other amounts
 * than those listed.
 */
using static ZovGame.ResonanceSpaceState;

namespace Support;

// Levels, stars, lanterns, twigs and the places by the fire.
public static partial class Deeds
{
    /// <summary>
    /// Nest is both what is laid into the nest and what the deed takes out: 8 eggs and 2 more make
    /// the 10 listed.
    /// </summary>
    const int Roots = ConfigInGame.StartTree1ID, Nest = 8;

    static ResonanceModule Resonance => ResonanceModule.Instance;

    static Deed[] Growth =>
    [
        new("a level of a piece", () => Forge(Sword, level: 1), game => Blow(game, Sword), ("blows", 1), ("screw", -3)),
        new("a tenth level of a piece", () => Forge(Apron, level: 9), game => DataModule.GetEquip(Apron) != 9 ? null
            : game.Paper<EquipUpgradeNextFrame>(() => game.Tap(Blow(game, Apron)!)).UpGradeBtn, ("blows", 1), ("screw", -3)),
        new("a lantern", () => DataModule.SetEquip(Keepsake, 50), game => game.Paper<EquipTreeFrame>(EquipTreeFrame.Show).Node
            .AllBelow<EquipTreeItem>().FirstOrDefault(board => board.state == EquipTreeItem.State.Active)?.Btn, ("lanterns", 1)),
        new("a star", () => Triplets(Rhea), StarUp, ("heroes", -2), ("stars", -1)),
        new("all stars", () => Triplets(Linnet), AllStars, ("heroes", -2), ("stars", -1)),
        new("a reset", () => Price(CreatureLevelData.Get(Some.Hero(Legend, level: 21, star: 5).level).ResetCostID, 20),
            game => Visit(game, Legend, level: 21) is { } hero ? game.Yes(hero.ResetLvBtn) : null, ("diamonds", -20)),
        new("a farewell", () =>
        {
            // Two twins are made and one leaves with its 3 stars. All rarities pay 4 dust, so the
            // hero's own doesn't matter.
            for (int twin = 0; twin < 2; twin++) Some.Hero(Pepper, level: 11, star: 3);
            foreach (var row in HeroResolve.All) Planted.Row(row, dust => dust.Rare = dust.Epic = dust.Legendary = 4);
        }, game => Visit(game, Pepper, level: 11) is { } hero ? game.Yes(hero.ResolveBtn) : null, ("dust", 4), ("heroes", -1), ("stars", -3)),
        new("a first meeting", () =>
        {
            // The window is given a hero made on the spot, so the deed adds no card and pays only
            // the 13 diamonds.
            HeroModule.Instance.NewHeroCheck(Legend, change: true);
            Drops(HeroActions.FirstMeetingDrop, ItemTools.ID_Diamond, 13);
        }, game => game.Paper<HeroCollectFrame>(() => HeroCollectFrame.Show(new() { c = Legend, s = 1, level = 1 })).GetRewardBtn, ("diamonds", 13)),
        new("a twig", () => Twigs(need: 1), game => Tree(game).upgradebtn, ("eggs", 3), ("twigs", 1)),
        new("a second try for a twig", () => Twigs(need: 12), Retry, ("eggs", 15), ("nest", -10), ("plays", 1), ("twigs", 1)) { Alone = true },
        new("eggs out of the nest", () => DataModule.CollectEgg = Nest, game => DataModule.CollectEgg != Nest ? null
            : game.Paper<CollectFrame>(() => ZovFrame.ShowFrame(FrameEnum.CollectFrame)).okbtn, ("eggs", Nest + 2), ("nest", -Nest), ("plays", 1)),
        new("a place by the fire", Fire, game => Place(game, LOCK) is { } log ? game.Yes(log) : null, ("diamonds", -70), ("places", 1)),
        new("the rest of a wait", () =>
        {
            // The state is set after Fire, so that its check of the places can't overwrite it.
            Fire();
            Resonance.SetSpaceStateByIndex(0, WAIT);
        }, game => Place(game, WAIT) is { } log ? game.Yes(log) : null, ("diamonds", -Parameters.ResonanceWaitPrice), ("places", 1)),
        new("a hero by the fire", Fire, Seat, ("lent", 1), ("places", -1)),
    ];

    /// <summary>Every level of every piece costs three screws.</summary>
    static void Forge(int piece, int level)
    {
        // The price of level 1 isn't planted, as the climb starts from there. With 200 screws at 3
        // a level there is enough for 66 levels.
        DataModule.SetEquip(piece, level);
        DataModule.SetItem(Screw, 200);
        for (int step = 2; step <= EquipData.Get(piece).MaxLevel; step++) Price(EquipModule.Instance.CostOfLevel(piece, step), 3, Screw);
    }

    static Button? Blow(Game game, int piece) => game.Paper<EquipUpgradeFrame>(() => EquipUpgradeFrame.Show(piece)).UpGradeBtn;

    /// <summary>Two twins raise a hero with one star, and no other hero can be raised.</summary>
    static void Stars()
    {
        // A number of stars that no hero has. Only the row for the first star can be paid, so a
        // raised hero stops there.
        const int Nobody = 99;
        foreach (var row in CreatureStarUpData.All)
            Planted.Row(row, star =>
            {
                (star.CostNum, star.CostStar) = (2, star.StarupID == 1 ? 1 : Nobody);
                (star.IsSameCreature, star.IsSameElement) = (true, false);
            });
    }

    /// <summary>
    /// One to raise and two to pay with: three heroes with 3 stars together become one with 2,
    /// hence two heroes and one star less.
    /// </summary>
    static void Triplets(int creature)
    {
        Stars();
        for (int i = 0; i < 3; i++) Some.Hero(creature);
    }

    static HeroStarUpNew StarPage(Game game) =>
        (HeroStarUpNew)game.Page<HeroManageUI>(() => ZovFrame.TurnFrame(FrameEnum.HeroStarUpUI)).pagesStarUp;

    static Button? StarUp(Game game)
    {
        var page = StarPage(game);
        // The test on level and s passes over the Rheas made for the fire and for errands, which
        // have more stars. With fewer than three left the deed can't be done, and no card has been
        // tapped yet.
        int[] twins = [.. DataModule.GetHeroDataDic().Values.Where(hero => hero is { c: Rhea, s: 1, level: 1 }).Select(hero => hero.id).TakeLast(3)];
        if (twins.Length < 3) return null;
        foreach (int hero in twins) game.Press(page.Node.AllBelow<StarUpItemMini>().First(card => card.hid == hero).button, 0.3f);
        return game.Paper<HeroStarUpAskFrame>(() => game.Tap(page.BtnStarUp)).OKBtn;
    }

    static Button? AllStars(Game game)
    {
        var list = game.Paper<HeroResonanceOneKeyFrame>(() => game.Tap(StarPage(game).BtnStarUpDeep));
        // This key raises all heroes in the list at once. If triplets of another creature wait as
        // well, the count is 2 and the listed changes would be too small, so the answer is null.
        return list.Content.Node.Get<RecyclingList>()!.Count == 1 ? list.btnEvolve : null;
    }

    /// <summary>
    /// The level marks the card made for the deed. A reset hero no longer has level 21, so the same
    /// card isn't found twice.
    /// </summary>
    static HeroDetailFrame? Visit(Game game, int creature, int level) =>
        DataModule.GetHeroDataDic().Values.FirstOrDefault(hero => hero.c == creature && hero.level == level) is { } hero
            ? game.Paper<HeroDetailFrame>(() => HeroDetailFrame.Show(hero.id, "H"))
            : null;

    static void Twigs(int need)
    {
        // With 10 eggs, a need of 1 is met at once, while a need of 12 falls two short. A grown
        // twig gives 3 eggs back.
        foreach (var row in TreeData.All) Planted.Row(row, twig => (twig.NeedEgg, twig.AddEgg) = (need, 3));
        DataModule.Egg = 10;
    }

    static TreeUpGradeFrame Tree(Game game) => game.Paper<TreeUpGradeFrame>(() => TreeUpGradeFrame.Show(Roots));

    /// <summary>The first try fails: only its two extra eggs make the second one sure.</summary>
    static Button Retry(Game game)
    {
        var twig = TreeModule.RowOf(Roots);
        // No stock of eggs can meet this need. The row gets 12 before the window of the failure
        // opens: 10 from the nest and 2 extra are just enough, and with the twig's 3 they make the
        // 15 eggs listed.
        Planted.Row(twig, row => row.NeedEgg = int.MaxValue);
        game.Press(Tree(game).upgradebtn);
        Planted.Row(twig, row => row.NeedEgg = 12);
        return game.Paper<TreeUpGradeFailedFrame>(() => game.Tap(game.Window<TreeUpGradingFrame>().closebtn)).upgradebtn;
    }

    static void Fire()
    {
        foreach (int level in (int[])[30, 25, 20, 10]) Some.Hero(Rhea, level, star: 4);
        // The need rises by one from place to place: with MainLv 80, place 3 needs 80 and place 4
        // needs 81. The check comes after it, so that it judges by these levels and not the old
        // ones.
        foreach (var log in ResonanceCrystal.All) Planted.Row(log, row => (row.level, row.GemNum) = (DataModule.MainLv - 3 + row.LatticeNum, 70));
        Resonance.CheckOpenResonance();
    }

    static ResonanceSpaceMini? Place(Game game, ResonanceSpaceState state)
    {
        var camp = game.Page<HeroManageUI>(() => ZovFrame.TurnFrame(FrameEnum.HeroStarUpUI));
        game.Press(camp.toggleResonance);
        // The first place in the wanted state, or null if there is none. The camp has to be
        // switched to the fire before, or its cells aren't shown.
        return ((HeroResonanceNew)camp.pagesResonance).looScrollRect.Cells.Select(cell => cell.Get<ResonanceSpaceMini>()!)
            .FirstOrDefault(log => log.spaceState == state);
    }

    /// <summary>
    /// Needs an open, empty place. The first hero on offer is taken, whoever it is, since the deed
    /// counts only one hero lent and one place filled.
    /// </summary>
    static Button? Seat(Game game)
    {
        if (Place(game, ADD) is not { } log) return null;
        var list = game.Paper<ResonanceSelectUI>(() => game.Tap(log));
        game.Press(list.loopScrollRect.Cells[0].Get<ResonanceSelectVirtual>()!);
        return game.Paper<HeroResonanceAskFrame>(() => game.Tap(list.resonanceBtn)).OKBtn;
    }
}
