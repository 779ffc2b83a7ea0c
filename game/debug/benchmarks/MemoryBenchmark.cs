using System.Diagnostics;

/// <summary>Plays waves 1 to 60 in a window, with the town between them and the Moon after each tenth, and prints how much memory the program needs.</summary>
/// <remarks>Most frames are skipped. All models, grounds and panels are drawn nevertheless.</remarks>
public sealed class MemoryBenchmark : Benchmark
{
    private const int Waves = 60, FramesToPicture = 10;
    private const float FrameLength = 1 / 20f, SecondsOfBattle = 12;

    public override void Run(Options options)
    {
        using WindowGame game = Player.OpenWindow(options);
        LoadManagers(game);
        game.SkipFrame(FrameLength);
        Gunner.Add();
        Console.WriteLine($"{"battles",-10}{"MB in town",12}{"in battle",12}{"managed",12}{"its heap",12}");
        for (int wave = 1; wave <= Waves; wave++)
        {
            DrawUntil(game, Battles.Start(wave, Loadout.EquipFor(wave)));
            double end = game.Clock.Now + SecondsOfBattle;
            for (int frame = 0; !Battles.IsOver && game.Clock.Now < end; frame++)
            {
                if (frame % FramesToPicture == 0)
                    game.DrawFrame(FrameLength);
                else
                    game.SkipFrame(FrameLength);
            }
            double inBattle = ReadMemory();
            if (wave % 10 == 0)
                DrawUntil(game, Towns.OpenMoon());
            DrawUntil(game, Towns.Open(wave, gold: 100_000, crystals: 100));
            if (wave is 1 or 5 || wave % 10 == 0)
                Console.WriteLine($"{wave,-10}{ReadMemory(),12:0}{inBattle,12:0}{GC.GetTotalMemory(forceFullCollection: true) / 1e6,12:0}{GC.GetGCMemoryInfo().TotalCommittedBytes / 1e6,12:0}");
        }
    }

    private static void DrawUntil(WindowGame game, Task task)
    {
        while (!task.IsCompleted)
            game.DrawFrame(FrameLength);
    }

    private static double ReadMemory()
    {
        using Process process = Process.GetCurrentProcess();
        return process.WorkingSet64 / 1e6;
    }
}
