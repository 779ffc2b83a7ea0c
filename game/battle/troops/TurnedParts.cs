/// <summary>Rotates parts of a model like other objects, on top of its animation.</summary>
public sealed class TurnedParts : Component, IPoser
{
    public required Animator Animator { get; init; }

    /// <summary>Objects whose local rotation is copied, and the part that gets it.</summary>
    public required (Transform Source, int Part)[] Parts { get; init; }

    public void Apply(Pose pose)
    {
        Animator.Apply(pose);
        foreach ((Transform source, int part) in Parts)
            pose.Turn[part] = source.LocalRotation * pose.Turn[part];
    }
}
