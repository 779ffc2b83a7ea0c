/// <summary>Moves objects in the same way as an animation moves the parts of a model. Stops while the animator is disabled.</summary>
public sealed class PosedObjects : Component
{
    public required Animator Animator { get; init; }

    /// <summary>Objects in the order of the model's parts. Each moves relative to its initial position.</summary>
    public required IReadOnlyList<SceneObject> Objects { get; init; }

    private readonly Pose _pose = new();
    private AnimationState? _state;         // animation state that the objects currently show
    private float _time;
    private (Vector3 Position, Quaternion Rotation, Vector3 Scale)[] _rest = [];

    protected override void OnCreated() =>
        _rest = [.. Objects.Select(o => (o.Transform.LocalPosition, o.Transform.LocalRotation, o.Transform.LocalScale))];

    protected override void OnLateUpdate()
    {
        if (!Animator.IsEnabled || (Animator.StateTime == _time && ReferenceEquals(Animator.State, _state)))
            return;
        (_state, _time) = (Animator.State, Animator.StateTime);
        Animator.Apply(_pose);
        for (int i = 0; i < _rest.Length; i++)
        {
            Transform transform = Objects[i].Transform;
            transform.LocalPosition = _rest[i].Position + _pose.Shift[i];
            transform.LocalRotation = _rest[i].Rotation * _pose.Turn[i];
            transform.LocalScale = _rest[i].Scale * _pose.Size[i];
        }
    }
}
