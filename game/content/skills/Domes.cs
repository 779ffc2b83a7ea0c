using static ShotKit;

/// <summary>Energy domes. Only a frame and a ring on the ground, because enemies inside must be as visible as outside.</summary>
public static class Domes
{
    private const int Rows = 6, Sides = 16;
    private const uint Bright = 0xD8FAFF, Light = 0x48C8FF, Deep = 0x1E78E0;

    private static readonly Color s_bar = Color.Rgb(0x5AE8FF);

    private static readonly Brush
        s_ripple = new() { Shape = SpriteShape.Ring, Bright = Color.Rgb(Bright), Dark = Color.Rgb(Light), Intensity = 3 },
        s_foot = new() { Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground, Bright = Color.Rgb(Light, 0.6f), Dark = Color.Rgb(Deep), Intensity = 1.3f };

    private static readonly Dictionary<float, Shape> s_frames = [];

    /// <summary>Spark at a blocked projectile.</summary>
    public static Template Hit => Moment("effect/dome-hit", new Flash(Color.Rgb(Light), 8, 1.6f, 0.2f),
        Shine(SpriteShape.Flash, Bright, Light, Light, 4) with { Burst = 1, Offset = new(0, 0.3f, 0), Life = 0.14f, Size = 2.2f, EndSize = 3.4f },
        Shine(SpriteShape.Glow, Light, Deep, Light, 1.6f) with { Burst = 1, Life = 0.4f, Size = 3, EndSize = 5 },
        Shine(SpriteShape.Spark, Bright, Light, Light, 4) with
        {
            Burst = 22, Direction = Vector3.UnitY, Scatter = 0.9f, Speed = (10, 26), Drag = 2.5f, Gravity = 20, Life = (0.2f, 0.5f), Size = (0.1f, 0.2f), EndSize = 0.04f, Stretch = 0.035f,
        });

    /// <summary>Adds a dome with a health bar. It is inactive at first.</summary>
    /// <param name="o">Owner of the dome, which stands at the owner's feet.</param>
    /// <param name="radius">Radius of the dome.</param>
    /// <param name="clips">Animations for its activation and deactivation.</param>
    /// <param name="bar">Object that the bar follows.</param>
    public static EnergyShield AddDome(this SceneObject o, float radius, StateMachine clips, SceneObject bar)
    {
        SceneObject dome = o.AddChild("Dome");
        dome.Layer = Layers.CommandCenter;
        dome.Add(new SphereCollider { Radius = radius });
        var health = dome.Add(new Damageable_Health());
        dome.Add(new HealthPresenterWithHealthBar { Health = health, HealthBarPoint = bar, Color = s_bar });
        SceneObject fx = dome.AddChild("Fx", child => AddLook(child, radius));
        Particles shards = Shatter(radius).Instantiate(dome).Get<Particles>()!;
        EnergyShield shield = dome.Add(new EnergyShield_Absorber
        {
            Damageable = health,
            Fx = fx,
            Duration = new(5, isEnabled: false),
            AnimatorEvents = dome.Animate(clips, fx),
            ActivateAnimation = LandingClips.Rise,
            DeactivateAnimation = LandingClips.Fall,
            HitParticle = Hit,
            HitEffect = dome.Add(new EnergyShieldHitEffect { Ring = s_ripple, Radius = 1.6f, Damper = 0.93f }),
            HitSfx = BattleSounds.HitShield,
            ActivationSfx = LandingSounds.DomeUp,
            WorkLoopedSfx = LandingSounds.DomeLoop,
            DeactivationSfx = LandingSounds.DomeDown,
        });
        shield.Deactivated += _ => shards.Play();
        return shield;
    }

    /// <summary>Adds a coarse frame that makes the dome visible in icons.</summary>
    public static void AddFrame(this SceneObject o, float radius) => o.Add(new MeshModel { Mesh = MakeFrame(radius, sides: 8, rows: 3, thick: radius * 0.03f).Mesh });

    private static void AddLook(SceneObject o, float radius)
    {
        if (!s_frames.TryGetValue(radius, out Shape? frame))
            s_frames[radius] = frame = MakeFrame(radius, Sides, Rows, 0.05f + (radius * 0.004f));
        o.Add(new MeshModel { Mesh = frame.Mesh, Appearance = Appearance.Plain with { Opacity = 0.13f } });
        o.Add(new Mark { Brush = s_foot, Size = new Vector2(radius * 1.06f), Facing = MarkFacing.Ground });
    }

    private static Shape MakeFrame(float radius, int sides, int rows, float thick) => new(Paint.Hex(Light, 0, 0.7f), 40, b => b.Around(sides, () =>
    {
        (float across, float ahead) = MathF.SinCos(MathF.Tau / sides);
        for (int i = 0; i < rows; i++)
        {
            (float y, float z) = MathF.SinCos(i * MathF.PI / 2 / rows);
            (float nextY, float nextZ) = MathF.SinCos((i + 1) * MathF.PI / 2 / rows);
            b.Rod(new Vector3(0, y, z) * radius, new Vector3(0, nextY, nextZ) * radius, thick, thick, 3);
            b.Rod(new Vector3(0, y, z) * radius, new Vector3(z * across, y, z * ahead) * radius, thick, thick, 3);
        }
    }, 180f / sides));

    /// <summary>Facets that fall when the dome breaks.</summary>
    private static Template Shatter(float radius) => Template.Of($"effect/dome-shatter-{radius}", o => o.Add(new Particles
    {
        Emitters =
        [
            Shine(SpriteShape.Facet, Bright, Light, Deep, 1.8f) with
            {
                Burst = (int)(radius * 5), StaysAbove = true, Ahead = radius, Speed = (-3, 5), Drag = 1, Gravity = 16, Life = (0.4f, 0.9f), Size = (0.5f, 1.1f), EndSize = 0.3f, Spin = (-6, 6),
            },
            Shine(SpriteShape.Ring, Light, Deep, Light, 1.5f) with { Burst = 1, Layer = SpriteLayer.Ground, IsFlat = true, Life = 0.45f, Size = radius, EndSize = radius * 1.25f },
        ],
        Flash = new Flash(Color.Rgb(Light), radius * 1.4f, 1.2f, 0.35f),
        Duration = 0.1f,
        PlaysWhenShown = false,
    }));
}
