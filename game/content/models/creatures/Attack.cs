/// <summary>A strike, a shot or a blast.</summary>
/// <param name="Clip">Its movement.</param>
/// <param name="Hit">When the target is hurt or the shot leaves: a part of the clip, from 0 to 1.</param>
public sealed record Attack(AnimationClip Clip, float Hit)
{
    /// <summary>When it is not the creature's usual trigger and variant that calls for it.</summary>
    public Condition[]? When { get; init; }
}
