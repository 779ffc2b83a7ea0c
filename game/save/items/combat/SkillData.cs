/// <summary>The catalogue's skills in the order of the menu.</summary>
public sealed class SkillData
{
    public ShopSkill[] skills { get; init; } = [];

    public ShopSkill? GetSkill(int skillID) => Array.Find(skills, skill => skill.Id == skillID);
}
