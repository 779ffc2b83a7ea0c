/// <summary>The basic launcher, which fires a homing rocket from each tube at one enemy. Its skill is a rocket that splits in the air.</summary>
public class RocketLauncher1 : RocketLauncher
{
    private const int SplitCount = 6;
    private const float ReloadTime = 0.1f;

    public override void Ability(Vector3 point) =>
        Launch<RocketSkillMissile>(skillProjectile, 0, skillSFX, empty: 0).SetTarget(point, skillDamage, SplitCount);

    protected override void Shoot(Vector3 target, Enemy? enemy) => StartRoutine(ShootRockets(target, enemy));

    protected IEnumerator<Wait> ShootRockets(Vector3 target, Enemy? enemy)
    {
        shooting = true;
        Vector3 lastSeen = target.WithY(MissileBase.GroundHeight);
        for (int tube = 0; tube < firePoints.Length; tube++)
        {
            var rocket = Launch<Missle>(projectilePrefab!, tube, shootSFX);
            if (enemy.Exists())
            {
                lastSeen = enemy.Position;
                rocket.SetTarget(enemy.Object, damage);
            }
            else
            {
                rocket.SetTarget(lastSeen, damage);
            }
            yield return Wait.Seconds(rocketDelay);
        }
        EndSalvo(ReloadTime);
    }
}
