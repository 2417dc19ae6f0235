namespace ZovGame;

/// <summary>
/// Hero levels from 105 on once cost up to three times as much, and each gave a little more. Whoever learnt them then rises to where his gold
/// leads today, at the first login after the change, and has back what is left of it. Nobody becomes weaker by that.
/// </summary>
static class FormerLevels
{
    static readonly (int From, string Gold)[] Prices =
    [
        (1, "FLOOR(12.212*POW(x,2.2768)*POW(1.0458,x))"), (114, "FLOOR(POW(x,5.1)/312)"), (140, "FLOOR(953*POW(x,2.55))"),
    ];
    /// <summary>The next breakthrough of a hero from that level on. Risen over it, he would give back dust at a reset that he never cost.</summary>
    static readonly (int From, int Level)[] Breakthroughs = [(1, 380), (285, 384), (289, 388), (293, 392), (297, 396)];

    public static void Convert()
    {
        if (Saved.Read(DataModule.Key_HeroLevelsConverted, 0) > 0) return;
        Saved.Write(DataModule.Key_HeroLevelsConverted, 1);
        foreach (var hero in DataModule.GetHeroDataDic().Values.Where(hero => hero.level > 1))
        {
            var gold = GoldOf(hero.level) - HeroModule.GoldOfLevels(1, hero.level - 1);
            if (gold <= 0) continue;
            int cap = Math.Min(PhysiqueStarData2.Get(IDTools.GetPhysicsID(hero.c, hero.s)).LevelUpMax,
                Breakthroughs.Last(step => step.From <= hero.level).Level);
            for (; hero.level < cap && HeroModule.GoldOfLevels(hero.level, 1) is var price && price <= gold; hero.level++) gold -= price;
            DataModule.SetHeroData(hero.id, hero);
            DataModule.Gold += gold;
        }
        ResonanceModule.Instance.GenerateCrystalSacrifice();
    }

    static BigInteger GoldOf(int level) => Enumerable.Range(1, level - 1)
        .Aggregate(BigInteger.Zero, (sum, step) => sum + CalculateTool.Calculate2BigInt(step, Prices.Last(price => price.From <= step).Gold));
}
