using static ZovFramework.AnalyticsKeys;
using static ZovGame.ResonanceSpaceState;
using Report = EventReport.EventEnum;

namespace ZovGame;

// The slots: how they open, fill, wait and become free again. An index counts from 0, an id from 1.
public sealed partial class ResonanceModule
{
    public const int WaitSeconds = 86_400;

    List<ResonanceSpaceData>? resonanceSpaceDataList;

    /// <summary>A player's first reading makes them, and saves.</summary>
    public List<ResonanceSpaceData> ResonanceSpaceDataList
    {
        get
        {
            resonanceSpaceDataList ??= DataModule.GetResonanceSpaceDataList();
            if (resonanceSpaceDataList.Count == 0) InitSpaceDatas();
            return resonanceSpaceDataList;
        }
    }

    /// <summary>The first locked slot, which alone can be bought; -1 when all are open.</summary>
    public int NextSpaceIndex => ResonanceSpaceDataList.FindIndex(space => space.state == LOCK);

    // Out of the document, because counting must never write.
    static IEnumerable<ResonanceSpaceData> Unlocked => DataModule.GetResonanceSpaceDataList().TakeWhile(space => space.state != LOCK);

    static long Now => TimeModule.Instance.CurSeverTimeStamp();

    public bool RedPoint() => IsOpenResonance && Unlocked.Any(space => space.state == ADD);
    public int GetSlotUnlockNum() => Unlocked.Count();
    public int GetSlotUseNum() => Unlocked.Count(space => space.state is WAIT or RESONANCE);

    /// <summary>Of a waiting slot. One without a time stamp waits the whole time.</summary>
    public static long SecondsLeft(ResonanceSpaceData space) => space.timestamp > 0 ? space.timestamp + WaitSeconds - Now : WaitSeconds;

    public void InitSpaceDatas()
    {
        Log.Debug("初始化槽位数据");
        AddMissingSpaces();
        SaveResonanceSpaceDataList();
    }

    public void AddNewSpacebyId(int spaceId) =>
        (resonanceSpaceDataList ??= []).Add(new() { id = spaceId, state = Reached(spaceId) ? ADD : LOCK });

    /// <summary>Opens the slots that the main level has earned, and frees those that nothing holds any more.</summary>
    public void RefreshSpaceData()
    {
        int known = ResonanceSpaceDataList.Count;
        AddMissingSpaces();
        var freed = ResonanceSpaceDataList.FindAll(space => space.state == LOCK && Reached(space.id) || IsOver(space));
        if (freed.Count == 0 && ResonanceSpaceDataList.Count == known) return;
        foreach (var space in freed) space.state = ADD;
        SaveResonanceSpaceDataList(() =>
        {
            NoticeTool.Broadcast(NoticeEnum.HERO_MANAGE_UI_REFRESH);
            RedModule.Announce(StringConfig.RED_POINT_PATH_RESONANCE);
        });
    }

    /// <summary>Frees a slot whose wait is over or whose hero has left it.</summary>
    public void SettleSpace(int index)
    {
        if (!IsOver(ResonanceSpaceDataList[index])) return;
        SetResonanceStateByIndex(index, ADD);
        RedModule.Announce(StringConfig.RED_POINT_PATH_RESONANCE);
    }

    public void SetResonanceSpaceDataList(List<ResonanceSpaceData> spaces)
    {
        resonanceSpaceDataList = spaces;
        DataModule.SetResonanceSpaceDataList(spaces);
    }

    public void SaveResonanceSpaceDataList(Action? success = null) =>
        Events.InOneUpload(() => SetResonanceSpaceDataList(resonanceSpaceDataList ?? ResonanceSpaceDataList), success);

    public void SetResonanceStateByIndex(int index, ResonanceSpaceState state)
    {
        ResonanceSpaceDataList[index].state = state;
        SaveResonanceSpaceDataList();
    }

    public void SetResonanceTimeStampByIndex(int index, long timestamp)
    {
        ResonanceSpaceDataList[index].timestamp = timestamp;
        SaveResonanceSpaceDataList();
    }

    /// <summary>Also starts the wait, and empties a slot that is to hold nobody.</summary>
    public void SetSpaceStateByIndex(int index, ResonanceSpaceState state)
    {
        var space = ResonanceSpaceDataList[index];
        if (state == WAIT) space.timestamp = Now;
        if (state != RESONANCE) space.idRealHero = 0;
        SetResonanceStateByIndex(index, state);
    }

    /// <summary>Tests neither slot nor hero.</summary>
    public void SetHeroResonance(int heroId, int spaceId)
    {
        if (ResonanceSpaceDataList.Find(space => space.id == spaceId) is not { } space) return;
        Events.Deliver(() =>
        {
            space.idRealHero = heroId;
            space.state = RESONANCE;
            SaveResonanceSpaceDataList(() => Log.Debug("SetHeroResonance 修改槽位数据，已保存"));
            AddResonanceHero($"{heroId}", DataModule.GetHeroData(heroId)!, () =>
            {
                Log.Debug("SetHeroResonance 同步到英雄列表");
                Log.Debug($"heroId : {heroId}");
            });
        }, () =>
        {
            AnnounceSeats();
            NoticeTool.Broadcast(NoticeEnum.RESONANCE_SUCCESS);
        });
    }

    /// <summary>The player takes the hero out, and the slot begins to wait. One that he has left meanwhile does not.</summary>
    public void TakeOut(int index) => Events.Deliver(() =>
    {
        SettleSpace(index);
        if (ResonanceSpaceDataList[index].state != RESONANCE) return;
        RemoveResonanceHero($"{ResonanceSpaceDataList[index].idRealHero}");
        SetSpaceStateByIndex(index, WAIT);
    }, AnnounceSeats);

    /// <summary>For a hero who is used up: his slot is free without a wait.</summary>
    public void RemoveHeroFromSpace(int heroId)
    {
        // A slot that was freed earlier may still bear the id.
        if (ResonanceSpaceDataList.Find(space => space.idRealHero == heroId && space.state == RESONANCE) is not { } space) return;
        space.idRealHero = Nobody;
        space.state = ADD;
        space.timestamp = -1;
        SaveResonanceSpaceDataList(AnnounceSpaces);
    }

    /// <summary>Buys a locked slot or the rest of a wait. A slot that has become free meanwhile costs nothing.</summary>
    public void UnlockSpaceByDia(int index, int diaCost, bool isUnlockSlot) => Events.Deliver(() =>
    {
        SettleSpace(index);
        if (ResonanceSpaceDataList[index].state != (isUnlockSlot ? LOCK : WAIT)) return;
        if (GrantModule.Instance.Spendable < diaCost)
        {
            SystemTip.Show("tips_no_diamond");
            return;
        }
        DataModule.Diamond -= diaCost;
        SetSpaceStateByIndex(index, ADD);
        AudioModule.Instance.Sound_Custom("lock_open");
        var deed = isUnlockSlot ? Report.E_HERO_RESONANCE_UNLOCK_BY_DIAMOND : Report.E_HERO_RESONANCE_COOLING;
        Events.SyncData(() => ReportSlots(deed, "ResonanceModule/UnlockSpaceByDia"));
    }, AnnounceSpaces);

    public void ReportSlots(Report report, string trigger) => AnalyticsModule.Instance.ReportEvent(report, trigger,
        P_HERO_RESONANCE_USE_COUNT, GetSlotUseNum(),
        P_HERO_RESONANCE_USE_MAX_COUNT, GetSlotUnlockNum(),
        P_HERO_RESONANCE_IN_TEAM_COUNT, HeroModule.Instance.GetTeamResonanceCount());

    public static void AnnounceSpaces()
    {
        NoticeTool.Broadcast(NoticeEnum.REFRESH_RESONANCE_SPACE_UI);
        NoticeTool.Broadcast(NoticeEnum.HERO_MANAGE_UI_REFRESH);
    }

    /// <summary>Of a hero who sits down or gets up the level changes too.</summary>
    static void AnnounceSeats()
    {
        AnnounceSpaces();
        HeroModule.Instance.AnnounceRoster();
    }

    void AddMissingSpaces()
    {
        for (int id = (resonanceSpaceDataList?.Count ?? 0) + 1; ResonanceCrystal.Has(id); id++) AddNewSpacebyId(id);
    }

    static bool Reached(int spaceId) => ResonanceCrystal.Get(spaceId).level < DataModule.MainLv;

    static bool IsOver(ResonanceSpaceData space) => space.state switch
    {
        WAIT => SecondsLeft(space) <= 0,
        RESONANCE => DataModule.GetHeroData(space.idRealHero) is not { isResonance: true },
        _ => false,
    };
}
