namespace Orvane.PluginsIntegration;

/// <param name="Name">Name of the achievement.</param>
/// <param name="Count">What has been counted towards it.</param>
/// <param name="IsUnlocked">Whether it has been reached.</param>
/// <param name="UnlockTime">When it was reached.</param>
public readonly record struct AchievementProgress(string Name, int Count, bool IsUnlocked, DateTime UnlockTime)
{
    /// <summary>False for the default value.</summary>
    public bool IsValid { get; } = true;
}
