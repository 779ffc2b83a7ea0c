using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Plasma guns: two smooth prongs with a floating light between them.</summary>
    public static IReadOnlyList<GunModel> PlasmaGuns => field ??= [MakePlasmaGun(1), MakePlasmaGun(2), MakePlasmaGun(3)];

    private static GunModel MakePlasmaGun(int form)
    {
        Paint magenta = Paint.Hex(0xFF50C8, 0.4f, 0.45f);
        Paint pearl = Paint.Hex(0xE6E4F4, 0.8f), shade = Paint.Hex(0x8C86B8, 0.7f), light = Paint.Hex(0xFFA8E8, 0, 1);
        Shape head = Hard(White, b =>
        {
            b.Crease(60);
            b.Tower(12, new(0, -0.05f, -0.2f, 1.3f, 1.6f, shade), new(0, 0.5f, -0.2f, 1.55f, 1.85f, pearl), new(0, 1.2f, -0.25f, 1.2f, 1.5f, pearl),
                new(0, 1.62f, -0.35f, 0.5f, 0.8f, pearl), new(0, 1.68f, -0.35f, 0, 0, pearl));
            b.Crease(42);
            b.Fill = magenta;
            b.Box(0, 1.6f, -0.4f, 0.3f, 0.26f, 1.6f, 0.08f);
            b.Mirrored(() => b.Box(1.42f, 0.75f, -0.3f, 0.2f, 0.2f, 1.4f, 0.05f));
        });
        GunModel gun = Turret(magenta, Color.Rgb(0xFF50D0), form, head);
        Shape ball = Hard(light, 80, b =>
        {
            if (form == 2)
                b.Ball(default, new(0.40f, 0.40f, 0.46f), 9, 7);
            else
                b.Ball(default, new Vector3(form == 1 ? 0.56f : 0.52f), 10, 8);
        });
        if (form < 3)
        {
            float length = form == 1 ? 3.0f : 5.0f, gap = form == 1 ? 1.05f : 0.72f;
            Shape prongs = Hard(pearl, 60, b =>
            {
                b.Mirrored(() => b.Loft([new(0.55f, 0, -0.3f, 0.44f, 0.50f, shade), new(gap + 0.22f, 0, length * 0.25f, 0.42f, 0.46f, pearl),
                    new(gap + 0.18f, 0, length * 0.65f, 0.32f, 0.36f, pearl),
                    new(gap * 0.55f, 0, length, 0.08f, 0.10f, magenta)], 8, Vector3.UnitX, Vector3.UnitY));
                b.Crease(42);
                b.Fill = magenta;
                b.Mirrored(() => b.Box(gap - 0.16f, 0, length * 0.42f, 0.12f, 0.2f, length * 0.45f, 0.03f));
            });
            int part = gun.Add("prongs", prongs, GunModel.Head, new(0, Bore, 0.9f), null, new() { Recoil = 0.5f });
            gun.Muzzle(part, 0, 0, length + 0.2f);
            if (form == 1)
                gun.Add("light", ball, part, new(0, 0, 1.7f), null, new() { Charges = true, Float = 0.1f });
            else
            {
                for (int i = 0; i < 3; i++)
                    gun.Add("light" + i, ball, part, new(0, 0, 1.2f + i * 1.1f), null, new() { Charges = true, Float = 0.08f });
            }
            gun.Mark("charge", part, 0, 0, form == 1 ? 1.7f : 3.4f);
        }
        else
        {
            // dish that fires one straight beam
            Shape dish = Hard(pearl, 60, b =>
            {
                b.Trunk(16, new Ring(0, 0, -0.4f, 0.5f, 0.5f, shade), new Ring(0, 0, 0, 1.1f, 1.1f, shade), new Ring(0, 0, 0.9f, 2.0f, 2.0f, pearl),
                    new Ring(0, 0, 1.05f, 2.08f, 2.08f, magenta), new Ring(0, 0, 1.05f, 1.84f, 1.84f, magenta),
                    new Ring(0, 0, 0.85f, 1.72f, 1.72f, pearl), new Ring(0, 0, 0.35f, 1.0f, 1.0f, shade),
                    new Ring(0, 0, 0.2f, 0.3f, 0.3f, magenta));
                b.Crease(42);
                b.Fill = shade;
                for (int i = 0; i < 3; i++)
                {
                    float a = i * MathF.Tau / 3 + MathF.PI / 2;
                    b.Rod(new(1.6f * MathF.Cos(a), 1.6f * MathF.Sin(a), 0.8f), new(0.2f * MathF.Cos(a), 0.2f * MathF.Sin(a), 2.2f), 0.10f, 0.08f, 5);
                }
            });
            int bowl = gun.Add("dish", dish, GunModel.Head, new(0, Bore + 0.55f, 1.0f), null, new() { Recoil = 0.3f });
            gun.Add("light", ball, bowl, new(0, 0, 2.2f), null, new() { Charges = true });
            gun.Muzzle(bowl, 0, -0.55f, 2.7f);
            gun.Mark("charge", bowl, 0, 0, 2.2f);
        }
        return gun;
    }
}
