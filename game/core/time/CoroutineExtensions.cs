namespace Orvane.Quellmark;

/// <summary>Calls an action later, unless the component is disabled or destroyed before.</summary>
/// <remarks>Returns null and starts nothing if the host is null or inactive.</remarks>
public static class CoroutineExtensions
{
    /// <param name="host">Component that runs the delay.</param>
    /// <param name="action">Action to call.</param>
    /// <param name="delay">Seconds of game time.</param>
    public static Routine? InvokeDelayed(this Component? host, Action? action, float delay) => Start(host, InvokeCoroutine(action, delay));

    public static Routine? InvokeDelayedUnscaled(this Component? host, Action? action, float delay) => Start(host, InvokeCoroutineUnscaled(action, delay));

    /// <summary>Calls an action after a delay and then repeatedly at a fixed interval, until the routine is stopped.</summary>
    public static Routine? InvokeDelayedRepeating(this Component? host, Action? action, float delay, float repeatRate) =>
        Start(host, InvokeCoroutineRepeated(action, delay, repeatRate));

    public static Routine? InvokeDelayedRepeatingUnscaled(this Component? host, Action? action, float delay, float repeatRate) =>
        Start(host, InvokeCoroutineRepeatedUnscaled(action, delay, repeatRate));

    /// <summary>Calls an action after this frame has been drawn.</summary>
    public static Routine? InvokeWaitEndOfFrame(this Component? host, Action? action) => Start(host, InvokeCoroutineWaitFrame(action));

    public static Routine? InvokeWaitForFixedUpdate(this Component? host, Action? action) => Start(host, InvokeCoroutineWaitForFixedUpdate(action));

    public static Routine? InvokeSkipOneFrame(this Component? host, Action? action) => host.InvokeSkipFrames(action, 1);

    /// <summary>Calls the action immediately if the number of frames is 0.</summary>
    public static Routine? InvokeSkipFrames(this Component? host, Action? action, int framesCount) => Start(host, InvokeCoroutineSkipFrames(action, framesCount));

    public static Routine? InvokeSkipFixedUpdateFrames(this Component? host, Action? action, int framesCount) => Start(host, InvokeCoroutineSkipFixedFrames(action, framesCount));

    public static Routine? InvokeWaitUntil(this Component? host, Action? action, Func<bool>? predicate) =>
        action is null || predicate is null ? null : Start(host, CoroutineWaitUntil(action, predicate));

    public static Routine? InvokeWaitWhile(this Component? host, Action? action, Func<bool>? predicate) =>
        action is null || predicate is null ? null : Start(host, CoroutineWaitWhile(action, predicate));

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

    private static IEnumerator<Wait> InvokeCoroutine(Action? action, float delay) => Call(action, Wait.Seconds(delay));
    private static IEnumerator<Wait> InvokeCoroutineUnscaled(Action? action, float delay) => Call(action, Wait.RealSeconds(delay));
    private static IEnumerator<Wait> InvokeCoroutineRepeated(Action? action, float delay, float rate) => CallRepeatedly(action, Wait.Seconds(delay), Wait.Seconds(rate));
    private static IEnumerator<Wait> InvokeCoroutineRepeatedUnscaled(Action? action, float delay, float rate) => CallRepeatedly(action, Wait.RealSeconds(delay), Wait.RealSeconds(rate));
    private static IEnumerator<Wait> InvokeCoroutineWaitFrame(Action? action) => Call(action, Wait.EndOfFrame);
    private static IEnumerator<Wait> InvokeCoroutineWaitForFixedUpdate(Action? action) => Call(action, Wait.PhysicsStep);
    private static IEnumerator<Wait> InvokeCoroutineSkipFrames(Action? action, int frames) => Call(action, Wait.NextFrame, frames);
    private static IEnumerator<Wait> InvokeCoroutineSkipFixedFrames(Action? action, int steps) => Call(action, Wait.PhysicsStep, steps);
    private static IEnumerator<Wait> CoroutineWaitUntil(Action action, Func<bool> predicate) => Call(action, Wait.Until(predicate));
    private static IEnumerator<Wait> CoroutineWaitWhile(Action action, Func<bool> predicate) => Call(action, Wait.Until(() => !predicate()));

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
