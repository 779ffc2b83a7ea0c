/// <summary>Looks where the camera looks.</summary>
public class Billboard : Component
{
    protected override void OnUpdate()
    {
        if (Camera.Main is { } camera)
            Transform.LookAlong(Along(camera.Transform.Forward));
    }

    protected virtual Vector3 Along(Vector3 sight) => sight;
}
