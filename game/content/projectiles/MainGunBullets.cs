/// <summary>Projectiles of the main guns. The player can choose between the bullets; lasers have their own. All are white and blue, unlike fire, enemies and their shots.</summary>
public static class MainGunBullets
{
    private const float Lifetime = 1.6f;

    public static IReadOnlyList<(string Name, Template Bullet)> Choices =>
        [("Needle", Needle), ("Bolt", Bolt), ("Spark", Spark), ("Slug", Slug), ("Tracer", Tracer), ("Comet", Comet)];

    public static TestProjectileData Data => new() { projectiles = [.. Choices.Select(choice => choice.Bullet)] };

    /// <summary>Thin pale bullet with a trail of sparks.</summary>
    public static Template Needle => Bullet("needle", 0xC8E4FF, 3.4f, 0.24f, Trails.Sparks);

    public static Template Bolt => Bullet("bolt", 0x3060FF, 3.6f, 0.36f, Trails.Deep);

    public static Template Spark => Bullet("spark", 0x80D8FF, 2.6f, 0.3f, Trails.Pale);

    /// <summary>Short thick bullet with a trail of smoke.</summary>
    public static Template Slug => Bullet("slug", 0x90A8FF, 1.8f, 0.5f, Trails.Smoke);

    public static Template Tracer => Bullet("tracer", 0x2E86FF, 4.6f, 0.36f, Trails.Blue);

    /// <summary>Large white bullet with a wide blue trail.</summary>
    public static Template Comet => Bullet("comet", 0xD0E8FF, 2.4f, 0.62f, Trails.Tail);

    public static Template Laser => Template.Of("bullet/laser", o =>
    {
        Shine(o, 0x40D8FF, 7, 0.5f);
        Draw(o, Trails.Cyan, o.Add(new MainGunProjectile
        {
            // The projectile is so wide that it would hit the ground before its target.
            Interactions = Layers.Hostile,
            MaxLifetime = Lifetime,
            impactVfxPrefab = Impacts.Laser,
            ShieldImpact = Impacts.Shield,
        }));
    });

    private static Template Bullet(string name, uint color, float length, float width, Template trail) => Template.Of($"bullet/{name}", o =>
    {
        Shine(o, color, length, width);
        Draw(o, trail, o.Add(new Bullet
        {
            Interactions = LayerMask.Of(Layers.Enemy, Layers.Shield, Layers.Ground),
            SphereCastRadius = 0.25f,
            MaxLifetime = Lifetime,
            impactVfxPrefab = Impacts.Flesh,
            ShieldImpact = Impacts.Shield,
            groundImpact = Impacts.Ground,
        }));
    });

    /// <summary>Adds a bright core with a wide glow.</summary>
    private static void Shine(SceneObject o, uint color, float length, float width) => o.AddBulletLook(look =>
    {
        look.AddStreak(-length * 0.7f, length * 0.7f, width * 4.5f, new Brush { Shape = SpriteShape.Spark, Bright = Color.Rgb(color, 0.45f), Intensity = 1.6f });
        look.AddStreak(-length / 2, length / 2, width * 1.5f, new Brush { Shape = SpriteShape.Spark, Dark = Color.Rgb(color), Intensity = 3, Additive = 0 });        // opaque, because light alone is invisible on snow
    });

    private static void Draw(SceneObject o, Template trail, Projectile projectile) =>
        o.Add(new ProjectileParticles { Projectile = projectile, Particles = trail, ParticlesPosition = o });
}
