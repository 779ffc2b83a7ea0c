/// <summary>What the windows of this game have in common: how they come and go, and what they do to the game's time.</summary>
public abstract class DuskmereWindowBase : AAutoOpenWindow
{
    protected DuskmereWindowBase() => (ShowDuration, ValueFade) = (0.28f, 0.8f);

    /// <summary>The game stands still while it is open. The answer must not change meanwhile.</summary>
    public virtual bool WantPauseWhenOpened => false;

    /// <summary>Prevents pausing while the window is open.</summary>
    public virtual bool ForbidPausingWhenOpened => !WantPauseWhenOpened;
}
