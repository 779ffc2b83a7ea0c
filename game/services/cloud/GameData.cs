namespace Orvane.PluginsIntegration;

/// <summary>One copy of the save. Without a text there is none.</summary>
/// <param name="TotalPlayedTime">Played time at which the copy was made.</param>
/// <param name="SavedDataAsText">Progress as text.</param>
public readonly record struct GameData(TimeSpan TotalPlayedTime, string? SavedDataAsText);
