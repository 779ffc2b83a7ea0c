/// <summary>Measures the damage per second of each turret form in real waves, and compares it with the intended value.</summary>
/// <remarks>
/// Counts only health that enemies really lose, and only time with a target in range.
/// </remarks>
public sealed class TurretPowerBenchmark : Benchmark
{
    private const int Level = 4, Slot = 2;
    private const float Tolerance = 0.25f;

    private static readonly int[] s_waves = [7, 8, 9];      // without enemies that hurt each other
    private static readonly float[] s_familyPowers = [1, 1, 1.05f, 1.05f, 1.1f, 1.15f, 0.7f, 1.2f, 1.25f, 1.25f, 1.3f, 1.35f];
    private static readonly float[] s_formPowers = [1, 1.25f, 1.15f];

    /// <summary>Measures all families, or those whose ids are given.</summary>
    public override void Run(Options options)
    {
        ShopWeapon[] families = Catalogue.Create().Weapons;
        if (options.Arguments is [string id] && families.FirstOrDefault(family => $"{family.Id}" == id) is { } only)
        {
            Measure(only);
            return;
        }
        Console.WriteLine($"Damage per second at level {Level}\n{"",-22}{"real",7}{"goal",7}");
        RunEach("turretpower", options.Arguments.Count > 0 ? options.Arguments : families.Select(family => $"{family.Id}")).ForEach(Console.Write);
    }

    private static void Measure(ShopWeapon family)
    {
        foreach ((int index, ShopWeapon form) in family.Upgrades.Prepend(family).Index())
        {
            (float Taken, float Seconds)[] battles = [.. s_waves.Select(wave => Fight(family.Id, index, wave))];
            float real = battles.Sum(battle => battle.Taken) / battles.Sum(battle => battle.Seconds);
            float goal = s_familyPowers[family.Id] * s_formPowers[index] * (14 + (6 * Level));
            Console.WriteLine($"{form.ItemName,-22}{real,7:0.0}{goal,7:0.0}{(real / goal) - 1,7:+0%;-0%}{(MathF.Abs((real / goal) - 1) > Tolerance ? "  off" : "")}");
        }
    }

    private static (float Taken, float Seconds) Fight(int family, int form, int wave)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new SceneTemplate("Managers", _ => ManagersStarter.All.Instantiate()));
        game.RunFrames();
        Loadout.EquipTurret(TurretRange.FormsOf(family)[form], Slot);
        Loadout.SetLevel(family, Level);
        WaveLosses.Start(game, wave);
        Gun gun = TurretSlot.Instances.Select(slot => slot.GunInSlot()).OfType<Gun>().Single();
        gun.GodMode(true);
        return WaveLosses.Measure(game, () => gun.Position, () => EnemyManager.Instance!.ClosestEnemy(gun.Position, gun.CurrentShootRadius) is not null);
    }
}
