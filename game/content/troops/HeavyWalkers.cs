using static ArmourKit;
using static Biped;

/// <summary>Model of the heavy walker: a gun turret on two legs.</summary>
public static class HeavyWalkers
{
    /// <summary>Height of the hips, where the turret rotates.</summary>
    public const float Hip = 3.5f;

    /// <summary>End of the right barrel, relative to the hips.</summary>
    public static readonly Vector3 RightMuzzle = new(1.75f, -0.5f, 3.9f);

    public static Creature Model => field ??= Make();

    private static Creature Make()
    {
        var rig = new Rig { Height = 7, Footprint = 2.3f };
        var build = new Build(Hip, new(0, 1.9f, 0.5f), new(1.75f, 0.9f, 0), 0, 1.05f, 1.7f);
        Assemble(rig, build, Hull, Sensor, Mount, Barrel, Thigh, Shin);
        rig.Mark("Pelvis", Torso);
        Movement idle = Stand(new(0, 0, 0, 0, 0, 0, 0, Spread: 0), Aim);
        return new Creature
        {
            Name = "heavy walker",
            Body = BodyPlan.Biped,
            Variants = [rig],
            Pace = 10,
            Walks = [new Gait("run", 9, Walk(new(36, 52, 5, 0, 0, 0, 0.3f, Spread: 0), Aim), Condition.Is("running"))],
            Idle = idle,
            Attacks = [Shot(idle, "attack-1", HandR), Shot(idle, "attack-2", HandL)],
            AttackTrigger = null,
            Parameters = ["aim_mode"],
        };
    }

    /// <summary>Keeps the barrels level.</summary>
    private static void Aim(Pose pose, float angle, float own)
    {
        pose.Set(ArmR, 0);
        pose.Set(ArmL, 0);
        pose.Set(HandR, 0);
        pose.Set(HandL, 0);
    }

    private static Attack Shot(Movement idle, string name, int barrel) => new(new AnimationClip(name, 0.35f, (pose, time, own) =>
    {
        idle(pose, 0, own);
        float kick = (1 - time) * (1 - time);
        pose.Shift[barrel] = new Vector3(0, 0, -0.9f * kick);
        pose.Set(Torso, -5 * kick, (barrel == HandR ? 6 : -6) * kick);
    }), 0);

    private static Shape Hull { get; } = Hard(Yellow, b =>
    {
        b.Fill = Gunmetal;
        b.Lathe(10, new(0, -0.5f, 0), new(1.2f, 0), new(1.3f, 0.5f), new(0, 0.6f));
        b.Fill = Yellow;
        b.Box(new(0, 1.15f, -0.1f), new(2.6f, 1.9f, 3.1f), 0.4f, new(0.76f, 0.74f));
        b.Fill = Dark;
        b.Box(new(0, 2.1f, -0.5f), new(0.7f, 0.3f, 1.6f), 0.1f);
        b.Fill = Blue;
        b.Box(new(0, 0.8f, 1.42f), new(1.7f, 0.8f, 0.4f), 0.12f);
        b.Fill = Dark;
        b.Mirrored(() => b.Lathe(8, new(0.7f, 0, -1.35f), new(0.36f, 1.2f), new(0.36f, 2.7f), new(0.24f, 2.7f), new(0.2f, 2.2f)));
        b.Fill = Signal;
        b.Box(0, 1.05f, -1.62f, 1.5f, 0.28f, 0.14f, 0.03f);
    });

    private static Shape Sensor { get; } = Hard(Gunmetal, b =>
    {
        b.Box(new(0, 0.1f, 0.4f), new(1.3f, 0.7f, 1.0f), 0.16f, new(0.8f, 0.8f));
        b.Fill = Cyan;
        b.Box(0, 0.14f, 0.9f, 0.95f, 0.24f, 0.14f, 0.03f);
    });

    private static Shape Mount { get; } = Hard(Yellow, b =>
    {
        b.Box(new(0, 0, 0), new(1.1f, 1.2f, 1.9f), 0.22f, new(0.8f, 0.85f));
        b.Fill = Dark;
        b.Box(0, 0.6f, 0, 0.6f, 0.14f, 1.3f, 0.05f);
        b.Fill = Gunmetal;
        b.Rod(new(0, 0, 0.8f), new(0, 0, 1.4f), 0.48f, 0.48f, 10);
    });

    private static Shape Barrel { get; } = Hard(Steel, b =>
    {
        b.Tube(0, 0, 0.8f, 2.9f, 0.36f, 0.34f, 0.2f, 10);
        b.Fill = Gunmetal;
        b.Hoop(0, 0, 3.4f, 0.52f, 0.6f, 10);
        b.Fill = Signal;
        b.Hoop(0, 0, 2.0f, 0.44f, 0.3f, 10);
    });

    private static Shape Thigh { get; } = Hard(Gunmetal, b =>
    {
        b.Limb(default, new(0, -1.7f, 0), 0.6f, 0.46f, 8);
        b.Fill = BlueDark;
        b.Box(new(0.08f, -0.8f, 0.2f), new(0.95f, 1.3f, 0.8f), 0.18f);
    });

    private static Shape Shin { get; } = Hard(BlueDark, b =>
    {
        b.Box(new(0, -0.7f, 0), new(0.84f, 1.5f, 0.9f), 0.2f, new(1.15f, 1.15f));
        b.Fill = Yellow;
        b.Box(0, 0, 0.42f, 0.7f, 0.5f, 0.3f, 0.1f);
        b.Fill = Dark;
        b.Box(new(0, -1.58f, 0.22f), new(1.25f, 0.44f, 2.0f), 0.14f, new(0.8f, 0.8f));
    });
}
