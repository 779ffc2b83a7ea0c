using System.Diagnostics;
using Engine.Audio.Synthesis;

/// <summary>Measures playing 200 sounds per second while 60 others are playing, mixing all of them, and reading the game's sounds from their files.</summary>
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

        var mixes = new double[Frames];
        var output = new float[Samples.Rate / FramesPerSecond * 2];
        TimeSpan playing = default;
        long allocated = 0;
        for (int frame = -FramesPerSecond, played = 0; frame < Frames; frame++)
        {
            if (frame == 0)
                (playing, allocated) = (default, GC.GetAllocatedBytesForCurrentThread());
            game.RunFrame(1f / FramesPerSecond);

            long start = Stopwatch.GetTimestamp();
            for (int due = (frame + FramesPerSecond) * PlaysPerSecond / FramesPerSecond; played < due; played++)
                game.Voices.Play(clips[played % clips.Length], 0.8f, 1.02f);
            playing += Stopwatch.GetElapsedTime(start);

            start = Stopwatch.GetTimestamp();
            game.Voices.Render(output);
            mixes[Math.Max(0, frame)] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Console.WriteLine($"{PlaysPerSecond} plays a second over {BusyVoices} busy voices: {playing.TotalMilliseconds / Frames:0.0000} ms a frame, {allocated} bytes allocated in {Frames} frames");
        Array.Sort(mixes);
        Console.WriteLine($"The mix of {game.Voices.PlayingCount} voices, on the thread of the sound device: {mixes[Frames / 2]:0.000} ms a frame, the best {mixes[0]:0.000}");
        ReadSounds();
    }

    /// <summary>Reads all sounds as at the start of the game. The first round creates them if necessary, and is not measured.</summary>
    private static void ReadSounds()
    {
        const int Rounds = 7;
        var cache = new SoundCache(DataFolder.OfSounds(new Options()));
        AudioEvent[] sounds = [.. GameSounds.All.Where(sound => sound.Recipe is not null).DistinctBy(sound => sound.AudioClips)];
        double best = double.MaxValue;
        long bytes = 0;
        for (int round = 0; round <= Rounds; round++)
        {
            bytes = 0;
            long start = Stopwatch.GetTimestamp();
            foreach (AudioEvent sound in sounds)
                bytes += cache.Get(sound.Recipe!, sound.AudioClips.Length).Sum(samples => (long)samples.Count * samples.Channels * sizeof(short));
            if (round > 0)
                best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        Console.WriteLine($"{sounds.Sum(sound => sound.AudioClips.Length)} clips from their files: {best:0} ms on one core, {bytes / 1e6:0.0} MB");
    }
}
