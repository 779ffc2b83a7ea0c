namespace Engine.Render;

public static class VisualTweens
{
    /// <summary>Fades the object in or out. An object with opacity 0 is still active; disable it in <see cref="Tween.Then"/>.</summary>
    public static Tween TweenOpacity(this Visual target, float to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static visual => visual.Appearance.Opacity, static (visual, value) => visual.Appearance = visual.Appearance with { Opacity = value }, float.Lerp);
}
