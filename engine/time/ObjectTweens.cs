namespace Engine.Time;

/// <summary>Tweens the transform of an object, or of the object that a component is on.</summary>
public static class ObjectTweens
{
    public static Tween TweenPosition(this EngineObject target, Vector3 to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static o => o.Object.Transform.Position, static (o, value) => o.Object.Transform.Position = value, Vector3.Lerp);

    public static Tween TweenLocalPosition(this EngineObject target, Vector3 to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static o => o.Object.Transform.LocalPosition, static (o, value) => o.Object.Transform.LocalPosition = value, Vector3.Lerp);

    /// <summary>Rotates by the smaller angle.</summary>
    public static Tween TweenRotation(this EngineObject target, Quaternion to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static o => o.Object.Transform.Rotation, static (o, value) => o.Object.Transform.Rotation = value, Quaternion.Slerp);

    /// <summary>Rotates by the smaller angle.</summary>
    public static Tween TweenLocalRotation(this EngineObject target, Quaternion to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static o => o.Object.Transform.LocalRotation, static (o, value) => o.Object.Transform.LocalRotation = value, Quaternion.Slerp);

    public static Tween TweenScale(this EngineObject target, Vector3 to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static o => o.Object.Transform.LocalScale, static (o, value) => o.Object.Transform.LocalScale = value, Vector3.Lerp);

    public static Tween TweenScale(this EngineObject target, float to, float seconds) => target.TweenScale(new Vector3(to), seconds);
}
