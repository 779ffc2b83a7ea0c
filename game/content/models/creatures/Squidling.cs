using static CreatureKit;

public static partial class Creatures
{
    private const int Arms = 1, ArmCount = 6;
    private const float TakeOff = 0.15f, Landing = 0.85f;

    /// <summary>Jumping squid with a pointed head, two big eyes and a skirt of arms.</summary>
    public static Creature Squidling => field ??= MakeSquidling();

    private static Creature MakeSquidling()
    {
        Movement idle = (p, seconds, _) => SpreadArms(p, 38 + 4 * MathF.Sin(seconds * 3), -14, 1 + 0.03f * MathF.Sin(seconds * 3));
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "squidling",
            Body = BodyPlan.Squid,
            Variants = SquidlingLooks(),
            Pace = 8.5f,
            Walks =
            [
                new Gait("walk", 6.0f, (p, angle, _) => Hop(p, angle / MathF.Tau),
                    Condition.Is("walk")) { Length = 1, Events = [(TakeOff, "Moving"), (Landing, "NotMoving")] },
            ],
            Idle = idle,
            Attacks =
            [
                Squirt(strikes, "squirt", 0),
                Squirt(strikes, "squirt twist", 40),
            ],
            Parameters = ["isMoving"],
            Death = (strikes.Rest.With(p => SpreadArms(p, 6, 0, 1.1f)), strikes.Rest.With(p =>
            {
                Array.Clear(p.Shift);
                for (int i = 0; i < ArmCount; i++)
                {
                    p.Set(Arms + 2 * i, 58 + 14 * MathF.Sin(i * 2.1f), (i + 0.5f) * 360 / ArmCount);
                    p.Set(Arms + 2 * i + 1, 10 * MathF.Cos(i * 3), 30 * MathF.Sin(i * 4));
                }
            })),
        };
    }

    /// <summary>Crouches, jumps and lands. The enemy moves forward only while it is in the air.</summary>
    private static void Hop(Pose p, float time)
    {
        time -= MathF.Floor(time);
        float air = Math.Clamp((time - TakeOff) / (Landing - TakeOff), 0, 1);
        float up = 4 * air * (1 - air);
        float squash = time < TakeOff ? MathF.Sin(time / TakeOff * MathF.PI / 2)
            : time > Landing ? MathF.Cos((time - Landing) / (1 - Landing) * MathF.PI / 2)
            : 0;
        SpreadArms(p, 38 + 44 * MathF.Sin(MathF.PI * MathF.Min(1, air * 1.15f)) - 26 * squash, -14 + 26 * up, 1);
        p.Shift[0] = new Vector3(0, 2.5f * up - 0.55f * squash, 0);
        p.Set(0, 26 * MathF.Sin(air * MathF.Tau) * (1 - 0.4f * air) + 6);
    }

    private static void SpreadArms(Pose p, float upper, float lower, float size)
    {
        p.Size[0] = size;
        for (int i = 0; i < ArmCount; i++)
        {
            p.Set(Arms + 2 * i, upper, (i + 0.5f) * 360 / ArmCount);
            p.Set(Arms + 2 * i + 1, lower, 10);
        }
    }

    private static Attack Squirt(Strikes strikes, string name, float twist) => strikes.Make(name, p =>
    {
        SpreadArms(p, 14, 0, 1.22f);
        p.Shift[0].Y = -0.5f;
        p.Set(0, -22, twist);
    },
    p =>
    {
        SpreadArms(p, 56, 6, 0.9f);
        p.Shift[0] = new(0, 0.7f, -0.5f);
        p.Set(0, 24, -twist * 0.3f);
    }, Strikes.Shot);

    private static Rig[] SquidlingLooks()
    {
        Paint skin = Paint.Hex(0xEE4494, 0.3f), light = Paint.Hex(0xFF78B0, 0.3f), dark = Paint.Hex(0x701C58, 0.2f), pale = Paint.Hex(0xFCD8BC, 0.2f);
        Shape Mantle(bool fins) => Soft(skin, b =>
        {
            b.Tower(9, new(0, -0.45f, 0, 0.55f, 0.55f, dark), new(0, -0.2f, 0, 1.10f, 1.05f, dark), new(0, 0.1f, 0, 1.28f, 1.22f, pale),
                new(0, 0.35f, 0, 1.10f, 1.05f, skin), new(0, 1.1f, -0.15f, 1.12f, 1.05f, skin), new(0, 1.9f, -0.55f, 0.78f, 0.74f, light),
                new(0, 3.0f, -1.35f, 0.05f, 0.05f, pale));
            b.Repaint((p, n, old) => p.Y > 0.5f && MathF.Sin(p.X * 5.5f) * MathF.Sin(p.Y * 4.5f + 1) > 0.5f ? pale.Mix(light, 0.3f) : old);
            b.Fill = fins ? dark : light;
            if (fins)
                b.Mirrored(() => b.Blade(new(0.2f, 1.6f, -0.5f), new(0.9f, 1.6f, -0.75f), new(2.3f, 1.9f, -1.8f), 0.75f, 0.2f, pale));
            else
            {
                b.Mirrored(() =>
                {
                    for (int i = 0; i < 2; i++)
                        b.Spike(new(0.55f, 1.3f + i * 0.7f, -0.5f - i * 0.25f), new(1.75f - i * 0.3f, 2.2f + i * 0.6f, -1.4f - i * 0.3f), 0.30f,
                            Bone);
                    b.Weather(0.7f);
        });
            }
            b.Fill = dark;
            b.Mirrored(() => b.Ball(new(0.62f, 0.72f, 0.78f), new(0.46f, 0.50f, 0.40f), 7, 4));
            b.Eyes(0.68f, 0.78f, 1.0f, 0.36f);
            b.Fill = dark;
            b.Rod(new(0, 0.0f, 0.9f), new(0, 0.25f, 1.65f), 0.26f, 0.36f, 6);
            b.Fill = Acid;
            b.Ball(new(0, 0.27f, 1.68f), new(0.30f, 0.30f, 0.22f), 5, 3);
        });
        Shape mantle = Mantle(true), spiny = Mantle(false);
        Shape upper = Soft(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, 0, 1.2f), 0.36f, 0.27f, 6, light);
            b.Weather(0.7f);
        });
        Shape lower = Soft(light, b =>
        {
            b.Limb(Vector3.Zero, new(0, 0, 0.9f), 0.27f, 0.17f, 5, skin);
            b.Fill = pale;
            b.Spike(new(0, 0, 0.9f), new(0, 0.45f, 1.75f), 0.18f, Bone);
            b.Weather(0.7f);
        });
        return Looks(2, 0, look =>
        {
            var rig = new Rig { Height = 4.5f, Footprint = 1.9f, Tint = look == 0 ? Vector3.One : new(0.92f, 0.86f, 1) };
            rig.Add(look == 0 ? mantle : spiny, -1, 0, 1.55f, 0);
            for (int i = 0; i < ArmCount; i++)
            {
                (float s, float c) = MathF.SinCos((i + 0.5f) * MathF.Tau / ArmCount);
                rig.Add(lower, rig.Add(upper, 0, 0.75f * s, -0.2f, 0.75f * c), 0, 0, 1.2f);
            }
            return rig.Mark("shootPoint", 0, 0, 0.3f, 1.9f);
        });
    }
}
