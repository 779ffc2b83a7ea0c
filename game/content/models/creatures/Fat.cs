using static Biped;
using static CreatureKit;

public static partial class Creatures
{
    /// <summary>Explosive enemy with a large belly and glowing boils.</summary>
    public static Creature Fat => field ??= MakeFat();

    private static Creature MakeFat()
    {
        Movement idle = Stand(new(0, 0, -6, -14, -30, 0, 0, 20));
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "fat",
            Body = BodyPlan.Biped,
            Variants = FatLooks(),
            Pace = 5.5f,
            Walks =
            [
                new Gait("walk", 3.4f,
                    Walk(new(26, 30, -4, -18, -35, 12, 0.10f, 20), (p, angle, _) => p.Shift[Torso].X = 0.18f * MathF.Sin(angle)),
                    Condition.Is("walk")),
            ],
            Idle = idle,
            Attacks =
            [
                Strikes.Through("swell", 0.2f, 1, (0, 0, strikes.Rest), (1, 1.5f, strikes.Rest.With(p =>
                {
                    p.Size[Torso] = 1.38f;
                    p.Lean(-14);
                    p.Reach(-30, 82, 0);
                    p.Set(Head, -30);
                }))),
            ],
            AttackTrigger = null,
            Bursts = true,
        };
    }

    private static Rig[] FatLooks()
    {
        Paint skin = Paint.Hex(0xFF4C5A, 0.12f), belly = Paint.Hex(0xFF9C90, 0.12f), dark = Paint.Hex(0x8C1C40, 0.08f);
        // boils: a dark ring, an ember inside
        (float X, float Y, float Z, float Size)[] boils = [(0.95f, 2.20f, -0.55f, 0.50f), (-0.65f, 2.55f, -0.25f, 0.62f),
            (0.25f, 2.45f, 0.75f, 0.36f), (-1.50f, 1.75f, -0.45f, 0.42f), (1.60f, 1.55f, 0.55f, 0.38f), (-0.1f, 1.75f, -1.45f, 0.55f),
            (-1.25f, 1.65f, 1.05f, 0.40f)];
        Shape torso = Skin(skin, b =>
        {
            b.Ball(new(0, 1.15f, 0.2f), new(1.95f, 1.75f, 1.85f), 10, 7, belly);
            b.Fill = Cloth;
            b.Tower(10, new(0, -0.35f, 0.05f, 1.35f, 1.25f, Cloth), new(0, 0.25f, 0.15f, 1.86f, 1.74f, Cloth),
                new(0, 0.45f, 0.15f, 1.88f, 1.76f, dark));
            b.Repaint((p, n, old) => old.Color == Cloth.Color || old.Color == dark.Color ? old : old.Mix(dark,
                0.55f * Math.Clamp(MathF.Sin(p.X * 2.3f + 1) * MathF.Sin(p.Z * 2.7f) * 1.6f - 0.25f, 0, 1)));
            foreach (var boil in boils)
            {
                Vector3 at = new(boil.X, boil.Y, boil.Z), away = Vector3.Normalize(at - new Vector3(0, 1.15f, 0.2f));
                b.Fill = dark;
                b.Ball(at, new Vector3(boil.Size, boil.Size * 0.8f, boil.Size), 7, 4);
                b.Fill = Ember;
                b.Ball(at + away * boil.Size * 0.38f, new Vector3(boil.Size * 0.70f, boil.Size * 0.62f, boil.Size * 0.70f), 6, 4, EmberDim);
            }
        });
        Shape head = Skin(Paint.Hex(0xD8304C, 0.08f), b =>
        {
            b.Ball(new(0, 0.42f, 0.25f), new(0.66f, 0.62f, 0.68f), 7, 5, dark);
            b.Fill = dark;
            b.Box(new(0, 0.1f, 0.62f), new(0.7f, 0.3f, 0.55f), 0.1f);
            b.Eyes(0.27f, 0.50f, 0.82f, 0.15f);
        });
        // second variant: a helmet that is too small
        Shape chef = Skin(Paint.Hex(0xD8304C, 0.08f), b =>
        {
            b.Ball(new(0, 0.42f, 0.25f), new(0.66f, 0.62f, 0.68f), 7, 5, dark);
            b.Fill = Paint.Hex(0xC8B08A, 0.2f);
            b.Ball(new(0, 0.72f, 0.15f), new(0.72f, 0.50f, 0.72f), 7, 4, BoneDark);
            b.Fill = BoneDark;
            b.Spike(new(0, 1.1f, 0.15f), new(0, 1.75f, 0), 0.18f, Bone);
            b.Eyes(0.27f, 0.42f, 0.86f, 0.15f);
        });
        Shape arm = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -0.95f, 0), 0.46f, 0.34f, 6));
        Shape hand = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -0.75f, 0), 0.35f, 0.44f, 6, dark));
        Shape thigh = Skin(dark, b => b.Limb(Vector3.Zero, new(0, -0.85f, 0), 0.62f, 0.48f, 6));
        Shape shin = Skin(dark, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.55f, 0), 0.46f, 0.38f, 6);
            b.Box(new(0, -0.78f, 0.20f), new(0.75f, 0.34f, 1.1f), 0.12f);
        });
        return Looks(2, Head, look =>
        {
            var rig = new Rig { Height = 5.2f, Footprint = 2.1f, Tint = look == 0 ? Vector3.One : new(1, 0.76f, 0.86f) };
            Biped.Assemble(rig, new(1.80f, new(0, 2.65f, 0.75f), new(1.75f, 1.75f, 0.35f), 0.95f, 0.85f, 0.85f), torso, look == 0 ? head : chef,
                arm, hand, thigh, shin);
            return rig;
        });
    }
}
