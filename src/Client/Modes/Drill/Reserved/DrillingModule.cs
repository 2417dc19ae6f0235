// The simpler machine answers these with the gold machine's. Nothing asks.

namespace ZovGame;

public sealed partial class DrillingModule
{
    public int UseBattery() => MachineModule.Instance.UseBattery();
    public BigInteger CalculateGroundGoldByHours(float hours) => MachineModule.Instance.CalculateGroundGoldByHours(hours);
    public void HarvestGroundGoldByTime(float hours) => MachineModule.Instance.HarvestGroundGoldByTime(hours);

    /// <summary>Nothing to do: a harvest is saved by its action.</summary>
    public void Sync() { }
}
