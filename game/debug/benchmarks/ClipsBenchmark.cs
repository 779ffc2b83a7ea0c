/// <summary>Compares the frames of a clip with those of the battle below it.</summary>
public sealed class ClipsBenchmark : Benchmark
{
    private const int Wave = 30, FullBattle = 40, Frames = 100;
    private const float FrameLength = 1 / 60f;

    public override void Run(Options options)
    {
        foreach (string quality in (ReadOnlySpan<string>)["low", "medium"])
        {
            using WindowGame game = Player.OpenWindow(Options.Read(["bench", "--size", "1280x720", "--quality", quality]));
            Player.WarmUp();
            LoadManagers(game);
            game.SkipFrame(FrameLength);
            Gunner.Add();
            Battles.Start(Wave, Loadout.EquipFor(Wave)).Forget();
            while (!EnemyManager.Instance.Exists() || (!Battles.IsOver && EnemyManager.Instance.GetActiveCount() < FullBattle))
                game.SkipFrame(FrameLength);
            Report(game, $"{quality}, a battle with {FullBattle} enemies");
            foreach (string name in new[] { "Machine Gun", "Machine Gun", "Rocket Storm", "Solid Walls" })
            {
                Clip clip = ClipsScene.Show(name, length: 60);
                Report(game, $"{quality}, clip of the {name}");
                clip.Destroy();
                Report(game, $"{quality}, the battle after it");
            }
        }
    }

    private static void Report(WindowGame game, string what)
    {
        double first = TimeFrame(game, FrameLength);
        double[] others = [.. Enumerable.Range(0, Frames).Select(_ => TimeFrame(game, FrameLength))];
        Console.WriteLine($"{what,-45}first frame {first,6:0.0} ms, others {others.Average(),5:0.0}, worst {others.Max(),5:0.0}");
    }
}
