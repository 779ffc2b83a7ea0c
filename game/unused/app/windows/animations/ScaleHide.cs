namespace UIWindowManager.Adapters.Animations.Implementation;

/// <summary>Scales the panel up slightly and then down to 0, while the background fades out.</summary>
public sealed class ScaleHide : AClosingAnimation
{
    public bool DestroyWhenClosed { get; set; } = true;
    public Ease ScaleEase { get; init; } = Ease.InBack;
    public Ease FadeEase { get; init; } = Ease.Linear;

    public override void Play(CloseAnimationArgs args)
    {
        args.OnAnimationStart();
        Move(Vector3.Zero, ScaleEase, 0, FadeEase, args.Duration).Then(() => args.OnAnimationEnd(DestroyWhenClosed));
    }
}
