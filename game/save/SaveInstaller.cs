/// <summary>Binds the save, and everything that keeps it.</summary>
public static class SaveInstaller
{
    /// <summary>The save of a game with this catalogue, and all that the items need.</summary>
    public static void BindStorage(Container container, PrefabsProvider catalogue)
    {
        container.Bind(catalogue);
        container.Get<SignalBus>().Declare<Signal_NoMoney>();
        container.Bind<CurrencyExtensionsInitializer, CurrencyExtensionsInitializer>().Eager();
        BindStorage(container, catalogue.CreateStorage());
    }

    /// <summary>After this, and before any object of a scene wakes, every value of the tree is what it was when the player left.</summary>
    /// <param name="container">That of the application.</param>
    /// <param name="root">The tree as it is for a new player.</param>
    public static void BindStorage(Container container, StorageContainer root)
    {
        LocalStorage.Init();
        OwnFirstGun(root.Inventory);

        container.Bind(root);
        container.Bind<IContainer>(root);
        container.Bind(root.Wallet);
        container.Bind(root.Inventory);
        container.Bind(root.Settings);
        container.Bind(root.PlayerCache);
        container.Bind(root.GameProgress);

        container.Bind<ISerializer, ValueTextSerializer>();
        container.Bind<Container_JsonConverter, Container_JsonConverter>();
        container.Bind<IDictionaryStorage, LegacyDictionaryStorageAdapter>();
        container.Bind<IStorage, DictionaryStorage>(true);
        container.Bind<StorageLoader, StorageLoader>().Eager();
        container.BindLasting<SaveGuard>().Eager();
        container.BindLasting<SavePanel>().Eager();
    }

    /// <summary>Nobody starts without a gun. What is loaded afterwards takes the place of this.</summary>
    public static void OwnFirstGun(Inventory inventory)
    {
        if (inventory.MainGuns.Items.FirstOrDefault() is not { } gun)
            return;
        gun.IsBought.Value = true;
        gun.Level.Value = Math.Max(gun.Level.Value, 1);
        _ = inventory.MainBase.MainGun;         // reading the slot fills it
    }
}
