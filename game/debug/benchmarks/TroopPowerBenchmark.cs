/// <summary>What each squad takes from real waves in a second, beside what is meant: a tenth to a third of what they send.</summary>
/// <remarks>One squad at a time, which cannot be hurt. Beside that: how long one that can be hurt lives without any help.</remarks>
public sealed class TroopPowerBenchmark : Benchmark
{
    private const int Button = 1;

    /// <summary>Waves without a boss, the level that a squad has by then, and the health that they send in a second.</summary>
    private static readonly (int Wave, int Level, float Sent)[] s_battles = [(9, 5, 120), (19, 10, 245), (29, 15, 420)];

    public override void Run(Options options)
    {
        Console.WriteLine($"{"",-14}{string.Concat(s_battles.Select(battle => $"{$"wave {battle.Wave}, level {battle.Level}",32}"))}");
        foreach (ShopTroops item in Catalogue.Create().Troops)
        {
            Console.Write($"{item.ItemName,-14}");
            foreach ((int wave, int level, float sent) in s_battles)
            {
                (float taken, float seconds) = Fight(item.Id, level, wave, isImmortal: true);
                float power = taken / seconds;
                Console.Write($"{power,12:0.0} a s{power / sent,6:0%}{Fight(item.Id, level, wave, isImmortal: false).Seconds,7:0} s");
            }
            Console.WriteLine();
        }
    }

    private static (float Taken, float Seconds) Fight(int id, int level, int wave, bool isImmortal)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new SceneTemplate("Managers", _ => ManagersStarter.All.Instantiate()));
        game.RunFrames();
        Troop record = ProgressManager.Instance.StorageContainer.Inventory.Troops[id];
        record.Level.Value = level;
        WaveLosses.Start(game, wave);
        while (EnemyManager.Instance!.GetActiveCount() == 0)
            game.RunFrames();
        Task<AlliesGroup?> spawning = MainBuilding.Instance!.Object.GetInChildren<TroopsSpawner>()!.SpawnGroup(ProgressManager.Instance.PrefabsProvider.Troops[id], Button);
        while (!spawning.IsCompleted)
            game.RunFrames();
        AlliesGroup squad = spawning.Result!;
        if (isImmortal)
            squad.Troops.Keys.ForEach(troop => troop.Health.InvulnerabilityActivator.Activate());

        Vector3 position = squad.AvgPosition;
        return WaveLosses.Measure(game, () => position = squad.Exists() ? squad.AvgPosition : position, () => squad.Exists() && (!isImmortal || squad.Troops.Keys.Any(troop => troop.Weapons.Any(weapon => weapon.AsAttacker.IsCurrentTargetValid))));
    }
}
