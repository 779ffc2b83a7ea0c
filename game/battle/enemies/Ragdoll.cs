/// <summary>Bodies and colliders that replace the animation of a dead <see cref="Enemy"/>.</summary>
public sealed class Ragdoll : Component
{
    private const float PushHeight = 0.35f;         // above the centre of the body, so that it tumbles

    /// <summary>Objects that are inactive while the enemy is alive.</summary>
    public required SceneObject[] armature { get; init; }

    public required Body[] rbsToActivate { get; init; }
    public required Collider[] colsToActivate { get; init; }

    /// <summary>Body that the lethal hit pushes.</summary>
    public required Body middleSpine { get; init; }

    public void Enable(Vector3 impulse)
    {
        foreach (Body body in rbsToActivate)
            body.IsKinematic = false;
        foreach (Collider shape in colsToActivate)
            shape.IsEnabled = true;
        foreach (SceneObject part in armature)
            part.SetActive(true);
        middleSpine.Push(impulse, middleSpine.Transform.Position + new Vector3(0, PushHeight, 0));
    }
}
