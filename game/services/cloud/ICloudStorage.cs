namespace Orvane.PluginsIntegration;

/// <summary>Storage for one copy of the save. Its operations throw while the player is not signed in.</summary>
public interface ICloudStorage : ICloudService
{
    /// <summary>Sets the name of the copy.</summary>
    Task Initialize(string saveName);

    /// <returns>The copy. Its text is empty if there is none.</returns>
    Task<GameData> LoadGame();

    /// <summary>Replaces the stored copy.</summary>
    /// <param name="dataAsText">Progress as text.</param>
    /// <param name="totalPlayedTime">Played time of that progress.</param>
    /// <param name="description">Optional note. Implementations may ignore it.</param>
    Task SaveGame(string dataAsText, TimeSpan totalPlayedTime, string description);

    /// <summary>Returns whether a copy contains progress that this game has neither written nor loaded.</summary>
    bool IsForeign(GameData copy);

    /// <summary>Stores progress that is about to be replaced, so that the player can restore it.</summary>
    Task KeepReplaced(GameData progress);

    /// <summary>Marks a copy as no longer foreign, after it has replaced the game's progress.</summary>
    void TakeOver(GameData copy);
}
