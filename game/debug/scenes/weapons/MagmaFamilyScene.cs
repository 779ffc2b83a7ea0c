public sealed class MagmaFamilyScene : FamilyScene
{
    protected override int Family => 10;
    protected override float ShotMoment => 0.55f;
    protected override float SkillMoment => 1.7f;

    public override IEnumerable<View> Views => [.. base.Views, new View("hit", 0.98f), new View("lava", 2.2f), Skill("rain", 5.2f)];
}
