using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>Starts a new game. The old progress is kept in a file next to the save.</summary>
internal sealed class ClearStorage(StorageContainer storage) : DebugCombandBase(nameof(ClearStorage))
{
    private const string CopyName = "cleared.json";

    public override void Execute()
    {
        LocalStorage.ForceSave();
        if (LocalStorage.UnsavedSince is not null)
            throw new IOException("The progress could not be saved, so it was not cleared.");
        IFolder folder = Game.Current.Preferences.Folder;
        folder.Write(CopyName, folder.Read(Preferences.CurrentName));

        foreach (IObservableProperty property in storage.Query<IObservableProperty>())
            property.RestoreToDefaultValue();
        SaveInstaller.GiveFirstGun(storage.Inventory);
    }
}

internal sealed class FetchRemoteConfig(Settings settings) : DebugCombandBase("Fetch Remote Config")
{
    public override void Execute()
    {
        settings.chosenMap.Value = InitManager.IndexOfMap(RemoteConfigManager.GetInt("chosenMap", 1), SettingsManager.Instance.GetMapsCount());
        settings.controlsType.Value = RemoteConfigManager.GetEnum("controlsType", Settings.ControlsType.Tap);
    }
}
