namespace Orvane.Duskmere.Storages;

/// <summary>The player's progress with one catalogue item. The key is the item's id.</summary>
public abstract class BaseItem : ObservablePropertiesContainer
{
    protected BaseItem(string key, string debugKey) : base(key, debugKey)
    {
        Add<bool>("B", "IsBought");
        Add("L", "Level", DefaultLevel);
    }

    public IObservableProperty<bool> IsBought => Get<bool>("B");
    public IObservableProperty<int> Level => Get<int>("L");

    /// <summary>Level of a new item. Read by the constructor.</summary>
    protected virtual int DefaultLevel => 0;
}
