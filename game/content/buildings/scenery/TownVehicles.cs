using static ArmourKit;
using static TownKit;

/// <summary>Models of people, vehicles and drones in the town. Forward is +z.</summary>
public static class TownVehicles
{
    private const int Body = 0, RightArm = 1, LeftArm = 2, RightLeg = 3, LeftLeg = 4, Rotors = 4;

    /// <summary>Distance covered by two steps.</summary>
    private const float Stride = 1.5f;

    /// <summary>People in three colours.</summary>
    public static IReadOnlyList<Rig> Workers => field ??=
        [MakeWorker(Signal, Cream, White), MakeWorker(Blue, White, White), MakeWorker(Paint.Hex(0xD8604A, 0.15f), Cream, Signal)];

    /// <summary>Vehicles with gold, with crystals, and empty.</summary>
    public static IReadOnlyList<Rig> Haulers => field ??= [MakeHauler(Gold), MakeHauler(Crystals), MakeHauler(null)];

    /// <summary>Drone with four rotors that carries a crate.</summary>
    public static Rig Drone => field ??= MakeDrone();

    public static Rig Gull => field ??= MakeGull();

    public static void Walk(Pose pose, float time, float own)
    {
        float swing = MathF.Sin(time / Stride * MathF.Tau);
        pose.Shift[Body] = new Vector3(0, 0.05f * MathF.Abs(swing), 0);
        pose.Set(Body, 4, 5 * swing);
        pose.Set(RightArm, 30 * swing - 6);
        pose.Set(LeftArm, -30 * swing - 6);
        pose.Set(RightLeg, -32 * swing);
        pose.Set(LeftLeg, 32 * swing);
    }

    public static void Hover(Pose pose, float time, float own)
    {
        for (int i = 1; i <= Rotors; i++)
            pose.Set(i, 0, time * 700 + i * 40);
    }

    public static void Flap(Pose pose, float time, float own)
    {
        float beat = 28 * MathF.Sin(time * 1.6f);
        pose.Set(1, 0, 0, beat);
        pose.Set(2, 0, 180, beat);
    }

    private static Rig MakeWorker(Paint jacket, Paint suit, Paint helmet)
    {
        var rig = new Rig { Height = 2.4f, Footprint = 0.95f, ShadeReach = 1, ShadeStrength = 0.5f };
        rig.Add(Hard(helmet, 70, b =>
        {
            b.Tower(7, new(0, -0.1f, 0, 0.3f, 0.24f, suit), new(0, 0.15f, 0, 0.36f, 0.28f, jacket), new(0, 0.72f, 0.02f, 0.43f, 0.31f, jacket),
                new(0, 0.92f, 0.02f, 0.26f, 0.22f, jacket.Lighter(1.1f)));
            b.Ball(new(0, 1.24f, 0.03f), new(0.36f, 0.36f, 0.37f));
            b.Fill = Dark;
            b.Box(0, 1.22f, 0.3f, 0.44f, 0.24f, 0.16f, 0.05f);
            b.Fill = Panel;
            b.Box(0, 0.55f, -0.34f, 0.5f, 0.56f, 0.26f, 0.06f);
        }), -1, 0, 0.92f, 0);
        Shape arm = Hard(jacket, 70, b => b.Limb(default, new(0, -0.62f, 0.06f), 0.14f, 0.12f, 5, suit));
        Shape leg = Hard(suit, 70, b => b.Limb(default, new(0, -0.74f, 0), 0.17f, 0.14f, 5, Gunmetal));
        rig.Add(arm, Body, 0.46f, 0.7f, 0);
        rig.Add(arm, Body, -0.46f, 0.7f, 0);
        rig.Add(leg, -1, 0.19f, 0.86f, 0);
        rig.Add(leg, -1, -0.19f, 0.86f, 0);
        return rig;
    }

    /// <summary>Vehicle with six wheels and an open bed.</summary>
    private static Rig MakeHauler(Paint? load)
    {
        var rig = new Rig { Height = 2.2f, Footprint = 2.3f, ShadeReach = 1.5f, ShadeStrength = 0.6f };
        rig.Add(Hard(Signal, b =>
        {
            for (int i = -1; i <= 1; i++)
            {
                b.Mirrored(() =>
                {
                    b.Fill = Dark;
                    b.Rod(new(0.62f, 0.4f, i * 1.15f), new(1, 0.4f, i * 1.15f), 0.42f, 0.42f, 10);
                    b.Fill = Panel;
                    b.Rod(new(0.98f, 0.4f, i * 1.15f), new(1.04f, 0.4f, i * 1.15f), 0.2f, 0.2f, 6);
                });
            }
            b.Fill = Gunmetal;
            b.Box(0, 0.62f, 0, 1.3f, 0.36f, 3.5f, 0.08f);
            b.Fill = White;
            b.Box(new(0, 1.3f, 1.25f), new(1.6f, 1.15f, 1.05f), 0.16f, new(0.86f, 0.8f));
            b.Fill = Dark;
            b.Box(0, 1.45f, 1.66f, 1.3f, 0.5f, 0.24f, 0.05f);
            b.Fill = Signal;
            b.Box(0, 0.86f, -0.62f, 1.9f, 0.2f, 2.5f, 0.05f);
            b.Mirrored(() => b.Box(0.88f, 1.22f, -0.62f, 0.18f, 0.6f, 2.5f, 0.05f));
            b.Box(0, 1.22f, -1.8f, 1.9f, 0.6f, 0.18f, 0.05f);
            b.Fill = Window with { Glow = 1 };
            b.Mirrored(() => b.Box(0.5f, 0.82f, 1.8f, 0.26f, 0.16f, 0.1f, 0.02f));
            if (load is not { } ore)
                return;
            b.Heap(0, 0.98f, -0.1f, 0.78f, 0.62f, ore, 5);
            b.Heap(0, 0.98f, -1.1f, 0.74f, 0.56f, ore, 9);
        }), -1, 0, 0, 0);
        return rig;
    }

    private static Rig MakeDrone()
    {
        var rig = new Rig { Height = 2, Footprint = 1.6f, ShadeReach = 1, ShadeStrength = 0.5f };
        rig.Add(Hard(White, b =>
        {
            b.HasUndersides = true;
            b.Box(default, new(1.3f, 0.5f, 1.6f), 0.16f, new(0.8f, 0.8f));
            b.Fill = Blue;
            b.Box(0, 0.28f, 0, 0.7f, 0.16f, 1, 0.05f);
            b.Around(Rotors, () =>
            {
                b.Fill = Gunmetal;
                b.Box(0, 0.05f, 1.15f, 0.2f, 0.14f, 1.2f, 0.03f);
                b.Fill = Steel;
                b.Hoop(10, new(0, 0, 1.75f), 0.66f, 0.54f, 0.18f);
            }, 45);
            b.Fill = Steel;
            b.Rod(new(0, -0.2f, 0), new(0, -0.9f, 0), 0.05f, 0.05f, 4);
            b.Fill = Cream;
            b.Box(0, -1.3f, 0, 1.1f, 0.8f, 1.1f, 0.08f);
            b.Fill = Signal;
            b.Box(0, -1.3f, 0, 0.3f, 0.84f, 1.14f, 0.03f);
        }), -1, 0, 0, 0);
        Shape rotor = Hard(Panel, b => b.Box(0, 0, 0, 1, 0.04f, 0.12f, 0.01f));
        for (int i = 0; i < Rotors; i++)
        {
            Vector2 joint = Route.OnEllipse(default, new(1.75f), 45 + i * 90);
            rig.Add(rotor, Body, joint.X, 0.16f, joint.Y);
        }
        return rig;
    }

    private static Rig MakeGull()
    {
        var rig = new Rig { Height = 0.5f, ShadeStrength = 0 };
        rig.Add(Hard(0xFFFFFF, b => b.Ball(default, new(0.16f, 0.14f, 0.5f), 5, 4)), -1, 0, 0, 0);
        Shape wing = Hard(0xFFFFFF, 5, b => b.Blade(default, new(0.75f, 0.1f, 0), new(1.7f, 0, 0), 0.26f, 0.03f, Paint.Hex(0x8A90A0)));
        rig.Add(wing, Body, 0, 0, 0);
        rig.Add(wing, Body, 0, 0, 0);
        return rig;
    }
}
