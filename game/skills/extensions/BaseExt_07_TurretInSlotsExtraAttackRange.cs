/// <summary>Increases the turrets' range.</summary>
public sealed class BaseExt_07_TurretInSlotsExtraAttackRange() : BaseExtension_TurretsInSlots("AdditionalAttackRange")
{
    /// <summary>
    /// A parameter of 20 writes the factor 1.2 for each gun.
    /// </summary>
    protected override ExtraValuesCollection ScalerOf(Gun gun) => gun.AttackRangeScaler;
}
