/// <summary>Window whose buttons start asynchronous work. Clicks are ignored until the work is finished.</summary>
public abstract class ClickLockedWindow : DuskmereWindowBase
{
    /// <summary>While active, all click handlers return immediately.</summary>
    public ActivationStack ClicksDisabler { get; } = new();

    /// <summary>Returns true if another click handler is running. Otherwise locks the window until the releaser is disposed.</summary>
    /// <param name="key">Name of the click handler.</param>
    /// <param name="releaser">Ends the lock when disposed.</param>
    public bool IsClicksDisabled(string key, out ClicksDeactivator releaser)
    {
        bool isDisabled = ClicksDisabler.IsActive;
        releaser = isDisabled ? default : new ClicksDeactivator(key, this);
        return isDisabled;
    }

    public readonly struct ClicksDeactivator : IDisposable
    {
        private readonly string _key;
        private readonly ClickLockedWindow _panel;

        internal ClicksDeactivator(string key, ClickLockedWindow panel)
        {
            _key = key;
            _panel = panel;
            panel.RaycastBlocker.ActivationStack.Activate(key);
            panel.ClicksDisabler.Activate(key);
        }

        public void Dispose()
        {
            if (!_panel.Exists())
                return;
            _panel.RaycastBlocker.ActivationStack.TryDeactivate(_key);
            _panel.ClicksDisabler.TryDeactivate(_key);
        }
    }
}
