/*
 * Collects small records about the player, such as tutorials, daily rewards and play time, in one
 * branch of the save tree. The constructor adds each record under a key and a property gets it by
 * that key, so the two must change together. ServicesCache and RemoteConfigCache tag themselves to
 * skip cloud storage; this node sets no such tag for the rest.
 */
namespace Orvane.Duskmere.Storages;

/// <summary>Data about the player that is neither property nor progress.</summary>
public sealed class PlayerCache : ObservablePropertiesContainer
{
    public PlayerCache(string key, string debugKey, string[] emptyShopSlotsCacheItemsGuids) : base(key, debugKey)
    {
        Add(new ServicesCache("S", nameof(ServicesCache)));
        Add(new TutorialCache("T", nameof(TutorialCache)));
        Add(new RateUsCache("R", nameof(RateUsCache)));
        Add(new PlayedTimeCache("P", nameof(PlayedTimeCache)));
        Add(new DailyRewardsCache("D", nameof(DailyRewardsCache)));
        Add(new SupplyCache("A", nameof(SupplyCache)));
        Add(new DeviceTimeCache("F", nameof(DeviceTimeCache)));
        // Keyed by its name instead of a letter, and its constructor uses that string as debug key
        // too. A rename would therefore change the save key.
        Add(new RemoteConfigCache(nameof(RemoteConfigCache)));
        Add(new EmptyShopSlotsCache("E", nameof(EmptyShopSlotsCache), emptyShopSlotsCacheItemsGuids));
    }

    public ServicesCache ServicesCache => GetProperty<ServicesCache>("S");
    public TutorialCache TutorialCache => GetProperty<TutorialCache>("T");
    public RateUsCache RateUsCache => GetProperty<RateUsCache>("R");
    public PlayedTimeCache PlayedTimeCache => GetProperty<PlayedTimeCache>("P");
    public DailyRewardsCache DailyRewardsCache => GetProperty<DailyRewardsCache>("D");
    public SupplyCache SupplyCache => GetProperty<SupplyCache>("A");
    public DeviceTimeCache DeviceTimeCache => GetProperty<DeviceTimeCache>("F");
    public RemoteConfigCache RemoteConfigCache => GetProperty<RemoteConfigCache>(nameof(RemoteConfigCache));
    public EmptyShopSlotsCache EmptyShopSlotsCache => GetProperty<EmptyShopSlotsCache>("E");
}
