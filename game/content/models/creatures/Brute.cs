using static Biped;
using static CreatureKit;

public static partial class Creatures
{
    /// <summary>Giant with wide shoulders and a burning back.</summary>
    public static Creature Brute => field ??= MakeBrute();

    private static Creature MakeBrute()
    {
        Movement idle = Stand(new(0, 0, 8, -12, -24, 0, 0, 14));
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "brute",
            Body = BodyPlan.Biped,
            Variants = BruteLooks(),
            Pace = 4.5f,
            Walks =
            [
                new Gait("walk", 6.8f, Walk(new(26, 34, 6, -14, -24, 18, 0.22f)), Condition.Is("walk")),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Slam("hammer", 1.6f, 8),
                strikes.Swipe("backhand", 1.2f),
            ],
        };
    }

    private static Rig[] BruteLooks()
    {
        Paint skin = Paint.Hex(0xE42C44, 0.10f), dark = Paint.Hex(0x6A183A, 0.08f), rock = Paint.Hex(0xA85C64, 0.05f),
            rockLight = Paint.Hex(0xF4C4B0, 0.05f);
        (float Turn, float Rise, float Size)[] slabs = [(0, 62, 1.0f), (52, 48, 0.95f), (-52, 48, 0.95f), (0, 18, 0.95f), (38, 8, 0.85f),
            (-38, 8, 0.85f), (72, 12, 0.85f), (-72, 12, 0.85f), (18, -24, 0.7f), (-18, -24, 0.7f)];
        Shape torso = Skin(skin, b =>
        {
            b.Tower(10, new(0, -1.0f, 0, 1.15f, 0.95f, dark), new(0, 0.3f, 0.1f, 1.35f, 1.15f, dark), new(0, 1.5f, 0.6f, 2.15f, 1.55f, skin),
                new(0, 2.9f, 1.1f, 3.35f, 1.95f, skin), new(0, 3.8f, 1.25f, 3.0f, 1.80f, skin.Lighter(1.1f)),
                new(0, 4.45f, 1.3f, 1.7f, 1.15f, skin));
            b.Repaint((p, n, old) => old.Mix(dark,
                0.75f * Math.Clamp(MathF.Abs(MathF.Sin(p.X * 1.15f)) * 1.6f - 0.75f + (p.Y < 2 ? 0.3f : 0), 0, 1)));
            b.Fill = BoneDark;
            b.Mirrored(() =>
            {
                for (int i = 0; i < 3; i++)
                    b.Spike(new(0.9f + i * 0.75f, 4.25f - i * 0.22f, 2.0f - i * 0.1f), new(1.2f + i * 1.0f, 5.3f - i * 0.3f, 2.7f), 0.24f, Bone);
            });
            b.Fill = Ember;
            b.Ball(new(0, 3.15f, 0.0f), new(2.25f, 1.50f, 1.15f), 9, 5, EmberDim);
            // slabs of stone float on the fire
            b.Crease(25);
            foreach (var slab in slabs)
            {
                (float st, float ct) = MathF.SinCos(slab.Turn * MathF.PI / 180);
                (float sr, float cr) = MathF.SinCos(slab.Rise * MathF.PI / 180);
                Vector3 away = new(st * cr, sr, -ct * cr), at = new Vector3(0, 3.15f, 0) + away * new Vector3(2.35f, 1.6f, 1.3f);
                b.Fill = rockLight;
                b.Ball(at, new(slab.Size * 0.74f, slab.Size * 0.52f, slab.Size * 0.55f), 6, 3, rock);
                b.Fill = BoneDark;
                b.Spike(at + away * 0.2f, at + (away + new Vector3(0, 0.5f, -0.2f)) * slab.Size * 1.7f, slab.Size * 0.33f, Bone, 5);
            }
            b.Crease(75);
            b.Fill = skin.Lighter(1.1f);
            b.Mirrored(() => b.Ball(new(3.0f, 3.35f, 1.3f), new(1.35f, 1.2f, 1.35f), 9, 5, dark));
            b.Fill = BoneDark;
            b.Mirrored(() =>
            {
                b.Spike(new(3.2f, 4.25f, 1.2f), new(4.5f, 6.0f, 0.7f), 0.50f, Bone, 5);
                b.Spike(new(3.9f, 3.8f, 1.5f), new(5.3f, 4.6f, 1.5f), 0.38f, Bone, 5);
            });
        });
        Shape head = Skin(skin.Lighter(1.1f), b =>
        {
            b.Ball(new(0, 0.45f, 0.75f), new(1.02f, 0.95f, 1.15f), 9, 5, dark);
            b.Fill = dark;
            b.Box(new(0, -0.15f, 1.35f), new(1.55f, 0.65f, 1.25f), 0.2f);
            b.Fill = Bone;
            b.Mirrored(() =>
            {
                b.Spike(new(0.55f, 0.0f, 1.85f), new(0.78f, 1.05f, 2.25f), 0.20f);
                b.Spike(new(0.80f, 0.95f, 0.7f), new(2.05f, 1.75f, 1.75f), 0.34f, null, 5);
            });
            b.Eyes(0.42f, 0.60f, 1.72f, 0.24f, Ember);
        });
        Shape arm = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -2.3f, 0), 1.08f, 0.86f, 7));
        Shape hand = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -1.9f, 0), 0.88f, 1.15f, 7, dark);
            b.Fill = Ember;
            b.Box(new(0, -1.85f, 0.05f), new(1.95f, 0.5f, 1.95f), 0.1f);
            b.Fill = rock;
            b.Crease(25);
            b.Box(new(0, -2.70f, 0.1f), new(2.35f, 1.35f, 2.35f), 0.5f);
            b.Box(new(0, -1.35f, 0), new(2.15f, 0.65f, 2.15f), 0.25f);
            b.Crease(75);
            b.Fill = Bone;
            for (int i = -1; i <= 1; i++)
                b.Spike(new(i * 0.65f, -2.7f, 1.15f), new(i * 0.75f, -3.0f, 2.15f), 0.26f, Bone);
        });
        Shape thigh = Skin(dark, b => b.Limb(Vector3.Zero, new(0, -1.7f, 0), 1.05f, 0.82f, 7));
        Shape shin = Skin(dark, b =>
        {
            b.Limb(Vector3.Zero, new(0, -1.15f, 0), 0.80f, 0.72f, 7);
            b.Fill = rock;
            b.Box(new(0, -1.6f, 0.25f), new(1.5f, 0.6f, 2.1f), 0.2f);
        });
        return Looks(1, Head, _ =>
        {
            var rig = new Rig { Height = 10.4f, Footprint = 3.8f, ShadeReach = 4 };
            Biped.Assemble(rig, new(3.55f, new(0, 3.55f, 2.55f), new(3.35f, 3.25f, 1.35f), 2.3f, 1.1f, 1.7f), torso, head, arm, hand, thigh, shin);
            return rig;
        });
    }
}
