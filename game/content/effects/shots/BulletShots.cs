using static ShotKit;

/// <summary>Visuals of projectiles that are too fast for a solid model: bullets and pellets. Their hits use <see cref="Impacts.Flesh"/>.</summary>
public static class BulletShots
{
    private static readonly Brush
        s_dash = new() { Shape = SpriteShape.Dash, Bright = Color.Rgb(0xE0F0FF), Dark = Color.Rgb(0x2E86FF), Intensity = 2, Additive = 0 },
        s_pellet = new() { Shape = SpriteShape.Spark, Bright = Color.Rgb(0xD8D8FF), Dark = Color.Rgb(0x5050FF), Intensity = 3, Additive = 0 };

    /// <summary>Three flashes side by side, with sparks and a little smoke.</summary>
    public static Template ShotgunMuzzle => Moment("effect/muzzle-shotgun", new Flash(Color.Rgb(0x5060FF), 6, 1.5f, 0.09f),
        [
            .. Muzzles.Flame(0x5060FF, 1.05f),
            .. Muzzles.Flame(0x5060FF, 1.05f, -1),
            .. Muzzles.Flame(0x5060FF, 1.05f, 1),
            Shine(SpriteShape.Spark, 0xD8E0FF, 0x5060FF, 0x5060FF, 4) with
            {
                Burst = 12, Direction = Vector3.UnitZ, Scatter = 0.45f, IsFan = true, Speed = (14, 34), Drag = 3, Gravity = 6,
                Life = (0.15f, 0.3f), Size = 0.13f, EndSize = 0.05f, Stretch = 0.03f,
            },
            Muzzles.Smoke(0xB8B4C8, 0x605C78) with { Burst = 4, Speed = (2, 9) },
        ]);

    /// <summary>Like <see cref="ShotgunMuzzle"/>, but as wide as the cone of the skill.</summary>
    public static Template ShotgunBlast => Moment("effect/muzzle-shotgun-skill", new Flash(Color.Rgb(0x5060FF), 12, 2, 0.16f),
        [
            .. Muzzles.Flame(0x5060FF, 2),
            .. Muzzles.Flame(0x5060FF, 1.6f, -1),
            .. Muzzles.Flame(0x5060FF, 1.6f, 1),
            Muzzles.Smoke(0xB8B4C8, 0x605C78) with { Burst = 6, Scatter = 0.7f, IsFan = true, Speed = (6, 20) },
        ]);

    public static Template MachineGunMuzzle => Moment("effect/muzzle-machine-gun", new Flash(Color.Rgb(0x70B0FF), 4, 0.9f, 0.05f), Muzzles.Flame(0x4090FF, 0.75f));

    /// <summary>Blue streak without a trail.</summary>
    public static void AddBullet(SceneObject o) => o.AddStreak(-1.9f, 0, 0.27f, s_dash);

    /// <summary>Like a bullet, but twice as large and with light on the ground.</summary>
    public static void AddTracer(SceneObject o)
    {
        o.AddStreak(-3.6f, 0, 0.5f, s_dash with { Bright = Color.Rgb(0xF4FAFF), Intensity = 3 });
        o.AddGroundGlow(2.6f, 0x4090FF, 0.25f);
    }

    /// <summary>Violet-blue spark.</summary>
    public static void AddPellet(SceneObject o)
    {
        o.AddStreak(-1.5f, 0, 0.2f, s_pellet);
        o.AddGlow(0.6f, 0x5050FF, 1.5f);
    }
}
