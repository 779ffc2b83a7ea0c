using System.Diagnostics;

/// <summary>Measures drawing a staged battle: whole frames, and then the duration of each pass.</summary>
public sealed class FieldBenchmark : Benchmark
{
    private const int Marching = 40 * 60, Warming = 30, Frames = 100, MeasuredFrames = 40;
    private const float FrameLength = 1 / 60f;

    public override void Run(Options options)
    {
        long start = Stopwatch.GetTimestamp();
        using WindowGame game = Player.OpenWindow(options);
        Console.WriteLine($"{Stopwatch.GetElapsedTime(start).TotalMilliseconds:N0} ms until the window is open");
        game.Visuals.Settings.Quality = options.Quality ?? Quality.Low;
        game.Scenes.Load(DeveloperScenes.Find("Field").Template);
        game.DrawFrame(FrameLength);
        Console.WriteLine($"{Stopwatch.GetElapsedTime(start).TotalMilliseconds:N0} ms until the battle is seen");

        for (int i = 0; i < Marching; i++)          // until all pools are large enough
            game.SkipFrame(FrameLength);
        foreach (Quality quality in options.Quality is { } one ? [one] : Quality.All.Take(3))
        {
            game.Visuals.Settings.Quality = quality;
            MeasureFrames(game);
            MeasurePasses(game);
        }
    }

    private static void MeasureFrames(WindowGame game)
    {
        for (int i = 0; i < Warming; i++)
            game.DrawFrame(FrameLength);

        var times = new double[Frames];
        double logic = 0;
        TimeSpan work = Environment.CpuUsage.TotalTime;
        long memory = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            game.SkipFrame(FrameLength);
            logic += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            start = Stopwatch.GetTimestamp();
            game.DrawFrame(0);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        memory = GC.GetAllocatedBytesForCurrentThread() - memory;
        work = Environment.CpuUsage.TotalTime - work;

        Array.Sort(times);
        Renderer renderer = game.Renderer;
        Console.WriteLine();
        Console.WriteLine($"{renderer.Quality.Name}: {times[Frames / 2]:F1} ms a frame, the best tenth {times[Frames / 10]:F1}, the worst {times[Frames * 9 / 10]:F1}; "
            + $"{work.TotalMilliseconds / Frames:F0} ms of all processors together; {logic / Frames:F2} ms for the battle itself; {memory / Frames} bytes allocated");
        Console.WriteLine($"{renderer.Draws} draws, {renderer.Solids} solids, {renderer.Triangles} triangles, {renderer.Sprites} sprites");
    }

    private static void MeasurePasses(WindowGame game)
    {
        Pass[] passes = Enum.GetValues<Pass>();
        var times = new double[passes.Length, MeasuredFrames];
        game.Renderer.Times.IsOn = true;
        for (int frame = 0; frame < MeasuredFrames; frame++)
        {
            game.DrawFrame(FrameLength);
            foreach (Pass pass in passes)
                times[(int)pass, frame] = game.Renderer.Times[pass];
        }
        game.Renderer.Times.IsOn = false;
        foreach (Pass pass in passes)
            Console.WriteLine($"  {pass,-8} {Enumerable.Range(0, MeasuredFrames).Select(frame => times[(int)pass, frame]).Order().ElementAt(MeasuredFrames / 2),6:F2} ms");
    }
}
