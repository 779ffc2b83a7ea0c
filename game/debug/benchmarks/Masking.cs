/// <summary>Finds out which sounds of a recording can be heard among others.</summary>
public static class Masking
{
    private const int Window = 1024, Before = 300;
    private const double LowestHz = 150, HighestHz = 6000, ThirdOctave = 1.26;

    /// <summary>Sounds this much stronger than all others in one band are certainly audible: 3 dB.</summary>
    private const double Clear = 2;

    /// <summary>Counts the sounds that do not stand out from those of other kinds, in any third of an octave, at their loudest moment.</summary>
    /// <param name="recorder">Recording of everything.</param>
    /// <param name="starts">All sounds of one kind.</param>
    public static int CountCovered(SoundRecorder recorder, SoundRecorder.Start[] starts)
    {
        float[] left = new float[recorder.Left.Length], right = new float[left.Length];
        int[] moments = [.. starts.Select(start => Play(start, left, right))];
        return moments.Count(at => at + Window <= left.Length && IsCovered(left, recorder.Left, at) && IsCovered(right, recorder.Right, at));
    }

    private static bool IsCovered(float[] sounds, ReadOnlySpan<float> output, int at)
    {
        var others = new float[Window];
        for (int i = 0; i < Window; i++)
            others[i] = output[at + i] - sounds[at + i];
        double[] kind = Spectrum.Of(sounds, at, Window), rest = Spectrum.Of(others, 0, Window);
        for (double hz = LowestHz; hz < HighestHz; hz *= ThirdOctave)
        {
            int low = (int)(hz * Window / Samples.Rate), high = (int)(hz * ThirdOctave * Window / Samples.Rate) + 1;
            if (kind[low..high].Sum() > Clear * rest[low..high].Sum())
                return false;
        }
        return true;
    }

    /// <summary>Adds the sound in the same way as the mixer.</summary>
    /// <returns>Index just before its loudest moment.</returns>
    private static int Play(SoundRecorder.Start start, float[] left, float[] right)
    {
        float[] clip = start.Clip.Samples!.Channel(0), clipRight = start.Clip.Samples.Channel(1);
        int length = Math.Min((int)((clip.Length - 1) / start.Pitch), left.Length - start.At), loudest = 0;
        float peak = 0;
        for (int i = 0; i < length; i++)
        {
            double position = i * (double)start.Pitch;
            int index = (int)position;
            float part = (float)(position - index), sample = float.Lerp(clip[index], clip[index + 1], part);
            left[start.At + i] += start.ToLeft * sample;
            right[start.At + i] += start.ToRight * float.Lerp(clipRight[index], clipRight[index + 1], part);
            if (MathF.Abs(sample) > peak)
                (peak, loudest) = (MathF.Abs(sample), i);
        }
        return Math.Max(0, start.At + loudest - Before);
    }
}
