using System.Runtime;

namespace Engine;

/// <summary>
/// Left alone, the runtime collects garbage when much is being made: in the very frame that builds a window.
/// This collects in a quiet frame before, so that the busy one has room.
/// </summary>
sealed class Sweeper
{
    const long QuietBytes = 32_000, WorthSweeping = 1_000_000;

    long allocated, swept;

    // Or now and then all old objects are moved together, which stops the game for two frames.
    public Sweeper() => GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;

    public void AfterPicture()
    {
        long before = allocated;
        allocated = GC.GetTotalAllocatedBytes();
        if (allocated - before > QuietBytes || allocated - swept < WorthSweeping) return;
        GC.Collect(1, GCCollectionMode.Forced, blocking: false);
        swept = allocated;
    }
}
