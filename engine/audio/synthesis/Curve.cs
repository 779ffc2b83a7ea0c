namespace Engine.Audio.Synthesis;

/// <summary>
/// A value that changes over time in seconds, such as a pitch, a filter frequency or a volume.
/// A number converts to a constant curve. Most methods evaluate it once per 16 samples.
/// </summary>
public readonly struct Curve
{
    private readonly Func<float, float>? _at;
    private readonly float _level;

    private Curve(float level) => _level = level;

    public Curve(Func<float, float> at) => _at = at;

    public bool IsStill => _at is null;

    public float At(float time) => _at is null ? _level : _at(time);

    public static implicit operator Curve(double level) => new((float)level);

    /// <summary>Approaches a value exponentially; after <paramref name="time"/> two thirds of the difference are gone.</summary>
    public static Curve Fall(double from, double to, double time) => new(t => (float)(to + (from - to) * Math.Exp(-t / time)));

    /// <summary>Changes in equal musical steps, and then stays constant.</summary>
    public static Curve Glide(double from, double to, double time, double after = 0) =>
        new(t => (float)(from * Math.Pow(to / from, Math.Clamp((t - after) / time, 0, 1))));

    /// <summary>Interpolates smoothly between points: time, value, time, value ... Constant after the last point.</summary>
    public static Curve Path(params double[] points) => new(t =>
    {
        int i = 0;
        while (i < points.Length - 4 && t > points[i + 2])
            i += 2;
        double x = Math.Clamp((t - points[i]) / (points[i + 2] - points[i]), 0, 1);
        return (float)(points[i + 1] + (points[i + 3] - points[i + 1]) * x * x * (3 - 2 * x));
    });

    /// <summary>Oscillates around the value, for vibrato, tremolo or flickering.</summary>
    public Curve Sway(double rate, double depth, double phase = 0)
    {
        Curve self = this;
        return new(t => self.At(t) * (1 + (float)(depth * Math.Sin(2 * Math.PI * (rate * t + phase)))));
    }

    /// <summary>Varies randomly around the value. Each seed gives another curve.</summary>
    public Curve Wander(double rate, double depth, ulong seed)
    {
        Curve self = this;
        return new(t => self.At(t) * (1 + (float)depth * SoundRandom.Smooth(t * (float)rate, seed)));
    }

    public static Curve operator *(Curve a, Curve b) => new(t => a.At(t) * b.At(t));
}
