using static ArmourKit;
using static TownKit;

/// <summary>Tactical Station: a low six-sided bunker around a lit map table.</summary>
public static class TacticalStationModel
{
    public static BuildingModel Build(int tier)
    {
        float radius = 4.9f + 0.33f * tier, height = 2.5f + 0.35f * tier, table = 1.9f + 0.28f * tier, deck = Floor + height - 0.1f;
        var model = new BuildingModel(9, b =>
        {
            b.BuildTerrace(tier);
            b.Hull(radius, height, deck);
            b.Table(table, deck);
            b.Mast(radius * 0.52f, deck, -radius * 0.42f, 5 + 0.75f * tier);
            if (tier == 0)
                return;
            b.Mast(-radius * 0.52f, deck, -radius * 0.42f, 4.2f + 0.75f * tier, hasDish: true);
            b.Around(3, () => b.Annex(radius * 0.866f, Trim(tier)), 30);
            if (tier < 3)
                return;
            b.Fill = Gold;
            b.Hoop(6, new(0, Floor + height + 0.36f, 0), radius * 0.825f, radius * 0.715f, 0.2f);
        });
        model.AddLight(new(0, deck + 0.9f, 0), table * 1.9f, 0x5AD0FF, 0.55f);
        if (tier == 0)
            return model;

        // the planet of the next battle floats above the table
        model.Add(Hard(Cyan, b => b.Around(tier + 2, () => b.Box(0, 0, table * 0.9f, table * 0.7f, 0.08f, 0.16f, 0.02f))),
            new(0, deck + 1.9f, 0), PartMotions.Spin(0.06f));
        model.AddGlass(Hard(Paint.Hex(0x5AD8FF, 0.3f, 0.12f), 80, b => b.Ball(new(0, deck + 2.1f, 0), new Vector3(table * 0.52f), 14, 8)), 0.4f);
        return model;
    }

    private static void Hull(this MeshBuilder b, float radius, float height, float deck)
    {
        b.Tower(6, new(0, Floor, 0, radius * 1.08f, radius * 1.08f, Gunmetal), new(0, Floor + 0.5f, 0, radius * 1.08f, radius * 1.08f, Gunmetal),
            new(0, Floor + 0.55f, 0, radius * 1.03f, radius * 1.03f, White), new(0, Floor + height, 0, radius * 0.88f, radius * 0.88f, White),
            new(0, Floor + height + 0.42f, 0, radius * 0.80f, radius * 0.80f, White.Lighter(1.1f)),
            new(0, Floor + height + 0.42f, 0, radius * 0.70f, radius * 0.70f, White), new(0, deck, 0, radius * 0.68f, radius * 0.68f, Steel),
            new(0, deck, 0, 0, 0, Steel));
        float flat = radius * 0.866f;
        b.Around(6, () =>
        {
            // One plate in front of each wall, because the hull's own corners would be too dark between the ribs.
            b.Fill = White;
            b.At(Tilt(-10.9f, 0, 0, 0, Floor + height * 0.52f, flat * 0.978f), () => b.Box(0, 0, 0, radius * 0.80f, height * 0.86f, 0.14f, 0.05f));
            b.At(Tilt(-11.5f, 0, 0, 0, Floor + height * 0.56f, flat * 0.990f), () => b.Windows(0, 0, 0, radius * 0.62f, 3, 0.36f));
            b.Fill = Blue;
            b.At(Tilt(-14.3f, 0, 0, 0, Floor + height - 0.05f, flat * 0.90f), () => b.Box(0, 0, 0, radius * 0.78f, 0.34f, 0.2f, 0.06f));
        }, 30);
        b.Fill = BlueDark;
        b.Around(6, () => b.At(Tilt(-10.9f, 0, 0, 0, Floor + height * 0.52f, radius * 0.97f), () => b.Box(0, 0, 0, 0.72f, height + 0.5f, 0.62f, 0.14f)));
        b.Turned(-30, () => b.Door(0, Floor, flat * 1.03f, 1.8f, 1.7f));
    }

    private static void Table(this MeshBuilder b, float radius, float deck)
    {
        b.Fill = Gunmetal;
        b.Lathe(16, new(0, deck, 0), new(radius * 1.18f, 0), new(radius * 1.12f, 0.42f), new(radius, 0.52f), new(0, 0.52f));
        b.Fill = Cyan;
        b.Lathe(16, new(0, deck + 0.5f, 0), new(radius * 1.02f, 0), new(radius * 1.02f, 0.08f), new(radius * 0.90f, 0.09f), new(0, 0.05f));
        b.Fill = Paint.Hex(0x164E7E, 0.5f, 0.25f);
        b.Lathe(16, new(0, deck + 0.55f, 0), new(radius * 0.88f, 0), new(radius * 0.88f, 0.06f), new(0, 0.07f));
        var random = new RandomNumbers(4);
        for (int i = 0; i < 13; i++)
        {
            float angle = i * 2.4f, away = radius * 0.72f * MathF.Sqrt(i / 13f), size = random.Range(0.16f, 0.38f);
            b.Fill = i % 5 == 2 ? Amber : CyanSoft;
            b.Box(MathF.Cos(angle) * away, deck + 0.62f + size * 0.8f, MathF.Sin(angle) * away, size, size * 1.8f, size, 0.03f);
        }
    }

    private static void Annex(this MeshBuilder b, float wall, Paint trim)
    {
        b.Fill = White;
        b.Box(new(0, Floor + 0.95f, wall + 1), new(2.5f, 1.9f, 2), 0.22f, new(0.82f, 0.78f));
        b.Fill = trim;
        b.Box(0, Floor + 1.98f, wall + 0.95f, 1.5f, 0.2f, 1.1f, 0.06f);
        b.Windows(0, Floor + 0.9f, wall + 1.86f, 1.5f, 2, 0.4f);
    }
}
