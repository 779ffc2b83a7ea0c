using Engine.Audio.Synthesis;

/// <summary>Measured properties of a sound: level, loudness, frequency bands and sharpness.</summary>
public sealed class SoundFigures
{
    private const int Hop = Samples.Rate / 10;          // Loudness is measured every tenth of a second, over 0.4 s.
    private const int LoudnessWindow = Hop * 4;

    private readonly float[] _left;
    private readonly float[] _right;

    public SoundFigures(Samples samples)
    {
        _left = samples.Channel(0);
        _right = samples.Channel(1);
        Peak = 20 * Math.Log10(Math.Max(1e-6, Math.Max(_left.Max(MathF.Abs), _right.Max(MathF.Abs))));
        Rms = Decibels((Power(_left) + Power(_right)) / 2);
        LoudnessOverTime = MeasureLoudness();
    }

    /// <summary>Length in samples.</summary>
    public int Length => _left.Length;

    /// <summary>Peak in decibels relative to full scale.</summary>
    public double Peak { get; }

    /// <summary>Peak of the continuous wave in decibels, which can be higher than all samples.</summary>
    public double TruePeak => Decibels(Math.Pow(Math.Max(PeakBetween(_left), PeakBetween(_right)), 2));

    public double Rms { get; }

    /// <summary>Loudness in LUFS, ten times per second.</summary>
    public double[] LoudnessOverTime { get; }

    /// <summary>Loudness of the loudest moment.</summary>
    public double Loudness => LoudnessOverTime.Max();

    /// <summary>Loudness of the whole sound, without quiet passages.</summary>
    public double MeanLoudness
    {
        get
        {
            double[] heard = [.. LoudnessOverTime.Where(loudness => loudness > -70)];
            return heard.Length == 0 ? -99 : Mean(heard.Where(loudness => loudness > Mean(heard) - 10));

            static double Mean(IEnumerable<double> loudness) => Decibels(loudness.Average(l => Math.Pow(10, l / 10)));
        }
    }

    /// <summary>Power per octave around 31, 62, 125 ... 16,000 Hz, in decibels.</summary>
    public double[] Octaves => Bands(perOctave: 1);

    /// <summary>Centre of the spectrum in hertz, weighted by loudness.</summary>
    public double Centre
    {
        get
        {
            double sum = 0, weight = 0;
            for (int at = -512; at < _left.Length; at += 512)
            {
                double[] power = Spectrum.Of(_left, at, 1024);
                for (int i = 1; i < power.Length; i++)
                {
                    sum += power[i] * i * Samples.Rate / 1024;
                    weight += power[i];
                }
            }
            return sum / Math.Max(weight, 1e-20);
        }
    }

    /// <summary>Approximate sharpness in acum: a narrow noise at 1 kHz has 1, speech about 1.2, and piercing sounds more than 2.2.</summary>
    public double Sharpness
    {
        get
        {
            const int Window = 2048;
            double all = 0, sharp = 0;
            for (int at = -Window / 2; at < _left.Length; at += Window)
            {
                double[] power = Spectrum.Of(_left, at, Window);
                var bands = new double[25];
                for (int i = 1; i < power.Length; i++)
                {
                    double hz = (double)i * Samples.Rate / Window, bark = 13 * Math.Atan(0.00076 * hz) + 3.5 * Math.Atan(hz * hz / 5.625e7);
                    bands[Math.Min(24, (int)bark)] += power[i];
                }
                for (int band = 0; band < bands.Length; band++)
                {
                    double loud = Math.Max(0, Math.Pow(bands[band] * 1e9, 0.23) - 1), middle = band + 0.5;      // Starts at the threshold of a quiet room.
                    all += loud;
                    sharp += loud * middle * (band > 15 ? 0.066 * Math.Exp(0.171 * middle) : 1);
                }
            }
            return 0.11 * sharp / Math.Max(all, 1e-9);
        }
    }

    /// <summary>Decibels lost on a small loudspeaker that reproduces nothing below 250 Hz. Below -10 the sound is hardly audible there.</summary>
    public double SmallSpeakerLoss
    {
        get
        {
            var wave = new Wave(_left.Length);
            _left.CopyTo(wave.Samples);
            float[] high = wave.High(250).High(250).Samples.ToArray();
            return new SoundFigures(Samples.From(high, high)).Loudness - new SoundFigures(Samples.From(_left, _left)).Loudness;
        }
    }

    /// <summary>Ratio of the step from the last sample to the first and the largest step nearby. Above 1, the loop clicks.</summary>
    public double Joint
    {
        get
        {
            float largest = 1e-6f;
            for (int i = 1; i < 200; i++)
                largest = MathF.Max(largest, MathF.Max(MathF.Abs(_left[i] - _left[i - 1]), MathF.Abs(_left[^i] - _left[^(i + 1)])));
            return MathF.Abs(_left[0] - _left[^1]) / largest;
        }
    }

    public static double Decibels(double power) => 10 * Math.Log10(Math.Max(power, 1e-12));

    /// <summary>Returns the mean power of octave bands from 31 Hz, in decibels.</summary>
    public double[] Bands(int perOctave, int from = 0, int to = int.MaxValue)
    {
        const int Window = 8192;
        var sum = new double[9 * perOctave + 1];
        int windows = 0;
        for (int at = from; at < Math.Min(to, _left.Length); at += Window, windows++)
        {
            double[] power = Spectrum.Of(_left, at, Window);
            for (int i = 1; i < power.Length; i++)
            {
                int band = (int)Math.Round(perOctave * Math.Log2((double)i * Samples.Rate / Window / 31.25));
                if (band >= 0 && band < sum.Length)
                    sum[band] += power[i];
            }
        }
        return [.. sum.Select(power => Decibels(power / Math.Max(1, windows)))];
    }

    /// <summary>Interpolates three values between each two samples.</summary>
    private static double PeakBetween(float[] samples)
    {
        const int Side = 12, Parts = 4;
        double peak = samples.Max(MathF.Abs);
        for (int part = 1; part < Parts; part++)
        {
            var weights = new double[2 * Side];
            for (int k = 0; k < weights.Length; k++)
            {
                double x = k - Side + 1 - ((double)part / Parts);
                weights[k] = Math.Sin(Math.PI * x) / (Math.PI * x) * (0.5 + (0.5 * Math.Cos(Math.PI * x / Side)));
            }
            for (int i = Side; i < samples.Length - Side; i++)
            {
                if (Math.Abs(samples[i]) < peak / 2 && Math.Abs(samples[i + 1]) < peak / 2)
                    continue;           // too low to hide a new peak
                double sum = 0;
                for (int k = 0; k < weights.Length; k++)
                    sum += samples[i + k - Side + 1] * weights[k];
                peak = Math.Max(peak, Math.Abs(sum));
            }
        }
        return peak;
    }

    private static double Power(ReadOnlySpan<float> samples)
    {
        double sum = 0;
        foreach (float sample in samples)
            sum += sample * sample;
        return sum / Math.Max(1, samples.Length);
    }

    private double[] MeasureLoudness()
    {
        float[] left = Weigh(_left), right = Weigh(_right);
        var result = new double[Math.Max(1, (left.Length - LoudnessWindow) / Hop + 1)];
        for (int i = 0; i < result.Length; i++)
        {
            int from = i * Hop, to = Math.Min(left.Length, from + LoudnessWindow);
            double part = (double)(to - from) / LoudnessWindow;
            result[i] = Decibels((Power(left.AsSpan(from..to)) + Power(right.AsSpan(from..to))) * part) - 0.69;
        }
        return result;
    }

    /// <summary>Weights frequencies as human hearing does: less bass, and 4 dB more above 1.5 kHz.</summary>
    private static float[] Weigh(float[] samples)
    {
        float[] shelved = Filter(samples, 1.5308412, -2.6509800, 1.1690791, -1.6636551, 0.7125954);
        return Filter(shelved, 1, -2, 1, -1.9891697, 0.9891990);

        static float[] Filter(float[] samples, double b0, double b1, double b2, double a1, double a2)
        {
            var result = new float[samples.Length];
            double z1 = 0, z2 = 0;
            for (int i = 0; i < samples.Length; i++)
            {
                double x = samples[i], y = b0 * x + z1;
                z1 = b1 * x - a1 * y + z2;
                z2 = b2 * x - a2 * y;
                result[i] = (float)y;
            }
            return result;
        }
    }
}
