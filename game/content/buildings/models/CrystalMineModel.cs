using static ArmourKit;
using static TownKit;

/// <summary>Crystal Mine: crystals in a cliff, and a drilling arm.</summary>
public static class CrystalMineModel
{
    private static readonly Paint s_rock = Paint.Hex(0x75698C, 0.06f), s_rockLight = Paint.Hex(0xA498AA, 0.06f), s_rockDark = Paint.Hex(0x463E60, 0.05f);

    /// <summary>Position, radius, height, and offset of the tip.</summary>
    private static readonly (float X, float Z, float Radius, float Height, float LeanX, float LeanZ)[] s_crystals =
    [
        (1.5f, -1.6f, 1.20f, 7.0f, -0.04f, 0.02f), (0.2f, -0.4f, 0.78f, 4.3f, -0.34f, 0.30f), (2.9f, -0.3f, 0.74f, 4.4f, 0.16f, 0.44f),
        (-0.1f, -2.6f, 0.70f, 4.2f, -0.42f, -0.06f), (1.6f, 0.5f, 0.58f, 2.8f, -0.10f, 0.62f), (3.4f, -2.4f, 0.86f, 5.6f, 0.26f, -0.02f),
        (-1.0f, -1.3f, 0.46f, 2.2f, -0.66f, 0.16f), (2.2f, -3.4f, 0.72f, 5.4f, 0.06f, -0.20f), (3.9f, 1.2f, 0.44f, 2.0f, 0.3f, 0.5f),
    ];

    public static BuildingModel Build(int tier)
    {
        float grown = 0.74f + 0.13f * tier;
        var model = new BuildingModel(9, b =>
        {
            b.BuildTerrace(tier);
            b.Cliff(1 + 0.1f * tier);
            foreach (var crystal in s_crystals.Take(tier switch { 0 => 4, 2 => 8, _ => 9 }))
                b.Crystal(new(crystal.X, Floor + 0.3f, crystal.Z), crystal.Radius * (0.9f + 0.06f * tier), crystal.Height * grown, crystal.LeanX, crystal.LeanZ);
            b.Entrance(tier == 3 ? Gold : Signal);
            if (tier == 0)
                return;
            b.Fill = White;
            b.Box(new(-4.6f, Floor + 0.8f, -1.2f), new(1.6f, 1.6f, 2.2f), 0.16f, new(0.9f, 0.9f));
            b.Fill = Blue;
            b.Box(-4.6f, Floor + 1.65f, -1.2f, 1.4f, 0.18f, 1.9f, 0.05f);
            b.Cart(-3.1f, Floor + 0.1f, 5.4f, Crystals);
            if (tier < 3)
                return;
            b.Crystal(new(-5.3f, Floor, 2), 0.45f, 1.8f);
            b.Crystal(new(-5, Floor, 2.7f), 0.32f, 1.2f, 0.2f, 0.2f);
        });
        model.Add(Hard(Signal, b => b.DrillArm()), new(1, Floor + 0.5f, 4.9f), PartMotions.Sway(0.16f, 3, 9), yaw: 165);
        model.AddLight(new(1.4f, Floor + 3.2f * grown + 0.8f, -1.4f), 4 + 0.6f * tier, 0x48F0DC, 0.36f);
        if (tier == 3) // splinters float around the great crystal, held by a ring
            model.Add(Hard(Gold, b =>
            {
                b.Hoop(18, new(0, -0.13f, 0), 2.35f, 2.08f, 0.26f, GoldDark);
                b.Around(5, () => b.Crystal(new(0, -0.7f, 2.2f), 0.34f, 1.7f));
            }), new(1.2f, Floor + 6, -1.5f), PartMotions.Spin(0.05f));
        return model;
    }

    /// <summary>Cliff at the far side, open towards the player, with the crystals in front.</summary>
    private static void Cliff(this MeshBuilder b, float size)
    {
        b.Boulder(5, 3.6f, -3.4f, 2.5f, 3.4f * size);
        b.Boulder(11, 0.2f, -4.9f, 1.9f, 2.6f * size);
        b.Boulder(17, 4.9f, -0.2f, 1.8f, 2.4f * size);
        b.Boulder(23, -2.8f, -4.6f, 1.4f, 1.5f);
        b.Boulder(29, 4.6f, 2.9f, 1.3f, 1.3f);
        b.Boulder(31, 1.5f, -1.5f, 2.6f, 1.1f);
        b.Boulder(37, -3.2f, -2.2f, 1.9f, 2.9f);
    }

    private static void Boulder(this MeshBuilder b, uint seed, float x, float z, float radius, float height)
    {
        b.Seed(seed);
        b.Crease(16);
        b.Loft([new(x, Floor - 0.2f, z, radius * 1.08f, radius * 1.02f, s_rockDark), new(x * 0.99f, Floor + height * 0.36f, z, radius, radius * 0.95f, s_rock),
            new(x * 0.96f, Floor + height * 0.74f, z * 0.98f, radius * 0.74f, radius * 0.72f, s_rock),
            new(x * 0.94f, Floor + height, z * 0.96f, radius * 0.34f, radius * 0.34f, s_rockLight)], 7, Vector3.UnitX, Vector3.UnitZ, seed * 0.37f, 0.15f);
        b.Crease(42);
    }

    private static void Crystal(this MeshBuilder b, Vector3 root, float radius, float height, float leanX = 0, float leanZ = 0)
    {
        b.Crease(8);
        Vector3 axis = new Vector3(leanX, 1, leanZ) * height;
        Paint low = Paint.Hex(0x0C5A78, 0.9f, 0.04f), middle = Paint.Hex(0x17A5A8, 0.95f, 0.1f), high = Paint.Hex(0x54E6D6, 1, 0.22f);
        b.Loft([new(root, radius * 0.8f, radius * 0.8f, low), new(root + axis * 0.3f, radius, radius, middle),
            new(root + axis * 0.74f, radius * 0.9f, radius * 0.9f, high),
            new(root + axis, radius * 0.06f, radius * 0.06f, Paint.Hex(0xCFFFF6, 1, 0.5f))], 6, Vector3.UnitX, Vector3.UnitZ, root.X * 1.7f + root.Z);
        b.Crease(42);
    }

    private static void Entrance(this MeshBuilder b, Paint frame)
    {
        b.Rails(-3.1f, Floor, 0.4f, 5.6f);
        b.Cart(-3.1f, Floor + 0.1f, 3.6f, Crystals);
        b.Fill = frame;
        b.Box(-3.1f, Floor + 2.15f, -0.1f, 2.7f, 0.45f, 0.6f, 0.08f);
        b.Box(-4.25f, Floor + 1, -0.1f, 0.42f, 2, 0.6f, 0.08f);
        b.Box(-1.95f, Floor + 1, -0.1f, 0.42f, 2, 0.6f, 0.08f);
        b.Fill = Dark;
        b.Box(-3.1f, Floor + 0.95f, -0.2f, 1.9f, 1.9f, 0.5f, 0.02f);
        b.Fill = Window;
        b.Box(-3.1f, Floor + 1.72f, 0.12f, 0.7f, 0.2f, 0.12f, 0.03f);
    }

    private static void DrillArm(this MeshBuilder b)
    {
        b.Fill = Gunmetal;
        b.Lathe(10, default, new(1.25f, -0.5f), new(1.2f, 0.1f), new(0, 0.1f));
        b.Fill = Signal;
        b.Box(new(0, 0.8f, -0.2f), new(1.5f, 1.4f, 1.9f), 0.18f, new(0.85f, 0.8f));
        b.Fill = Dark;
        b.Box(0.3f, 1.15f, 0.55f, 0.8f, 0.6f, 0.5f, 0.06f);
        b.Fill = White;
        b.Limb(new(0, 1.2f, 0.1f), new(0, 3.3f, 1), 0.4f, 0.34f);
        b.Fill = Signal;
        b.Limb(new(0, 3.3f, 1), new(0, 2.7f, 2.7f), 0.36f, 0.3f);
        b.Fill = Steel;
        b.Rod(new(0, 2.7f, 2.6f), new(0, 2.25f, 3.5f), 0.56f, 0.5f, 10);
        b.Fill = Panel;
        b.Spike(new(0, 2.28f, 3.45f), new(0, 1.7f, 4.6f), 0.52f, Steel, 8);
    }
}
