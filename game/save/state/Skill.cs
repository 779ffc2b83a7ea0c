/*
 * An item with no data beyond BaseItem; its id is also its debug key.
 */
namespace Orvane.Duskmere.Storages;

public sealed class Skill(string key) : BaseItem(key, key);
