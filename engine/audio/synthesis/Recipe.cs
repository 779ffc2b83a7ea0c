namespace Engine.Audio.Synthesis;

/// <summary>Defines how a sound is synthesised, and its level in the mix. The result depends only on recipe and variant.</summary>
/// <param name="Name">Seed of all random values.</param>
/// <param name="Peak">Highest sample in decibels relative to full scale.</param>
public sealed record Recipe(string Name, double Seconds, double Peak, Func<Take, Wave> Make)
{
    private const double Overlap = 0.4;             // seconds of a loop's end that are mixed into its beginning

    /// <summary>Number of different takes, from which one is drawn each time. Frequent sounds need more.</summary>
    public int Variants { get; init; } = 3;

    /// <summary>Amount of reverb. At 0 the sound has one channel.</summary>
    public double Room { get; init; }

    /// <summary>Length of the reverb.</summary>
    public double RoomSeconds { get; init; } = 0.5;

    /// <summary>Mixes the end into the beginning.</summary>
    public bool IsLoop { get; init; }

    /// <summary>Has notes that fit the music, so its pitch must not vary.</summary>
    public bool IsTuned { get; init; }

    /// <summary>The player must hear it. Other effects are quieter meanwhile.</summary>
    public bool IsImportant { get; init; }

    public Samples Render(int variant)
    {
        ulong seed = (ulong)variant * 7919;
        foreach (char letter in Name)
            seed = seed * 31 + letter;
        using SampleBuffers? buffers = SampleBuffers.Open();
        int length = (int)Math.Round(Seconds * Samples.Rate), overlap = IsLoop ? (int)(Overlap * Samples.Rate) : 0;
        var take = new Take((double)(length + overlap) / Samples.Rate, SoundRandom.Mix(seed));
        Wave left = new Wave(length + overlap).Add(Make(take)).High(28), right = left;
        if (Room > 0)
        {
            // The direct sound stays in the centre; only the reverb is stereo.
            var room = new Room(RoomSeconds, Math.Clamp(RoomSeconds * 0.5, 0.2, 1), 0.4);
            Wave wetLeft = new(left.Length), wetRight = new(left.Length);
            room.Process(left.Samples, left.Samples, wetLeft.Samples, wetRight.Samples, 0);
            (left, right) = (left + wetLeft * Room, left + wetRight * Room);
        }
        Finish(left, length);
        if (Room > 0)
            Finish(right, length);

        double gain = Math.Pow(10, Peak / 20) / Math.Max(left.Peak(), right.Peak());
        Span<float> first = left.Gain(gain).Samples[..length];
        return Samples.From(first, Room > 0 ? right.Gain(gain).Samples[..length] : default);
    }

    /// <summary>Mixes a loop's end into its beginning. Any other sound is faded out.</summary>
    private void Finish(Wave wave, int length)
    {
        Span<float> samples = wave.Samples[..length], beyond = wave.Samples[length..];
        for (int i = 0; i < beyond.Length; i++)
        {
            float x = MathF.PI / 2 * i / beyond.Length;
            samples[i] = samples[i] * MathF.Sin(x) + beyond[i] * MathF.Cos(x);
        }
        beyond.Clear();

        int fade = IsLoop ? 0 : (int)Math.Min(0.2 * length, 0.09 * Samples.Rate);
        for (int i = 0; i < fade; i++)
            samples[^(i + 1)] *= 0.5f - 0.5f * MathF.Cos(MathF.PI * i / fade);
    }
}
