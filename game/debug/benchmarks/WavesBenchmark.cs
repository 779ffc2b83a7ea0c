using System.Globalization;

/// <summary>Plays waves 1 to 50 without a window, or the given ones, and prints how many enemies each has.</summary>
public sealed class WavesBenchmark : Benchmark
{
    private const int LastWave = 50, Few = 3, FirstCompared = 3, LastCompared = 49;
    private const float MaxSimilarity = 0.7f;
    private const double LongestBattle = 900;

    private static readonly Goal[] s_goals = [new(4, 12, 25, 0.15), new(19, 22, 45, 0.12), new(34, 32, 65, 0.12), new(LastWave, 42, 85, 0.12)];

    public override void Run(Options options)
    {
        int[] waves = options.Arguments.Count == 0
            ? [.. Enumerable.Range(1, LastWave)]
            : [.. options.Arguments.Select(word => int.TryParse(word, CultureInfo.InvariantCulture, out int wave) && wave > 0 ? wave : throw new UsageException($"\"{word}\" is no wave."))];
        if (waves is [int only])
        {
            Console.WriteLine(Play(only));
            return;
        }
        Console.WriteLine($"{"wave",4}{"",6}{"base",6}{"sent",6}{"mean",7}{"peak",6}{"few",6}{"gold",7}{"time",7}    mean and peak on screen; few: share of the time with {Few} or fewer");
        RunEach("waves", waves.Select(wave => wave.ToString(CultureInfo.InvariantCulture))).ForEach(Console.Write);
        float[] similarities = WaveMix.Similarities(FirstCompared, LastCompared);
        Console.WriteLine($"Similarity of the enemies in the same third of waves {FirstCompared} to {LastCompared} and the next: {string.Join(' ', similarities.Select(value => $"{value:0.00}"))}\n"
            + $"Average {similarities.Average():0.00}{(similarities.Average() < MaxSimilarity ? "" : $"    missed: below {MaxSimilarity}")}");
    }

    private static string Play(int wave)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        LoadManagers(game);
        game.RunFrames();
        Gunner.Add();
        int sent = 0;
        Battles.Open(game, wave, Loadout.EquipFor(wave));
        EnemyManager.EnemyAdded += _ => sent++;
        while (EnemyManager.Instance!.GetActiveCount() == 0)
            game.RunFrames();

        double start = game.Clock.Now;
        var seen = new List<int>();
        while (!Battles.IsOver && game.Clock.Now < start + LongestBattle)
        {
            game.RunFrames();
            seen.Add(EnemyManager.Instance.ActiveEnemies.Count(enemy => ScreenManager.Instance!.IsOnScreen(enemy.Position)));
        }
        double mean = seen.Average(), few = seen.Count(count => count <= Few) / (double)seen.Count;
        Goal goal = s_goals.FirstOrDefault(goal => wave <= goal.ToWave) ?? s_goals[^1];
        string missed = string.Join(", ", new[] { mean < goal.Mean ? "mean" : null, seen.Max() < goal.Peak ? "peak" : null, few >= goal.Few ? "few" : null }.OfType<string>());
        return $"{wave,4}{(EnemySpawner.Instance!.gameWon ? "won" : "lost"),6}{Battles.BaseHealth,6:0%}{sent,6}{mean,7:0.0}{seen.Max(),6}{few,6:0%}"
            + $"{ResourceManager.Instance!.FinalGoldReward,7}{game.Clock.Now - start,6:0}s{(missed.Length > 0 ? $"    missed: {missed}" : "")}";
    }

    private sealed record Goal(int ToWave, double Mean, int Peak, double Few);
}
