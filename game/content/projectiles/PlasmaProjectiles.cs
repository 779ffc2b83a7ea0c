/// <summary>Projectiles and beams of the plasma guns.</summary>
public static class PlasmaProjectiles
{
    public static Template Bolt => MakeBolt("plasma-bolt", speed: 120);

    public static Template FastBolt => MakeBolt("fast-plasma-bolt", speed: 130);

    public static Template Ram => Template.Of("beam/ram", o => o.Add(new SingleHitBeam { lines = [Beams.AddRam(o)], interactions = Layers.Hostile, hitVFX = PlasmaShots.GreatHit }));

    public static Template Lance => Template.Of("beam/lance", o => o.Add(new Piercingbeam { lines = [Beams.AddLance(o)], ReachBehindStart = 4, interactions = Layers.Hostile, hitVFX = PlasmaShots.Hit }));

    public static Template Thread => Template.Of("beam/thread", o => o.Add(new SingleTargetBeam { lines = [Beams.AddThread(o)], hitVFX = PlasmaShots.Hit }));

    public static Template LastingBeam => Template.Of("beam/lasting", o => o.Add(new PiercingDurationbeam { lines = [Beams.AddWinding(o)], interactions = Layers.Hostile, hitVFX = PlasmaShots.Spot }));

    private static Template MakeBolt(string id, float speed) => Template.Of($"shot/{id}", o =>
    {
        o.AddBulletLook(PlasmaShots.AddBolt);
        o.Add(new Bullet { MoveSpeed = speed, MaxLifetime = 0.9f, SphereCastRadius = 0.9f, Interactions = Layers.Hostile, impactVfxPrefab = PlasmaShots.Hit });
    });
}
