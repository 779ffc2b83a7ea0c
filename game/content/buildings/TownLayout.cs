/// <summary>The town: nine slots for buildings.</summary>
public static class TownLayout
{
    public const int Slots = Columns * Rows;

    private const int Columns = 3, Rows = 3;
    private const float ColumnDistance = 30, RowDistance = 22;

    /// <summary>Template of the slots. Its origin is the centre of the town's view. The slots are in the order of the save, starting at the upper left.</summary>
    public static Template Town => Template.Of("town/slots", o =>
    {
        o.Add(TownGround.Create());
        o.Add(new StaticMeshes { Things = TownScenery.Models });
        o.Add(new Traffic { Travellers = TownTraffic.Travellers, ShadowBrush = Marks.Contact });
        for (int i = 0; i < Slots; i++)
            o.AddChild($"Building slot {i}", slot => BuildSlot(slot, RockTurned(i * 130 % 360))).Transform.LocalPosition = SlotPosition(i);
        o.Children[Slots / 2].Add(new TutorialTarget("Tutorial-BuildingSlot-Center"));
    });

    /// <summary>Content of an empty slot.</summary>
    public static Template Rock => RockTurned(0);

    /// <summary>Position of a slot relative to the centre of the town.</summary>
    public static Vector3 SlotPosition(int index) =>
        new(((index % Columns) - 1) * ColumnDistance, 0, (1 - (index / Columns)) * RowDistance);

    private static Template RockTurned(int degrees) => Template.Of($"town/rock-{degrees}", o =>
    {
        TownBuildings.AddModel(o, RockModel.Rock, degrees);
        o.Add(new BuildingView());
        ShopBadges.AddToPlot(o);
    });

    private static void BuildSlot(SceneObject o, Template rock)
    {
        o.Add(new BoxCollider { Size = new Vector3(16, 8, 16), Center = new Vector3(0, 4, 0), IsTrigger = true });
        o.Add(new BuildingSlot { buildingHolder = o.AddChild("Building"), rock = rock });
    }
}
