/// <summary>What enemies shoot. It flies in an arc to a point, and bursts among the player's troops and buildings.</summary>
public sealed class EnemyFireball : Component
{
    /// <summary>Left behind where it bursts.</summary>
    public required Template explosionPrefab { get; init; }

    /// <summary>How steeply it starts, in degrees.</summary>
    public float parabolaAngle { get; init; } = 40;

    /// <summary>Pulls it down.</summary>
    public float moveSpeed { get; init; } = 60;

    /// <summary>Sends it off.</summary>
    public void SetStats(Vector3 targetPos, float damage, float explosionRadius) => StartRoutine(Fly(targetPos, damage, explosionRadius));

    private IEnumerator<Wait> Fly(Vector3 targetPos, float damage, float explosionRadius)
    {
        yield return Wait.NextFrame;
        Vector3 from = Transform.Position, before = from;
        float distance = Vector3.Distance(from, targetPos), angle = float.DegreesToRadians(parabolaAngle);
        float speed = MathF.Sqrt(distance * moveSpeed / MathF.Sin(2 * angle)), length = distance == 0 ? 0 : distance / (speed * MathF.Cos(angle));
        Quaternion turn = distance == 0 ? Quaternion.Identity : Rotations.Look(targetPos - from, Vector3.UnitY);
        for (float time = 0; time < length; time += Clock.Delta)
        {
            float up = (speed * MathF.Sin(angle) * time) - (moveSpeed * time * time / 2);
            Transform.Position = from + Vector3.Transform(new Vector3(0, up, distance * time / length), turn);
            Transform.LookAlong(Transform.Position - before);
            before = Transform.Position;
            yield return Wait.NextFrame;
        }
        Explosion.Explode(new ExplosionArgs(targetPos, damage, explosionRadius, 0), Targets.Player);
        ObjectPools.WithInit(explosionPrefab).WithPosition(targetPos).WithAutoReturn(3).GetOrCreate();
        Object.Destroy();
    }
}
