using static ShotKit;

/// <summary>Trails of the skills' large projectiles.</summary>
public static class StrikeTrails
{
    public static Template Smoke => Template.Of("trail/strike-smoke", o => o.AddTail(
        Puff(SpriteShape.SmokeA, 0xF2EEF4, 0xC4BCD0, 0x9088A0, 0.8f) with { RatePerUnit = 1.3f, Radius = 0.3f, Speed = 1.5f, Life = (0.6f, 1), Size = 0.9f, EndSize = (1.8f, 2.6f) },
        Puff(SpriteShape.Fire, 0xFFC860, 0xE04A14, 0xE0561A) with { RatePerUnit = 0.9f, Layer = SpriteLayer.Fire, Additive = 0.3f, Intensity = 2.4f, Life = (0.12f, 0.25f), Size = 1.1f, EndSize = 0.6f }));

    public static Template Frost => Template.Of("trail/strike-frost", o => o.AddTail(
        Puff(SpriteShape.Mist, 0xD8F4FF, 0xA8DCFF, 0x80B8E8, 0.6f) with { RatePerUnit = 1.2f, Radius = 0.6f, Speed = 1, Additive = 0.3f, Life = (0.6f, 1.1f), Size = 1.1f, EndSize = (2, 3) },
        Shine(SpriteShape.Flash, 0xF0FDFF, 0xA8E8FF, 0x80D0FF, 3) with { RatePerUnit = 1, Radius = 1.2f, Speed = 1, Gravity = 8, Life = 0.4f, Size = 0.4f, EndSize = 0.05f }));
}
