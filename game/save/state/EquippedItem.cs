namespace Orvane.Core.Storage;

/// <summary>Slot with the key of its item.</summary>
public sealed class EquippedItem : ObservablePropertiesContainer
{
    public const string UnequippedId = "";

    public EquippedItem(string key, string debugKey) : base(key, debugKey) => Add("i", nameof(ItemId), UnequippedId);

    public IObservableProperty<string> ItemId => Get<string>("i");
}
