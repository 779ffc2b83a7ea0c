/// <summary>Effects of a building that lands. They do not start automatically.</summary>
public static class Landings
{
    /// <summary>Downward jet of blue fire.</summary>
    public static Template Engine => Template.Of("effect/landing-engine", o => o.Add(new Particles
    {
        Emitters =
        [
            new Emitter
            {
                Rate = 90, Direction = -Vector3.UnitY, Scatter = 0.06f, Speed = (34, 44), Life = (0.2f, 0.32f), Size = 1.2f, EndSize = 0.5f, Spin = (-4, 4), StaysWithObject = true,
                Shape = SpriteShape.Fire, Layer = SpriteLayer.Fire, Additive = 0.6f, Intensity = 3, EndIntensity = 1.2f,
                Bright = Color.Rgb(0xD8F6FF), EndBright = Color.Rgb(0x4AA0FF, 0), Dark = Color.Rgb(0x3AB0FF), EndDark = Color.Rgb(0x2848C8),
            },
        ],
        IsLooping = true,
        PlaysWhenShown = false,
    }));

    public static Template Dust => MakeDust("landing-dust", dust => dust.InGroundColor(0.8f));

    /// <summary>Dust with the pale colour of the town's ground.</summary>
    public static Template TownDust => MakeDust("town-dust", dust => dust with { Bright = Color.Rgb(0xE4CCAC, 0.8f), EndBright = Color.Rgb(0xC8AE92, 0), Dark = Color.Rgb(0x8E7868) });

    private static Template MakeDust(string name, Func<Emitter, Emitter> color) => Template.Of($"effect/{name}", o => o.Add(new Particles
    {
        Emitters =
        [
            color(new Emitter
            {
                Burst = 70, Offset = new(0, 0.6f, 0), StaysAbove = true, Ahead = 5, Speed = (18, 34), Drag = 2.6f, Gravity = 22,
                Life = (0.9f, 1.9f), Size = (1, 1.6f), EndSize = (2.6f, 4.2f), Angle = (-0.5f, 0.5f), Spin = (-0.4f, 0.4f), Shape = SpriteShape.SmokeB,
            }),
        ],
        Flash = new Flash(Color.Rgb(0x8AD8FF), 18, 1.4f, 0.3f),
        Duration = 0.1f,
        PlaysWhenShown = false,
    }));
}
