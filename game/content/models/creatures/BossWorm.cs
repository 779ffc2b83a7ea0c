using static CreatureKit;

public static partial class Creatures
{
    private const int BossWormRings = 9, Petal = 9, Petals = 5;

    private static readonly WormChain s_tower = new(BossWormRings, 2, 2.3f, 2.15f, 1.9f, 88, 2.6f, 2.5f, -24, 2.6f);

    /// <summary>Boss with an armoured body, whose head opens into five petals with teeth.</summary>
    public static Creature BossWorm => field ??= MakeBossWorm();

    private static Creature MakeBossWorm()
    {
        Movement idle = (p, seconds, _) => Rear(p, seconds, s_tower with { Wave = 0.25f, Creep = 0.2f }, 52 + 16 * MathF.Sin(seconds * 1.4f));
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "boss worm",
            Body = BodyPlan.Worm,
            Chain = s_tower,
            Variants = BossWormLooks(),
            Pace = 3.5f,
            Walks = [new Gait("walk", 11, (p, angle, _) => Rear(p, angle, s_tower, 62 + 14 * MathF.Sin(angle)), Condition.Is("walk"))],
            Idle = idle,
            Attacks =
            [
                strikes.Make("swallow",
                    p => Rear(p, 0, s_tower with { Steep = 104, Wave = 0.2f, Front = 1.5f, Nod = -10 }, 104),
                    p => Rear(p, 0, s_tower with { Steep = 36, Wave = 0.2f, Front = 7, Nod = 8 }, 2)),
                strikes.Make("sweep",
                    p => Rear(p, 0, s_tower with { Steep = 80, Curl = 110, Front = 2 }, 80),
                    p => Rear(p, 0, s_tower with { Steep = 34, Curl = -90, Front = 7, Nod = 0 }, 20)),
            ],
            Sprawl = (p, fall) => OpenPetals(p, 24 + 66 * fall),
        };
    }

    private static void Rear(Pose p, float angle, WormChain chain, float open)
    {
        chain.Apply(p, angle);
        OpenPetals(p, open);
    }

    /// <param name="p">Pose to change.</param>
    /// <param name="open">Angle in degrees. 0: closed. 80: wide open.</param>
    private static void OpenPetals(Pose p, float open)
    {
        for (int i = 0; i < Petals; i++)
        {
            p.Set(Petal + i, 14 - open);
            p.Turn[Petal + i] = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -i * MathF.Tau / Petals) * p.Turn[Petal + i];
        }
    }

    private static Rig[] BossWormLooks()
    {
        Paint plate = Paint.Hex(0xAC2040, 0.35f), light = Paint.Hex(0xF8485C, 0.35f), soft = Paint.Hex(0xFFA498, 0.15f),
            dark = Paint.Hex(0x451228, 0.15f), gum = Paint.Hex(0xF0607A, 0.3f);
        Shape ring = Skin(plate, b =>
        {
            b.Trunk(10, new(0, 0, -1.35f, 1.45f, 1.35f, dark), new(0, 0.05f, -0.7f, 2.05f, 1.9f, plate), new(0, 0.05f, 0.55f, 2.15f, 2.0f, light),
                new(0, 0, 0.75f, 1.75f, 1.65f, dark), new(0, 0, 1.35f, 1.45f, 1.35f, soft));
            b.Repaint((p, n, old) => n.Y < -0.35f ? soft : old);
            b.Fill = BoneDark;
            b.Spike(new(0, 1.6f, 0.1f), new(0, 3.9f, -1.1f), 0.52f, Bone, 5);
            b.Mirrored(() => b.Spike(new(1.6f, 0.7f, 0.1f), new(3.5f, 1.5f, -0.9f), 0.42f, Bone, 4));
        });
        Shape head = Skin(plate, b =>
        {
            b.Trunk(10, new(0, 0, -1.2f, 1.5f, 1.4f, dark), new(0, 0, -0.2f, 2.0f, 1.9f, plate), new(0, 0, 0.8f, 2.05f, 1.95f, light),
                new(0, 0, 1.0f, 1.8f, 1.7f, gum), new(0, 0, 0.5f, 1.35f, 1.3f, EmberDim), new(0, 0, 0.2f, 0.9f, 0.9f, Ember));
            b.Fill = Ember;
            b.Ball(new(0, 0, 0.35f), new(1.3f, 1.3f, 0.45f), 8, 4);
        });
        // hinged at its root, pointing forward, with its inner side down
        Shape petal = Skin(plate, b =>
        {
            b.Loft([new(0, 0, -0.1f, 0.95f, 0.30f, plate), new(0, 0.28f, 1.0f, 1.30f, 0.34f, light), new(0, 0.25f, 2.2f, 0.85f, 0.26f, plate),
                new(0, -0.1f, 3.3f, 0.10f, 0.08f, Bone)], 6, Vector3.UnitX, Vector3.UnitY);
            b.Repaint((p, n, old) => n.Y < -0.2f ? gum : old);
            b.Fill = Bone;
            b.Mirrored(() =>
            {
                for (int i = 0; i < 3; i++)
                    b.Spike(new(0.75f - i * 0.12f, 0.05f, 0.7f + i * 0.75f), new(0.45f - i * 0.1f, -0.95f, 0.9f + i * 0.75f), 0.20f);
            });
        });
        return Looks(1, 0, _ =>
        {
            var rig = new Rig { Height = 10, Footprint = 3.6f, ShadeReach = 2.5f, ShadeStrength = 0.5f };
            rig.Add(head, -1, 0, 2, 0);
            for (int i = 1; i < BossWormRings; i++)
                rig.Add(ring, -1, 0, 2, -i * 2.3f);
            for (int i = 0; i < Petals; i++)
            {
                (float s, float c) = MathF.SinCos(i * MathF.Tau / Petals);
                rig.Add(petal, 0, 1.75f * s, 1.65f * c, 0.85f);
            }
            return rig;
        });
    }
}
