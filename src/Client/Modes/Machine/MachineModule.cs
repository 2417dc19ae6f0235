using static ZovGame.ConfigInGame;
using static ZovGame.DataModule;

namespace ZovGame;

/// <summary>
/// The gold machine's charge, batteries and harvest. Nothing ticks: production is worked out from time stamps when it is collected.
/// A name with "st" is a moment and one with "dst" a duration, both in ticks of 100 ns.
/// </summary>
public sealed class MachineModule : Module<MachineModule>
{
    public const int ClickMaxActiveID = 3, AdActiveID = 4, MaxActiveID = 4;
    /// <summary>What a collection does to the charge.</summary>
    public const int KeepCharge = 0, TapCharge = 1, FullCharge = 2;
    public const int NoBattery = -1001;

    const long Second = TimeSpan.TicksPerSecond, BeyondTaps = 480 * Second, LeastTap = 10 * Second;
    const int MostUnsavedTaps = 50, OfflineAboveLevel = 5, AdFromLevel = 5;
    const float SaveAfter = 5, BatteryEvery = 3;

    readonly ChargeStages stages = new();
    readonly MachinePurse purse = new();
    readonly SteadyClock time = new();
    int clicknum;
    long _lastclick_st, _lastclick_active_dst, lastFrame;
    /// <summary>The clock's lead since its last leap. Moments are saved without it, for the next start begins with none.</summary>
    long savedLead;
    bool last_is_energy, absentSinceClick;
    Routine? delayedSync;

    /// <summary>Brings the gold of each collection, whatever caused it.</summary>
    public event Action<BigInteger>? Collected;

    /// <summary>False until the login is over: the machine has no player yet.</summary>
    public static bool Inited { get; set; }
    public static long BatteryScale => Con.Long("BatteryDrillingScale");
    /// <summary>How many machines work: one, unless a debug command says otherwise.</summary>
    public static int Count => (int)MathF.Round(GMModule.Instance.MachineCount);

    public IReadOnlyDictionary<int, long> active_dst_dict => stages.Thresholds;
    public int ActiveIDNow => stages.StageOf(Active_dst_now);

    public long Active_dst_now
    {
        get => Math.Max(_lastclick_active_dst - Math.Max(Now - _lastclick_st, 0), 0);
        set => _lastclick_active_dst = value;
    }

    internal MachineSave NextSave { get; } = new();

    long TapRange => active_dst_dict[MaxActiveID] - BeyondTaps;
    /// <summary>
    /// Since the last collection the game was closed, minimised or asleep for so long at a stretch. Time spent in it does not count.
    /// </summary>
    public bool WasAway => WasAbsent && DataModule.MainLv > OfflineAboveLevel;
    bool WasAbsent => absentSinceClick || Now - lastFrame > MinOfflineCount;
    /// <summary>What was saved before the clock was put right, or wrong, counts by a clock that is no more.</summary>
    bool HasLeapt => Math.Abs(time.Lead - savedLead) >= SteadyClock.LeastLeap;
    long Now => time.Now;
    long BatteryStart => Saved.Read(Key_BatteryStartST, 0L) + savedLead;

    static MachineModule() => Boot.Resetting += () => Inited = false;

    public override void Init()
    {
        Load();
        // Nobody wrote down when the game was closed.
        lastFrame = _lastclick_st;
        // The caches go with the local document: what they held is then produced again from the last saved collection.
        CoreDataModule.Instance.LocalEmptied += Load;
        RootModule.Instance.Restarting += SaveLastTaps;
    }

    protected override void WhenEnabled()
    {
        Every(BatteryEvery, CheckBattery, first: BatteryEvery);
        // Heard here and not by the machine's object, which is hidden in the side modes.
        this.Listen(NoticeEnum.HARVESTGROUND_BEFORE_BATTERY, () => Collect(KeepCharge, saveNow: true));
        this.Listen(NoticeEnum.HARVESTGROUND_X5, () => Collect(FullCharge, saveNow: true, played: true));
        this.Listen(NoticeEnum.HARVESTGROUND_OFFLINE, () => Collect(KeepCharge, saveNow: true, boxes: true));
        this.Listen(NoticeEnum.HARVESTGROUND_OFFILINE_DOUBLE,
            () => Collect(KeepCharge, saveNow: true, played: true, doubled: true, boxes: true));
    }

    protected override void EachFrame()
    {
        if (!Inited) return;
        absentSinceClick = WasAbsent;
        lastFrame = Now;
        if (HasLeapt && !EventModule.Instance.EventBusy) EventModule.Instance.InOneUpload(StoreCollection);
        bool energy = IsEnergy();
        if (last_is_energy && !energy) NoticeTool.Broadcast(NoticeEnum.BATTERY_OUT);
        last_is_energy = energy;
    }

    protected override void WhenApp(AppChange change)
    {
        if (change == AppChange.Quits) SaveLastTaps();
    }

    protected override void WhenDisabled()
    {
        StopAll();
        Inited = false;
    }

    public static BigInteger GoldSecond(int level) => CalculateTool.Calculate2BigInt(level, FloorFightData.Get(level).GoldSecond);

    public bool CanClickAdd() => ActiveIDNow < AdActiveID;

    /// <summary>A tenth of the way to the top, ten seconds at least, and never beyond the last stage that taps can reach.</summary>
    public long ClickAdd(long p_active_dst_now) =>
        Math.Min(Math.Max((TapRange - p_active_dst_now) / 10, LeastTap), active_dst_dict[ClickMaxActiveID] - p_active_dst_now);

    public float TimePercent() => (float)Math.Min(TapRange, Active_dst_now) / TapRange;
    public bool ShowAdTag() => DataModule.MainLv >= AdFromLevel
        && active_dst_dict[ClickMaxActiveID] - Active_dst_now is > 0 and < ShowAdTagTime;
    public long ActiveLeft() => Active_dst_now is > 0 and var charge ? charge - active_dst_dict[ActiveIDNow - 1] : 0;
    public long ClickTimeSpan() => Math.Clamp(Now - _lastclick_st, 0, MaxOfflineTick);

    /// <summary>How much faster than at rest the machine works now.</summary>
    public float Multiple() => (IsEnergy() ? BatteryScale : 1) * (Active_dst_now > 0 ? MachineData.Get(ActiveIDNow).Multiple : 1f);

    /// <summary>The production time between two charges. Time below a charge of 0 counts once.</summary>
    public long CalculateMultiTime(long active_start_dst, long active_end_dst) =>
        stages.Yield(active_start_dst) - (active_end_dst > 0 ? stages.Yield(active_end_dst) : active_end_dst);

    /// <summary>The production time of an interval, with a battery that may overlap it.</summary>
    public long CalculateGroundGold(long lastclick_st, long lastclick_active_dst, long energy_start_st, long energy_dst, long end_st)
    {
        long Between(long from, long to) => from < to
            ? CalculateMultiTime(lastclick_active_dst + lastclick_st - from, lastclick_active_dst + lastclick_st - to)
            : 0;
        long boosted = Between(Math.Max(lastclick_st, energy_start_st), Math.Min(end_st, energy_start_st + energy_dst));
        return Math.Max(Between(lastclick_st, end_st) + boosted * (BatteryScale - 1), 0);
    }

    public long GetTotalDst() => CalculateGroundGold(_lastclick_st,
        _lastclick_active_dst, BatteryStart, BatterySecond, _lastclick_st + ClickTimeSpan());
    public BigInteger GroundGold(long dst, int floorfightID) => GoldSecond(floorfightID) * dst / Second * Count;
    public List<double> BoxValue(long dst, int floorfightID) =>
        [.. FloorFightData.Get(floorfightID).BoxSecondArray.Select(rate => Boxes(rate, dst))];

    /// <summary>The gold that a collection would yield now.</summary>
    public BigInteger CalculateGroundGold() => GroundGold(GetTotalDst(), DataModule.MainLv);

    public List<double> TotalBoxValues() => [.. Enumerable.Range(0, MachinePurse.Kinds).Select(TotalBoxValue)];

    /// <summary>Whether a harvest waits that deserves its window: after ten minutes without a tap, or with a whole box in it.</summary>
    public bool ShowOffline()
    {
        for (int kind = 0; kind < MachinePurse.Kinds; kind++)
            if (TotalBoxValue(kind) > 1) return true;
        return ClickTimeSpan() > MinOfflineCount && DataModule.MainLv > OfflineAboveLevel;
    }

    /// <summary>Collects all that was produced since the last time.</summary>
    /// <param name="played">The player watched a play for it.</param>
    /// <param name="boxes">Whole boxes are handed out.</param>
    public void Collect(int charge, bool saveNow = false, bool played = false, bool doubled = false, bool boxes = false) =>
        Click(charge, [saveNow, played, doubled, boxes]);

    public void Click(int addfull, bool[] boolParam)
    {
        bool saveNow = boolParam[0], played = boolParam[1], doubled = boolParam[2], boxes = boolParam[3];
        delayedSync?.Stop();
        long dst = GetTotalDst(), charge = Active_dst_now;
        var gold = GroundGold(dst, DataModule.MainLv) * (doubled ? 2 : 1);
        purse.Add(gold, BoxValue(dst, DataModule.MainLv));
        clicknum++;
        Active_dst_now = addfull == FullCharge
            ? active_dst_dict[AdActiveID]
            : addfull == TapCharge && CanClickAdd() ? charge + ClickAdd(charge) : charge;
        _lastclick_st = lastFrame = Now;
        absentSinceClick = false;
        Collected?.Invoke(gold);

        if (addfull == FullCharge) NextSave.Heats |= played;
        else NextSave.Played |= played;
        NextSave.Doubled |= doubled;
        NextSave.Boxes |= boxes;
        if (saveNow || clicknum > MostUnsavedTaps || TotalBoxValues().Any(value => value > 1)) Save();
        else delayedSync = Run(TimeTools.DelayCallback(SaveAfter, Save));
        AudioModule.Instance.Sound_Custom(MachineData.Get(ActiveIDNow).ClickSoundKey);
    }

    /// <summary>Puts the collections into the server's document and gives the whole boxes, if they are wanted.</summary>
    public List<ItemObj> Event_StartSync(bool offlinex2, bool getbox)
    {
        clicknum = 0;
        NextSave.Clear();
        StoreCollection();
        return getbox ? purse.TakeBoxes(offlinex2 ? 2 : 1) : [];
    }

    public void Event_FinishSync() => purse.DropFolded();

    /// <summary>
    /// Gold, boxes and the time of their collection reach the server only together: else they would be paid again, or never.
    /// </summary>
    public void StoreCollection()
    {
        if (HasLeapt) FollowClock();
        Saved.Write(Key_LastClickMachineST, _lastclick_st - savedLead);
        Saved.Write(Key_LastClickCrazyDST, _lastclick_active_dst);
        purse.Fold();
    }

    public long BatteryLeftTime() => BatteryStart + BatterySecond - Now;
    public bool IsEnergy() => BatteryLeftTime() > 0;

    public int UseBattery()
    {
        if (IsEnergy() || DataModule.Battery < 1) return NoBattery;
        NoticeTool.Broadcast(NoticeEnum.HARVESTGROUND_BEFORE_BATTERY);
        // That collection's own save may still wait its turn, and the new start forgets the battery before.
        StoreCollection();
        DataModule.Battery--;
        Saved.Write(Key_BatteryStartST, Now - savedLead);
        return 0;
    }

    /// <summary>A battery collects before it starts, so it waits for the harvest of a long absence to be opened.</summary>
    public void CheckBattery()
    {
        if (Inited && !IsEnergy() && DataModule.Battery > 0 && !WasAway) EventModule.Instance.HandleEvent(EventEnum.BATTERY_USE);
    }

    public void Clean()
    {
        Active_dst_now = 0;
        Save();
    }

    public BigInteger CalculateGroundGoldByHours(float hours) =>
        GoldSecond(DataModule.MainLv) * (long)MathF.Round(hours * TimeSpan.SecondsPerHour) * Count;

    public void HarvestGroundGoldByTime(float hours) => MachinePurse.Pour(CalculateGroundGoldByHours(hours));

    static double Boxes(float rate, long dst) => rate * dst / Second;

    void Load()
    {
        _lastclick_st = Saved.Read(Key_LastClickMachineST, Now - savedLead) + savedLead;
        _lastclick_active_dst = Saved.Read(Key_LastClickCrazyDST, 0L);
    }

    void FollowClock()
    {
        long battery = BatteryStart;
        savedLead = time.Lead;
        Saved.Write(Key_BatteryStartST, battery - savedLead);
    }

    double TotalBoxValue(int kind)
    {
        double collected = purse.Boxes(kind);
        // The whole ones are as good as handed out once a save that is to do so waits its turn.
        if (NextSave.Boxes) collected -= (int)collected;
        return collected + Boxes(FloorFightData.Get(DataModule.MainLv).BoxSecondArray[kind], GetTotalDst());
    }

    void Save() => MachineActions.Save(NextSave);

    /// <summary>No frame will come in which a waiting action could have its turn.</summary>
    void SaveLastTaps()
    {
        if (clicknum == 0 && !HasLeapt) return;
        EventModule.Instance.InOneUpload(() => MachineActions.Book(NextSave));
    }
}
