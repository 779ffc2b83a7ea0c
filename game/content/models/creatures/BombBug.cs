using static CreatureKit;

public static partial class Creatures
{
    // Parts of both insects: the body, then head and sac, then the legs.
    private const int BugHead = 1, Sac = 2, BugLegs = 3;

    /// <summary>Small, fast insect with a glowing sac that explodes.</summary>
    public static Creature BombBug => field ??= MakeBombBug();

    private static Creature MakeBombBug()
    {
        Movement idle = (p, seconds, _) =>
        {
            SixLegs.Walk(p, seconds, BugLegs, 0, 0);
            p.Size[Sac] = 1 + 0.07f * MathF.Sin(seconds * 4);
        };
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "bomb bug",
            Body = BodyPlan.Insect,
            Variants = BombBugLooks(),
            Pace = 10.5f,
            Walks =
            [
                new Gait("walk", 2.6f, (p, angle, own) =>
                {
                    SixLegs.Walk(p, angle, BugLegs, 24, 26);
                    p.Size[Sac] = 1 + 0.06f * MathF.Sin(angle * 0.7f + own * 6);
                }, Condition.Is("walk")),
            ],
            Idle = idle,
            Attacks =
            [
                Swell(strikes.Rest, "swell", 0),
                Swell(strikes.Rest, "swell and shiver", 9),
            ],
            AttackTrigger = "explode",
            VariantParameter = "explode_variant",
            Bursts = true,
        };
    }

    /// <summary>Swelling before the explosion. Its length is the delay.</summary>
    private static Attack Swell(Pose rest, string name, float shiver)
    {
        return Strikes.Through(name, 0.8f, 1, (0, 0, rest), (0.25f, 0, At(1.25f, shiver)), (0.45f, 0, At(1.18f, -shiver)),
            (0.70f, 0, At(1.5f, shiver)), (0.82f, 0, At(1.42f, -shiver)), (1, 1.6f, At(1.95f, 0)));

    Pose At(float size, float roll) => rest.With(p =>
    {
        p.Size[Sac] = size;
        p.Set(Sac, -10 * size, 0, roll);
        p.Set(0, -28 * (size - 1), 0, -roll);
        p.Shift[0].Y = 0.3f * (size - 1);
    });
}

    private static Rig[] BombBugLooks()
    {
        Paint shell = Paint.Hex(0x8A1C3C, 0.35f), light = Paint.Hex(0xD83A4C, 0.35f);
        Shape body = Soft(shell, b =>
        {
            b.Ball(new(0, 0.15f, 0.45f), new(0.85f, 0.62f, 0.95f), 8, 5);
            b.Fill = light;
            b.Ball(new(0, 0.42f, 0.35f), new(0.66f, 0.48f, 0.70f), 8, 4);
            b.Fill = Bone;
            b.Mirrored(() => b.Spike(new(0.4f, 0.55f, 0.3f), new(0.95f, 1.15f, 0f), 0.15f));
        });
        Shape head = Soft(light, b =>
        {
            b.Ball(new(0, 0, 0.35f), new(0.55f, 0.42f, 0.5f), 7, 4, shell);
            b.Fill = Bone;
            b.Mirrored(() =>
            {
                b.Spike(new(0.30f, -0.1f, 0.7f), new(0.12f, -0.15f, 1.4f), 0.14f);
                b.Spike(new(0.2f, 0.3f, 0.5f), new(0.75f, 0.95f, 1.25f), 0.06f);
            });
            b.Eyes(0.32f, 0.15f, 0.66f, 0.16f);
        });
        Shape sac = Soft(shell, b =>
        {
            // glowing sac between two bands of shell
            b.Trunk(11, new(0, 0.35f, -2.60f, 0.10f, 0.10f, Ember), new(0, 0.35f, -2.30f, 0.66f, 0.62f, Ember),
                new(0, 0.35f, -1.70f, 1.12f, 1.05f, EmberDim), new(0, 0.35f, -0.95f, 1.22f, 1.12f, EmberDim),
                new(0, 0.30f, -0.30f, 0.90f, 0.82f, EmberDim), new(0, 0.25f, 0.05f, 0.4f, 0.4f, shell));
            b.HasOpenEnds = true;
            for (int i = 0; i < 2; i++)
            {
                float z = -0.62f - i * 0.95f, r = i == 0 ? 1.15f : 1.20f;
                b.Trunk(11, new(0, 0.38f, z - 0.22f, r * 0.97f, r * 0.90f, shell), new(0, 0.40f, z, r * 1.06f, r * 0.99f, light),
                    new(0, 0.38f, z + 0.22f, r * 0.97f, r * 0.90f, shell));
            }
        });
        Shape leg = Soft(shell, b =>
        {
            b.Limb(Vector3.Zero, new(0.95f, 0.75f, 0), 0.16f, 0.12f, 5, light);
            b.Fill = light;
            b.Spike(new(0.95f, 0.80f, 0), new(1.75f, -1.35f, 0), 0.15f, shell, 5);
        });
        // second variant: a stag beetle
        Shape horned = Soft(light, b =>
        {
            b.Ball(new(0, 0, 0.35f), new(0.60f, 0.42f, 0.5f), 7, 4, shell);
            b.Fill = BoneDark;
            b.Mirrored(() =>
            {
                b.Spike(new(0.35f, 0.05f, 0.6f), new(0.95f, 0.2f, 1.5f), 0.20f, BoneDark);
                b.Spike(new(0.88f, 0.2f, 1.35f), new(0.25f, 0.3f, 2.2f), 0.16f, Bone);
            });
            b.Eyes(0.32f, 0.2f, 0.66f, 0.16f);
        });
        return Looks(2, BugHead, look =>
        {
            var rig = new Rig { Height = 3.0f, Footprint = 1.8f, Tint = look == 0 ? Vector3.One : new(1, 0.86f, 1) };
            rig.Add(body, -1, 0, 1.45f, 0);
            rig.Add(look == 0 ? head : horned, 0, 0, 0.10f, 1.2f);
            rig.Add(sac, 0, 0, 0.10f, -0.2f);
            SixLegs.Add(rig, leg, 0.55f, 1.35f, 0.55f);
            return rig;
        });
    }
}
