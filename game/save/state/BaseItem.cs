namespace Orvane.Duskmere.Storages;

/// <summary>What the player has made of one item of the catalogue. Its key is the item's id.</summary>
public abstract class BaseItem : ObservablePropertiesContainer
{
    protected BaseItem(string key, string debugKey) : base(key, debugKey)
    {
        Add<bool>("B", "IsBought");
        Add("L", "Level", DefaultLevel);
    }

    public IObservableProperty<bool> IsBought => Get<bool>("B");
    public IObservableProperty<int> Level => Get<int>("L");

    /// <summary>Read while the item is being made.</summary>
    protected virtual int DefaultLevel => 0;
}
