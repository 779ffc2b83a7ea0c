using System.Diagnostics;

/// <summary>Prints measurements. Never use one as a timed test, because the results depend on the machine.</summary>
public abstract class Benchmark
{
    private static readonly TimeSpan s_warmUp = TimeSpan.FromMilliseconds(300);     // until the JIT compiler has optimised the code
    private static readonly TimeSpan s_round = TimeSpan.FromMilliseconds(30);

    public abstract void Run(Options options);

    /// <summary>Runs this benchmark once per argument, in several processes, because a process can hold only one game.</summary>
    /// <param name="name">Name of this benchmark.</param>
    /// <param name="arguments">One for each process.</param>
    /// <param name="options">Options that all processes get.</param>
    /// <returns>The output of each process, in order.</returns>
    protected static IEnumerable<string> RunEach(string name, IEnumerable<string> arguments, params string[] options)
    {
        return arguments.ToArray().AsParallel().AsOrdered().WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(Run);

        string Run(string argument)
        {
            string[] words = [Environment.GetCommandLineArgs()[0], "bench", name, argument, .. options];
            using Process process = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;
            return process.StandardOutput.ReadToEnd();
        }
    }

    /// <summary>Loads a scene with all managers, for a player who has completed all tutorials. They exist after the next frame.</summary>
    protected static void LoadManagers(Game game) => game.Scenes.Load(new SceneTemplate("Managers", _ => ManagersStarter.All.Instantiate()));

    /// <summary>Starts a game with all managers and a copy of a save.</summary>
    /// <param name="save">Folder of the save. Null: the player is new.</param>
    /// <param name="seed">Seed of the game's random numbers.</param>
    protected static HeadlessGame StartWith(string? save, int seed)
    {
        var folder = new MemoryFolder();
        foreach (string file in save is null ? [] : Directory.GetFiles(save, "*.json"))
            folder.Write(Path.GetFileName(file), File.ReadAllText(file));
        var game = new HeadlessGame(BootstrapInstaller.Install, folder);
        game.Random.State = (ulong)seed;
        LoadManagers(game);
        game.RunFrames();
        return game;
    }

    /// <summary>Prints the time and the allocated memory of one call: the best of several rounds.</summary>
    protected static void Measure(string what, Action operation)
    {
        Repeat(operation, s_warmUp);
        double nanoseconds = double.MaxValue;
        double bytes = double.MaxValue;
        for (int i = 0; i < 20; i++)
        {
            (double time, double memory) = Repeat(operation, s_round);
            nanoseconds = Math.Min(nanoseconds, time);
            bytes = Math.Min(bytes, memory);
        }
        Console.WriteLine($"{what,-60}{nanoseconds,12:N1} ns{bytes,10:0.#} bytes");
    }

    /// <summary>Draws a frame, and returns its duration in milliseconds.</summary>
    protected static double TimeFrame(WindowGame game, float length)
    {
        long start = Stopwatch.GetTimestamp();
        game.DrawFrame(length);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static (double Nanoseconds, double Bytes) Repeat(Action operation, TimeSpan length)
    {
        const int Batch = 100;
        long calls = 0;
        long memory = GC.GetAllocatedBytesForCurrentThread();
        long start = Stopwatch.GetTimestamp();
        TimeSpan passed;
        do
        {
            for (int i = 0; i < Batch; i++)
                operation();
            calls += Batch;
            passed = Stopwatch.GetElapsedTime(start);
        }
        while (passed < length);
        return (passed.TotalNanoseconds / calls, (double)(GC.GetAllocatedBytesForCurrentThread() - memory) / calls);
    }
}
