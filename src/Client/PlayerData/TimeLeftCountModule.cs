using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>Counts what may be done only so often a day. A counter last changed on another date, in UTC, reads as full.</summary>
public sealed class TimeLeftCountModule : Module<TimeLeftCountModule>
{
    /// <summary>What a deed answers when its counter is used up.</summary>
    public const int NoneLeftToday = -1403;

    const int BossPage = 3, DiamondPage = 4, EggPage = 5, DispatchPage = 6;

    static readonly (string Path, int Page)[] PagePoints =
        [("egg.red.ad", EggPage), ("boss.red.ad", BossPage), ("dia.red.ad", DiamondPage), ("dis.red.ad", DispatchPage)];

    static readonly (string Path, int[] Counters)[] ExplorePoints =
    [
        ("bottom.explore.diamondadd", [DiamondTaskOther]),
        ("bottom.explore.Disadd", [DisTaskOther]),
        ("bottom.explore.goldadd", [GoldTaskOther]),
        ("bottom.explore.eggadd", [EggTaskOther]),
        ("bottom.explore.diamond", [DiamondTaskTime, DiamondTaskOther]),
        ("bottom.explore.gold", [GoldTaskTime, GoldTaskOther]),
        ("bottom.explore.egg", [EggTaskTime, EggTaskOther]),
    ];

    static IEnumerable<string> ExplorePaths => ExplorePoints.Select(point => point.Path).Append("bottom.explore");
    static CoreDataModule Core => CoreDataModule.Instance;

    protected override void WhenDestroyed()
    {
        foreach (string path in ExplorePaths) RedModule.UnRegist(path);
    }

    public int GetCount(int id) => ChangedToday(id) ? Core.Get(LeftKey(id), MaxCount(id)) : MaxCount(id);
    public int MaxCount(int id) => EverydayCountData.Get(id).MaxCount;
    public int UsedCount(int id) => MaxCount(id) - GetCount(id);

    /// <summary>Uses one try, also when none is left.</summary>
    public void Eat(int id) => EventModule.Instance.InOneUpload(() => Use(id));

    /// <summary>The same in a deed, with which it is saved.</summary>
    public void Use(int id)
    {
        Store(id, GetCount(id) - 1);
        NoticeTool.Broadcast(NoticeEnum.TimeLeftCountEat);
    }

    /// <summary>Gives one more try. More may have been used than there were, and those are not owed.</summary>
    /// <param name="begun">Deeds under way that use a try when they end. They must leave this one.</param>
    public void AddCount(int id, int begun = 0)
    {
        Store(id, Math.Max(GetCount(id), begun) + 1);
        NoticeTool.Broadcast(NoticeEnum.TimeLeftCountEat);
    }

    public void Reset(int id) => Core.Set(LeftKey(id), MaxCount(id));

    public void InitRed()
    {
        foreach (var (path, page) in PagePoints) Light(path, () => HasTries(page));
        foreach (var (path, counters) in ExplorePoints) Light(path, () => counters.Any(id => GetCount(id) > 0));
        foreach (var extra in (ExtraTry[])[ExtraTry.Gold, ExtraTry.Diamond, ExtraTry.Egg, ExtraTry.Dispatch]) Light(extra.PlusRedPath, () => extra.IsNews);
        Light("bottom.tanxian", () =>
            PagePoints.Any(point => SpTaskUIData.Get(point.Page).UnlockLevel < DataModule.MainLv && HasTries(point.Page)));
        Light(ArenaModule.RedPath, () => ArenaModule.Instance.CheckCount() && TimeTools.IsBetweenTime(out _));
        Light("fund_red", () => GameController.Instance.CheckFundRedPoint());
        foreach (string path in ExplorePaths) RedModule.Announce(path);
    }

    static string LeftKey(int id) => DataModule.CombineKey(DataModule.Key_EverydayLeftN, id);
    static string TimeKey(int id) => DataModule.CombineKey(DataModule.Key_EverydayLastTickN, id);
    static DateTime Date(long seconds) => TimeModule.UnixSecondsToDateTime(seconds).Date;

    static bool ChangedToday(int id) => Core.Have(TimeKey(id)) && Date(Core.Get(TimeKey(id), 0L)) == Date(TimeModule.Instance.NowTick);

    static void Store(int id, int left)
    {
        Core.Set(TimeKey(id), TimeModule.Instance.NowTick);
        Core.Set(LeftKey(id), left);
    }

    static void Light(string path, Func<bool> isOn) => RedModule.Regist(path, () => isOn() ? 1 : 0);

    bool HasTries(int page) => GetCount(SpTaskUIData.Get(page).DayCountLimitIndex) > 0;
}
