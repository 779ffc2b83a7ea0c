/// <summary>Binds the save and the services that read and write it.</summary>
public static class SaveInstaller
{
    /// <summary>Binds the save for a game with this catalogue, and the services that items need.</summary>
    public static void BindStorage(Container container, PrefabsProvider catalogue)
    {
        container.Bind(catalogue);
        container.Get<SignalBus>().Declare<Signal_NoMoney>();
        container.Bind<CurrencyExtensionsInitializer, CurrencyExtensionsInitializer>().Eager();
        BindStorage(container, catalogue.CreateStorage());
    }

    /// <summary>Binds a save tree and loads it. Afterwards, before any scene object is created, all values are those of the saved game.</summary>
    /// <param name="container">Container of the application.</param>
    /// <param name="root">Tree with the values for a new player.</param>
    public static void BindStorage(Container container, StorageContainer root)
    {
        LocalStorage.Init();
        GiveFirstGun(root.Inventory);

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

    /// <summary>Gives the player the first gun, before the save is loaded and may replace it.</summary>
    public static void GiveFirstGun(Inventory inventory)
    {
        if (inventory.MainGuns.Items.FirstOrDefault() is not { } gun)
            return;
        gun.IsBought.Value = true;
        gun.Level.Value = Math.Max(gun.Level.Value, 1);
        _ = inventory.MainBase.MainGun;         // reading the slot equips the gun
    }
}
