using static ArmourKit;

/// <summary>Solid models of dropped objects. The nose points to +z.</summary>
public static class StrikeModels
{
    /// <summary>Rocket with a tip of ice.</summary>
    public static Shape IceMissile => field ??= Hard(White, b =>
    {
        b.Rod(new(0, 0, -1.1f), new(0, 0, 0.5f), 0.36f, 0.42f, 8);
        b.Fill = Blue;
        b.Rod(new(0, 0, -0.3f), new(0, 0, 0.05f), 0.43f, 0.45f, 8);
        b.Box(0, 0, -0.85f, 1.7f, 0.14f, 0.7f, 0.02f);
        b.Box(0, 0, -0.85f, 0.14f, 1.7f, 0.7f, 0.02f);
        b.Fill = Gunmetal;
        b.Rod(new(0, 0, -1.35f), new(0, 0, -1.05f), 0.26f, 0.34f, 7);
        b.Crystal(new(0, 0, 0.4f), new(0, 0, 2), 0.42f);
        for (int i = 0; i < 4; i++)
            b.At(Matrix4x4.CreateRotationZ(i * MathF.PI / 2), () => b.Crystal(new(0, 0.15f, 0.4f), new(0, 0.7f, 1.25f), 0.22f));
    });

    /// <summary>Glowing core with pieces of black crust.</summary>
    public static Shape Meteor => field ??= Hard(Paint.Hex(0xFF6A10, 0, 0.9f), b =>
    {
        const int Pieces = 22;
        b.Ball(default, new(0.8f, 0.8f, 0.8f), 10, 7);
        for (int i = 0; i < Pieces; i++)
        {
            float y = 1 - ((i + 0.5f) * 2 / Pieces), angle = i * 2.4f, radius = MathF.Sqrt(1 - (y * y));
            b.Crust(new Vector3(radius * MathF.Cos(angle), y, radius * MathF.Sin(angle)) * 0.68f, new Vector3(0.3f, 0.27f, 0.3f) * (1 + (0.12f * (i % 3))), angle);
        }
    });

    /// <summary>Fuel canister with warning stripes.</summary>
    public static Shape Canister => field ??= Hard(Signal, 60, b =>
    {
        b.Trunk(10, new Ring(0, 0, -1.25f, 0.3f, 0.3f, Gunmetal), new Ring(0, 0, -1, 0.62f, 0.62f, Signal), new Ring(0, 0, 0.75f, 0.66f, 0.66f, Signal),
            new Ring(0, 0, 1.25f, 0.3f, 0.3f, White), new Ring(0, 0, 1.3f, 0, 0, White));
        b.Fill = Dark;
        b.Hoop(0, 0, -0.45f, 0.7f, 0.3f);
        b.Hoop(0, 0, 0.35f, 0.72f, 0.3f);
        b.Fill = Gunmetal;
        b.Box(0, 0, -1.1f, 1.5f, 0.12f, 0.5f, 0.02f);
        b.Box(0, 0, -1.1f, 0.12f, 1.5f, 0.5f, 0.02f);
    });

    /// <summary>Flat armoured disc on three claws, with a lamp on top.</summary>
    public static Shape Mine => field ??= Hard(Gunmetal, b =>
    {
        b.Around(3, () =>
        {
            b.Fill = Gunmetal;
            b.At(Matrix4x4.CreateRotationX(0.5f) * Matrix4x4.CreateTranslation(0, 0.4f, 1.55f), () => b.Box(new(0, 0, 0), new(0.6f, 0.4f, 1.5f), 0.1f, new(0.8f, 0.8f)));
            b.Fill = Blue;
            b.Box(new(0, 0.62f, 1.15f), new(0.8f, 0.5f, 0.7f), 0.1f, new(0.8f, 0.7f));
        });
        b.Fill = White;
        b.Lathe(12, default, new(1.35f, 0.2f), new(1.45f, 0.5f), new(1.1f, 0.85f), new(0, 0.9f));
        b.Fill = Signal;
        b.Lathe(12, default, new(0.85f, 0.8f), new(0.8f, 0.98f), new(0, 1));
        b.Fill = Amber;
        b.Ball(new(0, 1.05f, 0), new(0.42f, 0.36f, 0.42f), 8, 5);
    });
}
