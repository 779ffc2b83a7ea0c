namespace Engine;

/// <summary>Resets static state at the end of a game, so that it does not affect the next game in the same process.</summary>
/// <remarks>A class with static state registers once, in its static constructor.</remarks>
public static class Statics
{
    private static readonly List<Action> s_resets = [];

    public static void ResetWith(Action reset) => s_resets.Add(reset);

    internal static void Reset(Log log)
    {
        for (int i = 0; i < s_resets.Count; i++)
            log.Guard("Resetting static state", s_resets[i]);
    }
}
