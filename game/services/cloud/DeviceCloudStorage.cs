using System.Globalization;

namespace Orvane.PluginsIntegration.MobilePlatforms.Device;

/// <summary>Stores the copy as a file in the save folder. A foreign file is moved to the folder "replaced" before it is overwritten.</summary>
public sealed class DeviceCloudStorage(DeviceCloudServices services, PlayerCache cache, Clock clock) : ICloudStorage
{
    private const string ReplacedFolder = "replaced";
    private const int ReplacedFilesKept = 10;

    private string _saveName = "";

    public bool IsSignedIn => services.IsSignedIn;

    public bool IsInSigningProcess => services.IsInSigningProcess;

    private string FileName => $"{_saveName}.sav";

    private string NextName => $"{_saveName}.new";

    /// <summary>Played times of the copies that this progress has written or loaded. A copy with another played time is foreign.</summary>
    private IObservableProperty<string> OwnCopies => cache.ServicesCache.OwnCopies;

    public async Task Initialize(string saveName)
    {
        _saveName = saveName;
        await Task.Yield();
    }

    public async Task<GameData> LoadGame()
    {
        (bool exists, SavedGameFile? file) = await OpenData((folder, _) => folder.Has(FileName) ? (true, SavedGameFile.Parse(folder.Read(FileName))) : (false, null));
        if (file is not null)
            return new GameData(file.PlayedTime, file.ReadText());
        if (exists)
            SaveMessages.Show($"The copy of your progress is damaged: {Path.Combine(services.Instance.Path, FileName)}");
        return new GameData(TimeSpan.Zero, "");
    }

    /// <summary>Replaces the file only after the new one is complete, so that a crash cannot damage it.</summary>
    /// <inheritdoc/>
    public async Task SaveGame(string dataAsText, TimeSpan totalPlayedTime, string description)
    {
        DateTime date = clock.LocalDate;
        string ownCopies = OwnCopies.Value;
        // Until the file is replaced, both played times are valid. Otherwise a crash would make the game's own copy foreign.
        OwnCopies.Value = $"{ownCopies} {IdOf(totalPlayedTime)}";
        LocalStorage.SaveSoon();
        while (LocalStorage.IsSaving)
            await Task.Yield();
        try
        {
            await OpenData((folder, isLate) =>
            {
                string text = SavedGameFile.Of(dataAsText, totalPlayedTime, date).ToString();
                folder.Write(NextName, text);
                if (folder.Read(NextName) != text)
                    throw new IOException("The written file has a different content.");
                string old = folder.Has(FileName) ? folder.Read(FileName) : "";
                if (old.Length > 0 && (SavedGameFile.Parse(old) is not { } copy || !ownCopies.Split(' ').Contains(IdOf(copy.PlayedTime))))
                    Keep(folder, date, old);
                isLate.ThrowIfCancellationRequested();
                folder.Move(NextName, FileName);
                return true;
            });
        }
        catch (Exception exception) when (exception is not TimeoutException)        // a slow folder may still replace the file
        {
            OwnCopies.Value = ownCopies;
            throw;
        }
        OwnCopies.Value = IdOf(totalPlayedTime);
    }

    public bool IsForeign(GameData copy) =>
        !string.IsNullOrEmpty(copy.SavedDataAsText) && !OwnCopies.Value.Split(' ').Contains(IdOf(copy.TotalPlayedTime));

    public Task KeepReplaced(GameData progress)
    {
        DateTime date = clock.LocalDate;
        return OpenData((folder, _) =>
        {
            Keep(folder, date, SavedGameFile.Of(progress.SavedDataAsText!, progress.TotalPlayedTime, date).ToString());
            return true;
        });
    }

    public void TakeOver(GameData copy) => OwnCopies.Value = IdOf(copy.TotalPlayedTime);

    private static string IdOf(TimeSpan playedTime) => playedTime.Ticks.ToString(CultureInfo.InvariantCulture);

    private Task<T> OpenData<T>(Func<IFolder, CancellationToken, T> work) =>
        IsSignedIn ? services.Run(work) : Task.FromException<T>(new InvalidOperationException("Sign in to the cloud first"));

    /// <summary>Writes a copy to the folder "replaced", and deletes the oldest ones there.</summary>
    private void Keep(IFolder folder, DateTime date, string text)
    {
        folder.Write(FilesAside.NextName(folder, ReplacedFolder, date, FileName), text);
        FilesAside.DeleteOldest(folder, ReplacedFolder, $" {FileName}", ReplacedFilesKept);
    }
}
