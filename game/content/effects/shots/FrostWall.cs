/// <summary>A row of ice spikes across the way of its object. It grows to full width in the first second.</summary>
public sealed class FrostWall : Visual
{
    private const int Spikes = 13;
    private const float FirstWidth = 5, FullWidth = 15, GrowthPerSecond = 1.2f;

    private static readonly Brush s_spike = new()
    {
        Shape = SpriteShape.Facet, Bright = Color.Rgb(0xEAFBFF, 0.95f), Dark = Color.Rgb(0x5CBCF0), Intensity = 1.5f, Additive = 0.12f,
    };

    private double _start;

    public override void Draw(IDrawList list)
    {
        Matrix4x4 place = Transform.DrawnPlace;
        float width = float.Lerp(FirstWidth, FullWidth, MathF.Min(1, (float)(Clock.Now - _start) * GrowthPerSecond));
        for (int i = 0; i < Spikes; i++)
        {
            float side = i - ((Spikes - 1) / 2f);           // the middle is ahead, and the highest
            float tall = 2.9f - (0.045f * side * side) + (0.7f * MathF.Sin((side * 2.7f) + 1));
            var foot = new Vector3(side * width / (Spikes - 1), -1.4f, side * side * -0.05f);
            Vector3 tip = foot + new Vector3(0, tall, 0.5f * MathF.Sin(side * 4.1f));
            s_spike.PaintLine(list, Vector3.Transform(foot, place), Vector3.Transform(tip, place), 1.9f);
        }
    }

    protected override void OnShown()
    {
        base.OnShown();
        _start = Clock.Now;
    }
}
