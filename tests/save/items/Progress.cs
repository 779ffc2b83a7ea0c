namespace Tests;

internal static class Progress
{
    /// <summary>Starts a game with the whole catalogue, and waits until its managers are initialised.</summary>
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
