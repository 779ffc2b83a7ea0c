/// <summary>What the menu costs while nobody does anything.</summary>
public sealed class IdleBenchmark : Benchmark
{
    public override void Run(Options options)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(InitScenes.InitScene);
        game.Run(seconds: 3);
        Measure("A frame of the menu, without drawing", () => game.RunFrame(1 / 60f));
        game.Pointers.Move(new Vector2(900, 500));
        Measure("With the pointer over it, so that it is laid out", () => game.RunFrame(1 / 60f));
    }
}
