/// <summary>The Rocket Battery, which fires in an arc and changes to the next enemy when its target dies. Its skill fires each tube twice at one point.</summary>
public sealed class RocketLauncher3 : RocketLauncher
{
    private const int SkillRounds = 2;
    private const float SkillReloadTime = 1;

    /// <summary>Factor by which reloading is faster than the delay between two salvos.</summary>
    private const float ReloadSpeedFactor = 1.2f;

    public override void Ability(Vector3 point) => StartVolley(Ability3(point));

    protected override void Shoot(Vector3 target, Enemy? enemy) => StartVolley(ShootRockets(target, enemy));

    private IEnumerator<Wait> ShootRockets(Vector3 target, Enemy? enemy)
    {
        shooting = true;
        for (int tube = 0; tube < firePoints.Length; tube++)
        {
            while (!IsLookingAtEnemy(enemy))
            {
                LookAtEnemy(enemy!);
                yield return Wait.PhysicsStep;
            }
            Launch<Fireball>(projectilePrefab!, tube, shootSFX).Init(enemy, damage, target);
            timeToAttack = Clock.Now + shootDelay;
            yield return Wait.Seconds(rocketDelay);

            if (!enemy.Exists() || !enemy.IsAlive)
                enemy = EnemyManager.Instance?.ClosestEnemy(Position, CurrentShootRadius);
            if (enemy is null)
                break;
        }
        timeToAttack = Clock.Now + shootDelay;
        EndSalvo(shootDelay / ReloadSpeedFactor);
    }

    private IEnumerator<Wait> Ability3(Vector3 point)
    {
        disabled = true;
        for (int i = 0; i < SkillRounds * firePoints.Length; i++)
        {
            Launch<Fireball>(skillProjectile, i % firePoints.Length, skillSFX, SkillReloadTime).Init(point, skillDamage);
            yield return Wait.Seconds(rocketDelay / 2);
        }
        disabled = false;
        timeToAttack = Clock.Now + shootDelay;
    }
}
