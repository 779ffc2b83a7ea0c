using System.Diagnostics;
using System.Globalization;

/// <summary>Measures saving the player's progress. At the end it saves without a pause; kill it then, and check what the next start loads.</summary>
public sealed class SaveBenchmark : Benchmark
{
    private const string First = "Benchmark.first", Last = "Benchmark.last";

    private static readonly TimeSpan s_savingTime = TimeSpan.FromSeconds(10);

    private static object? s_result;            // keeps the compiler from removing unused results

    public override void Run(Options options)
    {
        DiskFolder folder = options.Data is null ? DiskFolder.OpenTemporary() : DiskFolder.Open(options.Data);      // disposed by the game
        long start = Stopwatch.GetTimestamp();
        using var game = new HeadlessGame(container =>
        {
            if (LocalStorage.HasKey(First))
                Console.WriteLine($"Found save {LocalStorage.GetString(First)}, {(LocalStorage.GetString(First) == LocalStorage.GetString(Last) ? "complete" : "TORN")}.");
            else
                LocalStorage.SetString(First, "0");
            BootstrapInstaller.Install(container);
        }, folder, new SettableDates { Now = TimeProvider.System.GetLocalNow(), Zone = TimeZoneInfo.Local });
        LocalStorage.SetString(Last, LocalStorage.GetString(First));
        ManagersStarter.Progress.Instantiate();
        StorageContainer root = ProgressManager.Instance.StorageContainer;
        Console.WriteLine($"{Stopwatch.GetElapsedTime(start).TotalMilliseconds:N1} ms from nothing to a loaded tree of {root.Query<IObservableProperty>().Count(p => !p.HasSkipStorageTag())} values");
        if (SaveMessages.Latest is { } message)
            Console.WriteLine(message);
        SaveMessages.Said += Console.WriteLine;

        IObservableProperty<int> wave = root.GameProgress.CurrentWave;
        IObservableProperty<decimal> gold = root.Wallet[CurrencyType.Gold].Amount;
        (int oldWave, decimal oldGold) = (wave.Value, gold.Value);
        Measure("A property changes", () => wave.Value++);
        Measure("An amount of the wallet changes", () => gold.Value++);
        Measure("Read an amount of the wallet", () => s_result = gold.Value > 5 ? this : null);
        Measure("All items: unlocked? affordable?", AskAllItems);
        (wave.Value, gold.Value) = (oldWave, oldGold);      // the folder may contain a real save

        LocalStorage.ForceSave();
        Measure("Build the save text", () => s_result = LocalStorage.GetSavedData());
        Measure("Read the file", () => s_result = new Preferences(folder, game.Clock, game.Log));
        SaveWithoutPause();
    }

    /// <summary>Checks every badge, as the town does when the gold changes.</summary>
    private static void AskAllItems()
    {
        CurrenciesContainer wallet = ProgressManager.Instance.StorageContainer.Wallet;
        foreach (IReadOnlyList<ShopItem> list in ProgressManager.Instance.PrefabsProvider.ItemsLists)
        {
            foreach (ShopItem item in list)
                s_result = item.IsUnlocked && wallet.IsEnoughCurrency(new CurrencyAmount(item.PriceCurrency, item.LevelPrice(1))) ? item : null;
        }
    }

    private static void SaveWithoutPause()
    {
        List<double> times = [];
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < s_savingTime)
        {
            string number = (int.Parse(LocalStorage.GetString(First), CultureInfo.InvariantCulture) + 1).ToString(CultureInfo.InvariantCulture);
            LocalStorage.SetString(First, number);
            LocalStorage.SetString(Last, number);
            long one = Stopwatch.GetTimestamp();
            LocalStorage.ForceSave();
            times.Add(Stopwatch.GetElapsedTime(one).TotalMilliseconds);
        }
        times.Sort();
        Console.WriteLine($"{times.Count} saves: {times[times.Count / 2]:N2} ms each, the slowest {times[^1]:N1} ms");
    }
}
