/// <summary>Enemy that fires a projectile at the target's position at the start of the attack.</summary>
public abstract class RangedEnemy : WalkingEnemy
{
    /// <summary>Must have an <see cref="EnemyFireball"/>.</summary>
    public required Template projectile { get; init; }

    public float explosionRadius { get; init; } = 5;

    /// <summary>Maximum aiming error in degrees, measured from the centre of the field.</summary>
    public float maxSpread { get; init; } = 5;

    /// <summary>Start position of the projectile.</summary>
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
