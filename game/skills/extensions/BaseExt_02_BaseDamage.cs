/// <summary>Increases the main gun's damage.</summary>
public sealed class BaseExt_02_BaseDamage() : BaseExtension_Parameter("AdditionalCommandCenterDamage")
{
    /// <summary>
    /// Applies the modifier again whenever the main gun changes, because each gun has its own
    /// scaler.
    /// </summary>
    protected override void Initialize() => MainGun.InstanceChanged += TryApplyBuff;

    protected override void Dispose() => MainGun.InstanceChanged -= TryApplyBuff;

    /// <summary>
    /// A parameter of 25 writes the factor 1.25.
    /// </summary>
    protected override (ExtraValuesCollection Collection, float Value)[]? GetExtraValuesCollections() =>
        MainGun.Instance is { } gun ? [(gun.BaseDamageScaler, Modifier)] : null;
}
