using Engine.Render.Models;

/// <summary>Moves objects as an animation moves the parts of a model. Disabling the animator stops this.</summary>
public sealed class PosedObjects : Component
{
    public required Animator Animator { get; init; }

    /// <summary>Each moves like the part with its index, from where it stands at creation.</summary>
    public required IReadOnlyList<SceneObject> Objects { get; init; }

    private readonly Pose _pose = new();
    private AnimationState? _state;         // what the objects show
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
