/// <summary>Animates colour and size of an image, back and forth.</summary>
public sealed class GlowAnimation : Component
{
    public float scaleUpDuration { get; init; } = 0.6f;
    public float scaleDownDuration { get; init; } = 0.6f;
    public required Image glow { get; init; }
    public Color startColor { get; init; } = Color.White.Fade(0);
    public Color endColor { get; init; } = Color.White;
    public float startSize { get; init; } = 1;
    public float endSize { get; init; } = 1.2f;

    /// <summary>True: runs once and then deactivates the object.</summary>
    public bool once { get; init; }

    private Tween? _animationTween;

    protected override void OnShown()
    {
        Reset();
        Animate();
    }

    protected override void OnHidden()
    {
        _animationTween?.Kill();
        Reset();
    }

    private void Reset()
    {
        glow.Color = startColor;
        glow.Transform.LocalScale = new Vector3(startSize);
    }

    private void Animate() => _animationTween = Game.Current.Tweens.StartSequence(this)
        .Append(glow.TweenColor(endColor, scaleUpDuration)).Join(glow.TweenScale(endSize, scaleUpDuration))
        .Append(glow.TweenColor(startColor, scaleDownDuration)).Join(glow.TweenScale(startSize, scaleDownDuration))
        .Then(Finish);

    private void Finish()
    {
        if (once)
            Object.SetActive(false);
        else
            Animate();
    }
}
