public sealed class IceFamilyScene : FamilyScene
{
    protected override int Family => 6;
    protected override float ShotMoment => 0.36f;
    protected override float SkillMoment => 1.15f;
}
