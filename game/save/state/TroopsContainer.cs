/*
 * Creates one troop per id and three slots, as SkillContainer does for skills.
 */
namespace Orvane.Duskmere.Storages;

public sealed class TroopsContainer(string key, string debugKey, string[] itemsKeys)
    : EquipableItemsContainer<Troop>(key, debugKey, 3, id => new Troop(id), itemsKeys);
