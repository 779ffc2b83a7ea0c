namespace Orvane.Duskmere.Storages;

/// <summary>As many slots as buildings.</summary>
public sealed class BuildingContainer(string key, string debugKey, string[] itemsKeys)
    : EquipableItemsContainer<Building>(key, debugKey, itemsKeys.Length, id => new Building(id), itemsKeys);
