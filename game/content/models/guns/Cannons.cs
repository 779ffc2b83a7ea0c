using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Cannons: a short thick barrel on a round turret.</summary>
    public static IReadOnlyList<GunModel> Cannons => field ??= [MakeCannon(1), MakeCannon(2), MakeCannon(3)];

    private static GunModel MakeCannon(int form)
    {
        Paint brass = Paint.Hex(0xD8A03C, 0.8f);
        float wide = form == 3 ? 1.15f : 1;
        Shape head = Hard(White, b =>
        {
            // angular housing instead of the dome
            if (form < 3)
                b.Lathe(12, default, new(1.72f, -0.05f), new(1.82f, 0.5f), new(1.55f, 1.4f), new(0.95f, 1.85f), new(0, 1.9f));
            else
                b.Box(new(0, 1.0f, -0.45f), new(3.9f, 2.1f, 3.1f), 0.36f, new(0.74f, 0.72f));
            b.Fill = Blue;
            if (form < 3)
                b.Lathe(10, new(0, 0, -0.35f), new(0.8f, 1.7f), new(0.72f, 2.08f), new(0, 2.1f));
            else
                b.Mirrored(() => b.Box(0.85f, 2.06f, -0.5f, 0.7f, 0.3f, 1.7f, 0.1f));
            b.Fill = Iron;
            b.Mirrored(() => b.Box(new(1.6f * wide, 0.85f, 0.3f), new(0.55f, 1.0f, 1.7f), 0.16f, new(0.8f, 0.8f)));
            b.Fill = Cyan;
            b.Mirrored(() => b.Box(0.85f * wide, 1.55f, 1.02f * wide, 0.34f, 0.18f, 0.3f, 0.03f));
            if (form == 2)
            {
                b.Fill = Iron;
                b.Box(new(0, 0.85f, -2.05f), new(1.9f, 1.1f, 1.1f), 0.2f, new(0.85f, 0.8f));
                b.Fill = brass;
                b.Box(0, 0.9f, -2.62f, 1.2f, 0.5f, 0.12f, 0.04f);
            }
            else if (form == 3)
            {
                b.Fill = Steel;
                b.Mirrored(() => b.Rod(new(2.0f, 0.7f, -0.9f), new(2.0f, 0.7f, 2.1f), 0.30f, 0.30f, 8));
                b.Fill = brass;
                b.Mirrored(() => b.Rod(new(2.0f, 0.7f, 1.7f), new(2.0f, 0.7f, 2.0f), 0.38f, 0.38f, 8));
            }
        });
        GunModel gun = Turret(brass, Color.Rgb(0xFFA040), form, head);
        Shape tube = Hard(Iron, b =>
        {
            if (form == 1)
            {
                b.Tube(0, 0, 0, 2.5f, 0.86f, 0.80f, 0.58f);
                b.Fill = brass;
                b.Hoop(0, 0, 0.75f, 0.98f, 0.3f);
                b.Hoop(0, 0, 2.32f, 0.98f, 0.36f);
            }
            else if (form == 2)
            {
                // longer than the slot is wide, with a counterweight
                b.Tube(0, 0, 0, 3.9f, 0.80f, 0.56f, 0.40f);
                b.Fill = White;
                b.Rod(new(0, 0, 0.3f), new(0, 0, 1.7f), 0.94f, 0.86f, 12);
                b.Fill = brass;
                b.Hoop(0, 0, 1.85f, 0.90f, 0.28f);
                b.Hoop(0, 0, 2.7f, 0.80f, 0.24f);
                b.Fill = Iron;
                b.Mirrored(() => b.Box(0.75f, 0, 3.55f, 0.6f, 0.62f, 0.62f, 0.12f));
            }
            else
            {
                // the widest muzzle of all, between two recoil cylinders
                b.Tube(0, 0.25f, -0.1f, 2.2f, 1.20f, 1.46f, 1.10f, 14, null, 1.0f);
                b.Fill = brass;
                b.Hoop(0, 0.25f, 0.55f, 1.40f, 0.3f, 14);
                b.Hoop(0, 0.25f, 1.95f, 1.64f, 0.36f, 14);
            }
        });
        int barrel = gun.Add("barrel", tube, GunModel.Head, new(0, Bore, 1.0f), null, new() { Recoil = form == 2 ? 0.9f : 0.7f });
        gun.Muzzle(barrel, 0, 0, form == 2 ? 4.0f : 2.6f);
        return gun;
    }
}
