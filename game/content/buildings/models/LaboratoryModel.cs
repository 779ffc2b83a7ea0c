using static ArmourKit;
using static TownKit;

/// <summary>Laboratory: a white drum with glass pipes in which green bubbles rise.</summary>
public static class LaboratoryModel
{
    private const float PipeRadius = 0.92f;

    /// <summary>Position of the drum, behind the pipes.</summary>
    private static readonly Vector3 s_drum = new(1, Floor, -1);

    public static BuildingModel Build(int tier)
    {
        float radius = 3.3f + 0.2f * tier, height = 2.9f + 0.55f * tier, pipe = height + 1.1f + 0.25f * tier, cupola = radius * 0.56f;
        Vector3[] pipes = [.. (tier == 0 ? [0f] : new[] { -47f, 0, 47 }).Select(yaw => s_drum + Vector3.Transform(new(0, 0, radius + 1.75f),
            Matrix4x4.CreateRotationY((yaw - 45) * MathF.PI / 180)))];
        var model = new BuildingModel(8, b =>
        {
            b.BuildTerrace(tier);
            b.Drum(radius, height);
            b.Cupola(cupola, height + 0.34f);
            foreach (Vector3 foot in pipes)
                b.PipeStand(foot, pipe, height, Trim(tier));
            b.Door(s_drum.X + 0.3f, Floor, s_drum.Z + radius + 0.02f, 1.25f, 1.5f);
            if (tier == 0)
                return;
            b.Chimney(s_drum.X + radius * 0.55f, Floor + height + 0.2f, s_drum.Z - radius * 0.5f, 1.6f, 0.4f);
            b.Fill = White;
            b.Lathe(10, new(-3.6f, Floor, -4), new(1.6f, 0), new(1.6f, 1.6f), new(1.25f, 2.3f), new(0, 2.6f));
            b.Fill = Blue;
            b.Lathe(10, new(-3.6f, Floor, -4), new(1.66f, 0.9f), new(1.66f, 1.25f), new(0, 1.26f));
            if (tier < 3)
                return;
            b.Fill = Gold;
            b.Hoop(16, s_drum + new Vector3(0, height + 0.04f, 0), radius * 1.05f, radius * 0.86f, 0.34f);
        });
        model.AddGlass(Hard(Paint.Hex(0xC9FFD0, 0.6f), 80, b =>
        {
            b.HasOpenEnds = true;
            b.Lathe(14, s_drum + new Vector3(0, height + 0.34f, 0), new(cupola * 1.05f, 0), new(cupola * 0.92f, cupola * 0.55f),
                new(cupola * 0.5f, cupola * 0.88f), new(0, cupola));
            foreach (Vector3 foot in pipes)
                b.Lathe(12, foot, new(PipeRadius, 0.6f), new(PipeRadius, pipe));
        }), 0.22f);
        Shape bubble = Hard(Paint.Hex(0xE4FFC8, 0, 1), 80, b => b.Ball(default, new Vector3(0.24f), 7, 5));
        for (int i = 0; i < pipes.Length * 2; i++)
        {
            Vector3 start = pipes[i / 2] + new Vector3(PipeRadius * 0.52f * (i % 2 == 0 ? -1 : 0.2f), 0.8f, PipeRadius * 0.62f);
            model.Add(bubble, start, PartMotions.Travel(new(0, pipe * 0.72f, 0), 0.22f + 0.05f * (i / 2), i % 2 * 0.5f + i / 2 * 0.21f));
        }
        if (tier > 0)
            model.AddSteam(new(s_drum.X + radius * 0.55f, Floor + height + 2, s_drum.Z - radius * 0.5f));
        model.AddLight(s_drum + new Vector3(0, height + 1, 0), cupola * 1.8f, 0x9CF080, 0.35f);
        model.AddBoostLight(s_drum + BuildingModel.ToViewer * (radius + 1.75f) + new Vector3(0, pipe * 0.5f, 0), 6.5f, 0x8CFF70, 0.5f);
        return model;
    }

    private static void Drum(this MeshBuilder b, float radius, float height)
    {
        b.Fill = Gunmetal;
        b.Lathe(16, s_drum, new(radius * 1.12f, 0), new(radius * 1.12f, 0.4f), new(0, 0.4f));
        b.Fill = White;
        b.Lathe(16, s_drum, new(radius, 0.4f), new(radius, height), new(radius * 0.94f, height + 0.28f), new(radius * 0.8f, height + 0.34f), new(0, height + 0.34f));
        b.Fill = Blue;
        b.Lathe(16, s_drum, new(radius * 1.035f, height * 0.8f), new(radius * 1.035f, height * 0.93f), new(0, height * 0.93f));
        b.Fill = Dark;
        b.Lathe(16, s_drum, new(radius * 1.02f, height * 0.46f), new(radius * 1.02f, height * 0.66f), new(0, height * 0.66f));
        for (int i = 0; i < 10; i++)
        {
            b.Fill = i % 3 == 1 ? Green with { Glow = 0.45f } : Window;
            b.At(Tilt(0, i * 36, 0, s_drum.X, s_drum.Y, s_drum.Z), () => b.Box(0, height * 0.56f, radius, radius * 0.42f, height * 0.14f, 0.2f, 0.03f));
        }
    }

    /// <summary>Plants under glass on the roof.</summary>
    private static void Cupola(this MeshBuilder b, float radius, float y)
    {
        b.Crease(75);
        b.Fill = Green with { Glow = 0.5f };
        b.Lathe(12, s_drum, new(radius * 1.02f, y), new(radius * 0.9f, y + 0.12f), new(0, y + 0.2f));
        b.Fill = Paint.Hex(0x4FA34E, 0.1f);
        for (int i = 0; i < 5; i++)
            b.Ball(s_drum + new Vector3(MathF.Cos(i * 2.5f) * radius * 0.45f, y + 0.35f + 0.1f * (i % 2), MathF.Sin(i * 2.5f) * radius * 0.45f),
                new Vector3(radius * 0.3f), 6, 4, Paint.Hex(0x2F6E4A, 0.1f));
        b.Crease(42);
        b.Fill = White;
        b.Hoop(12, s_drum + new Vector3(0, y - 0.02f, 0), radius * 1.22f, radius * 1.03f, 0.24f);
    }

    private static void PipeStand(this MeshBuilder b, Vector3 foot, float pipe, float roof, Paint cap)
    {
        b.Fill = Steel;
        b.Lathe(10, foot, new(PipeRadius * 1.32f, 0), new(PipeRadius * 1.25f, 0.5f), new(PipeRadius, 0.7f), new(0, 0.7f));
        b.Fill = Green;
        b.Lathe(10, foot, new(PipeRadius * 0.74f, 0.6f), new(PipeRadius * 0.74f, pipe * 0.82f), new(0, pipe * 0.84f));
        b.Fill = cap;
        b.Lathe(10, foot, new(PipeRadius * 1.16f, pipe - 0.1f), new(PipeRadius * 1.2f, pipe + 0.36f), new(PipeRadius * 0.8f, pipe + 0.62f), new(0, pipe + 0.62f));
        Vector3 end = Vector3.Lerp(foot, s_drum, 0.52f), high = new(0, pipe + 1.05f, 0);
        b.Fill = White;
        b.Pipe(0.26f, 7, foot + new Vector3(0, pipe + 0.5f, 0), foot + high, end + high, end + new Vector3(0, roof, 0));
    }
}
