/// <summary>Building that boosts the mana.</summary>
public sealed class EnergyStorage : BoostableBuilding
{
    public static EnergyStorage? Instance => Find<EnergyStorage>();

    protected override bool IsBoostActivated() => DeviceTimeManager.Instance.IsManaBoostActive();

    protected override int GetRemainingBoosterLifetime() => DeviceTimeManager.Instance.GetSecondsLeftTillManaBoost();
}
