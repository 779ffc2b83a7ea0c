/// <summary>Pooled buffers for physics queries of the battle. Clear a buffer before its return, or it keeps the old battle in memory.</summary>
public static class PoolingUtils
{
    public static NonAllocArrayPool<Collider> CollidersListPool { get; } = new();

    public static NonAllocArrayPool<CastHit> HitsListPool { get; } = new();
}
