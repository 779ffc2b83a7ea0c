/// <summary>Component of a skill's template that defines how the skill is aimed.</summary>
public interface IAimed
{
    SkillCastType CastType { get; }
}
