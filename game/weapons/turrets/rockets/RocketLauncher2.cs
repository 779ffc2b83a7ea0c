/// <summary>The Rocket Rack: more tubes, and its skill is a splitting rocket from each of them.</summary>
public sealed class RocketLauncher2 : RocketLauncher1
{
    private const int SplitCount = 3;

    public override void Ability(Vector3 point) => TakeOver(Ability2(point));

    protected override void Shoot(Vector3 target, Enemy? enemy) => TakeOver(ShootRockets(target, enemy));

    private IEnumerator<Wait> Ability2(Vector3 point)
    {
        for (int tube = 0; tube < firePoints.Length; tube++)
        {
            Launch<RocketSkillMissile>(skillProjectile, tube, skillSFX).SetTarget(point, skillDamage, SplitCount);
            yield return Wait.Seconds(rocketDelay);
        }
        timeToAttack = Clock.Now + shootDelay;
        for (int tube = 0; tube < firePoints.Length; tube++)
        {
            ani?.Load(tube);
            yield return Wait.Seconds(rocketDelay);
        }
    }
}
