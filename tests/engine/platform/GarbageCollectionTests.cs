using System.Runtime;

namespace Engine.Tests.Platform;

public sealed class GarbageCollectionTests
{
    private static byte[]? s_latest;

    [Fact]
    public void Collections_stay_postponed_when_memory_is_returned_and_until_the_budget_is_used()
    {
        GarbageCollection.Postpone();
        GarbageCollection.ReturnMemory();
        Assert.Equal(GCLatencyMode.NoGCRegion, GCSettings.LatencyMode);
        Allocate(megabytes: 100);
        Assert.NotEqual(GCLatencyMode.NoGCRegion, GCSettings.LatencyMode);

        GarbageCollection.Postpone();
        GarbageCollection.EndPostponement();
        Assert.NotEqual(GCLatencyMode.NoGCRegion, GCSettings.LatencyMode);
    }

    private static void Allocate(int megabytes)
    {
        for (int i = 0; i < megabytes << 10; i++)
            s_latest = new byte[1 << 10];
    }
}
