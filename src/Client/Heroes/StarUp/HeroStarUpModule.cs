namespace ZovGame;

/// <summary>Knows who could gain a star and who is away.</summary>
public sealed class HeroStarUpModule : Module<HeroStarUpModule>
{
    int starUpProcess;

    /// <summary>The steps in which a new star is celebrated.</summary>
    public List<Action> starUpSuccessActions { get; } = [];
    /// <summary>Every hero at home, those who could gain a star first.</summary>
    public List<StarUpListItemData> StarUpListItemDatasTotal { get; } = [];
    public HashSet<int> DispatchingIDList { get; } = [];

    public bool RedPoint() => StarUpListItemDatasTotal is [{ redpoint: true }, ..];

    /// <summary>Whether the hero stands at a level that costs dust, and the player owns what its next star takes.</summary>
    public bool CanStarUpBeforeBattleById(int heroId) =>
        DataModule.GetHeroData(heroId) is { isResonance: false } hero && CreatureLevelData.Get(hero.level).DustCost >= 1
        && DataModule.ReadyForStar([.. DataModule.GetHeroDataDic().Values]).Any(ready => ready.id == heroId);

    public void RunStarUpProcess()
    {
        if (starUpProcess < starUpSuccessActions.Count) starUpSuccessActions[starUpProcess++]();
    }

    public void RefreshDispatchIDs()
    {
        DispatchingIDList.Clear();
        foreach (var slot in DataModule.DispatchList)
            if (slot.Split('-') is [_, _, _, var heroes and not "0", ..])
                DispatchingIDList.UnionWith(heroes.Split('/', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse));
    }
}
