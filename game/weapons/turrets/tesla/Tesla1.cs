/// <summary>The Tesla Coil. Its lightning jumps from enemy to enemy and hits each once.</summary>
public class Tesla1 : TeslaGun
{
    private const float LeapTime = 0.1f, BoltTime = 0.5f, ShockTime = 1;

    /// <summary>Number of enemies hit by one shot.</summary>
    public int bounces { get; init; } = 2;

    /// <summary>Max distance to the next enemy.</summary>
    public float bounceRadius { get; init; } = 15;

    /// <summary>Effect on an enemy while it is shocked.</summary>
    public required Template hitVFX { get; init; }

    public required AudioEvent shootChargeSFX { get; init; }

    protected override float ChargeTime => 1.4f;

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        if (!shooting)
            StartShot(FXandLightning());
    }

    private IEnumerator<Wait> FXandLightning()
    {
        shooting = true;
        shootVFX.Play();
        PlayChargeSound(shootChargeSFX, loop: false);
        yield return Wait.Seconds(ChargeTime);

        PlayShotEffects(releaseVFX, shootSFX);
        SceneObject from = firePoints[0];
        var alreadyHit = new Enemy[bounces];
        for (int i = 0; i < bounces && from.Exists(); i++)
        {
            if (EnemyManager.Instance?.ClosestEnemy(from.Transform.Position, i == 0 ? CurrentShootRadius : bounceRadius, alreadyHit) is not { } next)
                continue;
            Strike(from, next);
            (from, alreadyHit[i]) = (next.Object, next);
            yield return Wait.Seconds(LeapTime);
        }
        shootVFX.Stop();
        shooting = false;
        timeToAttack = Clock.Now + shootDelay;
    }

    private void Strike(SceneObject from, Enemy enemy)
    {
        float height = firePoints[0].Transform.Position.Y;
        LightningBolt bolt = projectilePrefab!.Instantiate().Get<LightningBolt>()!;
        (bolt.startObject, bolt.endObject, bolt.duration, bolt.boltY) = (from, enemy.Object, BoltTime, height);
        bolt.Generate();
        enemy.TakeDamage(damage, enemy.Position, Vector3.Zero, power: 1, explosion: false);
        ObjectPools.WithInit(hitVFX).WithParent(enemy.Object).WithPosition(enemy.Position.WithY(height)).WithAutoReturn(ShockTime).GetOrCreate();
        enemy.Shock(ShockTime);
    }
}
