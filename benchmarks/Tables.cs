/*
 * Times the first load of all tables, which must come before anything else here touches them to
 * count as cold, and then repeated look-ups in the loaded data.
 */
using System.Diagnostics;

namespace Benchmarks;

/// <summary>What reading the tables costs.</summary>
public static class Tables
{
    [Bench("tables")]
    public static IEnumerable<Reading> Run()
    {
        var watch = Stopwatch.StartNew();
        int rows = Schema.Tables.Sum(Schema.Load);
        yield return new($"{Schema.Tables.Count} tables with {rows} rows, cold", watch.Elapsed.TotalMilliseconds, "ms", 250);

        float sum = 0;
        var (milliseconds, bytes) = Reading.Measure(() =>
        {
            for (int i = 0; i < 1000; i++) sum += CreatureData.Get(6001 + i % 30).ATKScale;
        });
        // One measured call makes 1000 look-ups, so its milliseconds times 1000 are nanoseconds
        // for each: 0.02 ms means 20 ns.
        yield return new("a look-up and a protected value", milliseconds * 1000, "ns");
        yield return new("a thousand of them allocate", bytes, "bytes", 0);
    }
}
