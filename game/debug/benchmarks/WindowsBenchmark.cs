using System.Diagnostics;

/// <summary>Opens and closes a window with 60 widgets, and prints the longest frame.</summary>
public sealed class WindowsBenchmark : Benchmark
{
    private const int Rounds = 200, Widgets = 60;

    private static readonly Template s_crowded = Template.Of("Windows/Crowded", o =>
    {
        Image panel = o.Window("Crowded", 1800, 1000);
        Grid cells = panel.Grid(new Vector2(270, 68)).Fill(44, 112, 44, 44);
        for (int i = 0; i < Widgets / 3; i++)
        {
            cells.Button($"Button {i}");
            cells.Slider(i, 0, Widgets);
            cells.Toggle(i % 2 == 0);
        }
        o.Add(new SimpleWindow { ShowDuration = 0.28f, CloseButton = panel.CloseCross() });
    });

    public override void Run(Options options)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Assets.Add(s_crowded.Id, () => s_crowded);
        game.Scenes.Load(EmptyScenes.EmptyScene);
        game.RunFrames();

        double first = OpenAndClose(game);
        double[] worst = [.. Enumerable.Range(0, Rounds).Select(_ => OpenAndClose(game)).Order()];
        Console.WriteLine($"A window with {Widgets} widgets, its worst frame (laid out, not drawn): {worst[Rounds / 2]:F2} ms; {first:F1} ms for the first one of the run");
    }

    private static double OpenAndClose(HeadlessGame game)
    {
        long start = Stopwatch.GetTimestamp();
        SimpleWindow window = WindowManager.CreateWindowImmediate(new TWindowHandler<SimpleWindow>(s_crowded.Id));
        window.Opened += opened => opened.Close();
        double worst = 0;
        for (; window.Exists(); start = Stopwatch.GetTimestamp())
        {
            game.RunFrame(1 / 60f);
            worst = Math.Max(worst, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return worst;
    }
}
