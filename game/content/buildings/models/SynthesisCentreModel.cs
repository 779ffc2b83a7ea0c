using static ArmourKit;
using static TownKit;

/// <summary>Synthesis Centre: a glass dome over violet liquid, held by arms.</summary>
public static class SynthesisCentreModel
{
    private static readonly Paint s_pale = Paint.Hex(0xE6B8FF, 0, 1);

    public static BuildingModel Build(int tier)
    {
        float radius = 3.2f + 0.34f * tier, top = Floor + 1.7f, dome = radius * 0.92f, peak = dome + 0.8f;
        var model = new BuildingModel(8, b =>
        {
            b.BuildTerrace(tier);
            b.Basin(radius, top);
            b.Liquid(radius, top);
            if (tier == 0)
                return;
            b.Mirrored(() => b.Tank(radius, top));
            if (tier < 3)
                return;
            b.Fill = Gold;
            b.Hoop(16, new(0, top - 0.06f, 0), radius + 0.52f, radius + 0.12f, 0.18f);
        });
        int arms = model.Add(Hard(White, b => b.Arms(tier == 0 ? 2 : 4, radius, top, peak, tier == 3 ? Gold : null)), new(0, top, 0));
        model.MoveBoosted(arms, PartMotions.Spin(0.1f));
        model.AddGlass(Hard(Paint.Hex(0xD9B6FF, 0.6f), 80, b =>
        {
            Paint fill = b.Fill;
            b.HasOpenEnds = true;
            b.Tower(18, new(0, top - 0.1f, 0, dome * 1.05f, dome * 1.05f, fill), new(0, top + dome * 0.42f, 0, dome * 0.97f, dome * 0.97f, fill),
                new(0, top + dome * 0.72f, 0, dome * 0.76f, dome * 0.76f, fill), new(0, top + dome * 0.92f, 0, dome * 0.45f, dome * 0.45f, fill),
                new(0, top + dome, 0, 0, 0, fill));
        }), 0.2f);
        model.AddLight(new(0, top + 0.6f, 0), radius * 1.5f, 0xB060FF, 0.6f);
        model.AddBoostLight(new(0, top + peak, 0), 3.2f, 0xD890FF, 1.4f);
        if (tier > 0)
            model.AddSteam(new(-(radius + 1.9f) * 0.98f, Floor + 2.5f, 0.2f));
        if (tier == 3)
            model.Add(Hard(Gold, b => b.Orbit(radius)), new(0, top + peak + 0.75f, 0), PartMotions.Spin(0.07f));
        return model;
    }

    private static void Basin(this MeshBuilder b, float radius, float top)
    {
        b.Tower(12, new(0, Floor, 0, radius + 1.5f, radius + 1.5f, Gunmetal), new(0, Floor + 0.45f, 0, radius + 1.45f, radius + 1.45f, Gunmetal),
            new(0, Floor + 0.5f, 0, radius + 1.2f, radius + 1.2f, White), new(0, top - 0.2f, 0, radius + 0.7f, radius + 0.7f, White),
            new(0, top, 0, radius + 0.45f, radius + 0.45f, White.Lighter(1.1f)), new(0, top, 0, radius + 0.05f, radius + 0.05f, White),
            new(0, top - 0.3f, 0, radius, radius, BlueDark), new(0, top - 0.3f, 0, 0, 0, BlueDark));
        b.Around(6, () => b.At(Tilt(-20, 0, 0, 0, Floor + 0.95f, radius + 0.93f), () =>
        {
            b.Fill = Blue;
            b.Box(0, 0, 0, radius * 0.62f, 0.72f, 0.2f, 0.07f);
            b.Fill = Violet;
            b.Box(0, 0, 0.06f, radius * 0.40f, 0.24f, 0.2f, 0.03f);
        }), 30);
    }

    /// <summary>Surface that is brighter in the centre, with a few bubbles.</summary>
    private static void Liquid(this MeshBuilder b, float radius, float top)
    {
        b.Crease(80);
        b.Tower(16, new(0, top - 0.25f, 0, radius * 0.97f, radius * 0.97f, Violet.Lighter(0.62f)),
            new(0, top - 0.12f, 0, radius * 0.90f, radius * 0.90f, Violet.Lighter(0.8f)), new(0, top + 0.02f, 0, radius * 0.5f, radius * 0.5f, Violet),
            new(0, top + 0.06f, 0, 0, 0, s_pale));
        b.Fill = s_pale with { Glow = 0.8f };
        for (int i = 0; i < 9; i++)
        {
            float angle = i * 2.4f, away = radius * 0.78f * MathF.Sqrt((i + 0.5f) / 9);
            b.Ball(new(MathF.Cos(angle) * away, top + 0.02f, MathF.Sin(angle) * away), new Vector3(0.16f + 0.12f * (i % 3)), 7, 4);
        }
        b.Crease(42);
    }

    /// <summary>Tank beside the basin.</summary>
    private static void Tank(this MeshBuilder b, float radius, float top)
    {
        var at = new Vector3((radius + 1.9f) * 0.98f, Floor, 0.2f);
        b.Fill = White;
        b.Lathe(10, at, new(0.95f, 0), new(0.95f, 1.9f), new(0.7f, 2.3f), new(0, 2.35f));
        b.Fill = Violet;
        b.Lathe(10, at, new(0.99f, 0.7f), new(0.99f, 1.15f), new(0, 1.16f));
        b.Fill = Copper;
        b.Pipe(0.17f, 6, at + new Vector3(0, 2.2f, 0), at + new Vector3(0, 2.75f, 0), new(radius * 0.8f, top + 0.5f, 0.2f));
    }

    /// <summary>Arms that bend over the dome and meet above it.</summary>
    private static void Arms(this MeshBuilder b, int count, float radius, float top, float peak, Paint? trim)
    {
        b.Around(count, () =>
        {
            b.Fill = Gunmetal;
            b.Box(new(0, -top + Floor + 0.9f, radius + 1.45f), new(1.5f, 1.8f, 1.3f), 0.18f, new(0.8f, 0.8f));
            b.Loft([new(0, -0.4f, radius + 1.45f, 0.52f, 0.42f, Blue), new(0, peak * 0.42f, radius + 1.25f, 0.50f, 0.40f, White),
                new(0, peak * 0.82f, radius * 0.72f, 0.44f, 0.36f, White),
                new(0, peak * 1.04f, radius * 0.22f, 0.30f, 0.26f, trim ?? Blue)], 6, Vector3.UnitX, Vector3.Normalize(new(0, 0.6f, 0.8f)));
            b.Fill = trim ?? Steel;
            b.Ball(new(0, peak * 0.44f, radius + 1.25f), new Vector3(0.56f), 8, 5);
        }, 45);
        b.Fill = Gunmetal;
        b.Lathe(8, new(0, peak * 0.98f, 0), new(0.75f, 0), new(0.85f, 0.3f), new(0.6f, 0.75f), new(0, 0.75f));
        b.Fill = s_pale;
        b.Lathe(8, new(0, peak * 0.98f, 0), new(0.3f, 0.7f), new(0.3f, 0.95f), new(0, 1));
    }

    /// <summary>Ring that rotates around the top.</summary>
    private static void Orbit(this MeshBuilder b, float radius)
    {
        b.Hoop(20, new(0, -0.12f, 0), radius * 0.62f, radius * 0.52f, 0.24f, GoldDark);
        b.Around(4, () =>
        {
            b.Fill = White;
            b.Box(0, 0, radius * 0.57f, 0.7f, 0.5f, 0.62f, 0.1f);
            b.Fill = Violet;
            b.Box(0, 0.26f, radius * 0.57f, 0.4f, 0.1f, 0.36f, 0.03f);
        });
    }
}
