using static CreatureKit;

public static partial class Creatures
{
    private const int RBody = 0, RNeck = 1, RHead = 2, RTail = 3, RTailTip = 4, RThighR = 5, RShinR = 6, RFootR = 7, RThighL = 8,
        RShinL = 9, RFootL = 10;

    /// <summary>Fast, low enemy with stripes and a long tail.</summary>
    public static Creature Raptor => field ??= MakeRaptor();

    private static Creature MakeRaptor()
    {
        Movement idle = (p, seconds, own) =>
        {
            Stride(p, seconds * 1.6f, 0.10f, 0);
            p.Set(RNeck, 22 + 6 * MathF.Sin(seconds * 1.3f), 22 * MathF.Sin(seconds * 0.7f + own * 6));
        };
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "raptor",
            Body = BodyPlan.Raptor,
            Variants = RaptorLooks(),
            Pace = 12.5f,
            Walks =
            [
                new Gait("walk1", 5.7f, (p, angle, _) => Stride(p, angle, 1.3f, 0), Condition.Is("walk")),
                new Gait("walk2", 6.1f, (p, angle, _) => Stride(p, angle, 1.42f, 22), Condition.Is("walk"), Condition.Equals("run_variant", 2)),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Make("snap", p =>
                {
                    p.Set(RBody, -12);
                    p.Set(RNeck, -38);
                    p.Set(RHead, 34);
                    p.Set(RTail, 20);
                },
                p =>
                {
                    p.Set(RBody, 16);
                    p.Set(RNeck, 62);
                    p.Set(RHead, -50);
                    p.Set(RTail, -20);
                    p.Shift[RBody] = new(0, -0.3f, 0.7f);
                }),
                strikes.Make("pounce", p =>
                {
                    p.Set(RBody, 12);
                    p.Shift[RBody] = new(0, -0.9f, -0.5f);
                    Spring(p, p.Shift[RBody], -40, 60, -30);
                },
                p =>
                {
                    p.Set(RBody, -34);
                    p.Shift[RBody] = new(0, 1.5f, 1.6f);
                    p.Set(RNeck, 50);
                    p.Set(RHead, -20);
                    Spring(p, p.Shift[RBody], -84, 20, 10);
                }),
            ],
        };
    }

    /// <param name="p">Pose to change.</param>
    /// <param name="angle">Angle in the cycle.</param>
    /// <param name="stretch">Reach of the legs.</param>
    /// <param name="low">Downward angle of the neck, in degrees.</param>
    private static void Stride(Pose p, float angle, float stretch, float low)
    {
        (float sine, float cosine) = MathF.SinCos(angle);
        p.Shift[RBody] = new Vector3(0, 0.14f * MathF.Cos(2 * angle), 0);
        p.Set(RBody, 3 * MathF.Sin(2 * angle) + low * 0.2f, 5 * sine, 4 * sine);
        p.Set(RNeck, 24 + low + 7 * MathF.Sin(2 * angle + 1), -5 * sine);
        p.Set(RHead, -10 - low - 6 * MathF.Sin(2 * angle + 1));
        p.Set(RTail, 4 * MathF.Sin(2 * angle), -14 * sine);
        p.Set(RTailTip, -6, -22 * MathF.Sin(angle - 0.9f));
        for (int i = 0; i < 2; i++)
        {
            float side = i == 0 ? 1 : -1;
            int leg = i == 0 ? RThighR : RThighL;
            float lift = MathF.Max(0, cosine * side) * stretch;
            float swing = sine * side * stretch;
            p.Set(leg, -38 * swing - 18 * lift + 8);
            p.Set(leg + 1, 34 * lift + 12 * swing);
            p.Set(leg + 2, -30 * lift + 20 * swing);
        }
    }

    private static void Spring(Pose p, Vector3 shift, float thigh, float shin, float foot)
    {
        foreach (int leg in (ReadOnlySpan<int>)[RThighR, RThighL])
        {
            p.Set(leg, thigh);
            p.Set(leg + 1, shin);
            p.Set(leg + 2, foot);
            p.Shift[leg] = shift;
        }
    }

    private static Rig[] RaptorLooks()
    {
        Paint skin = Paint.Hex(0xFF3E34, 0.12f), belly = Paint.Hex(0xFAE0D4, 0.1f), stripe = Paint.Hex(0x481030, 0.1f);
        Paint Striped(Vector3 p, Vector3 n, Paint old, float scale, float shift) =>
            old.Glow > 0 || old.Color == Bone.Color ? old
            : n.Y < -0.35f ? belly
            : n.Y > -0.1f && MathF.Sin(p.Z * scale + shift + MathF.Abs(p.X) * 1.6f) > 0.35f ? stripe
            : old;
        Shape body = Soft(skin, b =>
        {
            b.Trunk(8, new(0, 0.05f, -1.75f, 0.48f, 0.50f, skin), new(0, 0.05f, -1.2f, 0.72f, 0.74f, skin), new(0, 0.05f, -0.6f, 0.86f, 0.88f, skin),
                new(0, 0.08f, 0, 0.86f, 0.86f, skin), new(0, 0.14f, 0.6f, 0.80f, 0.80f, skin), new(0, 0.25f, 1.2f, 0.64f, 0.66f, skin),
                new(0, 0.40f, 1.65f, 0.42f, 0.46f, skin));
            b.Repaint((p, n, old) => Striped(p, n, old, 5.2f, 0));
            b.Fill = stripe;
            for (int i = 0; i < 5; i++)
                b.Spike(new(0, 0.72f, -1.3f + i * 0.6f), new(0, 1.35f, -1.75f + i * 0.6f), 0.20f, Bone);
            b.Fill = skin;
            b.Mirrored(() =>
            {
                b.Limb(new(0.6f, -0.15f, 1.1f), new(0.75f, -0.75f, 1.5f), 0.20f, 0.14f, 5);
                b.Fill = Bone;
                b.Spike(new(0.75f, -0.8f, 1.5f), new(0.75f, -1.2f, 1.95f), 0.13f);
                b.Fill = skin;
            });
            b.Weather();
        });
        Shape neck = Soft(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, 0.85f, 0.65f), 0.46f, 0.36f, 7);
            b.Weather();
        });
        Shape head = Soft(skin, b =>
        {
            b.Trunk(7, new(0, 0.05f, -0.35f, 0.36f, 0.38f, skin), new(0, 0.12f, 0.15f, 0.50f, 0.46f, skin), new(0, 0.04f, 0.85f, 0.34f, 0.30f, skin),
                new(0, -0.02f, 1.45f, 0.22f, 0.18f, skin.Lighter(1.1f)));
            b.Fill = stripe;
            b.Box(new(0, -0.30f, 0.72f), new(0.46f, 0.18f, 1.15f), 0.06f);
            b.Mirrored(() => b.Spike(new(0.28f, 0.42f, 0.0f), new(0.52f, 0.95f, -0.75f), 0.17f, Bone));
            b.Eyes(0.40f, 0.30f, 0.42f, 0.15f);
            b.Weather();
        });
        Shape tail = Soft(skin, b =>
        {
            b.Trunk(6, new(0, 0, -1.5f, 0.26f, 0.26f, skin), new(0, 0, -0.75f, 0.38f, 0.38f, skin), new(0, 0, 0.1f, 0.48f, 0.50f, skin));
            b.Repaint((p, n, old) => Striped(p, n, old, 4.6f, 1));
            b.Weather();
        });
        Shape tip = Soft(stripe, b => b.Spike(Vector3.Zero, new(0, 0.1f, -1.9f), 0.27f, Bone, 6));
        Shape thigh = Soft(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -1.05f, 0.35f), 0.58f, 0.30f, 6);
            b.Weather();
        });
        Shape shin = Soft(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.95f, -0.55f), 0.26f, 0.16f, 5, stripe);
            b.Weather();
        });
        Shape foot = Soft(stripe, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.55f, 0.30f), 0.16f, 0.15f, 5);
            b.Fill = Bone;
            for (int i = -1; i <= 1; i++)
                b.Spike(new(i * 0.12f, -0.60f, 0.30f), new(i * 0.34f, -0.70f, 0.95f), 0.12f);
        });
        // second variant: a sail on its back
        Shape sail = Soft(skin, b =>
        {
            b.Trunk(8, new(0, 0.05f, -1.75f, 0.48f, 0.50f, skin), new(0, 0.05f, -0.6f, 0.86f, 0.88f, skin), new(0, 0.14f, 0.6f, 0.80f, 0.80f, skin),
                new(0, 0.40f, 1.65f, 0.42f, 0.46f, skin));
            b.Repaint((p, n, old) => Striped(p, n, old, 5.2f, 0));
            b.Fill = stripe;
            for (int i = 0; i < 5; i++)
                b.Spike(new(0, 0.6f, -1.5f + i * 0.62f), new(0, 2.1f - 0.22f * (i - 2) * (i - 2), -2.0f + i * 0.62f), 0.36f, Ember, 4);
            b.Weather();
        });
        return Looks(2, RHead, look =>
        {
            var rig = new Rig { Height = 4.6f, Footprint = 1.8f, Tint = look == 0 ? Vector3.One : new(1, 0.74f, 0.82f) };
            rig.Add(look == 0 ? body : sail, -1, 0, 2.75f, 0);
            rig.Add(neck, RBody, 0, 0.40f, 1.5f);
            rig.Add(head, RNeck, 0, 0.95f, 0.75f);
            rig.Add(tail, RBody, 0, 0.05f, -1.6f);
            rig.Add(tip, RTail, 0, 0, -1.45f);
            rig.Add(thigh, -1, 0.70f, 2.60f, -0.25f);
            rig.Add(shin, RThighR, 0, -1.05f, 0.35f);
            rig.Add(foot, RShinR, 0, -0.95f, -0.55f);
            rig.Add(thigh, -1, -0.70f, 2.60f, -0.25f);
            rig.Add(shin, RThighL, 0, -1.05f, 0.35f);
            rig.Add(foot, RShinL, 0, -0.95f, -0.55f);
            return rig;
        });
    }
}
