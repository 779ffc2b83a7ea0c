namespace Engine.Render;

public static class VisualTweens
{
    /// <summary>Lets it fade away, or appear. At 0 it is still there: switch it off <see cref="Tween.Then">then</see>.</summary>
    public static Tween TweenOpacity(this Visual target, float to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static visual => visual.Appearance.Opacity, static (visual, value) => visual.Appearance = visual.Appearance with { Opacity = value }, float.Lerp);
}
