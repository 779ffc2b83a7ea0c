/// <summary>Measures the window of wave rewards: its list, scrolling, and opening it again.</summary>
public sealed class TrackBenchmark : Benchmark
{
    private const float FrameLength = 1 / 50f, ScrollStep = 25;
    private const int Openings = 3;

    public override void Run(Options options)
    {
        using WindowGame game = Player.OpenWindow(Options.Read(["bench", "--size", "1280x720", "--quality", "low"]));
        LoadManagers(game);
        game.SkipFrame(FrameLength);
        Task town = Towns.Open(wave: 30, gold: 0, crystals: 0);
        while (!town.IsCompleted)
            game.DrawFrame(FrameLength);
        Measure($"GetItems, {Window_WaveProgress.GetItems().Length} entries", () => Window_WaveProgress.GetItems());

        Console.WriteLine($"The town without a window: {Enumerable.Range(0, 30).Average(_ => TimeFrame(game, FrameLength)):F1} ms a frame");
        for (int opening = 1; opening <= Openings; opening++)
        {
            Task<Window_WaveProgress> window = WindowManager.CreateWindowAsync(WindowHandlers.WaveProgress);
            double worst = Enumerable.Range(0, 50).Max(_ => TimeFrame(game, FrameLength));
            Console.WriteLine($"Opened for the {opening}. time: worst frame {worst:F1} ms");
            if (opening == Openings)
                Scroll(game, window.Result._scroll);
            window.Result.Close();
            for (int i = 0; i < 50; i++)
                game.DrawFrame(FrameLength);
        }
    }

    private static void Scroll(WindowGame game, CellList list)
    {
        list.MoveContentBy(list.Scroll.Offset);
        for (int i = 0; i < 50; i++)
            game.DrawFrame(FrameLength);        // locks open
        long leastMemory = long.MaxValue;
        double worst = 0;
        int frames = 0;
        for (; list.Scroll.Offset < list.Scroll.Furthest; frames++)
        {
            long memory = GC.GetAllocatedBytesForCurrentThread();
            list.MoveContentBy(-ScrollStep);
            worst = Math.Max(worst, TimeFrame(game, FrameLength));
            leastMemory = Math.Min(leastMemory, GC.GetAllocatedBytesForCurrentThread() - memory);
        }
        Console.WriteLine($"Scrolled to the end in {frames} frames: {list.Scroll.Content.Object.Children.Count} cells, worst frame {worst:F1} ms, {leastMemory} bytes between two changes of a cell");
    }
}
