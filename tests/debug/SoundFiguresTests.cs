namespace Tests.Debug;

/// <summary>Signals whose loudness and peak are known by calculation.</summary>
public sealed class SoundFiguresTests
{
    /// <summary>A tone near 1 kHz in both channels is as loud as its amplitude in decibels. One channel alone is 3 dB less.</summary>
    [Theory]
    [InlineData(997, -23, 0, -23)]
    [InlineData(997, -18, 10, -18)]             // silence does not count
    [InlineData(60, -18, 0, -21.6)]             // 2.9 dB less from a high-pass filter at 38 Hz, and without the 0.7 dB that 1 kHz gains
    public void Loudness_of_a_tone(double hz, double decibels, int secondsOfSilence, double expected)
    {
        float[] tone = [.. Tone(hz, decibels, 10), .. new float[secondsOfSilence * Samples.Rate]];
        Assert.Equal(expected, new SoundFigures(Samples.From(tone, tone)).MeanLoudness, 0.1);
        Assert.Equal(expected - 3.01, new SoundFigures(Samples.From(tone, new float[tone.Length])).MeanLoudness, 0.1);
    }

    /// <summary>At a quarter of the sample rate, all samples can lie at 0.707 of the peak.</summary>
    [Fact]
    public void True_peak_between_two_samples()
    {
        float[] tone = [.. Enumerable.Range(0, 4000).Select(i => 0.5f * MathF.Sin(MathF.PI * ((i / 2f) + 0.25f)))];
        var figures = new SoundFigures(Samples.From(tone, tone));
        Assert.Equal(-9.03, figures.Peak, 0.02);
        Assert.Equal(-6.02, figures.TruePeak, 0.1);
    }

    private static IEnumerable<float> Tone(double hz, double decibels, int seconds) =>
        Enumerable.Range(0, seconds * Samples.Rate).Select(i => (float)(Math.Pow(10, decibels / 20) * Math.Sin(Math.Tau * hz * i / Samples.Rate)));
}
