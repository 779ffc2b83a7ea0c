using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Magma cannons: black crust with glowing cracks, and a wide muzzle.</summary>
    public static IReadOnlyList<GunModel> MagmaCannons => field ??= [MakeMagmaCannon(1), MakeMagmaCannon(2), MakeMagmaCannon(3)];

    private static GunModel MakeMagmaCannon(int form)
    {
        Paint glow = Paint.Hex(0xFF7A1E, 0, 0.7f);
        Paint hot = Paint.Hex(0xFF6A12, 0, 0.62f), core = Paint.Hex(0xFFB43C, 0, 0.95f);
        Shape head = Hard(White, b =>
        {
            b.Seed(7 + (uint)form);
            if (form < 3)
            {
                b.Fill = hot;
                b.Lathe(9, default, new(1.5f, 0), new(1.6f, 0.8f), new(1.0f, 1.5f), new(0, 1.6f));
                for (int i = 0; i < 6; i++)
                {
                    float a = (i + 0.5f) * MathF.Tau / 6;
                    b.Crust(new(1.35f * MathF.Sin(a), 0.6f, 1.35f * MathF.Cos(a) - 0.1f), new(0.66f, 0.75f, 0.60f), a + 0.4f);
                }
                for (int i = 0; i < 3; i++)
                {
                    float a = i * MathF.Tau / 3 + 0.5f;
                    b.Crust(new(0.62f * MathF.Sin(a), 1.45f, 0.62f * MathF.Cos(a) - 0.4f), new(0.56f, 0.4f, 0.5f), a);
                }
                if (form == 2)
                {
                    // two smaller vents beside the long mouth, horns of slag behind
                    b.Mirrored(() =>
                    {
                        b.Fill = Paint.Hex(0x3A2E36, 0.2f);
                        b.At(Matrix4x4.CreateRotationY(0.5f) * Matrix4x4.CreateTranslation(1.35f, 1.15f, 0.7f),
                            () => b.Tube(0, 0, 0, 1.5f, 0.5f, 0.62f, 0.44f, 8, core, 0.3f));
                    });
                    b.Fill = Paint.Hex(0x3A2E36, 0.2f);
                    b.Mirrored(() =>
                    {
                        b.Spike(new(0.8f, 1.2f, -0.9f), new(1.7f, 2.6f, -2.5f), 0.48f, hot, 5);
                        b.Spike(new(1.3f, 0.7f, -0.5f), new(2.7f, 1.3f, -1.8f), 0.42f, hot, 5);
                    });
                }
            }
            else
            {
                // a volcano with an open crater and no barrel
                b.Fill = hot;
                b.Lathe(10, default, new(2.25f, -0.1f), new(1.25f, 2.4f), new(0, 2.4f));
                for (int i = 0; i < 7; i++)
                {
                    float a = i * MathF.Tau / 7;
                    b.Crust(new(1.72f * MathF.Sin(a), 0.5f, 1.72f * MathF.Cos(a)), new(0.80f, 0.9f, 0.62f), a + 0.2f);
                }
                for (int i = 0; i < 6; i++)
                {
                    float a = (i + 0.5f) * MathF.Tau / 6;
                    b.Crust(new(1.22f * MathF.Sin(a), 1.75f, 1.22f * MathF.Cos(a)), new(0.64f, 0.95f, 0.50f), a + 0.1f);
                }
            }
        });
        GunModel gun = Turret(glow, Color.Rgb(0xFF6A18), form, head);
        if (form < 3)
        {
            float length = form == 1 ? 2.1f : 3.3f, wide = form == 1 ? 1.25f : 1.0f;
            Shape mouth = Hard(Paint.Hex(0x3A2E36, 0.2f), b =>
            {
                b.Seed(3);
                b.Crease(14);
                b.Loft([
                    new(0, 0, -0.4f, 0.85f, 0.85f, b.Fill),
                    new(0, 0, length * 0.5f, wide * 0.82f, wide * 0.82f, b.Fill),
                    new(0, 0, length, wide, wide, b.Fill.Lighter(1.3f)),
                    new(0, 0, length, wide * 0.78f, wide * 0.78f, b.Fill.Lighter(1.4f)),
                    new(0, 0, length, wide * 0.78f, wide * 0.78f, hot),
                    new(0, 0, length - 0.5f, wide * 0.66f, wide * 0.66f, core),
                ], 9, Vector3.UnitX, Vector3.UnitY, 0.5f, 0.07f, Vector3.UnitZ);
                b.Crease(42);
                b.Fill = hot;
                b.Hoop(0, 0, length * 0.36f, wide * 0.90f, 0.2f, 9);
                if (form == 2)
                    b.Hoop(0, 0, length * 0.66f, wide * 0.98f, 0.2f, 9);
            });
            int part = gun.Add("barrel", mouth, GunModel.Head, new(0, 0.95f, 0.7f), Raised(22), new() { Recoil = 0.6f });
            gun.Muzzle(part, 0, 0, length + 0.1f);
            gun.Mark("ember", part, 0, 0, length);
        }
        else
        {
            Shape crater = Hard(core, b => b.Lathe(10, default, new(1.0f, -0.2f), new(1.02f, 0), new(0.5f, 0.16f), new(0, 0.2f)));
            int pool = gun.Add("crater", crater, GunModel.Head, new(0, 2.42f, 0), null,
                new() { Charges = true, SpinAxis = Vector3.UnitY, SpinIdle = 20 });
            gun.Muzzle(pool, 0, 0.4f, 0);
            gun.Mark("ember", pool, 0, 0.2f, 0);
        }
        return gun;
    }
}
