/// <summary>Lengthens building boosts that are started while the extension exists.</summary>
public sealed class BaseExt_BuildingsBoostDuration() : BaseExtension_Parameter("ExtraDuration", UpgradeValueType.Minutes)
{
    protected override (ExtraValuesCollection Collection, float Value)[]? GetExtraValuesCollections() =>
        [(IBoostableShopItemDataExtensions.ExtraDurationInSeconds, Modifier)];
}
