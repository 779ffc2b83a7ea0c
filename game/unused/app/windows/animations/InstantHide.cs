/*
 * Closes a window without any motion by reporting start and end within the same call, ignoring the
 * duration.
 */
namespace UIWindowManager.Adapters.Animations.Implementation;

public sealed class InstantHide : AClosingAnimation
{
    public bool DestroyWhenClosed { get; set; } = true;

    public override void Play(CloseAnimationArgs args)
    {
        args.OnAnimationStart();
        args.OnAnimationEnd(DestroyWhenClosed);
    }
}
