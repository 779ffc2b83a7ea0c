/// <summary>Changes the scene 200 times, and checks that nothing of a removed scene remains in memory.</summary>
public sealed class ScenesBenchmark : Benchmark
{
    private const int Changes = 200, FramesInEach = 10;

    /// <summary>Contains a battlefield, an interface and falling bodies.</summary>
    private static readonly DeveloperScene[] s_parts = [new FieldScene(), new InterfaceScene(), new BodiesScene()];

    public override void Run(Options options)
    {
        var full = new SceneTemplate("Full",
            scene => Array.ForEach(s_parts, part => part.Template.Build(scene)),
            container => Array.ForEach(s_parts, part => part.Template.Install?.Invoke(container)));
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        (ReachableObjects before, double memoryBefore) = Change(game, full, 2);
        (ReachableObjects after, double memoryAfter) = Change(game, full, Changes - 2);
        Console.WriteLine(FormattableString.Invariant(
            $"RESULT scenes changes={Changes} objects={before.Count}->{after.Count} handlers={before.Handlers}->{after.Handlers} memory_mb={memoryBefore:F1}->{memoryAfter:F1}"));
        foreach ((string type, int more) in after.Since(before).Take(10))
            Console.WriteLine($"  {more} more {type}");
    }

    private static (ReachableObjects Left, double Memory) Change(HeadlessGame game, SceneTemplate scene, int times)
    {
        for (int i = 0; i < times; i++)
        {
            game.Scenes.Load(scene);
            game.RunFrames(FramesInEach);
        }
        game.Scenes.Load(new EmptyScene().Template);        // whatever is left now is a leak
        game.RunFrames(FramesInEach);
        return (ReachableObjects.Find(), GC.GetTotalMemory(forceFullCollection: true) / 1048576.0);
    }
}
