namespace Engine.Audio;

/// <summary>Sound as numbers: 44,100 moments a second, one or two channels, 16 bits each.</summary>
public sealed class Samples
{
    public const int Rate = 44100;

    /// <param name="data">With two channels: left, right, left, right ...</param>
    public Samples(ReadOnlySpan<short> data, int channels)
    {
        if (channels is not (1 or 2) || data.Length < channels || data.Length % channels != 0)
            throw new ArgumentException($"{data.Length} numbers are no sound of {channels} channels.", nameof(data));
        Channels = channels;
        Count = data.Length / channels;
        // The first moment stands once more behind the last one, so that a voice can always look one ahead, also in a loop.
        Data = [.. data, .. data[..channels]];
    }

    public int Channels { get; }

    /// <summary>How many moments it has.</summary>
    public int Count { get; }

    internal short[] Data { get; }

    public ReadOnlySpan<short> AsSpan() => Data.AsSpan(0, Count * Channels);

    /// <summary>One channel as numbers between -1 and 1.</summary>
    public float[] Channel(int channel)
    {
        var result = new float[Count];
        for (int i = 0; i < result.Length; i++)
            result[i] = Data[(i * Channels) + Math.Min(channel, Channels - 1)] / 32768f;
        return result;
    }

    /// <summary>The same array twice makes one channel.</summary>
    public static Samples From(float[] left, float[] right)
    {
        int channels = ReferenceEquals(left, right) ? 1 : 2;
        var data = new short[left.Length * channels];
        for (int i = 0; i < left.Length; i++)
        {
            data[i * channels] = ToShort(left[i]);
            data[(i * channels) + channels - 1] = ToShort(right[i]);
        }
        return new Samples(data, channels);
    }

    internal static short ToShort(float sample) => (short)Math.Clamp(MathF.Round(sample * 32767), -32767, 32767);
}
