/// <summary>Throws something at the point where its target was when it drew back.</summary>
public abstract class RangedEnemy : WalkingEnemy
{
    /// <summary>Carries an <see cref="EnemyFireball"/>.</summary>
    public required Template projectile { get; init; }

    public float explosionRadius { get; init; } = 5;

    /// <summary>By how much it may miss, in degrees seen from the middle of the field.</summary>
    public float maxSpread { get; init; } = 5;

    /// <summary>Where the shot leaves it.</summary>
    public SceneObject shootPoint { get; set; } = null!;

    protected override void DoAttackDefinedByUnitType(in DamageCache cache) =>
        projectile.Instantiate(shootPoint.Transform.Position, Quaternion.Identity).Get<EnemyFireball>()!.SetStats(Spread(cache.ClosestPoint), Stats.Damage, explosionRadius);

    protected virtual Vector3 Spread(Vector3 point)
    {
        RandomNumbers random = Game.Current.Random;
        float yaw = random.Range(-maxSpread, maxSpread), pitch = random.Range(-maxSpread, maxSpread);
        return Vector3.Transform(Vector3.Transform(point, Rotations.FromAngles(0, yaw, 0)), Rotations.FromAngles(-pitch, 0, 0));
    }
}
