using static ArmourKit;
using static TownKit;

/// <summary>Gold Mine: a winding wheel over a shaft, a belt with ore, and a heap that grows with the detail level.</summary>
public static class GoldMineModel
{
    private const int Lumps = 5;

    private static readonly Vector3 s_beltStart = new(4.7f, Floor + 2.5f, -0.6f), s_belt = new(-2.1f, -1.75f, 5.6f);

    public static BuildingModel Build(int tier)
    {
        float height = 4.2f + 0.65f * tier, wheel = 1.55f + 0.26f * tier, heap = 1.25f + 0.26f * tier;
        Paint rim = tier == 3 ? Gold : Red, beam = tier == 0 ? Timber : Trim(tier);
        var model = new BuildingModel(8, b =>
        {
            b.BuildTerrace(tier);
            b.House(tier == 0);
            b.At(Tilt(0, -45, 0, -0.9f, Floor, 0.9f), () => b.HeadFrame(height, wheel, beam, tier == 0 ? Timber : White));
            b.Fill = StoneDark;
            b.Box(-4.1f, Floor + 0.35f, -1.6f - heap, heap * 2.2f, 0.7f, 0.3f, 0.06f);
            b.Box(-4.1f + heap * 1.15f, Floor + 0.35f, -1.6f, 0.3f, 0.7f, heap * 2.1f, 0.06f);
            b.Heap(-4.1f, Floor + 0.05f, -1.6f, heap, heap * 0.95f, Gold, 7);
            b.Rails(-3.9f, Floor, 1, 5);
            b.Cart(-3.9f, Floor + 0.1f, 2.9f, Gold);
            b.Belt(tier == 0 ? Timber : Blue);
            if (tier == 0)
                return;
            b.Cart(-3.9f, Floor + 0.1f, 4.5f, Gold);
            b.Chimney(3.2f, Floor + 2.6f, -3, 2.2f, 0.5f);
            if (tier < 3)
                return;
            b.Fill = Gold;
            b.Box(1.2f, Floor + 3.42f, -1.8f, 0.5f, 0.24f, 5, 0.06f);
        });
        // The spokes make the rotation visible.
        model.Add(Hard(rim, b => b.At(Matrix4x4.CreateRotationX(MathF.PI / 2) * Tilt(0, -45, 0, 0, 0, 0), () =>
        {
            b.Hoop(18, new(0, -0.2f, 0), wheel, wheel * 0.8f, 0.4f, rim.Lighter(0.7f));
            b.Hoop(18, new(0, -0.2f, 0), wheel, wheel * 0.8f, 0.02f);
            b.Fill = White;
            b.Around(3, () => b.Box(0, 0, 0, wheel * 1.7f, 0.2f, 0.24f, 0.04f), 60);
            b.Fill = Gunmetal;
            b.Lathe(8, default, new(0.36f, -0.7f), new(0.36f, 0.7f), new(0, 0.7f));
        })), new(-0.9f, Floor + height + 0.3f, 0.9f), PartMotions.Turn(BuildingModel.ToViewer, 0.1f));
        Shape lump = Hard(Gold, 16, b => b.Ball(default, new(0.36f, 0.28f, 0.36f), 6, 4, GoldDark, 0.16f));
        for (int i = 0; i < Lumps; i++)
            model.Add(lump, s_beltStart + new Vector3(0, 0.34f, 0), PartMotions.Travel(s_belt, 0.12f, i / (float)Lumps));
        if (tier > 0)
            model.AddSteam(new(3.2f, Floor + 5, -3));
        model.AddLight(new(-4.1f, Floor + 1, -1.6f), heap * 1.5f, 0xFFC040, 0.28f);
        return model;
    }

    private static void House(this MeshBuilder b, bool isTimber)
    {
        b.Fill = isTimber ? Cream : White;
        b.Box(new(1.2f, Floor + 1.05f, -1.8f), new(5, 2.1f, 4.4f), 0.22f, new(0.94f, 0.94f));
        b.Fill = isTimber ? Timber : Blue;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            b.At(Tilt(0, 0, side * 26, 1.2f - side * 1.28f, Floor + 2.72f, -1.8f), () => b.Box(0, 0, 0, 3.1f, 0.28f, 4.9f, 0.06f));
        b.Windows(2.4f, Floor + 1.15f, 0.42f, 1.7f, 2, 0.55f);
        b.Door(0.1f, Floor, 0.42f, 1.3f, 1.45f, isTimber ? TimberDark : Blue);
    }

    /// <summary>Four legs over the shaft that carry the wheel.</summary>
    private static void HeadFrame(this MeshBuilder b, float height, float wheel, Paint beam, Paint leg)
    {
        b.Mirrored(() =>
        {
            b.Fill = leg;
            b.Rod(new(2.3f, 0, 1), new(0.55f, height, 0.55f), 0.25f, 0.21f, 5);
            b.Rod(new(2.3f, 0, -1), new(0.55f, height, -0.55f), 0.25f, 0.21f, 5);
            b.Fill = beam;
            b.Rod(new(1.5f, height * 0.45f, 0.82f), new(1.5f, height * 0.45f, -0.82f), 0.16f, 0.16f, 4);
        });
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            b.Rod(new(-1.52f, height * 0.45f, side * 0.8f), new(1.52f, height * 0.45f, side * 0.8f), 0.16f, 0.16f, 4);
            b.Box(0, height + 0.02f, side * 0.62f, 1.9f, 0.32f, 0.3f, 0.06f);
        }
        b.Fill = Dark;
        b.Rod(new(0, height, 0), new(0, 0, 0), 0.06f, 0.06f, 4);
        b.Rod(new(-wheel * 0.97f, height + 0.3f, 0), new(-3.4f, 0.5f, 0), 0.05f, 0.05f, 4);
        b.Fill = Gunmetal;
        b.Lathe(8, default, new(1.35f, 0), new(1.25f, 0.3f), new(0, 0.3f));
        b.Fill = Dark;
        b.Lathe(8, default, new(0.9f, 0.28f), new(0.9f, 0.34f), new(0, 0.34f));
    }

    /// <summary>Belt that carries the ore from the house down to the washing drum.</summary>
    private static void Belt(this MeshBuilder b, Paint drum)
    {
        float length = s_belt.Length();
        Vector3 middle = s_beltStart + s_belt / 2;
        Matrix4x4 place = Matrix4x4.CreateRotationX(MathF.Asin(-s_belt.Y / length)) * Matrix4x4.CreateRotationY(MathF.Atan2(s_belt.X, s_belt.Z))
            * Matrix4x4.CreateTranslation(middle);
        b.At(place, () =>
        {
            b.Fill = Gunmetal;
            b.Box(0, 0, 0, 1.1f, 0.26f, length, 0.05f);
            b.Fill = Signal;
            b.Mirrored(() => b.Box(0.6f, 0.12f, 0, 0.16f, 0.3f, length, 0.04f));
        });
        b.Fill = Steel;
        b.Rod(new(4, Floor, 1.4f), new(4, Floor + 1.7f, 1.4f), 0.14f, 0.14f, 5);
        b.Rod(new(3.2f, Floor, 3.4f), new(3.2f, Floor + 1.1f, 3.4f), 0.14f, 0.14f, 5);
        b.Fill = drum;
        b.Lathe(10, new(2.3f, Floor, 5.5f), new(1, 0), new(1.15f, 0.7f), new(0.95f, 0.7f), new(0.9f, 0.4f), new(0, 0.4f));
        b.Heap(2.3f, Floor + 0.42f, 5.5f, 0.8f, 0.45f, Gold, 12);
    }
}
