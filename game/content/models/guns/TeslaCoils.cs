using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Tesla coils: an upright coil with a ball on top, and no barrel.</summary>
    public static IReadOnlyList<GunModel> TeslaCoils => field ??= [MakeTeslaCoil(1), MakeTeslaCoil(2), MakeTeslaCoil(3)];

    private static GunModel MakeTeslaCoil(int form)
    {
        Paint violet = Paint.Hex(0x9A6CFF, 0.3f, 0.35f);
        float top = form == 3 ? 2.75f : 3.07f;      // height of the ball, at most 4.3 above the origin
        Shape head = Hard(White, b =>
        {
            b.Fill = Gunmetal;
            b.Lathe(10, default, new(1.45f, -0.05f), new(1.3f, 0.35f), new(0.55f, 0.5f), new(0.42f, form == 3 ? 1.2f : 2.5f),
                new(0, form == 3 ? 1.2f : 2.5f));
            void Turn(float y, float r)
            {
                b.Fill = Copper;
                b.Lathe(14, new(0, y, 0), new(r * 0.6f, -0.12f), new(r, -0.17f), new(r * 1.1f, 0), new(r, 0.17f), new(r * 0.6f, 0.12f));
            }
            if (form == 1)
            {
                for (int i = 0; i < 4; i++)
                    Turn(0.5f + i * 0.55f, 1.3f - i * 0.2f);
                b.Fill = violet with { Glow = 0.55f };
                for (int i = 0; i < 3; i++)
                    b.Rod(new(0, 0.68f + i * 0.55f, 0), new(0, 0.86f + i * 0.55f, 0), 1.08f - i * 0.2f, 1.02f - i * 0.2f, 10);
            }
            else if (form == 2)
            {
                // two wide rings float round a slimmer coil
                for (int i = 0; i < 5; i++)
                    Turn(0.5f + i * 0.5f, 0.82f - i * 0.06f);
            }
            else
            {
                // a fork of three prongs holds a large ball
                Turn(0.5f, 1.6f);
                Turn(1.0f, 1.25f);
                b.Around(3, () => b.Loft([new(0, 0.4f, 1.15f, 0.42f, 0.34f, White), new(0, 1.5f, 2.0f, 0.40f, 0.30f, White),
                    new(0, 2.9f, 2.05f, 0.30f, 0.24f, White), new(0, 4.1f, 1.25f, 0.12f, 0.10f, violet)], 6, Vector3.UnitX, Vector3.UnitZ), 60);
                b.Fill = violet;
                b.Around(3, () => b.Box(0, 2.2f, 2.30f, 0.24f, 1.3f, 0.14f, 0.03f), 60);
            }
        });
        GunModel gun = Turret(violet, Color.Rgb(0xA080FF), form, head);
        float size = form switch { 1 => 0.78f, 2 => 0.72f, _ => 1.05f };
        Shape ball = Hard(Paint.Hex(0xD8C8FF, 0.2f, 0.9f), 75, b => b.Ball(default, new(size, size, size), 12, 8, violet));
        if (form == 2)
        {
            Shape Halo(float r) => Hard(Copper, b =>
            {
                b.At(Matrix4x4.CreateRotationX(-MathF.PI / 2), () =>
                {
                    b.Hoop(0, 0, 0, r, 0.34f, 20);
                    b.Loft([new(0, 0, 0.17f, r * 0.84f, r * 0.84f, Copper), new(0, 0, -0.17f, r * 0.84f, r * 0.84f, Copper)], 20, Vector3.UnitX,
                        Vector3.UnitY, 0.5f, 0, Vector3.UnitZ, true);
                });
                b.Fill = violet;
                b.Around(4, () => b.Box(0, 0, r - 0.1f, 0.55f, 0.5f, 0.5f, 0.08f));
            });
            gun.Add("ring0", Halo(2.35f), GunModel.Head, new(0, 1.0f, 0), Quaternion.CreateFromYawPitchRoll(0, 0.12f, 0.10f),
                new() { SpinAxis = Vector3.UnitY, SpinIdle = 25, SpinFire = 300, Float = 0.12f });
            gun.Add("ring1", Halo(1.65f), GunModel.Head, new(0, 2.35f, 0), Quaternion.CreateFromYawPitchRoll(0, -0.14f, 0.06f),
                new() { SpinAxis = Vector3.UnitY, SpinIdle = -35, SpinFire = -300, Float = 0.12f });
        }
        int part = gun.Add("ball", ball, GunModel.Head, new(0, top, 0), null, new() { Charges = true, Float = form == 3 ? 0.16f : 0 });
        gun.Muzzle(part, 0, 0, 0);
        gun.Mark("spark", part, 0, 0, 0);
        return gun;
    }
}
