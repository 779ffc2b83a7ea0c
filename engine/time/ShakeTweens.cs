namespace Engine.Time;

/// <summary>Punches and shakes: swings around the current pose that fade out and restore it.</summary>
/// <remarks>There are always at least two swings: there and back.</remarks>
public static class ShakeTweens
{
    /// <param name="punch">Offset of the first and widest swing, in the parent's space.</param>
    public static Tween PunchPosition(this EngineObject target, Vector3 punch, float seconds, int swingsPerSecond = 2) => Swing(
        target, seconds, swingsPerSecond, MathF.PI, static o => o.Object.Transform.LocalPosition, static (o, value) => o.Object.Transform.LocalPosition = value,
        (rest, swing) => rest + (punch * swing.X));

    /// <inheritdoc cref="PunchPosition"/>
    public static Tween PunchScale(this EngineObject target, Vector3 punch, float seconds, int swingsPerSecond = 2) => Swing(
        target, seconds, swingsPerSecond, MathF.PI, static o => o.Object.Transform.LocalScale, static (o, value) => o.Object.Transform.LocalScale = value,
        (rest, swing) => rest + (punch * swing.X));

    /// <inheritdoc cref="PunchPosition"/>
    public static Tween PunchRotation(this EngineObject target, Vector3 axis, float degrees, float seconds, int swingsPerSecond = 2) => Swing(
        target, seconds, swingsPerSecond, MathF.PI, static o => o.Object.Transform.LocalRotation, static (o, value) => o.Object.Transform.LocalRotation = value,
        (rest, swing) => Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees * swing.X)) * rest);

    /// <summary>Shakes along the object's own x and y axes, never forwards or backwards: made for cameras.</summary>
    public static Tween ShakePosition(this EngineObject target, float strength, float seconds, int swingsPerSecond = 15) => Swing(
        target, seconds, swingsPerSecond, GoldenAngle, static o => o.Object.Transform.LocalPosition, static (o, value) => o.Object.Transform.LocalPosition = value,
        (rest, swing) => rest + Vector3.Transform(new Vector3(swing * strength, 0), target.Object.Transform.LocalRotation));

    /// <summary>Radians between two swings. Successive directions differ widely, and none repeats.</summary>
    private const float GoldenAngle = 2.4f;

    private static Tween Swing<T>(
        EngineObject target,
        float seconds,
        int swingsPerSecond,
        float turn,
        Func<EngineObject, T> get,
        Action<EngineObject, T> set,
        Func<T, Vector2, T> displace)
    {
        int swings = Math.Max((int)(swingsPerSecond * seconds), 2);
        return Game.Current.Tweens.Start(target, default!, seconds, get, set, (rest, _, t) => displace(rest, At(t * swings))).Eased(Ease.Linear);

        Vector2 At(float time)
        {
            int swing = Math.Min((int)time, swings - 1);
            return Vector2.Lerp(SwingOffset(swing), SwingOffset(swing + 1), Easing.Apply(Ease.InOutSine, time - swing));
        }

        Vector2 SwingOffset(int swing)
        {
            (float y, float x) = MathF.SinCos(turn * (swing - 1));
            return swing == 0 ? default : new Vector2(x, y) * (1 - ((swing - 1f) / (swings - 1)));
        }
    }
}
