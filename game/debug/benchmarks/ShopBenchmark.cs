using System.Diagnostics;

/// <summary>Opens the page with the most cards repeatedly, and prints the longest frame.</summary>
public sealed class ShopBenchmark : Benchmark
{
    private const int Rounds = 40, RoundsWithPicture = 3;
    private const float FrameLength = 1 / 60f;

    public override void Run(Options options)
    {
        using (var game = new HeadlessGame(BootstrapInstaller.Install))
            Run("laid out, not drawn", game, Rounds, () => game.RunFrame(FrameLength));
        using (WindowGame game = Player.OpenWindow(Options.Read(["bench", "--size", "1280x720", "--quality", "low"])))
            Run("with its picture", game, RoundsWithPicture, () => game.DrawFrame(FrameLength));
    }

    private static void Run(string what, Game game, int rounds, Action runFrame)
    {
        LoadManagers(game);
        runFrame();
        runFrame();
        ProgressManager.Buildings.OfType<ShopCOC>().Single().TryEquipReplace(0);
        Task opening = Towns.Open(wave: 50, gold: 1_000_000, crystals: 10_000);
        while (!opening.IsCompleted)
            runFrame();
        FakeMouse.Click(MainMenuPanels.Instance!.toTownButton);
        WorstFrame(game, runFrame);

        MeasureMoney();

        double first = 0;
        List<double> worst = [], rest = [];
        for (int round = 0; round <= rounds; round++)
        {
            FakeMouse.Click(MainMenu.Instance!.buildingSlots[0]);
            double opened = WorstFrame(game, runFrame);
            if (round == 0)
                first = opened;
            else
                worst.Add(opened);
            rest.Add(WorstFrame(game, runFrame));
            game.Keyboard.Tap(Key.Escape);
            WorstFrame(game, runFrame);
        }
        Console.WriteLine($"Skill page, worst frame ({what}): {Median(worst):F2} ms; {first:F1} ms for the first opening; {Median(rest):F2} ms while it stays open");
    }

    /// <summary>Measures a change of the gold, after which every badge is checked.</summary>
    private static void MeasureMoney()
    {
        const int Changes = 200;
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < Changes; i++)
            ProgressManager.Instance.SetPlayerCoins(i);
        Console.WriteLine($"A change of money: {Stopwatch.GetElapsedTime(start).TotalMilliseconds / Changes:F3} ms");
        ProgressManager.Instance.SetPlayerCoins(1_000_000);
    }

    private static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);

    /// <summary>Returns the longest frame of one second, in milliseconds.</summary>
    private static double WorstFrame(Game game, Action runFrame)
    {
        double worst = 0, end = game.Clock.RealNow + 1;
        while (game.Clock.RealNow < end)
        {
            long start = Stopwatch.GetTimestamp();
            runFrame();
            worst = Math.Max(worst, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return worst;
    }
}
