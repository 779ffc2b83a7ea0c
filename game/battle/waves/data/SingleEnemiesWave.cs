/// <summary>Wave of a scripted battle whose enemies spawn one at a time.</summary>
public sealed class SingleEnemiesWave
{
    /// <summary>Seconds between two enemies.</summary>
    public float delayBetweenSpawns { get; init; } = 1;

    public required IReadOnlyList<EnemyAmount> enemies { get; init; }

    private AssetHandle<Template>[]? _operations;

    public int GetEnemiesInWave() => enemies.Sum(entry => entry.Amount);

    public Task LoadEnemiesPrefabs()
    {
        ReleaseLoadedPrefabs();
        Game.Current.Log.Info("LoadingReferences references");
        _operations = [.. enemies.Select(entry => entry.Enemy.PrefabReference.LoadAssetAsync())];
        return Task.WhenAll(_operations.Select(operation => operation.Task));
    }

    public void ReleaseLoadedPrefabs()
    {
        if (_operations is null)
            return;
        Game.Current.Log.Info("Releasing references");
        foreach (AssetHandle<Template> operation in _operations)
            operation.Release();
        _operations = null;
    }
}
