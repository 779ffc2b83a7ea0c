/// <summary>Makes a beam out of a line: light at both ends, and what runs along it.</summary>
public sealed class BeamEnds : Visual
{
    private const int Bends = 24;
    private const float RingsEvery = 5, RingSpeed = 30, RingRadius = 3, RailDistance = 0.95f, WaveHeight = 1.7f;

    private static readonly Brush
        s_ring = new() { Shape = SpriteShape.Facet, Bright = Color.Rgb(0xFFC8F2, 0.9f), Dark = Color.Rgb(0xFF40D0), Intensity = 2.6f },
        s_rail = new() { Bright = Color.Rgb(0xFFC8F0), Dark = Color.Rgb(0xA050FF), Intensity = 3 },
        s_wave = new() { Bright = Color.Rgb(0xD0A0FF), Dark = Color.Rgb(0x9040FF), Intensity = 3 };

    private Brush _glow = null!;

    public required Line Line { get; init; }

    public required Color Color { get; init; }

    public BeamTrim Trim { get; init; }

    public override void Draw(IDrawList list)
    {
        (Vector3 from, Vector3 to) = (Line[0], Line[1]);
        float length = Vector3.Distance(from, to), time = (float)(Clock.Now % 100);
        Glow(list, from, 0.7f + (Line.Width * 0.9f));
        if (length < 0.01f)
            return;
        Glow(list, to, 1.2f + (Line.Width * 2));
        Vector3 way = (to - from) / length, side = Vector3.Cross(way, Vector3.Cross(list.Right, list.Up));     // across the beam, as the viewer sees it
        if (side.LengthSquared() < 1e-6f)
            return;
        side = Vector3.Normalize(side);
        switch (Trim)
        {
            case BeamTrim.Rings:
                for (float x = time * RingSpeed % RingsEvery; x < length; x += RingsEvery)
                    s_ring.PaintLine(list, from + (way * x) - (side * RingRadius), from + (way * x) + (side * RingRadius), 1.1f, Line.Opacity);
                break;
            case BeamTrim.Rails:
                s_rail.PaintLine(list, from + (side * RailDistance), to + (side * RailDistance), 0.24f, Line.Opacity);
                s_rail.PaintLine(list, from - (side * RailDistance), to - (side * RailDistance), 0.24f, Line.Opacity);
                break;
            case BeamTrim.Wave:
                Vector3 before = from;
                for (int i = 1; i <= Bends; i++)
                {
                    float part = i / (float)Bends;
                    Vector3 bend = Vector3.Lerp(from, to, part) + (side * (WaveHeight * MathF.Sin((length * part) - (time * RingSpeed))));
                    s_wave.PaintLine(list, before, bend, 0.48f, Line.Opacity);
                    before = bend;
                }
                break;
        }
    }

    protected override void OnCreated() => _glow = new Brush { Shape = SpriteShape.Glow, Bright = Color, Intensity = 2.2f };

    private void Glow(IDrawList list, Vector3 at, float radius) => _glow.Paint(list, at, list.Right * radius, list.Up * radius, Line.Opacity);
}
