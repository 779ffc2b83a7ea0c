using System.Diagnostics;

/// <summary>Measures wave 30 from its loading to its end, without a window.</summary>
public sealed class Wave30Benchmark : Benchmark
{
    public override void Run(Options options)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new WaveScene { Wave = 30, GunLevel = 22 }.Template);
        long start = Stopwatch.GetTimestamp();
        while (!Battles.IsOver)
            game.RunFrames();
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds, played = game.Clock.RealNow;
        Console.WriteLine($"{played:0} s of play in {seconds:0.00} s: {played / seconds:0} times as fast. "
            + $"{(EnemySpawner.Instance!.gameWon ? "Won" : "Lost")} after {EnemyManager.Instance!.GetPlayerKills()} kills.");
    }
}
