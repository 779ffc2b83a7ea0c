/// <summary>Projectiles of the ice cannons. A normal enemy freezes at a cold damage of 6.</summary>
/// <remarks>Splinters and walls of skills end at the edge of their cones.</remarks>
public static class IceProjectiles
{
    private const float BombRadius = 10;

    public static Template Shard => Straight("ice-1", size: 1.25f, speed: 100, life: 1, cold: 2, freeze: 2);

    public static Template Splinter => Straight("ice-2", size: 0.55f, speed: 90, life: 1.1f, cold: 0.7f, freeze: 1.5f);

    public static Template ColdSplinter => Straight("ice-2-skill", size: 0.65f, speed: 90, life: 0.64f, cold: 1, freeze: 1.5f);

    public static Template Wave => Running("ice-3", new Vector3(5, 4, 1.5f), firstSize: 0.5f, height: 3.4f, speed: 60, life: 1.5f, cold: 3, freeze: 2);

    public static Template Wall => Running("ice-3-skill", new Vector3(20, 5, 2), firstSize: 0.15f, height: 7.5f, speed: 50, life: 1.15f, cold: 10, freeze: 4);

    public static Template Bomb => Template.Of("shot/ice-1-skill", o =>
    {
        o.Transform.IsInterpolated = true;
        var mover = o.Add(new ProjEx_ParabolaMover { parabolaAngle = 45, Gfx = o.AddChild("Gfx", IceShots.AddBomb) });
        Bullet bullet = o.Add(new Bullet
        {
            Mover = mover, CollisionChecker = mover, MoveSpeed = 100, Interactions = LayerMask.Of(Layers.Enemy, Layers.Shield, Layers.Ground),
            explosive = true, explosionRadius = BombRadius, impactVfxPrefab = IceShots.Blast(BombRadius), hitSound = BlastSounds.Frost,
        });
        o.Add(new ProjEx_FrozenExplosion { ColdDamage = 10, Duration = 4 });
        o.Add(new ProjectileParticles { Projectile = bullet, Particles = IceShots.BombTrail, ParticlesPosition = o });
    });

    private static Template Straight(string name, float size, float speed, float life, float cold, float freeze) => Template.Of($"shot/{name}", o =>
    {
        o.Transform.LocalScale = new Vector3(size);
        o.AddBulletLook(IceShots.AddSplinter);
        o.Add(new Bullet { Interactions = Layers.Hostile, MoveSpeed = speed, MaxLifetime = life, SphereCastRadius = 0.7f * size, impactVfxPrefab = IceShots.SplinterHit });
        o.Add(new ProjEx_FrozenHit { ColdDamage = cold, Duration = freeze });
    });

    /// <summary>Wave of ice that passes through all enemies, and grows from a fraction of the box to its full size.</summary>
    private static Template Running(string name, Vector3 box, float firstSize, float height, float speed, float life, float cold, float freeze) => Template.Of($"shot/{name}", o =>
    {
        o.AddBulletLook(look => IceShots.AddWave(look, new Vector2(box.X, height), speed, life));
        Bullet bullet = o.Add(new Bullet
        {
            CollisionChecker = o.Add(new ProjEx_BoxCastCollisionDetector { BoxSize = box }), ReleaseOnHit = false, SnapToHitPoint = false,
            Interactions = Layers.Hostile, MoveSpeed = speed, MaxLifetime = life, impactVfxPrefab = IceShots.SplinterHit,
        });
        o.Add(new ProjEx_SizeOverLifetime { SizeOverLifetime = age => float.Lerp(firstSize, 1, age) });
        o.Add(new ProjEx_FrozenHit { ColdDamage = cold, Duration = freeze });
        o.Add(new ProjectileParticles { Projectile = bullet, Particles = IceShots.WaveTrail(box.X), ParticlesPosition = o });
    });
}
