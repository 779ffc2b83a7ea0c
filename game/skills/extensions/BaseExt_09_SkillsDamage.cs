/// <summary>Increases the damage of each skill that is cast.</summary>
public sealed class BaseExt_09_SkillsDamage() : BaseExtension_Parameter("AdditionalSkillDamage")
{
    /// <summary>
    /// Skill of the latest cast, null before the first. Earlier skills keep the modifier they got.
    /// </summary>
    private ISkill? _skillInstance;

    /// <summary>
    /// This event comes before the skill's activation, so the skill already has the modifier when
    /// it starts.
    /// </summary>
    protected override void Initialize() => AbilityManager.SkillInitializing += InitSkill;

    protected override void Dispose() => AbilityManager.SkillInitializing -= InitSkill;

    protected override (ExtraValuesCollection Collection, float Value)[]? GetExtraValuesCollections() =>
        _skillInstance is { } skill ? [(skill.DamageScaler, Modifier)] : null;

    private void InitSkill(SkillUsedEventArgs cast)
    {
        _skillInstance = cast.SkillInstance;
        TryApplyBuff();
    }
}
