using static ArmourKit;
using static TownKit;

/// <summary>Arsenal: an open hall with rows of shells under its ribs.</summary>
public static class ArsenalModel
{
    public static BuildingModel Build(int tier)
    {
        int ribs = tier == 0 ? 2 : 3;
        float halfWidth = tier == 0 ? 3.9f : 4.6f, length = tier == 0 ? 6.2f : 9.2f, height = 3.7f + 0.4f * tier, rear = tier == 0 ? 1.8f : 2.6f;
        var model = new BuildingModel(7, b =>
        {
            b.BuildTerrace(tier);
            b.Hall(halfWidth, length, height, rear);
            for (int i = 0; i < ribs; i++)
            {
                float z = -length / 2 + rear + (i + 1) * (length - rear) / ribs - 0.2f;
                b.Fill = White;
                b.Arch(new(0, Floor, z), halfWidth + 0.3f, height + 0.18f, 0.55f, 9, 0.38f);
                b.Fill = Red with { Glow = 0.8f };
                b.Ball(new(0, Floor + height + 0.32f, z), new Vector3(0.2f), 6, 4);
            }
            int rows = tier == 0 ? 2 : 3, columns = tier == 0 ? 3 : 4;
            for (int column = 0; column < columns; column++)
            {
                float x = (column - (columns - 1) / 2f) * (halfWidth * 1.62f / columns);
                for (int row = 0; row < rows; row++)
                    b.Shell(x, Floor + 0.25f, -length / 2 + rear + 1 + row * (length - rear - 0.9f) / rows, 1.05f + 0.06f * tier, Red);
            }
            if (tier == 0)
                return;
            b.Crates(-halfWidth - 1.2f, Floor, length / 2 - 3, tier == 3 ? 1 : 3);
            b.Vent(1.4f, Floor + height - 0.12f, -length / 2 + rear / 2);
            b.Vent(-1.4f, Floor + height - 0.12f, -length / 2 + rear / 2);
            if (tier < 3)
                return;
            b.Fill = Gold;
            b.Arch(new(0, Floor, length / 2 - 0.2f), halfWidth + 0.42f, height + 0.3f, 0.34f, 9, 0.3f);
            b.Shell(-halfWidth - 1.35f, Floor, -0.6f, 2.3f, Gold);
            b.Fill = White;
            b.Box(-halfWidth - 1.35f, Floor + 0.5f, -0.6f, 2.5f, 0.7f, 0.3f, 0.05f);
            b.Box(-halfWidth - 1.35f, Floor + 0.5f, -0.6f, 0.3f, 0.7f, 2.5f, 0.05f);
        });
        for (int i = 1; i <= ribs; i++)
            model.AddBoostLight(new(0, Floor + height + 0.4f, -length / 2 + rear + i * (length - rear) / ribs - 0.2f), 1.5f, 0xFF4A28, 1.1f);
        if (tier > 0)
            model.Add(Hard(Signal, b => b.Crane(halfWidth)), new(0, Floor + height + 0.75f, 1.2f), PartMotions.Shuttle(new(0, 0, 2.4f), 0.05f, 0.1f));
        return model;
    }

    /// <summary>Floor, side walls and the closed back.</summary>
    private static void Hall(this MeshBuilder b, float halfWidth, float length, float height, float rear)
    {
        b.Fill = Steel;
        b.Box(0, Floor + 0.12f, 0, halfWidth * 2 + 0.6f, 0.26f, length + 0.6f, 0.08f);
        b.Fill = Signal;
        b.Box(0, Floor + 0.22f, length / 2 + 0.1f, halfWidth * 1.7f, 0.1f, 0.3f, 0.02f);
        b.Fill = Panel;
        b.Mirrored(() => b.Box(halfWidth - 0.1f, Floor + 0.85f, 0, 0.5f, 1.4f, length, 0.1f));
        b.Fill = Blue;
        b.Mirrored(() => b.Box(halfWidth - 0.1f, Floor + 1.6f, 0, 0.62f, 0.22f, length + 0.1f, 0.05f));
        b.Arch(new(0, Floor, -length / 2 + rear / 2), halfWidth + 0.12f, height, rear, 9, 0, Panel);
        b.Fill = White;
        b.Arch(new(0, Floor, -length / 2 + rear), halfWidth + 0.3f, height + 0.18f, 0.5f, 9, 0.4f);
        b.Fill = Dark;
        b.Box(0, Floor + 1.4f, -length / 2 + rear + 0.02f, 3, 2.3f, 0.12f, 0.04f);
        b.Fill = Red with { Glow = 0.5f };
        b.Box(0, Floor + 2.75f, -length / 2 + rear + 0.1f, 2.2f, 0.16f, 0.12f, 0.03f);
    }

    private static void Shell(this MeshBuilder b, float x, float y, float z, float size, Paint tip)
    {
        b.Crease(55);
        b.At(Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(x, y, z), () => b.Tower(8, new(0, 0, 0, 0.40f, 0.40f, GoldDark),
            new(0, 0.15f, 0, 0.46f, 0.46f, Brass), new(0, 1.45f, 0, 0.46f, 0.46f, Brass),
            new(0, 1.5f, 0, 0.42f, 0.42f, tip), new(0, 2, 0, 0.32f, 0.32f, tip), new(0, 2.45f, 0, 0.06f, 0.06f, tip.Lighter(1.2f))));
        b.Crease(42);
    }

    private static void Crane(this MeshBuilder b, float halfWidth)
    {
        b.Box(0, 0, 0, halfWidth * 2 + 0.4f, 0.42f, 0.62f, 0.08f);
        b.Fill = Gunmetal;
        b.Mirrored(() => b.Box(halfWidth + 0.1f, -0.6f, 0, 0.5f, 1.4f, 0.9f, 0.08f));
        b.Fill = White;
        b.Box(0.9f, 0.3f, 0, 1.1f, 0.5f, 1, 0.1f);
    }
}
