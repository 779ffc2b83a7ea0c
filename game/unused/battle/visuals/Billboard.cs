/// <summary>Gives its object the rotation of the camera.</summary>
public class Billboard : Component
{
    protected override void OnUpdate()
    {
        if (Camera.Main is { } camera)
            Transform.LookAlong(Along(camera.Transform.Forward));
    }

    protected virtual Vector3 Along(Vector3 sight) => sight;
}
