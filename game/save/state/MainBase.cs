namespace Orvane.Duskmere.Storages;

/// <summary>The main building, and the gun on it.</summary>
public sealed class MainBase : ObservablePropertiesContainer
{
    public MainBase(string key, string debugKey, MainGunContainer mainGunContainer) : base(key, debugKey)
    {
        Add(new EquipableContainer<MainGun>("G", nameof(MainGun), 1, mainGunContainer));
        Add("L", nameof(Level), 1);
    }

    /// <summary>The gun's slot. It is never empty: the first gun takes its place when nothing stands there.</summary>
    public IEquipableContainer<MainGun> MainGun
    {
        get
        {
            var slot = GetProperty<EquipableContainer<MainGun>>("G");
            if (slot.EquippedItem is null && slot.ItemsContainer.Items.FirstOrDefault() is { } first)
                slot.EquippedItem = first;
            return slot;
        }
    }

    public IObservableProperty<int> Level => Get<int>("L");
}
