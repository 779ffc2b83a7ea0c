using static ArmourKit;
using static TownKit;

/// <summary>Barracks: long round roofs beside a yard, with a flag.</summary>
public static class BarracksModel
{
    private const float ClothLength = 1.15f;

    public static BuildingModel Build(int tier)
    {
        float length = 7.2f + 0.7f * Math.Min(tier, 2), half = 1.75f + 0.08f * tier, height = 2.45f + 0.18f * tier, pole = 6.2f + 0.7f * tier;
        var foot = new Vector3(0, Floor, 1.4f);
        var model = new BuildingModel(9, b =>
        {
            b.BuildTerrace(tier);
            b.Fill = Paint.Hex(0xD9A878, 0.03f);
            b.Box(0, Floor + 0.03f, 0.1f, 4.2f, 0.07f, 8.6f, 0.02f);
            b.Yard();
            b.At(Tilt(0, 0, 0, 3.75f, Floor, -0.1f), () => b.Hut(half, height, length, tier == 3 ? Gold : Signal));
            b.Fill = Stone;
            b.Lathe(8, foot, new(0.75f, 0), new(0.6f, 0.4f), new(0, 0.4f));
            b.Fill = White;
            b.Rod(foot, foot + new Vector3(0, pole, 0), 0.13f, 0.1f, 6);
            b.Fill = Gold;
            b.Ball(foot + new Vector3(0, pole + 0.15f, 0), new Vector3(0.24f), 7, 5);
            if (tier == 0)
            {
                b.At(Tilt(0, 90, 0, -3.6f, Floor, -1.8f), () => b.Tent(Paint.Hex(0xD98B4E, 0.05f)));
                b.At(Tilt(0, 90, 0, -3.6f, Floor, 1.6f), () => b.Tent(Paint.Hex(0xE0B25E, 0.05f)));
                return;
            }
            b.At(Tilt(0, 0, 0, -3.75f, Floor, 0.3f), () => b.Hut(half, height, length, tier == 3 ? Gold : Signal));
            b.WatchTower(Trim(tier));
            b.Gate(Trim(tier));
        });
        Vector3 joint = foot + new Vector3(0, pole - 1.15f, 0);
        for (int i = 0, parent = 0; i < 3; i++)
        {
            bool isFirst = i == 0;
            parent = model.Add(Hard(Blue with { Gloss = 0.05f }, 30, b => b.Cloth(isFirst)), joint, PartMotions.Sway(0.42f, 0, isFirst ? 9 : 24, 1 - i * 0.22f),
                parent, isFirst ? -135 : 0);
            joint = new Vector3(0, 0, ClothLength);
        }
        return model;
    }

    private static void Hut(this MeshBuilder b, float half, float height, float length, Paint ridge)
    {
        b.Fill = StoneDark;
        b.Box(0, 0.12f, 0, half * 2 + 0.3f, 0.24f, length + 0.3f, 0.05f);
        b.Fill = Paint.Hex(0x3B74CE, 0.35f);
        b.Arch(new(0, 0.2f, 0), half, height, length, 10, 0, Cream);
        b.Fill = White;
        for (int i = 0; i < 4; i++)
            b.Arch(new(0, 0.2f, (i / 3f - 0.5f) * (length - 0.3f)), half + 0.14f, height + 0.14f, 0.42f, 10, 0.3f);
        b.Fill = ridge;
        b.Box(0, height + 0.24f, 0, 0.34f, 0.2f, length * 0.94f, 0.05f);
        b.Door(0, 0.1f, length / 2 - 0.06f, 1.1f, 1.3f, Blue);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            for (int i = -1; i <= 1; i++)
                b.At(Tilt(0, side * 90, 0, side * (half - 0.18f), 1.15f, i * (length - 0.3f) / 3), () =>
                {
                    b.Fill = White;
                    b.Box(0, 0, 0, 1.2f, 0.86f, 0.55f, 0.06f);
                    b.Fill = Window;
                    b.Box(0, 0, 0.14f, 0.86f, 0.52f, 0.4f, 0.03f);
                });
    }

    /// <summary>Shooting targets.</summary>
    private static void Yard(this MeshBuilder b)
    {
        for (int i = -1; i <= 1; i++)
        {
            float x = i * 1.25f;
            b.Fill = Timber;
            b.Rod(new(x, Floor, -3.4f), new(x, Floor + 1, -3.4f), 0.08f, 0.08f, 4);
            b.Fill = White;
            b.Rod(new(x, Floor + 1.25f, -3.45f), new(x, Floor + 1.25f, -3.3f), 0.46f, 0.46f, 10);
            b.Fill = Red;
            b.Rod(new(x, Floor + 1.25f, -3.4f), new(x, Floor + 1.25f, -3.25f), 0.24f, 0.24f, 8);
        }
    }

    private static void WatchTower(this MeshBuilder b, Paint roof) => b.At(Tilt(0, 0, 0, 0, Floor, -5.3f), () =>
    {
        b.Fill = Timber;
        b.Around(4, () => b.Rod(new(0.9f, 0, 0.9f), new(0.75f, 4.4f, 0.75f), 0.17f, 0.15f, 5));
        b.Fill = White;
        b.Box(0, 4.7f, 0, 2.3f, 1.1f, 2.3f, 0.14f);
        b.Fill = Dark;
        b.Box(0, 5.35f, 0, 2, 0.5f, 2, 0.04f);
        b.Fill = roof;
        b.Box(new(0, 6.1f, 0), new(2.9f, 1.1f, 2.9f), 0.08f, new(0.12f, 0.12f));
    });

    private static void Gate(this MeshBuilder b, Paint beam)
    {
        b.Fill = White;
        b.Mirrored(() => b.Box(1.75f, Floor + 1.1f, 5.3f, 0.6f, 2.2f, 0.6f, 0.1f));
        b.Fill = beam;
        b.Box(0, Floor + 2.35f, 5.3f, 4.4f, 0.5f, 0.7f, 0.1f);
        b.Fill = Window;
        b.Mirrored(() => b.Box(1.75f, Floor + 1.3f, 5.62f, 0.24f, 0.9f, 0.1f, 0.02f));
    }

    /// <summary>One third of the flag, hinged at its left edge.</summary>
    private static void Cloth(this MeshBuilder b, bool hasEmblem)
    {
        b.EdgeLight = 1;
        b.Box(0, 0, ClothLength / 2, 0.09f, 2, 1.17f, 0);
        b.Fill = White with { Gloss = 0.05f };
        b.Box(0, 0, ClothLength / 2, 0.12f, 0.46f, 1.17f, 0);
        if (!hasEmblem)
            return;
        b.Fill = Gold with { Gloss = 0.1f };
        b.Box(0, 0, 0.6f, 0.15f, 0.9f, 0.75f, 0);
    }
}
