/*
 * An item with the data of BaseItem and a type of its own.
 */
namespace Orvane.Duskmere.Storages;

public sealed class Troop(string key) : BaseItem(key, key);
