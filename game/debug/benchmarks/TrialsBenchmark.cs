using System.Globalization;

/// <summary>Plays waves several times as the campaign's player does, with the save of a campaign (--data). Without one, with what can be bought until then.</summary>
/// <remarks>Arguments: waves, or guids of zones. The seed is the number of battles for each. With "gun", "turrets" or "skills" the player does without them.</remarks>
public sealed class TrialsBenchmark : Benchmark
{
    private const string Gun = "gun", Turrets = "turrets", Skills = "skills";
    private const int DefaultBattles = 5;

    public override void Run(Options options)
    {
        string[] without = [.. options.Arguments.Intersect([Gun, Turrets, Skills])];
        foreach (string place in options.Arguments.Except(without))
        {
            Result[] results = [.. Enumerable.Range(1, options.Seed > 1 ? options.Seed : DefaultBattles).Select(seed => Fight(place, seed, options.Data, without))];
            Console.WriteLine($"{place,-5}{results.Count(result => result.IsWon),3} of {results.Length} won, base {results.Average(result => result.Watcher.BaseLeft),4:0%}, turrets lost {results.Average(result => result.TurretsLost):0.0} ({string.Join(' ', results.Select(result => result.IsWon ? $"{result.TurretsLost}" : "lost"))}), "
                + $"first hurt at {results.Average(result => result.Watcher.FirstDamage):0%}, boss alone {results.Average(result => result.Watcher.BossAlone):0} s, {results.Average(result => result.Watcher.Seconds):0} s, gold {results.Average(result => result.Gold):0}"
                + List(", turrets fell in", result => result.Watcher.TurretsFell) + List(", without turrets", result => result.Watcher.WithoutTurrets)
                + (results[0].FirstPass is { } pass ? $", first pass {pass:0} s" + List(", enemy base fell after", result => result.Watcher.EnemyBaseTime ?? 0) : ""));

            string List(string what, Func<Result, float> seconds) =>
                results.Any(result => seconds(result) > 0) ? $"{what} {string.Join(' ', results.Where(result => seconds(result) > 0).Select(result => $"{seconds(result):0}"))} s" : "";
        }
    }

    private static Result Fight(string place, int seed, string? save, string[] without)
    {
        using HeadlessGame game = StartWith(save, seed);
        MapZoneData? zone = ProgressManager.Instance.PrefabsProvider.Planets[0].Zones.FirstOrDefault(zone => zone.Guid == place);
        int wave = zone?.RequiredWave ?? int.Parse(place, CultureInfo.InvariantCulture);
        int gunLevel = save is null ? Loadout.EquipFor(wave) : ProgressManager.Instance.GetMainGunLevel();
        if (without.Contains(Turrets))
            Enumerable.Range(0, Loadout.Slots).ForEach(slot => ProgressManager.Instance.SetEquippedGunInSlot(slot, -1));
        Battles.Open(game, wave, gunLevel, zone);

        BattleWatcher watcher = new BattleFighter(game, new RandomNumbers((ulong)seed)) { Shoots = !without.Contains(Gun), Casts = !without.Contains(Skills) }.PlayToEnd();
        return new Result(watcher, EnemySpawner.Instance!.gameWon, watcher.TurretsLost, ResourceManager.Instance!.FinalGoldReward, zone?.Base is null ? null : BattleWatcher.FirstPass);
    }

    /// <param name="FirstPass">Seconds until all groups of a battle for an enemy base have come once.</param>
    private sealed record Result(BattleWatcher Watcher, bool IsWon, int TurretsLost, int Gold, float? FirstPass);
}
