using System.Globalization;

/// <summary>Compares what can be bought before a wave: spends the same gold on each item alone, then plays the next waves and measures what the base loses.</summary>
/// <remarks>
/// Arguments: waves, and names of items to measure only these. --data names a folder with a save for each wave, like "44/preferences.json".
/// The seed is the number of battles for each item. The loss is a multiple of one building's health; uses are casts of a skill or calls of a squad per battle.
/// Health of the command centre has no effect here, because the turrets before it are always restored.
/// </remarks>
public sealed class PurchasesBenchmark : Benchmark
{
    private const int DefaultBattles = 12, Waves = 3;
    private const float LongestBattle = 300;
    private const string Nothing = "nothing";

    public override void Run(Options options)
    {
        string saves = options.Data ?? throw new ArgumentException("Name a folder with saves: --data DIR.");
        int battles = options.Seed > 1 ? options.Seed : DefaultBattles;
        if (options.Arguments is [string only] && only.Split('/') is [string number, string item])
        {
            Console.WriteLine(Measure(item, ParseWave(number), saves, battles));
            return;
        }
        string[] waves = [.. options.Arguments.Where(word => int.TryParse(word, CultureInfo.InvariantCulture, out _))];
        foreach (string wave in waves)
        {
            string[] names = [.. options.Arguments.Except(waves)];
            if (names.Length == 0)
            {
                using HeadlessGame game = StartWith(Path.Combine(saves, wave), seed: 1);
                names = [.. ItemsFor(GoldAt(ParseWave(wave))).Select(choice => choice.ItemName)];
            }
            Console.WriteLine($"\n{$"Wave {wave}, {GoldAt(ParseWave(wave))} gold",-62}loss   error  uses");
            foreach (string line in RunEach("purchases", names.Prepend(Nothing).Select(name => $"{wave}/{name}"), "--data", saves, "--seed", $"{battles}"))
                Console.Write(line);
        }
    }

    private static int ParseWave(string word) => int.Parse(word, CultureInfo.InvariantCulture);

    /// <summary>Returns roughly the reward of the last three to five battles.</summary>
    private static int GoldAt(int wave) => 7 * wave * wave;

    /// <summary>Returns equipped items that can get a level, and new ones that can be bought.</summary>
    private static IEnumerable<ShopItem> ItemsFor(int gold)
    {
        PrefabsProvider all = ProgressManager.Instance.PrefabsProvider;
        ShopItem[] items = [.. all.Weapons, .. all.MainWeapons, .. all.BaseExtensions, .. all.Buildings.Where(building => building is not ShopBuildingMineBase), .. all.Skills, .. all.Troops];
        return items.Where(item => item.IsBought() ? item.IsEquipped() && !item.ReachedMaxLevel && item.LevelPrice(item.CurrentLevel) <= gold : item.IsUnlocked && item.PurchasePrice <= gold)
            .Prepend(all.MainBuilding);
    }

    private static string Measure(string name, int wave, string saves, int battles)
    {
        string change = "";
        int uses = 0;
        var losses = new List<float>();
        for (int seed = 1; seed <= battles; seed++)
        {
            using HeadlessGame game = StartWith(Path.Combine(saves, $"{wave}"), seed);
            game.Bodies.IsEnabled = false;
            ShopItem? item = name == Nothing ? null : ItemsFor(GoldAt(wave)).Single(item => item.ItemName == name);
            change = item is null ? "" : Buy(item, GoldAt(wave));
            AbilityManager.SkillUsed += cast => uses += cast.CastingSkill == item ? 1 : 0;
            Battles.Open(game, wave + (seed % Waves), ProgressManager.Instance.GetMainGunLevel());
            if (item is ShopTroops)
                TroopsSlotsUI.Instance!.Slots.Single(button => button.ShopItemData == item).Clicked += _ => uses++;

            var lost = new BaseLosses();
            var fighter = new BattleFighter(game, new RandomNumbers((ulong)seed)) { PrefersMana = true };
            while (!Battles.IsOver && game.Clock.Now < LongestBattle)
                fighter.Play();
            losses.Add(lost.Buildings);
        }
        float mean = losses.Average();
        float squares = losses.Index().GroupBy(loss => loss.Index % Waves, loss => loss.Item).Sum(ofWave => ofWave.Sum(loss => MathF.Pow(loss - ofWave.Average(), 2)));
        return $"{name,-20}{change,-40}{mean,6:0.0}{MathF.Sqrt(squares) / battles,8:0.0}{(float)uses / battles,6:0.#}";
    }

    /// <summary>Buys a new item, and as many levels as the gold allows. Without an empty slot, it replaces the cheapest item of its kind.</summary>
    /// <returns>Levels before and after, and the price.</returns>
    private static string Buy(ShopItem item, int gold)
    {
        ProgressManager progress = ProgressManager.Instance;
        progress.SetPlayerCoins(gold);
        bool isCentre = item is ShopMainBuilding, isNew = !isCentre && !item.IsBought();
        int first = isNew ? 0 : Level();
        string replaced = isNew ? BuyNew(item) : "";
        for (int price; !item.ReachedMaxLevel && (price = item.LevelPrice(Level())) <= progress.GetPlayerCoins();)
        {
            if (!isCentre)
            {
                item.TryUpgrade();
                continue;
            }
            progress.SetPlayerCoins(progress.GetPlayerCoins() - price);
            progress.LevelUpMainBuilding();
        }
        return $"{first} -> {Level()}{replaced}, {gold - progress.GetPlayerCoins():0} gold";

        int Level() => isCentre ? progress.GetMainBuildingLevel() : item.CurrentLevel;
    }

    /// <returns>Name of the item that lost its slot.</returns>
    private static string BuyNew(ShopItem item)
    {
        PrefabsProvider all = ProgressManager.Instance.PrefabsProvider;
        IReadOnlyList<ShopItem>[] kinds = [all.Weapons, all.MainWeapons, all.BaseExtensions, all.Buildings, all.Skills, all.Troops];
        ShopItem? replaced = item.HasEmptySlot() ? null : kinds.Single(kind => kind.Contains(item)).Where(other => other.IsEquipped()).MinBy(other => other.PurchasePrice);
        item.TryBuy();
        item.TryEquipReplace(replaced is null ? null : Enumerable.Range(0, Loadout.Slots).First(slot => replaced.IsEquipped(slot)));
        return replaced is null ? "" : $" for {replaced.ItemName}";
    }
}
