using static Biped;
using static CreatureKit;

public static partial class Creatures
{
    private const int BladderR = First, BladderL = First + 1, Bubble = First + 2, Bubbles = 3;

    /// <summary>Boss without a head. Its neck opens into a bowl of boiling acid.</summary>
    public static Creature BossSpitter => field ??= MakeBossSpitter();

    private static Creature MakeBossSpitter()
    {
        Movement idle = Stand(new(0, 0, 8, -12, -24, 0, 0, 14), (p, seconds, own) => Boil(p, seconds * 2, own));
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "boss spitter",
            Body = BodyPlan.Biped,
            Variants = BossSpitterLooks(),
            Pace = 4,
            Walks =
            [
                new Gait("Run2", 7.3f, Walk(new(28, 40, 10, -8, -30, 20, 0.26f, 22), Boil), Condition.Is("Run")),
            ],
            Idle = idle,
            Attacks =
            [
                Heave(strikes, "vomit", 0),
                Heave(strikes, "vomit wide", 26),
            ],
        };
    }

    private static void Boil(Pose p, float angle, float own)
    {
        p.Size[BladderR] = 1 + 0.08f * MathF.Sin(angle * 2);
        p.Size[BladderL] = 1 + 0.08f * MathF.Sin(angle * 2 + 2);
        for (int i = 0; i < Bubbles; i++)
        {
            // rises, swells, bursts
            float age = (angle * 0.32f + i * 0.37f + own) % 1;
            p.Size[Bubble + i] = age < 0.85f ? 0.35f + age : 0.05f;
            p.Shift[Bubble + i] = new Vector3(0, 0.5f * age, 0);
        }
    }

    private static Attack Heave(Strikes strikes, string name, float turn) => strikes.Make(name, p =>
    {
        p.Lean(-24, turn);
        p.Set(Head, -32);
        p.Reach(-30, 62, -40);
        p.Size[BladderR] = p.Size[BladderL] = 1.5f;
        p.Lunge(-0.8f, 22);
        p.Size.AsSpan(Bubble, Bubbles).Fill(1.7f);
    },
    p =>
    {
        p.Lean(34, -turn);
        p.Set(Head, 26);
        p.Reach(46, 50, -10);
        p.Size[BladderR] = p.Size[BladderL] = 0.72f;
        p.Lunge(1.5f, 30);
        p.Size[Head] = 1.12f;
        p.Size.AsSpan(Bubble, Bubbles).Clear();
    }, Strikes.Shot);

    private static Rig[] BossSpitterLooks()
    {
        Paint skin = Paint.Hex(0xC2A04A, 0.12f), dark = Paint.Hex(0x5A2E3A, 0.08f), gum = Paint.Hex(0xB8404E, 0.3f);
        Shape torso = Skin(skin, b =>
        {
            b.Tower(10, new(0, -0.9f, 0, 1.1f, 0.95f, dark), new(0, 0.5f, 0.1f, 1.55f, 1.35f, dark), new(0, 1.7f, 0.35f, 2.35f, 1.95f, skin),
                new(0, 2.9f, 0.7f, 2.85f, 2.0f, skin), new(0, 3.6f, 0.9f, 2.0f, 1.5f, skin.Lighter(1.1f)));
            b.Repaint((p, n, old) => old.Mix(dark, 0.6f * Math.Clamp(MathF.Sin(p.X * 2.1f + 1) * MathF.Sin(p.Y * 2.4f) * 1.8f - 0.3f, 0, 1)));
            b.Fill = BoneDark;
            b.Mirrored(() =>
            {
                for (int i = 0; i < 3; i++)
                    b.Spike(new(1.5f + i * 0.25f, 3.0f - i * 0.8f, -0.3f), new(3.0f + i * 0.2f, 3.8f - i * 0.9f, -1.3f), 0.36f, Bone, 5);
            });
        });
        // outside upwards, then inside down to the pool
        Shape head = Skin(skin, b =>
        {
            b.At(Matrix4x4.CreateScale(1.1f) * Matrix4x4.CreateRotationX(0.42f), () =>
            {
                b.Tower(12, new(0, -0.5f, 0, 1.3f, 1.2f, dark), new(0, 0.5f, 0, 1.9f, 1.8f, skin), new(0, 1.5f, 0, 2.75f, 2.6f, skin),
                    new(0, 2.15f, 0, 2.95f, 2.8f, skin.Lighter(1.15f)), new(0, 2.3f, 0, 2.65f, 2.5f, gum), new(0, 1.75f, 0, 2.25f, 2.1f, gum),
                    new(0, 1.5f, 0, 2.15f, 2.0f, AcidDim));
                // dark at the rim, bright where it boils
                Paint deep = Paint.Hex(0x62AC26, 0.7f, 0.45f), bright = Paint.Hex(0x8EDC34, 0.7f, 0.65f);
                b.Tower(12, new(0, 1.45f, 0, 2.3f, 2.15f, deep), new(0, 1.52f, 0, 1.5f, 1.4f, bright), new(0, 1.6f, 0, 0.1f, 0.1f, bright));
                b.Fill = BoneDark;
                b.Around(11, () => b.Spike(new(0, 2.1f, 2.55f), new(0, 3.55f, 2.35f), 0.36f, Bone, 4), 16);
                b.Fill = skin;
                b.Mirrored(() => b.Ball(new(1.75f, 1.45f, 2.05f), new(0.62f, 0.55f, 0.62f), 7, 4, dark));
                b.Eyes(1.9f, 1.5f, 2.5f, 0.40f);
            });
        });
        Shape bubble = Soft(Paint.Hex(0xD2F47A, 0.6f, 0.8f), b => b.Ball(Vector3.Zero, new(0.62f, 0.55f, 0.62f), 7, 4));
        Shape bladder = Soft(AcidDim, b =>
        {
            b.Ball(new(0, 0.1f, -0.5f), new(1.15f, 1.25f, 1.1f), 8, 5, dark);
            b.Fill = Acid;
            b.Ball(new(0, 0.55f, -0.85f), new(0.72f, 0.7f, 0.62f), 7, 4, AcidDim);
        });
        Shape arm = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -2.5f, 0), 0.98f, 0.66f, 7, dark));
        Shape hand = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -2.1f, 0), 0.66f, 0.98f, 7, dark);
            b.Fill = BoneDark;
            for (int i = -1; i <= 1; i++)
                b.Spike(new(i * 0.52f, -2.4f, 0.1f), new(i * 1.05f, -4.1f, 1.0f), 0.36f, Bone);
        });
        Shape thigh = Skin(dark, b => b.Limb(Vector3.Zero, new(0, -1.7f, 0), 0.95f, 0.70f, 7));
        Shape shin = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -1.25f, 0), 0.68f, 0.50f, 7, dark);
            b.Fill = dark;
            b.Box(new(0, -1.6f, 0.35f), new(1.25f, 0.55f, 2.0f), 0.18f);
        });
        return Looks(1, Head, _ =>
        {
            var rig = new Rig { Height = 10, Footprint = 3.4f, ShadeReach = 4 };
            Biped.Assemble(rig, new(3.5f, new(0, 3.3f, 1.2f), new(2.85f, 2.85f, 0.7f), 2.5f, 1.15f, 1.7f), torso, head, arm, hand, thigh, shin);
            rig.Add(bladder, Torso, 1.15f, 2.4f, -1.0f);
            rig.Add(bladder, Torso, -1.15f, 2.0f, -1.0f);
            for (int i = 0; i < 3; i++)
                rig.Add(bubble, Head, i == 0 ? 1.0f : i == 1 ? -1.0f : 0.1f, i == 2 ? 1.1f : 1.6f, i == 2 ? 1.9f : 0.5f + i * 0.2f);
            return rig.Mark("shootPoint", Head, 0, 2.4f, 1.2f);
        });
    }
}
