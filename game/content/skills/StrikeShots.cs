using static ShotKit;

/// <summary>Projectiles that skills drop on a point.</summary>
public static class StrikeShots
{
    /// <summary>Radii of the explosions.</summary>
    public const float RocketBlast = 12, IceBlast = 14, MeteorBlast = 16, StormBlast = 10;

    /// <summary>Radius of the area in which the rockets of a storm fall.</summary>
    public const float StormRadius = 15;

    private const float ShotSpeed = 140, ShotLifetime = 3, ShotSize = 2.4f;

    public static Template Rocket => Template.Of("skill/rocket", o =>
    {
        o.AddBulletLook(AddRocket);
        Add(o, RocketBlast, StrikeBlasts.Fire(RocketBlast), hitSound: null, StrikeTrails.Smoke);
        o.Add(new TutorialTarget("Tutorial-Rocket-Skill-Projectile"));
    });

    public static Template IceMissile => Template.Of("skill/ice-shot", o =>
    {
        o.AddBulletLook(look =>
        {
            look.AddSolid(StrikeModels.IceMissile, ShotSize);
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
            Gfx = o.AddChild("Gfx", AddMeteor),
            flySound = TurretLoops.FlameSkill,
            moveSpeed = 150,
            startDelay = 0.4f,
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
            MarkerPrefab = StrikeMarks.Fire(StormRadius),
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

    /// <summary>Adds the projectile. It passes through enemies, so that it explodes at the point where the player has aimed, unless a shield is in its way.</summary>
    private static void Add(SceneObject o, float blast, Template explosion, AudioEvent? hitSound, Template trail)
    {
        Bullet bullet = o.Add(new Bullet
        {
            MoveSpeed = ShotSpeed,
            MaxLifetime = ShotLifetime,
            Interactions = LayerMask.Of(Layers.Shield, Layers.Ground),
            CheckCollisionParallelGround = false,
            explosive = true,
            explosionRadius = blast,
            Power = (2, 2),
            impactVfxPrefab = explosion,
            hitSound = hitSound,
        });
        o.Add(new ProjectileParticles { Projectile = bullet, Particles = trail, ParticlesPosition = o.AddChild("Tail", tail => tail.Transform.LocalPosition = new Vector3(0, 0, 1.6f * ShotSize)) });
    }

    private static void AddRocket(SceneObject look)
    {
        look.AddSolid(Shots.FlyingRocket, ShotSize);
        look.AddStreak(-4.6f * ShotSize, -1.2f * ShotSize, 0.8f * ShotSize, RocketShots.Flame);
        look.AddGlow(1.8f * ShotSize, 0xFF8A30, 1.5f, -2.2f * ShotSize);
        look.AddGroundGlow(2.5f * ShotSize, 0xFF8A30, 0.5f);
    }

    private static void AddMeteor(SceneObject gfx)
    {
        gfx.AddSolid(StrikeModels.Meteor, 3.4f).Add(new Wobble { Spin = 5 });
        gfx.AddGlow(6.5f, 0xFF6A14, 0.5f);
        gfx.AddGroundGlow(12, 0xFF5A10, 0.7f);
        gfx.AddTail(
            Puff(SpriteShape.SmokeA, 0x6C4A48, 0x54444E, 0x1E141A, 0.85f) with { RatePerUnit = 0.8f, Offset = new(0, 0, -7), Radius = 1.2f, Speed = 2, Life = (0.7f, 1.3f), Size = 2, EndSize = (3.4f, 5), FadeIn = 0.2f },
            Puff(SpriteShape.Fire, 0xFFA030, 0xB02808, 0xC03008) with
            {
                RatePerUnit = 2.2f, Offset = new(0, 0, -5.2f), Radius = 1.3f, Speed = 2, Life = (0.2f, 0.4f), Size = (2, 2.8f), EndSize = 1.8f, Layer = SpriteLayer.Fire, Additive = 0.2f, Intensity = 2.6f, EndIntensity = 1,
            },
            Shine(SpriteShape.Spark, 0xFFD070, 0xFF5010, 0xFF6A18, 4) with { Rate = 90, Radius = 2, Speed = (4, 12), Gravity = 10, Life = (0.4f, 0.9f), Size = 0.22f, EndSize = 0.06f, Stretch = 0.03f });
    }
}
