/// <summary>What the looks of all shots are made of.</summary>
/// <remarks>
/// Each family has its own shape, colour and motion: ball, dash, fan, thread, cone, high arc, glitter, zigzag, smoke curve,
/// wobble, glow, straight light. A shot's object flies along its own forward direction.
/// </remarks>
internal static class ShotKit
{
    /// <summary>The body of the shot, which may tumble or wobble while the object flies straight on.</summary>
    public static SceneObject AddSolid(this SceneObject o, Shape shape, float size = 1) => o.AddChild("Solid", solid =>
    {
        solid.Transform.LocalScale = new Vector3(size);
        solid.Add(new MeshModel { Mesh = shape.Mesh });
    });

    /// <summary>Gives a bullet its look. A bullet faces back to where it comes from, and the look has to face ahead.</summary>
    public static void AddBulletLook(this SceneObject o, Action<SceneObject> look)
    {
        o.Transform.IsInterpolated = true;
        o.AddChild("Look", look).Transform.LocalRotation = Rotations.FromAngles(0, 180, 0);
    }

    /// <summary>Light around it.</summary>
    /// <param name="o">The shot.</param>
    /// <param name="radius">How far it reaches.</param>
    /// <param name="color">Its colour.</param>
    /// <param name="intensity">Above 1 it begins to glow.</param>
    /// <param name="ahead">Of the shot's middle; below 0 it burns at the tail.</param>
    public static void AddGlow(this SceneObject o, float radius, uint color, float intensity, float ahead = 0) => o.Add(new Mark
    {
        Brush = new Brush { Shape = SpriteShape.Glow, Bright = Color.Rgb(color), Intensity = intensity },
        Size = new Vector2(radius),
        Offset = new Vector3(0, 0, ahead),
    });

    /// <summary>A picture along the flight.</summary>
    /// <param name="o">The shot.</param>
    /// <param name="from">Where it begins, in front of the shot's middle. Below 0: behind.</param>
    /// <param name="to">Where it ends.</param>
    /// <param name="width">Half of what it measures across.</param>
    /// <param name="brush">What it is painted with.</param>
    public static void AddStreak(this SceneObject o, float from, float to, float width, Brush brush) => o.Add(new Mark
    {
        Brush = brush,
        Size = new Vector2((to - from) / 2, width),
        Offset = new Vector3(0, 0, (from + to) / 2),
        Facing = MarkFacing.Flight,
    });

    /// <summary>Light on the ground below it.</summary>
    public static void AddGroundGlow(this SceneObject o, float radius, uint color, float intensity) => o.Add(new Mark
    {
        Brush = new Brush { Shape = SpriteShape.Glow, Layer = SpriteLayer.Ground, Bright = Color.Rgb(color), Intensity = intensity },
        Size = new Vector2(radius),
        Facing = MarkFacing.Ground,
    });

    /// <summary>What it leaves behind.</summary>
    public static void AddTail(this SceneObject o, params Emitter[] emitters) => o.Add(new Particles { Emitters = emitters, IsLooping = true });

    /// <summary>Something that happens once and is over.</summary>
    public static Template Moment(string id, Flash? flash, params Emitter[] emitters) =>
        Template.Of(id, o => o.Add(new Particles { Emitters = emitters, Flash = flash, Duration = 0 }));

    /// <summary>A weapon charges: sparks and rings are drawn into one point.</summary>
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

    /// <summary>It goes from its first colour to its last, and fades out.</summary>
    public static Emitter Puff(SpriteShape shape, uint bright, uint last, uint dark, float alpha = 1) => new()
    {
        Shape = shape, Bright = Color.Rgb(bright, alpha), EndBright = Color.Rgb(last, 0), Dark = Color.Rgb(dark), EndIntensity = 0.5f,
    };

    /// <summary>The same, made of light.</summary>
    public static Emitter Shine(SpriteShape shape, uint bright, uint last, uint dark, float intensity) => new()
    {
        Shape = shape, Layer = SpriteLayer.Spark, Additive = 1, Intensity = intensity, EndIntensity = intensity / 2,
        Bright = Color.Rgb(bright), EndBright = Color.Rgb(last, 0), Dark = Color.Rgb(dark),
    };
}
