// Entries of the track, and what the player has reached of them
partial class Window_WaveProgress
{
    /// <inheritdoc cref="LastWaveProgressReward.CrystalsBonus"/>
    public const int CrystalsBonus = LastWaveProgressReward.CrystalsBonus;

    private const int WavesPerBonus = LastWaveProgressReward.WavesPerBonus, Fillers = 2, ClosingCells = 1 + Fillers;

    private static WaveItemData[]? s_entries;           // constant data of all entries

    static Window_WaveProgress() => Statics.ResetWith(() => s_entries = null);

    /// <summary>Style of an entry.</summary>
    public enum Style
    {
        Default = 0,
        First = 1,
        Last = 2,
        Hide = 3,
        Reward = 4,
    }

    private static StorageContainer Storage => ProgressManager.Instance.StorageContainer;

    public static IEnumerable<ShopItem> GetItemsWithWaveProgress(PrefabsProvider catalogue) => SaveKeys.ItemsWithWaveProgress(catalogue);

    public static IReadOnlyList<WaveProgressReward> GetWaveProgressRewards(PrefabsProvider catalogue) => catalogue.WavesProgressReward;

    /// <summary>Returns the keys of all entries in the save.</summary>
    public static IEnumerable<string> GetGuidsForItemsWithWaveProgress(PrefabsProvider catalogue) => SaveKeys.OfWaveProgress(catalogue);

    /// <summary>Returns the key of an item's entry in the save.</summary>
    public static string GenerateItemGuid(ShopItem item) => SaveKeys.Of(item);

    /// <summary>Returns the key of a reward's entry in the save.</summary>
    public static string GenerateItemGuid(WaveProgressReward reward) => SaveKeys.Of(reward);

    /// <summary>Returns all entries with their current state: items and gifts by wave, the entry that collects gold, and two empty ones.</summary>
    public static WaveItemData[] GetItems()
    {
        var items = (WaveItemData[])(s_entries ??= CreateEntries()).Clone();
        int won = Storage.GameProgress.CurrentWave.Value - 1;
        bool isAllUnlocked = Storage.Settings.unlockItems.Value;
        foreach (ref WaveItemData item in items.AsSpan(0, items.Length - ClosingCells))
        {
            item.IsUnlocked = isAllUnlocked || item.WaveToUnlock <= won;
            if (item.CustomData is ShopItem)
                item.InventoryData!.Claimed.Value = true;       // there is nothing to claim
        }
        SetProgress(items, won);

        ref WaveItemData last = ref items[^ClosingCells];
        LastWaveProgressItem saved = Storage.GameProgress.WaveProgress.LastItem;
        last.InventoryData = saved;
        last.IsUnlocked = last.IsActive && saved.StoredResources.Items.Any(currency => currency.Amount.Value > 0);
        return items;
    }

    /// <summary>Sorts entries by wave and adds the three entries at the end.</summary>
    public static WaveItemData[] Arrange(IEnumerable<WaveItemData> entries) =>
        [.. entries.OrderBy(entry => entry.WaveToUnlock), new WaveItemData { Style = Style.Last }, new WaveItemData { Style = Style.Hide }, new WaveItemData { Style = Style.Hide }];

    /// <summary>Updates everything that depends on the number of won waves.</summary>
    public static void SetProgress(WaveItemData[] items, int won)
    {
        string currentWave = $"Wave {won}";
        int lastWave = 0;
        bool isActive = false;
        for (int i = 0; i < items.Length; i++)
        {
            ref WaveItemData item = ref items[i];
            item.Index = i;
            if (i == 0)
                item.Style = Style.First;
            if (item.InventoryData is null)
            {
                item.IsActive = !isActive && lastWave <= won;
                if (item.Style != Style.Last)
                {
                    item.WaveToUnlock = items[i - 1].WaveToUnlock + WavesPerBonus;
                    continue;
                }
                int wavesAfter = won - lastWave;
                item.Progress = wavesAfter % WavesPerBonus / (float)WavesPerBonus;
                item.WaveToUnlock = lastWave + (((Math.Max(0, wavesAfter) / WavesPerBonus) + 1) * WavesPerBonus);
                item.CurrentWaveDisplaySting = currentWave;
                items[i - 1].ForceShowWaveIndicator = won == lastWave;
                continue;
            }
            int wave = item.WaveToUnlock;
            item.CurrentWaveDisplaySting = currentWave;
            item.Progress = wave > won && wave != lastWave ? (won - lastWave) / (float)(wave - lastWave) : 1;
            item.IsActive = isActive = lastWave <= won && won < wave;
            lastWave = wave;
        }
    }

    /// <inheritdoc cref="LastWaveProgressReward.LevelCompleted"/>
    public static void LevelCompleted(int victoryLevelGold) => LastWaveProgressReward.LevelCompleted(victoryLevelGold);

    private static WaveItemData[] CreateEntries()
    {
        PrefabsProvider catalogue = ProgressManager.Instance.PrefabsProvider;
        WaveProgress nodes = Storage.GameProgress.WaveProgress;
        IEnumerable<WaveItemData> items = GetItemsWithWaveProgress(catalogue).Select(item => new WaveItemData
        {
            InventoryData = nodes[GenerateItemGuid(item)],
            ItemName = item.ItemName,
            TypeDisplayString = item.TypeDisplayString,
            WaveToUnlock = item.ShopData.MinWaveToUnlock.Value,
            WaveToUnlockDisplayString = $"{item.ShopData.MinWaveToUnlock.Value}",
            Icon = item.ShopData.Icons.FirstOrDefault(),
            CustomData = item,
        });
        IEnumerable<WaveItemData> rewards = GetWaveProgressRewards(catalogue).Select(reward => new WaveItemData
        {
            InventoryData = nodes[GenerateItemGuid(reward)],
            ItemName = reward.Currency.Currency == CurrencyType.Gold ? "Gold" : "Crystals",
            TypeDisplayString = "bonus",
            WaveToUnlock = reward.MinWaveToUnlock,
            WaveToUnlockDisplayString = $"{reward.MinWaveToUnlock}",
            Style = Style.Reward,
            CustomData = reward,
        });
        return Arrange(items.Concat(rewards));
    }

    /// <summary>Entry of the track.</summary>
    public record struct WaveItemData
    {
        /// <summary>Entry in the save. Null for the empty entries at the end.</summary>
        public WaveProgressItem? InventoryData { get; set; }

        public string? ItemName { get; set; }
        public string? TypeDisplayString { get; set; }
        public int WaveToUnlock { get; set; }
        public string? WaveToUnlockDisplayString { get; set; }
        public Picture? Icon { get; set; }
        public bool IsUnlocked { get; set; }

        /// <summary>Filled share of this entry's part of the bar. Negative for entries after the next one.</summary>
        public float Progress { get; set; }

        public string? CurrentWaveDisplaySting { get; set; }
        public Style Style { get; set; }

        /// <summary>True if this is the next entry that the player reaches.</summary>
        public bool IsActive { get; set; }

        /// <summary>True if the player's current wave is at the end of this entry.</summary>
        public bool ForceShowWaveIndicator { get; set; }

        public int Index { get; set; }

        /// <summary><see cref="ShopItem"/> or <see cref="WaveProgressReward"/> of the entry.</summary>
        public object? CustomData { get; set; }
    }
}
