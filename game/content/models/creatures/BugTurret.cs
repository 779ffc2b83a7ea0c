using static CreatureKit;

public static partial class Creatures
{
    private const int Barrel = 9;

    /// <summary>Insect with a cannon on its tail.</summary>
    public static Creature BugTurret => field ??= MakeBugTurret();

    private static Creature MakeBugTurret()
    {
        Movement idle = (p, seconds, _) =>
        {
            SixLegs.Walk(p, seconds, BugLegs, 0, 0);
            CarryCannon(p, seconds, -38);
        };
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "bug turret",
            Body = BodyPlan.Insect,
            Variants = BugTurretLooks(),
            Pace = 6,
            Walks =
            [
                new Gait("Run1", 3.4f, (p, angle, _) =>
                {
                    SixLegs.Walk(p, angle, BugLegs, 24, 24);
                    CarryCannon(p, angle, -26);
                }, Condition.Is("run")),
                new Gait("Run2", 3.8f, (p, angle, _) =>
                {
                    SixLegs.Walk(p, angle, BugLegs, 27, 30);
                    CarryCannon(p, angle, -44);
                }, Condition.Is("run"), Condition.Equals("run_variant", 2)),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Make("shoot", p =>
                {
                    p.Set(Sac, -10);
                    p.Set(Barrel, -40);
                    p.Size[Barrel] = 1.2f;
                    p.Shift[0].Y = -0.3f;
                },
                p =>
                {
                    p.Set(Sac, -20);
                    p.Set(Barrel, -52);
                    p.Shift[Barrel] = new(0, -0.35f, -0.75f);
                    p.Size[Barrel] = 0.92f;
                    p.Set(0, -9);
                }, Strikes.Shot),
            ],
            AttackTrigger = "shoot",
            VariantParameter = null,
            Death = (strikes.Rest.With(p => SixLegs.Hang(p, BugLegs, 26)), strikes.Rest.With(p =>
            {
                Array.Clear(p.Shift);
                SixLegs.Hang(p, BugLegs, -20);
                p.Set(Barrel, 20, 16);
            })),
        };
    }

    private static void CarryCannon(Pose p, float angle, float rise)
    {
        p.Set(Sac, 2 * MathF.Sin(2 * angle), 4 * MathF.Sin(angle));
        p.Set(Barrel, rise + 3 * MathF.Sin(2 * angle));
        p.Set(BugHead, 6 * MathF.Sin(2 * angle), 8 * MathF.Sin(angle));
    }

    private static Rig[] BugTurretLooks()
    {
        Paint shell = Paint.Hex(0x701638, 0.35f), light = Paint.Hex(0xFF4454, 0.35f);
        Shape body = Soft(shell, b =>
        {
            b.Ball(new(0, 0.1f, 0), new(1.15f, 0.70f, 1.55f), 9, 5);
            b.Fill = light;
            b.Mirrored(() => b.Ball(new(0.62f, 0.42f, 0.1f), new(0.70f, 0.48f, 1.25f), 7, 4, shell));
            b.Weather(0.7f);
        });
        Shape head = Soft(light, b =>
        {
            b.Ball(new(0, 0, 0.35f), new(0.66f, 0.46f, 0.58f), 7, 4, shell);
            b.Fill = Bone;
            b.Mirrored(() => b.Spike(new(0.35f, -0.1f, 0.75f), new(0.15f, -0.2f, 1.6f), 0.19f));
            b.Eyes(0.40f, 0.2f, 0.68f, 0.19f);
            b.Weather(0.7f);
        });
        // the tail bends up and forward
        Shape cradle = Soft(shell, b =>
        {
            b.Loft([new(0, 0, -0.1f, 0.80f, 0.75f, shell), new(0, 0.55f, -0.95f, 0.92f, 0.85f, light), new(0, 1.35f, -1.25f, 0.85f, 0.80f, shell),
                new(0, 2.0f, -0.85f, 0.80f, 0.75f, light)], 8, Vector3.UnitX, Vector3.Normalize(new(0, 0.6f, 0.8f)));
            b.Fill = BoneDark;
            b.Spike(new(0, 1.2f, -1.8f), new(0, 2.0f, -3.0f), 0.32f, Bone, 5);
            b.Weather(0.7f);
        });
        // along +z; tilted by the pose
        Shape barrel = Soft(light, b =>
        {
            b.Trunk(8, new(0, 0, -0.9f, 0.60f, 0.60f, shell), new(0, 0, -0.3f, 1.00f, 1.00f, light), new(0, 0, 0.5f, 0.90f, 0.90f, shell),
                new(0, 0, 0.75f, 0.68f, 0.68f, light), new(0, 0, 2.5f, 0.60f, 0.60f, light), new(0, 0, 2.9f, 1.12f, 1.12f, Bone),
                new(0, 0, 3.15f, 1.04f, 1.04f, Bone), new(0, 0, 2.95f, 0.72f, 0.72f, Acid), new(0, 0, 2.6f, 0.1f, 0.1f, Acid));
            b.Fill = Acid;
            b.Mirrored(() => b.Ball(new(0.82f, 0.25f, 0.1f), new(0.32f, 0.42f, 0.42f), 5, 3, AcidDim));
            b.Weather(0.7f);
        });
        Shape leg = Soft(shell, b =>
        {
            b.Limb(Vector3.Zero, new(1.25f, 0.95f, 0), 0.24f, 0.18f, 5, light);
            b.Fill = light;
            b.Spike(new(1.25f, 1.0f, 0), new(2.3f, -1.45f, 0), 0.22f, shell, 5);
            b.Weather(0.7f);
        });
        // second variant: a collar of horns
        Shape crest = Soft(shell, b =>
        {
            b.Ball(new(0, 0, 0.35f), new(0.66f, 0.46f, 0.58f), 7, 4, shell);
            b.Fill = BoneDark;
            for (int i = -1; i <= 1; i++)
                b.Spike(new(i * 0.4f, 0.25f, 0.4f), new(i * 1.1f, 1.2f, 1.2f), 0.22f, Bone);
            b.Eyes(0.40f, 0.2f, 0.68f, 0.19f);
            b.Weather(0.7f);
        });
        return Looks(2, BugHead, look =>
        {
            var rig = new Rig { Height = 5.0f, Footprint = 2.2f, Tint = look == 0 ? Vector3.One : new(1, 0.80f, 0.86f) };
            rig.Add(body, -1, 0, 1.65f, 0);
            rig.Add(look == 0 ? head : crest, 0, 0, 0.10f, 1.35f);
            rig.Add(cradle, 0, 0, 0.25f, -0.9f);
            SixLegs.Add(rig, leg, 0.75f, 1.5f, 0.75f);
            rig.Add(barrel, Sac, 0, 2.25f, -0.55f);
            return rig.Mark("shootPoint", Barrel, 0, 0, 3.2f);
        });
    }
}
