/// <summary>Building that boosts the turrets' range.</summary>
public sealed class RadarTower : BoostableBuilding
{
    public static RadarTower? Instance => Find<RadarTower>();

    protected override bool IsBoostActivated() => DeviceTimeManager.Instance.IsRadiusBoostActive();

    protected override int GetRemainingBoosterLifetime() => DeviceTimeManager.Instance.GetSecondsLeftTillRadiusBoost();
}
