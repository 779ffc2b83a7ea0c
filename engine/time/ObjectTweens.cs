namespace Engine.Time;

/// <summary>Tweens of an object's pose. They belong to the object.</summary>
public static class ObjectTweens
{
    public static Tween TweenPosition(this SceneObject target, Vector3 to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static o => o.Transform.Position, static (o, value) => o.Transform.Position = value, Vector3.Lerp);

    public static Tween TweenLocalPosition(this SceneObject target, Vector3 to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static o => o.Transform.LocalPosition, static (o, value) => o.Transform.LocalPosition = value, Vector3.Lerp);

    /// <summary>Turns the shorter way round.</summary>
    public static Tween TweenRotation(this SceneObject target, Quaternion to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static o => o.Transform.Rotation, static (o, value) => o.Transform.Rotation = value, Quaternion.Slerp);

    /// <summary>Turns the shorter way round.</summary>
    public static Tween TweenLocalRotation(this SceneObject target, Quaternion to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static o => o.Transform.LocalRotation, static (o, value) => o.Transform.LocalRotation = value, Quaternion.Slerp);

    public static Tween TweenScale(this SceneObject target, Vector3 to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static o => o.Transform.LocalScale, static (o, value) => o.Transform.LocalScale = value, Vector3.Lerp);

    public static Tween TweenScale(this SceneObject target, float to, float seconds) => target.TweenScale(new Vector3(to), seconds);
}
