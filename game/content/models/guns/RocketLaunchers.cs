using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Rocket launchers: a box of tubes with red tips.</summary>
    public static IReadOnlyList<GunModel> RocketLaunchers => field ??= [MakeRocketLauncher(1), MakeRocketLauncher(2), MakeRocketLauncher(3)];

    private static GunModel MakeRocketLauncher(int form)
    {
        Paint red = Paint.Hex(0xE8382C, 0.4f);
        const float step = 0.92f, length = 2.5f;
        int columns = form == 3 ? 4 : 2, rows = form == 1 ? 2 : 3;
        Shape head = Hard(White, b =>
        {
            b.Fill = Blue;
            b.Lathe(8, default, new(1.5f, -0.05f), new(1.25f, 0.55f), new(0, 0.55f));
            b.Fill = White;
            b.Mirrored(() => b.Box(new(form == 3 ? 2.05f : form == 2 ? 0.5f : 1.3f, 1.1f, -0.25f), new(0.36f, 1.7f, 1.3f), 0.12f, new(0.9f, 0.55f)));
        });
        GunModel gun = Turret(red, Color.Rgb(0xFF7040), form, head);
        Shape box = Hard(White, b =>
        {
            void Crate(float x, float w, float h)
            {
                b.Fill = White;
                b.Box(new(x, 0, 0), new(w, h, length), 0.14f);
                b.Fill = red;
                b.Box(x, 0, -0.75f, w + 0.1f, h + 0.1f, 0.36f, 0.06f);
                b.Fill = Dark;
                b.Box(x, 0, length / 2, w - 0.24f, h - 0.24f, 0.1f, 0.02f);
                b.Fill = Gunmetal;
                b.Box(x, 0, -length / 2 - 0.12f, w - 0.3f, h - 0.3f, 0.3f, 0.06f);
            }
            if (form == 2)
            {
                Crate(-1.45f, 1.2f, 3.0f);
                Crate(1.45f, 1.2f, 3.0f);
                b.Fill = Gunmetal;
                b.Rod(new(-1.5f, 0, -0.2f), new(1.5f, 0, -0.2f), 0.34f, 0.34f, 8);
            }
            else
                Crate(0, columns * step + 0.3f, rows * step + 0.3f);
        });
        float Column(int c) => form == 2 ? (c == 0 ? -1.45f : 1.45f) : (c - (columns - 1) / 2f) * step;
        float Row(int r) => (r - (rows - 1) / 2f) * step;
        int rack = gun.Add("barrel", box, GunModel.Head, new(0, form == 3 ? 1.95f : 1.6f, -0.2f), Raised(45), new() { Recoil = 0.25f });
        for (int r = rows - 1; r >= 0; r--)
        {
            for (int c = 0; c < columns; c++)
            {
                int own = gun.Muzzles;
                int load = gun.Add("rocket" + own, Shots.Rocket, rack, new(Column(c), Row(r), length / 2 - 0.6f), null,
                    new() { IsLoad = true, Muzzle = own });
                gun.Muzzle(load, 0, 0, 1);
            }
        }
        gun.Mark("exhaust", rack, 0, 0, -length / 2 - 0.3f);
        return gun;
    }
}
