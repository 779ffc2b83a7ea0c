namespace Engine.Audio.Synthesis;

/// <summary>How a sound is made, and its place in the mix. Rendering is a pure function of recipe and variant.</summary>
/// <param name="Name">Seeds all chance in it: another name is another take.</param>
/// <param name="Peak">Highest sample in decibels below full scale.</param>
public sealed record Recipe(string Name, double Seconds, double Peak, Func<Take, Wave> Make)
{
    private const double Overlap = 0.4;             // seconds of a loop's end that flow into its beginning

    /// <summary>How much of the room is heard. With 0 the sound has one channel.</summary>
    public double Room { get; init; }

    /// <summary>How long it sounds on.</summary>
    public double RoomSeconds { get; init; } = 0.5;

    /// <summary>The end flows into the beginning.</summary>
    public bool IsLoop { get; init; }

    public Samples Render(int variant)
    {
        ulong seed = (ulong)variant * 7919;
        foreach (char letter in Name)
            seed = seed * 31 + letter;
        using Workshop? shop = Workshop.Open();
        double seconds = IsLoop ? Seconds + Overlap : Seconds;
        Wave dry = Wave.OfSeconds(seconds).Add(Make(new Take(seconds, Chance.Mix(seed)))).High(28);
        float[] left = dry.Samples.ToArray(), right = Room > 0 ? [.. left] : left;
        if (Room > 0)
            AddRoom(left, right);
        if (IsLoop)
            (left, right) = (Join(left), Join(right));
        if (Room <= 0)
            right = left;

        float gain = (float)Math.Pow(10, Peak / 20) / Math.Max(left.Max(MathF.Abs), right.Max(MathF.Abs));
        Finish(left, gain);
        if (Room > 0)
            Finish(right, gain);
        return Samples.From(left, right);
    }

    /// <summary>The blow itself stays in the middle; only the room's answer is wide.</summary>
    private void AddRoom(float[] left, float[] right)
    {
        var room = new Room(RoomSeconds, Math.Clamp(RoomSeconds * 0.5, 0.2, 1), 0.4);
        float[] wetLeft = new float[left.Length], wetRight = new float[left.Length];
        room.Process(left, left, wetLeft, wetRight, 0);
        for (int i = 0; i < left.Length; i++)
        {
            left[i] += wetLeft[i] * (float)Room;
            right[i] += wetRight[i] * (float)Room;
        }
    }

    private void Finish(float[] samples, float gain)
    {
        int fade = IsLoop ? 0 : (int)Math.Min(0.2 * samples.Length, 0.09 * Samples.Rate);
        for (int i = 0; i < samples.Length; i++)
        {
            int left = samples.Length - 1 - i;
            samples[i] *= gain * (left < fade ? 0.5f - 0.5f * MathF.Cos(MathF.PI * left / fade) : 1);
        }
    }

    /// <summary>What was rendered beyond the end fades out over the beginning that fades in.</summary>
    private static float[] Join(float[] samples)
    {
        int extra = (int)(Overlap * Samples.Rate), length = samples.Length - extra;
        float[] loop = samples[..length];
        for (int i = 0; i < extra; i++)
        {
            float x = MathF.PI / 2 * i / extra;
            loop[i] = samples[i] * MathF.Sin(x) + samples[length + i] * MathF.Cos(x);
        }
        return loop;
    }
}
