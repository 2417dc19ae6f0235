namespace ZovGame;

// The order and the filters of the hero list, and who hears when it changes.
public sealed partial class HeroModule
{
    static readonly NoticeEnum[] RosterPages =
        [NoticeEnum.HERO_MANAGE_UI_REFRESH, NoticeEnum.HERO_LIST_UI_REFRESH, NoticeEnum.ONEKEY_HERO_STARUP_REFRESH];

    readonly List<int> heroIds = [], heroListSelectIds = [];
    readonly HashSet<int> selectCareerNums = [], selectEleNums = [];

    public IReadOnlyList<int> HeroIds => heroIds;
    /// <summary>Those of <see cref="HeroIds"/> who pass the filters.</summary>
    public IReadOnlyList<int> HeroListSelectIds => heroListSelectIds;

    /// <summary>
    /// Tells all who show heroes that some have come, gone or changed: first the lists from which the pages draw, then the band at home,
    /// then the pages.
    /// </summary>
    public void AnnounceRoster()
    {
        // Not after every level, so that a hero who has just grown keeps his place.
        if (heroIds.Count != DataModule.HeroCount || !heroIds.TrueForAll(id => Saved.Exists(DataModule.HeroDataStr(id)))) RefreshHeroIds();
        RefreshHeroIdSelected();
        HeroStarUpModule.Instance.RenewList();
        GameController.Instance.RenewBand();
        foreach (var pages in RosterPages) NoticeTool.Broadcast(pages);
        RedModule.Announce(StringConfig.RED_POINT_PATH_STAR_UP);
    }

    public void RefreshHeroIds()
    {
        heroIds.Clear();
        heroIds.AddRange(DataModule.GetHeroDataDicOrder1().Values.Select(hero => hero.id));
    }

    /// <summary>Filters without sorting, so that a hero who has just grown keeps his place in the list.</summary>
    public void RefreshHeroIdSelected()
    {
        heroListSelectIds.Clear();
        heroListSelectIds.AddRange(selectCareerNums.Count + selectEleNums.Count == 0 ? heroIds : heroIds.Where(Passes));
    }

    public void AddSelectCareerNum(int career) => selectCareerNums.Add(career);
    public void RemoveSelectCareerNum(int career) => selectCareerNums.Remove(career);
    public void ClearSelectCareerNums() => selectCareerNums.Clear();

    public void AddSelectEleNums(int element) => selectEleNums.Add(element);
    public void RemoveSelectEleNum(int element) => selectEleNums.Remove(element);
    public void ClearSelectEleNums() => selectEleNums.Clear();

    bool Passes(int id) => DataModule.GetHeroData(id) is { } hero
        && (selectCareerNums.Count == 0 || selectCareerNums.Contains(hero.career()))
        && (selectEleNums.Count == 0 || selectEleNums.Contains(hero.ele()));
}
