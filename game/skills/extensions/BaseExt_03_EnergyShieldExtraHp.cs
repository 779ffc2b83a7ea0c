/// <summary>Increases the health of the shield over the base.</summary>
public sealed class BaseExt_03_EnergyShieldExtraHp() : BaseExtension_Parameter("AdditionalShieldMaxHp")
{
    /// <summary>Shield skill of the last cast. Null if that was another skill. An earlier shield keeps its modifier.</summary>
    private Skill_FullBaseShield? _shieldSkill;

    protected override void Initialize() => AbilityManager.SkillUsed += InitSkill;

    protected override void Dispose() => AbilityManager.SkillUsed -= InitSkill;

    protected override void TryApplyBuff()
    {
        if (_shieldSkill?.Shield.Damageable is not { } dome)
            return;
        float oldMaxHealth = dome.MaxHealth;
        base.TryApplyBuff();
        dome.Heal(dome.MaxHealth - oldMaxHealth, this);
    }

    protected override (ExtraValuesCollection Collection, float Value)[]? GetExtraValuesCollections() =>
        _shieldSkill is { } skill ? [(skill.Shield.Damageable.MaxHealthScaler, Modifier)] : null;

    private void InitSkill(SkillUsedEventArgs cast)
    {
        _shieldSkill = cast.SkillInstance as Skill_FullBaseShield;
        TryApplyBuff();
    }
}
