using System.Globalization;

/// <summary>What each skill is worth for its mana, and each squad for its energy, at the levels that the campaign's ordinary player has by then.</summary>
/// <remarks>
/// He fights a wave that is too hard for his turrets, with and without the skill or squad. Worth is the health that the enemies lose more until the base falls.
/// So damage, delay, shields and repairs all count alike. Mana and energy do not run out.
/// </remarks>
public sealed class SkillPowerBenchmark : Benchmark
{
    private const int Repetitions = 12;
    private const float TooWeak = 0.5f, TooStrong = 2;

    private static readonly Stage[] s_stages =
    [
        new(Wave: 19, HardWave: 21, TurretLevel: 9, GunLevel: 5, CentreLevel: 4, Skills: 4, SkillLevel: 4, Squads: 2, SquadLevel: 4),
        new(Wave: 37, HardWave: 39, TurretLevel: 18, GunLevel: 14, CentreLevel: 9, Skills: 8, SkillLevel: 8, Squads: 4, SquadLevel: 9),
        new(Wave: 57, HardWave: 66, TurretLevel: 28, GunLevel: 21, CentreLevel: 14, Skills: 16, SkillLevel: 13, Squads: 5, SquadLevel: 16),
    ];

    /// <summary>What the player has when he reaches a wave.</summary>
    private readonly record struct Stage(int Wave, int HardWave, int TurretLevel, int GunLevel, int CentreLevel, int Skills, int SkillLevel, int Squads, int SquadLevel);

    /// <summary>All waves, or those that are named.</summary>
    public override void Run(Options options)
    {
        if (options.Arguments is [string word] && word.Split(':') is [string number, string name])
        {
            Console.WriteLine(Fight(s_stages.Single(stage => $"{stage.Wave}" == number), name));
            return;
        }
        foreach (Stage stage in s_stages.Where(stage => options.Arguments.Count == 0 || options.Arguments.Contains($"{stage.Wave}")))
        {
            ShopSkill[] skills = [.. Catalogue.Create().Skills.Take(stage.Skills)];
            ShopTroops[] squads = [.. Catalogue.Create().Troops.Take(stage.Squads)];
            string[] names = ["", .. skills.Select(skill => skill.ItemName), .. squads.Select(squad => squad.ItemName)];
            Dictionary<string, float[]> killed = names.Zip(RunEach("skillpower", names.Select(item => $"{stage.Wave}:{item}")), (item, line) =>
                (item, line.Split(' ').Select(text => float.Parse(text, CultureInfo.InvariantCulture)).ToArray())).ToDictionary();
            Print($"Wave {stage.Wave}, a point of mana", killed, skills.Select(skill => (skill.ItemName, "", skill.SkillManaCost(stage.SkillLevel))));
            Print($"Wave {stage.Wave}, a point of energy", killed, squads.Select(squad =>
                (squad.ItemName, IsSupport(squad) ? squads[0].ItemName : "", ShopTroops.GetEnergyCost(squad.ComputeUpgrades(stage.SquadLevel)).Value)));
        }
    }

    /// <param name="title">What is paid, and when.</param>
    /// <param name="killed">For each item, the health that the enemies lost in each battle, and how often it was used in all of them.</param>
    /// <param name="items">Name, name of what it is compared with, and price.</param>
    private static void Print(string title, Dictionary<string, float[]> killed, IEnumerable<(string Name, string Without, float Price)> items)
    {
        var worths = items.Select(item =>
        {
            float[] more = [.. killed[item.Name].Zip(killed[item.Without], (with, without) => with - without).Take(Repetitions)];
            float mean = more.Average(), price = killed[item.Name][^1] * item.Price / Repetitions;
            return (item.Name, Worth: mean / price, Error: MathF.Sqrt(more.Sum(value => (value - mean) * (value - mean))) / Repetitions / price);
        }).ToArray();
        float median = worths.Select(item => item.Worth).Order().ElementAt(worths.Length / 2);
        Console.WriteLine($"\n{title,-28}{"worth",7}{"error",7}{"to the median",15}");
        foreach ((string name, float worth, float error) in worths)
            Console.WriteLine($"{name,-28}{worth,7:0}{error,7:0}{worth / median,15:0.0}{(worth < median * TooWeak ? "  weak" : worth > median * TooStrong ? "  strong" : "")}");
    }

    private static bool IsSupport(ShopTroops squad) => squad.GroupPrefab!.Sample.Get<AlliesGroupSupporters>() is not null;

    private static string Fight(Stage stage, string name)
    {
        float[] killed = new float[Repetitions + 1];
        for (int i = 0; i < Repetitions; i++)
        {
            (killed[i], int uses) = Fight(stage, name, i);
            killed[^1] += uses;
        }
        return string.Join(' ', killed.Select(value => value.ToString(CultureInfo.InvariantCulture)));
    }

    /// <returns>The health that the enemies have lost when the base falls, and how often the item was used.</returns>
    private static (float Killed, int Uses) Fight(Stage stage, string name, int seed)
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
        Task loading = Battles.Start(stage.HardWave, stage.GunLevel);
        while (!loading.IsCompleted || !MainBuilding.Instance.Exists())
            game.RunFrames();
        if (squad is not null)
            TroopsSlotsUI.Instance!.Slots.Single(button => button.SkillID == squad.Id).Clicked += _ => uses++;

        var fighter = new BattleFighter(game, new RandomNumbers((ulong)seed));
        while (!Battles.IsOver)
            fighter.Play();
        return (sent - EnemyManager.Instance!.ActiveEnemies.Sum(enemy => enemy.Stats.Health), uses);
    }
}
