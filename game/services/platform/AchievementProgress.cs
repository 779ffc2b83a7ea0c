namespace Orvane.PluginsIntegration;

/// <param name="Name">Name of the achievement.</param>
/// <param name="Count">Current count.</param>
/// <param name="IsUnlocked">True if the achievement has been reached.</param>
/// <param name="UnlockTime">Time at which the achievement was reached.</param>
public readonly record struct AchievementProgress(string Name, int Count, bool IsUnlocked, DateTime UnlockTime)
{
    /// <summary>False for the default value.</summary>
    public bool IsValid { get; } = true;
}
