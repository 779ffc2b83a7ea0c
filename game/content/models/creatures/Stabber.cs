using static Biped;
using static CreatureKit;

public static partial class Creatures
{
    private const int BoomR = First, ScytheR = First + 1, BoomL = First + 2, ScytheL = First + 3;

    /// <summary>Enemy with two scythes that grow from its back over its head.</summary>
    public static Creature Stabber => field ??= MakeStabber();

    private static Creature MakeStabber()
    {
        Movement idle = Stand(new(0, 0, 18, 10, -50, 0, 0), HoldScythes);
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "stabber",
            Body = BodyPlan.Biped,
            Variants = StabberLooks(),
            Pace = 9,
            Walks =
            [
                new Gait("run", 6.6f, Walk(new(42, 68, 26, 20, -50, 18, 0.16f), HoldScythes), Condition.Is("run")),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Make("both scythes", p =>
                {
                    p.Lean(-14);
                    SwingScythes(p, -62, -44, -40, -40);
                    p.Lunge(-0.4f, 18);
                },
                p =>
                {
                    p.Lean(44);
                    SwingScythes(p, 26, 26, 34, 34);
                    p.Lunge(1.1f, 34);
                }),
                strikes.Make("one after the other", p =>
                {
                    p.Lean(4, 34);
                    SwingScythes(p, -70, -10, -44, 10);
                },
                p =>
                {
                    p.Lean(36, -30);
                    SwingScythes(p, 34, -56, 30, -30);
                    p.Lunge(1.0f, 30);
                },
                follow: p =>
                {
                    p.Lean(36, 26);
                    SwingScythes(p, -40, 34, 0, 30);
                }),
            ],
        };
    }

    private static void HoldScythes(Pose p, float angle, float own)
    {
        float swing = 5 * MathF.Sin(angle + own * 3);
        p.Set(BoomR, -42 + swing, 0, -34);
        p.Set(BoomL, -42 - swing, 0, 34);
        p.Set(ScytheR, 22 - swing, 10);
        p.Set(ScytheL, 22 + swing, -10);
    }

    private static void SwingScythes(Pose p, float right, float left, float tipRight, float tipLeft)
    {
        p.Set(BoomR, right, 0, -30);
        p.Set(BoomL, left, 0, 30);
        p.Set(ScytheR, tipRight, -6);
        p.Set(ScytheL, tipLeft, 6);
    }

    private static Rig[] StabberLooks()
    {
        Paint skin = Paint.Hex(0xE0306C, 0.12f), dark = Paint.Hex(0x661840, 0.08f), light = Paint.Hex(0xFF5C8C, 0.12f);
        Shape torso = Skin(skin, b =>
        {
            b.Tower(8, new(0, -0.40f, 0, 0.50f, 0.44f, dark), new(0, 0.45f, 0.05f, 0.52f, 0.44f, dark), new(0, 1.25f, 0.25f, 0.86f, 0.62f, skin),
                new(0, 1.75f, 0.35f, 0.74f, 0.54f, light), new(0, 1.95f, 0.45f, 0.30f, 0.28f, dark));
            b.Fill = EmberDim;
            b.Ball(new(0, 1.35f, -0.32f), new(0.42f, 0.42f, 0.28f), 6, 4, Ember);
        });
        Shape Hood(int look) => Skin(light, b =>
        {
            b.Ball(new(0, 0.35f, 0.2f), new(0.50f, 0.52f, 0.60f), 7, 5, dark);
            b.Fill = dark;
            if (look == 0)
                b.Spike(new(0, 0.55f, 0.1f), new(0, 0.95f, -1.1f), 0.42f, skin, 6);
            else
                b.Mirrored(() => b.Spike(new(0.25f, 0.6f, 0.1f), new(0.55f, 1.2f, -0.6f), 0.26f, Bone, 4));
            b.Eyes(0.22f, 0.38f, 0.70f, 0.17f);
        });
        Shape[] heads = [Hood(0), Hood(1)];
        Shape arm = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -0.9f, 0), 0.24f, 0.18f, 6));
        Shape hand = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -0.75f, 0), 0.19f, 0.24f, 6, dark));
        Shape thigh = Skin(dark, b => b.Limb(Vector3.Zero, new(0, -1.15f, 0), 0.38f, 0.28f, 6));
        Shape shin = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.85f, 0), 0.27f, 0.18f, 6, dark);
            b.Fill = dark;
            b.Box(new(0, -1.05f, 0.2f), new(0.36f, 0.26f, 0.8f), 0.08f);
        });
        Shape boom = Soft(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, 1.7f, 0), 0.30f, 0.24f, 6, light);
            b.Weather();
        });
        // forward, bent down at the tip
        Shape scythe = Soft(BoneDark, b => b.Loft([new(0, -0.15f, -0.75f, 0.10f, 0.08f, BoneDark), new(0, 0.10f, -0.1f, 0.42f, 0.20f, BoneDark),
            new(0, 0.35f, 1.0f, 0.46f, 0.16f, Bone), new(0, 0.15f, 2.2f, 0.34f, 0.12f, Bone),
            new(0, -0.55f, 3.4f, 0.03f, 0.03f, Bone)], 4, Vector3.UnitX, Vector3.UnitY));
        return Looks(2, Head, look =>
        {
            var rig = new Rig { Height = 5.0f, Footprint = 1.5f, Tint = look == 0 ? Vector3.One : new(1, 0.80f, 0.86f) };
            Biped.Assemble(rig, new(2.32f, new(0, 1.85f, 0.5f), new(0.84f, 1.50f, 0.28f), 0.9f, 0.36f, 1.15f, 1.25f), torso, heads[look], arm, hand,
                thigh, shin);
            for (int side = 1; side >= -1; side -= 2)
                rig.Add(scythe, rig.Add(boom, Torso, side * 0.42f, 1.45f, -0.25f), 0, 1.7f, 0);
            return rig;
        });
    }
}
