/// <summary>Adds glowing ends and moving details to a line, so that it looks like a beam.</summary>
public sealed class BeamEnds : Visual
{
    private const float MaxVisibleLength = 150;         // anything beyond is off every screen
    private const float Speed = 30;
    private const float RingsEvery = 5, RingRadius = 2.6f;
    private const float RailDistance = 1.1f;
    private const float BendsEvery = 0.7f, WaveHeight = 1.7f, WavePerUnit = 0.75f;
    private const float BarbsEvery = 7, BarbLength = 3.2f, BarbSpan = 2.3f, BarbSpeed = 110;

    private static readonly Brush
        s_ring = new() { Shape = SpriteShape.Ring, Bright = Color.Rgb(0xFFC8F2), Dark = Color.Rgb(0xFF40D0), Intensity = 2.8f },
        s_rail = new() { Bright = Color.Rgb(0xFFC8F0), Dark = Color.Rgb(0xA050FF), Intensity = 3 },
        s_wave = new() { Bright = Color.Rgb(0xD0A0FF), Dark = Color.Rgb(0x9040FF), Intensity = 3 },
        s_barb = new() { Shape = SpriteShape.Spark, Bright = Color.Rgb(0xFFF8E0), Dark = Color.Rgb(0xFFB050), Intensity = 3.4f };

    private Brush _glow = null!;

    public required Line Line { get; init; }

    public required Color Color { get; init; }

    public BeamTrim Trim { get; init; }

    public override void Draw(IDrawList list)
    {
        (Vector3 from, Vector3 to) = (Line[0], Line[1]);
        float length = Vector3.Distance(from, to), time = (float)(Clock.Now % 100), opacity = Line.Opacity;
        Glow(list, from, 0.7f + (Line.Width * 0.9f));
        if (length < 0.01f)
            return;
        Glow(list, to, 1.2f + (Line.Width * 2));
        Vector3 direction = (to - from) / length;
        Vector3 side = Vector3.Cross(direction, Vector3.Cross(list.Right, list.Up)).Normalized();     // perpendicular to the beam and to the viewing direction
        length = MathF.Min(length, MaxVisibleLength);
        switch (Trim)
        {
            case BeamTrim.Rings:
                for (float x = time * Speed % RingsEvery; x < length; x += RingsEvery)
                    s_ring.Paint(list, At(x, 0), direction * (RingRadius * 0.35f), side * RingRadius, opacity);
                break;
            case BeamTrim.Rails:
                s_rail.PaintLine(list, At(0, RailDistance), At(length, RailDistance), 0.26f, opacity);
                s_rail.PaintLine(list, At(0, -RailDistance), At(length, -RailDistance), 0.26f, opacity);
                break;
            case BeamTrim.Wave:
                for (float x = BendsEvery; x < length; x += BendsEvery)
                    s_wave.PaintLine(list, OnWave(x - BendsEvery), OnWave(x), 0.48f, opacity);
                break;
            case BeamTrim.Barbs:
                for (float x = BarbLength + (time * BarbSpeed % BarbsEvery); x < length; x += BarbsEvery)
                {
                    s_barb.PaintLine(list, At(x - BarbLength, BarbSpan), At(x, 0), 1.3f, opacity);
                    s_barb.PaintLine(list, At(x - BarbLength, -BarbSpan), At(x, 0), 1.3f, opacity);
                }
                break;
        }

        Vector3 At(float along, float across) => from + (direction * along) + (side * across);

        Vector3 OnWave(float along) => At(along, MathF.Min(WaveHeight, along / 2) * MathF.Sin((along * WavePerUnit) - (time * Speed)));
    }

    protected override void OnCreated() => _glow = new Brush { Shape = SpriteShape.Glow, Bright = Color, Intensity = 2.2f };

    private void Glow(IDrawList list, Vector3 at, float radius) => _glow.Paint(list, at, list.Right * radius, list.Up * radius, Line.Opacity);
}
