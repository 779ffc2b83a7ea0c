namespace Engine.Platform;

/// <summary>Decides when unused memory is collected, which stops the game for up to 10 ms.</summary>
public static class GarbageCollection
{
    /// <summary>Twice what a long battle allocates.</summary>
    private const long Budget = 40 << 20, BudgetOfLargeObjects = 8 << 20;

    /// <summary>Collects now, and then only after another 40 MB have been allocated. Call this behind the loading screen.</summary>
    public static void CollectAndPostpone()
    {
        GC.Collect();               // also ends an earlier postponement
        GC.TryStartNoGCRegion(Budget + BudgetOfLargeObjects, BudgetOfLargeObjects);
    }
}
