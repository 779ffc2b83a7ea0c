using System.Diagnostics;

/// <summary>The map of the Moon while it is dragged.</summary>
public sealed class PlanetMapBenchmark : Benchmark
{
    private const int Frames = 1000;

    public override void Run(Options options)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new SceneTemplate("Managers", _ => ManagersStarter.All.Instantiate()));
        game.RunFrames(2);
        Task opening = Towns.OpenMoon(hours: 1, "101", "102");
        while (!opening.IsCompleted)
            game.RunFrames();

        var middle = new Vector2(game.Window.Width / 2f, game.Window.Height / 2f);
        game.Pointers.Move(middle);
        game.Pointers.Press();
        Drag(game, middle, Frames);         // everything is compiled by now
        long memory = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
        Drag(game, middle, Frames);
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        Console.WriteLine($"Dragging: {time / Frames:F3} ms and {(GC.GetAllocatedBytesForCurrentThread() - memory) / Frames} bytes a frame");
    }

    private static void Drag(HeadlessGame game, Vector2 middle, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * 0.05f);
            game.Pointers.Move(middle + (new Vector2(sin, cos) * 200));
            game.RunFrames();
        }
    }
}
