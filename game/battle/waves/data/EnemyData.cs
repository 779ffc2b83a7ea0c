/// <summary>A kind of enemy, as waves and zones name it.</summary>
public sealed class EnemyData(Template prefab)
{
    private EnemyDataCache? _cache;

    public ManagedAssetReference<Enemy> PrefabReference { get; } = prefab;

    public float PrefabScaler { get; init; } = 1;

    /// <summary>Read from the template itself, so that it cannot grow out of date.</summary>
    public EnemyDataCache Cache => _cache ??= EnemyDataCache.Of(prefab.Sample);

    public bool IsBoss => Cache.IsBoss;

    public static implicit operator EnemyData(Template prefab) => new(prefab);
}
