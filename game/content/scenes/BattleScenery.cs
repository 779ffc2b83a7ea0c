using static Scenery;

/// <summary>Scenery of the battlefields. Large objects stand only where no enemies walk: in the corners, and below the base.</summary>
public static class BattleScenery
{
    private static readonly Rect s_roads = Rect.FromCorners(new(-62, -26), new(20, 26));
    private static readonly Vector2 s_half = new(62, 42), s_base = new(38, 17);

    /// <summary>Violet ground with the ribs of a huge creature.</summary>
    public static Template Wilderness => Beside("scenery/wilderness", () => new Landscape(5)
        .Put(Ribs, 24, -42.5f, 16, 0.95f, 0.6f).Put(Skull, 30.3f, -24, 194, 1.35f, 0.3f)
        .Put(Spires[0], 57, -34, 20, 1.35f).Put(Spires[1], 51.5f, -38, 200).Put(Spires[0], 26, 41, 140, 0.8f)
        .Cluster(Rocks, Plants, 55, -28, 1.5f).Cluster(Rocks, Plants, 58, -4, 1.2f).Cluster(Rocks, Plants, 33, -9, 0.8f)
        .Cluster(Rocks, Plants, 42, -18, 1.1f).Cluster(Rocks, Plants, 56, 33, 1.2f)
        .Put(Crystals, 55, -22, 10, 1.1f).Put(Crystals, 57.5f, -19.5f, 80, 0.7f).Put(Crystals, 30, 40, 20, 0.9f)
        .Scatter([.. Rocks, .. Plants, .. Plants], 70, s_half, s_roads, s_base, 20));

    /// <summary>Red rock with a crashed drop ship and needles of basalt.</summary>
    public static Template Badlands => Beside("scenery/badlands", () => new Landscape(23)
        .Put(Wreck, 27.5f, -31, 205, 1.25f, 0.2f)
        .Put(BasaltSpires[0], 58, -20, 70, 1.5f).Put(BasaltSpires[1], 56, -37, 160, 1.7f).Put(BasaltSpires[0], 60, -29, 250, 1.2f).Put(BasaltSpires[1], 28, 41, 30, 0.9f)
        .Cluster(BasaltRocks, Thorns, 32, -15, 1).Cluster(BasaltRocks, Thorns, 41, -24, 1.4f).Cluster(BasaltRocks, Thorns, 57, -9, 1.3f).Cluster(BasaltRocks, Thorns, 57, 34, 1.5f)
        .Scatter([.. BasaltRocks, .. BasaltRocks, .. Thorns], 80, s_half, s_roads, s_base, 20));

    /// <summary>Snow with large spikes of ice.</summary>
    public static Template IceField => Beside("scenery/ice-field", () => new Landscape(41)
        .Put(Landmarks.Station, 29, -33, 12, 1.25f, 0.2f).Put(IceShards[0], 23.5f, -40, 20, 2.4f, 0.4f).Put(IceShards[1], 34, -37, 250, 2.6f, 0.4f).Put(IceShards[0], 35, -26, 300, 1.7f)
        .Put(IceShards[0], 28, 40, 60, 1.6f).Put(IceShards[1], 58, -12, 200, 1.3f)
        .Cluster(SnowyRocks, IceShards, 42, -22, 1.2f).Cluster(SnowyRocks, IceShards, 58, -26, 1.4f).Cluster(SnowyRocks, IceShards, 56, 34, 1.4f)
        .Scatter([.. SnowyRocks, .. SnowyRocks, .. SnowyRocks, .. IceShards], 60, s_half, s_roads, s_base, 20));

    /// <summary>Pale boulders and leaning spires of the Moon, without any life.</summary>
    public static Template Highlands => Beside("scenery/highlands", () => new Landscape(8)
        .Put(MoonSpires[0], 57, -33, 20, 1.5f).Put(MoonSpires[1], 51, -38, 200, 1.2f).Put(Landmarks.Lander, 28, -28, 20, 1.4f, 0.1f).Put(MoonSpires[0], 27, 41, 140, 0.9f)
        .Cluster(MoonRocks, MoonRocks, 55, -27, 1.6f).Cluster(MoonRocks, MoonRocks, 36, -30, 1.5f).Cluster(MoonRocks, MoonRocks, 58, -5, 1.2f)
        .Cluster(MoonRocks, MoonRocks, 42, -20, 1).Cluster(MoonRocks, MoonRocks, 56, 34, 1.4f)
        .Scatter(MoonRocks, 75, s_half, s_roads, s_base, 20));

    /// <summary>Crates, lamps and barricades around the base, away from the enemies' paths. On the Moon a gold mine replaces the containers. Its origin is the centre of the base.</summary>
    public static Template Base => Template.Of("scenery/base", o => o.Add(new StaticMeshes
    {
        Things = (Grounds.IsOnMoon
                ? new Landscape(1).Put(OutpostModel.Mine, 15.4f, 3.6f, 136)
                : new Landscape(1).Put(BaseModels.Container, 14.6f, 4.4f, 62).Put(BaseModels.Container, 15.6f, -2.4f, 100))
            .Ring(BaseModels.Barricade, 20, -42, -29, -16, 116, 129, 142).Ring(BaseModels.Barricade, 18.6f, 68, 81)
            .Put(BaseModels.SolarPanel, -3.1f, 16.5f, 188).Put(BaseModels.SolarPanel, 1.4f, 16.1f, 188).Put(BaseModels.SolarPanel, 5.9f, 15.7f, 188)       // at home the money counters hide them
            .Put(BaseModels.Barrels, 16.2f, -8.4f, 0).Put(BaseModels.Barrels, 14.6f, 10.8f, 40)
            .Put(BaseModels.Crate, -8.6f, 16.2f, 20, 1.05f).Put(BaseModels.Crate, -6.9f, 17, 70, 1.05f).Put(BaseModels.Crate, 11.6f, 0.4f, 35, 1.05f)
            .Put(BaseModels.Crate, 1.2f, -10.5f, 15, 1.05f)
            .Put(BaseModels.Lamp, -10.6f, 3.2f, 0, 1.15f).Put(BaseModels.Lamp, -11.2f, -4.3f, 0, 1.15f).Put(BaseModels.Lamp, -5.6f, -10.3f, 0, 1.15f)
            .Put(BaseModels.Lamp, 2.1f, -14, 0, 1.15f).Put(BaseModels.Lamp, 14.8f, -11.4f, 0, 1.15f).Put(BaseModels.Lamp, -9.4f, 13.5f, 0, 1.15f)
            .Things,
    }));

    private static Template Beside(string id, Func<Landscape> landscape) => Template.Of(id, o =>
    {
        o.Add(new StaticMeshes { Things = landscape().Things });
        o.Add(new RightEdgeAnchor { RightEdge = 60.4f });
    });
}
