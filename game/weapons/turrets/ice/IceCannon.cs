/// <summary>The basic ice cannon. Its skill is a bomb fired in an arc. The projectiles apply the cold.</summary>
public class IceCannon : Cannon1
{
    /// <summary>True only while the skill is fired.</summary>
    protected bool IsSkillShot { get; private set; }

    protected override AimMarker Marker => AimMarker.LineThroughPoint;

    /// <summary>Start position of the next projectile.</summary>
    protected virtual Vector3 Muzzle => firePoints[0].Transform.Position;

    public override void Ability(Vector3 point)
    {
        IsSkillShot = true;
        try
        {
            Shoot(point.WithY(Muzzle.Y), null);
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error($"Firing the skill of {Path}", exception);
        }
        finally
        {
            IsSkillShot = false;
        }
    }

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        Fire(target, enemy);
        PlayShotEffects(shootVFX, IsSkillShot ? skillSFX : shootSFX);
    }

    /// <summary>Fires all projectiles of one shot.</summary>
    protected virtual void Fire(Vector3 target, Enemy? enemy) => SpawnAndShotProjectile(target, enemy);

    /// <param name="target">Target position.</param>
    /// <param name="enemy">Target enemy. Guided projectiles fly to its predicted position. Null if the player aims.</param>
    /// <param name="pace">Factor on the template's speed.</param>
    protected Bullet SpawnAndShotProjectile(Vector3 target, Enemy? enemy, float pace = 1)
    {
        Vector3 muzzle = Muzzle;
        var bullet = (Bullet)ProjectileFactory.GetProjectile(IsSkillShot ? skillProjectile : projectilePrefab!, muzzle, Quaternion.Identity);
        bullet.Object.Get<IProjectileTargetSetter>()?.Target = enemy.Exists() ? bullet.PredictTargetPos(enemy) : target;
        bullet.Init(Position, HorizontalDirectionTo(target), IsSkillShot ? skillDamage : damage, pace * bullet.MoveSpeed);
        return bullet;
    }
}
