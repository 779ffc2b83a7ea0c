/// <summary>Skills that support the turrets.</summary>
public static class BuffSkills
{
    public static Template Overcharge => Template.Of("skill/overcharge", o => o.Add(new Skill_DamageIncrease()));
    public static Template Rampage => Template.Of("skill/rampage", o => o.Add(new Skill_Rampage()));
    public static Template Repair => Template.Of("skill/repair", o => o.Add(new Skill_Repair()));
}
