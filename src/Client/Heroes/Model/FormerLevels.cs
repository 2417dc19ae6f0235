namespace ZovGame;

/// <summary>
/// Hero levels from 105 on once cost up to three times as much, and each gave a little more. Whoever learnt them then rises to where his gold
/// leads today, at the first login after the change, and has back what is left of it. Nobody becomes weaker by that, and the player is told once.
/// </summary>
public static class FormerLevels
{
    const int MostNamed = 6;

    static readonly (int From, string Gold)[] Prices =
    [
        (1, "FLOOR(12.212*POW(x,2.2768)*POW(1.0458,x))"), (115, "FLOOR(POW(x,5.1)/312)"), (140, "FLOOR(953*POW(x,2.55))"),
    ];
    /// <summary>
    /// The next of the dear breakthroughs for a hero from that level on. Risen over it, he would give back dust at a reset that he never cost.
    /// Over the cheaper ones before them he may rise: at their foot he would be weaker than he was.
    /// </summary>
    static readonly (int From, int Level)[] Breakthroughs = [(1, 380), (285, 384), (289, 388), (293, 392), (297, 396)];

    public static void Convert()
    {
        if (Saved.Read(DataModule.Key_HeroLevelsConverted, 0) == 0) Raise();
        if (Saved.Exists(DataModule.Key_HeroLevelsNews)) HeroModule.Instance.Run(Tell());
    }

    static void Raise()
    {
        Saved.Write(DataModule.Key_HeroLevelsConverted, 1);
        News news = new();
        var back = BigInteger.Zero;
        foreach (var hero in DataModule.GetHeroDataDic().Values.Where(hero => hero.level > 1))
        {
            var gold = GoldOf(hero.level) - HeroModule.GoldOfLevels(1, hero.level - 1);
            if (gold <= 0) continue;
            int before = hero.level, cap = Math.Min(PhysiqueStarData2.Get(IDTools.GetPhysicsID(hero.c, hero.s)).LevelUpMax,
                Breakthroughs.Last(step => step.From <= hero.level).Level);
            for (; hero.level < cap && HeroModule.GoldOfLevels(hero.level, 1) is var price && price <= gold; hero.level++) gold -= price;
            DataModule.SetHeroData(hero.id, hero);
            back += gold;
            if (hero.level > before) news.Risen.Add(new(hero.c, before, hero.level));
        }
        if (back == 0 && news.Risen.Count == 0) return;
        DataModule.Gold += back;
        news.Gold = $"{back}";
        Saved.Write(DataModule.Key_HeroLevelsNews, news);
        ResonanceModule.Instance.GenerateCrystalSacrifice();
    }

    static BigInteger GoldOf(int level) => Enumerable.Range(1, level - 1)
        .Aggregate(BigInteger.Zero, (sum, step) => sum + CalculateTool.Calculate2BigInt(step, Prices.Last(price => price.From <= step).Gold));

    /// <summary>At home, after the night's harvest. It is told again if the game ends before the player has agreed.</summary>
    static IEnumerator<Wait> Tell()
    {
        yield return HomeUI.Calm(0.5f);
        if (Saved.ReadRecord<News>(DataModule.Key_HeroLevelsNews) is not { } news) yield break;
        TipsFrame.Open("ui_levels_cheaper", news.Text, new ButtonData("OK", () =>
        {
            ZovFrame.HideTips();
            EventModule.Instance.InOneUpload(() => CoreDataModule.Instance.Clear(DataModule.Key_HeroLevelsNews));
        }));
    }

    sealed class News
    {
        public List<Rise> Risen = [];
        public string Gold = "0";

        public string Text
        {
            get
            {
                string gold = ItemTools.IconStr(ItemTools.Gold_ItemIndex) + UITools.ShowBigNumber(BigInteger.Parse(Gold));
                string back = string.Format(LocalModule.Local("ui_levels_gold_back{0}"), gold);
                if (Risen.Count == 0) return back;
                var best = Risen.OrderByDescending(rise => rise.To).Take(MostNamed).Select(rise => rise.Line);
                string more = Risen.Count > MostNamed ? $"\n… +{Risen.Count - MostNamed}" : "";
                return $"{LocalModule.Local("ui_levels_risen")}\n\n{string.Join("\n", best)}{more}\n\n{back}";
            }
        }
    }

    readonly record struct Rise(int Creature, int From, int To)
    {
        public string Line =>
            $"{LocalModule.Local(CreatureData.Get(Creature).Name)}  {UITools.Level(From)} > <color=green>{UITools.Level(To)}</color>";
    }
}
