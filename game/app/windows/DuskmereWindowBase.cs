/// <summary>Base class of this game's windows, with their animations and their effect on the pause.</summary>
public abstract class DuskmereWindowBase : AAutoOpenWindow
{
    protected DuskmereWindowBase() => (ShowDuration, ValueFade) = (0.28f, 0.8f);

    /// <summary>True: the game is paused while the window is open. Must not change in that time.</summary>
    public virtual bool WantPauseWhenOpened => false;

    /// <summary>Prevents pausing while the window is open.</summary>
    public virtual bool ForbidPausingWhenOpened => !WantPauseWhenOpened;

    /// <summary>Closes with the same sound as the close button.</summary>
    protected override void InternalBack()
    {
        AssetManager.Instance?.ButtonClickedSFX().Play();
        base.InternalBack();
    }
}
