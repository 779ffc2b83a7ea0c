using static Biped;
using static CreatureKit;

public static partial class Creatures
{
    /// <summary>Bent runner with arms that end in long blades.</summary>
    public static Creature Claw => field ??= MakeClaw();

    private static Creature MakeClaw()
    {
        Movement idle = Stand(new(0, 0, 18, -36, -30, 0, 0, 36));
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "claw",
            Body = BodyPlan.Biped,
            Variants = ClawLooks(),
            Pace = 8,
            Walks =
            [
                new Gait("Run1", 6.8f, Walk(new(44, 70, 22, -52, -22, 20, 0.16f, 38)), Condition.Is("run")),
                new Gait("Run2", 7.5f, Walk(new(48, 76, 34, -30, -30, 34, 0.18f, 52)), Condition.Is("run"), Condition.Equals("run_variant", 2)),
                new Gait("Walk1", 4.8f, Walk(new(30, 44, 16, -40, -30, 12, 0.10f, 34)), Condition.Is("walk")),
                new Gait("Walk2", 4.6f, Walk(new(28, 40, 26, -64, -10, 8, 0.10f, 30)), Condition.Is("walk"),
                    Condition.Equals("walk_variant", 2)),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Make("scissors", p =>
                {
                    p.Lean(-8);
                    p.Reach(-70, 78, -10);
                    p.Lunge(-0.4f, 20);
                },
                p =>
                {
                    p.Lean(40);
                    p.Both(ArmR, ArmL, -92, -34);
                    p.Both(HandR, HandL, -4);
                    p.Lunge(1.2f, 36);
                }),
                strikes.Slam("stab", 1.3f, 8, 0),
            ],
        };
    }

    private static Rig[] ClawLooks()
    {
        Paint skin = Paint.Hex(0xF83044, 0.10f), dark = Paint.Hex(0x741A3E, 0.08f);
        Shape torso = Skin(skin, b =>
        {
            b.Tower(8, new(0, -0.40f, 0, 0.52f, 0.45f, dark), new(0, 0.50f, 0.15f, 0.58f, 0.48f, skin), new(0, 1.40f, 0.55f, 1.05f, 0.68f, skin),
                new(0, 1.85f, 0.75f, 0.80f, 0.55f, skin.Lighter(1.15f)), new(0, 2.0f, 0.95f, 0.32f, 0.28f, dark));
            b.Fill = Bone;
            for (int i = 0; i < 3; i++)
                b.Spike(new(0, 0.6f + i * 0.50f, -0.25f + i * 0.16f), new(0, 1.15f + i * 0.54f, -0.85f + i * 0.13f), 0.20f, Bone);
            b.Fill = EmberDim;
            b.Mirrored(() => b.Ball(new(0.42f, 1.25f, 0.02f), new(0.20f, 0.42f, 0.16f), 5, 3, Ember));
        });
        Shape Skull(int look) => Skin(skin, b =>
        {
            b.Limb(new(0, 0.25f, 0), new(0, 0.25f, 0.75f), 0.48f, 0.34f, 7);
            b.Fill = look == 0 ? Bone : dark;
            b.Limb(new(0, 0.42f, 0.05f), new(0, 0.40f, 0.65f), 0.40f, 0.26f, 6);
            if (look == 1)
            {
                b.Fill = BoneDark;
                b.Mirrored(() => b.Spike(new(0.30f, 0.55f, 0.2f), new(0.85f, 1.15f, -0.9f), 0.22f, Bone));
            }
            b.Eyes(0.26f, 0.34f, 0.95f, 0.16f);
        });
        Shape[] heads = [Skull(0), Skull(1)];
        Shape arm = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -1.1f, 0), 0.30f, 0.24f, 6));
        Shape hand = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.8f, 0), 0.26f, 0.36f, 6, dark);
            b.Fill = BoneDark;
            for (int i = -1; i <= 1; i++)
                b.Spike(new(i * 0.20f, -0.85f, 0), new(i * 0.55f, -3.0f + 0.35f * i * i, 0.55f), 0.24f, Bone);
        });
        Shape thigh = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -1.15f, 0), 0.38f, 0.26f, 6, dark));
        Shape shin = Skin(dark, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.85f, 0), 0.24f, 0.16f, 6);
            b.Box(new(0, -1.05f, 0.22f), new(0.34f, 0.24f, 0.8f), 0.08f);
        });
        return Looks(2, Head, look =>
        {
            var rig = new Rig { Height = 4.9f, Footprint = 1.5f, Tint = look == 0 ? Vector3.One : new(0.86f, 0.80f, 1) };
            Biped.Assemble(rig, new(2.32f, new(0, 1.85f, 1.0f), new(1.02f, 1.50f, 0.60f), 1.1f, 0.40f, 1.15f, 1.25f), torso, heads[look], arm, hand,
                thigh, shin);
            return rig;
        });
    }
}
