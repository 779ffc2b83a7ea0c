using System.Globalization;

/// <summary>Measures each turret form as the fifth turret of two late waves, and names forms that are clearly worse than a cheaper one of the same level.</summary>
/// <remarks>The measure is the health that a base loses whose parts cannot be destroyed.</remarks>
public sealed class TurretPowerBenchmark : Benchmark
{
    private const int Slot = 2, Battles = 6;
    private const float Tolerance = 1.3f, PlentyOfHealth = 1e6f;

    private static readonly int[] s_waves = [25, 45];

    /// <summary>Seconds after which a battle is stopped.</summary>
    internal const float LongestBattle = 300;

    /// <summary>The other four. The last one replaces a turret of the measured family.</summary>
    private static readonly string[] s_others = ["Triple Machine Gun", "Heavy Cannon", "Blowtorch", "Ice Cannon", "Double Shotgun"];

    /// <summary>Measures all families, or those whose ids are given.</summary>
    public override void Run(Options options)
    {
        ShopWeapon[] families = Catalogue.Create().Weapons;
        if (options.Arguments is [string id] && families.FirstOrDefault(family => $"{family.Id}" == id) is { } only)
        {
            foreach (int form in Enumerable.Range(0, 1 + only.Upgrades.Count))
                Console.WriteLine(string.Join(' ', s_waves.Select(wave => Enumerable.Range(1, Battles).Average(seed => Fight(only.Id, form, wave, seed)).ToString("0", CultureInfo.InvariantCulture))));
            return;
        }
        string[] ids = [.. options.Arguments.Count > 0 ? options.Arguments : families.Select(family => $"{family.Id}")];
        Form[] forms = [.. ids.Zip(RunEach("turretpower", ids)).SelectMany(pair => Read(families.Single(family => $"{family.Id}" == pair.First), pair.Second)).OrderBy(form => form.Price)];
        Console.WriteLine($"Health lost in{"",-11}{string.Concat(s_waves.Select(wave => $"{$"wave {wave}",9}"))}");
        foreach (Form form in forms)
        {
            IEnumerable<string> faults = s_waves.Select((wave, i) => (Wave: wave, Better: forms.Where(other => other.Price < form.Price && other.IsEvolved == form.IsEvolved && other.Losses[i] * Tolerance < form.Losses[i]).MinBy(other => other.Losses[i])))
                .Where(fault => fault.Better is not null).Select(fault => $"worse than {fault.Better!.Name} in wave {fault.Wave}");
            Console.WriteLine($"{form.Name,-25}{string.Concat(form.Losses.Select(loss => $"{loss,9:0}"))}  {string.Join(", ", faults)}");
        }
    }

    /// <summary>Opens a battle with a turret among four others. No part of the base can be destroyed.</summary>
    /// <returns>The turret and the other parts of the base.</returns>
    internal static (Gun Measured, Structure[] Parts) Open(HeadlessGame game, int family, int form, int wave, int seed)
    {
        game.Random.State = (ulong)seed;
        LoadManagers(game);
        game.RunFrames();
        int price = Loadout.PriceAt(wave);
        ShopWeapon[] others = [.. s_others.Select(TurretRange.Form).Where(other => other.Id != family).Take(Loadout.Slots - 1)];
        foreach ((int i, ShopWeapon other) in others.Index())
            Loadout.EquipTurret(other, i < Slot ? i : i + 1, Loadout.LevelFor(other, price));
        ShopWeapon measured = TurretRange.FormsOf(family)[form];
        Loadout.EquipTurret(measured, Slot, Loadout.LevelFor(measured, price));
        global::Battles.Open(game, wave, Loadout.LevelFor(ProgressManager.MainWeapons[0], price));

        Structure[] parts = [MainBuilding.Instance!, .. TurretSlot.Instances.Select(slot => slot.GunInSlot()).OfType<Gun>()];
        parts.ForEach(part => part.SetMaxHealth(PlentyOfHealth));
        return (TurretSlot.Instances[Slot].GunInSlot()!, parts);
    }

    private static IEnumerable<Form> Read(ShopWeapon family, string output) =>
        family.Upgrades.Prepend(family).Zip(output.Split('\n'), (form, line) => new Form(form.ItemName, family.PurchasePrice, form != family, [.. line.Split(' ').Select(word => float.Parse(word, CultureInfo.InvariantCulture))]));

    private static float Fight(int family, int form, int wave, int seed)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        (_, Structure[] parts) = Open(game, family, form, wave, seed);
        float full = parts.Sum(part => part.CurrentHealth);
        var fighter = new BattleFighter(game, new RandomNumbers((ulong)seed));
        double end = game.Clock.Now + LongestBattle;
        while (!global::Battles.IsOver && game.Clock.Now < end)
            fighter.Play();
        return full - parts.Sum(part => part.CurrentHealth);
    }

    /// <param name="Losses">Health that the base lost in each wave.</param>
    private sealed record Form(string Name, int Price, bool IsEvolved, float[] Losses);
}
