/// <summary>Sticks in its victim, and bursts a little later.</summary>
public sealed class CrossbowExplodingBullet : StickingBolt
{
    /// <summary>Seconds from the hit to the blast.</summary>
    public float explodeDelay { get; init; } = 2;

    protected override float Stay => explodeDelay;
}
