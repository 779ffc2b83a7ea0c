/// <summary>Strikes the first one on its line, and ends there.</summary>
public sealed class SingleHitBeam : Beam, IAimedBeam
{
    private const float Radius = 2;

    public void Init(Vector3 start, Vector3 end)
    {
        Span(start, end);
        DieAway(Afterglow);

        // Only the cast for all hits sees somebody who stands right at the muzzle. With room for one, it keeps the nearest.
        CastHit hit = default;
        Vector3 direction = (end - start).WithY(0);
        int count = Game.Current.Colliders.CastSphere(start.WithY(PhysicsCastUtils.Bottom), Radius, direction, direction.Length(), interactions, new Span<CastHit>(ref hit));
        if (count == 0 || TargetOf(hit) is not { } target)
            return;
        Span(start, hit.Point.WithY(start.Y));
        SpawnImpact(hit.Point);
        target.TakeDamage(new DamageArgs(damage, hit.Point));
    }
}
