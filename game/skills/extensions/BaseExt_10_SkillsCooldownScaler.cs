/// <summary>Shortens the cooldowns of skills.</summary>
public sealed class BaseExt_10_SkillsCooldownScaler() : BaseExtension_Parameter("AdditionalSkillCooldown")
{
    /// <summary>
    /// The collection is static, so no instance has to exist. A parameter of -10 gives the factor
    /// 0.9.
    /// </summary>
    protected override (ExtraValuesCollection Collection, float Value)[]? GetExtraValuesCollections() => [(AbilityManager.SkillCooldownScaler, Modifier)];
}
