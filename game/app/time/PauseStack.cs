namespace Orvane.Core;

/// <summary>
/// The one place where the game is paused and where its speed is set. It stands still until the last of those who
/// paused it has let go; its speed is the product of everybody's factor.
/// </summary>
/// <remarks>A listener's exception reaches whoever changed the state.</remarks>
public static class PauseStack
{
    /// <summary>Below this the physics step keeps its length, so that it never becomes nothing.</summary>
    private const float StandStill = 0.0001f;

    private static readonly int s_guid = Guid.NewGuid().GetHashCode();      // the pause's own key among the factors

    private static ActivationStack s_stack = null!;
    private static float? s_defaultStepLength;

    static PauseStack()
    {
        Statics.ResetWith(Reset);
        Reset();
    }

    public static event PauseChangedHandler? PauseChanged;

    public static bool IsGamePaused => s_stack.IsActive;

    /// <summary>How many hold the game still.</summary>
    public static int StackState => s_stack.StackState;

    public static bool IsPausingAllowed => s_stack.IsActivationAllowed;

    /// <summary>Factors of the game's speed. An owner writes its own key, and removes it when done.</summary>
    public static ExtraValuesCollection Scaler { get; private set; } = null!;

    /// <returns>Whether the game ran before this call and stands still now.</returns>
    public static bool Pause(int pauserId) => s_stack.Activate(pauserId);

    public static bool Pause() => s_stack.Activate();

    /// <returns>Whether the game runs after this call, which let go of a pause.</returns>
    public static bool TryUnpause(int pauserId) => s_stack.TryDeactivate(pauserId);

    public static bool TryUnpause() => s_stack.TryDeactivate();

    /// <summary>Refuses new pauses. One that is in force stays.</summary>
    public static bool DisAllowPausing(int disallowerId) => s_stack.DisallowActivation(disallowerId);

    /// <returns>Whether pausing is allowed now: somebody else may still forbid it.</returns>
    public static bool TryAllowPausing(int disallowerId) => s_stack.TryAllowActivation(disallowerId);

    /// <summary>Forgets all pauses, bans and factors, and says "unpaused" even if the game ran.</summary>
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
        if (factors.Multiplier > StandStill)
            clock.StepLength = s_defaultStepLength.Value * factors.Multiplier;
    }
}
