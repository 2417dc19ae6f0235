namespace ZovGame;

/// <summary>Knows who could gain a star and who is away, and leads a star-up from its question to its celebration.</summary>
public sealed partial class HeroStarUpModule : Module<HeroStarUpModule>
{
    public const int Nobody = -1;

    const int AllElements = 0;

    readonly HashSet<int> selectEleNums = [];
    int starUpProcess;

    /// <summary>The steps in which a new star is celebrated.</summary>
    public List<Action> starUpSuccessActions { get; } = [];
    /// <summary>Every hero at home, those who could gain a star first.</summary>
    public List<StarUpListItemData> StarUpListItemDatasTotal { get; } = [];
    /// <summary>Those of them who pass the filter.</summary>
    public List<StarUpListItemData> StarUpListItemDatas { get; } = [];
    public HashSet<int> DispatchingIDList { get; } = [];
    /// <summary>The one that is being asked about, or celebrated.</summary>
    public HeroStarUpEventData StarUpEventData { get; set; } = new();
    /// <summary>What the helpers of the celebrated one have given back.</summary>
    public (BigInteger Gold, int Dust) allcost { get; private set; }
    public bool isReturnGold => allcost.Gold > 0;
    /// <summary>Whether a page is there to play the first step of the celebration, and to lead on from it.</summary>
    public bool HasStage { get; set; }

    public override void Init()
    {
        starUpSuccessActions.AddRange([PlayOnStage, ShowResult, ShowReturnCost]);
        starUpProcess = starUpSuccessActions.Count;
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.HERO_STARUP_RUN_SUCCESS_PROCESS, RunStarUpProcess);

    public bool RedPoint() => StarUpListItemDatasTotal is [{ redpoint: true }, ..];

    /// <summary>Whether the hero stands at a level that costs dust, and the player owns what its next star takes.</summary>
    public bool CanStarUpBeforeBattleById(int heroId) =>
        DataModule.GetHeroData(heroId) is { isResonance: false } hero && CreatureLevelData.Get(hero.level).DustCost >= 1
        && DataModule.ReadyForStar([.. DataModule.GetHeroDataDic().Values]).Any(ready => ready.id == heroId);

    public void RefreshDispatchIDs()
    {
        DispatchingIDList.Clear();
        foreach (string slot in DataModule.DispatchList)
            if (slot.Split('-') is [_, _, _, var heroes and not "0", ..])
                DispatchingIDList.UnionWith(heroes.Split('/', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse));
    }

    /// <summary>Makes the list anew and forgets who was chosen.</summary>
    public void RefreshData(bool clearSelectNum)
    {
        HeroModule.Instance.RefreshHeroDataStarUp();
        if (clearSelectNum) ClearSelectEleNums();
        RefreshStarUpAfterScreen();
        ResetStarUpTempData();
    }

    /// <summary>The same, but a choice stands while everybody in it is still at hand.</summary>
    public void RenewList()
    {
        HeroModule.Instance.RefreshHeroDataStarUp();
        if (!ChoiceStands) ResetStarUpTempData();
        UpdateItemState(UpStarHeroId, StarUpItemState.SelectStarUp);
    }

    public void AddSelectEleNums(int element) => selectEleNums.Add(element);
    public void RemoveSelectEleNum(int element) => selectEleNums.Remove(element);
    public void ClearSelectEleNums() => selectEleNums.Clear();

    public void RefreshStarUpAfterScreen()
    {
        bool all = selectEleNums.Count == 0 || selectEleNums.Contains(AllElements);
        StarUpListItemDatas.Clear();
        StarUpListItemDatas.AddRange(StarUpListItemDatasTotal.Where(Passes));

        bool Passes(StarUpListItemData entry) => all || (entry.HeroData is { } hero && selectEleNums.Contains(hero.ele()));
    }

    /// <summary>Asks before the chosen star-up, with a warning first where a helper would be missed.</summary>
    public void HandleUpStar()
    {
        if (!ExistUpStarHero || GetMatCount() == 0) return;
        // The queue would drop a second one.
        if (EventModule.Instance.Waits(EventEnum.HERO_STARUP)) return;
        var chosen = Preview(UpStarHeroId, [.. MatHeroIDs]);

        if (DataModule.GetTeamList().Any(HasMat)) Warn("up_star_tips1", Ask);
        else if (ContainsMat(material => material.level > 1)) Warn("up_star_tips2", Ask);
        else Ask();

        void Ask()
        {
            StarUpEventData = chosen;
            HeroStarUpAskFrame.Show(() => StarUpActions.StarUp(chosen.upStarHeroId, chosen.matidarr));
        }
    }

    public HeroStarUpEventData Preview(int heroId, int[] materials) => new()
    {
        upStarHeroId = heroId,
        matidarr = materials,
        beforeData = GetStarUpUIData(heroId, hasStarUp: false),
        afterData = Measure(HeroModule.RosterAfter([(heroId, materials)]).Single(hero => hero.id == heroId)),
    };

    public static void Warn(string text, Action agreed, Action? refused = null) =>
        ZovFrame.ShowTips("WARNING", text, new("cancel", refused + ZovFrame.HideTips), new("OK", ZovFrame.HideTips + agreed));

    /// <summary>What the hero is, or would be with one more star. Nothing is saved.</summary>
    public HeroDetailUIData GetStarUpUIData(int heroId, bool hasStarUp)
    {
        var hero = DataModule.GetHeroData(heroId)!;
        if (hasStarUp) hero.s++;
        return Measure(hero);
    }

    public void StarUpSuccess(HeroStarUpEventData done, (BigInteger Gold, int Dust) refund)
    {
        StarUpEventData = done;
        allcost = refund;
        RefreshData(clearSelectNum: false);
        starUpProcess = 0;
        RunStarUpProcess();
    }

    public void RunStarUpProcess()
    {
        if (starUpProcess < starUpSuccessActions.Count) starUpSuccessActions[starUpProcess++]();
    }

    public void ShowReturnCost()
    {
        if (isReturnGold) StarUpReturnFrame.Show(allcost.Gold, allcost.Dust);
    }

    static HeroDetailUIData Measure(RealHeroData hero)
    {
        // The celebration still shows it when less is lent.
        hero.lentThen ??= ResonanceModule.Instance.LevelResonance;
        var info = hero.GetBaseInfo();
        return HeroDetailUIData.Of(hero, info) with { maxLv = PhysiqueStarData2.Get(info.physiqueIDIndex).LevelUpMax };
    }

    void PlayOnStage()
    {
        NoticeTool.Broadcast(NoticeEnum.PlayUpHeroStarAnim);
        // On a slow line the player may have left the page while the action waited for its turn.
        if (!HasStage) ZovFrame.ShowFrame(FrameEnum.TransitionFrame);
    }

    void ShowResult()
    {
        ZovFrame.ShowFrame(FrameEnum.HeroStarUpShowFrame);
        HeroModule.Instance.AnnounceRoster();
        NoticeTool.Broadcast(NoticeEnum.HERO_STARUP, StarUpEventData.upStarHeroId);
    }
}
