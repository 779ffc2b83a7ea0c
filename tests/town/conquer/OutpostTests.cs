using static Tests.Progress;

namespace Tests.Town;

/// <summary>Rules for zones and outposts, with the real planets.</summary>
public sealed class OutpostTests : IDisposable
{
    private readonly HeadlessGame _game = Start();

    private static decimal Gold => ProgressManager.Instance.GetPlayerCoins();

    public OutpostTests() => OwnNumbers.SetMoon();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void An_outpost_produces_gold_per_hour_up_to_its_capacity()
    {
        foreach ((string guid, double seconds, int gold, bool isFull) in new[]
                 { ("101", 900, 50, false), ("101", 3599.999, 199, false), ("101", 3600, 200, true), ("101", 1e7, 200, true), ("102", 3600, 270, true), ("101", -5.0, 0, false) })
        {
            MapZoneData outpost = Complete(guid, seconds);
            Assert.Equal((gold, isFull), (outpost.GoldInBase, outpost.IsGoldStorageFull));
        }
        MapZoneData boss = Complete("104", 1e7);
        Assert.Equal((0, 0, 0, false), (boss.EarnGoldPerHour, boss.GoldCapacity, boss.GoldInBase, boss.IsGoldStorageFull));
        Assert.Equal(0, OfMoon("103").GoldInBase);
    }

    [Fact]
    public void An_outpost_pays_once_and_only_if_its_storage_is_full()
    {
        decimal before = Gold;
        MapZoneData outpost = Complete("101", 3500);
        DateTime since = outpost.InvZone.LastSeen.Value;
        outpost.Collect(1);
        Assert.Equal((before, since), (Gold, outpost.InvZone.LastSeen.Value));

        Complete("101", 3600);
        outpost.Collect(2);
        outpost.Collect(2);
        Complete("104", 3600).Collect(1);
        Assert.Equal((before + 400, 0), (Gold, outpost.GoldInBase));
    }

    [Fact]
    public void A_zone_is_unlocked_when_all_zones_that_lock_it_are_completed()
    {
        MapZoneData boss = OfMoon("104");
        Assert.Equal(["101"], boss.Planet!.Zones.Where(zone => zone.IsUnlocked).Select(zone => zone.Guid));
        Assert.StartsWith("Destroy the enemy base and build", OfMoon("102").Description);
        Complete("102");
        Assert.False(boss.IsUnlocked);
        Complete("103");
        Assert.True(boss.IsUnlocked);
        Assert.StartsWith("Produces gold", OfMoon("102").Description);
        Assert.Equal(["105", "106"], boss.LockedZones.Select(zone => zone.Guid));
        Assert.All(boss.Planet.Zones, zone => Assert.True(zone.IsBossEnemy));
    }

    private static MapZoneData OfMoon(string guid) => ProgressManager.Instance.PrefabsProvider.Planets[0].Zones.Single(zone => zone.Guid == guid);

    /// <param name="guid">Guid of a zone of the Moon.</param>
    /// <param name="secondsAgo">Seconds since the victory.</param>
    private static MapZoneData Complete(string guid, double secondsAgo = 0)
    {
        MapZoneData zone = OfMoon(guid);
        zone.InvZone.IsCompleted.Value = true;
        zone.InvZone.LastSeen.Value = Game.Current.Clock.LocalDate.AddSeconds(-secondsAgo);
        return zone;
    }
}
