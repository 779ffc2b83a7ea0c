using System.Diagnostics;
using System.Globalization;

/// <summary>
/// Kills the game while the player earns or buys something with the real buttons, and checks what the next start finds: a state
/// that the game really had, and none that is older than the last save that was reported as written.
/// </summary>
/// <remarks>
/// Can be started with the number of kills for each action, and then with one action if the others should be left out.
/// That each of these states contains payment and result together is checked by tests.
/// </remarks>
public sealed class KillsBenchmark : Benchmark
{
    public const string Ready = "ready", Saved = "saved ";
    private const string Player = "player";
    private const int Kills = 20, LongestLife = 1500;

    public override void Run(Options options)
    {
        if (options.Arguments is [Player, { } played])
        {
            using var game = new HeadlessGame(BootstrapInstaller.Install, DiskFolder.Open(options.Data!));
            new KilledPlayer(game, Enum.Parse<KilledAction>(played), new RandomNumbers((ulong)options.Seed)).Play();
            return;
        }
        int kills = options.Arguments is [{ } number, ..] ? int.Parse(number, CultureInfo.InvariantCulture) : Kills;
        KilledAction[] actions = options.Arguments is [_, { } name] ? [Enum.Parse<KilledAction>(name)] : Enum.GetValues<KilledAction>();
        var random = new RandomNumbers((ulong)options.Seed);
        foreach (KilledAction action in actions)
            Kill(action, kills, random);
    }

    private static void Kill(KilledAction action, int kills, RandomNumbers random)
    {
        int inNewState = 0, wrong = 0;
        for (int i = 1; i <= kills; i++)
        {
            using var folder = DiskFolder.OpenTemporary();
            string data = Path.Combine(folder.Path, "data");
            List<string> states = PlayUntilKilled(action, data, random, out int reported);
            int found = states.LastIndexOf(KilledPlayer.LoadState(data));
            inNewState += found > 0 ? 1 : 0;
            if (found < reported)
                Console.WriteLine($"Kill {i}: found state {found} of {states.Count}, although state {reported} was reported as written. WRONG {++wrong}");
        }
        Console.WriteLine($"{action}: {kills} kills, {wrong} wrong saves; in {inNewState} the player had already earned or bought something.");
    }

    /// <param name="action">What the player does.</param>
    /// <param name="data">Folder of the save.</param>
    /// <param name="random">Decides when the game is killed.</param>
    /// <param name="reported">Index of the state that was certainly in the last save that was reported as written.</param>
    /// <returns>All states of the game, in order.</returns>
    private static List<string> PlayUntilKilled(KilledAction action, string data, RandomNumbers random, out int reported)
    {
        string[] words = [Environment.GetCommandLineArgs()[0], "bench", "kills", Player, $"{action}", "--data", data, "--seed", $"{random.Range(0, 1_000_000)}"];
        using Process game = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;
        while (game.StandardOutput.ReadLine() is { } line && line != Ready) { }
        var states = new List<string> { game.StandardOutput.ReadLine() ?? "" };
        Thread.Sleep(random.Range(0, LongestLife));
        if (game.HasExited)
            throw new CheckFailedException($"{action}: the game ended before it was killed.");
        game.Kill();
        reported = 0;
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (line.StartsWith(Saved, StringComparison.Ordinal))
                reported = int.Parse(line[Saved.Length..], CultureInfo.InvariantCulture);
            else
                states.Add(line);
        }
        game.WaitForExit();
        return states;
    }
}
