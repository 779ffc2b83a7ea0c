using static ArmourKit;
using static Biped;

/// <summary>Models of the player's soldiers. They share one armour and differ in their weapon and backpack.</summary>
/// <remarks>The player mostly sees their backs, so the backpack shows the kind of soldier.</remarks>
public static class Soldiers
{
    /// <summary>Indices of the parts in addition to the shared body.</summary>
    public const int Gun = First, Pack = First + 1, Barrel = First + 2;

    private static readonly Paint
        s_fuel = Paint.Hex(0xE8701C, 0.5f),
        s_green = Paint.Hex(0x38E060, 0, 0.5f);

    /// <summary>Height of the hips, where the upper body rotates.</summary>
    public const float Hip = 1.95f;

    /// <summary>Distance of each weapon's muzzle in front of the hips.</summary>
    public const float RifleLength = 2.7f, PistolLength = 1.75f, FlameLength = 2.3f, MinigunLength = 2.75f;

    private const float Side = 0.42f, MuzzleHeight = 3;         // height above the feet
    private const float UpperArm = 0.78f, LowerArm = 0.8f;

    private static readonly Vector3 s_shoulder = new(0.98f, 1.3f, 0.02f), s_gunJoint = new(Side, MuzzleHeight - Hip, 0.35f);

    /// <summary>Soldier with a long rifle.</summary>
    public static Creature Rifleman => field ??= Make("rifleman", Rifle, SmallPack, Crest);

    /// <summary>Medic with a green cross on the backpack.</summary>
    public static Creature Medic => field ??= Make("medic", Pistol, MedicalPack, GreenCrest);

    /// <summary>Soldier with a flamethrower and two tanks.</summary>
    public static Creature FlameTrooper => field ??= Make("flame trooper", Nozzle, Tanks, Hood);

    /// <summary>Soldier with a minigun and an ammunition drum.</summary>
    public static Creature Minigunner => field ??= Make("minigunner", MinigunHousing, Drum, Crest, Barrels);

    /// <summary>Worker with a white hard hat and a drill.</summary>
    public static Creature Worker => field ??= Make("worker", Drill, SmallPack, HardHat);

    /// <summary>Position of a muzzle relative to the hips.</summary>
    public static Vector3 MuzzleAt(float length) => new(Side, MuzzleHeight - Hip, length);

    private static Creature Make(string name, Shape gun, Shape pack, Shape helmet, Shape? barrel = null)
    {
        var rig = new Rig { Height = 4.5f, Footprint = 1.25f };
        Assemble(rig, new(Hip, new(0, 1.6f, 0.05f), s_shoulder, UpperArm, 0.42f, 0.92f), Chest, helmet, Arm, Hand, Thigh, Shin);
        rig.Add(gun, Torso, s_gunJoint.X, s_gunJoint.Y, s_gunJoint.Z);
        rig.Add(pack, Torso, 0, 1, -0.5f);
        if (barrel is not null)
            rig.Add(barrel, Gun, 0, 0, 0.75f);
        rig.Mark("Pelvis", Torso);
        return new Creature
        {
            Name = name,
            Body = BodyPlan.Biped,
            Variants = [rig],
            Pace = 10,
            Walks =
            [
                new Gait("run", 6.4f, Walk(new(46, 74, 17, -30, -60, 6, 0.16f, Spread: 4), Carry), Condition.Is("running")),
                new Gait("aim", 10, (pose, _, _) => Aim(pose), Condition.Is("aim_mode")),
            ],
            Idle = Stand(new(0, 0, 5, -30, -60, 0, 0, Spread: 4), Carry),
            Attacks = [new Attack(new AnimationClip("attack-1", 0.5f, Shake), 0)],
            AttackTrigger = null,
        };
    }

    /// <summary>Holds the gun across the chest.</summary>
    private static void Carry(Pose pose, float angle, float own)
    {
        pose.Set(Gun, 16 + (3 * MathF.Sin(angle)), -38);
        Hold(pose);
    }

    private static void Aim(Pose pose)
    {
        const float Lean = 9;
        pose.Lean(Lean);
        pose.Set(ThighR, 24, 0, 7);
        pose.Set(ShinR, 14);
        pose.Set(ThighL, -34, 0, -7);
        pose.Set(ShinL, 40);
        pose.Shift[Torso] = new Vector3(0, -0.16f, 0);
        pose.Set(Gun, -Lean);
        pose.Shift[Gun] = new Vector3(0, 0.16f, 0);
        Hold(pose);
    }

    /// <summary>Recoil during a burst.</summary>
    private static void Shake(Pose pose, float time, float own)
    {
        Aim(pose);
        float kick = MathF.Abs(MathF.Sin(time * 5 * MathF.PI)) * (1 - (time * time));
        pose.Shift[Gun] += new Vector3(0, 0.03f * kick, -0.28f * kick);
        pose.Set(Torso, 9 - (5 * kick), 3 * kick);
        Hold(pose);
    }

    /// <summary>Moves both hands to the gun.</summary>
    private static void Hold(Pose pose)
    {
        Vector3 gun = s_gunJoint + pose.Shift[Gun];
        Reach(pose, ArmR, s_shoulder, gun + Vector3.Transform(new Vector3(0.05f, -0.2f, -0.1f), pose.Turn[Gun]));
        Reach(pose, ArmL, s_shoulder * new Vector3(-1, 1, 1), gun + Vector3.Transform(new Vector3(-0.1f, -0.15f, 0.75f), pose.Turn[Gun]));
    }

    /// <summary>Bends an arm so that its hand reaches a point. The elbow points down and outwards.</summary>
    private static void Reach(Pose pose, int arm, Vector3 shoulder, Vector3 point)
    {
        Vector3 way = point - shoulder, direction = way.Normalized();
        float distance = MathF.Min(way.Length(), UpperArm + LowerArm - 0.01f);
        float along = ((distance * distance) + (UpperArm * UpperArm) - (LowerArm * LowerArm)) / (2 * distance);
        Vector3 outwards = new(MathF.Sign(shoulder.X), -1.5f, 0);
        Vector3 bend = (outwards - (Vector3.Dot(outwards, direction) * direction)).Normalized();
        Vector3 elbow = (direction * along) + (bend * MathF.Sqrt(MathF.Max(0, (UpperArm * UpperArm) - (along * along))));
        pose.Turn[arm] = Rotations.FromTo(-Vector3.UnitY, elbow.Normalized());
        pose.Turn[arm + 1] = Quaternion.Conjugate(pose.Turn[arm]) * Rotations.FromTo(-Vector3.UnitY, ((direction * distance) - elbow).Normalized());
    }

    private static Shape Chest { get; } = Hard(Yellow, b =>
    {
        b.Fill = Gunmetal;
        b.Box(new(0, -0.02f, 0), new(1.02f, 0.5f, 0.74f), 0.12f);
        b.Fill = Dark;
        b.Box(new(0, 0.34f, 0), new(0.82f, 0.4f, 0.6f), 0.08f);
        b.Fill = Yellow;
        b.Box(new(0, 0.98f, 0.06f), new(1.4f, 1.0f, 1.0f), 0.2f, new(1.12f, 0.86f));
        b.Fill = Blue;
        b.Box(new(0, 1.04f, 0.52f), new(0.92f, 0.56f, 0.26f), 0.09f, new(1.1f, 0.6f));
        b.Fill = Cyan;
        b.Box(0, 1.18f, 0.66f, 0.42f, 0.16f, 0.1f, 0.02f);
    });

    private static Shape Arm { get; } = Hard(Gunmetal, b =>
    {
        b.Limb(default, new(0, -0.78f, 0), 0.25f, 0.22f);
        b.Fill = Yellow;
        b.Box(new(0, 0.02f, 0), new(0.74f, 0.62f, 0.86f), 0.18f, new(0.74f, 0.74f));
        b.Fill = Blue;
        b.Box(0, 0.32f, 0, 0.42f, 0.12f, 0.56f, 0.04f);
    });

    private static Shape Hand { get; } = Hard(Blue, b =>
    {
        b.Limb(default, new(0, -0.62f, 0), 0.24f, 0.27f);
        b.Fill = Gunmetal;
        b.Box(0, -0.82f, 0, 0.38f, 0.36f, 0.38f, 0.08f);
    });

    private static Shape Thigh { get; } = Hard(Gunmetal, b =>
    {
        b.Limb(default, new(0, -0.92f, 0), 0.36f, 0.28f);
        b.Fill = BlueDark;
        b.Box(new(0.02f, -0.42f, 0.16f), new(0.56f, 0.66f, 0.42f), 0.12f);
    });

    private static Shape Shin { get; } = Hard(BlueDark, b =>
    {
        b.Box(new(0, -0.38f, 0.02f), new(0.5f, 0.84f, 0.56f), 0.13f, new(1.1f, 1.1f));
        b.Fill = Dark;
        b.Box(new(0, -0.86f, 0.14f), new(0.58f, 0.34f, 0.98f), 0.1f);
    });

    /// <summary>Helmet with a blue crest.</summary>
    private static Shape Crest { get; } = Helmet(Cyan, b =>
    {
        b.Fill = Blue;
        b.Box(new(0, 0.92f, -0.1f), new(0.3f, 0.26f, 1.16f), 0.08f, new(0.8f, 0.8f));
    });

    private static Shape GreenCrest { get; } = Helmet(Cyan, b =>
    {
        b.Fill = Paint.Hex(0x28B84C, 0.3f);
        b.Box(new(0, 0.9f, -0.08f), new(0.34f, 0.16f, 0.98f), 0.05f);
    });

    /// <summary>Closed helmet with a filter.</summary>
    private static Shape Hood { get; } = Helmet(Amber, b =>
    {
        b.Fill = s_fuel;
        b.Box(new(0, 0.9f, -0.1f), new(0.84f, 0.2f, 0.9f), 0.08f, new(0.8f, 0.8f));
        b.Fill = Gunmetal;
        b.Rod(new(0, 0.12f, 0.45f), new(0, 0.02f, 0.92f), 0.24f, 0.2f, 7);
    });

    private static Shape HardHat { get; } = Helmet(Cyan, b =>
    {
        b.Fill = White;
        b.Box(new(0, 0.86f, -0.02f), new(1.24f, 0.34f, 1.34f), 0.14f, new(0.7f, 0.7f));
    });

    private static Shape Helmet(Paint visor, Action<MeshBuilder> more) => Hard(Yellow, b =>
    {
        b.Fill = Gunmetal;
        b.Rod(new(0, -0.15f, 0), new(0, 0.2f, 0), 0.26f, 0.26f, 6);
        b.Fill = Yellow;
        b.Box(new(0, 0.46f, 0), new(1.08f, 0.92f, 1.14f), 0.26f, new(0.84f, 0.84f));
        b.Fill = Dark;
        b.Box(new(0, 0.42f, 0.42f), new(0.92f, 0.42f, 0.42f), 0.1f);
        b.Fill = visor;
        b.Box(0, 0.46f, 0.6f, 0.72f, 0.2f, 0.14f, 0.03f);
        more(b);
    });

    private static Shape Rifle { get; } = Hard(Gunmetal, b =>
    {
        b.Box(new(0, -0.02f, 0.25f), new(0.36f, 0.5f, 1.7f), 0.08f);
        b.Fill = White;
        b.Box(0, 0.2f, 0.5f, 0.4f, 0.2f, 1.1f, 0.05f);
        b.Fill = Cyan;
        b.Box(0, 0.32f, 0.55f, 0.15f, 0.08f, 0.8f, 0.02f);
        b.Fill = Dark;
        b.Box(new(0, -0.42f, 0.55f), new(0.26f, 0.5f, 0.4f), 0.05f, lean: new(0, 0.1f));
        b.Fill = Steel;
        b.Rod(new(0, 0, 1.0f), new(0, 0, 2.2f), 0.16f, 0.16f, 7);
        b.Fill = Gunmetal;
        b.Rod(new(0, 0, 1.95f), new(0, 0, 2.35f), 0.23f, 0.23f, 7);
    });

    private static Shape Pistol { get; } = Hard(Gunmetal, b =>
    {
        b.Box(new(0, 0, 0.45f), new(0.34f, 0.42f, 1.0f), 0.08f);
        b.Fill = White;
        b.Box(0, 0.2f, 0.45f, 0.38f, 0.16f, 0.8f, 0.04f);
        b.Fill = Steel;
        b.Rod(new(0, 0, 0.9f), new(0, 0, 1.4f), 0.15f, 0.15f, 7);
    });

    private static Shape Nozzle { get; } = Hard(Gunmetal, b =>
    {
        b.Box(new(0, 0, 0.1f), new(0.4f, 0.46f, 1.2f), 0.1f);
        b.Fill = s_fuel;
        b.Rod(new(0, -0.02f, 0.5f), new(0, -0.02f, 1.1f), 0.3f, 0.3f, 8);
        b.Fill = Steel;
        b.Rod(new(0, 0, 1.0f), new(0, 0, 1.7f), 0.15f, 0.15f, 7);
        b.Fill = Copper;
        b.Rod(new(0, 0, 1.6f), new(0, 0, 1.95f), 0.17f, 0.34f, 8);
        b.Fill = Amber;
        b.Rod(new(0, -0.26f, 1.7f), new(0, -0.26f, 1.9f), 0.09f, 0.09f, 5);
    });

    private static Shape Drill { get; } = Hard(Yellow, b =>
    {
        b.Box(new(0, 0, 0.3f), new(0.46f, 0.5f, 0.9f), 0.1f);
        b.Fill = Steel;
        b.Spike(new(0, 0, 0.7f), new(0, 0, 1.7f), 0.3f, Cyan, sides: 6);
    });

    private static Shape MinigunHousing { get; } = Hard(Yellow, b =>
    {
        b.Box(new(0, 0, 0.15f), new(0.78f, 0.74f, 1.2f), 0.14f);
        b.Fill = White;
        b.Box(0, 0.4f, 0.1f, 0.5f, 0.16f, 0.9f, 0.05f);
        b.Fill = Gunmetal;
        b.Rod(new(0, 0, 0.65f), new(0, 0, 0.85f), 0.42f, 0.42f, 8);
    });

    /// <summary>Barrels of the minigun, which rotate around the z axis.</summary>
    private static Shape Barrels { get; } = Hard(Steel, b =>
    {
        for (int i = 0; i < 4; i++)
        {
            (float y, float x) = MathF.SinCos((i + 0.5f) * MathF.PI / 2);
            b.Rod(new(x * 0.24f, y * 0.24f, 0), new(x * 0.24f, y * 0.24f, 1.6f), 0.13f, 0.13f, 6);
        }
        b.Fill = Gunmetal;
        b.Rod(new(0, 0, 0.5f), new(0, 0, 0.7f), 0.42f, 0.42f, 8);
        b.Rod(new(0, 0, 1.3f), new(0, 0, 1.5f), 0.42f, 0.42f, 8);
    });

    private static Shape SmallPack { get; } = Hard(Blue, b =>
    {
        b.Box(new(0, 0, -0.18f), new(0.98f, 0.9f, 0.5f), 0.12f, new(0.9f, 0.8f));
        b.Fill = BlueDark;
        b.Box(0, -0.1f, -0.42f, 0.6f, 0.44f, 0.14f, 0.04f);
        b.Fill = Cyan;
        b.Box(0, 0.28f, -0.42f, 0.5f, 0.15f, 0.1f, 0.02f);
    });

    private static Shape MedicalPack { get; } = Hard(Yellow, b =>
    {
        b.Box(new(0, 0.16f, -0.42f), new(1.5f, 1.56f, 0.92f), 0.2f, new(0.92f, 0.86f));
        b.Fill = White;
        b.Box(0, 0.16f, -0.87f, 1.2f, 1.2f, 0.1f, 0.03f);
        b.Fill = s_green;
        b.Box(0, 0.16f, -0.92f, 0.34f, 1.02f, 0.12f, 0.03f);
        b.Box(0, 0.16f, -0.92f, 1.02f, 0.34f, 0.12f, 0.03f);
        b.Box(0, 0.94f, -0.4f, 0.86f, 0.1f, 0.28f, 0.03f);
        b.Box(0, 0.94f, -0.4f, 0.28f, 0.1f, 0.66f, 0.03f);
    });

    private static Shape Tanks { get; } = Hard(s_fuel, b =>
    {
        b.Crease(60);
        b.Mirrored(() =>
        {
            b.Fill = s_fuel;
            b.Lathe(10, new(0.47f, -0.72f, -0.42f), new(0.26f, -0.05f), new(0.44f, 0.16f), new(0.44f, 1.5f), new(0.3f, 1.76f), new(0, 1.82f));
            b.Fill = White;
            b.Lathe(10, new(0.47f, -0.72f, -0.42f), new(0.47f, 0.66f), new(0.47f, 0.96f), new(0.4f, 0.97f));
            b.Fill = Gunmetal;
            b.Rod(new(0.47f, 1.0f, -0.42f), new(0.47f, 1.26f, -0.42f), 0.14f, 0.14f, 6);
        });
        b.Crease(42);
        b.Fill = Gunmetal;
        b.Box(0, 0.1f, -0.14f, 0.9f, 0.7f, 0.34f, 0.06f);
        b.Rod(new(-0.47f, 1.2f, -0.42f), new(0.47f, 1.2f, -0.42f), 0.1f, 0.1f, 5);
    });

    private static Shape Drum { get; } = Hard(Gunmetal, b =>
    {
        b.Rod(new(-0.72f, 0.14f, -0.5f), new(0.72f, 0.14f, -0.5f), 0.76f, 0.76f, 12);
        b.Fill = Yellow;
        b.Rod(new(-0.82f, 0.14f, -0.5f), new(-0.5f, 0.14f, -0.5f), 0.82f, 0.82f, 12);
        b.Rod(new(0.5f, 0.14f, -0.5f), new(0.82f, 0.14f, -0.5f), 0.82f, 0.82f, 12);
        b.Fill = White;
        b.Rod(new(-0.18f, 0.14f, -0.5f), new(0.18f, 0.14f, -0.5f), 0.8f, 0.8f, 12);
    });
}
