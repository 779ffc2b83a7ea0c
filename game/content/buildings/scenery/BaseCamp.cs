/// <summary>A depot and a camp before the base, with people and vehicles on their way between them. They are there only between two battles.</summary>
/// <remarks>The middle of the screen stays free for the target of test shots. Positions are relative to the base.</remarks>
public static class BaseCamp
{
    private static readonly Vector2 s_gate = new(-26, -2.5f), s_depot = new(-60, 2), s_fire = new(-61, -33);

    private static readonly Route s_depotRoad = new([s_gate, new(-32, -1), new(-46, 3.5f), s_depot + new Vector2(5.5f, 0)]);
    private static readonly Route s_campPath = new([new(-14, -17), new(-27, -27), new(-42, -31), s_fire + new Vector2(6, 0)]);
    private static readonly Route s_valley = new([s_depot + new Vector2(-3, -6), new(-70, -16), s_fire + new Vector2(-6, 5)]);

    public static Template Camp => Template.Of("base/camp", o =>
    {
        o.Add(new StaticMeshes
        {
            Things = new Landscape(3)
                .Put(BaseModels.Container, s_depot.X - 2.2f, s_depot.Y - 1, 80)
                .Put(BaseModels.Container, s_depot.X - 7.2f, s_depot.Y + 3.2f, 100).Put(BaseModels.Container, s_depot.X - 3.4f, s_depot.Y + 6.6f, 62)
                .Put(BaseModels.Crate, s_depot.X + 3.6f, s_depot.Y + 5.6f, 30).Put(BaseModels.Crate, s_depot.X + 5.2f, s_depot.Y + 4.6f, 75).Put(BaseModels.Barrels, s_depot.X - 5.4f, s_depot.Y - 4.6f, 0)
                .Put(TownHouses.Tents[0], s_fire.X - 6, s_fire.Y + 2.4f, 110, 1.5f).Put(TownHouses.Tents[1], s_fire.X + 0.6f, s_fire.Y + 6, 185, 1.5f)
                .Put(TownHouses.Tents[2], s_fire.X - 2.6f, s_fire.Y - 5.6f, 30, 1.5f).Put(BaseModels.Container, s_fire.X + 7, s_fire.Y + 6, 62)
                .Put(BaseModels.Crate, s_fire.X + 4.6f, s_fire.Y - 4.6f, 20).Put(BaseModels.Crate, s_fire.X + 6.4f, s_fire.Y - 3.8f, 70)
                .Put(BaseModels.Lamp, -27, 2.4f, 0, 1.15f).Put(BaseModels.Lamp, -43, 6.4f, 0, 1.15f).Put(BaseModels.Lamp, -25, -22.6f, 0, 1.15f).Put(BaseModels.Lamp, -41, -28, 0, 1.15f)
                .Things,
        });
        Fires.Camp.Instantiate(o).Transform.LocalPosition = new Vector3(s_fire.X, 0.3f, s_fire.Y);
        o.Add(new Traffic { Travellers = s_travellers, ShadowBrush = Marks.Contact });
    });

    private static readonly IReadOnlyList<Traveller> s_travellers =
    [
        .. Enumerable.Range(0, 12).Select(i => new Traveller(TownVehicles.Workers[i % 3], i < 4 ? Route.Ellipse(s_fire, new Vector2(2.6f + (0.3f * i))) : i % 2 == 0 ? s_valley : s_campPath)
        {
            Speed = i < 4 ? 0.5f + (0.1f * i) : 2.1f + (0.1f * (i % 4)), Start = i * 9.7f, SideOffset = 0.9f, Move = TownVehicles.Walk,
        }),
        .. Enumerable.Range(0, 2).Select(i => new Traveller(TownVehicles.Haulers[2], s_depotRoad) { Speed = 4.2f, Start = i * 31, SideOffset = 1.8f, Size = 1.1f }),
        new(TownVehicles.Drone, new(new(-95, -22), new(10, -26))) { Speed = 2.9f, Height = 10, Move = TownVehicles.Hover },
    ];
}
