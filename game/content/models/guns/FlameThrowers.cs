using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Flamethrowers: a large tank at the back, and a thin nozzle with a pilot flame.</summary>
    public static IReadOnlyList<GunModel> FlameThrowers => field ??= [MakeFlameThrower(1), MakeFlameThrower(2), MakeFlameThrower(3)];

    private static GunModel MakeFlameThrower(int form)
    {
        Paint rust = Paint.Hex(0xB4502A, 0.5f);
        float length = form == 2 ? 4.3f : 2.6f;
        Shape head = Hard(White, b =>
        {
            b.Box(new(0, 0.65f, 0.55f), new(1.7f, 1.2f, 1.7f), 0.22f, new(0.8f, 0.8f));
            b.Fill = Blue;
            b.Box(0, 1.3f, 0.6f, 0.8f, 0.26f, 1.0f, 0.08f);
            b.Crease(60);
            void Tank(float x, float z, float r, float height)
            {
                b.Fill = rust;
                b.Lathe(12, new(x, 0, z), new(r * 0.6f, -0.1f), new(r, 0.3f), new(r, height - r * 0.55f), new(r * 0.72f, height - r * 0.14f),
                    new(r * 0.3f, height), new(0, height));
                b.Fill = White;
                b.Lathe(12, new(x, 0, z), new(r * 1.04f, height * 0.42f), new(r * 1.04f, height * 0.42f + 0.34f),
                    new(r * 0.8f, height * 0.42f + 0.35f));
                b.Fill = Gunmetal;
                b.Lathe(8, new(x, 0, z), new(r * 0.28f, height - 0.05f), new(r * 0.28f, height + 0.24f), new(0, height + 0.24f));
            }
            if (form == 1)
                Tank(0, -1.05f, 1.35f, 2.7f);
            else if (form == 2)
            {
                Tank(-0.95f, -1.0f, 0.92f, 2.9f);
                Tank(0.95f, -1.0f, 0.92f, 2.9f);
            }
            else
            {
                // a furnace: square boiler with a glowing grate and two chimneys
                b.Crease(42);
                b.Fill = rust;
                b.Box(new(0, 1.05f, -0.75f), new(3.5f, 2.0f, 2.3f), 0.3f, new(0.86f, 0.82f));
                b.Fill = Amber;
                b.Mirrored(() =>
                {
                    for (int i = 0; i < 2; i++)
                        b.Box(0.42f + i * 0.62f, 2.06f, -0.5f, 0.26f, 0.1f, 1.1f, 0.02f);
                });
                b.Fill = Gunmetal;
                b.Mirrored(() => b.Lathe(8, new(1.1f, 0, -1.5f), new(0.42f, 1.8f), new(0.36f, 3.3f), new(0.48f, 3.3f), new(0.48f, 3.6f),
                    new(0.30f, 3.6f), new(0.28f, 3.2f)));
            }
            b.Crease(42);
        });
        GunModel gun = Turret(rust, Color.Rgb(0xFF8A28), form, head);
        for (float x = -1.1f; form == 3 && x < 2; x += 2.2f)
            gun.Mark("smoke", GunModel.Head, x, 3.7f, -1.5f);
        Shape nozzle = Hard(Gunmetal, b =>
        {
            b.Rod(default, new(0, 0, length), 0.26f, 0.20f, 8);
            b.Fill = Copper;
            b.Rod(new(0.26f, -0.22f, 0), new(0.2f, -0.2f, length - 0.2f), 0.09f, 0.09f, 5);
            b.Fill = rust;
            b.Rod(new(0, 0, 0.5f), new(0, 0, 1.1f), 0.36f, 0.36f, 8);
            if (form == 2)
            {
                b.Fill = White;
                b.Rod(new(0, 0, 1.5f), new(0, 0, 2.9f), 0.34f, 0.30f, 8);
            }
            b.Fill = Steel;
            b.Tube(0, 0, length - 0.2f, 0.6f, 0.24f, 0.46f, 0.34f, 10, Amber, 0.3f);
        });
        for (int i = 0; i < (form == 3 ? 3 : 1); i++)
        {
            float turn = form == 3 ? (i - 1) * 30 : 0, rad = turn * MathF.PI / 180;
            int part = gun.Add("nozzle" + i, nozzle, GunModel.Head, new(MathF.Sin(rad) * 1.2f, Bore - 0.1f, form == 3 ? 0.6f : 1.1f),
                Quaternion.CreateFromAxisAngle(Vector3.UnitY, rad));
            gun.Muzzle(part, 0, 0.1f, length + 0.5f);
            gun.Mark("pilot", part, 0, -0.3f, length + 0.45f);
        }
        return gun;
    }
}
