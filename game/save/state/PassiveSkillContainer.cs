/*
 * Creates one passive skill per id and, unlike SkillContainer, has no slots.
 */
namespace Orvane.Duskmere.Storages;

public sealed class PassiveSkillContainer(string key, string debugKey, string[] itemsKeys)
    : ItemsContainer<PassiveSkill>(key, debugKey, id => new PassiveSkill(id), itemsKeys);
