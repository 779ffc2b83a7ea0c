/// <summary>Kind of enemy, as used by waves and zones.</summary>
public sealed class EnemyData(Template prefab)
{
    private EnemyDataCache? _cache;

    public ManagedAssetReference<Enemy> PrefabReference { get; } = prefab;

    public float PrefabScaler { get; init; } = 1;

    /// <summary>Values read from the template, so that they always match it.</summary>
    public EnemyDataCache Cache => _cache ??= EnemyDataCache.Of(prefab.Sample);

    public bool IsBoss => Cache.IsBoss;

    public static implicit operator EnemyData(Template prefab) => new(prefab);
}
