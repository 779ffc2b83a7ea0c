using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Ice cannons: a barrel covered with crystals.</summary>
    public static IReadOnlyList<GunModel> IceCannons => field ??= [MakeIceCannon(1), MakeIceCannon(2), MakeIceCannon(3)];

    private static GunModel MakeIceCannon(int form)
    {
        Paint ice = Paint.Hex(0x9CDCFA, 0.7f);
        Shape head = Hard(White, b =>
        {
            b.Lathe(10, default, new(1.55f, -0.05f), new(1.6f, 0.6f), new(1.2f, 1.35f), new(0, 1.4f));
            b.Fill = Blue;
            b.Mirrored(() => b.Box(new(1.45f, 0.7f, -0.1f), new(0.5f, 0.9f, 1.6f), 0.14f, new(0.8f, 0.8f)));
        });
        GunModel gun = Turret(ice, Color.Rgb(0xA8ECFF), form, head);
        Shape barrel = Hard(Panel, b =>
        {
            if (form == 1)
            {
                b.Tube(0, 0, -0.3f, 2.9f, 0.62f, 0.50f, 0.34f, 10, CyanSoft, 0.4f);
                b.Fill = ice;
                b.Hoop(0, 0, 1.2f, 0.72f, 0.4f, 10);
                b.Hoop(0, 0, 2.3f, 0.68f, 0.4f, 10);
                b.Crystal(new(0, 0.3f, 0.9f), new(0, 2.4f, -0.3f), 0.42f);
                b.Mirrored(() =>
                {
                    b.Crystal(new(0.35f, 0.2f, 1.2f), new(1.7f, 1.5f, 0.1f), 0.36f);
                    b.Crystal(new(0.35f, 0.1f, 2.0f), new(1.35f, 0.8f, 1.2f), 0.28f);
                    b.Crystal(new(0.3f, 0.2f, 0.2f), new(1.3f, 1.9f, -1.3f), 0.34f);
                });
                b.Crystal(new(0, 0.3f, 1.9f), new(0, 1.5f, 1.2f), 0.30f);
            }
            else if (form == 2)
            {
                // round front with many small muzzles in a star of crystals
                b.Rod(new(0, 0, -0.3f), new(0, 0, 1.5f), 0.8f, 1.2f, 12);
                b.Fill = ice;
                b.Hoop(0, 0, 1.45f, 1.4f, 0.45f, 12);
                b.Fill = Panel;
                b.Rod(new(0, 0, 1.5f), new(0, 0, 1.75f), 1.2f, 1.15f, 12);
                b.Fill = Steel;
                for (int i = 0; i < 7; i++)
                {
                    float a = i * MathF.Tau / 6, r = i == 6 ? 0 : 0.72f;
                    b.Tube(r * MathF.Cos(a), r * MathF.Sin(a), 1.4f, 1.1f, 0.3f, 0.27f, 0.18f, 7, CyanSoft, 0.2f);
                }
                for (int i = 0; i < 9; i++)
                {
                    float a = (i + 0.5f) * MathF.Tau / 9;
                    var d = new Vector3(MathF.Cos(a), MathF.Sin(a), 0);
                    if (d.Y >= -0.55f)
                        b.Crystal(d * 1.15f + new Vector3(0, 0, 1.2f), d * (2.5f + 0.35f * (i % 2)) + new Vector3(0, 0, 0.1f), 0.36f);
                }
            }
            else
            {
                // a broad slit under a ridge of ice
                b.Fill = Panel;
                b.Ahead(() => b.Box(new(0, 0.9f, 0), new(2.6f, 2.4f, 1.1f), 0.16f, new(1.5f, 0.9f)));
                b.Fill = ice;
                b.Box(0, 0.42f, 1.95f, 3.8f, 0.26f, 0.5f, 0.06f);
                b.Box(0, -0.42f, 1.95f, 3.8f, 0.26f, 0.5f, 0.06f);
                b.Fill = CyanSoft;
                b.Box(0, 0, 2.06f, 3.3f, 0.28f, 0.16f, 0.03f);
                b.Crystal(new(0, 0.3f, 0.5f), new(0, 3.1f, -0.5f), 0.62f);
                b.Mirrored(() =>
                {
                    b.Crystal(new(0.7f, 0.3f, 0.7f), new(1.35f, 2.5f, 0.0f), 0.52f);
                    b.Crystal(new(1.4f, 0.25f, 1.0f), new(2.6f, 1.7f, 0.6f), 0.46f);
                    b.Crystal(new(0.5f, 0.3f, -0.5f), new(1.2f, 1.8f, -2.0f), 0.46f);
                    b.Crystal(new(1.8f, 0.1f, 1.6f), new(3.2f, 0.7f, 1.4f), 0.34f);
                });
            }
        });
        int part = gun.Add("barrel", barrel, GunModel.Head, new(0, Bore, 0.8f), null, new() { Recoil = 0.45f });
        gun.Muzzle(part, 0, 0, form == 1 ? 2.8f : 2.4f);
        gun.Mark("mist", part, 0, -0.3f, 1.6f);
        return gun;
    }
}
