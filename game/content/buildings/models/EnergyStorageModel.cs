using static ArmourKit;
using static TownKit;

/// <summary>Energy Storage: a ring of upright cells with cyan cores.</summary>
public static class EnergyStorageModel
{
    public static BuildingModel Build(int tier)
    {
        int cells = tier == 0 ? 3 : 6;
        float height = tier switch { 0 => 2.9f, 2 => 4.3f, _ => 5 }, away = tier == 0 ? 2.9f : 4.35f, radius = tier == 0 ? 1.6f : 1.45f;
        float hub = tier switch { 0 => 1.5f, 2 => 4.2f, _ => 6.2f }, turned = tier == 0 ? 0 : 30;
        var model = new BuildingModel(8, b =>
        {
            b.BuildTerrace(tier);
            b.Fill = Gunmetal;
            b.Lathe(12, new(0, Floor, 0), new(away + 1.75f, 0), new(away + 1.65f, 0.26f), new(0, 0.2f));
            b.Fill = Steel;
            b.Crease(5);
            b.Paving(new(0, Floor + 0.29f, 0), away + 1.62f, 12, 7, 2, 0.05f);
            b.Crease(42);
            b.Around(cells, () => b.Cell(new(0, Floor + 0.3f, away), radius, height, Trim(tier)), turned);
            b.Fill = White;
            b.Lathe(8, new(0, Floor, 0), new(1.5f, 0.3f), new(1.3f, hub * 0.6f), new(0.8f, hub), new(0, hub));
            b.Fill = Blue;
            b.Lathe(8, new(0, Floor, 0), new(1.5f, hub * 0.35f), new(1.44f, hub * 0.5f), new(0, hub * 0.5f));
            if (tier == 0)
                return;
            b.Crease(75);
            b.Fill = Cyan;
            b.Ball(new(0, Floor + hub + 0.55f, 0), new Vector3(0.55f + 0.16f * tier), 10, 7);
            b.Crease(42);
            // a bar joins all cells
            b.Fill = tier == 3 ? Gold : Steel;
            b.Around(6, () => b.Box(0, Floor + height + 1.2f, away * 0.866f, away * 0.56f, 0.2f, 0.3f, 0.05f));
        });
        model.AddGlass(Hard(Paint.Hex(0x7CCBEA, 0.6f), 80, b => b.Around(cells, () => b.Lathe(12, new(0, Floor + 0.3f, away), new(radius * 0.94f, 0.5f),
            new(radius * 0.94f, height + 0.5f)), turned)), 0.22f);
        model.AddLight(new(0, Floor + hub + 0.6f, 0), 2.2f + 0.8f * tier, 0x6AE4FF, 0.45f);
        model.AddBoostLight(new(0, Floor + height * 0.6f, 0), 8.5f, 0x50D8FF, 0.55f);
        if (tier == 3)
            model.Add(Hard(Gold, b =>
            {
                b.Hoop(16, new(0, -0.14f, 0), 1.9f, 1.6f, 0.28f, GoldDark);
                b.Fill = Cyan;
                b.Around(4, () => b.Box(0, 0, 1.9f, 0.5f, 0.34f, 0.3f, 0.05f));
            }), new(0, Floor + hub + 0.6f, 0), PartMotions.Spin(0.12f));
        return model;
    }

    private static void Cell(this MeshBuilder b, Vector3 at, float radius, float height, Paint cap)
    {
        b.Fill = Steel;
        b.Lathe(10, at, new(radius * 1.12f, 0), new(radius * 1.12f, 0.42f), new(radius * 0.9f, 0.6f), new(0, 0.6f));
        b.Fill = Paint.Hex(0x2FA6E8, 0.3f, 0.35f);
        b.Lathe(8, at, new(radius * 0.60f, 0.5f), new(radius * 0.60f, height + 0.5f), new(0, height + 0.5f));
        b.Fill = Cyan;
        for (int i = 0; i < 3; i++)
            b.Lathe(8, at + new Vector3(0, i * height / 3, 0), new(radius * 0.62f, 0.85f), new(radius * 0.78f, 1), new(radius * 0.78f, 1.15f),
                new(radius * 0.62f, 1.3f));
        b.Fill = Panel;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            foreach (int end in (ReadOnlySpan<int>)[-1, 1])
                b.Box(at.X + side * radius * 0.70f, at.Y + 0.5f + height / 2, at.Z + end * radius * 0.70f, 0.24f, height, 0.24f, 0.05f);
        // From above, mostly the cap is visible: the pole of a battery.
        b.Fill = cap;
        b.Lathe(10, at, new(radius * 1.05f, height + 0.42f), new(radius * 1.12f, height + 0.56f), new(radius * 1.12f, height + 0.86f), new(0, height + 0.86f));
        b.Fill = White;
        b.Lathe(10, at, new(radius * 1.02f, height + 0.84f), new(radius * 0.86f, height + 1.15f), new(0, height + 1.15f));
        b.Fill = Cyan;
        b.Lathe(8, at, new(radius * 0.42f, height + 1.1f), new(radius * 0.38f, height + 1.42f), new(0, height + 1.42f));
        b.Fill = Copper;
        b.Pipe(0.15f, 6, at + new Vector3(0, height + 0.72f, -radius), at + new Vector3(0, height + 0.72f, -radius - 0.45f), new(0, Floor + 1.3f, 1));
    }
}
