/// <summary>The shell of a mortar's skill. It climbs until it stands above its point, and splits there into a ring that falls.</summary>
public sealed class MortarSkillProjectile : Component
{
    private const float LaunchAngle = 70, NearEnough = 1;

    /// <summary>Carries a <see cref="MortarSkillProjectile2"/>.</summary>
    public required Template skillPart2Prefab { get; init; }

    /// <summary>Seen where it splits.</summary>
    public required Template explosionPrefab { get; init; }

    public required AudioEvent explosionSFX { get; init; }

    /// <summary>What is seen of it. It turns with the flight.</summary>
    public required SceneObject gfx { get; init; }

    /// <summary>Radius of the explosion on the ground.</summary>
    public required float explosionRadius { get; init; }

    /// <summary>It pulls the shell down.</summary>
    public float moveSpeed { get; init; } = 100;

    public RangedFloat Power { get; init; } = (1, 2);

    private Vector3 _explosionPos;
    private float _damage;

    /// <summary>Sends it off.</summary>
    public void SetStats(Vector3 point, float damage) => (_explosionPos, _damage) = (point, damage);

    protected override void OnFirstFrame() => StartRoutine(ParabolaMovement());

    /// <summary>The first half of an arc that would end twice as far away.</summary>
    private IEnumerator<Wait> ParabolaMovement()
    {
        Vector3 start = Transform.Position;
        var way = new Parabola(start, Vector3.Lerp(start, _explosionPos, 2), LaunchAngle, moveSpeed);
        float reach = Covered(_explosionPos) - NearEnough;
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
        explosionSFX.Play();
        explosionPrefab.ShowAt(position);
        gfx.LeaveTail();
        Object.Destroy();
    }
}
