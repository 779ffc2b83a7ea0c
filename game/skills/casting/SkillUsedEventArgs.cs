/// <param name="CastingSkill">Catalogue item of the skill.</param>
/// <param name="SkillInstance">Instance that this cast created.</param>
public readonly record struct SkillUsedEventArgs(ShopSkill CastingSkill, ISkill SkillInstance);
