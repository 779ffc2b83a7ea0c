namespace Engine.Audio.Synthesis;

/// <summary>One variant of a recipe. Provides the basic sounds and the random differences between variants.</summary>
public sealed class Take(double seconds, ulong seed)
{
    private const int Step = 16;                    // samples between two evaluations of a curve

    private SoundRandom _random = new(seed);

    public double Seconds => seconds;

    /// <summary>Returns a value that differs slightly in each variant.</summary>
    public double Near(double value, double spread = 0.04) => value * (1 + spread * _random.Signed());

    public double Range(double low, double high) => _random.Range(low, high);

    /// <summary>Returns a seed for independent random values.</summary>
    public ulong Seed() => _random.Next();

    /// <summary>Returns a shorter take, for a part of the sound that ends early, to save computing silence.</summary>
    public Take Short(double duration) => new(Math.Min(duration, seconds), Seed());

    public Wave Silence() => Wave.OfSeconds(seconds);

    // ---- Tones and noise

    public Wave Tone(Curve hz, Table? shape = null)
    {
        Wave wave = Silence();
        shape ??= Table.Sine;
        uint phase = 0;
        Span<float> samples = wave.Samples;
        for (int i = 0; i < samples.Length; i += Step)
        {
            float from = hz.At((float)i / Samples.Rate), to = hz.At((float)(i + Step) / Samples.Rate);
            float[] table = shape.For(Math.Max(from, to));
            uint move = Table.Phase(from / Samples.Rate), change = (uint)(int)((to - from) / Samples.Rate / Step * 4294967296.0);
            for (int j = i, end = Math.Min(samples.Length, i + Step); j < end; j++)
            {
                samples[j] = Table.Read(table, phase);
                phase += move;
                move += change;
            }
        }
        return wave;
    }

    /// <summary>White noise: the same level at every frequency.</summary>
    public Wave WhiteNoise()
    {
        Wave wave = Silence();
        foreach (ref float sample in wave.Samples)
            sample = _random.Signed();
        return wave;
    }

    /// <summary>Pink noise: the same level in every octave.</summary>
    public Wave Noise()
    {
        Wave wave = Silence();
        float slow = 0, middle = 0, quick = 0;      // three low-pass filters, for -3 dB per octave
        foreach (ref float sample in wave.Samples)
        {
            float white = _random.Signed();
            slow = 0.99765f * slow + white * 0.0990460f;
            middle = 0.96300f * middle + white * 0.2965164f;
            quick = 0.57000f * quick + white * 1.0526913f;
            sample = (slow + middle + quick + white * 0.1848f) * 0.32f;
        }
        return wave;
    }

    /// <summary>Brown noise, for low rumbling.</summary>
    public Wave DeepNoise()
    {
        Wave wave = Silence();
        float level = 0;                            // -6 dB per octave, without an offset
        foreach (ref float sample in wave.Samples)
            sample = level = 0.996f * level + _random.Signed() * 0.09f;
        return wave;
    }

    // ---- Struck, plucked, burning, bubbling, living

    /// <summary>A strike on wood, metal, glass or skin.</summary>
    /// <param name="ring">Seconds until the lowest tone has faded.</param>
    /// <param name="contact">Duration of the contact. A long one sounds like felt, a short one like steel.</param>
    public Wave Struck(Material material, double hz, double ring, double contact = 0.001, double looseness = 0.25)
    {
        int count = material.Ratios.Length;
        var tones = new Ringing(count * 2);
        for (int i = 0; i < count; i++)
        {
            double tone = hz * material.Ratios[i] * (i == 0 ? 1 : 1 + 0.01 * _random.Signed());
            double level = material.Levels[i] * (1 + looseness * _random.Signed()) * Softness(tone, contact);
            double die = ring / Math.Pow(material.Ratios[i], material.Damping);
            if (tone > 16000)
                continue;
            // Each tone is two that differ slightly, which causes a natural beat.
            double part = _random.Range(0.25, 0.45);
            tones.Set(i * 2, tone, level * (1 - part), die);
            tones.Set(i * 2 + 1, tone * (1 + _random.Range(0.001, 0.004)), level * part, die * 0.8);
        }
        Wave wave = Wave.OfSeconds(Math.Min(seconds, 1.7 * ring));
        tones.AddTo(wave);
        return wave;
    }

    /// <summary>
    /// A plucked string: a delay line as long as one oscillation, with a low-pass filter in its loop. It starts with the
    /// overtones for this position, with mixed phases to avoid a high peak.
    /// </summary>
    /// <param name="bright">From 0 (thumb) to 1 (plectrum).</param>
    /// <param name="at">Position on the string where it is plucked.</param>
    public Wave Plucked(double hz, double ring, double bright = 0.4, double at = 0.23)
    {
        // The filter in the loop also delays the wave a little, so the delay line is shortened by that.
        double dull = 0.10 + 0.42 * (1 - bright), turn = 2 * Math.PI * hz / Samples.Rate;
        double held = Math.Atan2(dull * Math.Sin(turn), 1 - dull * Math.Cos(turn)) / turn, swing = Samples.Rate / hz - held;
        double loss = (1 - dull) / Math.Sqrt(1 - 2 * dull * Math.Cos(turn) + dull * dull);
        float keep = (float)Math.Min(0.99999, Math.Pow(0.001, 1 / (hz * ring)) / loss);

        var line = new float[(int)(swing - 0.5)];
        PullString(line, hz, bright, at);
        float part = (float)(swing - line.Length), fraction = (1 - part) / (1 + part);      // the fraction of a sample, as an all-pass filter

        Wave wave = Silence();
        Span<float> samples = wave.Samples;
        float last = 0, fed = 0, passed = 0;
        for (int i = 0, k = 0; i < samples.Length; i++)
        {
            float now = line[k];
            last = (1 - (float)dull) * now + (float)dull * last;
            float next = last * keep;
            passed = fraction * (next - passed) + fed;
            fed = next;
            line[k] = passed;
            samples[i] = i < 60 ? now * i / 60 : now;
            if (++k == line.Length)
                k = 0;
        }
        return wave;
    }

    /// <summary>Many short clicks at random times, most of them quiet, for fire, gravel and sparks.</summary>
    public Wave Crackle(Curve perSecond, double lowHz, double highHz, double ring = 0.004)
    {
        Wave wave = Silence();
        for (double time = NextAfter(0, perSecond); time < seconds; time = NextAfter(time, perSecond))
        {
            float level = _random.Unit();
            AddGrain(wave, time, _random.Pitch(lowHz, highHz), 0, level * level * level, ring * _random.Range(0.5, 1.5), 0.9f);
        }
        return wave.Low(highHz * 1.2);
    }

    /// <summary>Bubbles in a liquid: each is a short tone with a rising pitch.</summary>
    public Wave Bubbles(Curve perSecond, double lowHz, double highHz)
    {
        Wave wave = Silence();
        for (double time = NextAfter(0, perSecond); time < seconds; time = NextAfter(time, perSecond))
        {
            float hz = _random.Pitch(lowHz, highHz), level = _random.Unit();
            AddGrain(wave, time, hz, rise: 12, 0.15f + level * level, 30 / hz, 0);
        }
        return wave;
    }

    /// <summary>Vocal folds of a creature. Filter the result with <see cref="Wave.Mouth"/>.</summary>
    /// <param name="rough">Weakens every second cycle and varies the pitch: 0 sings, 1 growls.</param>
    /// <param name="breath">Amount of breath noise.</param>
    public Wave Throat(Curve hz, double rough, double breath = 0.2)
    {
        Wave wave = Silence();
        double phase = 0;
        float pitch = 1, level = 1, air = 0;
        bool isSecond = false;
        Span<float> samples = wave.Samples;
        for (int i = 0; i < samples.Length; i++)
        {
            float now = hz.At((float)i / Samples.Rate) * pitch;
            phase += now / Samples.Rate;
            if (phase >= 1)
            {
                phase -= 1;
                isSecond = !isSecond;
                pitch = 1 + 0.12f * (float)rough * _random.Bell();
                level = 1 - (float)rough * (isSecond ? 0.55f : 0) - 0.25f * (float)rough * _random.Unit();
            }
            float buzz = Table.Folds.For(now)[(int)(phase * Table.Size)];
            air = 0.6f * air + 0.4f * _random.Signed();
            samples[i] = level * buzz + (float)breath * air * (float)(1.3 - phase);
        }
        return wave;
    }

    /// <summary>Returns how much a strike of this duration excites a tone.</summary>
    private static double Softness(double hz, double contact)
    {
        double x = 2 * hz * contact;
        return Math.Abs(x - 1) < 0.01 ? 0.785 : Math.Abs(Math.Cos(Math.PI * x / 2) / (1 - x * x));
    }

    private void PullString(float[] line, double hz, double bright, double at)
    {
        double soft = 1300 + 8000 * bright * bright;
        for (int n = 1; n < Math.Min(line.Length / 2, 60); n++)
        {
            double level = Math.Abs(Math.Sin(Math.PI * n * at)) / Math.Pow(n, 1.1) * Math.Exp(-n * hz / soft), phase = 2 * Math.PI * _random.Unit();
            double step = 2 * Math.PI * n / line.Length, cos = Math.Cos(step), sin = Math.Sin(step);
            double x = level * Math.Cos(phase), y = level * Math.Sin(phase);
            for (int i = 0; i < line.Length; i++)
            {
                line[i] += (float)y;
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
            }
        }
    }

    /// <summary>Returns the time of the next of many independent events.</summary>
    private double NextAfter(double time, Curve perSecond) =>
        time - Math.Log(1 - 0.999 * _random.Unit()) / Math.Max(0.5, perSecond.At((float)time));

    /// <summary>One dying tone; <paramref name="rough"/> lets its pitch tremble so fast that it becomes a grain of noise.</summary>
    private void AddGrain(Wave wave, double time, float hz, double rise, float level, double ring, float rough)
    {
        int start = (int)(time * Samples.Rate), length = Math.Min(wave.Length - start, (int)(ring * Samples.Rate));
        float keep = (float)Math.Pow(0.002, 1 / (ring * Samples.Rate));
        float phase = 0, move = 2 * MathF.PI * hz / Samples.Rate, grow = 1 + (float)(rise / Samples.Rate);
        Span<float> samples = wave.Samples;
        for (int i = 0; i < length; i++)
        {
            phase += rough == 0 ? move : move * (1 + rough * _random.Signed());
            samples[start + i] += level * MathF.Sin(phase);
            level *= keep;
            move *= grow;
        }
    }
}
