using static Biped;
using static CreatureKit;

public static partial class Creatures
{
    private const int Bladder = First;

    /// <summary>Ranged enemy with a trumpet-shaped mouth and a sac of acid on its back.</summary>
    public static Creature Spitter => field ??= MakeSpitter();

    private static Creature MakeSpitter()
    {
        Movement idle = Stand(new(0, 0, 24, 0, -60, 0, 0, 14), (p, seconds, own) => Pump(p, seconds * 3, own));
        var strikes = new Strikes(idle);
        return new Creature
        {
            Name = "spitter",
            Body = BodyPlan.Biped,
            Variants = SpitterLooks(),
            Pace = 7,
            Walks =
            [
                new Gait("Run1", 5.4f, Walk(new(34, 54, 30, 8, -62, 16, 0.14f, 14, 8), Pump), Condition.Is("run")),
                new Gait("Run2", 4.8f, Walk(new(30, 48, 22, -30, -70, 10, 0.16f, 20, 4), Pump), Condition.Is("run"),
                    Condition.Equals("run_variant", 2)),
            ],
            Idle = idle,
            Attacks =
            [
                Spit(strikes, "spit", 0),
                Spit(strikes, "spit high", -16),
            ],
        };
    }

    private static void Pump(Pose p, float angle, float own) => p.Size[Bladder] = 1 + 0.07f * MathF.Sin(angle + own * 6);

    private static Attack Spit(Strikes strikes, string name, float high) => strikes.Make(name, p =>
    {
        p.Lean(-26);
        p.Set(Head, -34);
        p.Reach(40, 30, -50);
        p.Size[Bladder] = 1.45f;
        p.Lunge(-0.4f, 20);
    },
    p =>
    {
        p.Lean(34);
        p.Set(Head, -38 + high);
        p.Reach(58, 34, -10);
        p.Size[Bladder] = 0.72f;
        p.Lunge(0.7f, 30);
        p.Size[Head] = 1.14f;
    }, Strikes.Shot);

    private static Rig[] SpitterLooks()
    {
        Paint skin = Paint.Hex(0xFF545C, 0.10f), dark = Paint.Hex(0x82203A, 0.08f), lip = Paint.Hex(0xFFD8CC, 0.15f);
        Shape torso = Skin(skin, b => b.Tower(8, new(0, -0.40f, 0, 0.56f, 0.48f, dark), new(0, 0.45f, 0.05f, 0.72f, 0.60f, dark),
            new(0, 1.15f, 0.25f, 0.88f, 0.72f, skin), new(0, 1.65f, 0.45f, 0.74f, 0.58f, skin.Lighter(1.1f)),
            new(0, 1.85f, 0.6f, 0.34f, 0.32f, dark)));
        Shape Trumpet(int look) => Skin(skin, b =>
        {
            b.Ball(new(0, 0.35f, 0.05f), new(0.60f, 0.58f, 0.62f), 7, 5, dark);
            b.Trunk(8, new(0, 0.35f, 0.3f, 0.46f, 0.44f, skin), new(0, 0.38f, 1.05f, 0.36f, 0.34f, dark), new(0, 0.45f, 1.75f, 0.55f, 0.52f, skin),
                new(0, 0.5f, 2.2f, 0.98f, 0.92f, lip), new(0, 0.5f, 2.28f, 0.80f, 0.74f, lip), new(0, 0.45f, 1.85f, 0.45f, 0.42f, Acid),
                new(0, 0.45f, 1.7f, 0.1f, 0.1f, Acid));
            b.Fill = dark;
            if (look == 1)
                b.Mirrored(() => b.Blade(new(0.4f, 0.5f, 0), new(1.0f, 0.75f, -0.3f), new(1.55f, 0.95f, -0.9f), 0.42f, 0.1f, lip));
            b.Eyes(0.42f, 0.68f, 0.42f, 0.19f);
        });
        Shape[] heads = [Trumpet(0), Trumpet(1)];
        Shape bladder = Soft(AcidDim, b =>
        {
            b.Ball(new(0, 0.15f, -0.55f), new(0.95f, 0.95f, 0.85f), 8, 5, dark);
            b.Fill = Acid;
            b.Mirrored(() => b.Ball(new(0.42f, 0.62f, -0.75f), new(0.42f, 0.40f, 0.42f), 6, 4, AcidDim));
            b.Weather(0.6f);
        });
        Shape arm = Skin(skin, b => b.Limb(Vector3.Zero, new(0, -0.85f, 0), 0.27f, 0.20f, 6));
        Shape hand = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.7f, 0), 0.21f, 0.28f, 6, dark);
            b.Claws(-0.85f, 0.14f, 0.45f, 0.10f);
        });
        Shape thigh = Skin(dark, b => b.Limb(Vector3.Zero, new(0, -1.05f, 0), 0.42f, 0.31f, 6));
        Shape shin = Skin(skin, b =>
        {
            b.Limb(Vector3.Zero, new(0, -0.85f, 0), 0.30f, 0.21f, 6, dark);
            b.Fill = dark;
            b.Box(new(0, -1.05f, 0.2f), new(0.42f, 0.28f, 0.85f), 0.1f);
        });
        return Looks(2, Head, look =>
        {
            var rig = new Rig { Height = 5.0f, Footprint = 1.6f, Tint = look == 0 ? Vector3.One : new(0.98f, 0.76f, 0.82f) };
            Biped.Assemble(rig, new(2.25f, new(0, 1.75f, 0.65f), new(0.84f, 1.40f, 0.38f), 0.85f, 0.42f, 1.05f, 1.15f, 1.2f), torso, heads[look], arm, hand,
                thigh, shin);
            rig.Add(bladder, Torso, 0, 1.25f, -0.35f);
            return rig.Mark("shootPoint", Head, 0, 0.5f, 2.4f);
        });
    }
}
