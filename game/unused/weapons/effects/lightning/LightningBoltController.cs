/// <summary>Connects its <see cref="LightningArc"/>s to a start and a target, and destroys itself after a delay.</summary>
public sealed class LightningBoltController : Component
{
    private const float MaxArcLength = 80;

    public required SceneObject StartHolder { get; init; }
    public required SceneObject EndHolder { get; init; }

    /// <summary>True: the end is attached to the target and destroyed with it.</summary>
    public bool DestroyWhenTargetGone { get; init; }

    /// <summary>Lifetime in seconds. 0: no limit.</summary>
    public float DelayToDestroy { get; init; } = 0.7f;

    /// <summary>
    /// Null until SetSides runs, which OnFirstFrame uses to tell whether the bolt was already
    /// connected.
    /// </summary>
    public SceneObject? Target { get; private set; }

    public void Init(SceneObject start, SceneObject end)
    {
        SetSides(start, end);
        if (DelayToDestroy > 0)
            Object.Destroy(after: DelayToDestroy);
    }

    /// <summary>
    /// Can be called again to redirect the bolt. Unlike Init, it does not start the lifetime.
    /// </summary>
    public void SetSides(SceneObject start, SceneObject end)
    {
        Target = end;
        // OnFirstFrame may pass the holders themselves, and an object cannot be its own parent.
        if (start != StartHolder)
            StartHolder.SetParent(start);
        StartHolder.Transform.LocalPosition = default;
        // As a child of the target, the holder disappears with it, and OnUpdate then ends the
        // bolt. With no parent, it stays at the target's last position.
        SceneObject? endParent = DestroyWhenTargetGone ? end : null;
        if (endParent != EndHolder)
            EndHolder.SetParent(endParent);
        EndHolder.Transform.Position = end.Transform.Position;
        foreach (LightningArc arc in Object.AllInChildren<LightningArc>())
            (arc.StartObject, arc.EndObject) = (StartHolder, EndHolder);
    }

    public void AutoDestroy() => Object.Destroy();

    protected override void OnFirstFrame()
    {
        // A bolt nobody connected runs between its own holders, and its lifetime starts here.
        if (Target is null)
            Init(StartHolder, EndHolder);
    }

    protected override void OnUpdate()
    {
        if (Target.Exists() && EndHolder.Exists())
            EndHolder.Transform.Position = Target.Transform.Position;
        // A lost holder ends the bolt, as does a gap of more than 80 units between the ends.
        if (!StartHolder.Exists() || !EndHolder.Exists() || Vector3.Distance(StartHolder.Transform.Position, EndHolder.Transform.Position) > MaxArcLength)
            AutoDestroy();
    }

    protected override void OnRemoved()
    {
        // SetSides may have moved the holders out of this object's hierarchy, so they need
        // destroying separately.
        StartHolder.Destroy();
        EndHolder.Destroy();
    }
}
