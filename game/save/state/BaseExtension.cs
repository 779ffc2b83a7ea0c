namespace Orvane.Duskmere.Storages;

public sealed class BaseExtension(string key) : BaseItem(key, key);
