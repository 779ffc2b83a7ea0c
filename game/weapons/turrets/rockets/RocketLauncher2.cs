/// <summary>The Rocket Rack, with more tubes. Its skill fires a splitting rocket from each.</summary>
public sealed class RocketLauncher2 : RocketLauncher1
{
    private const int SplitCount = 3;

    public override void Ability(Vector3 point) => StartVolley(Ability2(point));

    protected override void Shoot(Vector3 target, Enemy? enemy) => StartVolley(ShootRockets(target, enemy));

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
