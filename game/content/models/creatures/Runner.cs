using static Biped;
using static CreatureKit;

public static partial class Creatures
{
    /// <summary>Small, fast enemy that runs bent forward with its arms thrown back.</summary>
    public static Creature Runner => field ??= MakeRunner();

    private static Creature MakeRunner()
    {
        Movement idle = Stand(new(0, 0, 28, 16, -40, 0, 0, 20));
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "runner",
            Body = BodyPlan.Biped,
            Variants = RunnerLooks(),
            Pace = 11.5f,
            Walks =
            [
                new Gait("Run 1", 7.2f, Walk(new(52, 88, 50, 62, -14, 12, 0.22f, 26, -6)), Condition.Is("run")),
                new Gait("Run 2", 7.5f, Walk(new(54, 92, 42, 78, -8, 6, 0.26f, 42, -4)), Condition.Is("run"),
                    Condition.Equals("run_variant", 2)),
                new Gait("Run 3", 6.7f, Walk(new(48, 80, 58, 84, -26, 22, 0.18f, 30, -10)), Condition.Is("run"),
                    Condition.Equals("run_variant", 3)),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Make("leap", p =>
                {
                    p.Lean(52);
                    p.Reach(80, 30, -10);
                    p.Lunge(-0.6f, 46);
                },
                p =>
                {
                    p.Lean(14);
                    p.Set(Head, 4);
                    p.Reach(-120, 20, -10);
                    p.Lunge(1.6f, 20);
                    p.Rise(0.9f);
                    p.Set(ThighL, 46);
                }),
                strikes.Swipe("scratch", 1.0f),
            ],
        };
    }

    private static Rig[] RunnerLooks()
    {
        Paint skin = Paint.Hex(0xFF4C5C, 0.08f), dark = Paint.Hex(0x98204A, 0.06f), mane = Paint.Hex(0xF83C50, 0.1f), maneTip = Paint.Hex(0xFFDCD4, 0.1f);
        Shape torso = Skin(skin, b =>
        {
            b.Tower(7, new(0, -0.35f, 0, 0.46f, 0.40f, Cloth), new(0, 0.25f, 0, 0.48f, 0.40f, Cloth), new(0, 0.35f, 0, 0.44f, 0.38f, skin),
                new(0, 1.05f, 0.10f, 0.76f, 0.52f, skin), new(0, 1.40f, 0.15f, 0.62f, 0.46f, skin.Lighter(1.1f)),
                new(0, 1.55f, 0.22f, 0.28f, 0.26f, dark));
            b.Fill = EmberDim;
            b.Ball(new(0, 0.85f, -0.38f), new(0.28f, 0.40f, 0.18f), 5, 3, Ember);
        });
        Shape Skull(int look) => Skin(skin.Lighter(1.05f), b =>
        {
            b.Ball(new(0, 0.36f, 0.22f), new(0.56f, 0.54f, 0.66f), 8, 5, dark);
            b.Fill = dark;
            b.Box(new(0, 0.02f, 0.62f), new(0.60f, 0.26f, 0.55f), 0.1f);
            b.Fill = Bone;
            b.Box(new(0, 0.15f, 0.86f), new(0.44f, 0.12f, 0.12f), 0.03f);
            b.Eyes(0.25f, 0.42f, 0.76f, 0.15f);
            b.Fill = mane;
            // a cock's comb
            if (look == 0)
            {
                for (int i = -2; i <= 2; i++)
                    b.Blade(new(i * 0.16f, 0.70f - 0.05f * i * i, 0.25f), new(i * 0.42f, 1.10f - 0.08f * i * i, -0.95f),
                        new(i * 0.62f, 0.80f, -3.0f + 0.28f * i * i), 0.36f, 0.10f, maneTip);
            }
            else if (look == 1)
            {
                // two long ears
                b.Mirrored(() => b.Blade(new(0.35f, 0.65f, 0.15f), new(1.0f, 1.15f, -0.95f), new(1.45f, 1.0f, -2.8f), 0.50f, 0.10f, maneTip));
            }
            else
            {
                for (int i = 0; i < 3; i++)
                {
                    b.Fill = maneTip;
                    b.Spike(new(0, 0.66f - i * 0.16f, 0.42f - i * 0.34f), new(0, 1.95f - i * 0.22f, -0.75f - i * 0.80f), 0.46f, mane);
                }
            }
        });
        Shape[] heads = [Skull(0), Skull(1), Skull(2)];
        Shape arm = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -0.95f, 0), 0.27f, 0.21f, 6));
        Shape hand = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.85f, 0), 0.22f, 0.34f, 6, dark);
            b.Claws(-1.0f, 0.17f, 0.60f, 0.13f);
        });
        Shape thigh = Skin(Cloth, b => b.Limb(Vector3.Zero, new(0, -1.0f, 0), 0.36f, 0.26f, 6));
        Shape shin = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.75f, 0), 0.24f, 0.17f, 6, dark);
            b.Fill = dark;
            b.Box(new(0, -0.92f, 0.18f), new(0.34f, 0.24f, 0.74f), 0.08f);
        });
        return Looks(3, Head, look =>
        {
            Vector3 tint = look switch { 1 => new(1, 0.74f, 0.86f), 2 => new(1, 0.86f, 0.94f), _ => Vector3.One };
            var rig = new Rig { Height = 4.2f, Footprint = 1.3f, Tint = tint };
            Biped.Assemble(rig, new(2.02f, new(0, 1.50f, 0.24f), new(0.76f, 1.20f, 0.10f), 0.95f, 0.32f, 1.0f, 1.2f, 1.25f), torso, heads[look], arm, hand,
                thigh, shin);
            return rig;
        });
    }
}
