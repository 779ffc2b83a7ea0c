/*
 * Creates one gun per id; their order matters, as MainBase equips the first one if its slot is
 * empty.
 */
namespace Orvane.Duskmere.Storages;

public sealed class MainGunContainer(string key, string debugKey, string[] itemsKeys)
    : ItemsContainer<MainGun>(key, debugKey, id => new MainGun(id), itemsKeys);
