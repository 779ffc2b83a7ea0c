using System.Runtime;

/// <summary>Plays a full late wave on "low" and "medium", and measures the game's code, the drawing, and each pass as soon as there are 80 enemies.</summary>
public sealed class LateWaveBenchmark : Benchmark
{
    private const int Wave = 45, FullBattle = 80, FramesToPicture = 60;
    private const float FrameLength = 1 / 60f, TooLong = 8;

    public override void Run(Options options)
    {
        Console.WriteLine($"Wave {Wave} at 1280 x 720, without its loading:");
        foreach (string quality in options.Quality is { } chosen ? new[] { chosen.Name } : ["low", "medium"])
            Play(quality);
    }

    private static void Play(string quality)
    {
        using WindowGame game = Player.OpenWindow(Options.Read(["bench", "--size", "1280x720", "--quality", quality]), DiskFolder.OpenTemporary());
        Player.WarmUp();                // in the game this happens while the player looks at the menu
        LoadManagers(game);
        game.SkipFrame(FrameLength);
        Gunner.Add();
        ILoadingScreen loading = game.Scenes.Persistent.Container.Get<ILoadingScreen>();
        Battles.Start(Wave, Loadout.EquipFor(Wave)).Forget();
        do
            game.DrawFrame(FrameLength);
        while (!loading.IsFullHided || !EnemySpawner.Instance.Exists());

        List<double> code = new(20_000), drawing = new(400);
        var saves = new SavingFrames();
        string passes = "";
        long memory = GC.GetTotalAllocatedBytes();
        TimeSpan compiling = JitInfo.GetCompilationTime(currentThread: true), collecting = GC.GetTotalPauseDuration();
        int peak = 0;
        while (!Battles.IsOver)
        {
            code.Add(saves.Time(() => game.SkipFrame(FrameLength)));
            if (code.Count % FramesToPicture == 0)
            {
                game.DrawFrame(0);          // The next frame uses results of the previous drawing, as in the real game.
                drawing.Add(TimeFrame(game, 0));
            }
            peak = Math.Max(peak, EnemyManager.Instance!.GetActiveCount());
            if (passes == "" && peak >= FullBattle)
                passes = MeasurePasses(game);
        }
        memory = GC.GetTotalAllocatedBytes() - memory;
        compiling = JitInfo.GetCompilationTime(currentThread: true) - compiling;
        collecting = GC.GetTotalPauseDuration() - collecting;
        code.Sort();
        drawing.Sort();
        Console.WriteLine($"{quality,-8}code {code[code.Count / 2]:0.00} ms, the worst {code[^1]:0.0}, {code.Count(time => time > TooLong)} of {code.Count} above {TooLong}; drawing {drawing[drawing.Count / 2]:0.0} ms, "
            + $"nine of ten below {drawing[drawing.Count * 9 / 10]:0.0}; up to {peak} enemies, {memory / 1e6:0} MB allocated; {compiling.TotalMilliseconds:0} ms of compiling, {collecting.TotalMilliseconds:0} ms of garbage collection");
        Console.WriteLine($"        {passes}");
        Console.WriteLine($"        {saves}");
    }

    /// <summary>Returns the shortest time of each pass. Their sum is longer than a frame, in which they overlap.</summary>
    private static string MeasurePasses(WindowGame game)
    {
        const int Frames = 50;
        Pass[] passes = Enum.GetValues<Pass>();
        double[] best = [.. passes.Select(_ => double.MaxValue)];
        double frame = Enumerable.Range(0, Frames).Min(_ => TimeFrame(game, 0));
        game.Renderer.Times.IsOn = true;
        for (int i = 0; i < Frames; i++)
        {
            game.DrawFrame(0);
            foreach (Pass pass in passes)
                best[(int)pass] = Math.Min(best[(int)pass], game.Renderer.Times[pass]);
        }
        game.Renderer.Times.IsOn = false;
        Renderer renderer = game.Renderer;
        return $"with {FullBattle} enemies {frame:0.0} ms: {string.Join(", ", passes.Where(pass => best[(int)pass] > 0.01).Select(pass => $"{pass} {best[(int)pass]:0.0}"))}; "
            + $"{renderer.Draws} draws, {renderer.Triangles} triangles, {renderer.Sprites} sprites";
    }
}
