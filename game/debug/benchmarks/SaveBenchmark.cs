using System.Diagnostics;
using System.Globalization;

/// <summary>What keeping the player's progress costs. At the end it saves without a pause: kill it there, and see what the next start finds.</summary>
public sealed class SaveBenchmark : Benchmark
{
    private const string First = "Benchmark.first", Last = "Benchmark.last";

    private static readonly TimeSpan s_savingTime = TimeSpan.FromSeconds(10);

    private static object? s_result;            // keeps the compiler from leaving out what nobody reads

    public override void Run(Options options)
    {
        DiskFolder folder = options.Data is null ? DiskFolder.OpenTemporary() : DiskFolder.Open(options.Data);      // the game closes it
        StorageContainer root = null!;
        long start = Stopwatch.GetTimestamp();
        using var game = new HeadlessGame(container =>
        {
            if (LocalStorage.HasKey(First))
                Console.WriteLine($"Found save {LocalStorage.GetString(First)}, {(LocalStorage.GetString(First) == LocalStorage.GetString(Last) ? "complete" : "TORN")}.");
            else
                LocalStorage.SetString(First, "0");
            root = NewTree();
            SaveInstaller.BindStorage(container, root);
        }, folder, new SettableDates { Now = TimeProvider.System.GetLocalNow(), Zone = TimeZoneInfo.Local });
        LocalStorage.SetString(Last, LocalStorage.GetString(First));
        Console.WriteLine($"{Stopwatch.GetElapsedTime(start).TotalMilliseconds:N1} ms from nothing to a loaded tree of {root.Query<IObservableProperty>().Count(p => !p.HasSkipStorageTag())} values");
        if (SaveMessages.Latest is { } message)
            Console.WriteLine(message);
        SaveMessages.Said += Console.WriteLine;

        IObservableProperty<int> wave = root.GameProgress.CurrentWave;
        IObservableProperty<decimal> gold = root.Wallet[CurrencyType.Gold].Amount;
        gold.Value = 12345;
        LocalStorage.ForceSave();
        Measure("A property changes", () => wave.Value++);
        Measure("An amount of the wallet changes", () => gold.Value++);
        Measure("Read an amount of the wallet", () => s_result = gold.Value > 5 ? this : null);
        Measure("Build the save text", () => s_result = LocalStorage.GetSavedData());
        Measure("Read the file", () => s_result = new Preferences(folder, game.Clock, game.Log));
        SaveWithoutPause();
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

    /// <summary>As large as that of the game.</summary>
    private static StorageContainer NewTree()
    {
        return new StorageContainer("S", "Duskmere-Storage",
            new Inventory("I", "Inventory", Ids(12), Ids(3), Ids(16), Ids(9), Ids(11), Ids(8), Ids(5)),
            [new PlanetsGuids("1", Ids(8))], Ids(30), Ids(23));

        static string[] Ids(int count) => [.. Enumerable.Range(0, count).Select(i => i.ToString(CultureInfo.InvariantCulture))];
    }
}
