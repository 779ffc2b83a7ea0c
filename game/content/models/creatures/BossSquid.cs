using static CreatureKit;

public static partial class Creatures
{
    private const int Eyeball = 1, Lid = 2, BigArms = 3, BigArmCount = 8;

    /// <summary>Boss with one large eye that blinks, and glowing eggs below its skirt.</summary>
    public static Creature BossSquid => field ??= MakeBossSquid();

    private static Creature MakeBossSquid()
    {
        Movement idle = (p, seconds, own) => Glide(p, seconds, 0.3f, own);
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "boss squid",
            Body = BodyPlan.Squid,
            Variants = BossSquidLooks(),
            Pace = 3.5f,
            Walks =
            [
                new Gait("walk", 3.6f, (p, angle, own) => Glide(p, angle, 1, own), Condition.Is("walk")),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Make("shoot", p =>
                {
                    RaiseArms(p, -14, -34, 1.08f);
                    p.Shift[0].Y = 0.9f;
                    p.Set(Eyeball, -66);
                },
                p =>
                {
                    RaiseArms(p, 16, 26, 0.96f);
                    p.Shift[0] = new(0, -0.9f, -0.9f);
                    p.Set(Eyeball, -40);
                }, Strikes.Shot),
                strikes.Make("shoot and slam", p =>
                {
                    RaiseArms(p, -20, -60, 1.05f);
                    p.Shift[0].Y = 1.2f;
                },
                p =>
                {
                    RaiseArms(p, 20, 20, 1);
                    p.Shift[0].Y = -0.8f;
                }, Strikes.Shot),
            ],
            AttackTrigger = "shoot",
            Death = (strikes.Rest.With(p =>
            {
                for (int i = 0; i < BigArmCount; i++)
                    p.Set(BigArms + 3 * i, -24, (i + 0.5f) * 360 / BigArmCount);
                p.Shift[0].Y = -0.8f;
            }), strikes.Rest.With(p =>
            {
                Array.Clear(p.Shift);
                for (int i = 0; i < BigArmCount; i++)
                {
                    p.Set(BigArms + 3 * i, 52 + 14 * MathF.Sin(i * 2.1f), (i + 0.5f) * 360 / BigArmCount);
                    p.Set(BigArms + 3 * i + 1, 12, 24 * MathF.Sin(i * 4));
                    p.Set(BigArms + 3 * i + 2, 6, 30 * MathF.Cos(i * 3));
                }
                p.Set(Lid, -24);
            })),
        };
    }

    private static void Glide(Pose p, float angle, float stride, float own)
    {
        p.Shift[0] = new Vector3(0, 0.25f * MathF.Sin(2 * angle), 0);
        p.Set(0, 6 + 3 * MathF.Sin(2 * angle), 0, 4 * stride * MathF.Sin(angle));
        // the eye looks up at the player, and blinks; the lid rests behind it
        p.Set(Eyeball, -48 + 6 * MathF.Sin(angle * 0.7f), 12 * MathF.Sin(angle * 0.43f + own));
        float blink = MathF.Max(0, MathF.Sin(angle * 0.5f + own * 6) - 0.97f) / 0.03f;
        p.Set(Lid, -190 + 140 * blink);
        p.Size[Lid] = 0.75f + 0.37f * blink;
        for (int i = 0; i < BigArmCount; i++)
        {
            float step = angle + i % 2 * MathF.PI;
            float lift = MathF.Max(0, MathF.Sin(step)) * stride;
            float yaw = (i + 0.5f) * 360 / BigArmCount;
            p.Set(BigArms + 3 * i, -2 - 16 * lift, yaw + 17 * stride * MathF.Cos(step) * (yaw < 180 ? 1 : -1));
            p.Set(BigArms + 3 * i + 1, 62 - 10 * lift, 6 * MathF.Sin(angle + i));
            p.Set(BigArms + 3 * i + 2, -30 - 12 * lift, 8 * MathF.Sin(angle + i));
        }
    }

    /// <summary>Raises or lowers the front four of the eight arms.</summary>
    private static void RaiseArms(Pose p, float lean, float arms, float size)
    {
        p.Set(0, lean);
        p.Size[0] = size;
        foreach (int i in (ReadOnlySpan<int>)[0, 1, 6, 7])
        {
            p.Set(BigArms + 3 * i, arms - lean, (i + 0.5f) * 360 / BigArmCount);
            p.Set(BigArms + 3 * i + 1, arms < 0 ? -10 : 24);
            p.Set(BigArms + 3 * i + 2, arms < 0 ? 30 : -20);
        }
    }

    private static Rig[] BossSquidLooks()
    {
        Paint skin = Paint.Hex(0xDC3468, 0.3f), light = Paint.Hex(0xFF6C90, 0.3f), dark = Paint.Hex(0x641848, 0.2f), pale = Paint.Hex(0xFAD0B8, 0.2f);
        Shape body = Soft(skin, b =>
        {
            b.Tower(12, new(0, -1.3f, 0.1f, 1.2f, 1.2f, dark), new(0, -0.9f, 0.1f, 2.6f, 2.5f, dark), new(0, -0.2f, 0, 3.15f, 3.0f, pale),
                new(0, 0.25f, 0, 2.85f, 2.75f, skin), new(0, 1.5f, -0.2f, 2.75f, 2.7f, skin), new(0, 3.0f, -0.7f, 2.55f, 2.4f, skin),
                new(0, 4.6f, -1.7f, 1.75f, 1.6f, light), new(0, 6.2f, -3.2f, 0.55f, 0.55f, light), new(0, 6.9f, -4.0f, 0.05f, 0.05f, pale));
            b.Repaint((p, n, old) => p.Y > 0.4f && MathF.Sin(p.X * 2.6f) * MathF.Sin(p.Y * 2.2f + p.Z) > 0.45f ? pale.Mix(light, 0.4f) : old);
            b.Fill = dark;
            // fins
            b.Mirrored(() =>
            {
                b.Blade(new(0.4f, 4.8f, -1.8f), new(1.9f, 4.8f, -2.3f), new(4.9f, 5.3f, -4.2f), 1.6f, 0.4f, pale);
                b.Blade(new(0.8f, 3.3f, -1.0f), new(2.6f, 3.3f, -1.7f), new(4.5f, 3.6f, -3.1f), 0.9f, 0.3f, pale);
            });
            b.Fill = light;
            // the socket, tilted like the eye
            b.At(Matrix4x4.CreateRotationX(0.72f) * Matrix4x4.CreateTranslation(0, 2.95f, 1.05f), () => b.Tower(11,
                new(0, -0.6f, 0, 2.2f, 2.2f, skin), new(0, 0.35f, 0, 2.45f, 2.45f, light), new(0, 0.75f, 0, 2.15f, 2.15f, dark),
                new(0, 0.2f, 0, 1.7f, 1.7f, dark)));
            // eggs
            b.Fill = Ember;
            for (int i = 0; i < 9; i++)
            {
                float a = (i + 0.5f) * MathF.Tau / 9;
                b.Ball(new(2.85f * MathF.Sin(a), 0.28f, 2.7f * MathF.Cos(a)), new(0.50f, 0.46f, 0.50f), 6, 4, EmberDim);
            }
            b.Fill = dark;
            b.Rod(new(0, -0.5f, 2.2f), new(0, -0.2f, 4.1f), 0.55f, 0.85f, 8);
            b.Fill = Acid;
            b.Rod(new(0, -0.2f, 4.0f), new(0, -0.19f, 4.2f), 0.60f, 0.60f, 8);
            b.Weather();
        });
        // looks along +z
        Shape eye = Soft(Paint.Hex(0xFFF2D2, 0.8f), b =>
        {
            b.Trunk(11, new(0, 0, -1.2f, 1.2f, 1.2f, pale), new(0, 0, 0, 1.85f, 1.85f, Paint.Hex(0xFFF2D2, 0.8f)),
                new(0, 0, 0.95f, 1.55f, 1.55f, Paint.Hex(0xFFE0A8, 0.8f)), new(0, 0, 1.12f, 1.35f, 1.35f, Ember),
                new(0, 0, 1.52f, 0.80f, 0.80f, Eye), new(0, 0, 1.62f, 0.2f, 0.2f, Eye));
            b.Fill = Paint.Hex(0x16040E, 0.9f);
            b.Ball(new(0, 0, 1.52f), new(0.27f, 1.05f, 0.24f), 6, 5);
        });
        Shape lid = Soft(dark, b => b.Trunk(10, new(0, 0, -0.4f, 1.9f, 1.9f, skin), new(0, 0, 0.4f, 1.95f, 1.95f, light),
            new(0, 0, 1.35f, 1.35f, 1.35f, skin), new(0, 0, 1.85f, 0.3f, 0.3f, dark)));
        Shape upper = Soft(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, 0, 2.2f), 0.85f, 0.66f, 7, light);
            b.Repaint((p, n, old) => old.Color == Bone.Color ? old : n.Y < -0.3f ? pale : old);
            b.Weather();
        });
        Shape middle = Soft(light, b =>
        {
            b.Limb(Vector3.Zero, new(0, 0, 2.1f), 0.64f, 0.46f, 6, skin);
            b.Repaint((p, n, old) => old.Color == Bone.Color ? old : n.Y < -0.3f ? pale : old);
            b.Weather();
        });
        Shape tip = Soft(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, 0, 1.5f), 0.46f, 0.26f, 6, light);
            b.Fill = Bone;
            b.Spike(new(0, 0, 1.5f), new(0, 0.55f, 2.9f), 0.28f, Bone, 5);
            b.Repaint((p, n, old) => old.Color == Bone.Color ? old : n.Y < -0.3f ? pale : old);
            b.Weather();
        });
        return Looks(1, 0, _ =>
        {
            var rig = new Rig { Height = 11, Footprint = 4.2f, ShadeReach = 4 };
            rig.Add(body, -1, 0, 4.0f, 0);
            rig.Add(eye, 0, 0, 2.95f, 1.05f);
            rig.Add(lid, 0, 0, 2.95f, 1.05f);
            for (int i = 0; i < BigArmCount; i++)
            {
                (float s, float c) = MathF.SinCos((i + 0.5f) * MathF.Tau / BigArmCount);
                int root = rig.Add(upper, 0, 2.1f * s, -0.75f, 2.1f * c), mid = rig.Add(middle, root, 0, 0, 2.2f);
                rig.Add(tip, mid, 0, 0, 2.1f);
            }
            return rig.Mark("shootPoint", 0, 0, -0.1f, 4.3f);
        });
    }
}
