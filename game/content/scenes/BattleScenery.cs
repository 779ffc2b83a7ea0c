using static Scenery;

/// <summary>What stands about on a battlefield. Big things stay out of the enemies' ways: in the corners, and on the quiet ground below the base.</summary>
public static class BattleScenery
{
    public static Template Wilderness => Template.Of("scenery/wilderness", o =>
    {
        o.Add(RocksAndBones);
        o.Add(new BesideTheBase { RightEdge = 60.4f });
    });

    /// <summary>Stores and lamps, and barricades where no enemy would have to walk through them. Its object stands in the middle of the base.</summary>
    public static Template Base => Template.Of("scenery/base", o => o.Add(new StaticMeshes
    {
        Things = new Landscape(1)
            .Ring(BaseModels.Barricade, 20, -42, -29, -16, 20, 33, 68, 81, 116, 129, 142)
            .Put(BaseModels.SolarPanel, 0.2f, 15.6f, 200).Put(BaseModels.SolarPanel, 4.3f, 14.1f, 200).Put(BaseModels.SolarPanel, 8.4f, 12.6f, 200)
            .Put(BaseModels.Container, 14.6f, 4.4f, 62).Put(BaseModels.Container, 15.6f, -2.4f, 100).Put(BaseModels.Barrels, 16.2f, -8.4f, 0).Put(BaseModels.Barrels, 14.6f, 10.8f, 40)
            .Put(BaseModels.Crate, -8.6f, 16.2f, 20, 1.05f).Put(BaseModels.Crate, -6.9f, 17, 70, 1.05f).Put(BaseModels.Crate, 11.6f, 0.4f, 35, 1.05f)
            .Put(BaseModels.Crate, 1.2f, -10.5f, 15, 1.05f)
            .Put(BaseModels.Lamp, -10.6f, 3.2f, 0, 1.15f).Put(BaseModels.Lamp, -11.2f, -4.3f, 0, 1.15f).Put(BaseModels.Lamp, -5.6f, -10.3f, 0, 1.15f)
            .Put(BaseModels.Lamp, 2.1f, -14, 0, 1.15f).Put(BaseModels.Lamp, 14.8f, -11.4f, 0, 1.15f).Put(BaseModels.Lamp, -9.4f, 13.5f, 0, 1.15f)
            .Things,
    }));

    private static StaticMeshes RocksAndBones => new()
    {
        Things = new Landscape(5)
            .Put(Wreck, 43, -19, -118, 1.25f, 0.2f)
            .Put(Ribs, 25, -36, 78, 1, 0.6f).Put(Skull, 40, -33.5f, 100, 1.1f, 0.3f)
            .Put(Spires[0], 57, -34, 20, 1.35f).Put(Spires[1], 51.5f, -38, 200).Put(Spires[1], -58, 38, 90, 1.2f)
            .Put(Spires[0], -59.5f, -38, 0, 1.1f).Put(Spires[0], 8, 40, 140, 0.9f)
            .Cluster(Rocks, Plants, 55, -28, 1.5f).Cluster(Rocks, Plants, 12, 36, 1.3f).Cluster(Rocks, Plants, 58, -4, 1.2f)
            .Cluster(Rocks, Plants, 31, -27, 1).Cluster(Rocks, Plants, -57, 31, 1.3f).Cluster(Rocks, Plants, -28, -38, 1.1f)
            .Cluster(Rocks, Plants, 33, -9, 0.8f).Cluster(Rocks, Plants, 20, 39, 1).Cluster(Rocks, Plants, 56, 33, 1.2f)
            .Put(Crystals, 55, -22, 10, 1.1f).Put(Crystals, 57.5f, -19.5f, 80, 0.7f).Put(Crystals, -55, 34, 40)
            .Put(Crystals, 16, 33, 20, 0.9f).Put(Crystals, -24, -36, 60, 0.8f)
            .Scatter([.. Rocks, .. Plants, .. Plants], 70, new(62, 42), Rect.FromCorners(new(-62, -26), new(20, 26)), new(38, 17), 20)
            .Cluster(Rocks, Plants, -92, 33, 1.4f).Cluster(Rocks, Plants, -74, -36, 1.2f).Put(Spires[0], -96, -35, 70, 1.2f)         // for wide screens
            .Things,
    };
}
