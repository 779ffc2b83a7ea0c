/// <summary>Increases the damage of the turrets' shots and skills.</summary>
public sealed class BaseExt_06_TurretInSlotsExtraDamage() : BaseExtension_TurretsInSlots("AdditionalBaseDamage")
{
    protected override ExtraValuesCollection ScalerOf(Gun gun) => gun.AllDamageScaler;
}
