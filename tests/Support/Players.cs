namespace Support;

/// <summary>
/// Sample players for tests and pictures: "new" has just left the guide, "veteran" weeks into it,
/// "champion" has all that there is, and "level80" is a new band far down the road.
/// </summary>
public static class Players
{
    static readonly (int Item, int Count)[] Bag = [(2101, 25), (2102, 4), (2103, 1), (44001, 1240), (44002, 9), (44003, 36), (43002, 2)];

    /// <summary>
    /// Called between the login and the building of the world. Any other name stays a new player, for screens that give it their own meaning.
    /// </summary>
    public static void Become(string name)
    {
        if (DataModule.MainLv == 1) PassTheGuide();
        if (name == "veteran") Veteran();
        else if (name == "champion") Champion();
        else if (name.StartsWith("level")) Traveller(int.Parse(name["level".Length..]));
    }

    /// <summary>Gives what winning the guide's levels would bring: a band of four, some gold, a sword and a battery.</summary>
    static void PassTheGuide() => EventModule.Instance.InOneUpload(() =>
    {
        ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_HERO_GET, "Players/Become", "sample_player");
        for (int level = 1; level < LogicModule.EndLevel; level++) Give(FloorFightData.Get(level).BreakDropID);
        Give(Con.Int("BatteryGiftDropID"));
        DataModule.MainLv = LogicModule.EndLevel;
        CoreDataModule.Instance.Set<List<int>>(DataModule.Key_Team,
            [.. DataModule.GetHeroDataDicOrder1().Values.DistinctBy(hero => hero.c).Take(GameController.Slots).Select(hero => hero.id)]);
        DataModule.RefreshKeyTeamList();
        LogicModule.Instance.Active(GuideStep.Skipped);
        // Or the wheel would cover the home page of whoever is sent far down the road.
        DataModule.HasShowLuckyDraw = true;
    });

    static void Give(int drop)
    {
        var items = ItemTools.GetDrops(drop);
        // Nobody has found these pieces, so no window shall present them.
        DataModule.FirstGetEquipList = [.. DataModule.FirstGetEquipList.Union(items.Select(item => item.ID).Where(ItemTools.IsEquipID))];
        ItemModule.Instance.GetDrop(items);
        RedModule.RedPointTools.RegistAllNewEquip();
    }

    static void Traveller(int level) => Some.Change(() => DataModule.MainLv = level);

    static void Veteran()
    {
        Traveller(126);
        var band = CreatureData.All.Where(row => row.isHero).OrderByDescending(row => (int)row.Rare).Take(24)
            .Select((row, rank) => Some.Hero(row.ID, level: Math.Max(118 - rank * 6, 1), star: Math.Min(rank < 2 ? 7 : 5, row.MaxStar))).ToArray();
        Some.Team(band[..4]);
        Some.Change(() =>
        {
            DataModule.Gold = 48_250_000_000;
            DataModule.Diamond = 14_900;
            DataModule.Dust = 86_400;
            DataModule.Battery = 12;
            CoreDataModule.Instance.Set(DataModule.Key_Name, "Wilhelmina");
        });
        Equip(band[..8]);
        foreach (var (item, count) in Bag) Some.Items(item, count);
    }

    static void Champion()
    {
        Traveller(FloorFightData.GetKeys().Max());
        var band = CreatureData.All.Where(row => row.isHero).OrderByDescending(row => (int)row.Rare).Select(row => Some.Hero(row.ID,
            level: PhysiqueStarData2.Get(IDTools.GetPhysicsID(row.ID, row.MaxStar)).LevelUpMax, star: row.MaxStar)).ToArray();
        Some.Team(band[..4]);
        foreach (var piece in EquipData.All) Some.Piece(piece.EquipID, piece.MaxLevel);
        Some.Change(() =>
        {
            DataModule.Gold = BigInteger.Pow(10, 20);
            DataModule.Diamond = 889_600;
            DataModule.Battery = 128;
            HeroModule.Instance.UpdateHerosPower();
        });
    }

    /// <summary>The first heroes have all their pieces, the later ones fewer and lower ones. One node of the tree waits to be lit.</summary>
    static void Equip(RealHeroData[] heroes)
    {
        foreach (var (rank, hero) in heroes.Index().Reverse())
            foreach (var (slot, piece) in EquipModule.Instance.GetCreatureEquip(hero.c).Take(5 - rank / 2).Index())
                Some.Piece(piece, Math.Max(19 - 2 * rank - 3 * slot, 1));
        Some.Change(() => DataModule.EquipTreeLv = EquipModule.Instance.GetCanUnlockCount() - 1);
        Some.Change(HeroModule.Instance.UpdateHerosPower);
    }
}
