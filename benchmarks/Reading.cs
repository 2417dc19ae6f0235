using System.Diagnostics;

namespace Benchmarks;

/// <summary>Marks a static method that gives the readings of one benchmark.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class BenchAttribute(string name) : Attribute
{
    public string Name => name;
    /// <summary>It takes minutes, and runs only when it is named.</summary>
    public bool Long { get; init; }
}

/// <summary>One figure, and the most or the least that it may be.</summary>
public sealed record Reading(string Name, double Value, string Unit, double? Budget = null, double? Least = null)
{
    public bool Over => Value > Budget || Value < Least;

    /// <summary>Median time and allocation of one call, after a second of warming up: young code allocates and is three times slower.</summary>
    /// <param name="after">Follows each call, and is not counted.</param>
    public static (double Milliseconds, long Bytes) Measure(Action work, int times = 300, Action? after = null)
    {
        for (var warming = Stopwatch.StartNew(); warming.Elapsed.TotalSeconds < 1; after?.Invoke()) work();
        var milliseconds = new double[times];
        var bytes = new long[times];
        for (int i = 0; i < times; i++, after?.Invoke())
        {
            long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            work();
            milliseconds[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        return (milliseconds.Order().ElementAt(times / 2), bytes.Order().ElementAt(times / 2));
    }
}
