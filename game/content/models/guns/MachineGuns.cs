using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Machine guns: long thin barrels and a drum at the side.</summary>
    public static IReadOnlyList<GunModel> MachineGuns => field ??= [MakeMachineGun(1), MakeMachineGun(2), MakeMachineGun(3)];

    private static GunModel MakeMachineGun(int form)
    {
        Paint sand = Paint.Hex(0xF0C040, 0.3f);
        float half = form == 1 ? 0.62f : form == 2 ? 0.85f : 1.1f;
        Shape head = Hard(White, b =>
        {
            b.Fill = sand;
            b.Box(new(0, 0.85f, -0.25f), new(half * 2, 1.35f, 2.7f), 0.2f, new(0.85f, 0.85f));
            b.Fill = White;
            b.Box(new(0, 1.58f, -0.35f), new(half * 1.5f, 0.26f, 1.9f), 0.08f);
            b.Fill = Gunmetal;
            b.Box(0, 0.75f, 1.2f, half * 1.5f, 0.8f, 0.5f, 0.1f);
            b.Fill = Cyan;
            b.Box(0, 1.66f, 0.5f, half, 0.14f, 0.18f, 0.03f);
            if (form == 3)
            {
                // gun shield
                b.Fill = White;
                b.Mirrored(() => b.At(Matrix4x4.CreateRotationY(0.42f) * Matrix4x4.CreateTranslation(1.75f, 0.95f, 1.15f),
                    () => b.Box(new(0, 0.1f, 0), new(1.5f, 2.0f, 0.26f), 0.1f, new(0.75f, 1))));
                b.Fill = sand;
                b.Mirrored(() => b.At(Matrix4x4.CreateRotationY(0.42f) * Matrix4x4.CreateTranslation(1.75f, 0.95f, 1.2f),
                    () => b.Box(new(0, 0.1f, 0), new(0.4f, 1.9f, 0.26f), 0.06f)));
            }
        });
        GunModel gun = Turret(sand, Color.Rgb(0xFFD23C), form, head);
        // flat drum with pegs, which make its rotation visible
        Shape drum = Hard(Gunmetal, b =>
        {
            b.Lathe(12, default, new(0.92f, -0.34f), new(0.98f, 0), new(0.92f, 0.30f), new(0, 0.31f));
            b.Fill = sand;
            b.Around(5, () => b.Box(0, 0.34f, 0.62f, 0.3f, 0.18f, 0.3f, 0.04f));
            b.Lathe(8, default, new(0.26f, 0.28f), new(0.2f, 0.5f), new(0, 0.5f));
        });
        void Pan(string name, float x, float z) => gun.Add(name, drum, GunModel.Head, new(x, 0.85f, z), null,
            new() { SpinAxis = Vector3.UnitY, SpinFire = 260 });
        Pan("drum", -half - 0.95f, -0.35f);
        if (form >= 2)
            Pan("drum2", half + 0.95f, -0.35f);
        Shape barrel = Hard(Gunmetal, b =>
        {
            b.Rod(default, new(0, 0, 4.0f), 0.17f, 0.15f, 7);
            b.Fill = Steel;
            b.Rod(new(0, 0, 0), new(0, 0, 1.7f), 0.32f, 0.28f, 8);
            b.Fill = sand;
            b.Rod(new(0, 0, 1.65f), new(0, 0, 1.9f), 0.34f, 0.34f, 8);
            b.Fill = Steel;
            b.Rod(new(0, 0, 3.7f), new(0, 0, 4.2f), 0.20f, 0.28f, 8);
        });
        for (int i = 0; i < form; i++)
        {
            float x = form == 1 ? 0 : form == 2 ? (i - 0.5f) * 0.95f : (i - 1) * 0.86f;
            int part = gun.Add("barrel" + i, barrel, GunModel.Head, new(x, Bore, form == 3 && i == 1 ? 1.75f : 1.1f), null,
                new() { Recoil = 0.35f, Muzzle = i });
            gun.Muzzle(part, 0, 0, 4.3f);
            gun.Mark("shells" + i, GunModel.Head, x + 0.3f, 1.4f, 0.2f);
        }
        return gun;
    }
}
