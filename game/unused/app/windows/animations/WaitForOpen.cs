/*
 * Keeps the panel at zero scale from creation until the added routines have finished, then scales
 * it up and reports the end of the opening after the animation's duration.
 */
namespace UIWindowManager.Adapters.Animations.Implementation;

/// <summary>Shows the panel only after all required tasks are complete. The window counts as opening from the start.</summary>
public sealed class WaitForOpen : AOpeningAnimation
{
    private readonly List<IEnumerator<Wait>> _waitFor = [];
    private Vector3 _backgroundPanelScale;

    /// <summary>
    /// Add routines before Play, since changing the list while Open loops over it makes the loop
    /// throw.
    /// </summary>
    public void AddOperationForWait(IEnumerator<Wait> routine) => _waitFor.Add(routine);

    public override void Play(OpenAnimationArgs args)
    {
        args.OnAnimationStart();
        StartRoutine(Open(args));
    }

    protected override void OnCreated()
    {
        Transform.LocalRotation = Quaternion.Identity;
        _backgroundPanelScale = Panel.Transform.LocalScale;
        Panel.Transform.LocalScale = Vector3.Zero;
    }

    private IEnumerator<Wait> Open(OpenAnimationArgs args)
    {
        // The routines run one after another, so waits of 1 and 2 seconds delay the panel by 3.
        foreach (IEnumerator<Wait> routine in _waitFor)
            yield return Wait.For(StartRoutine(routine));
        Move(_backgroundPanelScale, Ease.OutExpo, 0.96f, Ease.OutExpo, args.Duration);
        yield return Wait.RealSeconds(args.Duration);
        args.OnAnimationEnd();
    }
}
