namespace Tests.Core;

public sealed class NonAllocTests
{
    [Fact]
    public void First_array_that_fits_is_reused_with_the_requested_length()
    {
        var pool = new NonAllocArrayPool<int>();
        NonAllocArray<int> small = pool.GetOrCreate(50);
        pool.Release(small);
        NonAllocArray<int> large = pool.GetOrCreate(100);
        Assert.Equal(100, large.MaxCapacity);
        pool.Release(large);
        Assert.Same(small, pool.GetOrCreate(50));
        Assert.Same(large, pool.GetOrCreate(50));

        for (int i = 1; i <= 51; i++)
            large.Add(i);
        Assert.Equal(50, large.Count);
        Assert.False(large.Contains(51));
    }

    [Fact]
    public void Pooled_list_is_empty_although_its_capacity_remains()
    {
        var pool = new NonAllocListPool<string>();
        NonAllocList<string> list = pool.GetOrCreate();
        list.Add("old");
        list.Add("older");
        pool.Release(list);
        Assert.Same(list, pool.GetOrCreate());

        Assert.Equal(0, list.Count);
        Assert.False(list.Contains("old"));
        list.Add("new");
        Assert.Equal(("new", "older", 1), (list[0], list[1], list.Count));
    }
}
