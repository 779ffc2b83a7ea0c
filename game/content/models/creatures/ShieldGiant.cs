using static Biped;
using static CreatureKit;

public static partial class Creatures
{
    private const int Plate = First, Plates = 3;
    private const float ArmsLength = 1.7f;          // keeps a visible gap between body and shield

    /// <summary>Hunched giant with a shield of bone. The shield consists of its three loose pieces from the start, so nothing is replaced when it breaks.</summary>
    public static Creature ShieldGiant => field ??= MakeShieldGiant();

    private static Creature MakeShieldGiant()
    {
        Movement idle = Stand(new(0, 0, 8, -12, -24, 0, 0, 14), HoldShield);
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "shield giant",
            Body = BodyPlan.Biped,
            Variants = ShieldGiantLooks(),
            Pace = 4,
            Walks =
            [
                new Gait("walk_shield", 5.8f, Walk(new(24, 32, 10, -14, -28, 8, 0.16f, 14), HoldShield), Condition.Is("walk"),
                    Condition.Is("shield_on")),
                new Gait("walk", 6.8f, Walk(new(28, 36, 16, -14, -26, 22, 0.18f, 18), (p, _, _) => DropShield(p)), Condition.Is("walk")),
            ],
            Idle = idle,
            Attacks =
            [
                WithoutShield(strikes.Slam("club", 1.3f)),
                WithoutShield(strikes.Swipe("sweep", 1.2f)),
                strikes.Make("shield bash", p =>
                {
                    p.Lean(-6, -30);
                    PushShield(p, -0.5f, -20, 0.2f);
                    p.Set(ArmR, 40, 0, 24);
                    p.Lunge(-0.8f, 22);
                },
                p =>
                {
                    p.Lean(26, 16);
                    PushShield(p, 3.6f, 12, 0.7f);
                    p.Set(ArmR, 50, 0, 30);
                    p.Lunge(1.6f, 32);
                }) with { When = [Condition.Triggered("attack"), Condition.Is("shield_on")] },
            ],
            Shield = [Plate, Plate + 1, Plate + 2],
        };
    }

    /// <summary>The left arm holds the shield, which leans back slightly, so that its front is visible from above.</summary>
    private static void HoldShield(Pose p, float angle, float own)
    {
        p.Set(ArmL, -62, 0, -6);
        p.Set(HandL, -34);
        for (int i = Plate; i < Plate + Plates; i++)
        {
            p.Set(i, -14, 14);
            p.Shift[i] = new Vector3(-0.7f, 0.12f * (1 + MathF.Sin(2 * angle)), ArmsLength);
        }
    }

    private static void PushShield(Pose p, float forward, float pitch, float height)
    {
        for (int i = Plate; i < Plate + Plates; i++)
        {
            p.Set(i, pitch);
            p.Shift[i] = new Vector3(-0.2f, height, ArmsLength + (forward * 0.7f));
        }
        p.Set(ArmL, -70 - forward * 8, 0, -4);
        p.Set(HandL, -20);
    }

    private static void DropShield(Pose p) => p.Size.AsSpan(Plate, Plates).Clear();

    private static Attack WithoutShield(Attack attack) => attack with { Clip = new AnimationClip(attack.Clip.Name, attack.Clip.Length,
        (p, time, own) =>
        {
            attack.Clip.Apply(p, time, own);
            DropShield(p);
        }) };

    private static Rig[] ShieldGiantLooks()
    {
        // rust instead of steel, because steel marks the player's side
        Paint skin = Paint.Hex(0xFF8480, 0.08f), dark = Paint.Hex(0x74203C, 0.06f), iron = Paint.Hex(0x8A2C40, 0.15f),
            ironLight = Paint.Hex(0xE05870, 0.2f);
        Shape torso = Skin(skin, b =>
        {
            b.Tower(9, new(0, -0.8f, 0, 1.05f, 0.9f, dark), new(0, 0.4f, 0, 1.25f, 1.05f, dark), new(0, 1.5f, 0.15f, 1.75f, 1.30f, skin),
                new(0, 2.7f, 0.35f, 2.35f, 1.45f, skin), new(0, 3.4f, 0.45f, 1.9f, 1.2f, skin.Lighter(1.1f)),
                new(0, 3.85f, 0.6f, 0.9f, 0.7f, skin));
            b.Fill = skin.Lighter(1.08f);
            b.Mirrored(() => b.Ball(new(2.15f, 2.75f, 0.35f), new(0.95f, 0.85f, 0.95f), 8, 5, dark));
            b.Fill = EmberDim;
            b.Ball(new(0, 2.3f, -0.85f), new(1.0f, 1.0f, 0.55f), 7, 4, Ember);
            b.Fill = Bone;
            for (int i = 0; i < 3; i++)
                b.Spike(new(0, 1.4f + i * 0.95f, -0.9f + i * 0.1f), new(0, 2.4f + i * 1.0f, -2.1f + i * 0.1f), 0.34f, Bone);
        });
        Shape head = Skin(skin, b =>
        {
            b.Ball(new(0, 0.55f, 0.3f), new(0.78f, 0.82f, 0.85f), 8, 5, dark);
            b.Fill = ironLight;
            // helmet
            b.Tower(7, new(0, 0.45f, 0.3f, 0.95f, 1.0f, iron), new(0, 0.85f, 0.25f, 0.92f, 0.95f, ironLight),
                new(0, 1.4f, 0.1f, 0.5f, 0.5f, ironLight));
            b.Fill = BoneDark;
            b.Spike(new(0, 1.2f, 0.2f), new(0, 2.6f, -0.4f), 0.36f, Bone, 5);
            b.Eyes(0.36f, 0.38f, 1.05f, 0.20f);
        });
        Shape arm = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -1.75f, 0), 0.72f, 0.55f, 7));
        Shape fist = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -1.5f, 0), 0.56f, 0.72f, 7, dark));
        // the right fist holds a large bone
        Shape club = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -1.5f, 0), 0.56f, 0.72f, 7, dark);
            b.Fill = BoneDark;
            b.Limb(new(0, -1.7f, -0.9f), new(0, -1.7f, 3.0f), 0.30f, 0.42f, 6, Bone);
            b.Fill = Bone;
            b.Mirrored(() => b.Ball(new(0.42f, -1.7f, 3.4f), new(0.62f, 0.55f, 0.62f), 6, 4, BoneDark));
        });
        Shape thigh = Skin(dark, b => b.Limb(Vector3.Zero, new(0, -1.6f, 0), 0.82f, 0.62f, 7));
        Shape shin = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -1.15f, 0), 0.60f, 0.48f, 7, dark);
            b.Fill = dark;
            b.Box(new(0, -1.5f, 0.25f), new(1.0f, 0.5f, 1.7f), 0.15f);
        });
        // three plates around one bend, each modelled at its final position
        Shape Plate(float from, float to, float low, float high) => Skin(iron, b =>
        {
            b.Crease(35);
            for (int i = 0; i < 2; i++)
            {
                float a0 = float.Lerp(from, to, i / 2f), a1 = float.Lerp(from, to, (i + 1) / 2f), mid = (a0 + a1) / 2,
                    wide = 3.7f * (a1 - a0) * 1.08f;
                b.At(Matrix4x4.CreateTranslation(0, 0, 3.7f) * Matrix4x4.CreateRotationY(mid) * Matrix4x4.CreateTranslation(0, 0, -3.7f), () =>
                {
                    b.Fill = i == 0 ? ironLight : ironLight.Lighter(0.86f);
                    b.Box(new(0, (low + high) / 2, 0), new(wide, high - low, 0.5f), 0.09f);
                    b.Fill = Bone;
                    b.Box(new(0, high, 0), new(wide * 1.04f, 0.42f, 0.8f), 0.09f);
                    // two burning slits, which look like eyes
                    b.Fill = i == 1 == from < 0 ? Ember : BoneDark;
                    if (b.Fill == Ember && high > 5)
                        b.Box(new(0, high - 1.9f, 0.26f), new(wide * 0.62f, 0.55f, 0.16f), 0.05f);
                    else
                    {
                        b.Fill = BoneDark;
                        b.Spike(new(0, (low + high) / 2, 0.2f), new(0, (low + high) / 2 + 0.3f, 1.35f), 0.34f, Bone, 4);
                    }
                });
            }
        });
        Shape right = Plate(0.02f, 0.86f, -0.2f, 6.6f), leftTop = Plate(-0.86f, -0.02f, 3.1f, 7.1f), leftLow = Plate(-0.86f, -0.02f, -0.4f, 2.9f);
        return Looks(1, Head, _ =>
        {
            var rig = new Rig { Height = 9, Footprint = 3.0f, ShadeReach = 4 };
            Biped.Assemble(rig, new(3.25f, new(0, 3.6f, 0.9f), new(2.35f, 2.75f, 0.4f), 1.75f, 0.9f, 1.6f), torso, head, arm, fist, thigh, shin,
                rightHand: club);
            // not attached to the chest, so that the shield stays upright
            foreach (Shape plate in (ReadOnlySpan<Shape>)[right, leftTop, leftLow])
                rig.Add(plate, -1, 0, 0.5f, 3.3f);
            return rig;
        });
    }
}
