/// <param name="CastingSkill">The catalogue's item.</param>
/// <param name="SkillInstance">The copy that this cast made.</param>
public readonly record struct SkillUsedEventArgs(ShopSkill CastingSkill, ISkill SkillInstance);
