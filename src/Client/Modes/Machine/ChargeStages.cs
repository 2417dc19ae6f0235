namespace ZovGame;

/// <summary>The stages through which the machine's charge runs down, and what a charge is worth. All durations are ticks of 100 ns.</summary>
public sealed class ChargeStages
{
    const float Second = TimeSpan.TicksPerSecond;

    readonly MachineData[] rows = [.. MachineData.All];
    readonly (int Id, long Threshold)[] rising;

    /// <summary>The charge at which each stage is full.</summary>
    public Dictionary<int, long> Thresholds { get; } = [];

    public ChargeStages()
    {
        long sum = 0;
        foreach (var row in rows) Thresholds[row.ActiveID] = sum += (long)(row.Fulltime * Second);
        rising = [.. Thresholds.Select(stage => (stage.Key, stage.Value)).Order()];
    }

    public int StageOf(long charge)
    {
        foreach (var (id, threshold) in rising)
            if (threshold >= charge) return id;
        return rising.Length > 0 ? rising[^1].Id : 0;
    }

    /// <summary>The production time that a charge yields while it runs down to nothing.</summary>
    public long Yield(long charge)
    {
        long below = 0, sum = 0;
        foreach (var row in rows)
        {
            float span = row.Fulltime * Second, multiple = row.Multiple;
            if (charge <= below + span) return sum + (long)(multiple * (charge - below));
            below += (long)span;
            sum += (long)(span * multiple);
        }
        return sum;
    }
}
