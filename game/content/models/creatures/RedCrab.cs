using static CreatureKit;

public static partial class Creatures
{
    // Parts of both crabs: the body, then two arms with pincers, then the legs.
    private const int ClawR = 1, PincerR = 2, ClawL = 3, PincerL = 4, CrabLegs = 5;

    /// <summary>Crab with a broad horned shell and two large pincers.</summary>
    public static Creature RedCrab => field ??= MakeRedCrab();

    private static Creature MakeRedCrab()
    {
        Movement idle = (p, seconds, own) =>
        {
            SixLegs.Walk(p, seconds, CrabLegs, 0, 0);
            WavePincers(p, seconds * 1.8f, own);
        };
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "red crab",
            Body = BodyPlan.Crab,
            Variants = RedCrabLooks(),
            Pace = 5,
            Walks =
            [
                new Gait("walk", 3.4f, (p, angle, own) =>
                {
                    SixLegs.Walk(p, angle, CrabLegs, 21, 22);
                    WavePincers(p, angle, own);
                }, Condition.Is("walk")),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Make("pinch", p =>
                {
                    p.Set(ClawR, -50, 70);
                    p.Set(PincerR, 10, -20);
                    p.Set(0, 0, 20);
                },
                p =>
                {
                    p.Set(ClawR, -4, -14);
                    p.Set(PincerR, 0, -10);
                    p.Set(0, 6, -14);
                    p.Shift[0].Z = 0.9f;
                }),
                strikes.Make("anvil", p =>
                {
                    p.Both(ClawR, ClawL, -86, 24);
                    p.Both(PincerR, PincerL, -10, -10);
                    p.Set(0, -16);
                },
                p =>
                {
                    p.Both(ClawR, ClawL, 8, 4);
                    p.Both(PincerR, PincerL, 14, -14);
                    p.Set(0, 14);
                    p.Shift[0].Z = 0.8f;
                }),
            ],
            Death = CrabDeath(strikes.Rest),
        };
    }

    /// <summary>Falling and lying pose of both crabs.</summary>
    private static (Pose, Pose) CrabDeath(Pose rest) => (rest.With(p =>
    {
        SixLegs.Hang(p, CrabLegs, 26);
        p.Both(ClawR, ClawL, -50, 50);
    }), rest.With(p =>
    {
        Array.Clear(p.Shift);
        SixLegs.Hang(p, CrabLegs, -38);
        p.Both(ClawR, ClawL, -10, 58);
        p.Both(PincerR, PincerL, 20, 20);
    }));

    private static void WavePincers(Pose p, float angle, float own)
    {
        float wave = MathF.Sin(angle * 0.5f + own * 6);
        p.Set(ClawR, -18 - 8 * wave, 24);
        p.Set(ClawL, -18 + 8 * wave, -24);
        p.Set(PincerR, 10 + 10 * wave, -38);
        p.Set(PincerL, 10 - 10 * wave, 38);
    }

    private static Rig[] RedCrabLooks()
    {
        Paint red = Paint.Hex(0xC81C3A, 0.30f), dark = Paint.Hex(0x641430, 0.20f);
        // the pale rim outlines the shell from above, and dark warts break up its surface
        Paint top = red.Lighter(0.74f), rim = Paint.Hex(0xFFD0B0, 0.1f);
        (float, float, float, float)[] warts = [(0.75f, 1.08f, 0.45f, 0.42f), (-0.85f, 1.02f, 0.25f, 0.36f), (0.35f, 1.20f, -0.55f, 0.40f),
            (-0.55f, 1.08f, -0.75f, 0.32f), (1.45f, 0.78f, -0.15f, 0.36f), (-1.55f, 0.72f, -0.2f, 0.40f), (0.1f, 0.95f, 1.05f, 0.30f)];
        (float, float, float)[] horns = [(0, 1.35f, 0.0f), (1.15f, 0.95f, -0.85f), (-1.15f, 0.95f, -0.85f), (1.40f, 0.92f, 0.65f),
            (-1.40f, 0.92f, 0.65f)];
        Shape body = Soft(red, b =>
        {
            b.Tower(11, new(0, -0.55f, 0, 1.5f, 1.1f, BoneDark), new(0, -0.15f, 0, 2.55f, 1.95f, dark), new(0, 0.10f, 0, 2.85f, 2.18f, rim),
                new(0, 0.24f, 0, 2.62f, 2.00f, rim), new(0, 0.32f, 0, 2.50f, 1.90f, dark), new(0, 0.82f, -0.05f, 2.05f, 1.56f, red),
                new(0, 1.22f, -0.1f, 1.25f, 0.95f, top), new(0, 1.36f, -0.1f, 0.4f, 0.3f, dark));
            b.Fill = dark;
            b.Close(() =>
            {
                foreach ((float x, float y, float z, float r) in warts)
                    b.Ball(new(x, y, z), new(r, r * 0.5f, r), 7, 4, red);
            });
            b.Fill = Bone;
            foreach ((float x, float y, float z) in horns)
                b.Spike(new(x, y - 0.12f, z), new(x * 1.35f, y + 1.15f, z * 1.35f - 0.3f), 0.30f, Bone, 5);
            b.Around(10, () => b.Spike(new(0, 0.15f, 1.9f), new(0, 0.30f, 2.75f), 0.26f, Bone));
            b.Fill = red;
            b.Mirrored(() => b.Limb(new(0.45f, 0.2f, 1.9f), new(0.55f, 0.85f, 2.35f), 0.16f, 0.13f, 5));
            b.Eyes(0.55f, 1.0f, 2.42f, 0.25f);
            b.Weather(0.7f);
        });
        Shape claw = Soft(dark, b =>
        {
            b.Limb(Vector3.Zero, new(0, 0.25f, 1.5f), 0.42f, 0.36f, 6, red);
            b.Weather(0.7f);
        });
        Shape pincer = Soft(red, b =>
        {
            b.Ball(new(0, 0, 0.75f), new(0.72f, 0.62f, 1.05f), 8, 5, dark);
            b.Fill = red.Lighter(1.1f);
            b.Mirrored(() => b.Loft([new(0.40f, 0, 1.2f, 0.34f, 0.40f, red), new(0.72f, 0, 2.0f, 0.27f, 0.32f, red),
                new(0.25f, 0, 2.95f, 0.05f, 0.08f, Bone)], 6, Vector3.UnitX, Vector3.UnitY));
            b.Fill = Bone;
            b.Mirrored(() => b.Spike(new(0.58f, 0, 1.85f), new(0.15f, 0, 1.95f), 0.16f));
            b.Weather(0.7f);
        });
        // bent once, and rotated as a whole
        Shape leg = Soft(dark, b =>
        {
            b.Limb(Vector3.Zero, new(1.45f, 0.75f, 0), 0.30f, 0.24f, 6, red);
            b.Fill = red;
            b.Spike(new(1.45f, 0.85f, 0), new(2.65f, -1.62f, 0), 0.29f, dark, 6);
            b.Weather(0.7f);
        });
        return Looks(1, 0, _ =>
        {
            var rig = new Rig { Height = 3.8f, Footprint = 3.3f, ShadeReach = 3 };
            rig.Add(body, -1, 0, 1.75f, 0);
            rig.Add(claw, 0, 1.75f, 0.05f, 1.15f);
            rig.Add(pincer, ClawR, 0, 0.25f, 1.5f);
            rig.Add(claw, 0, -1.75f, 0.05f, 1.15f);
            rig.Add(pincer, ClawL, 0, 0.25f, 1.5f);
            SixLegs.Add(rig, leg, 1.7f, 1.62f, 0.9f);
            return rig;
        });
    }
}
