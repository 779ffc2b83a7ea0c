/// <summary>Adjusts the times in the save when the device's clock is set back or changes its time zone, so that mines and outposts continue.</summary>
public sealed class ClockChanges : Component
{
    private const float Interval = 1;

    private DeviceTimeCache _times = null!;

    /// <summary>Times since which mines and outposts have produced.</summary>
    private IObservableProperty<DateTime>[] _productionStarts = [];

    private IObservableProperty<DateTime>[] _boostEnds = [];
    private double _nextCheck;

    [Inject]
    private void Construct(StorageContainer storage)
    {
        _times = storage.PlayerCache.DeviceTimeCache;
        Mines mines = storage.Inventory.Mines;
        _productionStarts = [mines.GoldMine.LastSeen, mines.CrystalMine.LastSeen, .. storage.GameProgress.Planets.Items.SelectMany(planet => planet.Items).Select(zone => zone.LastSeen)];
        _boostEnds = [_times.manaBoostExpiration, _times.weaponBoostExpiration, _times.skillBoostExpiration, _times.radiusBoostExpiration, _times.LaboratoryBoostExpiration];
    }

    protected override void OnCreated() => Adjust();

    protected override void OnUpdate()
    {
        if (Clock.HasReachedReal(_nextCheck))
            Adjust();
    }

    private void Adjust()
    {
        _nextCheck = Clock.RealNow + Interval;
        DateTime now = Clock.LocalDate;
        int offset = DeviceTimeCache.CurrentUtcOffset;
        var shift = TimeSpan.FromMinutes(offset - _times.UtcOffset.Value);
        if (shift != TimeSpan.Zero)
        {
            _times.UtcOffset.Value = offset;
            Shift(_productionStarts, shift);
            Shift(_boostEnds, shift);
        }
        // A time in the future was stored while the clock was ahead. Nothing would be produced until then.
        foreach (IObservableProperty<DateTime> start in _productionStarts)
        {
            if (start.Value > now)
                start.Value = now;
        }
        if (DeviceTimeManager.Instance is { } manager && manager.GetSecondsLeftTillAd() > manager.RewardAdCooldown)
            manager.nextAdTime = now;
    }

    private static void Shift(IObservableProperty<DateTime>[] times, TimeSpan shift)
    {
        foreach (IObservableProperty<DateTime> time in times)
            time.Value = new DateTime(Math.Clamp(time.Value.Ticks + shift.Ticks, 0, DateTime.MaxValue.Ticks));
    }
}
