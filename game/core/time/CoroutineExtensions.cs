namespace Orvane.Quellmark;

/// <summary>Calls an action later, unless the component is destroyed or its object deactivated before.</summary>
/// <remarks>Returns null and starts nothing if the host is null or inactive.</remarks>
public static class CoroutineExtensions
{
    /// <param name="host">Component that runs the delay.</param>
    /// <param name="action">Action to call.</param>
    /// <param name="delay">Seconds of game time.</param>
    public static Routine? InvokeDelayed(this Component? host, Action? action, float delay) => Start(host, Call(action, Wait.Seconds(delay)));

    public static Routine? InvokeDelayedUnscaled(this Component? host, Action? action, float delay) => Start(host, Call(action, Wait.RealSeconds(delay)));

    /// <summary>Calls an action after a delay and then repeatedly at a fixed interval, until the routine is stopped.</summary>
    public static Routine? InvokeDelayedRepeating(this Component? host, Action? action, float delay, float repeatRate) =>
        Start(host, CallRepeatedly(action, Wait.Seconds(delay), Wait.Seconds(repeatRate)));

    public static Routine? InvokeDelayedRepeatingUnscaled(this Component? host, Action? action, float delay, float repeatRate) =>
        Start(host, CallRepeatedly(action, Wait.RealSeconds(delay), Wait.RealSeconds(repeatRate)));

    /// <summary>Calls an action after this frame has been drawn.</summary>
    public static Routine? InvokeWaitEndOfFrame(this Component? host, Action? action) => Start(host, Call(action, Wait.EndOfFrame));

    public static Routine? InvokeWaitForFixedUpdate(this Component? host, Action? action) => Start(host, Call(action, Wait.PhysicsStep));

    public static Routine? InvokeSkipOneFrame(this Component? host, Action? action) => host.InvokeSkipFrames(action, 1);

    /// <summary>Calls the action immediately if the number of frames is 0.</summary>
    public static Routine? InvokeSkipFrames(this Component? host, Action? action, int framesCount) => Start(host, Call(action, Wait.NextFrame, framesCount));

    public static Routine? InvokeSkipFixedUpdateFrames(this Component? host, Action? action, int framesCount) => Start(host, Call(action, Wait.PhysicsStep, framesCount));

    public static Routine? InvokeWaitUntil(this Component? host, Action? action, Func<bool>? predicate) =>
        action is null || predicate is null ? null : Start(host, Call(action, Wait.Until(predicate)));

    public static Routine? InvokeWaitWhile(this Component? host, Action? action, Func<bool>? predicate) =>
        predicate is null ? null : host.InvokeWaitUntil(action, () => !predicate());

    public static void Stop(this Routine? routine, Component? host)
    {
        if (host.Exists())
            routine?.Stop();
    }

    public static void Stop(this Component? host, Routine? routine) => routine.Stop(host);

    public static void StopAndNullify(this Component? host, ref Routine? routine)
    {
        routine.Stop(host);
        routine = null;
    }

    private static Routine? Start(Component? host, IEnumerator<Wait> steps) => host.Exists() && host.Object.IsActive ? host.StartRoutine(steps) : null;

    private static IEnumerator<Wait> Call(Action? action, Wait wait, int waits = 1)
    {
        for (int i = 0; i < waits; i++)
            yield return wait;
        action?.Invoke();
    }

    private static IEnumerator<Wait> CallRepeatedly(Action? action, Wait first, Wait between)
    {
        if (action is null)
            yield break;
        yield return first;
        while (true)
        {
            action();
            yield return between;
        }
    }
}
