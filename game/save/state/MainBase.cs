namespace Orvane.Duskmere.Storages;

/// <summary>Main building and its gun.</summary>
public sealed class MainBase : ObservablePropertiesContainer
{
    public MainBase(string key, string debugKey, MainGunContainer mainGunContainer) : base(key, debugKey)
    {
        Add(new EquipableContainer<MainGun>("G", nameof(MainGun), 1, mainGunContainer));
        Add("L", nameof(Level), 1);
    }

    /// <summary>Slot of the main gun. Never empty: reading an empty slot equips the first gun.</summary>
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
