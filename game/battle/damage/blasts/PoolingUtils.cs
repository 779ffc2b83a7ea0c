/// <summary>Room for what the battle's queries find. Who borrows some empties it before giving it back, or a battle that is over stays in memory.</summary>
public static class PoolingUtils
{
    public static NonAllocArrayPool<Collider> CollidersListPool { get; } = new();

    public static NonAllocArrayPool<CastHit> HitsListPool { get; } = new();
}
