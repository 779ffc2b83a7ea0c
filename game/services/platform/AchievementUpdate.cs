namespace Orvane.PluginsIntegration;

/// <param name="Name">Name of the achievement.</param>
/// <param name="JustUnlocked">Whether this update unlocked it.</param>
public readonly record struct AchievementUpdate(string Name, bool JustUnlocked);
