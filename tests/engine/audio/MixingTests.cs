namespace Engine.Tests.Audio;

/// <summary>Checks the mixed output samples.</summary>
public sealed class MixingTests : IDisposable
{
    private const int TonePeriod = 100;

    /// <summary>Amplitude that the compressor does not change.</summary>
    private const float Soft = 0.05f;

    private readonly HeadlessGame _game = new();
    private readonly string _folder = Directory.CreateTempSubdirectory("sound").FullName;

    private Voices Voices => _game.Voices;

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_loop_causes_no_clicks_when_it_repeats_or_changes()
    {
        Voice loop = Voices.Play(Tone(periods: 7, Soft), volume: 0.5f, pitch: 1.03f, isLoop: true);
        Action[] changes =
        [
            () => { }, () => loop.Volume = 1, () => loop.Pitch = 0.9f,
            () => Voices.Effects.Decibels = -6, () => Voices.PauseAll(Voices.Effects), () => Voices.ResumeAll(Voices.Effects), loop.Stop,
        ];
        float last = 0, steepest = 0, loudest = 0;
        foreach (Action change in changes)
        {
            change();
            foreach (float sample in Render(3000))
            {
                steepest = MathF.Max(steepest, MathF.Abs(sample - last));
                loudest = MathF.Max(loudest, MathF.Abs(sample));
                last = sample;
            }
        }
        Assert.InRange(loudest, Soft * 0.975f, Soft * 1.0125f);
        Assert.InRange(steepest, Soft * 0.0125f, Soft * MathF.Tau / TonePeriod * 1.2f);
        Assert.Equal(0, last);
    }

    [Fact]
    public void Replaced_sound_does_not_cut_off_the_next()
    {
        for (int i = 0; i < Voices.Cap; i++)
            Voices.Play(Tone(periods: 1000), volume: 0.00002f);
        Render(1000);
        Assert.Equal(Voices.Cap, Voices.PlayingCount);
        Voice last = Voices.Play(Tone(periods: 20, Soft));
        Assert.InRange(Render(1000).Max(), Soft * 0.975f, Soft * 1.125f);
        Assert.True(last.IsPlaying);
    }

    [Fact]
    public void Sixty_four_loud_voices_stay_below_full_scale()
    {
        for (int i = 0; i < Voices.Cap; i++)
            Voices.Play(Tone(periods: 1000));
        Assert.InRange(Render(20_000).Max(MathF.Abs), 0.85f, 0.8701f);
    }

    [Fact]
    public void Effects_are_compressed_before_the_volume_of_their_channel()
    {
        Voices.Play(Tone(periods: 7), isLoop: true);
        Render(5 * Samples.Rate);
        // The power of both channels is 0.8 * 0.8 = 0.64, 160 times the threshold. The cube root of that remains as a reduction.
        Assert.Equal(0.8f / 5.43f, Render(1000).Max(), 0.001f);

        Voices.Effects.Decibels = -20;
        Render(1000);
        Assert.Equal(0.08f / 5.43f, Render(1000).Max(), 0.0001f);
    }

    [Fact]
    public void Other_effects_are_half_as_loud_while_an_important_one_plays()
    {
        Voices.Play(Tone(periods: 7, Soft), isLoop: true);
        var alarm = new SoundClip("alarm", 1) { IsImportant = true, Samples = Samples.From([.. Enumerable.Repeat(0.06f, Samples.Rate)]) };
        Voices.Play(alarm);
        float[] output = Render(Samples.Rate)[10_000..40_000];
        Assert.Equal(0.06f + (Soft / 2), output.Max(), 0.0005f);
        _game.Run(seconds: 1.1f);
        Render(2 * Samples.Rate);
        Assert.Equal(Soft, Render(1000).Max(), 0.0005f);
    }

    [Fact]
    public void Many_important_effects_are_compressed_and_silence_the_others_less()
    {
        Voices.Play(Tone(periods: 7, Soft), isLoop: true);
        SoundClip alarm = new("alarm", 1) { IsImportant = true, Samples = Samples.From([.. Enumerable.Repeat(0.2f, Samples.Rate)]) };
        Voices.Play(alarm, isLoop: true);
        Render(5 * Samples.Rate);
        // The power of both channels is 0.08, 8 times the threshold. The cube root of that is 2.
        float[] output = Render(1000);
        Assert.Equal(0.1f, (output.Max() + output.Min()) / 2, 0.0005f);
        Assert.Equal(Soft * 0.75f, (output.Max() - output.Min()) / 2, 0.0005f);
    }

    [Fact]
    public void Loop_that_starts_in_the_middle_of_a_wave_fades_in()
    {
        Voices.Play(new SoundClip("hum", 1) { Samples = Samples.From([.. Enumerable.Repeat(Soft, 1000)]) }, isLoop: true);
        float[] output = Render(1000);
        Assert.InRange(output.Zip(output[1..], (a, b) => MathF.Abs(b - a)).Max(), 0, Soft / 200);
        Assert.Equal(Soft, output[^1], 0.0001f);
    }

    [Fact]
    public void Eight_copies_of_a_loop_have_the_power_of_two()
    {
        SoundClip fire = Tone(periods: 7, Soft / 16);
        for (int i = 0; i < 8; i++)
            Voices.Play(fire, isLoop: true);
        Render(1000);
        Assert.Equal(Soft / 16 * 8 * 0.5f, Render(1000).Max(), 0.0005f);
    }

    [Fact]
    public void Sound_at_a_side_is_as_powerful_as_in_the_middle()
    {
        Voices.Play(Tone(periods: 1000, Soft), side: -0.36f);
        var output = new float[4000];
        Voices.Render(output);
        float[] right = [.. output.Where((_, i) => i % 2 == 1)], left = [.. output.Where((_, i) => i % 2 == 0)];
        Assert.Equal(Soft * 1.1662f, left.Max(), 0.0002f);          // the squares of both factors add up to 2
        Assert.Equal(Soft * 0.8f, right.Max(), 0.0002f);
    }

    [Fact]
    public void Clip_without_samples_is_silent_and_fades_in_later()
    {
        var clip = new SoundClip("late", 2);
        Voices.Play(clip, isLoop: true);
        Assert.Equal(0, Render(1000).Max());
        clip.Samples = Tone(periods: 441 * 2, Soft).Samples;
        Assert.InRange(MathF.Abs(Render(Limiter.Delay + 5)[^1]), 0, Soft / 16);
        Assert.InRange(Render(1000).Max(), Soft * 0.975f, Soft * 1.0125f);
    }

    [Fact]
    public void Streamed_tracks_loop_on_the_exact_sample_and_stay_together()
    {
        const int Length = 50_001;
        using SoundStream first = Stream("first.wav", Length, value: i => (short)(i % 13_000));
        WaitFor(first);
        float[] alone = Render(30_000);
        int beginning = Array.FindIndex(alone, sample => sample > 0) - 1;

        // The second stream starts at the current position of the first one.
        using SoundStream second = Stream("second.wav", Length, value: i => (short)(i % 13_000));
        Render(20_000);
        WaitFor(second);
        WaitFor(first);
        Render(30_000);         // the second stream fades in for 22,050 samples
        float[] both = Render(70_000);
        for (int i = 0; i < both.Length; i++)
        {
            int moment = (80_000 + i - beginning) % Length;
            Assert.Equal(2 * (moment % 13_000) / 32768f, both[i], 0.0001f);
        }
    }

    /// <summary>Waits until the stream's own thread has read enough.</summary>
    private static void WaitFor(SoundStream stream) => Assert.True(SpinWait.SpinUntil(() => stream.SecondsAhead > 2.5f, TimeSpan.FromSeconds(20)));

    /// <summary>Returns the left channel.</summary>
    private float[] Render(int count)
    {
        var output = new float[count * 2];
        Voices.Render(output);
        return [.. output.Where((_, i) => i % 2 == 0)];
    }

    private static SoundClip Tone(int periods, float amplitude = 0.8f)
    {
        float[] wave = [.. Enumerable.Range(0, periods * TonePeriod).Select(i => amplitude * MathF.Sin(MathF.Tau * i / TonePeriod))];
        return new SoundClip("tone", (float)wave.Length / Samples.Rate) { Samples = Samples.From(wave, wave) };
    }

    private SoundStream Stream(string name, int count, Func<int, short> value)
    {
        string path = Path.Combine(_folder, name);
        using (var file = new WaveWriter(path, count, channels: 2))
            file.Write([.. Enumerable.Range(0, count * 2).Select(i => value(i / 2))]);
        return Voices.Stream(path);
    }
}
