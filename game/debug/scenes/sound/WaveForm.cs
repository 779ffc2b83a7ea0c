/// <summary>Loudness of a sound over time, scaled to the available height.</summary>
public sealed class WaveForm : Graphic
{
    private const float Step = 2;

    private static readonly BoxStyle s_line = new(Color.White, Color.White, 0);

    /// <summary>Share of the width that the sound covers.</summary>
    public float Share { get; init; } = 1;

    private float[] _samples = [];
    private float _loudest = 1;

    public required Samples Samples
    {
        init
        {
            _samples = value.Channel(0);
            _loudest = _samples.Max(MathF.Abs);
        }
    }

    protected override void Draw(Painter painter, Rect area)
    {
        int columns = (int)(area.Width * Share / Step);
        for (int i = 0; i < columns; i++)
        {
            float low = 0, high = 0;
            for (int k = (int)((long)_samples.Length * i / columns), end = (int)((long)_samples.Length * (i + 1) / columns); k < end; k++)
                (low, high) = (MathF.Min(low, _samples[k]), MathF.Max(high, _samples[k]));
            float top = area.Height / 2 * (1 - (high / _loudest)), bottom = area.Height / 2 * (1 - (low / _loudest));
            painter.Box(new Rect(i * Step, top, Step, MathF.Max(1, bottom - top)), s_line);
        }
    }
}
