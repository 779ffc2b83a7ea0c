using static Biped;
using static CreatureKit;

public static partial class Creatures
{
    /// <summary>The most common enemy: outstretched arms, a big head and a torn shirt, in three variants.</summary>
    public static Creature Walker => field ??= MakeWalker();

    private static Creature MakeWalker()
    {
        Movement idle = Stand(new(0, 0, 8, -40, -30, 0, 0));
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "walker",
            Body = BodyPlan.Biped,
            Variants = WalkerLooks(),
            Pace = 6,
            Walks =
            [
                new Gait("walk", 5.0f, Walk(new(30, 42, 14, -85, -12, 6, 0.10f)), Condition.Is("walk")),
                new Gait("run", 6.8f, Walk(new(42, 66, 24, -98, -16, 12, 0.20f)), Condition.Is("run")),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Slam("claws", 0.9f),
                strikes.Make("bite", p =>
                {
                    p.Lean(-16);
                    p.Set(Head, -30);
                    p.Reach(-60, 40, -40);
                },
                p =>
                {
                    p.Lean(46);
                    p.Set(Head, -18);
                    p.Reach(-98, 4, -30);
                    p.Lunge(1.1f, 34);
                }),
            ],
        };
    }

    private static Rig[] WalkerLooks() => Looks(3, Head, WalkerLook);

    private static Rig WalkerLook(int look)
    {
        (Paint skin, Paint shirt) = look switch
        {
            1 => (Paint.Hex(0xF83C4C, 0.06f), Paint.Hex(0x86284E, 0.02f)),
            2 => (Paint.Hex(0xFF5A60, 0.06f), Paint.Hex(0xA82044, 0.02f)),
            _ => (Paint.Hex(0xFF4854, 0.06f), Paint.Hex(0x961E44, 0.02f)),
        };
        Paint dark = Paint.Hex(0xB02448, 0.06f), pale = Paint.Hex(0xFFBCA4, 0.06f);
        Shape torso = Skin(skin, b =>
        {
            b.Tower(8, new(0, -0.45f, 0, 0.62f, 0.50f, Cloth), new(0, 0.25f, 0.02f, 0.70f, 0.55f, Cloth), new(0, 0.30f, 0.02f, 0.66f, 0.50f, shirt),
                new(0, 0.95f, 0.12f, 0.78f, 0.60f, shirt), new(0, 1.60f, 0.22f, 1.15f, 0.76f, shirt.Lighter(1.15f)),
                new(0, 1.98f, 0.26f, 0.88f, 0.62f, shirt.Lighter(1.25f)), new(0, 2.18f, 0.36f, 0.36f, 0.32f, skin));
            b.Fill = skin;
            b.Mirrored(() => b.Ball(new(1.02f, 1.68f, 0.22f), new(0.46f, 0.42f, 0.46f), 7, 4));
            b.Fill = EmberDim;
            // glowing spot on its back
            b.Ball(new(-0.38f, 1.45f, -0.42f), new(0.40f, 0.44f, 0.30f), 6, 4, Ember);
            b.Fill = Bone;
            for (int i = 0; i < 3; i++)
                b.Spike(new(0.12f, 0.75f + i * 0.46f, -0.38f - i * 0.05f), new(0.18f, 1.10f + i * 0.50f, -0.98f - i * 0.06f), 0.19f, Bone);
        });
        Action<MeshBuilder> crown = look switch
        {
            1 => b =>       // bald, the skull laid bare
            {
                b.Fill = Bone;
                b.Ball(new(0.06f, 0.62f, 0.02f), new(0.66f, 0.56f, 0.62f), 7, 4);
                b.Fill = Ember;
                b.Box(new(-0.18f, 1.08f, 0.05f), new(0.12f, 0.22f, 0.7f), 0.02f);
            },
            2 => b =>       // horns breaking through
            {
                b.Fill = pale;
                b.Ball(new(0, 0.58f, -0.08f), new(0.67f, 0.56f, 0.60f), 7, 4);
                b.Fill = BoneDark;
                b.Mirrored(() => b.Spike(new(0.38f, 0.85f, 0.1f), new(0.75f, 1.55f, -0.25f), 0.22f, Bone));
            },
            _ => b =>       // what is left of its hair
            {
                b.Fill = pale;
                b.Ball(new(0, 0.60f, 0.02f), new(0.68f, 0.56f, 0.62f), 7, 4);
                for (int i = 0; i < 3; i++)
                    b.Spike(new((i - 1) * 0.34f, 0.78f, -0.1f), new((i - 1) * 0.75f, 1.15f - 0.1f * i, -1.25f), 0.36f, Bone);
            },
        };
        Shape head = Skin(skin.Lighter(1.08f), b =>
        {
            b.Ball(new(0, 0.42f, 0.24f), new(0.70f, 0.66f, 0.74f), 8, 5, dark);
            crown(b);
            b.Fill = dark;
            b.Box(new(0, 0.05f, 0.60f), new(0.74f, 0.34f, 0.66f), 0.12f);
            b.Fill = Bone;
            b.Box(new(0, 0.21f, 0.92f), new(0.52f, 0.14f, 0.12f), 0.03f);
            b.Eyes(0.29f, 0.50f, 0.84f, 0.17f);
        });
        Shape arm = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -1.0f, 0), 0.36f, 0.27f, 6));
        Shape hand = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.95f, 0), 0.28f, 0.38f, 6, dark);
            b.Claws(-1.15f, 0.17f, 0.55f, 0.12f);
        });
        Shape thigh = Skin(Cloth, b => b.Limb(Vector3.Zero, new(0, -1.15f, 0), 0.44f, 0.33f, 6));
        Shape shin = Skin(Cloth, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.85f, 0), 0.33f, 0.23f, 6, dark);
            b.Fill = dark;
            b.Box(new(0, -1.08f, 0.20f), new(0.44f, 0.30f, 0.88f), 0.1f);
        });
        var rig = new Rig { Height = 5.5f, Footprint = 1.5f };
        Biped.Assemble(rig, new(2.38f, new(0, 2.12f, 0.40f), new(1.10f, 1.70f, 0.20f), 1.0f, 0.42f, 1.15f, 1.3f, 1.25f), torso, head, arm, hand, thigh, shin);
        return rig;
    }
}
