namespace Engine.Time;

/// <summary>Knocks and tremors: they swing about the pose that the object had, less each time, and leave it as it was.</summary>
/// <remarks>Swings are counted a second. Two at least are made: there and back.</remarks>
public static class ShakeTweens
{
    /// <param name="target">What is knocked.</param>
    /// <param name="punch">The first and widest swing, in the space of its parent.</param>
    /// <param name="seconds">Until it is at rest again.</param>
    /// <param name="swingsPerSecond">A second.</param>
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

    /// <summary>To all sides, but never along its own line of sight: made for cameras.</summary>
    public static Tween ShakePosition(this EngineObject target, float strength, float seconds, int swingsPerSecond = 15) => Swing(
        target, seconds, swingsPerSecond, GoldenAngle, static o => o.Object.Transform.LocalPosition, static (o, value) => o.Object.Transform.LocalPosition = value,
        (rest, swing) => rest + Vector3.Transform(new Vector3(swing * strength, 0), target.Object.Transform.LocalRotation));

    /// <summary>Turns each swing well away from the one before, and none falls on an earlier one.</summary>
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
            return Vector2.Lerp(Extreme(swing), Extreme(swing + 1), Easing.Apply(Ease.InOutSine, time - swing));
        }

        Vector2 Extreme(int swing)
        {
            (float y, float x) = MathF.SinCos(turn * (swing - 1));
            return swing == 0 ? default : new Vector2(x, y) * (1 - ((swing - 1f) / (swings - 1)));
        }
    }
}
