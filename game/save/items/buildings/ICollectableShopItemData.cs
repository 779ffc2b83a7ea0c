/// <summary>Item that produces resources that the player can collect.</summary>
public interface ICollectableShopItemData
{
    /// <summary>Plays after resources have been collected.</summary>
    AudioEvent? CollectedSfx { get; }

    CurrencyType ResourceType { get; }

    int ResourcesInMine { get; }

    float CurrentCapacity { get; }

    bool CanCollect { get; }

    void Collect();
}
