namespace Tests;

internal static class SaveTree
{
    public static StorageContainer New() => new("S", "Duskmere-Storage",
        new Inventory("I", "Inventory", ["0", "1"], ["3", "5"], ["0"], ["0", "6"], ["0"], ["0"], ["0"]),
        [new PlanetsGuids("1", ["101", "102"])], ["ShopWeapon1"], ["ShopWeapon0"]);

    /// <summary>Starts a game that loads its save from a folder into a new tree.</summary>
    public static HeadlessGame Start(IFolder folder, out StorageContainer root)
    {
        StorageContainer? made = null;
        var game = new HeadlessGame(container =>
        {
            made = New();
            SaveInstaller.BindStorage(container, made);
        }, folder);
        root = made!;
        return game;
    }
}
