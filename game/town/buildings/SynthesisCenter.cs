/// <summary>Building that boosts the skills' damage.</summary>
public sealed class SynthesisCenter : BoostableBuilding
{
    public static SynthesisCenter? Instance => Find<SynthesisCenter>();

    protected override bool IsBoostActivated() => DeviceTimeManager.Instance.IsSkillBoostActive();

    protected override int GetRemainingBoosterLifetime() => DeviceTimeManager.Instance.GetSecondsLeftTillSkillBoost();
}
