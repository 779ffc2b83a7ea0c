/*
 * Opens a window without motion, reporting start and end in one call.
 */
namespace UIWindowManager.Adapters.Animations.Implementation;

public sealed class InstantOpen : AOpeningAnimation
{
    public override void Play(OpenAnimationArgs args)
    {
        args.OnAnimationStart();
        args.OnAnimationEnd();
    }
}
