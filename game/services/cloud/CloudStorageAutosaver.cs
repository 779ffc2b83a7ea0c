using System.Globalization;
using System.Text.Json.Nodes;

namespace Orvane.Duskmere.PlatformsIntegration;

/// <summary>Copies the player's progress to the cloud storage after each battle.</summary>
/// <remarks>
/// Inactive until it is decided what happens to an existing copy of another computer. If the player closes the question
/// without an answer, it stays inactive, writes nothing, and asks again at the next start.
/// </remarks>
public sealed class CloudStorageAutosaver : ICloudStorageAutoSaver
{
    private const float DelayAfterBattle = 0.5f;

    private static readonly Window_DoubleConfiemationDialog.MessageData s_restore =
        new("Restore Progress", "A save has been found!\r\nDownload it?", "Restore", "No, Thanks");

    private static readonly Window_DoubleConfiemationDialog.MessageData s_startOver =
        new("Attention!", "The saved progress will be replaced by a new game.", "Start Over", "Cancel");

    private readonly ICloudAuth _auth;
    private readonly ICloudStorage _cloudStorage;
    private readonly ISceneLoader _loader;
    private readonly Container_JsonConverter _containerConverter;
    private readonly StorageContainer _container;
    private readonly ServicesCache _cache;
    private readonly PlayedTimeCache _playedTime;
    private readonly Clock _clock;
    private readonly Log _log;
    private GameData _foreignCopy;          // copy that was found at the start
    private bool _isActive;
    private bool _isActivating;
    private bool _isSaving;
    private bool _wantsOneMoreSave;

    public CloudStorageAutosaver(
        ICloudStorage cloudStorage,
        ICloudAuth cloudAuth,
        ISceneLoader sceneLoader,
        Container_JsonConverter containerConverter,
        StorageContainer container,
        SignalBus signalBus,
        PlayerCache playerCache,
        Clock clock,
        Log log)
    {
        (_cloudStorage, _auth, _loader, _containerConverter, _container) = (cloudStorage, cloudAuth, sceneLoader, containerConverter, container);
        (_cache, _playedTime, _clock, _log) = (playerCache.ServicesCache, playerCache.PlayedTimeCache, clock, log);
        _playedTime.Cache();
        _auth.IsSignedInChanged += auth => _isActive &= auth.IsSignedIn;
        _cloudStorage.Initialize("Duskmere-MainSave").Forget();
        signalBus.Subscribe<Signal_ExitFromEndGamePanel>(_ => SaveToCloud(DelayAfterBattle).Forget());
    }

    public ICloudAuth Auth => _auth;

    public ICloudStorage CloudStorage => _cloudStorage;

    private GameData OwnProgress => new(_playedTime.CurrentTotalPlayedTime, _containerConverter.ToJson(_container));

    /// <summary>Asks a new player whether to continue with an existing copy.</summary>
    public static async Task<bool> AskToRestore()
    {
        Window_DoubleConfiemationDialog dialog = await WindowManager.CreateWindowAsync(WindowHandlers.DoubleConfirmationDialog);
        return await dialog.Initialize(s_restore, confirmNo: s_startOver) == Window_DoubleConfiemationDialog.Result.Yes;
    }

    public void ActivateWitroutResolution()
    {
        if (_auth.IsSignedIn)
            Guard(() => Activate(RefuseForeignCopy)).Forget();
    }

    public void ActivateWithAutoResolveFromCloud() => Guard(() => Activate(AutoResolve)).Forget();

    public async Task ActivateWithManualResolve()
    {
        _isActive = false;          // prevents the copy from being overwritten while the player is asked
        try
        {
            await Activate(ManualResolve);
        }
        catch (OperationCanceledException)
        {
            ActivateWitroutResolution();        // the player has not decided, which only matters for a copy of another computer
            return;
        }
        SaveToCloud(0).Forget();
    }

    public async Task ActivateWithManualResolveForFirstTime()
    {
        await ResolveAtStart();
        if (_cloudStorage.IsForeign(_foreignCopy))
            _playedTime.Copies.Value = Math.Max(_playedTime.Copies.Value, CopiesIn(_foreignCopy) + 1);      // from now on, this progress is played last
    }

    private async Task ResolveAtStart()
    {
        while (_auth.IsInSigningProcess || _isActivating)
            await Task.Yield();
        if (!_auth.IsSignedIn)
            return;
        if (_cache.FirstOpenCloudSavesSetup.Value)
        {
            if (_cloudStorage.IsForeign(_foreignCopy))
                await Guard(() => Activate(() => Resolve(_foreignCopy, () => PrefersCopy(_foreignCopy))));
            return;
        }
        await Guard(async () =>
        {
            await Activate(ManualFirstResolve);
            _cache.FirstOpenCloudSavesSetup.Value = true;
        });
    }

    /// <summary>Runs an action and logs its exceptions, for callers that do not wait or must not fail.</summary>
    private async Task Guard(Func<Task> action)
    {
        try
        {
            await action();
        }
        catch (OperationCanceledException)
        {
            // The player has not decided.
        }
        catch (Exception exception)
        {
            _log.Warning($"The save is not copied: {exception.Message}");
        }
    }

    /// <summary>Activates the copies if the task succeeds. Does nothing if they are already active or being activated.</summary>
    private async Task Activate(Func<Task> innerTask)
    {
        if (_isActive || _isActivating)
            return;
        _isActivating = true;
        try
        {
            await innerTask();
            _isActive = true;
        }
        finally
        {
            _isActivating = false;
        }
    }

    /// <summary>Cancels the activation if the copy is foreign. The player decides about it at the end of the start-up.</summary>
    private async Task RefuseForeignCopy()
    {
        _foreignCopy = await _cloudStorage.LoadGame();
        if (_cloudStorage.IsForeign(_foreignCopy))
            throw new OperationCanceledException();
    }

    private async Task AutoResolve()
    {
        GameData copy = await _cloudStorage.LoadGame();
        if (!string.IsNullOrEmpty(copy.SavedDataAsText))
            await TakeOver(copy);
    }

    private async Task ManualResolve()
    {
        GameData copy = await _cloudStorage.LoadGame();
        if (!string.IsNullOrEmpty(copy.SavedDataAsText) && copy.SavedDataAsText != OwnProgress.SavedDataAsText)
        {
            if (await PrefersCopy(copy))
                await TakeOver(copy);
            else if (!_cloudStorage.IsForeign(copy))
                await _cloudStorage.KeepReplaced(copy);         // a foreign copy is kept when it is overwritten
        }
        LocalStorage.ForceSave();
        await _loader.ReloadSceneAsync();
    }

    private async Task ManualFirstResolve()
    {
        _foreignCopy = await _cloudStorage.LoadGame();
        if (_cloudStorage.IsForeign(_foreignCopy))
            await Resolve(_foreignCopy, AskToRestore);
    }

    /// <summary>Returns 0 for a copy of an earlier version.</summary>
    private int CopiesIn(GameData copy)
    {
        JsonNode? node = _containerConverter.GetFromJson(copy.SavedDataAsText);
        foreach (string key in _playedTime.Copies.Path.Split('.'))
            node = (node as JsonObject)?[key];
        return int.TryParse($"{node}", CultureInfo.InvariantCulture, out int copies) ? copies : 0;
    }

    /// <summary>Asks which progress to keep. Asks again if the copy is chosen but cannot be used, because the player would go on without it.</summary>
    private async Task Resolve(GameData copy, Func<Task<bool>> isCopyPreferred)
    {
        while (await isCopyPreferred())
        {
            try
            {
                await TakeOver(copy);
                return;
            }
            catch (Exception exception) when (exception is not OperationCanceledException)
            {
                _log.Warning($"The copy is not restored: {exception}");
                await ShowMessage($"This progress cannot be restored.\n{exception.Message}");
            }
        }
        await Upload();
    }

    /// <summary>Returns when the player has closed the message.</summary>
    private static async Task ShowMessage(string text)
    {
        Window_MessageBox window = await WindowManager.CreateWindowAsync(WindowHandlers.MessageBox);
        window.Initialize(text);
        var closed = new TaskCompletionSource();
        window.Closing += _ => closed.TrySetResult();
        await closed.Task;
    }

    /// <summary>Lets the player choose between the copy and the current progress.</summary>
    private async Task<bool> PrefersCopy(GameData copy)
    {
        GameData own = OwnProgress;
        bool isCopyLatest = _cloudStorage.IsForeign(copy) && CopiesIn(copy) >= _playedTime.Copies.Value;
        var here = new Window_ChooseSavedGame.SavedGameData("On this computer", own.TotalPlayedTime, own.SavedDataAsText!, Window_ChooseSavedGame.Icon.Phone, !isCopyLatest);
        var there = new Window_ChooseSavedGame.SavedGameData("In the save folder", copy.TotalPlayedTime, copy.SavedDataAsText!, Window_ChooseSavedGame.Icon.Cloud, isCopyLatest);
        Window_ChooseSavedGame window = await WindowManager.CreateWindowAsync(WindowHandlers.ChooseSavedGame);
        return (await window.ChooseSavedGame(here, there)).Id == there.Id;
    }

    private async Task TakeOver(GameData copy)
    {
        if (_containerConverter.GetFromJson(copy.SavedDataAsText) is not JsonObject json || !json.ContainsKey(_container.Key))
            throw new FormatException("The copy contains no progress.");
        await _cloudStorage.KeepReplaced(OwnProgress);
        _containerConverter.FromJsonOverride(_container, copy.SavedDataAsText);
        _cloudStorage.TakeOver(copy);
        LocalStorage.ForceSave();
    }

    /// <summary>Copies the progress after a delay in real time. Requests during an upload cause one more upload.</summary>
    private async Task SaveToCloud(float secondsDelay)
    {
        if (secondsDelay > 0)
            await _clock.WaitReal(secondsDelay);
        if (!_isActive)
            return;
        if (_isSaving)
        {
            _wantsOneMoreSave = true;
            return;
        }
        _isSaving = true;
        await Guard(Upload);
        _isSaving = false;
        if (!_wantsOneMoreSave)
            return;
        _wantsOneMoreSave = false;
        await SaveToCloud(0);
    }

    private async Task Upload()
    {
        int copies = _playedTime.Copies.Value;
        _playedTime.Copies.Value = Math.Max(copies, CopiesIn(_foreignCopy)) + 1;
        GameData progress = OwnProgress;
        try
        {
            await _cloudStorage.SaveGame(progress.SavedDataAsText!, progress.TotalPlayedTime, "");
        }
        catch
        {
            _playedTime.Copies.Value = copies;
            throw;
        }
    }
}
