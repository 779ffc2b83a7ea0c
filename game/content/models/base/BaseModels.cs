using static ArmourKit;

/// <summary>Models of the player's base.</summary>
public static class BaseModels
{
    /// <summary>Plate of a turret slot: a closed hatch between four clamps.</summary>
    public static Mesh Pad => field ??= Hard(Gunmetal, b =>
    {
        b.Lathe(12, default, new(3.1f, 0), new(3.0f, 0.16f), new(2.55f, 0.18f), new(0, 0.18f));
        b.Fill = BlueDark;
        b.Lathe(12, default, new(2.5f, 0.1f), new(2.45f, 0.2f), new(0, 0.2f));
        b.Fill = Panel;
        b.Lathe(12, default, new(1.95f, 0.1f), new(1.92f, 0.22f), new(0, 0.22f));
        b.Fill = Dark;
        b.Lathe(12, default, new(1.75f, 0.1f), new(1.72f, 0.24f), new(0, 0.24f));
        b.Fill = Steel;
        b.Mirrored(() => b.Box(0.62f, 0.24f, 0, 1.05f, 0.14f, 2.2f, 0.06f));
        b.Fill = Signal;
        b.Mirrored(() => b.Box(0.26f, 0.3f, 0, 0.18f, 0.06f, 1.9f, 0.02f));
        b.Around(4, () =>
        {
            b.Fill = White;
            b.Box(new(0, 0.3f, 2.65f), new(1.3f, 0.6f, 0.9f), 0.12f, new(0.75f, 0.7f));
            b.Fill = CyanSoft;
            b.Box(0, 0.6f, 2.65f, 0.6f, 0.06f, 0.24f, 0.02f);
        }, 45);
    }).Alone(1, 0.3f);

    /// <summary>Empty extension slot: a shallow plate with a connector. The plate of an extension covers it.</summary>
    public static Mesh ExtensionPad => field ??= Hard(Gunmetal, b =>
    {
        b.Lathe(12, default, new(3.0f, 0), new(2.9f, 0.14f), new(2.5f, 0.16f), new(0, 0.16f));
        b.Fill = Panel;
        b.Lathe(12, default, new(2.4f, 0.1f), new(2.35f, 0.2f), new(0, 0.2f));
        b.Fill = BlueDark;
        b.Lathe(6, default, new(1.7f, 0.1f), new(1.65f, 0.24f), new(0, 0.24f));
        b.Fill = Dark;
        b.Lathe(6, default, new(1.1f, 0.2f), new(1.05f, 0.28f), new(0, 0.28f));
        b.Fill = CyanSoft;
        b.Around(3, () => b.Box(0, 0.28f, 0.6f, 0.24f, 0.06f, 0.7f, 0.02f));
        b.Fill = Signal;
        b.Around(4, () => b.Box(0, 0.18f, 2.72f, 0.9f, 0.08f, 0.26f, 0.03f), 45);
    }).Alone(1, 0.3f);

    /// <summary>Cable from an extension slot to the main building in front of it.</summary>
    public static Mesh Cable => field ??= Hard(Gunmetal, b =>
    {
        b.Mirrored(() => b.Rod(new(0.42f, 0.34f, 2.6f), new(0.42f, 0.34f, 6.4f), 0.3f, 0.3f, 8));
        b.Fill = Cyan;
        b.Box(0, 0.3f, 4.5f, 0.4f, 0.5f, 3.8f, 0.06f);
        b.Fill = White;
        b.Box(new(0, 0.4f, 3.2f), new(1.7f, 0.8f, 0.5f), 0.12f, new(0.8f, 0.8f));
        b.Box(new(0, 0.4f, 5.2f), new(1.7f, 0.8f, 0.5f), 0.12f, new(0.8f, 0.8f));
    }).Alone(1, 0.3f);

    /// <summary>Channel in the ground that carries power from the main building to a slot 15 units ahead.</summary>
    public static Mesh Conduit => field ??= Hard(Gunmetal, b =>
    {
        b.Box(0, 0.08f, 9.6f, 0.9f, 0.2f, 5.2f, 0.06f);
        b.Fill = CyanSoft;
        b.Box(0, 0.18f, 9.6f, 0.22f, 0.06f, 5.2f, 0.02f);
        b.Fill = Panel;
        b.Box(0, 0.16f, 9.8f, 1.2f, 0.32f, 0.6f, 0.08f);
    }).Alone(1, 0.3f);

    public static Mesh SolarPanel => field ??= Hard(Gunmetal, b =>
    {
        b.Box(0, 0.2f, 0, 1.2f, 0.4f, 1.2f, 0.1f);
        b.Rod(new(0, 0.3f, 0), new(0, 1.6f, 0), 0.22f, 0.18f, 6);
        b.At(Matrix4x4.CreateRotationX(0.45f) * Matrix4x4.CreateTranslation(0, 1.7f, 0), () =>
        {
            b.Fill = Panel;
            b.Box(0, 0, 0, 3.9f, 0.18f, 2.7f, 0.06f);
            b.Fill = BlueDark;
            for (int i = 0; i < 6; i++)
                b.Box((i % 3 - 1) * 1.24f, 0.08f, (i / 3 - 0.5f) * 1.26f, 1.1f, 0.1f, 1.12f, 0.03f);
        });
    }).Alone(1.5f, 0.5f);

    public static Mesh Container => field ??= Hard(Blue, b =>
    {
        b.Box(0, 1, 0, 4.2f, 1.9f, 2, 0.12f);
        b.Fill = BlueDark;
        for (int i = -1; i <= 1; i++)
            b.Box(i * 0.9f, 1, 0, 0.25f, 2.04f, 2.14f, 0.05f);
        b.Fill = White;
        b.Mirrored(() => b.Box(1.95f, 1.05f, 0, 0.6f, 2.1f, 2.2f, 0.14f));
        b.Fill = Cyan;
        b.Mirrored(() => b.Box(1.95f, 2.1f, 0, 0.18f, 0.06f, 0.9f, 0.02f));
    }).Alone(1.5f, 0.6f);

    public static Mesh Barrels => field ??= Hard(Panel, 60, b => b.Around(3, () =>
    {
        b.Fill = Panel;
        b.Lathe(8, new(0, 0, 0.68f), new(0.55f, 0), new(0.55f, 1.4f), new(0.42f, 1.5f), new(0, 1.5f));
        b.Fill = Signal;
        b.Lathe(8, new(0, 0, 0.68f), new(0.59f, 0.7f), new(0.59f, 1.1f), new(0, 1.11f));
        b.Fill = Gunmetal;
        b.Lathe(8, new(0, 0, 0.68f), new(0.3f, 1.45f), new(0.3f, 1.56f), new(0, 1.56f));
    })).Alone(1.5f, 0.6f);

    // Small objects that show the scale of the base.

    public static Mesh Crate => field ??= Hard(Panel, b =>
    {
        b.Box(0, 0.55f, 0, 1.5f, 1.1f, 1.1f, 0.1f);
        b.Fill = Blue;
        b.Box(0, 0.55f, 0, 0.4f, 1.16f, 1.16f, 0.05f);
    }).Alone(1.5f, 0.6f);

    public static Mesh Lamp => field ??= Hard(Gunmetal, b =>
    {
        b.Box(0, 0.2f, 0, 0.7f, 0.4f, 0.7f, 0.1f);
        b.Rod(new(0, 0.3f, 0), new(0, 2.3f, 0), 0.12f, 0.09f, 5);
        b.Fill = White;
        b.Box(0, 2.4f, 0, 0.5f, 0.3f, 0.5f, 0.08f);
        b.Fill = Cyan;
        b.Box(0, 2.15f, 0, 0.36f, 0.25f, 0.36f, 0.04f);
    }).Alone(1, 0);

    public static Mesh Barricade => field ??= Hard(Gunmetal, b =>
    {
        b.Box(new(0, 0.3f, 0), new(4.4f, 0.6f, 1.5f), 0.14f);
        b.Fill = White;
        b.Box(new(0, 1.15f, -0.05f), new(4.0f, 1.3f, 0.8f), 0.14f, new(0.95f, 0.55f));
        b.Fill = Blue;
        b.Mirrored(() => b.Box(new(1.35f, 1.2f, -0.05f), new(0.7f, 1.34f, 0.86f), 0.08f, new(0.95f, 0.55f)));
        b.Fill = Signal;
        b.Box(0, 0.58f, 0.62f, 3.6f, 0.12f, 0.2f, 0.03f);
    }).Alone(1.5f, 0.6f);

    /// <summary>Plate below an extension.</summary>
    internal static void Plate(this MeshBuilder b)
    {
        b.Lathe(12, default, new(3.05f, 0), new(3.05f, 0.30f), new(2.8f, 0.5f), new(0, 0.5f));
        b.Fill = CyanSoft;
        b.Lathe(12, new(0, 0.5f, 0), new(2.5f, 0), new(2.5f, 0.04f), new(0, 0.05f));
        b.Fill = Steel;
        b.Lathe(12, new(0, 0.52f, 0), new(2.28f, 0), new(2.15f, 0.2f), new(0, 0.2f));
        b.Fill = Signal;
        b.Around(4, () => b.Box(0, 0.46f, 2.72f, 0.9f, 0.12f, 0.3f, 0.04f), 45);
    }
}
