/// <summary>All buildings of the town with their three models.</summary>
public sealed class BuildingLooksScene : DeveloperScene
{
    private const float ColumnWidth = 17, RowHeight = 25;

    private readonly List<SceneObject> _buildings = [];

    public override IEnumerable<View> Views => [new("", 3), new("boosted", 3, Boost), new("pictures", 3, ShowPictures)];

    protected override void Build(Scene scene)
    {
        var sheet = new ModelSheet(scene, 44);
        Game.Current.Tweens.Call(ManagersStarter.All.Instantiate(), 0, () => AddBuildings(scene, sheet));
    }

    private void AddBuildings(Scene scene, ModelSheet sheet)
    {
        foreach (ShopBuilding building in BuildingItems.Rows())
        {
            float x = (building.Id - 4) * ColumnWidth;
            sheet.Name(building.ItemName, x, 40);
            for (int look = 0; look < building.ShopData.PrefabsReferences.Count; look++)
            {
                Vector3 position = ModelSheet.At(x, ((1 - look) * RowHeight) - 4);
                scene.Add(building.ItemName, o =>
                {
                    o.Transform.Position = position;
                    o.Transform.Rotation = Rotations.FromAngles(0, -45, 0);
                    _buildings.Add(building.ShopData.PrefabsReferences[look].Instantiate(o));
                });
            }
        }
    }

    private void Boost()
    {
        foreach (SceneObject building in _buildings)
            building.GetInChildren<BoostMotion>(withInactive: true)!.Object.SetActive(true);
    }

    private static void ShowPictures()
    {
        const int Size = 190;
        SceneObject board = Game.Current.Scenes.Active.Add("Pictures", o => o.Add(new Canvas { SortingOrder = 1 }));
        board.Panel(Theme.Plate).Fill();
        foreach (ShopBuilding building in BuildingItems.Rows())
        {
            for (int look = 0; look < building.ShopData.Icons.Count; look++)
                board.Picture(building.ShopData.Icons[look]).At(Side.Middle, (building.Id - 4) * (Size + 10), (1 - look) * (Size + 60), Size, Size);
        }
    }
}
