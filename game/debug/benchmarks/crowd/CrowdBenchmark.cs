using System.Diagnostics;
using System.Globalization;

/// <summary>Measures a large battle: simulated only, and drawn without expensive effects.</summary>
public sealed class CrowdBenchmark : Benchmark
{
    private const float StepLength = 0.02f;

    public override void Run(Options options)
    {
        Simulate();
        Draw(options);
    }

    private static void Simulate()
    {
        using var game = new HeadlessGame();
        game.Scenes.Load(CrowdField.Scene);
        TimeSpan warmUp = TimeSpan.FromSeconds(3);          // until the JIT compiler has optimised the code
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < warmUp;)
            game.RunFrame(StepLength);

        game.Scenes.Load(CrowdField.Scene);
        game.RunFrames(500);
        CrowdField field = game.Scenes.Active.Roots[^1].Get<CrowdField>()!;
        field.ResetCounters();
        const int Steps = 3000;
        Time("simulation", Steps, () => game.RunFrame(StepLength));
        Console.WriteLine(field.Check(Steps));
    }

    private static void Draw(Options options)
    {
        using WindowGame game = Player.OpenWindow(options);
        game.Visuals.Settings.Quality = options.Quality ?? Quality.Bare;
        CrowdEnemy.PlacesParts = false;
        game.Scenes.Load(CrowdField.Scene);
        for (int i = 0; i < 100; i++)
            game.DrawFrame(StepLength);
        Time("drawn", 600, () => game.DrawFrame(StepLength));
        if (options.Out is not null)
            game.SavePicture(options.Out);
    }

    private static void Time(string name, int steps, Action step)
    {
        double[] times = new double[steps];
        long memory = GC.GetAllocatedBytesForCurrentThread();
        TimeSpan processor = Process.GetCurrentProcess().TotalProcessorTime;
        long start = Stopwatch.GetTimestamp(), last = start;
        for (int i = 0; i < steps; i++)
        {
            step();
            long now = Stopwatch.GetTimestamp();
            times[i] = Stopwatch.GetElapsedTime(last, now).TotalMilliseconds;
            last = now;
        }
        memory = GC.GetAllocatedBytesForCurrentThread() - memory;
        double total = Stopwatch.GetElapsedTime(start, last).TotalMilliseconds;
        processor = Process.GetCurrentProcess().TotalProcessorTime - processor;
        Array.Sort(times);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"RESULT {name} n=150 median_ms={times[steps / 2]:F3} p99_ms={times[steps * 99 / 100]:F3} mean_ms={total / steps:F3} cpu_ms={processor.TotalMilliseconds / steps:F3} rss_mb={Environment.WorkingSet / 1048576.0:F0} bytes={memory / steps}"));
    }
}
