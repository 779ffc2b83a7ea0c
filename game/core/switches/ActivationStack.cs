namespace Orvane.Core;

/// <summary>
/// Switch that several callers share. Each activates it with its own id and deactivates it with the same id. It is active
/// until the last caller has deactivated it. Callers can also prevent new activations.
/// </summary>
/// <remarks>A text as id is converted by <see cref="TextHash"/>.</remarks>
public sealed class ActivationStack
{
    private readonly HashSet<int> _activationCallers = [];
    private readonly HashSet<int> _deactivationCallers = [];
    private int _callsCount;            // activations with and without an id

    public ActivationStack(StackStateChangedHandler? handler = null) => StateChanged = handler;

    /// <summary>Raised after the state has changed. An exception in a handler reaches the caller that changed it.</summary>
    public event StackStateChangedHandler? StateChanged;

    public bool IsActive => _callsCount > 0;

    /// <summary>Number of activations.</summary>
    public int StackState => _callsCount;

    public bool IsActivationAllowed => _deactivationCallers.Count == 0;

    /// <summary>Prevents new activations. Existing ones stay.</summary>
    /// <returns>False if this id already prevents them.</returns>
    public bool DisallowActivation(int disallowerId) => _deactivationCallers.Add(disallowerId);

    public bool DisallowActivation(string disallowerId) => DisallowActivation(TextHash.Of(disallowerId));

    /// <returns>True if activation is allowed now. Another id may still prevent it.</returns>
    public bool TryAllowActivation(int disallowerId)
    {
        _deactivationCallers.Remove(disallowerId);
        return IsActivationAllowed;
    }

    public bool TryAllowActivation(string disallowerId) => TryAllowActivation(TextHash.Of(disallowerId));

    /// <returns>True if this call changed the state to active.</returns>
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

    /// <summary>Further activations with the same id have no effect.</summary>
    /// <returns>True if this call changed the state to active.</returns>
    public bool Activate(int activatorId) => IsActivationAllowed && _activationCallers.Add(activatorId) && Activate();

    public bool Activate(string activatorId) => Activate(TextHash.Of(activatorId));

    /// <returns>True if this call removed an activation and the switch is inactive now.</returns>
    public bool TryDeactivate()
    {
        if (_callsCount == 0)
            return false;
        _callsCount--;
        if (_callsCount == 0)
            StateChanged?.Invoke(false);
        return _callsCount == 0;        // a handler may have activated it again
    }

    /// <returns>True if this call removed an activation and the switch is inactive now.</returns>
    public bool TryDeactivate(int activatorId) => _activationCallers.Remove(activatorId) && TryDeactivate();

    public bool TryDeactivate(string activatorId) => TryDeactivate(TextHash.Of(activatorId));

    /// <summary>Activates or deactivates with an id.</summary>
    public void Set(int id, bool isOn)
    {
        if (isOn)
            Activate(id);
        else
            TryDeactivate(id);
    }

    public void Set(string id, bool isOn) => Set(TextHash.Of(id), isOn);

    /// <summary>Removes all activations and bans, and raises <see cref="StateChanged"/> even if the switch was inactive.</summary>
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

    /// <summary>Exists for breakpoints. Writes nothing, because the state changes too often for the log.</summary>
    public void LogState() { }
}
