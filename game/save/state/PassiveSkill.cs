/*
 * An item that adds only its own type to BaseItem.
 */
namespace Orvane.Duskmere.Storages;

public sealed class PassiveSkill(string key) : BaseItem(key, key);
