namespace UIWindowManager.Adapters.Animations;

/// <summary>Component on the root of a window that animates the panel and the background, in real time.</summary>
public abstract class AWindowAnimation : Component
{
    protected SceneObject Panel => Object.Children[0];

    protected Image Background => Object.Get<Image>()!;

    /// <param name="scale">Target scale of the panel.</param>
    /// <param name="scaleEase">Easing of the scale.</param>
    /// <param name="fade">Target opacity of the background.</param>
    /// <param name="fadeEase">Easing of the opacity.</param>
    /// <param name="seconds">Duration of both in seconds.</param>
    protected Tween Move(Vector3 scale, Ease scaleEase, float fade, Ease fadeEase, float seconds) => Game.Current.Tweens.StartSequence(this)
        .Append(Panel.TweenScale(scale, seconds).Eased(scaleEase))
        .Join(Background.TweenAlpha(fade, seconds).Eased(fadeEase))
        .OnRealTime();
}
