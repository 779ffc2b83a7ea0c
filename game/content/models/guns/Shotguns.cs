using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Shotguns: low and broad, with a wide flat muzzle.</summary>
    public static IReadOnlyList<GunModel> Shotguns => field ??= [MakeShotgun(1), MakeShotgun(2), MakeShotgun(3)];

    private static GunModel MakeShotgun(int form)
    {
        Paint red = Paint.Hex(0xC8283E, 0.4f);
        Shape head = Hard(White, b =>
        {
            b.Box(new(0, 0.62f, -0.35f), new(form == 3 ? 4.3f : 3.6f, 1.15f, 2.3f), 0.26f, new(0.86f, 0.7f));
            b.Fill = red;
            b.Mirrored(() => b.Box(new(1.2f, 1.12f, -0.4f), new(0.7f, 0.34f, 1.75f), 0.1f));
            b.Fill = BlueDark;
            b.Box(new(0, 0.7f, -1.65f), new(2.3f, 0.8f, 0.6f), 0.14f);
            b.Fill = Cyan;
            b.Box(0, 1.24f, 0.25f, 1.3f, 0.14f, 0.2f, 0.03f);
        });
        GunModel gun = Turret(red, Color.Rgb(0xFF4A38), form, head);
        Shape Mouth(float back, float front, float length, float thick) => Hard(Gunmetal, b =>
        {
            b.Ahead(() => b.Box(new(0, length / 2, 0), new(back, length, thick), 0.1f, new(front / back, 1.1f)));
            b.Fill = red;
            b.Ahead(() => b.Box(new(0, length - 0.3f, 0), new(front * 0.97f, 0.5f, thick * 1.25f), 0.1f, new(1.12f, 1)));
            b.Fill = Dark;
            b.Box(0, 0, length - 0.02f, front * 0.94f, thick * 0.62f, 0.12f, 0.03f);
            b.Fill = Steel;
            b.Box(0, thick * 0.55f, length * 0.4f, back * 0.5f, 0.16f, length * 0.6f, 0.04f);
        });
        if (form == 3)
        {
            Shape one = Mouth(1.35f, 1.75f, 2.6f, 0.85f);
            for (int i = 0; i < 2; i++)
            {
                int part = gun.Add("barrel" + i, one, GunModel.Head, new(i == 0 ? -1.08f : 1.08f, Bore - 0.1f, 0.7f), null,
                    new() { Recoil = 1, Muzzle = i });
                gun.Muzzle(part, 0, 0.1f, 2.7f);
            }
        }
        else
        {
            float length = form == 1 ? 2.5f : 2.7f;
            int barrel = gun.Add("barrel", form == 1 ? Mouth(1.8f, 2.9f, length, 0.8f) : Mouth(1.8f, 5.4f, length, 0.75f), GunModel.Head,
                new(0, Bore - 0.1f, 0.6f), null, new() { Recoil = 1 });
            gun.Muzzle(barrel, 0, 0.1f, length + 0.1f);
        }
        return gun;
    }
}
