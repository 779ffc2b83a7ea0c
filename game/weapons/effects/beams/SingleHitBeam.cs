/// <summary>Damages the first target on its line, and ends there.</summary>
public sealed class SingleHitBeam : Beam, IAimedBeam
{
    private const float Radius = 2;

    public void Init(Vector3 start, Vector3 end)
    {
        Span(start, end);
        FadeAndDestroy(Afterglow);

        // Only a cast for all hits finds a target right at the muzzle. With a buffer of one, it returns the nearest.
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
