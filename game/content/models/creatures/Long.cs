using static Biped;
using static CreatureKit;

public static partial class Creatures
{
    /// <summary>Very tall enemy with long thin legs and arms, and a mask of bone.</summary>
    public static Creature Long => field ??= MakeLong();

    private static Creature MakeLong()
    {
        Movement idle = Stand(new(0, 0, 16, -10, -20, 0, 0),
            (p, seconds, own) => LiftElbows(p, 0, 84 + 3 * MathF.Sin(seconds * 2.2f + own * 6), 0));
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "long",
            Body = BodyPlan.Biped,
            Variants = LongLooks(),
            Pace = 7,
            Walks =
            [
                new Gait("Run1", 7.6f, Walk(new(30, 40, 6, -12, -22, 20, 0.16f), (p, angle, _) => LiftElbows(p, angle, 88, 0)),
                    Condition.Is("run")),
                new Gait("Run2", 8.6f, Walk(new(34, 50, 14, -46, -20, 14, 0.20f), (p, angle, _) => LiftElbows(p, angle, 104, -22)),
                    Condition.Is("run"), Condition.Equals("run_variant", 2)),
                new Gait("Run3", 8.1f, Walk(new(32, 44, 0, 12, -14, 34, 0.16f), (p, angle, _) => LiftElbows(p, angle, 74, 14)),
                    Condition.Is("run"), Condition.Equals("run_variant", 3)),
                new Gait("Run4", 8.2f, Walk(new(32, 56, 10, -70, -40, 10, 0.22f), (p, angle, _) => LiftElbows(p, angle, 118, -34)),
                    Condition.Is("run"), Condition.Equals("run_variant", 4)),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Slam("reap", 1.0f, 10),
                strikes.Make("kick", p =>
                {
                    p.Lean(-4);
                    p.Reach(-20, 50, -10);
                    p.Set(ThighR, 34);
                    p.Set(ShinR, 60);
                },
                p =>
                {
                    p.Lean(-24);
                    p.Reach(20, 60, -10);
                    p.Set(ThighR, -92);
                    p.Set(ShinR, 6);
                }),
            ],
        };
    }

    /// <summary>Lifts the upper arms sideways, with hanging forearms. No other enemy is that wide and thin.</summary>
    private static void LiftElbows(Pose p, float angle, float lift, float forward)
    {
        float swing = 10 * MathF.Sin(angle);
        p.Set(ArmR, 0, -forward - swing, lift + 0.5f * swing);
        p.Set(ArmL, 0, forward - swing, -lift + 0.5f * swing);
        p.Set(HandR, 0, 0, -lift + 8 + swing);
        p.Set(HandL, 0, 0, lift - 8 + swing);
    }

    private static Rig[] LongLooks()
    {
        Paint skin = Paint.Hex(0xFF5462, 0.06f), dark = Paint.Hex(0x8E2048, 0.06f);
        Shape torso = Skin(skin, b =>
        {
            b.Tower(8, new(0, -0.5f, 0, 0.50f, 0.42f, dark), new(0, 0.5f, 0.05f, 0.42f, 0.36f, skin), new(0, 1.5f, 0.20f, 0.62f, 0.48f, skin),
                new(0, 2.3f, 0.42f, 0.98f, 0.58f, skin), new(0, 2.65f, 0.5f, 0.62f, 0.42f, dark),
                new(0, 2.8f, 0.6f, 0.26f, 0.24f, dark));
            // ribs
            b.Fill = Bone;
            for (int i = 0; i < 3; i++)
                b.Box(new(0, 1.15f + i * 0.36f, 0.18f + i * 0.10f), new(1.15f + i * 0.22f, 0.13f, 0.92f + i * 0.1f), 0.05f);
        });
        Shape Mask(int look) => Skin(dark, b =>
        {
            b.Ball(new(0, 0.45f, 0.1f), new(0.52f, 0.62f, 0.56f), 7, 5);
            b.Fill = Bone;
            b.Ball(new(0, 0.52f, 0.32f), new(0.50f, look == 0 ? 0.66f : 0.95f, 0.42f), 7, 5);
            if (look == 0)
                b.Mirrored(() => b.Spike(new(0.34f, 0.85f, 0.1f), new(0.78f, 1.65f, -0.35f), 0.16f, BoneDark));
            else
            {
                b.Fill = BoneDark;
                b.Spike(new(0, 1.1f, 0.2f), new(0, 2.2f, -0.5f), 0.26f, Bone);
            }
            b.Eyes(0.22f, 0.48f, 0.68f, 0.15f, Ember);
        });
        Shape[] heads = [Mask(0), Mask(1)];
        Shape arm = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -1.75f, 0), 0.28f, 0.19f, 6, dark));
        Shape hand = Skin(dark, b =>
        {
            b.Limb(Vector3.Zero, new(0, -1.6f, 0), 0.21f, 0.27f, 6);
            b.Claws(-1.75f, 0.15f, 0.75f, 0.09f);
        });
        Shape thigh = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -1.75f, 0), 0.33f, 0.21f, 6, dark));
        Shape shin = Skin(dark, b =>
        {
            b.Limb(Vector3.Zero, new(0, -1.65f, 0), 0.21f, 0.15f, 6);
            b.Box(new(0, -1.85f, 0.18f), new(0.34f, 0.24f, 0.8f), 0.08f);
        });
        return Looks(2, Head, look =>
        {
            var rig = new Rig { Height = 7.6f, Footprint = 1.6f, Tint = look == 0 ? Vector3.One : new(0.98f, 0.84f, 0.84f) };
            Biped.Assemble(rig, new(3.72f, new(0, 2.75f, 0.62f), new(0.95f, 2.35f, 0.42f), 1.75f, 0.38f, 1.75f, 1.35f, 1.15f), torso, heads[look], arm, hand,
                thigh, shin);
            return rig;
        });
    }
}
