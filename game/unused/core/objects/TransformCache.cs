namespace Orvane.Quellmark;

/// <summary>Stores the transform of an object and can restore it.</summary>
public sealed class TransformCache
{
    public TransformCache(SceneObject target)
    {
        if (!target.Exists())
            throw new ArgumentNullException(nameof(target));
        Target = target;
        InitialParent = target.Parent;
        Transform pose = target.Transform;
        (InitialLocalPosition, InitialLocalScale, InitialLocalRotation) = (pose.LocalPosition, pose.LocalScale, pose.LocalRotation);
        (InitialLossyScale, InitialWorldPosition, InitialWorldRotation) = (pose.Scale, pose.Position, pose.Rotation);
    }

    public SceneObject Target { get; }
    public Transform Transform => Target.Transform;
    public SceneObject? InitialParent { get; }
    public Vector3 InitialLocalPosition { get; }
    public Vector3 InitialLocalScale { get; }
    public Quaternion InitialLocalRotation { get; }
    public Vector3 InitialLossyScale { get; }
    public Vector3 InitialWorldPosition { get; }
    public Quaternion InitialWorldRotation { get; }

    public static implicit operator TransformCache(SceneObject target) => new(target);

    public void Restore()
    {
        Target.SetParent(InitialParent);
        (Transform.LocalPosition, Transform.LocalScale, Transform.LocalRotation) = (InitialLocalPosition, InitialLocalScale, InitialLocalRotation);
    }
}
