/// <summary>A building that fills with a currency while time passes, whether the game runs or not.</summary>
public abstract class ShopBuildingMineBase : ShopBuilding
{
    /// <summary>What a collection pays.</summary>
    public CurrencyType Resource { get; init; }

    public float BaseResourcePerHour { get; init; }
    public float RphGrowth { get; init; }

    /// <summary>In hours of production.</summary>
    public float ResourcesCapacityGrowth { get; init; }

    public int CollectThreshold { get; init; }

    /// <summary>Lies in the mine when it is bought.</summary>
    public int InitialResources { get; init; }

    public SoundClip? CollectedSfx { get; init; }
}
