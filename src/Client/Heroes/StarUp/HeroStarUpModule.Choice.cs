namespace ZovGame;

// The chosen hero, his two helpers, and what that makes of the other entries of the list.
public sealed partial class HeroStarUpModule
{
    public int UpStarHeroId { get; private set; } = Nobody;
    public int[] MatHeroIDs { get; } = [Nobody, Nobody];
    /// <summary>How many helpers the chosen hero needs.</summary>
    public int MatCostNum { get; private set; }

    public bool ExistUpStarHero => UpStarHeroId != Nobody;
    public RealHeroData? UpStarHero => ExistUpStarHero ? DataModule.GetHeroData(UpStarHeroId) : null;

    bool ChoiceStands => UpStarHero is { } target && StarUpListItemDatasTotal.Exists(entry => entry.heroId == target.id)
        && HeroModule.Owned(MatHeroIDs).Count(helper => HeroModule.Suits(target, helper)) == GetMatCount();

    public bool IsEmptyMatId(int heroId) => heroId == Nobody;
    public bool HasMat(int heroId) => MatHeroIDs.Contains(heroId);
    public bool ContainsMat(Predicate<RealHeroData> test) => HeroModule.Owned(MatHeroIDs).Exists(test);

    /// <param name="useTemp">Counts those of the confirmed star-up.</param>
    public int GetMatCount(bool useTemp = false) => (useTemp ? StarUpEventData.matidarr : MatHeroIDs).Count(id => id > 0);

    public bool CanStarUpNow() => ExistUpStarHero && HeroModule.Instance.CanStarUp(UpStarHeroId, MatHeroIDs) == 0;

    /// <summary>Where the first hero who could help stands in the filtered list; 0 without any.</summary>
    public int GetItemIndexForMat() => Math.Max(StarUpListItemDatas.FindIndex(entry => entry.state == StarUpItemState.Normal), 0);

    /// <summary>A tap on a hero of the list: chooses him, makes him a helper, or takes either back.</summary>
    public void AddHero(int heroId)
    {
        if (!ExistUpStarHero) ChooseTarget(heroId);
        else if (heroId == UpStarHeroId) ClearTarget();
        else if (HasMat(heroId)) RemoveMat(heroId);
        else if (GetMatCount() < MatCostNum)
        {
            AddMat(heroId);
            UpdateItemState(heroId, GetMatCount() < MatCostNum ? StarUpItemState.SelectMat : StarUpItemState.SelectMat2);
        }
    }

    public void RemoveMat(int heroId, Action? callback = null)
    {
        RemoveMatData(heroId);
        UpdateItemState(heroId, StarUpItemState.Normal);
        callback?.Invoke();
    }

    public void ClearTarget(Action? callback = null)
    {
        ResetStarUpTempData();
        ResetItemState();
        callback?.Invoke();
    }

    public void AddMat(int heroId)
    {
        int slot = Array.IndexOf(MatHeroIDs, Nobody);
        if (slot < 0) LogSlots("AddMat", heroId);
        else MatHeroIDs[slot] = heroId;
    }

    public void RemoveMatData(int heroId)
    {
        if (!HasMat(heroId)) LogSlots("Remove", heroId);
        MatHeroIDs.AsSpan().Replace(heroId, Nobody);
    }

    public void ClearTargetData()
    {
        UpStarHeroId = Nobody;
        MatCostNum = 0;
    }

    public void ClearMats() => Array.Fill(MatHeroIDs, Nobody);

    public void ResetStarUpTempData()
    {
        ClearTargetData();
        ClearMats();
    }

    /// <summary>Gives one entry its state, and masks all that are not chosen and can't help.</summary>
    public void UpdateItemState(int heroId, StarUpItemState state)
    {
        if (UpStarHero is not { } target)
        {
            ResetItemState();
            return;
        }
        var row = CreatureStarUpData.Get(target.s);
        bool room = GetMatCount() < row.CostNum;
        foreach (var entry in StarUpListItemDatasTotal)
        {
            if (entry.heroId == heroId) entry.state = state;
            // By the ids and not by the old states: others make the entries anew while a choice stands.
            else if (entry.heroId == target.id) entry.state = StarUpItemState.SelectStarUp;
            else if (HasMat(entry.heroId)) entry.state = entry.state == StarUpItemState.SelectMat2 ? entry.state : StarUpItemState.SelectMat;
            else entry.state = room && Offered(entry.HeroData) ? StarUpItemState.Normal : StarUpItemState.Mask;
        }
        AnnounceChoice();

        bool Offered(RealHeroData? hero) => hero != null && hero.s == row.CostStar
            && ((row.IsSameCreature && hero.c == target.c) || (row.IsSameElement && hero.ele() == target.ele()));
    }

    public void ResetItemState()
    {
        foreach (var entry in StarUpListItemDatasTotal) entry.state = StarUpItemState.Normal;
        AnnounceChoice();
    }

    void ChooseTarget(int heroId)
    {
        if (HeroModule.Instance.IsMaxStar(heroId))
        {
            SystemTip.Show("Star_up_max");
            return;
        }
        UpStarHeroId = heroId;
        MatCostNum = CreatureStarUpData.Get(UpStarHero!.s).CostNum;
        UpdateItemState(heroId, StarUpItemState.SelectStarUp);
    }

    void LogSlots(string deed, int heroId) => Log.Error($"{deed} mat failed heroId : {heroId}, cur mats : [{string.Join(',', MatHeroIDs)}]");

    void AnnounceChoice()
    {
        RefreshStarUpAfterScreen();
        NoticeTool.Broadcast(NoticeEnum.HERO_STARUP_REFRESH_UI);
    }
}
