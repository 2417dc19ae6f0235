namespace ZovGame;

// The calendar of the wheel: its seasons, the day's free spin, and what the home page shows of them.
public sealed partial class LuckyDrawModule
{
    public const string RED_POINT_PATH_NEW_DAY = "spin.newday", RED_POINT_PATH_AFFORD_SPIN = "spin.afford.spin";

    const int OutOfSeason = 1;
    const float WatchSeconds = 1, NextSeasonAfter = 1.5f;

    float curSecond;
    /// <summary>0 between two seasons.</summary>
    long curSeasonStartTime;
    /// <summary>0 until the season is known, and once its end has been announced.</summary>
    long curSeasonEndTime;

    public LuckyDrawSeason Season { get; private set; } = null!;
    public LuckyDrawAccumulation Accumulation { get; private set; } = null!;
    public string SeasonStart { get; private set; } = "";
    public string SeasonEnd { get; private set; } = "";
    public bool IsInSeason { get; private set; }
    /// <summary>The free spin of the day has not been taken.</summary>
    public bool IsNewDay { get; private set; }
    public bool CanShowDrawHome { get; private set; }
    public bool CanShowEntrance => CanShowDrawHome && IsInSeason;
    /// <summary>The most spins that count in this season.</summary>
    public int DrawTimesMax => Accumulation.Frequency[^1];

    static long Now => TimeModule.Instance.CurSeverTimeStamp();
    static bool PastGate => DataModule.MainLv > Parameters.WheelAboveLevel;

    protected override void WhenEnabled() => this.Listen(NoticeEnum.UPDATE_DAYS, RefreshDay);

    protected override void EachFrame()
    {
        if (curSeasonEndTime <= 0) return;
        curSecond += Clock.Delta;
        if (curSecond < WatchSeconds) return;
        curSecond = 0;
        // A clock that was ahead has begun a later season, which is still to come once it is put right.
        if (curSeasonStartTime <= Now && Now < curSeasonEndTime) return;
        curSeasonEndTime = 0;
        NoticeTool.Broadcast(NoticeEnum.LUCKYDRAW_SEASON_END);
        After(NextSeasonAfter, Init);
    }

    public override void Init()
    {
        var running = LuckyDrawSeason.All.FirstOrDefault(IsRunning);
        IsInSeason = running != null;
        Season = running ?? LuckyDrawSeason.Get(OutOfSeason);
        Accumulation = LuckyDrawAccumulation.Get(IsInSeason ? Season.CumulativeRewards : OutOfSeason);
        LoadWheel(IsInSeason ? Season.OrdinaryReward : OutOfSeason);
        if (IsInSeason) EnterSeason();
        InitAccumulationData();
        CheckDailyFirstDraw();
        curSeasonStartTime = IsInSeason ? StartOf(Season) : 0;
        curSeasonEndTime = EndOf(Season);
        RefreshAccess();
        Light(RED_POINT_PATH_AFFORD_SPIN, false);
        NoticeTool.Broadcast(NoticeEnum.LUCKYDRAW_ENTRANCE_CHECK);
    }

    public void RefreshAccess() => CanShowDrawHome = PastGate;

    /// <summary>Whether the wheel should open by itself, which it does once in a player's life.</summary>
    public bool CheckShowUI() => !DataModule.HasShowLuckyDraw && PastGate;

    public void SetIsNewDay(bool isNewDay) => IsNewDay = isNewDay;

    /// <summary>Brings the free spin back in a game that was left running over midnight.</summary>
    public void RefreshDay()
    {
        if (IsNewDay) return;
        CheckDailyFirstDraw();
        if (!IsNewDay) return;
        CheckHomeRedPoint();
        AnnounceChange();
    }

    public int RedPointActive() => 1;

    public void CheckHomeRedPoint()
    {
        if (IsNewDay) Light(RED_POINT_PATH_NEW_DAY, true);
    }

    static bool IsRunning(LuckyDrawSeason season) => StartOf(season) <= Now && Now < EndOf(season);

    static long StartOf(LuckyDrawSeason season) => TimeTools.DateStringToTimeStamp($"{season.start}", false);

    static long EndOf(LuckyDrawSeason season) => TimeTools.DateStringToTimeStamp($"{season.end}", true);

    static string Dotted(int day) => $"{day}".Insert(6, ".").Insert(4, ".");

    static DateTime DayOf(long stamp) => GameController.Instance.ConvertIntDateTime(stamp).Date;

    void EnterSeason()
    {
        SeasonStart = Dotted(Season.start);
        SeasonEnd = Dotted(Season.end);
        string identity = $"{Season.start}-{Season.end}";
        if (identity == DataModule.LuckyDrawLastSeason) return;
        EventModule.Instance.InOneUpload(() =>
        {
            DataModule.LuckyDrawLastSeason = identity;
            ResetCount();
        });
    }

    void CheckDailyFirstDraw()
    {
        long stored = DataModule.LuckyDrawDailyFirstTimeStamp;
        SetIsNewDay(stored == 0 || DayOf(stored) != DayOf(Now));
        Log.Debug("CheckDailyFirstDraw : " + stored);
        Log.Debug("Check DailyFirstDraw : " + IsNewDay);
    }

    void UseFreeSpin()
    {
        Light(RED_POINT_PATH_NEW_DAY, false);
        SetIsNewDay(false);
        DataModule.LuckyDrawDailyFirstTimeStamp = Now;
    }

    void Light(string path, bool on)
    {
        if (on) RedModule.Regist(path, RedPointActive);
        else RedModule.UnRegist(path);
        RedModule.Announce(path);
    }
}
