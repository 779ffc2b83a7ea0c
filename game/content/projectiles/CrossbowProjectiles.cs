/// <summary>Projectiles of the crossbows.</summary>
public static class CrossbowProjectiles
{
    public static Template Bolt => Shot("bolt", CrossbowShots.AddBolt, () => new Bullet
    {
        MoveSpeed = 160, MaxLifetime = 0.8f, SphereCastRadius = 0.7f, Interactions = Layers.Hostile, impactVfxPrefab = CrossbowShots.Hit, ShieldImpact = Impacts.Shield,
    });

    public static Template GreatBolt => Shot("great-bolt", CrossbowShots.AddGreatBolt, () => new PiercingBullet
    {
        MoveSpeed = 160, MaxLifetime = 0.9f, bulletRadius = 1.5f, Power = 2, Interactions = Layers.Hostile, impactVfxPrefab = CrossbowShots.HotHit, ShieldImpact = Impacts.Shield,
    });

    public static Template SlowingBolt => Shot("slowing-bolt", CrossbowShots.AddSlowingBolt, () => new CrossbowSlowingBullet
    {
        MoveSpeed = 180, slowPercent = -25, slowDuration = 2.5f, Interactions = Layers.Hostile, impactVfxPrefab = CrossbowShots.Hit, ShieldImpact = Impacts.Shield,
    });

    public static Template ExplodingBolt => Shot("exploding-bolt", CrossbowShots.AddBarbedBolt, () => new CrossbowExplodingBullet
    {
        MoveSpeed = 160, explodeDelay = 1.2f, Interactions = Layers.Hostile, impactVfxPrefab = CrossbowShots.Hit, ShieldImpact = Impacts.Shield,
        explosive = true, explosionRadius = 4, explosionVfxPrefab = Blasts.Fire(4),
    });

    public static Template PiercingBolt => Shot("piercing-bolt", CrossbowShots.AddBolt, () => new PiercingBullet
    {
        MoveSpeed = 170, MaxLifetime = 0.8f, bulletRadius = 0.7f, Interactions = Layers.Hostile, impactVfxPrefab = CrossbowShots.Hit, ShieldImpact = Impacts.Shield,
    });

    /// <summary>Part of the turret, which enables it for each use.</summary>
    public static Template Beam => Template.Of("beam/crossbow", o => o.Add(new Piercingbeam
    {
        lines = [Beams.AddBolt(o)], beamRadius = 1.5f, _autoDesroy = false, interactions = Layers.Hostile, hitVFX = CrossbowShots.HotHit,
    }));

    private static Template Shot(string id, Action<SceneObject> look, Func<Bullet> bullet) => Template.Of($"shot/{id}", o =>
    {
        o.AddBulletLook(look);
        o.Add(bullet());
    });
}
