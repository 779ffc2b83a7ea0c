/// <summary>Increases the maximum mana and restores full mana.</summary>
public sealed class BaseExt_04_MaxMana() : BaseExtension_Parameter("ExtraMaxMana")
{
    protected override void TryApplyBuff()
    {
        // The maximum has to grow first, or the refill would stop at the old one. Each further
        // call fills the mana again.
        base.TryApplyBuff();
        ResourceManager.Instance?.Mana.SetMaxValue();
    }

    protected override (ExtraValuesCollection Collection, float Value)[]? GetExtraValuesCollections() =>
        ResourceManager.Instance is { } resources ? [(resources.Mana.MaxValueScaler, Modifier)] : null;
}
