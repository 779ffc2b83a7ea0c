namespace Engine.Audio.Synthesis;

/// <summary>
/// A value that moves in time (seconds): the pitch of a tone, the cut of a filter, a loudness.
/// A plain number is a curve that stands still. Read once per 16 samples, so it may be dear.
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

    /// <summary>Starts at one value and sinks towards the other; after <paramref name="time"/> two thirds of the way are done.</summary>
    public static Curve Fall(double from, double to, double time) => new(t => (float)(to + (from - to) * Math.Exp(-t / time)));

    /// <summary>Moves in equal musical steps and then stays.</summary>
    public static Curve Glide(double from, double to, double time, double after = 0) =>
        new(t => (float)(from * Math.Pow(to / from, Math.Clamp((t - after) / time, 0, 1))));

    /// <summary>From point to point, smoothly: time, value, time, value ... After the last point nothing changes any more.</summary>
    public static Curve Path(params double[] points) => new(t =>
    {
        int i = 0;
        while (i < points.Length - 4 && t > points[i + 2])
            i += 2;
        double x = Math.Clamp((t - points[i]) / (points[i + 2] - points[i]), 0, 1);
        return (float)(points[i + 1] + (points[i + 3] - points[i + 1]) * x * x * (3 - 2 * x));
    });

    /// <summary>Swings about the value: vibrato, tremolo, the flutter of a flame.</summary>
    public Curve Sway(double rate, double depth, double phase = 0)
    {
        Curve self = this;
        return new(t => self.At(t) * (1 + (float)(depth * Math.Sin(2 * Math.PI * (rate * t + phase)))));
    }

    /// <summary>Wanders about the value without any beat; two seeds never wander alike.</summary>
    public Curve Wander(double rate, double depth, ulong seed)
    {
        Curve self = this;
        return new(t => self.At(t) * (1 + (float)depth * SoundRandom.Smooth(t * (float)rate, seed)));
    }

    public static Curve operator *(Curve a, Curve b) => new(t => a.At(t) * b.At(t));

    public static Curve operator +(Curve a, Curve b) => new(t => a.At(t) + b.At(t));
}
