partial class AbilityManager
{
    static AbilityManager() => Statics.ResetWith(static () =>
    {
        SkillManaCostScaler.Clear();
        SkillCooldownScaler.Clear();
        SkillInitializing = SkillUsed = null;
        SkillCastValidation = null;
    });

    /// <summary>Raised when a skill has been aimed, before it is activated.</summary>
    public static event Action<SkillUsedEventArgs>? SkillInitializing;

    /// <summary>Raised after a cast, before the mana is paid.</summary>
    public static event Action<SkillUsedEventArgs>? SkillUsed;

    /// <summary>Asked when an aim is released. False refuses the cast; of several answers the last one counts.</summary>
    public static event Func<SkillCastValidationEventArgs, bool>? SkillCastValidation;

    /// <summary>Scales the mana that a cast needs and takes. Outlasts the battle, so whoever adds an entry removes it.</summary>
    public static ExtraValuesCollection SkillManaCostScaler { get; } = new();

    /// <summary>Scales a skill's cooldown when it starts.</summary>
    public static ExtraValuesCollection SkillCooldownScaler { get; } = new();

    public readonly record struct SkillCastValidationEventArgs(CastingSkillArgs CastingSkillArgs, ShopSkill SkillData);
}
