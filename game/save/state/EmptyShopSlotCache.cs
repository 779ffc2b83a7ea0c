namespace Orvane.Duskmere.Storages;

public sealed class EmptyShopSlotCache : ObservablePropertiesContainer
{
    public EmptyShopSlotCache(string key) : base(key, key) => Add<bool>("S", nameof(Seen));

    /// <summary>True if the player has already seen that this item fits into an empty slot.</summary>
    public IObservableProperty<bool> Seen => Get<bool>("S");
}
