/// <summary>What each squad takes from real waves in a second. It is meant to be a tenth to a third of what they send.</summary>
/// <remarks>One squad at a time, which cannot be hurt. Beside that: how long one that can be hurt lives without any help.</remarks>
public sealed class TroopPowerBenchmark : Benchmark
{
    private const int Button = 1;

    /// <summary>Waves without a boss, and the level that a squad has by then.</summary>
    private static readonly (int Wave, int Level)[] s_battles = [(8, 1), (12, 5), (19, 10), (29, 15)];

    public override void Run(Options options)
    {
        Console.WriteLine($"{"",-14}{string.Concat(s_battles.Select(battle => $"{$"wave {battle.Wave}, level {battle.Level}",28}"))}");
        foreach (ShopTroops item in Catalogue.Create().Troops)
        {
            Console.Write($"{item.ItemName,-14}");
            foreach ((int wave, int level) in s_battles)
            {
                (float power, float sent, _) = Fight(item.Id, level, wave, isImmortal: true);
                Console.Write($"{power,10:0.0} a s{power / sent,6:0%}{Fight(item.Id, level, wave, isImmortal: false).Life,6:0} s");
            }
            Console.WriteLine();
        }
    }

    /// <returns>The health that the squad takes and that the wave sends in a second, and how many seconds the squad lives.</returns>
    private static (float Power, float Sent, float Life) Fight(int id, int level, int wave, bool isImmortal)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new SceneTemplate("Managers", _ => ManagersStarter.All.Instantiate()));
        game.RunFrames();
        ShopTroops item = ProgressManager.Instance.PrefabsProvider.Troops[id];
        Loadout.Equip(item, level, Button);
        float sent = 0;
        EnemyManager.EnemyAdded += enemy => sent += enemy.Stats.MaxHealth;
        WaveLosses.Start(game, wave);
        while (EnemyManager.Instance!.GetActiveCount() == 0)
            game.RunFrames();

        double start = game.Clock.Now;
        Task<AlliesGroup?> spawning = MainBuilding.Instance!.Object.GetInChildren<TroopsSpawner>()!.SpawnGroup(item, Button);
        while (!spawning.IsCompleted)
            game.RunFrames();
        AlliesGroup squad = spawning.Result!;
        if (isImmortal)
            squad.Troops.Keys.ForEach(troop => troop.Health.InvulnerabilityActivator.Activate());

        Vector3 position = squad.AvgPosition;
        double end = start;
        (float taken, float seconds) = WaveLosses.Measure(game, () => position, () =>
        {
            if (!squad.Exists())
                return false;
            (position, end) = (squad.AvgPosition, game.Clock.Now);
            return squad.Troops.Keys.Any(troop => troop.Weapons.Any(weapon => weapon.AsAttacker.IsCurrentTargetValid));
        });
        return (taken / seconds, sent / (float)(game.Clock.Now - start), (float)(end - start));
    }
}
