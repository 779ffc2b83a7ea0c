/// <summary>A skill whose effect lasts. Its button starts to cool down when the effect ends.</summary>
public interface IContinuousSkill : ISkill
{
    /// <summary>In seconds, or in what else the skill runs out of.</summary>
    float Duration { get; }

    float RemainingLifetime { get; }
    float ElapsedLifetime { get; }
}
