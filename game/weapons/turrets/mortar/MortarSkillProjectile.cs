/// <summary>Shell of a mortar's skill. Climbs to a point above the target and splits into a ring of bombs.</summary>
public sealed class MortarSkillProjectile : Component
{
    private const float LaunchAngle = 70, ArrivalDistance = 1;

    /// <summary>Must have a <see cref="MortarSkillProjectile2"/>.</summary>
    public required Template skillPart2Prefab { get; init; }

    /// <summary>Effect of the split.</summary>
    public required Template explosionPrefab { get; init; }

    public required AudioEvent explosionSFX { get; init; }

    /// <summary>Model, which faces the direction of flight.</summary>
    public required SceneObject gfx { get; init; }

    /// <summary>Radius of the explosion on the ground.</summary>
    public required float explosionRadius { get; init; }

    /// <summary>Gravity of the shell.</summary>
    public float moveSpeed { get; init; } = 100;

    public RangedFloat Power { get; init; } = (1, 2);

    private Vector3 _explosionPos;
    private float _damage;

    /// <summary>Sets target point and damage.</summary>
    public void SetStats(Vector3 point, float damage) => (_explosionPos, _damage) = (point, damage);

    protected override void OnFirstFrame() => StartRoutine(ParabolaMovement());

    /// <summary>Moves the shell along the first half of an arc that is twice as long as the distance to the target.</summary>
    private IEnumerator<Wait> ParabolaMovement()
    {
        Vector3 start = Transform.Position;
        var way = new Parabola(start, Vector3.Lerp(start, _explosionPos, 2), LaunchAngle, moveSpeed);
        float reach = Covered(_explosionPos) - ArrivalDistance;
        for (float time = 0; Covered(Transform.Position) < reach; time += Clock.Delta)
        {
            Vector3 before = Transform.Position;
            Transform.Position = way.At(time);
            gfx.Transform.LookAlong(Transform.Position - before);
            yield return Wait.NextFrame;
        }
        SpawnExplosion(_explosionPos.WithY(Transform.Position.Y));

        float Covered(Vector3 position) => (position - start).WithY(0).Length();
    }

    private void SpawnExplosion(Vector3 position)
    {
        MortarSkillProjectile2 ring = skillPart2Prefab.Instantiate(position, Rotations.FromAngles(90, 0, 0)).Get<MortarSkillProjectile2>()!;
        ring.SetStats(_damage, explosionRadius);
        ring.Power = Power;
        explosionSFX.PlayAt(position);
        explosionPrefab.ShowAt(position);
        gfx.DetachParticles();
        Object.Destroy();
    }
}
