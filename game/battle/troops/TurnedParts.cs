/// <summary>Turns parts of a model as other objects are turned, on top of what its animation does.</summary>
public sealed class TurnedParts : Component, IPoser
{
    public required Animator Animator { get; init; }

    /// <summary>The local rotation of each object is that of a part.</summary>
    public required (Transform Source, int Part)[] Parts { get; init; }

    public void Apply(Pose pose)
    {
        Animator.Apply(pose);
        foreach ((Transform source, int part) in Parts)
            pose.Turn[part] = source.LocalRotation * pose.Turn[part];
    }
}
