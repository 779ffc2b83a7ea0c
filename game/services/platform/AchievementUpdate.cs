namespace Orvane.PluginsIntegration;

/// <param name="Name">Name of the achievement.</param>
/// <param name="JustUnlocked">True if this update unlocked the achievement.</param>
public readonly record struct AchievementUpdate(string Name, bool JustUnlocked);
