using static ShotKit;

/// <summary>Idle effects of guns: pilot flames, mist, bubbles and embers.</summary>
public static class GunLife
{
    private static Template Pilot => Endless("effect/pilot-flame", Puff(SpriteShape.Tongue, 0xFFE890, 0xFF7A20, 0xFF8A20) with
    {
        Rate = 40, Direction = Vector3.UnitY, Speed = 1.6f, Life = 0.22f, Size = 0.34f, EndSize = 0.12f, Angle = (-0.3f, 0.3f), Layer = SpriteLayer.Fire, Additive = 0.6f, Intensity = 3,
    });

    private static Template Chimney => Endless("effect/chimney", Puff(SpriteShape.SmokeA, 0x8A7C8A, 0x8A7C90, 0x40343E, 0.6f) with
    {
        Rate = 5, Direction = new(0.3f, 0.9f, 0.15f), Speed = 3.2f, Life = 1.6f, Size = 0.35f, EndSize = 1.3f, FadeIn = 0.15f,
    });

    private static Template Mist => Endless("effect/cold-mist", Puff(SpriteShape.Mist, 0xDCF6FF, 0xB8E4FF, 0x90C8F0, 0.34f) with
    {
        Rate = 9, Radius = 0.8f, Direction = -Vector3.UnitY, Scatter = 0.5f, Speed = 1.1f, Life = 1.5f, Size = 0.6f, EndSize = 1.9f, FadeIn = 0.2f, Additive = 0.3f,
    });

    private static Template Bubbles => Endless("effect/tank-bubbles", Puff(SpriteShape.Bubble, 0xE8FFB8, 0xC8FF70, 0x80D020) with
    {
        Rate = 5, Disc = 0.6f, Offset = new(0, -0.3f, -0.2f), Direction = Vector3.UnitY, Speed = 1.2f, Life = 0.8f, Size = 0.1f, EndSize = 0.24f, Additive = 0.3f, Intensity = 1.6f,
    });

    private static Template Drip => Endless("effect/drip", Puff(SpriteShape.Dash, 0xB8FF50, 0x90E030, 0x60A818) with
    {
        Rate = 1.6f, Direction = -Vector3.UnitY, Speed = 1, Gravity = 20, Life = 0.5f, Size = 0.14f, Stretch = 0.05f, Additive = 0.2f, Intensity = 1.4f,
    });

    private static Template Embers => Endless("effect/embers", Shine(SpriteShape.Spark, 0xFFC060, 0xFF5010, 0xFF6A18, 4) with
    {
        Rate = 7, Radius = 0.5f, Direction = Vector3.UnitY, Scatter = 0.4f, Speed = (2, 5), Gravity = -1, Life = 0.9f, Size = 0.09f, EndSize = 0.04f, Stretch = 0.04f,
    });

    /// <summary>A few continuous sparks.</summary>
    private static Template Sparks => Template.Of("effect/coil-sparks", o =>
    {
        o.AddGlow(1.5f, 0x8A60FF, 1.7f);
        o.Add(new Crackle { Color = TeslaShots.Violet, Width = 0.14f });
    });

    private static Template Light => Template.Of("effect/plasma-light", o => o.AddGlow(1.1f, 0xFF50D0, 1.6f));

    /// <summary>Returns the effect for a socket, or null.</summary>
    public static Template? At(string socket) => socket switch
    {
        "pilot" => Pilot,
        "smoke" => Chimney,
        "mist" => Mist,
        "bubbles" => Bubbles,
        "drip" => Drip,
        "ember" => Embers,
        "spark" => Sparks,
        "charge" => Light,
        _ => null,
    };

    private static Template Endless(string id, Emitter emitter) => Template.Of(id, o => o.Add(new Particles { Emitters = [emitter], IsLooping = true }));
}
