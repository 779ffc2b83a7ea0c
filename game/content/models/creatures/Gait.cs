/// <summary>A way of walking.</summary>
/// <param name="State">The name of its animation state.</param>
/// <param name="Stride">The way that one cycle covers. Feet slide when it is wrong.</param>
/// <param name="Move">Poses the body: the angle within the cycle, and the copy's own number from 0 to 1.</param>
/// <param name="When">What makes it walk like this.</param>
public sealed record Gait(string State, float Stride, Action<Pose, float, float> Move, params Condition[] When)
{
    /// <summary>Seconds of a cycle, when it does not follow from the creature's pace.</summary>
    public float? Length { get; init; }

    /// <summary>What the clip calls out: 0 is the beginning of a cycle, 1 its end.</summary>
    public (float At, string Text)[] Events { get; init; } = [];
}
