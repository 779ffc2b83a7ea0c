using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Mortars, the only guns with a steep barrel.</summary>
    public static IReadOnlyList<GunModel> Mortars => field ??= [MakeMortar(1), MakeMortar(2), MakeMortar(3)];

    private static GunModel MakeMortar(int form)
    {
        Paint olive = Paint.Hex(0x5F6C3A, 0.2f);
        Shape head = Hard(White, b =>
        {
            b.Fill = olive;
            b.Box(new(0, 0.3f, -0.2f), new(3.0f, 0.7f, 3.0f), 0.2f, new(0.86f, 0.86f));
            b.Fill = White;
            b.Mirrored(() => b.Box(new(form == 3 ? 1.7f : 1.25f, 1.0f, -0.4f), new(0.42f, 1.7f, 1.8f), 0.14f, new(0.9f, 0.5f)));
            b.Fill = Gunmetal;
            b.Mirrored(() => b.Rod(new(form == 3 ? 1.4f : 1.0f, 1.25f, -0.4f), new(form == 3 ? 2.05f : 1.6f, 1.25f, -0.4f), 0.36f, 0.36f, 8));
            b.Fill = Cyan;
            b.Box(0, 0.68f, 1.2f, 1.2f, 0.14f, 0.16f, 0.03f);
            if (form == 2)
            {
                b.Fill = Steel;
                b.Mirrored(() => b.Rod(new(1.5f, 0.4f, 1.7f), new(0.5f, 2.5f, 0.75f), 0.15f, 0.13f, 6));
                b.Fill = olive;
                b.Box(new(0, 0.45f, -2.0f), new(2.2f, 0.8f, 0.9f), 0.16f);
            }
        });
        GunModel gun = Turret(olive, Color.Rgb(0xFFC070), form, head);
        if (form < 3)
        {
            float length = form == 1 ? 2.4f : 3.4f, r = form == 1 ? 0.98f : 0.78f;
            // The barrel points at the viewer, so its side is hardly visible. The colour is therefore on hoops, whose front is visible.
            Shape tube = Hard(Gunmetal, b =>
            {
                b.Tube(0, 0, -0.8f, length + 0.8f, r * 0.92f, r, r * 0.74f, 14, null, 1.2f);
                b.Rod(new(0, 0, -1.2f), new(0, 0, -0.7f), r * 0.6f, r * 0.95f, 12);
                b.Fill = olive;
                b.Hoop(0, 0, length - 0.3f, r * 1.30f, 0.6f, 14);
                b.Hoop(0, 0, length * 0.42f, r * 1.25f, 0.4f, 14);
                if (form == 2)
                {
                    b.Fill = White;
                    b.Hoop(0, 0, length * 0.66f, r * 1.18f, 0.3f, 14);
                }
            });
            int barrel = gun.Add("barrel", tube, GunModel.Head, new(0, 1.0f, -0.5f), Raised(62), new() { Recoil = 0.7f });
            gun.Muzzle(barrel, 0, 0, length + 0.1f);
        }
        else
        {
            // three barrels in a drum, of which the top one fires
            float[] places = [0, 240, 140];
            Shape drum = Hard(Gunmetal, b =>
            {
                b.Tube(0, 0, -0.7f, 1.7f, 1.45f, 1.45f, 0.5f, 14);
                b.Fill = olive;
                b.Hoop(0, 0, 0.35f, 1.62f, 0.5f, 14);
            });
            int turning = gun.Add("barrels", drum, GunModel.Head, new(0, 1.35f, -0.3f), Raised(45));
            Shape one = Hard(Gunmetal, b =>
            {
                b.Tube(0, 0, -0.4f, 2.9f, 0.66f, 0.68f, 0.50f, 12, null, 1);
                b.Fill = olive;
                b.Hoop(0, 0, 2.3f, 0.86f, 0.4f);
            });
            for (int i = 0; i < 3; i++)
            {
                float a = places[i] * MathF.PI / 180;
                int part = gun.Add("barrel" + i, one, turning, new(-0.86f * MathF.Sin(a), 0.86f * MathF.Cos(a), 0.5f), null,
                    new() { Recoil = 0.7f, Muzzle = i });
                gun.Muzzle(part, 0, 0, 2.6f);
            }
        }
        return gun;
    }
}
