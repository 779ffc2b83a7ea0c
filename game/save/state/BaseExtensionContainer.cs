namespace Orvane.Duskmere.Storages;

public sealed class BaseExtensionContainer(string key, string debugKey, string[] itemsKeys)
    : EquipableItemsContainer<BaseExtension>(key, debugKey, 3, id => new BaseExtension(id), itemsKeys);
