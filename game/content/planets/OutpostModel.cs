using static ArmourKit;
using static TownKit;

/// <summary>The player's outpost in a zone: landing platform, tower with a ring of light, derrick, and gold.</summary>
public static class OutpostModel
{
    private const int Flag = 1;

    private static readonly Vector3 s_tower = new(1.4f, 0.7f, -1.3f), s_derrick = new(-3.9f, 5.6f, 0.6f), s_flag = new(5, 6.2f, 2.6f);

    public static Rig Rig => field ??= Make();

    /// <summary>Animation of the outpost's flag.</summary>
    public static StateMachine Life => field ??= new StateMachine(new AnimationState(new AnimationClip("wave", 2.5f,
        (pose, time, _) => pose.Set(Flag, 0, 10 * MathF.Sin(time * MathF.Tau), 0))) { IsLoop = true, When = [] });

    /// <summary>Derrick with heaps of gold, without the platform. Its origin is on the ground.</summary>
    public static Mesh Mine => field ??= Hard(Gold, b => b.At(Matrix4x4.CreateTranslation(new Vector3(3.9f, -0.7f, -0.6f)), () =>
    {
        b.Derrick();
        b.AddGold();
    })).Alone();

    private static Rig Make()
    {
        var rig = new Rig { Height = 8, Footprint = 7.5f, ShadeReach = 3.2f, ShadeStrength = 0.8f };
        rig.Add(Hard(White, b =>
        {
            b.Platform();
            b.Tower();
            b.Derrick();
            b.AddGold();
            b.Fill = White;
            b.Rod(s_flag with { Y = 0.7f }, s_flag with { Y = 7.4f }, 0.16f, 0.12f, 6);
        }), -1, 0, 0, 0);
        rig.Add(Hard(Blue, 30, b =>
        {
            b.Box(0, 0, 1.6f, 0.12f, 2.1f, 3.2f, 0);
            b.Fill = White;
            b.Box(0, 0, 1.6f, 0.15f, 0.5f, 3.2f, 0);
        }), -1, s_flag.X, s_flag.Y, s_flag.Z);
        return rig;
    }

    private static void Platform(this MeshBuilder b)
    {
        b.Fill = Gunmetal;
        b.Lathe(8, default, new(7.4f, 0), new(7.4f, 0.4f), new(6.9f, 0.7f), new(0, 0.7f));
        b.Fill = Cyan;
        b.Hoop(8, new(0, 0.62f, 0), 6.7f, 6.25f, 0.14f);
        b.Fill = Panel;
        b.Crease(5);
        b.Paving(new(0, 0.74f, 0), 6.1f, 8, 4, 2, 0.05f);
        b.Crease(42);
    }

    private static void Tower(this MeshBuilder b)
    {
        b.Fill = White;
        b.Lathe(8, s_tower, new(3.5f, 0), new(3.5f, 0.6f), new(3.1f, 0.8f), new(2.6f, 4), new(2.2f, 4.4f), new(0, 4.4f));
        b.Fill = Blue;
        b.Lathe(8, s_tower, new(2.9f, 2.4f), new(2.72f, 3.4f), new(0, 3.4f));
        b.Lathe(8, s_tower, new(2, 4.4f), new(1.6f, 5.4f), new(0, 5.4f));
        b.Fill = Window;
        b.Lathe(8, s_tower, new(3.02f, 1.6f), new(2.95f, 2.1f), new(0, 2.1f));
        b.At(Matrix4x4.CreateTranslation(s_tower), () =>
        {
            b.Fill = Blue;
            b.Around(4, () => b.Box(new(0, 1.3f, 3.3f), new(1, 2.6f, 1.2f), 0.2f, new(0.8f, 0.5f), new(0, -0.5f)), 45);
            b.Fill = Cyan;
            b.Crease(75);
            b.Ball(new(0, 5.9f, 0), new Vector3(0.95f), 10, 7);
            b.Crease(42);
        });
    }

    private static void AddGold(this MeshBuilder b)
    {
        b.Heap(-0.6f, 0.75f, 4, 2.1f, 1.7f, Gold, 7);
        b.Heap(2.3f, 0.75f, 4.3f, 1.1f, 0.8f, Gold, 9);
    }

    private static void Derrick(this MeshBuilder b)
    {
        b.Fill = Signal;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            foreach (int end in (ReadOnlySpan<int>)[-1, 1])
                b.Rod(new(s_derrick.X + (side * 1.2f), 0.7f, s_derrick.Z + (end * 1.2f)), s_derrick + new Vector3(side * 0.25f, 0, end * 0.25f), 0.2f, 0.17f, 5);
        }
        b.Box(s_derrick.X, 2.6f, s_derrick.Z, 2, 0.2f, 2, 0.04f);
        b.Fill = Steel;
        b.Rod(s_derrick, s_derrick with { Y = 0.7f }, 0.16f, 0.16f, 5);
        b.Fill = White;
        b.Box(s_derrick, new(1, 0.5f, 1), 0.1f);
    }
}
