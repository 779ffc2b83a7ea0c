/// <summary>Fires splinters of ice; its skill is a lobbed bomb. The cold is the business of the shots.</summary>
public class IceCannon : Cannon1
{
    /// <summary>True only while the skill is being fired.</summary>
    protected bool IsSkillShot { get; private set; }

    protected override AimMarker Marker => AimMarker.LineThroughPoint;

    /// <summary>Where the next shot leaves.</summary>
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
            Game.Current.Log.Error($"The skill of {Path}", exception);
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

    /// <summary>All that one shot sends off.</summary>
    protected virtual void Fire(Vector3 target, Enemy? enemy) => SpawnAndShotProjectile(target, enemy);

    /// <param name="target">Where to.</param>
    /// <param name="enemy">A shot that steers goes to where he will be.</param>
    /// <param name="pace">Multiplies the speed of the template.</param>
    protected Bullet SpawnAndShotProjectile(Vector3 target, Enemy? enemy, float pace = 1)
    {
        Vector3 muzzle = Muzzle;
        var bullet = (Bullet)ProjectileFactory.GetProjectile(IsSkillShot ? skillProjectile : projectilePrefab!, muzzle, Quaternion.Identity);
        bullet.Object.Get<IProjectileTargetSetter>()?.Target = enemy.Exists() ? bullet.PredictTargetPos(enemy) : target;
        bullet.Init(Position, HorizontalDirectionTo(target), IsSkillShot ? skillDamage : damage, pace * bullet.MoveSpeed);
        return bullet;
    }
}
