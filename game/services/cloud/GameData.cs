namespace Orvane.PluginsIntegration;

/// <summary>Copy of the save. Its text is empty if there is no copy.</summary>
/// <param name="TotalPlayedTime">Played time when the copy was made.</param>
/// <param name="SavedDataAsText">Progress as text.</param>
public readonly record struct GameData(TimeSpan TotalPlayedTime, string? SavedDataAsText);
