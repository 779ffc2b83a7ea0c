/// <summary>Item that can be bought and upgraded. Immutable: level and ownership are in the save tree.</summary>
/// <remarks>Only the catalogue's builder functions may call the setters.</remarks>
public abstract class ShopItem
{
    /// <summary>Unique within its list. Stored in saves, so it must never change.</summary>
    public int Id { get; set; } = -1;

    public string ItemName { get; set; } = "";

    /// <summary>Price of the purchase. <see cref="ShopData.LevelPrice"/> returns the upgrade prices.</summary>
    public int PurchasePrice { get; set; }

    public ShopData ShopData { get; set; } = new();

    public virtual CurrencyType PriceCurrency => CurrencyType.Gold;

    public virtual CurrencyType PurchaseCurrency => PriceCurrency;

    public virtual CurrencyType UpgradeCurrency => PriceCurrency;

    public virtual string TypeDisplayString => GetType().Name;

    /// <summary>Level in the save tree. For most kinds 0 until the item is bought.</summary>
    public virtual int CurrentLevel => Record.Level.Value;

    /// <summary>Current level for the player, at most the highest one. The save of an earlier version can contain a higher level, which has no further effect.</summary>
    public int ShownLevel => Math.Min(CurrentLevel, MaxUpgradeLevel ?? int.MaxValue);

    public int? MaxUpgradeLevel => ShopData.MaxUpgradeLevel.AsNullable();

    public bool HasMaxLevel => ShopData.MaxUpgradeLevel.IsEnabled;

    public bool ReachedMaxLevel => HasMaxLevel && CurrentLevel >= MaxUpgradeLevel;

    /// <summary>Whether the wave and item levels required to buy the item are reached.</summary>
    public bool IsUnlocked => Storage.Settings.unlockItems.Value || (IsWavePassed && ShopData.MinItemsLevelToUnlock.All(required => required.Unlocked));

    public bool IsWavePassed => ShopData.MinWaveToUnlock is not { IsEnabled: true, Value: var wave } || wave < Storage.GameProgress.CurrentWave.Value;

    /// <summary>Description with the values of the current level.</summary>
    public string Description => GetDescrition(CurrentLevel);

    protected static StorageContainer Storage => ProgressManager.Instance.StorageContainer;

    /// <summary>The item's entry in the save tree. Kinds without one cannot be bought and have no level.</summary>
    protected virtual BaseItem Record => throw new NotImplementedException();

    /// <summary>Whether the wallet holds the price of the next level.</summary>
    protected bool CanPayUpgrade => Storage.Wallet.IsEnoughCurrency(new CurrencyAmount(UpgradeCurrency, ShopData.LevelPrice(CurrentLevel)));

    /// <summary>Returns the entry for a level from a list with one entry per ten levels.</summary>
    public static T? ItemByLevel<T>(IReadOnlyList<T>? items, int level) => items.GetItemClampedOrDefault(level / 10);

    public T? ItemByCurrentLevel<T>(IReadOnlyList<T>? items) => ItemByLevel(items, CurrentLevel);

    /// <summary>Price of the upgrade from <paramref name="currentLevel"/>, as shown in the town.</summary>
    public virtual int LevelPrice(int currentLevel) => ShopData.LevelPrice(currentLevel);

    public virtual bool IsBought() => Record.IsBought.Value;

    /// <param name="slotIndex">Null: in any slot.</param>
    public virtual bool IsEquipped(int? slotIndex = null) => throw new NotImplementedException();

    /// <param name="slotIndex">Null: any slot.</param>
    public virtual bool HasEmptySlot(int? slotIndex = null) => throw new NotImplementedException();

    public virtual bool CanUpgrade() => IsBought() && !ReachedMaxLevel && CanPayUpgrade;

    /// <summary>Buys the item. Without enough money, sends <see cref="Signal_NoMoney"/> and returns false.</summary>
    public virtual bool TryBuy()
    {
        if (IsBought() || !TryPay(PurchaseCurrency, PurchasePrice))
            return false;
        Record.IsBought.Value = true;
        Record.Level.Value = Math.Max(Record.Level.Value, 1);
        return true;
    }

    /// <summary>Buys the next level. Does not check the maximum level: see <see cref="CanUpgrade"/>.</summary>
    public virtual bool TryUpgrade()
    {
        if (!IsBought() || !TryPay(UpgradeCurrency, ShopData.LevelPrice(CurrentLevel)))
            return false;
        Record.Level.Value++;
        return true;
    }

    /// <summary>Moves the item into a slot, replacing the slot's current item.</summary>
    /// <param name="slotIndex">Null: the first empty slot, or the first slot if none is empty.</param>
    public virtual bool TryEquipReplace(int? slotIndex = null) => throw new NotImplementedException();

    public virtual bool TryDeequip() => throw new NotImplementedException();

    /// <summary>Returns the description with the values of a level.</summary>
    public virtual string GetDescrition(int currentLevel) => throw new NotImplementedException();

    private static bool TryPay(CurrencyType currency, int price) => Storage.Wallet.TrySpendCurrencyWithSignal(new CurrencyAmount(currency, price));
}
