using static ArmourKit;
using static TownKit;

/// <summary>Radar Tower: a rotating dish on a tall mast in orange and white.</summary>
public static class RadarTowerModel
{
    private const float FootY = Floor + 1.5f;

    public static BuildingModel Build(int tier)
    {
        float height = 4.4f + 1.1f * tier, top = FootY + height;
        var model = new BuildingModel(12, b =>
        {
            b.BuildTerrace(tier);
            b.House();
            b.LatticeMast(height, tier == 0 ? 2 : 3);
            b.Fill = White;
            b.Lathe(8, new(0, top, 0), new(1.75f, 0), new(1.75f, 0.22f), new(0, 0.22f));
            b.Fill = Trim(tier);
            b.Lathe(8, new(0, top + 0.2f, 0), new(1, 0), new(0.8f, 0.6f), new(0, 0.6f));
            if (tier == 0)
                return;
            b.Mast(2.7f, Floor + 1.7f, -2.6f, 2.6f);
            b.At(Tilt(48, -60, 0, -2.7f, Floor + 2.3f, 2.5f), () => b.Dish(0.95f));
            b.Mirrored(() =>
            {
                b.Fill = White;
                b.Rod(new(1.2f, top - 1.3f, 0), new(1.9f, top - 1.3f, 0), 0.62f, 0.62f, 10);
                b.Fill = Blue;
                b.Rod(new(1.86f, top - 1.3f, 0), new(1.98f, top - 1.3f, 0), 0.46f, 0.46f, 10);
            });
            if (tier < 3)
                return;
            b.Fill = Paint.Hex(0xFFD98A, 0, 0.9f);
            b.Hoop(16, new(0, top - 0.1f, 0), 2.1f, 1.75f, 0.2f);
        });
        model.Add(Hard(Blue, b =>
        {
            b.Box(0, 0.35f, 0, 1, 0.9f, 1, 0.12f);
            b.Fill = Gunmetal;
            b.Box(0, 0.55f, -0.9f, 0.6f, 0.6f, 1.1f, 0.1f);
            b.At(Tilt(47, 0, 0, 0, 1.05f, 0.3f), () => b.Dish(3 + 0.42f * tier, tier == 3 ? Gold : null));
        }), new(0, top + 0.7f, 0), PartMotions.Spin(0.045f, 0.02f));
        model.AddBoostLight(new(0, top + 1.6f, 0), 5.5f, 0x7AE0FF, 1);
        return model;
    }

    private static void House(this MeshBuilder b)
    {
        b.Fill = White;
        b.Box(new(0, Floor + 0.85f, 0), new(7.2f, 1.7f, 7.2f), 0.26f, new(0.88f, 0.88f));
        b.Fill = Blue;
        b.Box(0, Floor + 1.76f, 0, 6.5f, 0.18f, 6.5f, 0.06f);
        b.Fill = White;
        b.Box(0, Floor + 1.84f, 0, 5.7f, 0.16f, 5.7f, 0.05f);
        b.Around(4, () => b.Windows(1.3f, Floor + 0.95f, 3.46f, 2.6f, 3, 0.5f));
        b.Door(-1.7f, Floor, 3.42f, 1.3f, 1.35f);
    }

    /// <summary>Four legs, with crossed struts on each side of every section.</summary>
    private static void LatticeMast(this MeshBuilder b, float height, int sections)
    {
        for (int i = 0; i < sections; i++)
        {
            Paint paint = i % 2 == 0 ? Signal : White;
            int lean = i % 2 == 0 ? -1 : 1;
            float start = i / (float)sections, end = (i + 1) / (float)sections, wide = HalfWidth(start), narrow = HalfWidth(end), low = FootY + height * start,
                high = FootY + height * end;
            b.Around(4, () =>
            {
                b.Fill = paint;
                b.Rod(new(wide, low, wide), new(narrow, high, narrow), 0.3f, 0.26f, 6);
                b.Rod(new(-narrow, high, narrow), new(narrow, high, narrow), 0.17f, 0.17f, 4);
                b.Fill = Panel;
                b.Rod(new(lean * wide, low, wide), new(-lean * narrow, high, narrow), 0.13f, 0.13f, 4);
            });
        }
    }

    private static float HalfWidth(float height) => float.Lerp(2.7f, 1.05f, height);
}
