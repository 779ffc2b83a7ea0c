/// <summary>All items of the catalogue with their actions.</summary>
public sealed class CatalogueScene : DeveloperScene
{
    public override IEnumerable<View> Views =>
    [
        new View(),
        new View("played", Arrange: Play),
        new View("short", Arrange: () =>
        {
            Play();
            Progress.SetPlayerCoins(999);
            Board.Select(Progress.GetWeapon(3)!);
            Board.Buy();
        }),
    ];

    private static CatalogueBoard Board => Game.Current.Scenes.Active.Roots.Single(root => root.Name == "Catalogue").Get<CatalogueBoard>()!;

    private static ProgressManager Progress => ProgressManager.Instance;

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.NextFrame;
        Check(Board.Entries.Count == Progress.PrefabsProvider.ItemsLists.Sum(list => list.Count), "All items are shown.");
        Check(Board.Entries.All(entry => entry.Text.Length > 0 && !entry.Text.Contains('{')), "Each shows its price, or why it is locked.");
        Check(Board.EntryOf(Progress.GetWeapon(0)!).Text == "FREE", "The first turret is free.");
        Check(Board.EntryOf(ProgressManager.Buildings[1]).Text == "Wave 6", "The gold mine opens at wave 6.");

        Play();
        string exported = Game.Current.Preferences.Folder.Read(CatalogueBoard.ExportFile);
        Progress.SetPlayerCoins(0);
        Progress.SetCurrentWave(1);
        Game.Current.Keyboard.Tap(Key.I);
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Check(exported.Length > 0 && Progress.GetPlayerCoins() > 0 && Progress.GetCurrentWave() == 20, "Exported progress can be imported.");
    }

    protected override void Build(Scene scene)
    {
        scene.Add("Managers", o => o.Add(new ManagersStarter()));
        scene.Add("Catalogue", o =>
        {
            o.Add(new Canvas());
            o.Add(new CatalogueBoard());
        });
    }

    /// <summary>Creates the progress of a player after several hours.</summary>
    private static void Play()
    {
        Progress.SetCurrentWave(20);
        Progress.SaveResources(100_000, 200);
        foreach (ShopItem item in ProgressManager.Weapons.Take(3).Concat<ShopItem>(ProgressManager.Buildings.Take(7)))
        {
            item.TryBuy();
            item.TryUpgrade();
            item.TryEquipReplace();
        }
        Progress.SetPlayerCoins(12_345);
        Board.Select(ProgressManager.Buildings.OfType<ShopArsenal>().Single());
        Board.Boost();
        Board.Export();
    }
}
