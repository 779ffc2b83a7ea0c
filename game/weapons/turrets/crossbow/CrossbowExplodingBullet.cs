/// <summary>Bolt that sticks in an enemy and explodes after a delay.</summary>
public sealed class CrossbowExplodingBullet : StickingBolt
{
    /// <summary>Seconds from the hit to the explosion.</summary>
    public float explodeDelay { get; init; } = 2;

    protected override float Stay => explodeDelay;
}
