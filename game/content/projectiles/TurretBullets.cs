/// <summary>Projectiles of machine guns and shotguns.</summary>
public static class TurretBullets
{
    /// <summary>Normal bullet. Its lifetime is long enough for the skill, which reaches across the field.</summary>
    public static Template Dash => Bullet("bullet", BulletShots.AddBullet, speed: 110, life: 1.3f, radius: 0.6f);

    /// <summary>Large bullet with a bright trail.</summary>
    public static Template Tracer => Bullet("hot-bullet", BulletShots.AddTracer, speed: 110, life: 1.3f, radius: 0.6f, Trails.Wide);

    public static Template Pellet => Bullet("pellet", BulletShots.AddPellet, speed: 100, life: 0.6f, radius: 0.5f);

    private static Template Bullet(string name, Action<SceneObject> look, float speed, float life, float radius, Template? trail = null) => Template.Of($"shot/{name}", o =>
    {
        o.AddBulletLook(look);
        Bullet bullet = o.Add(new Bullet { Interactions = Layers.Hostile, MoveSpeed = speed, MaxLifetime = life, SphereCastRadius = radius, impactVfxPrefab = Impacts.Flesh });
        if (trail is not null)
            o.Add(new ProjectileParticles { Projectile = bullet, Particles = trail, ParticlesPosition = o, ReleaseDelay = 0.2f });
    });
}
