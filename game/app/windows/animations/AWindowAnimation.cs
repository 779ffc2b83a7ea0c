namespace UIWindowManager.Adapters.Animations;

/// <summary>Stands on the root of a window. It moves the panel and fades the background, whatever the game's speed.</summary>
public abstract class AWindowAnimation : Component
{
    protected SceneObject Panel => Object.Children[0];

    protected Image Background => Object.Get<Image>()!;

    /// <param name="scale">Of the panel.</param>
    /// <param name="scaleEase">Its way there.</param>
    /// <param name="fade">How dark the background becomes.</param>
    /// <param name="fadeEase">Its way there.</param>
    /// <param name="seconds">For both.</param>
    protected Tween Move(Vector3 scale, Ease scaleEase, float fade, Ease fadeEase, float seconds) => Game.Current.Tweens.StartSequence(this)
        .Append(Panel.TweenScale(scale, seconds).Eased(scaleEase))
        .Join(Background.TweenAlpha(fade, seconds).Eased(fadeEase))
        .OnRealTime();
}
