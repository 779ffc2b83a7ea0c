/// <summary>Effects that only the town has.</summary>
public static class TownEffects
{
    /// <summary>White steam from a chimney. It drifts the way the flags blow.</summary>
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
}
