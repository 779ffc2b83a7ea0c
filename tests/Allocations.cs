namespace Tests;

public static class Allocations
{
    private const int Attempts = 3;

    /// <summary>Runs the action, and fails if it allocates memory on this thread.</summary>
    /// <remarks>
    /// A garbage collection, which any thread can start, adds up to 8 KB to the runtime's counter.
    /// So the action fails only if it seems to allocate each time it is run.
    /// </remarks>
    public static void AssertNone(Action action)
    {
        long fewest = long.MaxValue;
        for (int attempt = 0; attempt < Attempts && fewest > 0; attempt++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            action();
            fewest = Math.Min(fewest, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, fewest);
    }
}
