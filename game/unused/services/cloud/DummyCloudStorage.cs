/*
 * Imitates a cloud save with two preference entries per save name, one for the text and one for
 * the played time. Initialize sets the name from which both keys are built, so it has to run
 * before a load or save. Loading and saving both require the sign-in service to report a signed-in
 * state.
 */
namespace Orvane.PluginsIntegration;

/// <summary>Stores the copy in the preferences, for tests and developer scenes.</summary>
public sealed class DummyCloudStorage(ICloudAuth cloudService, Preferences preferences, ISerializer serializer, Clock clock, Log log) : ICloudStorage
{
    private const float SavingTime = 2;

    private string _saveName = "";

    public bool IsSignedIn => cloudService.IsSignedIn;

    public bool IsInSigningProcess => cloudService.IsInSigningProcess;

    private string TextKey => $"DummyCloudStorage-{_saveName}";

    /// <summary>
    /// The save name "slot1" gives the keys DummyCloudStorage-slot1 and
    /// DummyCloudStorage-slot1-PlayedTime.
    /// </summary>
    private string TimeKey => $"{TextKey}-PlayedTime";

    public async Task Initialize(string saveName)
    {
        _saveName = saveName;
        await Task.Yield();
    }

    public async Task<GameData> LoadGame()
    {
        CheckSignedIn();
        await Task.Yield();
        string text = preferences.GetString(TextKey);
        log.Info($"DummyCloudStorage loaded: {text}");
        return new GameData(serializer.Deserialize<TimeSpan>(preferences.GetString(TimeKey)), text);
    }

    public async Task SaveGame(string dataAsText, TimeSpan totalPlayedTime, string description)
    {
        // Because the method is async, a failed check reaches the caller through the returned
        // task, before any entry is written.
        CheckSignedIn();
        preferences.SetString(TextKey, dataAsText);
        preferences.SetString(TimeKey, serializer.Serialize(totalPlayedTime));
        // The flush comes after the delay, so the returned task completes only once both have
        // finished.
        await clock.WaitReal(SavingTime);
        preferences.Flush();
        log.Info($"DummyCloudStorage saved: description {description}: data: {dataAsText}");
    }

    /// <summary>Always false, because no other computer can write to these preferences.</summary>
    public bool IsForeign(GameData copy) => false;

    public Task KeepReplaced(GameData progress) => Task.CompletedTask;

    public void TakeOver(GameData copy) { }

    private void CheckSignedIn()
    {
        if (!IsSignedIn)
            throw new InvalidOperationException();
    }
}
