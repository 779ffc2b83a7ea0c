using System.Diagnostics;

/// <summary>Measures what 20 mines and 12 fires add to a physics step among 150 burning enemies.</summary>
public sealed class HazardsBenchmark : Benchmark
{
    private const int Mines = 20, Fires = 12, Rounds = 10, Frames = 200;
    private const float Endless = 1e5f;

    public override void Run(Options options)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new SceneTemplate("Range", TurretRange.Build));
        game.RunFrames(2);
        TurretRange.AddCrowd(Battlefield.At(15, 0), rows: 10, abreast: 15);
        (double crowd, _) = Measure(game);

        for (int i = 0; i < Mines; i++)         // beside the crowd, so that they do not explode
            PlaneLoads.Mine.Instantiate(Battlefield.At(-40 + (i * 3), i % 2 == 0 ? 36 : -36), Quaternion.Identity).Get<Mine>()!.SetStats(1, Endless);
        for (int i = 0; i < Fires; i++)
            PlaneLoads.Fire.Instantiate(Battlefield.At(-20 + (i % 4 * 11), -18 + (i / 4 * 18)), Quaternion.Identity).Get<Flame>()!.SetStats(1, Endless);
        game.Run(2);
        (double hazards, double bytes) = Measure(game);
        int burning = EnemyManager.Instance!.ActiveEnemies.Count(enemy => enemy.IsBurning());
        Console.WriteLine($"{hazards - crowd:0.000} ms a physics step for mines and fires, {crowd:0.000} ms for all else; {bytes:0} bytes a frame; {burning} enemies burn");
    }

    /// <summary>Returns the best round: milliseconds per physics step, up to the simulation, and bytes per frame.</summary>
    private static (double Step, double Bytes) Measure(HeadlessGame game)
    {
        long frameStart = 0, ticks = 0;
        void Stop(Clock clock) => ticks += Stopwatch.GetTimestamp() - frameStart;
        game.Simulating += Stop;
        double step = double.MaxValue, bytes = double.MaxValue;
        for (int round = 0; round < Rounds; round++)
        {
            ticks = 0;
            long memory = GC.GetAllocatedBytesForCurrentThread();
            for (int frame = 0; frame < Frames; frame++)
            {
                frameStart = Stopwatch.GetTimestamp();
                game.RunFrames();
            }
            step = Math.Min(step, Stopwatch.GetElapsedTime(0, ticks).TotalMilliseconds / Frames);
            bytes = Math.Min(bytes, (GC.GetAllocatedBytesForCurrentThread() - memory) / (double)Frames);
        }
        game.Simulating -= Stop;
        return (step, bytes);
    }
}
