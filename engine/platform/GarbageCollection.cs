using System.Runtime;

namespace Engine.Platform;

/// <summary>Decides when unused memory is collected, which stops the game for up to 10 ms.</summary>
public static class GarbageCollection
{
    /// <summary>What a long battle allocates. The program uses that much more memory meanwhile.</summary>
    private const long Budget = 36 << 20, BudgetOfLargeObjects = 2 << 20;

    /// <summary>From now on collects only after another 36 MB have been allocated or the scene has changed. Call this behind the loading screen.</summary>
    public static void Postpone()
    {
        if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion)
            GC.Collect();               // ends an earlier postponement. Otherwise not needed, and it would stop the music too
        GC.TryStartNoGCRegion(Budget + BudgetOfLargeObjects, BudgetOfLargeObjects);
    }

    /// <summary>Collects thoroughly and returns the freed memory to the system. If the scene has already postponed collections, they stay postponed.</summary>
    public static void ReturnMemory()
    {
        bool isPostponed = GCSettings.LatencyMode == GCLatencyMode.NoGCRegion;
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        SystemMemory.ReturnFreedMemory();
        if (isPostponed)
            Postpone();
    }

    /// <summary>Lets collections run as usual.</summary>
    public static void EndPostponement() => GC.Collect(0);
}
