/// <summary>Increases the gold for killed enemies.</summary>
public sealed class BaseExt_11_KillGoldScaler() : BaseExtension_Parameter("AdditionalGoldReward")
{
    /// <summary>
    /// Without a ResourceManager, null makes the base class write and remove nothing. A parameter
    /// of 50 gives 1.5.
    /// </summary>
    protected override (ExtraValuesCollection Collection, float Value)[]? GetExtraValuesCollections() =>
        ResourceManager.Instance is { } resources ? [(resources.GoldRewardScaler, Modifier)] : null;
}
