namespace Tests;

internal static class Progress
{
    /// <summary>The game with its whole catalogue, once the managers have started.</summary>
    public static HeadlessGame Start(IFolder? folder = null, SettableDates? dates = null)
    {
        var game = new HeadlessGame(BootstrapInstaller.Install, folder, dates);
        ManagersStarter.Progress.Instantiate();
        return game;
    }

    public static StorageContainer Root => ProgressManager.Instance.StorageContainer;

    public static T Item<T>(int id) where T : ShopItem => ProgressManager.Instance.PrefabsProvider.GetDataOrDefault<T>(id)!;

    public static T Building<T>() where T : ShopBuilding => ProgressManager.Buildings.OfType<T>().Single();
}
