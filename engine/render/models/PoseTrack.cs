namespace Engine.Render.Models;

/// <summary>An animation that interpolates between key poses.</summary>
/// <param name="keys">
/// Time from 0 to 1 and easing of each pose. Ease 0 starts and ends smoothly, above 1 accelerates on the way to the pose,
/// and below 1 slows down.
/// </param>
public sealed class PoseTrack(params (float At, float Ease, Pose Pose)[] keys)
{
    public void Apply(Pose pose, float time, float own)
    {
        int i = 0;
        while (i < keys.Length - 2 && time > keys[i + 1].At)
            i++;
        (float from, _, Pose start) = keys[i];
        (float to, float ease, Pose end) = keys[i + 1];
        float part = Math.Clamp((time - from) / (to - from), 0, 1);
        pose.Mix(start, end, ease > 0 ? MathF.Pow(part, ease) : part * part * (3 - (2 * part)));
    }
}
