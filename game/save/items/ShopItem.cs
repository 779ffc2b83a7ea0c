/// <summary>Something that can be bought. It never changes; what the player has made of it stands in the save tree.</summary>
/// <remarks>The properties with a setter are filled by the functions that write the catalogue's rows, and by nobody else.</remarks>
public abstract class ShopItem
{
    /// <summary>Unique within its list. It stands in saves, so it never changes either.</summary>
    public int Id { get; set; } = -1;

    public string ItemName { get; set; } = "";

    /// <summary>What the first purchase costs. <see cref="ShopData.LevelPrice"/> gives the steps after it.</summary>
    public int PurchasePrice { get; set; }

    public ShopData ShopData { get; set; } = new();

    /// <summary>For the purchase and for all steps after it.</summary>
    public virtual CurrencyType PriceCurrency => CurrencyType.Gold;

    public virtual string TypeDisplayString => GetType().Name;

    /// <summary>0 as long as the item has never been bought, for most kinds.</summary>
    public virtual int CurrentLevel => Record.Level.Value;

    public int? MaxUpgradeLevel => ShopData.MaxUpgradeLevel.AsNullable();

    public bool HasMaxLevel => ShopData.MaxUpgradeLevel.IsEnabled;

    public bool ReachedMaxLevel => HasMaxLevel && CurrentLevel >= MaxUpgradeLevel;

    /// <summary>Whether the player has come far enough to buy it.</summary>
    public bool IsUnlocked => Storage.Settings.unlockItems.Value || (IsWavePassed && ShopData.MinItemsLevelToUnlock.All(required => required.Unlocked));

    /// <summary>At the current level.</summary>
    public string Description => GetDescrition(CurrentLevel);

    protected static StorageContainer Storage => ProgressManager.Instance.StorageContainer;

    /// <summary>The item in the save tree. A kind that has none cannot be bought, and has no level.</summary>
    protected virtual BaseItem Record => throw new NotImplementedException();

    /// <summary>Whether the wallet holds the price of the next step.</summary>
    protected bool CanPayUpgrade => Storage.Wallet.IsEnoughCurrency(new CurrencyAmount(PriceCurrency, ShopData.LevelPrice(CurrentLevel)));

    private bool IsWavePassed => ShopData.MinWaveToUnlock is not { IsEnabled: true, Value: var wave } || wave < Storage.GameProgress.CurrentWave.Value;

    /// <summary>The entry of a list that has one for every ten levels.</summary>
    public static T? ItemByLevel<T>(IReadOnlyList<T>? items, int level) => items.GetItemClampedOrDefault(level / 10);

    public T? ItemByCurrentLevel<T>(IReadOnlyList<T>? items) => ItemByLevel(items, CurrentLevel);

    /// <summary>What the town asks for the step from a level.</summary>
    public virtual int LevelPrice(int currentLevel) => ShopData.LevelPrice(currentLevel);

    public virtual bool IsBought() => Record.IsBought.Value;

    /// <param name="slotIndex">None: in any slot.</param>
    public virtual bool IsEquipped(int? slotIndex = null) => throw new NotImplementedException();

    /// <param name="slotIndex">None: any slot.</param>
    public virtual bool HasEmptySlot(int? slotIndex = null) => throw new NotImplementedException();

    public virtual bool CanUpgrade() => IsBought() && !ReachedMaxLevel && CanPayUpgrade;

    /// <summary>Pays for the item. When the money is short a <see cref="Signal_NoMoney"/> goes out, and nothing else happens.</summary>
    public virtual bool TryBuy()
    {
        if (IsBought() || !TryPay(PurchasePrice))
            return false;
        Record.IsBought.Value = true;
        Record.Level.Value = Math.Max(Record.Level.Value, 1);
        return true;
    }

    /// <summary>Pays for the next level. Whether there is one is for <see cref="CanUpgrade"/> to say.</summary>
    public virtual bool TryUpgrade()
    {
        if (!IsBought() || !TryPay(ShopData.LevelPrice(CurrentLevel)))
            return false;
        Record.Level.Value++;
        return true;
    }

    /// <summary>Puts the item into a slot and nowhere else. What stood there goes.</summary>
    /// <param name="slotIndex">None: the first empty slot, or the first of all when there is none.</param>
    public virtual bool TryEquipReplace(int? slotIndex = null) => throw new NotImplementedException();

    public virtual bool TryDeequip() => throw new NotImplementedException();

    /// <summary>The item's text with its values at a level.</summary>
    public virtual string GetDescrition(int currentLevel) => throw new NotImplementedException();

    private bool TryPay(int price) => Storage.Wallet.TrySpendCurrencyWithSignal(new CurrencyAmount(PriceCurrency, price));
}
