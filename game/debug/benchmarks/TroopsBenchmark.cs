using System.Diagnostics;

/// <summary>Measures what 60 soldiers in 20 squads add to a frame with 150 enemies.</summary>
public sealed class TroopsBenchmark : Benchmark
{
    private const int Rounds = 6, Squads = 20, SquadSize = 3;
    private const float RoundLength = 5;

    private static readonly Template[] s_kinds = [Troops.Rifleman, Troops.Medic, Troops.FlameTrooper, Troops.Minigunner, Troops.HeavyWalker];

    public override void Run(Options options)
    {
        Measure(s_kinds);               // Triggers JIT compilation.
        (double Time, double Memory) crowd = Measure([]);
        Console.WriteLine($"{"",-36}{"frame",10}{"bytes a frame",16}");
        Print("150 enemies", crowd, default);
        foreach (Template kind in s_kinds)
            Print($"20 squads of {kind.Id}", Measure([kind]), crowd);
        Print("20 squads of all kinds", Measure(s_kinds), crowd);
    }

    private static void Print(string what, (double Time, double Memory) cost, (double Time, double Memory) crowd) =>
        Console.WriteLine($"{what,-36}{cost.Time - crowd.Time,7:0.000} ms{cost.Memory - crowd.Memory,16:N0}");

    /// <summary>Returns the best round. The first ones fill the pools.</summary>
    private static (double Time, double Memory) Measure(Template[] kinds)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new SceneTemplate("Range", TurretRange.Build));
        game.RunFrames(2);
        TurretRange.AddCrowd(Battlefield.At(-5, 0), rows: 10, abreast: 15);
        for (int i = 0; i < (kinds.Length == 0 ? 0 : Squads); i++)
            TroopRange.AddSquad(kinds[i % kinds.Length], SquadSize, Battlefield.At(40, (i - (Squads / 2)) * 3)).Forget();

        (double Time, double Memory) best = (double.MaxValue, double.MaxValue);
        for (int round = 0; round < Rounds; round++)
        {
            (long start, long memory) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            int frames = (int)(RoundLength / HeadlessGame.FrameLength);
            game.RunFrames(frames);
            best.Time = Math.Min(best.Time, Stopwatch.GetElapsedTime(start).TotalMilliseconds / frames);
            best.Memory = Math.Min(best.Memory, (GC.GetAllocatedBytesForCurrentThread() - memory) / (double)frames);
        }
        return best;
    }
}
