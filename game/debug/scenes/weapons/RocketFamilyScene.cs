public sealed class RocketFamilyScene : FamilyScene
{
    protected override int Family => 8;
    protected override float Distance => 50;
    protected override float ShotMoment => 1.3f;
    protected override float SkillMoment => 1.3f;
}
