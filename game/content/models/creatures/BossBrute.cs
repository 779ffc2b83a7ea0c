using static Biped;
using static CreatureKit;

public static partial class Creatures
{
    private const int Jaw = First, Shard = First + 1, Shards = 5;

    /// <summary>Boss with a right arm of molten rock and stones that circle around it.</summary>
    public static Creature BossBrute => field ??= MakeBossBrute("boss brute", BossBruteLooks(
        skin: Paint.Hex(0xC22E2E, 0.12f), dark: Paint.Hex(0x4A1226, 0.08f), plates: Paint.Hex(0x3E2A38, 0.08f), stone: Paint.Hex(0x74545E, 0.08f)));

    /// <summary><see cref="BossBrute"/> of fire and bone, which stands out from any ground.</summary>
    public static Creature Colossus => field ??= MakeBossBrute("colossus", BossBruteLooks(
        skin: Paint.Hex(0x4A3A44, 0.1f), dark: LavaDim, plates: Bone, stone: Paint.Hex(0x4A3A44, 0.1f)));

    private static Creature MakeBossBrute(string name, Rig[] looks)
    {
        Movement idle = Stand(new(0, 0, 8, -12, -24, 0, 0, 14), (p, seconds, _) =>
        {
            p.Set(ArmR, -6, 0, 18);
            p.Set(HandR, -10);
            Circle(p, seconds * 2);
        });
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = name,
            Body = BodyPlan.Biped,
            Variants = looks,
            Pace = 4,
            Walks =
            [
                new Gait("walk", 7.5f, Walk(new(25, 34, 10, -12, -22, 16, 0.28f, 14), (p, angle, _) =>
                {
                    p.Set(ArmR, -8 - 8 * MathF.Sin(angle), 0, 16);
                    p.Set(HandR, -14);
                    Circle(p, angle);
                }), Condition.Is("walk")),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Make("fist of fire", p =>
                {
                    p.Lean(-16, 34);
                    p.Set(ArmR, -150, 20, 20);
                    p.Set(HandR, -30);
                    p.Set(Jaw, 30);
                    Widen(p, 1.35f);
                    p.Lunge(-0.8f, 20);
                },
                p =>
                {
                    p.Lean(42, -22);
                    p.Set(ArmR, -76, -14, 0);
                    p.Set(HandR, -4);
                    p.Set(ArmL, 50, 0, -30);
                    p.Set(Jaw, 40);
                    Widen(p, 0.75f);
                    p.Lunge(2.0f, 32);
                }),
                strikes.Swipe("sweep", 1.6f, -14),
            ],
            Special = Throw(strikes.Rest),
        };
    }

    /// <summary>Moves the stones around the burning fist.</summary>
    private static void Circle(Pose p, float angle)
    {
        p.Set(Jaw, 8 + 8 * MathF.Sin(angle));
        for (int i = 0; i < Shards; i++)
        {
            float a = angle * 0.5f + i * MathF.Tau / Shards;
            p.Shift[Shard + i] = new Vector3(3.25f * MathF.Sin(a), 0.9f * MathF.Sin(a * 2 + i), 3.25f * MathF.Cos(a));
            p.Set(Shard + i, a * 60, a * 40);
            p.Size[Shard + i] = 0.9f + 0.35f * (i % 3);
        }
    }

    private static void Widen(Pose p, float factor)
    {
        for (int i = 0; i < Shards; i++)
        p.Shift[Shard + i] *= factor;
    }

    /// <summary>Single throw of the fireball.</summary>
    private static Attack Throw(Pose rest)
    {
        Pose gather = rest.With(p =>
        {
            p.Lean(26, 14);
            p.Set(ArmR, -20, 0, 30);
            p.Set(HandR, -70);
            p.Set(Jaw, 10);
            Widen(p, 0.7f);
            p.Lunge(0, 30);
        });
        Pose drawBack = rest.With(p =>
        {
            p.Lean(-26, 46);
            p.Set(ArmR, -172, 20, 24);
            p.Set(HandR, -20);
            p.Set(ArmL, -80, 0, -10);
            p.Set(Head, -10, -30);
            p.Set(Jaw, 40);
            Widen(p, 1.5f);
            p.Lunge(-1.2f, 24);
        });
        Pose letGo = rest.With(p =>
        {
            p.Lean(34, -34);
            p.Set(ArmR, -112, -10, 0);
            p.Set(HandR, 0);
            p.Set(ArmL, 50, 0, -30);
            p.Set(Jaw, 44);
            Widen(p, 1.9f);
            p.Lunge(2.0f, 32);
        });
        Pose follow = rest.With(p =>
        {
            p.Lean(46, -48);
            p.Set(ArmR, -60, -30, 0);
            p.Set(ArmL, 60, 0, -34);
            Widen(p, 1.3f);
            p.Lunge(2.2f, 36);
        });
        Attack shot = Strikes.Through("shoot", 2, 0.78f, (0, 0, rest), (0.30f, 0, gather), (0.62f, 0, drawBack), (0.78f, 2.4f, letGo),
            (0.88f, 0.6f, follow), (1, 0, rest));
        return shot with { When = [Condition.Triggered("shoot")] };
    }

    private static Rig[] BossBruteLooks(Paint skin, Paint dark, Paint plates, Paint stone)
    {
        Shape torso = Skin(skin, b =>
        {
            b.Tower(10, new(0, -1.1f, 0, 1.25f, 1.05f, dark), new(0, 0.4f, 0.1f, 1.5f, 1.25f, dark), new(0, 1.8f, 0.5f, 2.35f, 1.7f, skin),
                new(0, 3.4f, 0.9f, 3.5f, 2.05f, skin), new(0, 4.4f, 1.0f, 3.1f, 1.85f, skin.Lighter(1.1f)), new(0, 5.1f, 1.1f, 1.7f, 1.15f, skin));
            b.Repaint((p, n, old) => old.Mix(dark, 0.8f * Math.Clamp(MathF.Abs(MathF.Sin(p.X * 1.1f)) * 1.6f - 0.8f + (p.Y < 2 ? 0.3f : 0), 0, 1)));
            // mane of stone with fire between the hairs
            b.Fill = Lava;
            b.Ball(new(0, 4.2f, -0.2f), new(2.1f, 1.15f, 1.35f), 9, 4, LavaDim);
            b.Fill = stone;
            for (int row = 0; row < 3; row++)
            {
                for (int i = -2; i <= 2; i++)
                    b.Spike(new(i * 0.85f, 4.7f - row * 1.0f, -0.5f - row * 0.35f),
                        new(i * 1.25f, 6.6f - row * 1.5f - MathF.Abs(i) * 0.35f, -2.3f - row * 0.5f), 0.52f, plates, 4);
            }
            b.Fill = skin.Lighter(1.1f);
            b.Ball(new(-3.1f, 3.85f, 1.0f), new(1.4f, 1.25f, 1.4f), 9, 5, dark);
            b.Fill = stone;
            b.Ball(new(3.3f, 4.0f, 1.0f), new(1.85f, 1.6f, 1.75f), 8, 5, plates);
            b.Fill = Lava;
            b.Ball(new(3.5f, 4.35f, 1.0f), new(1.55f, 1.42f, 1.50f), 8, 5, LavaDim);
            b.Fill = BoneDark;
            b.Spike(new(-3.4f, 4.8f, 0.9f), new(-4.9f, 6.7f, 0.4f), 0.52f, Bone, 5);
            b.Spike(new(-4.0f, 4.3f, 1.2f), new(-5.8f, 5.0f, 1.2f), 0.42f, Bone, 5);
        });
        Shape head = Skin(skin.Lighter(1.1f), b =>
        {
            b.Ball(new(0, 0.6f, 0.75f), new(1.2f, 1.1f, 1.3f), 9, 5, dark);
            b.Fill = plates;
            b.Box(new(0, 1.25f, 1.1f), new(2.3f, 0.5f, 1.3f), 0.2f);
            b.Fill = BoneDark;
            // a bull's horns
            b.Mirrored(() => b.Loft([new(0.9f, 1.0f, 0.5f, 0.55f, 0.55f, BoneDark), new(2.2f, 1.5f, 0.2f, 0.50f, 0.50f, BoneDark),
                new(3.3f, 1.7f, 1.0f, 0.38f, 0.38f, Bone), new(3.4f, 2.3f, 2.5f, 0.05f, 0.05f, Bone)], 6, Vector3.UnitY, Vector3.UnitZ));
            b.Eyes(0.50f, 0.78f, 1.92f, 0.30f);
        });
        Shape jaw = Soft(dark, b =>
        {
            b.Box(new(0, -0.25f, 0.75f), new(1.8f, 0.65f, 1.7f), 0.2f);
            b.Fill = Bone;
            b.Mirrored(() =>
            {
                b.Spike(new(0.65f, 0, 1.35f), new(0.9f, 1.25f, 1.75f), 0.26f);
                b.Spike(new(0.22f, 0, 1.5f), new(0.25f, 0.6f, 1.65f), 0.16f);
            });
        });
        Shape arm = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -2.5f, 0), 1.05f, 0.82f, 7));
        Shape hand = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -2.2f, 0), 0.85f, 1.15f, 7, dark);
            b.Fill = Bone;
            for (int i = -1; i <= 1; i++)
                b.Spike(new(i * 0.6f, -2.7f, 0.4f), new(i * 0.9f, -3.9f, 1.3f), 0.34f, Bone);
        });
        Shape fireArm = Skin(LavaDim, b =>
        {
            b.Limb(Vector3.Zero, new(0, -2.4f, 0), 1.15f, 1.0f, 7, Lava);
            b.Fill = stone;
            b.Crease(25);
            b.Box(new(0.55f, -1.1f, 0.1f), new(1.5f, 1.5f, 2.0f), 0.3f);
            b.Box(new(-0.75f, -1.5f, -0.4f), new(1.1f, 1.3f, 1.4f), 0.3f);
        });
        Shape fist = Skin(Lava, b =>
        {
            b.Ball(new(0, -2.3f, 0.15f), new(2.15f, 2.2f, 2.15f), 10, 6, LavaDim);
            b.Crease(25);
            for (int i = 0; i < 9; i++)
            {
                float y = 0.75f - 0.42f * (i / 3), a = (i % 3 + 0.5f * (i / 3 % 2)) * MathF.Tau / 3 + 0.5f, r = MathF.Sqrt(MathF.Max(0, 1 - y * y));
                Vector3 away = new(r * MathF.Sin(a), y, r * MathF.Cos(a));
                b.Fill = stone;
                b.Ball(new Vector3(0, -2.3f, 0.15f) + away * 1.85f, new(0.95f, 0.80f, 0.95f), 6, 3, plates);
            }
            b.Fill = plates;
            b.Box(new(0, -4.1f, 1.2f), new(2.6f, 1.0f, 1.6f), 0.3f);
        });
        Shape shard = Soft(stone, b =>
        {
            b.Crease(25);
            b.Ball(Vector3.Zero, new(0.62f, 0.42f, 0.50f), 5, 3, plates);
            b.Fill = Lava;
            b.Ball(new(0, -0.18f, 0), new(0.5f, 0.34f, 0.4f), 5, 3);
        });
        Shape thigh = Skin(dark, b => b.Limb(Vector3.Zero, new(0, -1.9f, 0), 1.15f, 0.88f, 7));
        Shape shin = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -1.4f, 0), 0.86f, 0.72f, 7, dark);
            b.Fill = plates;
            b.Box(new(0, -1.85f, 0.3f), new(1.7f, 0.65f, 2.3f), 0.2f);
        });
        return Looks(1, Head, _ =>
        {
            var rig = new Rig { Height = 12, Footprint = 4.4f, ShadeReach = 4 };
            Biped.Assemble(rig, new(4.05f, new(0, 4.2f, 2.3f), new(3.5f, 3.8f, 1.1f), 2.45f, 1.2f, 1.9f), torso, head, arm, hand, thigh, shin,
                rightHand: fist, rightArm: fireArm);
            rig.Add(jaw, Head, 0, 0.1f, 0.6f);
            for (int i = 0; i < Shards; i++)
                rig.Add(shard, HandR, 0, -2.3f, 0);
            return rig.Mark("shootPoint", HandR, 0, -4.6f, 0.6f);
        });
    }
}
