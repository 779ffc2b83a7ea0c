/// <summary>What grows with an enemy beside its strength.</summary>
/// <param name="Warmth">How much cold it bears before it freezes.</param>
/// <param name="Weight">Of its dead body.</param>
/// <param name="LyingTime">Seconds until that is cleared away.</param>
public sealed record EnemySize(float Warmth, float Weight, float LyingTime)
{
    public static EnemySize Common { get; } = new(6, 2, 2.5f);
    public static EnemySize Crab { get; } = new(20, 5, 2.5f);
    public static EnemySize Giant { get; } = new(20, 8, 4);
    public static EnemySize Boss { get; } = new(60, 20, 4);
}
