/// <summary>Increases the main building's health by a percentage.</summary>
public sealed class BaseExt_01_BaseHpPercentage() : BaseExt_01_BaseHp("AdditionalHpPercentage", UpgradeValueType.Percentage)
{
    protected override ExtraValuesCollection ScalerOf(MainBuilding building) => building.MaxHealthScaler;
}
