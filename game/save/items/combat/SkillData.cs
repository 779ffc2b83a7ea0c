/// <summary>Skills of the catalogue in menu order.</summary>
public sealed class SkillData
{
    public ShopSkill[] skills { get; init; } = [];

    public ShopSkill? GetSkill(int skillID) => Array.Find(skills, skill => skill.Id == skillID);
}
