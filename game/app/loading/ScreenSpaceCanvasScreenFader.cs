/*
 * Fades one group by its alpha: Initialize makes it transparent, then Show and Hide run a tween to
 * 1 or 0, with one tween kept at a time.
 */
namespace Orvane.UI;

/// <summary>Fades everything below its object, in real time.</summary>
public sealed class ScreenSpaceCanvasScreenFader : Component, IScreenFader
{
    public required float Duration { get; init; }
    public required Group CanvasGroup { get; init; }

    private Tween? _tween;

    public void Initialize() => CanvasGroup.Alpha = 0;

    public Tween Show() => Fade(1);

    public Tween Hide() => Fade(0);

    private Tween Fade(float targetAlpha)
    {
        // Stops the earlier fade so that two tweens don't write the alpha together. The new one
        // starts at the current value, for example from 0.4 back to 0, without a jump.
        _tween?.Kill();
        return _tween = Game.Current.Tweens.Start(this, Duration, alpha => CanvasGroup.Alpha = alpha, CanvasGroup.Alpha, targetAlpha).OnRealTime();
    }
}
