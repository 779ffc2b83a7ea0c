namespace Orvane.PluginsIntegration;

/// <summary>One slot that holds a copy of the save. Its operations fail while the player is not signed in.</summary>
public interface ICloudStorage : ICloudService
{
    /// <summary>Names the slot, at once.</summary>
    Task Initialize(string saveName);

    /// <returns>A copy with an empty text if the slot is empty.</returns>
    Task<GameData> LoadGame();

    /// <summary>Replaces what the slot holds.</summary>
    /// <param name="dataAsText">Progress as text.</param>
    /// <param name="totalPlayedTime">Played time of that progress.</param>
    /// <param name="description">A note. It may be ignored.</param>
    Task SaveGame(string dataAsText, TimeSpan totalPlayedTime, string description);

    /// <summary>Whether the copy holds progress that this game has neither written nor taken over.</summary>
    bool IsForeign(GameData copy);

    /// <summary>Keeps progress that is about to be replaced, where the player can find it again.</summary>
    Task KeepReplaced(GameData progress);

    /// <summary>Call this when the copy has replaced the game's own progress: it is no longer foreign.</summary>
    void TakeOver(GameData copy);
}
