using static ArmourKit;

/// <summary>Guns of the main building. The game moves their barrels, not the model.</summary>
public static class MainGuns
{
    /// <summary>Six rotating barrels with a brass collar.</summary>
    public static GunModel Gatling => field ??= MakeGatling();

    /// <summary>Single laser with white rails around a core of light.</summary>
    public static GunModel Laser => field ??= MakeLaser(1);

    /// <summary>Three thinner lasers.</summary>
    public static GunModel TripleLaser => field ??= MakeLaser(3);

    private static GunModel MakeGatling()
    {
        GunModel gun = Gun(0xFFA040, b =>
        {
            b.Fill = Steel;
            b.Rod(new(0, 0.85f, 1.0f), new(0, 0.85f, 1.9f), 0.95f, 0.80f, 12);
        });
        gun.Add("drum", Hard(Signal, b =>
        {
            b.Lathe(12, default, new(0.8f, -0.4f), new(0.8f, 0.4f), new(0, 0.42f));
            b.Fill = Gunmetal;
            b.Around(4, () => b.Box(0, 0.44f, 0.45f, 0.26f, 0.12f, 0.4f, 0.03f));
        }), GunModel.Head, new(-2.2f, 1.1f, -1.0f), null, new() { SpinAxis = Vector3.UnitY, SpinFire = 300 });
        int barrel = gun.Add("barrel", Hard(Gunmetal, b =>
        {
            for (int i = 0; i < 6; i++)
            {
                var direction = new Vector3(0.44f * MathF.Cos(i * MathF.Tau / 6), 0.44f * MathF.Sin(i * MathF.Tau / 6), 0);
                b.Rod(direction, direction + new Vector3(0, 0, 4.4f), 0.17f, 0.17f, 6);
            }
            b.Fill = White;
            b.Hoop(0, 0, 1.5f, 0.74f, 0.36f, 12);
            b.Fill = Signal;
            b.Hoop(0, 0, 3.9f, 0.74f, 0.42f, 12);
        }), GunModel.Head, new(0, 0.85f, 1.2f));
        gun.Muzzle(barrel, 0, 0, 4.6f);
        gun.Mark("shells", GunModel.Head, 1.2f, 1.2f, 0.4f);
        return gun;
    }

    private static GunModel MakeLaser(int barrels)
    {
        float size = barrels == 1 ? 1 : 0.62f, length = barrels == 1 ? 5.4f : 4.8f;
        Shape barrel = Hard(CyanSoft, b =>
        {
            b.Rod(new(0, 0, 0.2f), new(0, 0, length), 0.22f * size, 0.22f * size, 8);
            for (int i = 0; i < 3; i++)
            {
                (float sine, float cosine) = MathF.SinCos((i * MathF.Tau / 3) + (MathF.PI / 2));
                var direction = new Vector3(cosine, sine, 0) * size;
                b.Loft([new(direction * 0.62f, 0.26f * size, 0.26f * size, Panel),
                    new(direction * 0.58f + new Vector3(0, 0, length * 0.6f), 0.26f * size, 0.26f * size, White),
                    new(direction * 0.40f + new Vector3(0, 0, length), 0.10f, 0.10f, White)], 6, Vector3.UnitX, Vector3.UnitY);
            }
            b.Fill = Blue;
            for (int i = 0; i < 3; i++)
                b.Hoop(0, 0, 0.8f + i * 0.95f, (0.98f - i * 0.08f) * size, 0.3f, 12);
            b.Fill = Cyan;
            b.Ball(new(0, 0, length), new Vector3(barrels == 1 ? 0.36f : 0.26f), 8, 6);
        });
        GunModel gun = Gun(0x40D8FF, _ => { });
        for (int i = 0; i < barrels; i++)
        {
            float x = (i - (barrels - 1) / 2f) * 1.15f;
            int part = gun.Add($"barrel{i}", barrel, GunModel.Head, new(x, barrels == 3 && i == 1 ? 1.35f : 0.85f, 1.1f));
            gun.Muzzle(part, 0, 0, length + 0.2f);
        }
        return gun;
    }

    private static GunModel Gun(uint light, Action<MeshBuilder> collar)
    {
        var gun = new GunModel { Light = Color.Rgb(light) };
        gun.Add("base", Hard(Gunmetal, b => b.Lathe(12, default, new(1.9f, 0), new(1.9f, 0.3f), new(1.5f, 0.6f), new(0, 0.6f))), -1, default);
        gun.Add("turret", Hard(White, b =>
        {
            b.Box(new(0, 0.8f, -0.4f), new(2.6f, 1.5f, 3.2f), 0.28f, new(0.78f, 0.8f));
            b.Fill = Blue;
            b.Box(new(0, 1.6f, -0.5f), new(1.4f, 0.34f, 2.4f), 0.12f);
            b.Fill = BlueDark;
            b.Mirrored(() => b.Box(new(1.6f, 0.75f, -0.4f), new(0.7f, 1.1f, 2.2f), 0.2f, new(0.9f, 0.8f)));
            b.Fill = Cyan;
            b.Mirrored(() => b.Box(1.98f, 0.8f, -0.4f, 0.12f, 0.14f, 1.5f, 0.03f));
            collar(b);
        }), -1, new(0, 0.5f, 0), size: 1.2f);
        gun.Add("lamp", Hard(Cyan, b => b.Lathe(12, default, new(1.95f, 0.30f), new(1.75f, 0.42f), new(0, 0.42f))), -1, default);
        return gun;
    }
}
