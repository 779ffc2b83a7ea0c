using static ShotKit;

/// <summary>Violet lightning and ball lightning.</summary>
public static class TeslaShots
{
    public static readonly Color Violet = Color.Rgb(0xA080FF);

    public static Template Muzzle => Moment("effect/muzzle-tesla", new Flash(Violet, 9, 1.6f, 0.12f),
        Shine(SpriteShape.Flash, 0xFFFFFF, 0xC0A8FF, 0x8060FF, 4) with { Burst = 1, Life = 0.1f, Size = 2.3f, EndSize = 1.3f });

    /// <summary>Hit of lightning on an enemy: a flash, then sparks over the body.</summary>
    public static Template Hit => Template.Of("effect/shock-hit", o =>
    {
        o.Add(new Particles
        {
            Emitters =
            [
                Shine(SpriteShape.Flash, 0xFFFFFF, 0xC0A8FF, 0x8060FF, 4) with { Burst = 1, Life = 0.16f, Size = 3, EndSize = 1.4f },
                Sparks with { Burst = 14, Speed = (10, 24), Gravity = 26 },
            ],
            Flash = new Flash(Violet, 9, 2, 0.3f),
            Duration = 0,
        });
        o.AddChild("Crawl", crawl =>
        {
            crawl.Transform.LocalPosition = new Vector3(0, -1.2f, 0);
            crawl.Add(new Crackle { Color = Violet, Count = 3, Reach = 3, Width = 0.18f });
        });
    });

    private static Emitter Sparks => Shine(SpriteShape.Spark, 0xFFFFFF, 0xA080FF, 0x9070FF, 4) with
    {
        Drag = 3, Gravity = 4, Life = (0.15f, 0.4f), Size = 0.16f, EndSize = 0.06f, Stretch = 0.05f,
    };

    /// <summary>Sparks that gather at the top of a coil. Plays until it is stopped.</summary>
    /// <param name="reach">Start distance of the sparks.</param>
    public static Template Gathering(float reach) => Template.Of($"effect/gathering-sparks-{reach}", o => o.AddTail(Shine(SpriteShape.Spark, 0xC8B0FF, 0xFFFFFF, 0x8A60FF, 3) with
    {
        Rate = 11 * reach, Ahead = reach, Speed = -reach / 0.35f, Life = 0.35f, Size = 0.12f, EndSize = 0.22f, Stretch = 0.06f, FadeIn = 0.3f, StaysWithObject = true,
        EndBright = Color.White, EndIntensity = 4,
    }));

    /// <summary>Lightning along the ground, up to the radius of the shock.</summary>
    public static Template Blast(float radius) => Template.Of($"effect/shock-blast-{radius}", o =>
    {
        float heart = MathF.Sqrt(radius);
        o.Add(new Particles
        {
            Emitters =
            [
                Shine(SpriteShape.Ring, 0xC8B0FF, 0x9070FF, 0x7050FF, 1) with { Burst = 1, Layer = SpriteLayer.Ground, IsFlat = true, Life = 0.45f, Size = heart, EndSize = radius * 1.15f },
                Shine(SpriteShape.Flash, 0xFFFFFF, 0xB098FF, 0x8060FF, 4) with { Burst = 1, Offset = new(0, 1.5f, 0), Life = 0.18f, Size = 1.5f * heart, EndSize = 0.8f * heart },
                Sparks with { Burst = (int)(11 * heart), Offset = new(0, 1, 0), StaysAbove = true, Speed = (7 * heart, 15 * heart) },
            ],
            Flash = new Flash(Color.Rgb(0x9070FF), radius * 1.2f, 1.7f, 0.4f),
            Stain = new Stain(1.3f * heart, Color.Rgb(0x322C4A, 0.7f), Color.Rgb(0x100C1C), SpriteShape.Scorch),
            Duration = 0,
        });
        o.Add(new Discharge { Color = Violet, Reach = radius, Count = 4 + (int)(radius / 3), Width = 0.11f * heart, Life = 0.12f * heart });
    });

    /// <param name="o">Object of the projectile.</param>
    /// <param name="size">1: ball of a normal shot.</param>
    public static void AddBall(SceneObject o, float size)
    {
        o.AddGlow(4.2f * size, 0x7A50FF, 1.4f);
        o.AddGlow(1.6f * size, 0xEEE4FF, 5);
        o.AddGroundGlow(5 * size, 0x7A50FF, 0.5f);
        o.Add(new Crackle { Color = Violet, Count = 5 * size, Reach = 2.8f * size, Width = 0.2f * size });
        o.AddTail(Sparks with { RatePerUnit = 1.2f * size, Radius = size, Speed = (2, 7), Gravity = 14, Life = (0.2f, 0.45f) });
    }

    /// <summary>Adds the line of a lightning strike with small branches.</summary>
    public static Line AddBolt(SceneObject o)
    {
        Line line = o.Add(new Line
        {
            Brush = new Brush { Bright = Color.Rgb(0xF4F0FF), Dark = Violet, Intensity = 4.5f },
            Halo = new Brush { Bright = Color.Rgb(0x8A60FF, 0.45f) },
            Width = 0.7f,
        });
        o.Add(new LightningBranches { Color = Violet, Trunk = line });
        return line;
    }
}
