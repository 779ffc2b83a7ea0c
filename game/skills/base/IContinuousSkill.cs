/// <summary>Skill with a lasting effect. The cooldown of its button starts when the effect ends.</summary>
public interface IContinuousSkill : ISkill
{
    /// <summary>Duration in seconds, or in another unit that the skill uses up, such as health or ammunition.</summary>
    float Duration { get; }

    float RemainingLifetime { get; }
    float ElapsedLifetime { get; }
}
