/// <summary>Like those of <see cref="CoroutineExtensions"/>, for a host that is known to be active.</summary>
public static class DelaysExtensions
{
    private static string s_currentSceneName = "";      // all who wait share it: the last call counts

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

    /// <summary>At the end of this frame. While time stands still it waits.</summary>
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

    /// <summary>After so many ends of a frame, one at least.</summary>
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

    /// <summary>When another scene is played. The host has to survive the change.</summary>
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
