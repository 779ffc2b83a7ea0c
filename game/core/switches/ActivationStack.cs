namespace Orvane.Core;

/// <summary>
/// One switch that several owners share. Each switches it on under an id of its own and off again under the same id;
/// it is on until the last has let go. Any of them can forbid new activations for a while.
/// </summary>
/// <remarks>A text id is the number that <see cref="TextHash"/> gives for it.</remarks>
public sealed class ActivationStack
{
    private readonly HashSet<int> _activationCallers = [];
    private readonly HashSet<int> _deactivationCallers = [];
    private int _callsCount;            // those with an id and those without, in one count

    public ActivationStack(StackStateChangedHandler? handler = null) => StateChanged = handler;

    /// <summary>Raised once the state has changed. A handler's exception reaches whoever changed it.</summary>
    public event StackStateChangedHandler? StateChanged;

    public bool IsActive => _callsCount > 0;

    /// <summary>How many activations are in force.</summary>
    public int StackState => _callsCount;

    public bool IsActivationAllowed => _deactivationCallers.Count == 0;

    /// <summary>Refuses new activations. Those in force stay.</summary>
    /// <returns>False when this id forbids it already.</returns>
    public bool DisallowActivation(int disallowerId) => _deactivationCallers.Add(disallowerId);

    public bool DisallowActivation(string disallowerId) => DisallowActivation(TextHash.Of(disallowerId));

    /// <returns>Whether activation is allowed now: another id may still forbid it.</returns>
    public bool TryAllowActivation(int disallowerId)
    {
        _deactivationCallers.Remove(disallowerId);
        return IsActivationAllowed;
    }

    public bool TryAllowActivation(string disallowerId) => TryAllowActivation(TextHash.Of(disallowerId));

    /// <returns>Whether this call turned the switch on.</returns>
    public bool Activate()
    {
        if (!IsActivationAllowed)
            return false;
        _callsCount++;
        if (_callsCount > 1)
            return false;
        StateChanged?.Invoke(true);
        return true;
    }

    /// <summary>An id counts once, however often it activates.</summary>
    /// <returns>Whether this call turned the switch on.</returns>
    public bool Activate(int activatorId) => IsActivationAllowed && _activationCallers.Add(activatorId) && Activate();

    public bool Activate(string activatorId) => Activate(TextHash.Of(activatorId));

    /// <returns>Whether the switch is off after this call, which let go of an activation.</returns>
    public bool TryDeactivate()
    {
        if (_callsCount == 0)
            return false;
        _callsCount--;
        if (_callsCount == 0)
            StateChanged?.Invoke(false);
        return _callsCount == 0;        // a handler may have switched it on again
    }

    /// <returns>Whether the switch is off after this call. False too when the id held no activation.</returns>
    public bool TryDeactivate(int activatorId) => _activationCallers.Remove(activatorId) && TryDeactivate();

    public bool TryDeactivate(string activatorId) => TryDeactivate(TextHash.Of(activatorId));

    /// <summary>Activates or deactivates under an id.</summary>
    public void Set(int id, bool isOn)
    {
        if (isOn)
            Activate(id);
        else
            TryDeactivate(id);
    }

    public void Set(string id, bool isOn) => Set(TextHash.Of(id), isOn);

    /// <summary>Forgets every activation and every ban, and says "off" even if it was off.</summary>
    public void ForceRestoreAndDeactivate()
    {
        ForceRestoreWithoutNotify();
        StateChanged?.Invoke(false);
    }

    public void ForceRestoreWithoutNotify()
    {
        _callsCount = 0;
        _activationCallers.Clear();
        _deactivationCallers.Clear();
    }

    /// <summary>A place for a breakpoint. It writes nothing: switches change too often for the log.</summary>
    public void LogState() { }
}
