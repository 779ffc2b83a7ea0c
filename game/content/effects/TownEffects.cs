/// <summary>Effects of the town's buildings.</summary>
public static class TownEffects
{
    private const float BoostRadius = 8;

    private static readonly Color s_gold = Color.Rgb(0xFFC040);

    /// <summary>White steam from a chimney. Drifts in the direction of the flags.</summary>
    public static Template Steam => Template.Of("effect/steam", o => o.Add(new Particles
    {
        Emitters =
        [
            new Emitter
            {
                Rate = 4.5f, Direction = Vector3.Normalize(new(1, 2, 0)), Scatter = 0.12f, Speed = (1.9f, 2.6f), Drag = 0.15f, Life = (2.4f, 3.6f), Size = 0.55f, EndSize = (1.8f, 2.4f),
                Angle = (-0.5f, 0.5f), Spin = 0.15f, FadeIn = 0.15f, Shape = SpriteShape.SmokeA, Intensity = 1.25f, EndIntensity = 1.25f,
                Bright = Color.Rgb(0xFFF6E8, 0.78f), EndBright = Color.Rgb(0xFFF2E0, 0), Dark = Color.Rgb(0xB4AFC0), EndDark = Color.Rgb(0xC8C0CC),
            },
        ],
        IsLooping = true,
    }));

    /// <summary>Rising sparks around a boosted building, with a faint wave on the ground.</summary>
    public static Template Boost => Template.Of("effect/building-boost", o => o.Add(new Particles
    {
        Emitters =
        [
            new Emitter
            {
                Rate = 1, Offset = new(0, 0.2f, 0), Life = 1.8f, Size = BoostRadius * 0.7f, EndSize = BoostRadius * 1.25f, IsFlat = true, FadeIn = 0.35f, StaysWithObject = true,
                Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground, Additive = 1, Intensity = 1.3f, Bright = s_gold.Fade(0.85f), EndBright = s_gold.Fade(0), Dark = s_gold,
            },
            new Emitter
            {
                Rate = 34, Disc = BoostRadius * 0.85f, Direction = Vector3.UnitY, Scatter = 0.05f, Speed = (4, 9), Drag = 0.5f, Life = (0.9f, 1.7f), Size = (0.4f, 0.7f), EndSize = 0.1f, FadeIn = 0.1f,
                Stretch = 0.1f, Shape = SpriteShape.Glow, Layer = SpriteLayer.Fire, Additive = 1, Intensity = 4, Bright = s_gold, EndBright = s_gold.Fade(0), Dark = s_gold,
            },
        ],
        IsLooping = true,
    }));
}
