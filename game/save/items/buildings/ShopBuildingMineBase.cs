/// <summary>A building that fills with a currency while time passes, whether the game runs or not.</summary>
/// <remarks>The save keeps what lay in it at one moment. What has been dug since is worked out from the device's clock.</remarks>
public abstract class ShopBuildingMineBase : ShopBuilding, ICollectableShopItemData
{
    private const float SecondsPerMinute = 60, MinutesPerHour = 60;

    /// <summary>What a collection pays.</summary>
    public CurrencyType Resource { get; init; }

    public float BaseResourcePerHour { get; init; }
    public float RphGrowth { get; init; }

    /// <summary>In hours of production.</summary>
    public float ResourcesCapacityGrowth { get; init; }

    public int CollectThreshold { get; init; }

    /// <summary>Lies in the mine when it is bought.</summary>
    public int InitialResources { get; init; }

    public AudioEvent? CollectedSfx { get; init; }

    /// <summary>What the mine is shown with.</summary>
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

    /// <summary>Production in an hour.</summary>
    public float RPH(int level) => BaseResourcePerHour + (RphGrowth * ClampLevel(level));

    public float Capacity(int level) => RPH(level) * ResourcesCapacityGrowth;

    public void Collect()
    {
        if (!CanCollect)
            return;
        Storage.Wallet[Resource].Amount.Value += ResourcesInMine;
        Bank(0);
    }

    public override bool TryBuy()
    {
        if (!base.TryBuy())
            return false;
        Bank(InitialResources);
        return true;
    }

    /// <summary>What has been dug so far was dug at the old level.</summary>
    public override bool TryUpgrade()
    {
        Bank(ResourcesInMine);
        return base.TryUpgrade();
    }

    /// <summary>As if nobody had come by for ages.</summary>
    public void FillMine() => InventoryData.LastSeen.Value = DateTime.MinValue;

    private void Bank(int resources)
    {
        InventoryData.PersistentResourcesInMine.Value = resources;
        InventoryData.LastSeen.Value = Game.Current.Clock.LocalDate;
    }
}
