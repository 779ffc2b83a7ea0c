/// <summary>An item that something can be taken out of.</summary>
public interface ICollectableShopItemData
{
    /// <summary>Played when something has been taken out.</summary>
    AudioEvent? CollectedSfx { get; }

    CurrencyType ResourceType { get; }

    int ResourcesInMine { get; }

    float CurrentCapacity { get; }

    bool CanCollect { get; }

    void Collect();
}
