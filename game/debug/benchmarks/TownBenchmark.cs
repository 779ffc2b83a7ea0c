using System.Diagnostics;

/// <summary>Measures the complete town: its set-up, its frames at rest, and opening its panels and windows again.</summary>
public sealed class TownBenchmark : Benchmark
{
    private const int Visits = 3, FramesAtRest = 500;
    private const float FrameLength = 1 / 50f;

    public override void Run(Options options)
    {
        RunHeadless();
        RunInWindow();
    }

    /// <summary>Measures the same visits with all meshes and textures, and the cost of the two views.</summary>
    private static void RunInWindow()
    {
        foreach (string quality in (ReadOnlySpan<string>)["low", "medium"])
        {
            using WindowGame game = Player.OpenWindow(Options.Read(["bench", "--size", "1280x720", "--quality", quality]), DiskFolder.OpenTemporary());
            LoadManagers(game);
            game.SkipFrame(FrameLength);
            Loadout.EquipEverything();
            for (int visit = 1; visit <= Visits; visit++)
            {
                Task opening = Towns.Open(wave: 50, gold: 1_000_000, crystals: 10_000);
                double total = 0, worst = 0;
                while (!opening.IsCompleted)
                {
                    double time = TimeFrame(game, FrameLength);
                    total += time;
                    worst = Math.Max(worst, time);
                }
                Console.WriteLine($"{quality}, set-up with picture, visit {visit}: {total:F0} ms, worst frame {worst:F0}");
            }
            Console.WriteLine($"{quality}, base: {MeanFrame(game):F1} ms");
            var saves = new SavingFrames();
            for (int i = 0; i < FramesAtRest; i++)
            {
                saves.Time(() => game.SkipFrame(FrameLength));
                Thread.Sleep(10);       // at full speed, a save would take hundreds of frames
            }
            Console.WriteLine($"{quality}, base without drawing: {saves}");
            FakeMouse.Click(MainMenuPanels.Instance!.toTownButton);
            double worstOfScroll = WorstFrame(game);
            Console.WriteLine($"{quality}, worst frame of the scroll {worstOfScroll:F0} ms; town: {MeanFrame(game):F1} ms");
            FakeMouse.Click(MainMenu.Instance!.buildingSlots[4]);
            Console.WriteLine($"{quality}, worst frame of a zoom to a building {WorstFrame(game):F0} ms");
            ProgressManager.Buildings[0].TryDeequip();
            MainMenu.Instance.ShowBuildingsList();
            Console.WriteLine($"{quality}, worst frame of the building list {WorstFrame(game):F0} ms");
        }
    }

    private static double WorstFrame(WindowGame game) => Enumerable.Range(0, 50).Max(_ => TimeFrame(game, FrameLength));

    private static double MeanFrame(WindowGame game) => Enumerable.Range(0, 30).Average(_ => TimeFrame(game, FrameLength));

    private static void RunHeadless()
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        LoadManagers(game);
        game.RunFrames(2);
        Loadout.EquipEverything();
        for (int visit = 1; visit <= Visits; visit++)
        {
            Task opening = Towns.Open(wave: 50, gold: 1_000_000, crystals: 10_000);
            Report($"Set-up, visit {visit}", game, () => !opening.IsCompleted);
        }

        game.Run(seconds: 2);
        int frames = 0;
        Report("At rest", game, () => frames++ < FramesAtRest);
        for (int opening = 1; opening <= Visits; opening++)
        {
            FakeMouse.Click(MainMenu.Instance!.turretSlots[0]);
            ReportSecond($"Panel of a turret, opened for the {opening}. time", game);
            game.Keyboard.Tap(Key.Escape);
            ReportSecond($"Weapon list, opened for the {opening}. time", game);
            game.Keyboard.Tap(Key.Escape);
            game.Run(seconds: 1);
        }
        foreach ((string window, Button button) in new[] { ("Crystal shop", PlayerResources.Instance!.PlusButton!), ("Daily rewards", MainMenuPanels.Instance!._dailyRewards) })
        {
            for (int opening = 1; opening <= Visits; opening++)
            {
                FakeMouse.Click(button);
                ReportSecond($"{window}, opened for the {opening}. time", game);
                game.Keyboard.Tap(Key.Escape);
                game.Run(seconds: 1);
            }
        }
    }

    private static void ReportSecond(string what, HeadlessGame game)
    {
        double end = game.Clock.RealNow + 1;
        Report(what, game, () => game.Clock.RealNow < end);
    }

    /// <summary>Runs frames while a condition is true, and prints their duration.</summary>
    private static void Report(string what, HeadlessGame game, Func<bool> goesOn)
    {
        double total = 0, worst = 0;
        int frames = 0;
        long memory = GC.GetAllocatedBytesForCurrentThread();
        for (; goesOn(); frames++)
        {
            long start = Stopwatch.GetTimestamp();
            game.RunFrames();
            double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            total += time;
            worst = Math.Max(worst, time);
        }
        memory = GC.GetAllocatedBytesForCurrentThread() - memory;
        Console.WriteLine($"{what,-45}{total,8:F1} ms in {frames,3} frames, mean {total / frames:F3}, worst {worst,6:F2}, {memory / 1024,6} KB");
    }
}
