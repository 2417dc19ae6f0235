using static ZovGame.ConfigInGame;
using static ZovGame.DataModule;

namespace ZovGame;

/// <summary>
/// The harvest of the simpler machine, which has no charge.
/// It keeps its own time, so a world may show this one or the gold machine, never both.
/// </summary>
public sealed partial class DrillingModule : Module<DrillingModule>
{
    const long Second = TimeSpan.TicksPerSecond, LongAway = 600 * Second;
    const int FewestLying = 10;

    bool last_is_energy;

    /// <summary>True while a drill stands in the world.</summary>
    public bool inited { get; set; }

    static long Now => TimeModule.Instance.NowTickUtcMilliSecond;
    static long LastHarvest => Saved.Read(Key_GetGoldTime, Now);
    static long BatteryStart => Saved.Read(Key_BatteryStartST, 0L);
    static FloorFightData Level => FloorFightData.Get(MainLv);

    protected override void EachFrame()
    {
        if (!inited) return;
        bool charged = IsEnergy();
        if (last_is_energy && !charged) NoticeTool.Broadcast(NoticeEnum.BATTERY_OUT);
        last_is_energy = charged;
        if (!charged && Battery > 0) EventModule.Instance.HandleEvent(EventEnum.BATTERY_USE);
    }

    public bool NeedShowFrame() => TimeMillisecond() > LongAway;
    public long BatteryLeftTime() => BatteryStart + BatterySecond - Now;
    public bool IsEnergy() => BatteryLeftTime() > 0;
    public string GetBatteryLefttime() => IsEnergy() ? TimeTools.ShortTime(BatteryLeftTime(), true) : "";
    public int OneDrop() => IsEnergy() ? Level.ShowCharging : Level.ShowGoldOnetime;
    public BigInteger OneTickGet() => MachineModule.GoldSecond(MainLv);

    /// <summary>How many coins lie about: more with every hour, and more while a battery runs down.</summary>
    public int GroundNeedParticles()
    {
        float hours = (float)(Now - LastHarvest) / TimeSpan.TicksPerHour;
        float spent = Now - BatteryStart <= BatterySecond ? (float)(Now - BatteryStart) / BatterySecond : 0;
        return Math.Max((int)MathF.Round(hours * (int)Level.ShowGroundMax), FewestLying) + (int)MathF.Round(spent * (int)Level.ShowCharging);
    }

    /// <summary>The production time, in ticks of 100 ns.</summary>
    public long TimeMillisecond() => Math.Clamp(Now - LastHarvest, 0, MaxOfflineTick);

    /// <summary>A battery's part comes on top of the plain one.</summary>
    public BigInteger CalculateGroundGold()
    {
        long battery = BatteryStart;
        long boosted = Math.Max(Math.Min(Now, battery + BatterySecond) - Math.Max(LastHarvest, battery), 0);
        var rate = OneTickGet();
        return (rate * (TimeMillisecond() / Second) + MachineModule.BatteryScale * rate * boosted / Second) * MachineModule.Count;
    }

    public void HarvestGroundGold()
    {
        MachinePurse.Pour(CalculateGroundGold());
        Saved.Write(Key_GetGoldTime, Now);
    }
}
