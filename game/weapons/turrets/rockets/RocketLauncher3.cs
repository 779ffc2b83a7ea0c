/// <summary>The Rocket Battery: it lobs its rockets, and goes on to the next enemy when one falls. Its skill empties every tube twice on one point.</summary>
public sealed class RocketLauncher3 : RocketLauncher
{
    private const int SkillRounds = 2;
    private const float SkillReloadTime = 1;

    /// <summary>So much sooner than the next salvo is due its tubes are full.</summary>
    private const float ReloadHaste = 1.2f;

    public override void Ability(Vector3 point) => TakeOver(Ability3(point));

    protected override void Shoot(Vector3 target, Enemy? enemy) => TakeOver(ShootRockets(target, enemy));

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
        EndSalvo(shootDelay / ReloadHaste);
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
