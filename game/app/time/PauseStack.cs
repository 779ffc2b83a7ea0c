namespace Orvane.Core;

/// <summary>
/// Pauses the game and sets its speed. The game is paused until all callers have ended their pause. The speed is the
/// product of all factors.
/// </summary>
/// <remarks>An exception in a handler reaches the caller that changed the state.</remarks>
public static class PauseStack
{
    /// <summary>At speeds below this, the length of the physics step is not changed, so that it never becomes 0.</summary>
    private const float MinSpeedForStepLength = 0.0001f;

    private static readonly int s_guid = Guid.NewGuid().GetHashCode();      // key of the pause in Scaler

    private static ActivationStack s_stack = null!;
    private static float? s_defaultStepLength;

    static PauseStack()
    {
        Statics.ResetWith(Reset);
        Reset();
    }

    public static event PauseChangedHandler? PauseChanged;

    public static bool IsGamePaused => s_stack.IsActive;

    /// <summary>Number of active pauses.</summary>
    public static int StackState => s_stack.StackState;

    public static bool IsPausingAllowed => s_stack.IsActivationAllowed;

    /// <summary>Factors on the game's speed. Each caller uses its own key and removes it when done.</summary>
    public static ExtraValuesCollection Scaler { get; private set; } = null!;

    /// <returns>True if this call paused a running game.</returns>
    public static bool Pause(int pauserId) => s_stack.Activate(pauserId);

    public static bool Pause() => s_stack.Activate();

    /// <returns>True if this call ended a pause and the game is running now.</returns>
    public static bool TryUnpause(int pauserId) => s_stack.TryDeactivate(pauserId);

    public static bool TryUnpause() => s_stack.TryDeactivate();

    /// <summary>Prevents new pauses. An active pause continues.</summary>
    public static bool DisAllowPausing(int disallowerId) => s_stack.DisallowActivation(disallowerId);

    /// <returns>True if pausing is allowed now. Another caller may still forbid it.</returns>
    public static bool TryAllowPausing(int disallowerId) => s_stack.TryAllowActivation(disallowerId);

    /// <summary>Removes all pauses, bans and factors, and raises <see cref="PauseChanged"/> even if the game was running.</summary>
    public static void ForceRestoreAndUnpause()
    {
        s_stack.ForceRestoreAndDeactivate();
        Scaler.Clear();
    }

    private static void Reset()
    {
        PauseChanged = null;
        s_defaultStepLength = null;
        s_stack = new ActivationStack(OnStateChanged);
        Scaler = new ExtraValuesCollection(Apply);
    }

    private static void OnStateChanged(bool isPaused)
    {
        Scaler[s_guid] = isPaused ? 0 : 1;
        PauseChanged?.Invoke(isPaused);
    }

    private static void Apply(ExtraValuesCollection factors)
    {
        Clock clock = Game.Current.Clock;
        s_defaultStepLength ??= clock.StepLength;
        clock.Scale = factors.Multiplier;
        if (factors.Multiplier > MinSpeedForStepLength)
            clock.StepLength = s_defaultStepLength.Value * factors.Multiplier;
    }
}
