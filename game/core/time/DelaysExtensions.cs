/// <summary>Like <see cref="CoroutineExtensions"/>, for hosts that are known to be active.</summary>
public static class DelaysExtensions
{
    private static string s_currentSceneName = "";      // shared by all waiting calls, so the last call counts

    static DelaysExtensions() => Statics.ResetWith(static () => s_currentSceneName = "");

    public static Routine Invoke(this Component host, float delay, Action action, bool ignoreTimeScale = false)
    {
        return host.StartRoutine(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return ignoreTimeScale ? Wait.RealSeconds(delay) : Wait.Seconds(delay);
            action();
        }
    }

    /// <summary>Calls an action at the end of this frame. Waits while the game time is stopped.</summary>
    public static void InvokeNextFrame(this Component host, Action action)
    {
        host.StartRoutine(Steps());

        IEnumerator<Wait> Steps()
        {
            bool isRunning;
            do
            {
                isRunning = Game.Current.Clock.Scale > 0;
                yield return Wait.EndOfFrame;
            }
            while (!isRunning);
            action();
        }
    }

    /// <summary>Calls an action after the given number of frames, but at least one.</summary>
    public static Routine InvokeAfterFrames(this Component host, int framesCount, Action action)
    {
        return host.StartRoutine(Steps());

        IEnumerator<Wait> Steps()
        {
            for (int i = 0; i < Math.Max(framesCount, 1); i++)
                yield return Wait.EndOfFrame;
            action();
        }
    }

    /// <summary>Calls an action after the next scene change. The host must survive it.</summary>
    public static void InvokeNextScene(this Component host, Action action)
    {
        s_currentSceneName = Game.Current.Scenes.Active.Name;
        host.StartRoutine(Steps());

        IEnumerator<Wait> Steps()
        {
            while (Game.Current.Scenes.Active.Name == s_currentSceneName)
                yield return Wait.Seconds(1);
            action();
        }
    }
}
