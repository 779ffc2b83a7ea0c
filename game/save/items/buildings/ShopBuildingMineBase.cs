/// <summary>Building that produces a currency continuously, even while the game is closed.</summary>
/// <remarks>The save contains the amount at a certain time. The production since then is calculated from the device's clock.</remarks>
public abstract class ShopBuildingMineBase : ShopBuilding, ICollectableShopItemData
{
    private const float SecondsPerMinute = 60, MinutesPerHour = 60;

    /// <summary>Currency that the player collects.</summary>
    public CurrencyType Resource { get; init; }

    public float BaseResourcePerHour { get; init; }
    public float RphGrowth { get; init; }

    /// <summary>Capacity of the mine, in hours of production.</summary>
    public float ResourcesCapacityGrowth { get; init; }

    public int CollectThreshold { get; init; }

    /// <summary>Amount in the mine at its purchase.</summary>
    public int InitialResources { get; init; }

    public AudioEvent? CollectedSfx { get; init; }

    /// <summary>Currency whose icon is displayed.</summary>
    public abstract CurrencyType ResourceType { get; }

    public float ResourcePerHour => RPH(CurrentLevel);

    public float CurrentCapacity => Capacity(CurrentLevel);

    public int ResourcesInMine
    {
        get
        {
            if (!IsEquipped())
                return 0;
            float seconds = (float)(Game.Current.Clock.LocalDate - InventoryData.LastSeen.Value).TotalSeconds;
            float mined = InventoryData.PersistentResourcesInMine.Value + (ResourcePerHour / MinutesPerHour / SecondsPerMinute * seconds);
            return Math.Clamp((int)MathF.Floor(mined), 0, (int)CurrentCapacity);
        }
    }

    public bool CanCollect => IsEquipped() && ResourcesInMine >= CollectThreshold;

    protected abstract Building_Mines InventoryData { get; }

    /// <summary>Returns the production per hour.</summary>
    public float RPH(int level) => BaseResourcePerHour + (RphGrowth * ClampLevel(level));

    public float Capacity(int level) => RPH(level) * ResourcesCapacityGrowth;

    public void Collect()
    {
        if (!CanCollect)
            return;
        Storage.Wallet[Resource].Amount.Value += ResourcesInMine;
        SetResourcesInMine(0);
    }

    public override bool TryBuy()
    {
        if (!base.TryBuy())
            return false;
        SetResourcesInMine(InitialResources);
        return true;
    }

    /// <summary>Buys the next level. Everything produced before is calculated with the old level.</summary>
    public override bool TryUpgrade()
    {
        SetResourcesInMine(ResourcesInMine);
        return base.TryUpgrade();
    }

    /// <summary>Fills the mine completely.</summary>
    public void FillMine() => InventoryData.LastSeen.Value = DateTime.MinValue;

    private void SetResourcesInMine(int resources)
    {
        InventoryData.PersistentResourcesInMine.Value = resources;
        InventoryData.LastSeen.Value = Game.Current.Clock.LocalDate;
    }
}
