using System.Diagnostics;

/// <summary>Measures dragging the map of the Moon.</summary>
public sealed class PlanetMapBenchmark : Benchmark
{
    private const int Frames = 1000;

    public override void Run(Options options)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        LoadManagers(game);
        game.RunFrames(2);
        Task opening = Towns.OpenMoon(hours: 1, "101", "102");
        while (!opening.IsCompleted)
            game.RunFrames();

        var middle = new Vector2(game.Window.Width / 2f, game.Window.Height / 2f);
        game.Pointers.Move(middle);
        game.Pointers.Press();
        foreach (string what in (ReadOnlySpan<string>)["compiling", "at rest", "dragging"])
        {
            long memory = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            for (int i = 0; i < Frames; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * 0.05f);
                if (what != "at rest")
                    game.Pointers.Move(middle + (new Vector2(sin, cos) * 200));
                game.RunFrames();
            }
            double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            Console.WriteLine($"{what,-10} {time / Frames:F3} ms and {(GC.GetAllocatedBytesForCurrentThread() - memory) / Frames} bytes a frame");
        }
    }
}
