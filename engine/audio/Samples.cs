namespace Engine.Audio;

/// <summary>Audio data: 44,100 samples per second, one or two channels, 16 bits each.</summary>
public sealed class Samples
{
    public const int Rate = 44100;

    private Samples(int channels, int count)
    {
        Channels = channels;
        Count = count;
        Data = new short[(count + 1) * channels];
    }

    public int Channels { get; }

    /// <summary>Number of samples per channel.</summary>
    public int Count { get; }

    /// <summary>
    /// With two channels interleaved: left, right, left, right ... The first sample is repeated after the last, so that
    /// interpolation can always read one ahead, also in a loop.
    /// </summary>
    internal short[] Data { get; }

    public ReadOnlySpan<short> AsSpan() => Data.AsSpan(0, Count * Channels);

    /// <summary>Returns one channel as numbers between -1 and 1.</summary>
    public float[] Channel(int channel)
    {
        var result = new float[Count];
        for (int i = 0; i < result.Length; i++)
            result[i] = Data[(i * Channels) + Math.Min(channel, Channels - 1)] / 32768f;
        return result;
    }

    /// <param name="right">Empty: one channel.</param>
    public static Samples From(ReadOnlySpan<float> left, ReadOnlySpan<float> right = default)
    {
        var samples = new Samples(right.IsEmpty ? 1 : 2, left.Length);
        for (int i = 0; i < left.Length; i++)
        {
            samples.Data[i * samples.Channels] = ToShort(left[i]);
            if (!right.IsEmpty)
                samples.Data[(i * 2) + 1] = ToShort(right[i]);
        }
        samples.Close();
        return samples;
    }

    /// <summary>Creates samples that a callback fills.</summary>
    internal static Samples Read(int channels, int count, Action<Span<short>> read)
    {
        var samples = new Samples(channels, count);
        read(samples.Data.AsSpan(0, count * channels));
        samples.Close();
        return samples;
    }

    internal static short ToShort(float sample) => (short)Math.Clamp(MathF.Round(sample * 32767), -32767, 32767);

    private void Close() => Data.AsSpan(0, Channels).CopyTo(Data.AsSpan(Count * Channels));
}
