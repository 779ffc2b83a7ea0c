using System.Diagnostics;

/// <summary>Measures loading, changing and saving the player's progress.</summary>
public sealed class SaveBenchmark : Benchmark
{
    private const int Saves = 200;

    private static object? s_result;            // keeps the compiler from removing unused results

    public override void Run(Options options)
    {
        DiskFolder folder = options.Data is null ? DiskFolder.OpenTemporary() : DiskFolder.Open(options.Data);      // disposed by the game
        long start = Stopwatch.GetTimestamp();
        using var game = new HeadlessGame(BootstrapInstaller.Install, folder, new SettableDates { Now = TimeProvider.System.GetLocalNow(), Zone = TimeZoneInfo.Local });
        ManagersStarter.Progress.Instantiate();
        StorageContainer root = ProgressManager.Instance.StorageContainer;
        Console.WriteLine($"{Stopwatch.GetElapsedTime(start).TotalMilliseconds:N1} ms from nothing to a loaded tree of {root.Query<IObservableProperty>().Count(p => !p.HasSkipStorageTag())} values");
        if (SaveMessages.Latest is { } message)
            Console.WriteLine(message);
        SaveMessages.Shown += Console.WriteLine;

        IObservableProperty<int> wave = root.GameProgress.CurrentWave;
        IObservableProperty<decimal> gold = root.Wallet[CurrencyType.Gold].Amount;
        (int oldWave, decimal oldGold) = (wave.Value, gold.Value);
        Measure("A property changes", () => wave.Value++);
        Measure("An amount of the wallet changes", () => gold.Value++);
        Measure("Read an amount of the wallet", () => s_result = gold.Value > 5 ? this : null);
        Measure("All items: unlocked? affordable?", AskAllItems);
        Measure("Build the save text", () => s_result = LocalStorage.GetSavedData());
        Measure("Read the file", () => s_result = new Preferences(folder, game.Clock, game.Log));
        SaveRepeatedly(wave);
        (wave.Value, gold.Value) = (oldWave, oldGold);      // the folder may contain a real save
        LocalStorage.ForceSave();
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

    private static void SaveRepeatedly(IObservableProperty<int> wave)
    {
        List<double> times = [];
        for (int i = 0; i < Saves; i++)
        {
            wave.Value++;
            long start = Stopwatch.GetTimestamp();
            LocalStorage.ForceSave();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        times.Sort();
        Console.WriteLine($"{Saves} saves: {times[Saves / 2]:N2} ms each, the slowest {times[^1]:N1} ms");
    }
}
