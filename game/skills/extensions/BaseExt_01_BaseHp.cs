/// <summary>Adds health to the main building.</summary>
public class BaseExt_01_BaseHp : BaseExtension_Parameter
{
    public BaseExt_01_BaseHp() : this("CommandCenterAdditionalHp", UpgradeValueType.Flat) { }

    protected BaseExt_01_BaseHp(string parameter, UpgradeValueType valueType) : base(parameter, valueType) { }

    /// <summary>
    /// Subscribing at creation lets a main building that appears or is replaced later get the
    /// modifier too.
    /// </summary>
    protected override void Initialize() => MainBuilding.InstanceChanged += TryApplyBuff;

    protected override void Dispose() => MainBuilding.InstanceChanged -= TryApplyBuff;

    protected override void TryApplyBuff()
    {
        if (MainBuilding.Instance is not { } building)
            return;
        // Must be read before the base call raises the maximum. If that goes from 1000 to 1200,
        // RepairAddedHealth repairs 200 / 1200 * 100, about 16.7 percent.
        float oldMaxHealth = building.MaxHealth;
        base.TryApplyBuff();
        building.RepairAddedHealth(oldMaxHealth);
    }

    protected override (ExtraValuesCollection Collection, float Value)[]? GetExtraValuesCollections() =>
        MainBuilding.Instance is { } building ? [(ScalerOf(building), Modifier)] : null;

    /// <summary>
    /// An override picks another collection, which must suit the unit of Modifier.
    /// </summary>
    protected virtual ExtraValuesCollection ScalerOf(MainBuilding building) => building.ExtraMaxHealthAdder;
}
