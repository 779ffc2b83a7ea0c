using System.Diagnostics;

/// <summary>Measures playing 200 sounds per second while 60 others are playing, and mixing all of them.</summary>
public sealed class SoundBenchmark : Benchmark
{
    private const int Frames = 6000;
    private const int FramesPerSecond = 60;
    private const int PlaysPerSecond = 200;
    private const int BusyVoices = 60;

    public override void Run(Options options)
    {
        using var game = new HeadlessGame();
        float[] wave = [.. Enumerable.Range(0, Samples.Rate).Select(i => 0.01f * MathF.Sin(i * 0.05f))];
        SoundClip[] clips = [.. Enumerable.Range(0, 40).Select(i => new SoundClip($"test {i}", 1) { Samples = Samples.From(wave, [.. wave]) })];
        for (int i = 0; i < BusyVoices; i++)
            game.Voices.Play(clips[i % clips.Length], isLoop: true);

        var output = new float[Samples.Rate / FramesPerSecond * 2];
        TimeSpan playing = default, mixing = default;
        long allocated = 0;
        for (int frame = -FramesPerSecond, played = 0; frame < Frames; frame++)
        {
            if (frame == 0)
                (playing, mixing, allocated) = (default, default, GC.GetAllocatedBytesForCurrentThread());
            game.RunFrame(1f / FramesPerSecond);

            long start = Stopwatch.GetTimestamp();
            for (int due = (frame + FramesPerSecond) * PlaysPerSecond / FramesPerSecond; played < due; played++)
                game.Voices.Play(clips[played % clips.Length], 0.8f, 1.02f);
            playing += Stopwatch.GetElapsedTime(start);

            start = Stopwatch.GetTimestamp();
            game.Voices.Render(output);
            mixing += Stopwatch.GetElapsedTime(start);
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Console.WriteLine($"{PlaysPerSecond} plays a second over {BusyVoices} busy voices: {playing.TotalMilliseconds / Frames:0.0000} ms a frame, {allocated} bytes allocated in {Frames} frames");
        Console.WriteLine($"The mix of {game.Voices.PlayingCount} voices, on the thread of the sound device: {mixing.TotalMilliseconds / Frames:0.000} ms a frame");
    }
}
