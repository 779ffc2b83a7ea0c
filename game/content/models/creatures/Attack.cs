/// <summary>Attack animation of a creature.</summary>
/// <param name="Clip">Animation of the attack.</param>
/// <param name="Hit">Time of the damage or the shot, as a share of the clip.</param>
public sealed record Attack(AnimationClip Clip, float Hit)
{
    /// <summary>Conditions that start the attack. Null: the creature's usual trigger and variant.</summary>
    public Condition[]? When { get; init; }
}
