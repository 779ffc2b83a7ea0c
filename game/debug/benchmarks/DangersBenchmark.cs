using System.Globalization;
using System.Text.Json;

/// <summary>Plays waves as the campaign's player does, and prints which enemies hurt the turrets, when, and how the battles end.</summary>
/// <remarks>
/// Arguments: a first and a last wave, or several waves. The seed is the number of battles for each. --data names a folder with a save for each wave, like
/// "44/preferences.json"; a wave without one is played with what can be bought until then.
/// </remarks>
public sealed class DangersBenchmark : Benchmark
{
    private const int DefaultBattles = 3, FirstLateWave = 21;
    private const float Early = 0.6f;

    public override void Run(Options options)
    {
        int[] waves = [.. options.Arguments.Select(word => int.Parse(word, CultureInfo.InvariantCulture))];
        int battles = options.Seed > 1 ? options.Seed : DefaultBattles;
        if (waves is [int only])
        {
            Console.WriteLine(JsonSerializer.Serialize(Enumerable.Range(1, battles).Select(seed => Fight(only, seed, options.Data))));
            return;
        }
        if (waves is [int first, int last] && first < last)
            waves = [.. Enumerable.Range(first, last - first + 1)];

        var all = new List<Result>();
        var dangers = new List<(int Wave, string Kind)>();
        Console.WriteLine("wave   won  base  turrets lost  hurt at   time  dealt to turrets, in % of a turret's health");
        string[] settings = options.Data is { } data ? ["--seed", $"{battles}", "--data", data] : ["--seed", $"{battles}"];
        foreach (string output in RunEach("dangers", waves.Select(wave => wave.ToString(CultureInfo.InvariantCulture)), settings))
        {
            Result[] results = JsonSerializer.Deserialize<Result[]>(output)!;
            all.AddRange(results);
            (string Kind, float Damage)[] kinds = Kinds(results);
            if (kinds.Length > 0)
                dangers.Add((results[0].Wave, kinds[0].Kind));
            Console.WriteLine($"{results[0].Wave,4}{results.Count(result => result.IsWon),4}/{results.Length}{results.Average(result => result.BaseLeft),6:0%}   "
                + $"{string.Join(' ', results.Select(result => result.TurretsLost)),-11}{results.Average(result => result.FirstDamage),8:0%}{results.Average(result => result.Seconds),6:0}s  "
                + string.Join(", ", kinds.Take(5).Select(kind => $"{kind.Kind} {100 * kind.Damage / results.Length:0}")));
        }

        Result[] late = [.. all.Where(result => result.Wave >= FirstLateWave)];
        if (late.Length == 0)
            return;
        (string Kind, float Damage)[] shares = Kinds(late);
        float total = shares.Sum(share => share.Damage);
        Console.WriteLine($"\nFrom wave {FirstLateWave} on: {string.Join(", ", shares.Select(share => $"{share.Kind} {share.Damage / total:0%}"))}");
        IEnumerable<int> repeated = dangers.Zip(dangers.Skip(1)).Where(pair => pair.First.Kind == pair.Second.Kind && pair.First.Wave >= FirstLateWave).Select(pair => pair.Second.Wave);
        Console.WriteLine($"Same main danger as the wave before: {string.Join(' ', repeated)}");
        Console.WriteLine($"Battles in which a turret is hurt before {Early:0%}: {Share(result => result.FirstDamage < Early):0%}, untouched: {Share(result => result.FirstDamage >= 1):0%}, lost: {Share(result => !result.IsWon):0%}");
        IEnumerable<string> lost = late.Where(result => result.IsWon).GroupBy(result => result.TurretsLost).OrderBy(group => group.Key).Select(group => $"{group.Key}: {group.Count()}");
        Console.WriteLine($"Turrets lost in victories: {string.Join(", ", lost)}; {late.Average(result => result.Seconds):0} s a battle");

        float Share(Func<Result, bool> isSo) => late.Count(isSo) / (float)late.Length;

        static (string Kind, float Damage)[] Kinds(IEnumerable<Result> results) =>
            [.. results.SelectMany(result => result.Dealt).GroupBy(entry => entry.Key).Select(group => (group.Key, group.Sum(entry => entry.Value))).OrderByDescending(entry => entry.Item2)];
    }

    private static Result Fight(int wave, int seed, string? saves)
    {
        string? save = saves is null ? null : Path.Combine(saves, $"{wave}");
        if (!Directory.Exists(save))
            save = null;
        using HeadlessGame game = StartWith(save, seed);
        Battles.Open(game, wave, save is null ? Loadout.EquipFor(wave) : ProgressManager.Instance.GetMainGunLevel());

        BattleWatcher watcher = new BattleFighter(game, new RandomNumbers((ulong)seed)).PlayToEnd();
        bool isWon = EnemySpawner.Instance!.gameWon;
        return new Result(wave, isWon, isWon ? watcher.BaseLeft : 0, watcher.TurretsLost, watcher.FirstDamage, watcher.Seconds, watcher.Damage);
    }

    /// <param name="Dealt">Damage to turrets by kind of enemy, as a share of the turret's health.</param>
    private sealed record Result(int Wave, bool IsWon, float BaseLeft, int TurretsLost, float FirstDamage, float Seconds, IReadOnlyDictionary<string, float> Dealt);
}
