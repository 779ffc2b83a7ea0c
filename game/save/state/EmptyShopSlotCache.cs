namespace Orvane.Duskmere.Storages;

public sealed class EmptyShopSlotCache : ObservablePropertiesContainer
{
    public EmptyShopSlotCache(string key) : base(key, key) => Add<bool>("S", nameof(Seen));

    /// <summary>The player has seen that this item could fill an empty slot.</summary>
    public IObservableProperty<bool> Seen => Get<bool>("S");
}
