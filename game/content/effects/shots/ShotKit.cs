/// <summary>Shared elements of all projectile visuals.</summary>
/// <remarks>
/// Each turret family has its own shape, colour and movement, so that projectiles can be told apart. The object of a
/// projectile flies along its own forward direction.
/// </remarks>
internal static class ShotKit
{
    /// <summary>Adds the solid model of a projectile, which can rotate independently of the flight.</summary>
    public static SceneObject AddSolid(this SceneObject o, Shape shape, float size = 1) => o.AddChild("Solid", solid =>
    {
        solid.Transform.LocalScale = new Vector3(size);
        solid.Add(new MeshModel { Mesh = shape.Mesh });
    });

    /// <summary>Adds the visuals of a bullet. The object of a bullet faces backwards, so the visuals are rotated.</summary>
    public static void AddBulletLook(this SceneObject o, Action<SceneObject> look)
    {
        o.Transform.IsInterpolated = true;
        o.AddChild("Look", look).Transform.LocalRotation = Rotations.FromAngles(0, 180, 0);
    }

    /// <summary>Adds a glow.</summary>
    /// <param name="o">Object of the projectile.</param>
    /// <param name="radius">Radius in units.</param>
    /// <param name="color">Colour as 0xRRGGBB.</param>
    /// <param name="intensity">Brightness. Values above 1 also cause bloom.</param>
    /// <param name="ahead">Distance in front of the projectile's centre. Negative: behind it.</param>
    public static void AddGlow(this SceneObject o, float radius, uint color, float intensity, float ahead = 0) => o.Add(new Mark
    {
        Brush = new Brush { Shape = SpriteShape.Glow, Bright = Color.Rgb(color), Intensity = intensity },
        Size = new Vector2(radius),
        Offset = new Vector3(0, 0, ahead),
    });

    /// <summary>Adds a picture along the direction of flight.</summary>
    /// <param name="o">Object of the projectile.</param>
    /// <param name="from">Start, in front of the projectile's centre. Negative: behind it.</param>
    /// <param name="to">End, like <paramref name="from"/>.</param>
    /// <param name="width">Half of the width.</param>
    /// <param name="brush">Brush to draw with.</param>
    public static void AddStreak(this SceneObject o, float from, float to, float width, Brush brush) => o.Add(new Mark
    {
        Brush = brush,
        Size = new Vector2((to - from) / 2, width),
        Offset = new Vector3(0, 0, (from + to) / 2),
        Facing = MarkFacing.Flight,
    });

    /// <summary>Adds light on the ground below the projectile, unless it flies high.</summary>
    public static void AddGroundGlow(this SceneObject o, float radius, uint color, float intensity) => o.Add(new Mark
    {
        Brush = new Brush { Shape = SpriteShape.Glow, Layer = SpriteLayer.Ground, Bright = Color.Rgb(color), Intensity = intensity },
        Size = new Vector2(radius),
        Facing = MarkFacing.Ground,
        MaxHeight = 12,
    });

    /// <summary>Adds a trail.</summary>
    public static void AddTail(this SceneObject o, params Emitter[] emitters) => o.Add(new Particles { Emitters = emitters, IsLooping = true });

    /// <summary>Creates an effect that plays once.</summary>
    public static Template Moment(string id, Flash? flash, params Emitter[] emitters) =>
        Template.Of(id, o => o.Add(new Particles { Emitters = emitters, Flash = flash, Duration = 0 }));

    /// <summary>Charging effect: sparks and rings that move to one point.</summary>
    public static Emitter[] Gathering(uint bright, uint color) =>
    [
        Shine(SpriteShape.Spark, bright, color, color, 3.5f) with
        {
            Burst = 10, Rate = 55, Ahead = 4.5f, Speed = -13, Life = 0.34f, Size = 0.1f, EndSize = 0.2f, Stretch = 0.05f, EndBright = Color.Rgb(bright), StaysWithObject = true,
        },
        Shine(SpriteShape.Ring, color, bright, color, 1.6f) with
        {
            Burst = 1, Rate = 3.5f, Life = 0.45f, Size = 3.6f, EndSize = 0.4f, FadeIn = 0.3f, EndBright = Color.Rgb(bright, 0.8f), StaysWithObject = true,
        },
    ];

    /// <summary>Puff that changes from its first colour to its last one and fades out.</summary>
    public static Emitter Puff(SpriteShape shape, uint bright, uint last, uint dark, float alpha = 1) => new()
    {
        Shape = shape, Bright = Color.Rgb(bright, alpha), EndBright = Color.Rgb(last, 0), Dark = Color.Rgb(dark), EndIntensity = 0.5f,
    };

    /// <summary>Like <see cref="Puff"/>, but glowing.</summary>
    public static Emitter Shine(SpriteShape shape, uint bright, uint last, uint dark, float intensity) => new()
    {
        Shape = shape, Layer = SpriteLayer.Spark, Additive = 1, Intensity = intensity, EndIntensity = intensity / 2,
        Bright = Color.Rgb(bright), EndBright = Color.Rgb(last, 0), Dark = Color.Rgb(dark),
    };
}
