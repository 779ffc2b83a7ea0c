/*
 * Creates one weapon per id and five slots to equip them in.
 */
namespace Orvane.Duskmere.Storages;

public sealed class WeaponContainer(string key, string debugKey, string[] itemsKeys)
    : EquipableItemsContainer<Weapon>(key, debugKey, 5, id => new Weapon(id), itemsKeys);
