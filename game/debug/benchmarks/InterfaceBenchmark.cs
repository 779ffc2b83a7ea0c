using System.Diagnostics;
using System.Globalization;

/// <summary>Measures a full HUD: frames with it, minus frames without it.</summary>
public sealed class InterfaceBenchmark : Benchmark
{
    private const float FrameLength = 1 / 60f;

    private static readonly SceneTemplate s_hud = new("Hud", scene => scene.Add("Hud", SampleHud.Build));

    public override void Run(Options options)
    {
        using (var simulated = new HeadlessGame())
        {
            simulated.Scenes.Load(s_hud);
            Measure("A frame without drawing", () => simulated.RunFrame(FrameLength));
        }

        using WindowGame game = Player.OpenWindow(options);
        double empty = Time(game, new SceneTemplate("Nothing", _ => { }), out _);
        double full = Time(game, s_hud, out double bytes);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{game.Window.Width}x{game.Window.Height}: {full - empty:F2} ms a frame, {bytes:F0} bytes, {game.Interface.Records} records in {game.Interface.Draws} draw call"));
    }

    /// <summary>Drawing without a graphics card continues after the call has returned, so only whole frames can be compared. Returns the best group.</summary>
    private static double Time(WindowGame game, SceneTemplate scene, out double bytes)
    {
        const int Groups = 20, Frames = 30;
        game.Scenes.Load(scene);
        // Until the countdowns have shown every digit, because glyphs are created at their first use.
        for (int i = 0; i < 500; i++)
            game.DrawFrame(FrameLength);

        double best = double.MaxValue;
        long memory = GC.GetAllocatedBytesForCurrentThread();
        for (int group = 0; group < Groups; group++)
        {
            long start = Stopwatch.GetTimestamp();
            for (int i = 0; i < Frames; i++)
                game.DrawFrame(FrameLength);
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames);
        }
        bytes = (GC.GetAllocatedBytesForCurrentThread() - memory) / (double)(Groups * Frames);
        return best;
    }
}
