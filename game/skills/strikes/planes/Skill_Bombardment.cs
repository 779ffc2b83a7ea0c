/// <summary>Sends a plane that drops bombs along a line.</summary>
public sealed class Skill_Bombardment : PlaneSkill
{
    protected override void InternalActivate() => SendPlane<Bombardment>().SetStats(ScaledDamage);
}
