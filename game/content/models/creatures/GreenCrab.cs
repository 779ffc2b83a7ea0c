using static CreatureKit;

public static partial class Creatures
{
    private const int Siphon = 11;

    /// <summary>Crab with two large shield claws, and an opening on its shell that fires acid over them.</summary>
    public static Creature GreenCrab => field ??= MakeGreenCrab();

    private static Creature MakeGreenCrab()
    {
        Movement idle = (p, seconds, _) =>
        {
            SixLegs.Walk(p, seconds, CrabLegs, 0, 0);
            CloseDoors(p, 2 * MathF.Sin(seconds * 1.5f));
        };
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "green crab",
            Body = BodyPlan.Crab,
            Variants = GreenCrabLooks(),
            Pace = 4.5f,
            Walks =
            [
                new Gait("walk", 3.0f, (p, angle, _) =>
                {
                    SixLegs.Walk(p, angle, CrabLegs, 20, 20);
                    CloseDoors(p, 3 * MathF.Sin(angle));
                    p.Size[Siphon] = 1 + 0.04f * MathF.Sin(angle * 0.5f);
                }, Condition.Is("walk")),
            ],
            Idle = idle,
            Attacks =
            [
                strikes.Make("shoot", p =>
                {
                    p.Set(Siphon, -10);
                    p.Size[Siphon] = 1.4f;
                    p.Shift[0] = new(0, -0.45f, -0.2f);
                },
                p =>
                {
                    p.Set(Siphon, 14);
                    p.Size[Siphon] = 0.82f;
                    p.Shift[0] = new(0, 0.35f, 0);
                    p.Set(0, -7);
                }, Strikes.Shot),
            ],
            AttackTrigger = "shoot",
            VariantParameter = null,
            Shield = [PincerR, PincerL],
            Death = CrabDeath(strikes.Rest),
        };
    }

    /// <summary>Holds the shield claws side by side in front of the body.</summary>
    private static void CloseDoors(Pose p, float wave)
    {
        p.Set(ClawR, -8 + wave, 6);
        p.Set(ClawL, -8 - wave, -6);
        p.Both(PincerR, PincerL, -8, 8);
    }

    private static Rig[] GreenCrabLooks()
    {
        Paint green = Paint.Hex(0x9A9A38, 0.3f), dark = Paint.Hex(0x4A4A2C, 0.2f), top = Paint.Hex(0xC8BC5C, 0.3f), rim = Paint.Hex(0xF6DCA0, 0.15f);
        // square and flat, unlike the red crab
        Shape body = Soft(green, b =>
        {
            b.Tower(8, new(0, -0.55f, 0, 1.5f, 1.2f, BoneDark), new(0, -0.1f, 0, 2.50f, 2.05f, dark), new(0, 0.15f, 0, 2.75f, 2.25f, rim),
                new(0, 0.30f, 0, 2.50f, 2.00f, dark), new(0, 0.72f, -0.05f, 2.20f, 1.75f, green), new(0, 0.95f, -0.1f, 1.6f, 1.2f, top));
            b.Fill = green;
            b.Mirrored(() => b.Limb(new(0.45f, 0.2f, 1.8f), new(0.55f, 0.85f, 2.2f), 0.17f, 0.14f, 5));
            b.Eyes(0.55f, 1.0f, 2.28f, 0.26f);
            b.Weather(0.7f);
        });
        Shape siphon = Soft(green, b =>
        {
            b.Tower(8, new(0, -0.2f, 0, 1.25f, 1.15f, dark), new(0, 0.7f, 0.1f, 0.85f, 0.80f, green), new(0, 1.7f, 0.35f, 0.80f, 0.75f, top),
                new(0, 1.9f, 0.38f, 0.98f, 0.92f, rim), new(0, 2.0f, 0.4f, 0.68f, 0.62f, Acid), new(0, 1.7f, 0.35f, 0.1f, 0.1f, Acid));
            b.Weather(0.7f);
        });
        Shape arm = Soft(dark, b =>
        {
            b.Limb(Vector3.Zero, new(0, 0.2f, 1.3f), 0.46f, 0.40f, 6, green);
            b.Weather(0.7f);
        });
        // convex, taller than the crab
        Shape door = Soft(green, b =>
        {
            b.Trunk(8, new(0, 0.55f, -0.25f, 1.10f, 1.35f, dark), new(0, 0.55f, 0.1f, 1.62f, 1.95f, rim), new(0, 0.55f, 0.38f, 1.50f, 1.82f, green),
                new(0, 0.55f, 0.75f, 0.85f, 1.1f, top), new(0, 0.55f, 0.9f, 0.1f, 0.1f, top));
            b.Fill = BoneDark;
            for (int i = -1; i <= 1; i++)
                b.Spike(new(i * 0.85f, 2.15f - 0.3f * i * i, 0.1f), new(i * 1.3f, 3.1f - 0.5f * i * i, 0.3f), 0.30f, Bone);
            b.Weather(0.7f);
        });
        Shape leg = Soft(dark, b =>
        {
            b.Limb(Vector3.Zero, new(1.45f, 0.75f, 0), 0.32f, 0.26f, 6, green);
            b.Fill = green;
            b.Spike(new(1.45f, 0.85f, 0), new(2.45f, -1.62f, 0), 0.31f, dark, 6);
            b.Weather(0.7f);
        });
        return Looks(1, 0, _ =>
        {
            var rig = new Rig { Height = 3.8f, Footprint = 3.3f, ShadeReach = 3 };
            rig.Add(body, -1, 0, 1.75f, 0);
            rig.Add(arm, 0, 1.55f, 0.05f, 1.2f);
            rig.Add(door, ClawR, 0, 0.2f, 1.3f);
            rig.Add(arm, 0, -1.55f, 0.05f, 1.2f);
            rig.Add(door, ClawL, 0, 0.2f, 1.3f);
            SixLegs.Add(rig, leg, 1.7f, 1.62f, 0.9f);
            rig.Add(siphon, 0, 0, 0.85f, -0.45f);
            return rig.Mark("shootPoint", Siphon, 0, 2.1f, 0.45f);
        });
    }
}
