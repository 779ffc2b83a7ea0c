namespace Orvane.Duskmere.Storages;

public sealed class Building(string key) : BaseItem(key, key);
