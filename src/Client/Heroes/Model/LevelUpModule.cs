namespace ZovGame;

/// <summary>The levels that the player has seen heroes gain before their records have them. They save themselves once the hand rests.</summary>
public sealed class LevelUpModule : Module<LevelUpModule>
{
    const float RestSeconds = 0.5f;

    /// <summary>By hero, also those that have been sent and wait for a document that is held.</summary>
    readonly Dictionary<int, Xint> gained = [];
    int hero, unsent;
    double lastGain;

    public override void Init() => RootModule.Instance.Restarting += Save;

    protected override void EachFrame()
    {
        // The question whether to take the next one comes first: all of them are one deed.
        if (unsent > 0 && Clock.Real - lastGain >= RestSeconds && !HeroSkillLvUpFrame.IsAsking) Save();
    }

    protected override void WhenApp(AppChange change)
    {
        if (change == AppChange.Quits) Save();
    }

    public int Of(int id) => gained.TryGetValue(id, out var levels) ? levels : 0;

    /// <summary>What the levels of all heroes will take once they are saved.</summary>
    /// <param name="except">A hero whose levels are not counted.</param>
    public (BigInteger Gold, int Dust) Due(int except = 0)
    {
        var (gold, dust) = (BigInteger.Zero, 0);
        foreach (var (id, levels) in gained)
        {
            if (id == except || levels == 0 || DataModule.GetHeroData(id) is not { } hero) continue;
            gold += HeroModule.Instance.LevelUpGoldCost(levels, hero);
            dust += HeroModule.Instance.LevelUpDustCost(levels, hero);
        }
        return (gold, dust);
    }

    /// <summary>Tests nothing.</summary>
    public void Gain(int id)
    {
        if (id != hero) Save();
        hero = id;
        unsent++;
        gained[id] = Of(id) + 1;
        lastGain = Clock.Real;
    }

    public void Save()
    {
        if (unsent == 0) return;
        var (id, levels) = (hero, unsent);
        unsent = 0;
        EventModule.Instance.InOneUpload(() =>
        {
            gained[id] -= levels;
            HeroActions.LevelUp(id, levels);
        });
    }
}
