/// <summary>Keeps a sign in the scene as large on the screen as in the overview when the camera comes closer.</summary>
public sealed class SteadySize : Component
{
    /// <summary>Scale in the overview.</summary>
    public required float Scale { get; init; }

    /// <summary>Half the height of the overview, in units.</summary>
    public required float Overview { get; init; }

    protected override void OnLateUpdate()
    {
        if (Camera.Main is { } camera)
            Transform.LocalScale = new Vector3(Scale * MathF.Min(1, camera.HalfHeight / Overview));
    }
}
