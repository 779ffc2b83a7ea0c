/// <summary>Reaches to one enemy, past all others, and strikes him once.</summary>
public sealed class SingleTargetBeam : Beam
{
    /// <summary>How hard it pushes; drawn anew for each hit.</summary>
    public RangedFloat Power { get; init; } = (1, 2);

    public void Init(Vector3 start, Enemy enemy)
    {
        Vector3 middle = enemy.Position.WithY(start.Y), direction = (middle - start).Normalized();
        Span(start, middle - direction);
        DieAway(Afterglow);
        SpawnImpact(middle);
        enemy.TakeDamage(damage, enemy.Position - direction, direction, Power.Random, explosion: false);
    }
}
