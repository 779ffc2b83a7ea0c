/*
 * Joins the wallet, inventory, settings, player records and game progress into one tree. The
 * caller builds the inventory and passes it in, while the other branches are created here. This
 * also creates the zones of the given planets, which read Game.Current.Clock, so the clock must
 * exist by then.
 */
namespace Orvane.Duskmere.Storages;

/// <summary>Root of the save tree.</summary>
public sealed class StorageContainer : PropertiesContainer
{
    public StorageContainer(string key, string debugKey, Inventory inventory, PlanetsGuids[] planetKeys, string[] waveProgressItemsGuids,
        string[] emptyShopSlotsCacheItemsGuids) : base(key, debugKey)
    {
        Add(new CurrenciesContainer("W", nameof(Wallet)));
        // The caller chose the key, so the property keeps the instance instead of fetching it by a
        // letter. That key must differ from W, S, P and G.
        Inventory = Add(inventory);
        Add(new Settings("S", nameof(Settings)));
        Add(new PlayerCache("P", nameof(PlayerCache), emptyShopSlotsCacheItemsGuids));
        Add(new GameProgress("G", nameof(GameProgress), planetKeys, waveProgressItemsGuids));
    }

    public CurrenciesContainer Wallet => GetProperty<CurrenciesContainer>("W");
    public Inventory Inventory { get; }
    public Settings Settings => GetProperty<Settings>("S");
    public PlayerCache PlayerCache => GetProperty<PlayerCache>("P");
    public GameProgress GameProgress => GetProperty<GameProgress>("G");
}
