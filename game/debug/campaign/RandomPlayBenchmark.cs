using System.Diagnostics;

/// <summary>Plays with random input for five minutes of real time, from a new and from a late save in turns. Prints the memory in use, and each fault with the input that led to it.</summary>
public sealed class RandomPlayBenchmark : Benchmark
{
    private const int RealMinutes = 5, MostMinutes = 120;

    private readonly long _start = Stopwatch.GetTimestamp();

    private bool IsOver => Stopwatch.GetElapsedTime(_start).TotalMinutes > RealMinutes;

    /// <summary>"new" or "late" chooses the save.</summary>
    public override void Run(Options options)
    {
        for (int seed = options.Seed; !IsOver; seed++)
        {
            foreach (string save in new[] { "new", "late" }.Where(save => options.Arguments.Count == 0 || options.Arguments.Contains(save)))
                Play(seed, save);
        }
    }

    private void Play(int seed, string save)
    {
        Console.WriteLine($"\nSeed {seed}, {save} save");
        using var play = new RandomPlay(seed, isLate: save == "late");
        play.CameHome += () => Console.WriteLine($"{play.Minutes,6:0} min  {GC.GetTotalMemory(forceFullCollection: true) / 1024f / 1024:0.0} MB  wave {ProgressManager.Instance.GetCurrentWave()}");
        try
        {
            while (!IsOver && play.Minutes < MostMinutes)
                play.Play(minutes: 1);
        }
        catch (Exception exception) when (exception is CheckFailedException or LoggedErrorException)
        {
            Console.WriteLine($"After {play.Minutes:0.0} minutes: {exception.Message}\nInput: {play.LatestInput}");
        }
    }
}
