using System.Globalization;

/// <summary>Compares the effect of each skill with its mana cost, and of each squad with its energy cost, at the levels of the campaign's average player.</summary>
/// <remarks>
/// Plays real waves with and without the skill or squad. Its worth is the damage that it prevents at the base and the turrets, per point of mana or energy.
/// So damage, delay, shields and repairs can be compared. Destroyed buildings are restored at once, and mana and energy are unlimited:
/// otherwise a single lucky hit could decide a battle, and many more battles would be needed.
/// </remarks>
public sealed class SkillPowerBenchmark : Benchmark
{
    private const int Repetitions = 16, Waves = 3;
    private const float LongestBattle = 120, LongestCooldown = 20;
    private const float TooWeak = 0.5f, TooStrong = 2;

    private static readonly Stage[] s_stages =
    [
        new(Wave: 19, First: 22, TurretPrice: 840, GunLevel: 5, CentreLevel: 4, Skills: 4, SkillLevel: 2, Squads: 2, SquadLevel: 2),
        new(Wave: 37, First: 37, TurretPrice: 1500, GunLevel: 13, CentreLevel: 9, Skills: 8, SkillLevel: 4, Squads: 4, SquadLevel: 5),
        new(Wave: 57, First: 64, TurretPrice: 2160, GunLevel: 21, CentreLevel: 14, Skills: 16, SkillLevel: 7, Squads: 5, SquadLevel: 8),
    ];

    /// <summary>Equipment of the player at a wave.</summary>
    /// <param name="First">First of the waves, which are hard for this equipment.</param>
    private readonly record struct Stage(int Wave, int First, int TurretPrice, int GunLevel, int CentreLevel, int Skills, int SkillLevel, int Squads, int SquadLevel)
    {
        public ShopItem[] Items => [.. Catalogue.Create().Skills.Take(Skills), .. Catalogue.Create().Troops.Take(Squads)];
    }

    /// <param name="Lost">Health that the base and the turrets have lost.</param>
    /// <param name="Uses">Number of uses of the item.</param>
    private readonly record struct Result(float Lost, int Uses);

    /// <summary>Measures all items in all waves, or only the given names and waves.</summary>
    public override void Run(Options options)
    {
        if (options.Arguments is [string word] && word.Split('/') is [string process, _, ..] all)
        {
            FightAll(int.Parse(process, CultureInfo.InvariantCulture), all[1..]);
            return;
        }
        // JIT compilation takes some seconds per process, so each process plays many battles.
        string chosen = string.Join('/', options.Arguments.DefaultIfEmpty());
        ILookup<string, Result> results = RunEach("skillpower", Enumerable.Range(0, Environment.ProcessorCount).Select(number => $"{number}/{chosen}"))
            .SelectMany(text => text.Split('\n', StringSplitOptions.RemoveEmptyEntries)).Select(line => line.Split('|'))
            .ToLookup(fields => fields[0], fields => new Result(float.Parse(fields[1], CultureInfo.InvariantCulture), int.Parse(fields[2], CultureInfo.InvariantCulture)));
        using var game = new HeadlessGame(BootstrapInstaller.Install);          // templates of skills need a running game
        foreach ((Stage stage, ShopItem[] items) in Choose(options.Arguments))
        {
            Print($"Wave {stage.Wave}, a point of mana", items.OfType<ShopSkill>().Select(skill => Compare(skill, KindOf(skill), skill.SkillManaCost(stage.SkillLevel))));
            Print($"Wave {stage.Wave}, a point of energy", items.OfType<ShopTroops>().Select(squad =>
                Compare(squad, Alternative(squad), ShopTroops.GetEnergyCost(squad.ComputeUpgrades(stage.SquadLevel)).Value)));

            Measurement Compare(ShopItem item, string kind, float price) =>
                new(item.ItemName, kind, results[$"{stage.Wave} {item.ItemName}"], results[$"{stage.Wave} {Alternative(item)}"], price);
        }
    }

    private static IEnumerable<(Stage Stage, ShopItem[] Items)> Choose(IReadOnlyCollection<string> words)
    {
        Stage[] stages = [.. s_stages.Where(stage => words.Contains($"{stage.Wave}"))];
        foreach (Stage stage in stages.Length > 0 ? stages : s_stages)
        {
            ShopItem[] items = [.. stage.Items.Where(item => words.Contains(item.ItemName))];
            yield return (stage, items.Length > 0 ? items : stage.Items);
        }
    }

    /// <summary>Returns the name of the item that the compared battles use instead. Empty: none.</summary>
    private static string Alternative(ShopItem item) => item is ShopTroops squad && IsSupport(squad) ? Catalogue.Create().Troops[0].ItemName : "";

    /// <summary>Returns the same name for skills with the same effect.</summary>
    private static string KindOf(ShopSkill skill) =>
        skill.ShopData.PrefabsReferences[0].Sample.GetInChildren<EnergyShield>(withInactive: true) is not null ? "Shield"
        : skill.CastType is SkillCastType.Activate or SkillCastType.TurretSlot ? "Support"
        : $"{skill.CastType}";

    private static bool IsSupport(ShopTroops squad) => squad.GroupPrefab!.Sample.Get<AlliesGroupSupporters>() is not null;

    /// <summary>Prints the result of each battle that belongs to one process.</summary>
    private static void FightAll(int process, string[] words)
    {
        foreach ((Stage stage, ShopItem[] items) in Choose(words))
        {
            foreach (string name in items.Select(Alternative).Concat(items.Select(item => item.ItemName)).Distinct())
            {
                for (int seed = process; seed < Repetitions; seed += Environment.ProcessorCount)
                {
                    Result result = Fight(stage, name, seed);
                    Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{stage.Wave} {name}|{result.Lost}|{result.Uses}"));
                }
            }
        }
    }

    private static void Print(string title, IEnumerable<Measurement> items)
    {
        Measurement[] all = [.. items];
        if (all.Length == 0)
            return;
        float[] worths = [.. all.Select(item => item.Worth).Order()];
        float median = (worths[(worths.Length - 1) / 2] + worths[worths.Length / 2]) / 2;
        Console.WriteLine($"\n{title,-28}{"worth",7}{"error",7}{"to the median",15}");
        foreach ((int index, Measurement item) in all.Index())
        {
            string fault = item.Worth + item.Error < median * TooWeak ? "  weak" : item.Worth - item.Error > median * TooStrong ? "  strong" : "";
            if (all.Take(index).Any(earlier => earlier.Kind == item.Kind && earlier.Worth - earlier.Error > item.Worth + item.Error))
                fault += "  worse than an earlier one";
            Console.WriteLine($"{item.Name,-28}{item.Worth,7:0}{item.Error,7:0}{item.Worth / median,15:0.00}{fault}");
        }
    }

    /// <summary>Worth of an item relative to its price, with the standard error.</summary>
    private sealed class Measurement
    {
        /// <param name="kind">Equal for items that can be compared directly.</param>
        /// <param name="with">Battles with the item.</param>
        /// <param name="without">Battles against the same waves without it.</param>
        public Measurement(string name, string kind, IEnumerable<Result> with, IEnumerable<Result> without, float price)
        {
            (Name, Kind) = (name, kind);
            float[] spared = [.. without.Zip(with, (one, other) => one.Lost - other.Lost)];
            float mean = spared.Average(), paid = price * (float)with.Average(battle => battle.Uses);
            Worth = mean / paid;
            Error = MathF.Sqrt(spared.Sum(value => (value - mean) * (value - mean))) / spared.Length / paid;
        }

        public string Name { get; }
        public string Kind { get; }
        public float Worth { get; }
        public float Error { get; }
    }

    private static Result Fight(Stage stage, string name, int seed)
    {
        // The random numbers depend on the date.
        using var game = new HeadlessGame(BootstrapInstaller.Install, dates: new SettableDates { Now = new DateTimeOffset(2030, 1, 1 + seed, 12, 0, 0, TimeSpan.Zero) });
        game.Bodies.IsEnabled = false;
        LoadManagers(game);
        game.RunFrames();
        Settings settings = game.Scenes.Persistent.Container.Get<Settings>();
        settings.manaCosts.Value = false;
        settings.energyCost.Value = false;
        ShopTroops? squad = Equip(stage, name);

        int uses = 0;
        AbilityManager.SkillUsed += _ => uses++;
        Battles.Open(game, stage.First + (seed % Waves), stage.GunLevel);
        if (squad is not null)
            TroopsSlotsUI.Instance!.Slots.Single(button => button.SkillID == squad.Id).Clicked += _ => uses++;

        var losses = new BaseLosses();
        var fighter = new BattleFighter(game, new RandomNumbers((ulong)seed));
        while (!Battles.IsOver && game.Clock.Now < LongestBattle)
            fighter.Play();
        return new(losses.Health, uses);
    }

    /// <returns>Returns the squad with this name, or null.</returns>
    private static ShopTroops? Equip(Stage stage, string name)
    {
        ProgressManager progress = ProgressManager.Instance;
        progress.StorageContainer.Inventory.MainBase.Level.Value = stage.CentreLevel;
        Loadout.EquipTurretsFor(stage.Wave, stage.TurretPrice);
        if (ProgressManager.Skills.FirstOrDefault(skill => skill.ItemName == name) is { } skill)
        {
            Loadout.Equip(skill, stage.SkillLevel);
            AbilityManager.SkillCooldownScaler[nameof(SkillPowerBenchmark)] = MathF.Min(1, LongestCooldown / skill.BaseCooldown);       // else the battle ends after two uses
        }
        if (progress.PrefabsProvider.Troops.FirstOrDefault(squad => squad.ItemName == name) is not { } squad)
            return null;
        Loadout.SetLevel(ProgressManager.Buildings.OfType<ShopBarracks>().Single(), 1);
        if (IsSupport(squad))
            Loadout.Equip(progress.PrefabsProvider.Troops[0], stage.SquadLevel);
        Loadout.Equip(squad, stage.SquadLevel);
        return squad;
    }
}
