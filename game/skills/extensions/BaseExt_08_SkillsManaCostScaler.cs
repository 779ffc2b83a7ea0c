/// <summary>Lowers the mana costs of skills.</summary>
public sealed class BaseExt_08_SkillsManaCostScaler() : BaseExtension_Parameter("AdditionalSkillManaCost")
{
    protected override (ExtraValuesCollection Collection, float Value)[]? GetExtraValuesCollections() => [(AbilityManager.SkillManaCostScaler, Modifier)];
}
