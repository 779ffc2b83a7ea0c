/// <summary>Values that depend on an enemy's size.</summary>
/// <param name="ColdResistance">Amount of cold damage that freezes the enemy.</param>
/// <param name="Mass">Mass of the dead body.</param>
/// <param name="CorpseTime">Seconds until the dead body is destroyed.</param>
/// <param name="Scale">Factor on the creature's model and collider.</param>
/// <param name="IsBoss">Has a ring on the ground, and its health at the top of the screen.</param>
/// <param name="ShockFactor">Factor on the duration of shocks.</param>
public sealed record EnemySize(float ColdResistance, float Mass, float CorpseTime, float Scale = 1, bool IsBoss = false, float ShockFactor = 1)
{
    public static EnemySize Common { get; } = new(6, 2, 2.5f);

    /// <summary>Twice as large as others of its kind.</summary>
    public static EnemySize Large { get; } = new(20, 8, 4, Scale: 2);

    public static EnemySize Crab { get; } = new(20, 5, 2.5f);
    public static EnemySize Giant { get; } = new(20, 8, 4);
    public static EnemySize Boss { get; } = new(60, 20, 4, 1.35f, IsBoss: true);
    public static EnemySize Colossus { get; } = Boss with { Scale = 1.9f, ShockFactor = 0.3f };
}
