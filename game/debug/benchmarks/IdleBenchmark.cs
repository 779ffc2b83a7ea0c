/// <summary>Measures the menu without any input.</summary>
public sealed class IdleBenchmark : Benchmark
{
    public override void Run(Options options)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Persistent.Container.Get<PlayerCache>().TutorialCache.CompleteAll();
        game.Scenes.Load(InitScenes.InitScene);
        game.Run(seconds: 3);
        Measure("A frame of the menu, laid out but not drawn", () => game.RunFrame(1 / 60f));
    }
}
