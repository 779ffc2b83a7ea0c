namespace Orvane.Duskmere.Storages;

/// <summary>Buildings of the player, with one slot per building.</summary>
public sealed class BuildingContainer(string key, string debugKey, string[] itemsKeys)
    : EquipableItemsContainer<Building>(key, debugKey, itemsKeys.Length, id => new Building(id), itemsKeys);
