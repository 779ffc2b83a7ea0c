namespace Engine.Audio.Synthesis;

/// <summary>
/// One channel of sound while it is synthesised. Methods change the wave and return it, so that a recipe reads from left to
/// right; +, * and <see cref="After"/> create a new one. The memory belongs to <see cref="SampleBuffers"/>.
/// </summary>
public sealed class Wave(int length)
{
    private const int Step = 16;                    // samples between two evaluations of a curve

    private readonly float[] _memory = SampleBuffers.Lend(length);

    public int Length => length;

    public Span<float> Samples => new(_memory, 0, length);

    public static Wave OfSeconds(double seconds) => new((int)(seconds * Audio.Samples.Rate));

    public static Wave operator +(Wave a, Wave b) => a.Length >= b.Length ? a.Copy().Add(b) : b.Copy().Add(a);

    public static Wave operator *(Wave a, double gain) => a.Copy().Gain(gain);

    /// <summary>Multiplies two waves.</summary>
    public static Wave operator *(Wave a, Wave b)
    {
        Wave product = a.Copy();
        Span<float> to = product.Samples, by = b.Samples;
        for (int i = 0; i < to.Length; i++)
            to[i] *= i < by.Length ? by[i] : 0;
        return product;
    }

    public Wave Copy()
    {
        var copy = new Wave(length);
        Samples.CopyTo(copy.Samples);
        return copy;
    }

    /// <param name="at">Start in samples.</param>
    public Wave Add(Wave other, int at = 0, float gain = 1)
    {
        int count = Math.Min(other.Length, length - at), i = 0;
        Span<float> to = Samples[at..], from = other.Samples;
        for (; i <= count - Vector<float>.Count; i += Vector<float>.Count)
            (new Vector<float>(to[i..]) + new Vector<float>(from[i..]) * gain).CopyTo(to[i..]);
        for (; i < count; i++)
            to[i] += from[i] * gain;
        return this;
    }

    public Wave Gain(double gain)
    {
        foreach (ref float sample in Samples)
            sample *= (float)gain;
        return this;
    }

    /// <summary>Delays the wave.</summary>
    public Wave After(double seconds)
    {
        int shift = (int)(seconds * Audio.Samples.Rate);
        return new Wave(length + shift).Add(this, shift);
    }

    // ---- Volume

    /// <summary>Fades in, holds and fades out by 60 dB in <paramref name="fade"/> seconds.</summary>
    public Wave Hit(double rise, double fade, double stay = 0)
    {
        int up = Math.Max(1, (int)(rise * Audio.Samples.Rate)), flat = up + (int)(stay * Audio.Samples.Rate);
        float keep = (float)Math.Pow(0.001, 1 / (fade * Audio.Samples.Rate)), level = 1;
        Span<float> samples = Samples;
        for (int i = 0; i < samples.Length; i++)
        {
            if (i < up)
                samples[i] *= Rising(i, up);
            else if (i >= flat)
                samples[i] *= level *= keep;
            if (level > 1e-7f)
                continue;
            samples[i..].Clear();                   // exactly zero, because denormal numbers are slow
            break;
        }
        return this;
    }

    /// <summary>The envelope of a held note.</summary>
    public Wave Hold(double rise, double seconds, double release)
    {
        int up = Math.Max(1, (int)(rise * Audio.Samples.Rate)), off = (int)(seconds * Audio.Samples.Rate);
        int down = Math.Max(1, (int)(release * Audio.Samples.Rate));
        Span<float> samples = Samples;
        for (int i = 0; i < Math.Min(up, samples.Length); i++)
            samples[i] *= Rising(i, up);
        for (int i = off; i < samples.Length; i++)
            samples[i] *= i - off < down ? Rising(down - (i - off), down) : 0;
        return this;
    }

    /// <summary>Multiplies the volume by a curve.</summary>
    public Wave Shape(Curve level)
    {
        Span<float> samples = Samples;
        for (int i = 0; i < samples.Length; i += Step)
        {
            float now = level.At((float)i / Audio.Samples.Rate), next = level.At((float)(i + Step) / Audio.Samples.Rate), change = (next - now) / Step;
            foreach (ref float sample in samples.Slice(i, Math.Min(Step, samples.Length - i)))
            {
                sample *= now;
                now += change;
            }
        }
        return this;
    }

    /// <summary>Varies the volume randomly, as in fire, wind and hoarse voices.</summary>
    public Wave Flutter(double rate, double depth, ulong seed) => Shape(new Curve(_ => 1).Wander(rate, depth, seed));

    /// <summary>Varies the volume regularly.</summary>
    public Wave Tremble(double rate, double depth) => Shape(new Curve(_ => 1).Sway(rate, depth));

    // ---- Filters (12 dB per octave; two in a row give 24)

    public Wave Low(Curve hz, double q = 0.7) => Filter(hz, 1 / q, 0, 0, 1);

    public Wave High(Curve hz, double q = 0.7) => Filter(hz, 1 / q, 1, -1 / q, -1);

    public Wave Band(Curve hz, double q = 1) => Filter(hz, 1 / q, 0, 1 / q, 0);

    /// <summary>Raises or lowers the range around a frequency by the given decibels.</summary>
    public Wave Bell(Curve hz, double decibels, double q = 1)
    {
        double lift = Math.Pow(10, decibels / 40), damping = 1 / (q * lift);
        return Filter(hz, damping, 1, damping * (lift * lift - 1), 0);
    }

    /// <summary>Applies the three resonances of a vowel.</summary>
    public Wave Mouth(Curve first, Curve second, Curve third, double openness = 6)
    {
        Wave a = Copy().Band(first, openness), b = Copy().Band(second, openness * 1.3), c = Copy().Band(third, openness * 1.3);
        return Gain(0.07).Add(a).Add(b, 0, 0.7f).Add(c, 0, 0.45f);
    }

    // ---- Distortion

    /// <summary>
    /// Soft distortion. Uses the mean of the distortion curve between two samples instead of its value at one, which avoids
    /// aliasing. For this curve the mean has a closed form.
    /// </summary>
    public Wave Drive(double amount)
    {
        float gain = (float)amount, makeup = 1 / MathF.Sqrt(gain), last = 0, lastRoot = 1;
        foreach (ref float sample in Samples)
        {
            float now = sample * gain, root = MathF.Sqrt(1 + now * now);
            sample = (now + last) / (root + lastRoot) * makeup;
            (last, lastRoot) = (now, root);
        }
        return this;
    }

    /// <summary>Returns the largest absolute sample.</summary>
    public float Peak()
    {
        float peak = 1e-9f;
        foreach (float sample in Samples)
            peak = MathF.Max(peak, MathF.Abs(sample));
        return peak;
    }

    public Wave ToPeak(double peak) => Gain(peak / Peak());

    private static float Rising(int at, int length) => 0.5f - 0.5f * MathF.Cos(MathF.PI * at / length);

    /// <summary>
    /// A state-variable filter with two states. Its output mixes the input, the band around the frequency, and everything
    /// below it.
    /// </summary>
    private Wave Filter(Curve hz, double damping, double through, double band, double low)
    {
        float k = (float)damping, pass = (float)through, mid = (float)band, deep = (float)low;
        float s1 = 0, s2 = 0, s11 = 0, s12 = 0, s22 = 0, in1 = 0, in2 = 0, out0 = 0, out1 = 0, out2 = 0;
        for (int i = 0; i < length; i += Step)
        {
            if (i == 0 || !hz.IsStill)
            {
                float g = MathF.Tan(MathF.PI * Math.Clamp(hz.At((float)i / Audio.Samples.Rate), 10, 20000) / Audio.Samples.Rate);
                float a1 = 1 / (1 + g * (g + k)), a2 = g * a1, a3 = g * a2;
                (s11, s12, s22, in1, in2) = (2 * a1 - 1, 2 * a2, 1 - 2 * a3, 2 * a2, 2 * a3);
                (out0, out1, out2) = (pass + mid * a2 + deep * a3, mid * a1 + deep * a2, deep * (1 - a3) - mid * a2);
            }
            foreach (ref float sample in Samples.Slice(i, Math.Min(Step, length - i)))
            {
                float next1 = s11 * s1 + (in1 * sample - s12 * s2), next2 = s12 * s1 + (in2 * sample + s22 * s2);
                sample = out0 * sample + (out1 * s1 + out2 * s2);
                (s1, s2) = (next1, next2);
            }
            if (MathF.Abs(s1) + MathF.Abs(s2) < 1e-12f)
                s1 = s2 = 0;                        // denormal numbers are slow
        }
        return this;
    }
}
