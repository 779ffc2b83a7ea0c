namespace Engine.Render;

/// <summary>Moves the scene's camera to the virtual camera that was enabled last.</summary>
internal sealed class CameraBlend(Visuals visuals)
{
    private const float Duration = 0.3f;

    private (Vector3 Position, Quaternion Rotation, float HalfHeight, float FarClip) _start;
    private float _time;

    public VirtualCamera? Leading { get; private set; }

    public bool IsDone => _time >= Duration;

    /// <param name="seconds">Real time since the last call.</param>
    public void Advance(float seconds)
    {
        if (visuals.IsSceneCovered)
            return;
        VirtualCamera? leading = visuals.VirtualCameras is [.., var last] ? last : null;
        if (visuals.Camera is not { } camera || leading is null)
        {
            Leading = leading;
            return;
        }
        _time += seconds;
        if (Leading != leading)
        {
            // The first one in a scene has no previous view to blend from.
            _time = Leading.Exists() ? 0 : Duration;
            _start = (camera.Transform.Position, camera.Transform.Rotation, camera.HalfHeight, camera.FarClip);
            Leading = leading;
        }
        leading.MoveToTarget();
        float time = MathF.Min(_time / Duration, 1), done = time * time * (3 - (2 * time));
        camera.Transform.Position = Vector3.Lerp(_start.Position, leading.Transform.Position, done);
        camera.Transform.Rotation = Quaternion.Slerp(_start.Rotation, leading.Transform.Rotation, done);
        camera.HalfHeight = float.Lerp(_start.HalfHeight, leading.HalfHeight, done);
        camera.FarClip = IsDone ? leading.FarClip : MathF.Max(_start.FarClip, leading.FarClip);
    }
}
