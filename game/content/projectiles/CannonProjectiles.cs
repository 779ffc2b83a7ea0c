/// <summary>Projectiles of the cannons.</summary>
public static class CannonProjectiles
{
    public static Template Shell1 => Shell("shell-1", blast: 5);
    public static Template Shell2 => Shell("shell-2", blast: 6);
    public static Template Shell3 => Shell("shell-3", blast: 8);

    public static Template Ball1 => Ball("cannonball-1", hits: 3, blast: 4, last: 10);
    public static Template Ball2 => Ball("cannonball-2", hits: 5, blast: 4, last: 10);
    public static Template Ball3 => Ball("cannonball-3", hits: 5, blast: 5, last: 12);

    private static Template Shell(string name, float blast) => Template.Of($"shot/{name}", o =>
    {
        o.AddBulletLook(CannonShots.AddShell);
        o.Add(new Bullet
        {
            Interactions = Layers.Hostile, MoveSpeed = 90, MaxLifetime = 1.2f, SphereCastRadius = 0.8f,
            explosive = true, explosionRadius = blast, impactVfxPrefab = Blasts.Fire(blast),
        });
    });

    private static Template Ball(string name, int hits, float blast, float last) => Template.Of($"shot/{name}", o =>
    {
        o.Transform.IsInterpolated = true;
        CannonShots.AddHotBall(o);
        o.Add(new CannonSkillProjectile
        {
            mask = Layers.Hostile, moveSpeed = 80, hits = hits,
            pierceExplosionRadius = blast, pierceExplosionPrefab = Blasts.Fire(blast),
            explosionRadius = last, explosionPrefab = Blasts.Fire(last),
        });
    });
}
