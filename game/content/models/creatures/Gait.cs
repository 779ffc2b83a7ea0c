/// <summary>Walk animation of a creature.</summary>
/// <param name="State">Name of the animation state.</param>
/// <param name="Stride">Distance per cycle. A wrong value makes the feet slide.</param>
/// <param name="Move">Applies the pose. Gets the angle in the cycle and the random number of the instance, from 0 to 1.</param>
/// <param name="When">Conditions under which the creature uses this animation.</param>
public sealed record Gait(string State, float Stride, Action<Pose, float, float> Move, params Condition[] When)
{
    /// <summary>Seconds per cycle. Null: calculated from the creature's pace.</summary>
    public float? Length { get; init; }

    /// <summary>Animation events. Their times run from 0, the start of a cycle, to 1.</summary>
    public (float At, string Text)[] Events { get; init; } = [];
}
