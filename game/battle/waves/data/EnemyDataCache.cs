public readonly record struct EnemyDataCache(bool IsBoss, float Power)
{
    public static EnemyDataCache Of(SceneObject source) =>
        new(source.Name.Contains("boss", StringComparison.OrdinalIgnoreCase), source.Get<UnitStats>()!.power);
}
