namespace Orvane.Pooling;

public static class PoolableExtensions
{
    public static void Release(this IPoolable poolable) => ObjectPools.Return(poolable as Component);

    public static bool IsInPool(this IPoolable poolable) => ObjectPools.IsInPool(poolable as Component);
}
