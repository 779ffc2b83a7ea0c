/// <summary>Damages one given enemy once, passing through all others.</summary>
public sealed class SingleTargetBeam : Beam
{
    /// <summary>Strength of the push, chosen at random for each hit.</summary>
    public RangedFloat Power { get; init; } = (1, 2);

    public void Init(Vector3 start, Enemy enemy)
    {
        Vector3 middle = enemy.Position.WithY(start.Y), direction = (middle - start).Normalized();
        Span(start, middle - direction);
        FadeAndDestroy(Afterglow);
        SpawnImpact(middle);
        enemy.TakeDamage(damage, enemy.Position - direction, direction, Power.Random, explosion: false);
    }
}
