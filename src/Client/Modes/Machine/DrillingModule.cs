using static ZovGame.ConfigInGame;
using static ZovGame.DataModule;

namespace ZovGame;

/// <summary>
/// The harvest of the simpler machine, which has no charge. It keeps its own time, so a world may show this one or the gold machine, never both.
/// </summary>
public sealed class DrillingModule : Module<DrillingModule>
{
    const long Second = TimeSpan.TicksPerSecond;

    static long Now => TimeModule.Instance.NowTickUtcMilliSecond;
    static long LastHarvest => Saved.Read(Key_GetGoldTime, Now);

    /// <summary>The production time, in ticks of 100 ns.</summary>
    public long TimeMillisecond() => Math.Clamp(Now - LastHarvest, 0, MaxOfflineTick);

    /// <summary>A battery's part comes on top of the plain one.</summary>
    public BigInteger CalculateGroundGold()
    {
        long battery = Saved.Read(Key_BatteryStartST, 0L);
        long boosted = Math.Max(Math.Min(Now, battery + BatterySecond) - Math.Max(LastHarvest, battery), 0);
        var rate = MachineModule.GoldSecond(DataModule.MainLv);
        return (rate * (TimeMillisecond() / Second) + MachineModule.BatteryScale * rate * boosted / Second) * MachineModule.Count;
    }

    public void HarvestGroundGold()
    {
        MachinePurse.Pour(CalculateGroundGold());
        Saved.Write(Key_GetGoldTime, Now);
    }
}
