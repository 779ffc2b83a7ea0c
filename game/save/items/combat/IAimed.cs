/// <summary>A component on a skill's template that knows how the skill is aimed.</summary>
public interface IAimed
{
    SkillCastType CastType { get; }
}
