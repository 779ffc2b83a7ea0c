/// <summary>Temporarily increases the fire rate of all turrets.</summary>
public sealed class Skill_Rampage : Skill
{
    /// <summary>Duration in seconds.</summary>
    public float Duration { get; private set; }

    public override SkillCastType CastType => SkillCastType.Activate;

    protected override IEnumerable<SkillParameter> Parameters =>
        [.. base.Parameters, new(nameof(Duration), UpgradeMetaType.Duration, value => Duration = value)];

    public override void Cast(CastingSkillArgs args) { }

    protected override void InternalActivate()
    {
        AssetManager.Instance.RampageSFX().Play();
        EventManager.Instance?.Rampage(Duration);
    }

    protected override void InternalDeactivate() { }
}
