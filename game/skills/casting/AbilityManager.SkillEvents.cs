partial class AbilityManager
{
    static AbilityManager() => Statics.ResetWith(static () =>
    {
        SkillManaCostScaler.Clear();
        SkillCooldownScaler.Clear();
        SkillInitializing = SkillUsed = null;
        SkillCastValidation = null;
    });

    /// <summary>Raised after aiming, before the skill is activated.</summary>
    public static event Action<SkillUsedEventArgs>? SkillInitializing;

    /// <summary>Raised after a cast, before the mana is paid.</summary>
    public static event Action<SkillUsedEventArgs>? SkillUsed;

    /// <summary>Raised when the player releases the aim. Returning false rejects the cast. With several handlers, the last result counts.</summary>
    public static event Func<SkillCastValidationEventArgs, bool>? SkillCastValidation;

    /// <summary>Multiplies the mana cost of skills. Outlives the battle, so entries must be removed by the code that added them.</summary>
    public static ExtraValuesCollection SkillManaCostScaler { get; } = new();

    /// <summary>Multiplies the cooldown of skills at its start.</summary>
    public static ExtraValuesCollection SkillCooldownScaler { get; } = new();

    public readonly record struct SkillCastValidationEventArgs(CastingSkillArgs CastingSkillArgs, ShopSkill SkillData);
}
