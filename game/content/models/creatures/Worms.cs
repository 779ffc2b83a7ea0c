using static CreatureKit;

public static partial class Creatures
{
    private const int WormRings = 8;

    private static readonly WormChain
        s_biter = new(WormRings, 1, 1.15f, 1.10f, 0.98f, 54, 2.4f, 2.4f, 16, 2.2f),
        s_cobra = new(WormRings, 1, 1.15f, 1.10f, 0.98f, 86, 2.6f, 2.2f, 10, 1.6f);

    private static readonly Paint s_wormSkin = Paint.Hex(0xFF6868, 0.22f), s_wormDark = Paint.Hex(0xA02C4C, 0.2f);

    /// <summary>Melee worm of armoured rings with a raised front.</summary>
    public static Creature WormM => field ??= MakeWormM();

    /// <summary>Ranged worm with the same body and a hood.</summary>
    public static Creature WormR => field ??= MakeWormR();

    private static Creature MakeWormM()
    {
        var strikes = new Strikes(Breathe(s_biter));
        return new Creature
        {
            Name = "worm M",
            Body = BodyPlan.Worm,
            Chain = s_biter,
            Variants = BiterLooks(),
            Pace = 6,
            Walks = [new Gait("walk_M", 6.0f, (p, angle, _) => s_biter.Apply(p, angle), Condition.Is("walk"))],
            Idle = Breathe(s_biter),
            Attacks =
            [
                strikes.Make("bite",
                    p => (s_biter with { Steep = 88, Wave = 0.2f, Front = 0.6f, Nod = 20 }).Apply(p, 0),
                    p => (s_biter with { Steep = 26, Wave = 0.2f, Front = 4.6f, Nod = -6 }).Apply(p, 0)),
                strikes.Make("side bite",
                    p => (s_biter with { Steep = 66, Curl = 90, Front = 1.2f }).Apply(p, 0),
                    p => (s_biter with { Steep = 30, Curl = -70, Front = 4.2f, Nod = 0 }).Apply(p, 0)),
            ],
        };
    }

    private static Creature MakeWormR()
    {
        var strikes = new Strikes(Breathe(s_cobra));
        return new Creature
        {
            Name = "worm R",
            Body = BodyPlan.Worm,
            Chain = s_cobra,
            Variants = CobraLooks(),
            Pace = 5.5f,
            Walks = [new Gait("walk_R", 5.0f, (p, angle, _) => s_cobra.Apply(p, angle), Condition.Is("walk"))],
            Idle = Breathe(s_cobra),
            Attacks = [Spray(strikes, "spray", 0), Spray(strikes, "spray aside", 60)],
        };
    }

    private static Movement Breathe(WormChain chain) => (p, seconds, _) => (chain with { Wave = 0.25f, Creep = 0.2f }).Apply(p, seconds);

    private static Attack Spray(Strikes strikes, string name, float curl) => strikes.Make(name,
        p =>
        {
            (s_cobra with { Steep = 100, Wave = 0.2f, Front = 0.2f, Nod = 30, Curl = curl }).Apply(p, 0);
            p.Size[0] = p.Size[1] = 1.3f;
        },
        p =>
        {
            (s_cobra with { Steep = 66, Wave = 0.2f, Front = 3.2f, Nod = 4, Curl = -curl }).Apply(p, 0);
            p.Size[0] = 1.2f;
        },
        Strikes.Shot);

    private static Rig[] BiterLooks()
    {
        Shape head = Skin(s_wormSkin, b =>
        {
            b.Trunk(9, new(0, 0, -0.6f, 0.80f, 0.76f, s_wormDark), new(0, 0, 0.1f, 1.18f, 1.12f, s_wormSkin),
                new(0, 0, 0.75f, 1.05f, 1.0f, s_wormSkin),
                new(0, 0, 1.0f, 0.82f, 0.78f, s_wormDark), new(0, 0, 0.65f, 0.35f, 0.33f, Paint.Hex(0x3A0F22)));
            b.Fill = Bone;
            for (int i = 0; i < 8; i++)
            {
                float a = i * MathF.Tau / 8 + 0.39f;
                var d = new Vector3(MathF.Cos(a), MathF.Sin(a), 0);
                b.Spike(d * 0.86f + new Vector3(0, 0, 0.9f), d * 0.55f + new Vector3(0, 0, 1.75f), 0.19f);
            }
            b.Eyes(0.70f, 0.85f, 0.45f, 0.18f);
        });
        return Looks(2, 0, look => Worm(head, 4.5f, look == 0 ? Vector3.One : new(1, 0.84f, 0.88f)));
    }

    /// <summary>Variants of the ranged worm, with a wide hood and two false eyes.</summary>
    private static Rig[] CobraLooks()
    {
        Shape hood = Skin(s_wormSkin, b =>
        {
            b.Trunk(6, new(0, 0, -0.6f, 0.80f, 0.76f, s_wormDark), new(0, 0, 0.1f, 0.95f, 0.85f, s_wormSkin),
                new(0, -0.05f, 0.9f, 0.72f, 0.62f, s_wormSkin),
                new(0, -0.05f, 1.75f, 0.55f, 0.50f, s_wormDark), new(0, -0.05f, 1.9f, 0.40f, 0.36f, Acid), new(0, -0.05f, 1.7f, 0.1f, 0.1f, Acid));
            b.Fill = s_wormDark;
            b.Mirrored(() => b.Loft([new(0.3f, 0.25f, 0.1f, 0.75f, 0.20f, s_wormSkin), new(1.35f, 0.75f, -0.15f, 1.35f, 0.16f, s_wormDark),
                new(2.25f, 1.15f, -0.5f, 0.95f, 0.12f, Paint.Hex(0xFFA890, 0.3f)),
                new(2.75f, 1.35f, -0.8f, 0.2f, 0.05f, Bone)], 5, Vector3.UnitZ, Vector3.UnitY));
            b.Fill = Acid;
            b.Mirrored(() => b.Ball(new(1.45f, 0.98f, -0.15f), new(0.50f, 0.20f, 0.50f), 6, 4));
            b.Eyes(0.50f, 0.45f, 0.95f, 0.17f);
        });
        return Looks(2, 0, look => Worm(hood, 5.2f, look == 0 ? new(0.86f, 0.80f, 1) : new(1, 0.9f, 0.94f)).Mark("shootPoint", 0, 0, -0.05f, 2.0f));
    }

    private static Rig Worm(Shape front, float height, Vector3 tint)
    {
        var rig = new Rig { Height = height, Footprint = 1.9f, ShadeReach = 1.5f, ShadeStrength = 0.5f, Tint = tint };
        rig.Add(front, -1, 0, 1, 0);
        for (int i = 1; i < WormRings; i++)
            rig.Add(WormRing, -1, 0, 1, -i * 1.15f);
        return rig;
    }

    /// <summary>Shape of a ring, shared by both worms.</summary>
    private static Shape WormRing => field ??= Skin(s_wormSkin, b =>
    {
        b.HasOpenEnds = true;
        // closed in front, because it is visible when the neck bends
        b.Trunk(8, new(0, 0, -0.66f, 0.74f, 0.68f, s_wormDark), new(0, 0, 0, 1.14f, 1.06f, s_wormSkin), new(0, 0, 0.66f, 0.74f, 0.68f, s_wormDark),
            new(0, 0, 0.80f, 0, 0, s_wormDark));
        b.Repaint((p, n, old) => n.Y > 0.45f ? Paint.Hex(0xFFA890, 0.5f) : n.Y < -0.4f ? Paint.Hex(0xF3C6B0, 0.3f) : old);
        b.Fill = Bone;
        b.Spike(new(0, 0.85f, 0), new(0, 1.75f, -0.45f), 0.28f, Bone, 5);
        b.Mirrored(() => b.Spike(new(0.85f, 0.1f, 0), new(1.65f, 0.25f, -0.35f), 0.20f, Bone));
    });
}
