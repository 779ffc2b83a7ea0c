namespace UIWindowManager.Adapters.Animations.Implementation;

/// <summary>Scales the panel down slightly and then up to its full size, while the background fades in.</summary>
public class ScaleOpen : AOpeningAnimation
{
    private Vector3 _initialScale;

    public Ease ScaleEase { get; init; } = Ease.InBack;
    public Ease FadeEase { get; init; } = Ease.Linear;

    protected virtual float Darkness => 0.96f;

    public override void Play(OpenAnimationArgs args)
    {
        args.OnAnimationStart();
        Move(_initialScale, ScaleEase, Darkness, FadeEase, args.Duration).Then(args.OnAnimationEnd);
    }

    protected override void OnCreated()
    {
        _initialScale = Panel.Transform.LocalScale;
        Panel.Transform.LocalScale = Vector3.Zero;
    }
}
