using static ShotKit;

/// <summary>Visuals of projectiles that are too fast for a solid model: bullets and pellets. Their hits use <see cref="Impacts.Flesh"/>.</summary>
public static class BulletShots
{
    private static readonly Brush
        s_dash = new() { Shape = SpriteShape.Dash, Bright = Color.Rgb(0xFFE468), Dark = Color.Rgb(0xFFA810), Intensity = 2.6f },
        s_pellet = new() { Shape = SpriteShape.Spark, Bright = Color.Rgb(0xFFC0A0), Dark = Color.Rgb(0xFF2A20), Intensity = 4.5f };

    /// <summary>Three red flames side by side, with sparks and a little smoke.</summary>
    public static Template ShotgunMuzzle => Moment("effect/muzzle-shotgun", new Flash(Color.Rgb(0xFF4A30), 6, 1.5f, 0.09f),
        [
            .. Muzzles.Flame(0xFF4A30, 1.05f),
            .. Muzzles.Flame(0xFF4A30, 1.05f, -1),
            .. Muzzles.Flame(0xFF4A30, 1.05f, 1),
            Shine(SpriteShape.Spark, 0xFFD0A0, 0xFF3020, 0xFF4020, 4) with
            {
                Burst = 12, Direction = Vector3.UnitZ, Scatter = 0.45f, IsFan = true, Speed = (14, 34), Drag = 3, Gravity = 6,
                Life = (0.15f, 0.3f), Size = 0.13f, EndSize = 0.05f, Stretch = 0.03f,
            },
            Muzzles.Smoke(0xC8A8A8, 0x70505C) with { Burst = 4, Speed = (2, 9) },
        ]);

    /// <summary>Like <see cref="ShotgunMuzzle"/>, but as wide as the cone of the skill.</summary>
    public static Template ShotgunBlast => Moment("effect/muzzle-shotgun-skill", new Flash(Color.Rgb(0xFF4A30), 12, 2, 0.16f),
        [
            .. Muzzles.Flame(0xFF4A30, 2),
            .. Muzzles.Flame(0xFF4A30, 1.6f, -1),
            .. Muzzles.Flame(0xFF4A30, 1.6f, 1),
            Muzzles.Smoke(0xC8A8A8, 0x70505C) with { Burst = 6, Scatter = 0.7f, IsFan = true, Speed = (6, 20) },
        ]);

    public static Template MachineGunMuzzle => Moment("effect/muzzle-machine-gun", new Flash(Color.Rgb(0xFFD050), 4, 0.9f, 0.05f), Muzzles.Flame(0xFFC030, 0.75f));

    /// <summary>Yellow streak without a trail.</summary>
    public static void AddBullet(SceneObject o) => o.AddStreak(-1.9f, 0, 0.27f, s_dash);

    /// <summary>Like a bullet, but twice as large and with light on the ground.</summary>
    public static void AddTracer(SceneObject o)
    {
        o.AddStreak(-3.6f, 0, 0.5f, s_dash with { Bright = Color.Rgb(0xFFF6C0), Intensity = 3.6f });
        o.AddGroundGlow(2.6f, 0xFFB020, 0.25f);
    }

    /// <summary>Red spark.</summary>
    public static void AddPellet(SceneObject o)
    {
        o.AddStreak(-1.5f, 0, 0.2f, s_pellet);
        o.AddGlow(0.6f, 0xFF3020, 1.5f);
    }
}
