using static ShotKit;

/// <summary>What the skills let fall from the sky on one spot.</summary>
public static class StrikeShots
{
    /// <summary>Radii of the explosions.</summary>
    public const float RocketBlast = 12, IceBlast = 14, MeteorBlast = 16, StormBlast = 7;

    private const float ShotSpeed = 140, ShotLifetime = 3;

    public static Template Rocket => Template.Of("skill/rocket", o =>
    {
        o.AddBulletLook(look => AddRocket(look, 2.4f));
        Add(o, RocketBlast, StrikeBlasts.Fire(RocketBlast), hitSound: null, StrikeTrails.Smoke);
    });

    public static Template IceMissile => Template.Of("skill/ice-shot", o =>
    {
        o.AddBulletLook(look =>
        {
            look.AddSolid(StrikeModels.IceMissile, 2.4f);
            look.AddGlow(5, 0x8ADCFF, 1);
            look.AddGroundGlow(7, 0x70D0FF, 0.5f);
        });
        Add(o, IceBlast, IceShots.Blast(IceBlast), BlastSounds.Frost, StrikeTrails.Frost);
        o.Add(new ProjEx_FrozenExplosion { ColdDamage = 25, Duration = 5 });
    });

    public static Template Meteor => Template.Of("skill/meteor-lump", o =>
    {
        o.Transform.IsInterpolated = true;
        o.Add(new Meteor
        {
            ExplosionPrefab = StrikeBlasts.Fire(MeteorBlast),
            MarkerPrefab = StrikeMarks.Fire(MeteorBlast),
            Gfx = o.AddChild("Gfx", gfx =>
            {
                gfx.Transform.LocalScale = new Vector3(2.6f);
                MagmaShots.AddLump(gfx);
            }),
            flySound = TurretLoops.FlameSkill,
            moveSpeed = 110,
            startDelay = 0.6f,
            radius = MeteorBlast,
            power = 4,
        });
    });

    public static Template StormRocket => Template.Of("skill/storm-rocket", o =>
    {
        o.Transform.IsInterpolated = true;
        o.Add(new Meteor
        {
            ExplosionPrefab = StrikeBlasts.Fire(StormBlast),
            MarkerPrefab = StrikeMarks.Fire(15),
            Gfx = o.AddChild("Gfx", gfx =>
            {
                gfx.Transform.LocalScale = new Vector3(1.6f);
                RocketShots.AddRocket(gfx);
            }),
            flySound = TurretLoops.Rocket,
            moveSpeed = 130,
            startDelay = 0.3f,
            radius = StormBlast,
            power = 2,
        });
    });

    /// <summary>The shot itself. It is tested where it really flies: taken down to the enemies' height, it would burst on the first one that it passes over.</summary>
    private static void Add(SceneObject o, float blast, Template explosion, AudioEvent? hitSound, Template trail)
    {
        Bullet bullet = o.Add(new Bullet
        {
            MoveSpeed = ShotSpeed,
            MaxLifetime = ShotLifetime,
            Interactions = LayerMask.Of(Layers.Enemy, Layers.Shield, Layers.Ground),
            CheckCollisionParallelGround = false,
            explosive = true,
            explosionRadius = blast,
            Power = (2, 2),
            impactVfxPrefab = explosion,
            hitSound = hitSound,
        });
        o.Add(new ProjectileParticles { Projectile = bullet, Particles = trail, ParticlesPosition = o });
    }

    private static void AddRocket(SceneObject look, float size)
    {
        look.AddSolid(Shots.FlyingRocket, size);
        look.AddStreak(-4.6f * size, -1.2f * size, 0.8f * size, RocketShots.Flame);
        look.AddGlow(2 * size, 0xFF8A30, 1.8f, -1.8f * size);
        look.AddGroundGlow(2.5f * size, 0xFF8A30, 0.5f);
    }
}
