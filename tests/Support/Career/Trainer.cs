namespace Support;

/// <summary>How the player of a career makes his band stronger: stars for the most promising, all gold into four, gear for those four.</summary>
sealed class Trainer(Hands hands)
{
    /// <summary>The star whose next step takes twins, and that all later steps take as helpers.</summary>
    const int HelperStar = 5;
    const int DustForScrews = 35, SpareDust = 600, LevelsAhead = 20;
    /// <summary>A star adds about as much as this many levels.</summary>
    const double LevelsInAStar = 3.2, GainOfALevel = 0.03, GainOfARarity = 0.06;

    int mostLevelsAndStars;

    /// <summary>The four who get the gold.</summary>
    public List<RealHeroData> Pupils => BestFour(All);

    /// <summary>
    /// All upgrades so far that can be felt, as each makes the four at least half a per cent stronger: their levels and stars, the lights
    /// of the shelf and the growth of the egg tree. A level of a piece gives a tenth of that. What a new member catches up does not count.
    /// </summary>
    public int Upgrades
    {
        get
        {
            mostLevelsAndStars = Math.Max(mostLevelsAndStars, Pupils.Sum(hero => hero.l + hero.s));
            return mostLevelsAndStars + DataModule.EquipTreeLv + TreeModule.Branches.Sum(branch => TreeModule.RowOf(branch).Level1);
        }
    }

    static List<RealHeroData> All => [.. DataModule.GetHeroDataDic().Values];
    static HeroModule Heroes => HeroModule.Instance;
    static ResonanceModule Resonance => ResonanceModule.Instance;
    static EquipModule Gear => EquipModule.Instance;

    /// <summary>A guess at the logarithm of a hero's strength.</summary>
    public static double Worth(RealHeroData hero) => GainOfALevel * (hero.l + LevelsInAStar * hero.s) + GainOfARarity * hero.rare();

    public void Improve()
    {
        while (RaiseAStar()) { }
        ChangePupils();
        Train();
        FillResonance();
        Forge();
    }

    /// <summary>What the next breakthroughs do not need goes to the smith.</summary>
    public void SwapDust()
    {
        int kept = SpareDust + Pupils.Sum(hero => Heroes.LevelUpDustCost(Math.Min(LevelsAhead, CreatureLevelData.GetNum() - hero.l), hero));
        while (DataModule.Dust > kept && StoreRules.Refusal(StoreData.Get(DustForScrews)) == null)
            hands.Do(() => StoreModule.Instance.BuyItem(DustForScrews));
    }

    static List<RealHeroData> BestFour(List<RealHeroData> heroes) => [.. heroes
        .OrderByDescending(hero => hero.s).ThenByDescending(hero => hero.maxStar()).ThenByDescending(hero => hero.level).ThenBy(hero => hero.id)
        .DistinctBy(hero => hero.c).Take(GameController.Slots)];

    /// <summary>Room to grow counts, and so do twins for the step that needs them.</summary>
    static List<RealHeroData> WorthRaising(List<RealHeroData> heroes) => [.. heroes
        .GroupBy(hero => hero.c, (_, twins) =>
            twins.OrderByDescending(hero => hero.s).ThenByDescending(hero => hero.level).ThenBy(hero => hero.id).ToList())
        .OrderByDescending(twins => twins[0].s + 0.3 * twins[0].maxStar() + (twins is [{ s: HelperStar }, { s: HelperStar }, ..] ? 0.8 : 0))
        .ThenBy(twins => twins[0].c)
        .Select(twins => twins[0]).Take(GameController.Slots)];

    static bool IsTaken(ResonanceSpaceData space) => space.state == ResonanceSpaceState.RESONANCE;

    bool RaiseAStar()
    {
        var heroes = All;
        var chosen = WorthRaising(heroes);
        var kept = chosen.Union(BestFour(heroes)).ToHashSet();
        // Twins of the chosen four are kept for the step that needs them.
        var twinsNeeded = chosen.Where(hero => hero.s <= HelperStar).Select(hero => hero.c).ToHashSet();
        var spare = heroes.Where(hero => !kept.Contains(hero) && !hero.isDisPatch).OrderBy(hero => hero.maxStar()).ToLookup(hero => hero.s);
        var others = heroes.Where(hero => hero.s < HelperStar).OrderByDescending(hero => hero.s);
        foreach (var hero in chosen.OrderByDescending(hero => hero.s).Union(others).Where(hero => !Heroes.IsMaxStar(hero) && !hero.isDisPatch))
        {
            var step = CreatureStarUpData.Get(hero.s);
            int[] helpers = [.. spare[step.CostStar]
                .Where(other => other != hero && HeroModule.Suits(hero, other) && (other.c == hero.c || !twinsNeeded.Contains(other.c)))
                .Select(other => other.id).Take(step.CostNum)];
            if (helpers.Length < step.CostNum) continue;
            StarUp(hero, helpers);
            return true;
        }
        return false;
    }

    void StarUp(RealHeroData hero, int[] helpers)
    {
        hands.Do(() => StarUpActions.StarUp(hero.id, helpers));
        if (DataModule.GetHeroData(hero.id)!.s == hero.s) throw new InvalidOperationException($"A star-up was refused: {hero}");
    }

    /// <summary>Whoever has lost his place gives his gold back, once the new ones are free to learn.</summary>
    void ChangePupils()
    {
        var pupils = Pupils.ConvertAll(hero => hero.id);
        foreach (var space in Resonance.ResonanceSpaceDataList.FindAll(space => IsTaken(space) && pupils.Contains(space.idRealHero)))
            hands.Do(() => Resonance.TakeOut(space.id - 1));
        int least = Pupils.Min(hero => hero.level);
        foreach (var hero in All.Where(hero => !pupils.Contains(hero.id) && hero.level > Math.Max(least, LevelsAhead) && !hero.isResonance))
            if (Heroes.CanResetHero(hero.id) == 0) hands.Do(() => HeroActions.Reset(hero.id));
    }

    /// <summary>Always the lowest of those whose stars allow it.</summary>
    void Train()
    {
        while (Pupils.Where(hero => !Heroes.OverMaxLevel(hero, 1)).OrderBy(hero => hero.l).ToList() is [var lowest, .. var others])
        {
            int levels = Math.Max((others.FirstOrDefault()?.l ?? 0) - lowest.l, 1);
            while (levels > 0 && Heroes.CanLevelUp(lowest.id, levels) != 0) levels /= 2;
            if (levels == 0) return;
            hands.Do(() => HeroActions.LevelUp(lowest.id, levels));
        }
    }

    /// <summary>The best of the others share the level of the four, for other line-ups and for the towers.</summary>
    void FillResonance()
    {
        if (DataModule.MainLv <= Resonance.UnlockLevel) return;
        hands.Do(Resonance.IsOpenResonance ? Resonance.RefreshSpaceData : Resonance.CheckOpenResonance);
        if (!Resonance.IsOpenResonance) return;
        foreach (var space in Resonance.ResonanceSpaceDataList.FindAll(space => space.state == ResonanceSpaceState.ADD))
        {
            var served = All.Where(hero => hero.isResonance).Concat(Pupils).Select(hero => hero.c).ToHashSet();
            if (All.Where(hero => ResonanceModule.MayJoin(hero) && !served.Contains(hero.c))
                .MaxBy(hero => (hero.s, hero.rare())) is not { } next) return;
            Resonance.CurSelectHeroId = next.id;
            Resonance.CurSelectSpaceId = space.id;
            var question = hands.Open<HeroResonanceAskFrame>(Resonance.HandleResonance);
            hands.Do(() => question.OKBtn.Click(hands.Game.Stage.Pointer));
        }
    }

    void Forge()
    {
        var pieces = Pupils.SelectMany(hero => Gear.GetCreatureEquip(hero.c)).Distinct().Where(Gear.CheckHave).OrderBy(DataModule.GetEquip);
        while (pieces.FirstOrDefault(piece => Gear.CanAfford(piece, DataModule.GetEquip(piece) + 1)) is var next and not 0)
            hands.Do(() => EquipActions.Upgrade(next, DataModule.GetEquip(next) + 1));
        while (DataModule.EquipTreeLv < Gear.GetCanUnlockCount()) hands.Do(() => EquipActions.LightNode(DataModule.EquipTreeLv + 1));
    }
}
