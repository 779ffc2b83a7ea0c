using static ShotKit;

/// <summary>Violet lightning from enemy to enemy, and crackling balls.</summary>
public static class TeslaShots
{
    public static readonly Color Violet = Color.Rgb(0xA080FF);

    public static Template Muzzle => Moment("effect/muzzle-tesla", new Flash(Violet, 9, 1.6f, 0.12f),
        Shine(SpriteShape.Flash, 0xFFFFFF, 0xC0A8FF, 0x8060FF, 4) with { Burst = 1, Life = 0.1f, Size = 2.3f, EndSize = 1.3f });

    /// <summary>For a radius of 5.</summary>
    public static Template Blast => Template.Of("effect/shock-blast", o => o.Add(new Particles
    {
        Emitters =
        [
            Shine(SpriteShape.Ring, 0xE8DCFF, 0x9070FF, 0x7050FF, 2.6f) with { Burst = 1, Layer = SpriteLayer.Ground, IsFlat = true, Life = 0.4f, Size = 1, EndSize = 6 },
            Shine(SpriteShape.Flash, 0xFFFFFF, 0xB098FF, 0x8060FF, 4) with { Burst = 1, Offset = new(0, 1.5f, 0), Life = 0.16f, Size = 3.5f, EndSize = 2 },
            Shine(SpriteShape.Spark, 0xFFFFFF, 0xA080FF, 0x9070FF, 4) with
            {
                Burst = 26, Offset = new(0, 1, 0), StaysAbove = true, Speed = (16, 34), Drag = 3, Gravity = 4, Life = (0.15f, 0.4f), Size = 0.16f, EndSize = 0.06f, Stretch = 0.05f,
            },
        ],
        Flash = new Flash(Color.Rgb(0x9070FF), 8, 2.6f, 0.35f),
        Stain = new Stain(3, Color.Rgb(0x2A2040, 0.8f), Color.Rgb(0x100C1C), SpriteShape.Scorch),
        Duration = 0,
    }));

    public static void AddBall(SceneObject o)
    {
        o.AddGlow(4.2f, 0x7A50FF, 1.4f);
        o.AddGlow(1.3f, 0xEEE4FF, 4);
        o.Add(new Crackle { Color = Violet, Count = 5, Reach = 2.8f });
    }
}
