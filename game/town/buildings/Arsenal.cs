/// <summary>Building that boosts the turrets' damage.</summary>
public sealed class Arsenal : BoostableBuilding
{
    public static Arsenal? Instance => Find<Arsenal>();

    protected override bool IsBoostActivated() => DeviceTimeManager.Instance.IsWeaponBoostActive();

    protected override int GetRemainingBoosterLifetime() => DeviceTimeManager.Instance.GetSecondsLeftTillWeaponBoost();
}
