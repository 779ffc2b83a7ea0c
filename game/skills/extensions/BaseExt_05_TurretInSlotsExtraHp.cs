/// <summary>Increases the turrets' health.</summary>
public sealed class BaseExt_05_TurretInSlotsExtraHp() : BaseExtension_TurretsInSlots("AdditionalMaxHp")
{
    protected override ExtraValuesCollection ScalerOf(Gun gun) => gun.MaxHealthScaler;

    protected override void TryApplyBuff()
    {
        (Gun Gun, float OldMaxHealth)[] guns = [.. Guns.Select(gun => (gun, gun.MaxHealth))];
        // The old maxima are already copied into an array here, since a lazy query would read the
        // new ones. RepairAddedHealth skips guns whose maximum stays the same.
        base.TryApplyBuff();
        foreach ((Gun gun, float oldMaxHealth) in guns)
            gun.RepairAddedHealth(oldMaxHealth);
    }
}
