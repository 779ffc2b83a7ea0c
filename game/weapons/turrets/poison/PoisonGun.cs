/// <summary>Base class of poison guns. They fire drops in an arc, and their skill needs a short preparation.</summary>
public abstract class PoisonGun : AimedGun
{
    private const float WindUpTime = 0.5f;

    public Particles shootVFX { get; set; } = null!;
    public Particles skillVFX { get; set; } = null!;

    protected override bool EndsAfterShot => false;

    /// <summary>Returns the position of an enemy when a drop from here arrives.</summary>
    public Vector3 PredictTargetPos(Enemy enemy) => enemy.Position + Projectile.GetPrediction(Position, enemy.Position, enemy);

    public override void Ability(Vector3 point)
    {
        ani?.WindUp(WindUpTime);
        this.Invoke(WindUpTime, () => Discharge(point));
    }

    /// <summary>Fires the skill. Must end it with <see cref="AimedGun.EndSkill"/>.</summary>
    protected abstract void Discharge(Vector3 point);

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        PlayShotEffects(shootVFX, shootSFX);
        Lob(projectilePrefab!, enemy.Exists() ? PredictTargetPos(enemy) : target, damage);
    }

    protected void Lob(Template drop, Vector3 point, float damage)
    {
        Vector3 muzzle = firePoints[0].Transform.Position;
        drop.Instantiate(muzzle, Quaternion.Identity).Get<PoisonGunProjectile>()!.SetStats((point - muzzle).Normalized(), point, damage);
    }
}
