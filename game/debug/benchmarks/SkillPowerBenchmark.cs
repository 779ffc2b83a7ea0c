using System.Globalization;

/// <summary>What each skill is worth for its mana, and each squad for its energy, at the levels that the campaign's ordinary player has by then.</summary>
/// <remarks>
/// He fights waves that are too hard for his turrets, with and without the skill or squad. Worth is the health that the enemies lose more until the base falls.
/// So damage, delay, shields and repairs all count alike. Mana and energy do not run out.
/// </remarks>
public sealed class SkillPowerBenchmark : Benchmark
{
    private const int Repetitions = 24, HardWaves = 3;
    private const float TooWeak = 0.5f, TooStrong = 2;

    private static readonly Stage[] s_stages =
    [
        new(Wave: 19, HardWave: 20, TurretLevel: 9, GunLevel: 5, CentreLevel: 4, Skills: 4, SkillLevel: 4, Squads: 2, SquadLevel: 4),
        new(Wave: 37, HardWave: 38, TurretLevel: 18, GunLevel: 14, CentreLevel: 9, Skills: 8, SkillLevel: 8, Squads: 4, SquadLevel: 9),
        new(Wave: 57, HardWave: 65, TurretLevel: 28, GunLevel: 21, CentreLevel: 14, Skills: 16, SkillLevel: 13, Squads: 5, SquadLevel: 16),
    ];

    /// <summary>What the player has when he reaches a wave.</summary>
    /// <param name="Wave">The wave.</param>
    /// <param name="HardWave">First of the waves that he loses with his turrets alone.</param>
    private readonly record struct Stage(int Wave, int HardWave, int TurretLevel, int GunLevel, int CentreLevel, int Skills, int SkillLevel, int Squads, int SquadLevel);

    /// <param name="Killed">Health that the enemies have lost when the base falls.</param>
    /// <param name="Uses">How often the item was used.</param>
    private readonly record struct Result(float Killed, int Uses);

    /// <summary>All waves, or those that are named.</summary>
    public override void Run(Options options)
    {
        // A process needs some seconds until its code is fast, so each one fights many battles: "19,37:3" are the battles of process 3.
        if (options.Arguments is [string word] && word.Split(':') is [string waves, string process])
        {
            foreach (Stage stage in waves.Split(',').Select(FindStage))
            {
                foreach (string name in NamesOf(stage))
                {
                    for (int seed = int.Parse(process, CultureInfo.InvariantCulture); seed < Repetitions; seed += Environment.ProcessorCount)
                    {
                        Result result = Fight(stage, name, seed);
                        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{stage.Wave} {name}|{result.Killed}|{result.Uses}"));
                    }
                }
            }
            return;
        }
        Stage[] stages = options.Arguments.Count == 0 ? s_stages : [.. options.Arguments.Select(FindStage)];
        string all = string.Join(',', stages.Select(stage => stage.Wave));
        ILookup<string, Result> results = RunEach("skillpower", Enumerable.Range(0, Environment.ProcessorCount).Select(number => $"{all}:{number}"))
            .SelectMany(text => text.Split('\n', StringSplitOptions.RemoveEmptyEntries)).Select(line => line.Split('|'))
            .ToLookup(fields => fields[0], fields => new Result(float.Parse(fields[1], CultureInfo.InvariantCulture), int.Parse(fields[2], CultureInfo.InvariantCulture)));
        foreach (Stage stage in stages)
        {
            Print($"Wave {stage.Wave}, a point of mana", SkillsOf(stage).Select(skill =>
                Compare(skill, $"{skill.CastType}", results[$"{stage.Wave} {skill.ItemName}"], results[$"{stage.Wave} "], skill.SkillManaCost(stage.SkillLevel))));
            Print($"Wave {stage.Wave}, a point of energy", SquadsOf(stage).Select(squad =>
                Compare(squad, $"{IsSupport(squad)}", results[$"{stage.Wave} {squad.ItemName}"], results[$"{stage.Wave} {(IsSupport(squad) ? SquadsOf(stage)[0].ItemName : "")}"],
                    ShopTroops.GetEnergyCost(squad.ComputeUpgrades(stage.SquadLevel)).Value)));
        }
    }

    private static Stage FindStage(string wave) => s_stages.Single(stage => $"{stage.Wave}" == wave);

    private static ShopSkill[] SkillsOf(Stage stage) => [.. Catalogue.Create().Skills.Take(stage.Skills)];

    private static ShopTroops[] SquadsOf(Stage stage) => [.. Catalogue.Create().Troops.Take(stage.Squads)];

    private static IEnumerable<string> NamesOf(Stage stage) => ["", .. SkillsOf(stage).Select(skill => skill.ItemName), .. SquadsOf(stage).Select(squad => squad.ItemName)];

    private static bool IsSupport(ShopTroops squad) => squad.GroupPrefab!.Sample.Get<AlliesGroupSupporters>() is not null;

    private static (string Name, string Kind, float Worth, float Error) Compare(ShopItem item, string kind, IEnumerable<Result> with, IEnumerable<Result> without, float price)
    {
        float[] more = [.. with.Zip(without, (one, other) => one.Killed - other.Killed)];          // each pair fought the same wave
        float mean = more.Average(), paid = price * (float)with.Average(battle => battle.Uses);
        return (item.ItemName, kind, mean / paid, MathF.Sqrt(more.Sum(value => (value - mean) * (value - mean))) / more.Length / paid);
    }

    private static void Print(string title, IEnumerable<(string Name, string Kind, float Worth, float Error)> items)
    {
        var worths = items.ToArray();
        float median = worths.Select(item => item.Worth).Order().ElementAt(worths.Length / 2);
        Console.WriteLine($"\n{title,-28}{"worth",7}{"error",7}{"to the median",15}");
        foreach ((int index, (string name, string kind, float worth, float error)) in worths.Index())
        {
            string fault = worth < median * TooWeak ? "  weak" : worth > median * TooStrong ? "  strong" : "";
            if (worths.Take(index).Any(earlier => earlier.Kind == kind && earlier.Worth > worth + error))
                fault += "  worse than an earlier one";
            Console.WriteLine($"{name,-28}{worth,7:0}{error,7:0}{worth / median,15:0.00}{fault}");
        }
    }

    private static Result Fight(Stage stage, string name, int seed)
    {
        // The game takes its chance from the date.
        using var game = new HeadlessGame(BootstrapInstaller.Install, dates: new SettableDates { Now = new DateTimeOffset(2030, 1, 1 + seed, 12, 0, 0, TimeSpan.Zero) });
        game.Scenes.Load(new SceneTemplate("Managers", _ => ManagersStarter.All.Instantiate()));
        game.RunFrames();
        ProgressManager progress = ProgressManager.Instance;
        Settings settings = game.Scenes.Persistent.Container.Get<Settings>();
        settings.manaCosts.Value = false;
        settings.energyCost.Value = false;
        progress.StorageContainer.Inventory.MainBase.Level.Value = stage.CentreLevel;
        Loadout.EquipTurretsFor(stage.Wave, stage.TurretLevel);
        if (ProgressManager.Skills.FirstOrDefault(skill => skill.ItemName == name) is { } skill)
            Loadout.Equip(skill, stage.SkillLevel);
        ShopTroops? squad = progress.PrefabsProvider.Troops.FirstOrDefault(squad => squad.ItemName == name);
        if (squad is not null && IsSupport(squad))
            Loadout.Equip(progress.PrefabsProvider.Troops[0], stage.SquadLevel);
        if (squad is not null)
        {
            Loadout.SetLevel(ProgressManager.Buildings.OfType<ShopBarracks>().Single(), 1);
            Loadout.Equip(squad, stage.SquadLevel);
        }

        float sent = 0;
        int uses = 0;
        EnemyManager.EnemyAdded += enemy => sent += enemy.Stats.MaxHealth;
        AbilityManager.SkillUsed += _ => uses++;
        Task loading = Battles.Start(stage.HardWave + (seed % HardWaves), stage.GunLevel);
        while (!loading.IsCompleted || !MainBuilding.Instance.Exists())
            game.RunFrames();
        if (squad is not null)
            TroopsSlotsUI.Instance!.Slots.Single(button => button.SkillID == squad.Id).Clicked += _ => uses++;

        var fighter = new BattleFighter(game, new RandomNumbers((ulong)seed));
        while (!Battles.IsOver)
            fighter.Play();
        return new(sent - EnemyManager.Instance!.ActiveEnemies.Sum(enemy => enemy.Stats.Health), uses);
    }
}
