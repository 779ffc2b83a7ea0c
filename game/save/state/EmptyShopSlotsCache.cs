/*
 * Creates one EmptyShopSlotCache per id in itemsKeys, with the id as its key.
 */
namespace Orvane.Duskmere.Storages;

public sealed class EmptyShopSlotsCache(string key, string debugKey, string[] itemsKeys)
    : ItemsContainer<EmptyShopSlotCache>(key, debugKey, id => new EmptyShopSlotCache(id), itemsKeys);
