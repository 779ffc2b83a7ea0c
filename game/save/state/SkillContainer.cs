/*
 * Creates one skill per id and three slots to equip them in.
 */
namespace Orvane.Duskmere.Storages;

public sealed class SkillContainer(string key, string debugKey, string[] itemsKeys)
    : EquipableItemsContainer<Skill>(key, debugKey, 3, id => new Skill(id), itemsKeys);
