using static ArmourKit;

/// <summary>Models of base extensions. Each has its own shape and colour.</summary>
public static class ModuleModels
{
    private static readonly Paint
        s_mana = Paint.Hex(0x8C5CFF, 0, 0.8f),
        s_red = Paint.Hex(0xE8382C, 0.4f),
        s_gold = Paint.Hex(0xFFC23C, 0.8f);

    /// <summary>Ring of armour plates with a cross on its lid.</summary>
    public static Rig ArmourBelt => field ??= Make(4, Hard(Gunmetal, b =>
    {
        b.Plate();
        b.Fill = BlueDark;
        b.Lathe(6, default, new(1.75f, 0.6f), new(1.45f, 2.5f), new(1.2f, 2.75f), new(0, 2.75f));
        b.Around(6, () =>
        {
            b.At(Matrix4x4.CreateRotationX(-0.2f) * Matrix4x4.CreateTranslation(0, 1.6f, 1.85f), () =>
            {
                b.Fill = White;
                b.Box(default, new(1.95f, 2.1f, 0.45f), 0.16f, new(0.78f, 1));
                b.Fill = Blue;
                b.Box(new(0, 0.55f, 0.1f), new(1.3f, 0.5f, 0.4f), 0.08f, new(0.9f, 1));
            });
        }, 30);
        b.Fill = Paint.Hex(0x5CF08A, 0, 0.8f);
        b.Box(0, 2.85f, 0, 1.7f, 0.3f, 0.6f, 0.06f);
        b.Box(0, 2.85f, 0, 0.6f, 0.3f, 1.7f, 0.06f);
    }));

    /// <summary>Barrel with copper cooling fins.</summary>
    public static Rig BarrelCooler => field ??= Make(4, Hard(Gunmetal, b =>
    {
        b.Plate();
        b.Turned(-62, () =>
        {
            b.Fill = White;
            b.Box(new(0, 1.05f, -1.1f), new(1.6f, 1.1f, 0.7f), 0.14f, new(0.75f, 0.9f));
            b.Box(new(0, 1.05f, 1.1f), new(1.6f, 1.1f, 0.7f), 0.14f, new(0.75f, 0.9f));
            b.Fill = Gunmetal;
            b.Tube(0, 2.3f, -2.2f, 4.9f, 0.62f, 0.56f, 0.36f);
            b.Fill = Copper;
            for (int fin = -3; fin <= 3; fin++)
                b.Disc(2.3f, fin * 0.52f, 1.22f, 0.2f);
            b.Fill = Blue;
            b.Disc(2.3f, -2.15f, 0.95f, 0.7f);
        });
    }));

    /// <summary>Glowing dome in a white cage.</summary>
    public static Rig DomeAmplifier => field ??= Make(5, Hard(Gunmetal, b =>
    {
        b.Plate();
        b.Fill = White;
        b.Lathe(12, default, new(2.15f, 0.6f), new(2.05f, 1.3f), new(1.75f, 1.5f), new(0, 1.5f));
        b.Fill = Blue;
        b.Lathe(12, default, new(2.2f, 0.8f), new(2.2f, 1.05f), new(0, 1.05f));
        b.Crease(15);
        b.Fill = Cyan;
        b.Lathe(8, new(0, 1.4f, 0), new(1.65f, 0), new(1.5f, 0.8f), new(1, 1.45f), new(0, 1.8f));
        b.Crease(42);
        b.Fill = White;
        b.Around(4, () =>
        {
            b.Rod(new(0, 1.3f, 1.85f), new(0, 2.5f, 1.65f), 0.17f, 0.15f, 6);
            b.Rod(new(0, 2.45f, 1.67f), new(0, 3.45f, 0.3f), 0.15f, 0.12f, 6);
        }, 45);
        b.Fill = Blue;
        b.Lathe(8, new(0, 3.25f, 0), new(0.5f, 0), new(0.4f, 0.35f), new(0, 0.35f));
        b.Fill = Steel;
        b.Rod(new(0, 3.5f, 0), new(0, 4.7f, 0), 0.12f, 0.06f, 5);
    }));

    /// <summary>Upright crystal of mana between three clamps.</summary>
    public static Rig ManaCell => field ??= Make(5, Hard(Gunmetal, b =>
    {
        b.Plate();
        b.Fill = White;
        b.Around(3, () => b.Box(new(0, 1.9f, 1.5f), new(1.1f, 2.9f, 0.8f), 0.2f, new(0.7f, 0.6f), new(0, -0.3f)));
        b.Crease(20);
        b.Tower(6, new(0, 0.7f, 0, 0.35f, 0.35f, CyanSoft), new(0, 1.7f, 0, 0.8f, 0.8f, s_mana), new(0, 3.5f, 0, 0.62f, 0.62f, s_mana),
            new(0, 4.5f, 0, 0, 0, s_mana));
        b.Crease(42);
        b.Fill = Blue;
        b.Lathe(12, default, new(1.6f, 0.6f), new(1.5f, 1.1f), new(0, 1.12f));
    }));

    /// <summary>Two stacked rings of armour plates.</summary>
    public static Rig TurretPlating => field ??= Make(4, Hard(Gunmetal, b =>
    {
        b.Plate();
        b.PlateRing(2.05f, 0.9f, Blue, 0);
        b.PlateRing(1.6f, 2.1f, White, 30);
        b.Fill = Signal;
        b.Lathe(6, default, new(0.8f, 2.3f), new(0.65f, 2.95f), new(0, 2.95f));
        b.Fill = Dark;
        b.Lathe(6, default, new(0.4f, 2.9f), new(0.4f, 3), new(0, 3));
    }));

    /// <summary>Rotating gun sight.</summary>
    public static Rig FireControl => field ??= Turning(5, 1.9f, Hard(Gunmetal, b =>
    {
        b.Plate();
        b.Fill = White;
        b.Lathe(8, default, new(1.7f, 0.6f), new(1.5f, 1.3f), new(0.9f, 1.7f), new(0, 1.7f));
        b.Fill = Blue;
        b.Around(4, () => b.Box(new(0, 1, 1.5f), new(0.9f, 0.6f, 0.5f), 0.08f, new(0.8f, 0.7f)), 45);
    }), Hard(Steel, b =>
    {
        b.Lathe(8, default, new(0.7f, -0.3f), new(0.6f, 0.15f), new(0, 0.15f));
        b.At(Matrix4x4.CreateRotationX(-0.5f) * Matrix4x4.CreateTranslation(0, 1.75f, 0), () =>
        {
            b.Fill = White;
            b.Hoop(0, 0, 0, 1.95f, 0.55f, 16);
            b.Fill = s_red;
            for (int side = 0; side < 4; side++)
                b.At(Matrix4x4.CreateRotationZ(side * MathF.PI / 2), () => b.Box(0, 1.15f, 0, 0.3f, 1.1f, 0.3f, 0.05f));
            b.Fill = Amber;
            b.Ball(default, new(0.36f), 8, 5);
        });
    }));

    /// <summary>Rotating radar dish on a short tower.</summary>
    public static Rig RangeFinder => field ??= Turning(6, 0, Hard(Gunmetal, b =>
    {
        b.Plate();
        b.Fill = White;
        b.Box(new(0, 1.5f, 0), new(2.6f, 2.0f, 2.6f), 0.25f, new(0.7f, 0.7f));
        b.Fill = Blue;
        b.Box(0, 2.6f, 0, 1.3f, 0.4f, 1.3f, 0.12f);
        b.Fill = Steel;
        b.Rod(new(0, 2.6f, 0), new(0, 3.7f, 0), 0.22f, 0.18f, 6);
    }), Hard(Gunmetal, b =>
    {
        b.Crease(60);
        b.Fill = White;
        b.At(Matrix4x4.CreateRotationX(0.85f) * Matrix4x4.CreateTranslation(0, 3.9f, 0.1f), () =>
        {
            b.Tower(14, new(0, -0.2f, 0, 0.2f, 0.2f, Blue), new(0, 0.12f, 0, 1.3f, 1.3f, Blue), new(0, 0.62f, 0, 1.95f, 1.95f, White),
                new(0, 0.60f, 0, 1.75f, 1.75f, White), new(0, 0.40f, 0, 1.45f, 1.45f, Steel), new(0, 0.20f, 0, 0.9f, 0.9f, Panel),
                new(0, 0.06f, 0, 0, 0, BlueDark));
            b.Fill = Steel;
            b.Rod(new(0, 0, 0), new(0, 1.2f, 0), 0.07f, 0.05f, 5);
            b.Fill = Amber;
            b.Ball(new(0, 1.25f, 0), new(0.15f, 0.15f, 0.15f), 5, 4);
        });
    }));

    /// <summary>Flat coil with circling mana.</summary>
    public static Rig ManaSaver => field ??= Make(3, Hard(Gunmetal, b =>
    {
        b.Plate();
        b.Fill = Blue;
        b.Lathe(8, default, new(0.95f, 0.6f), new(0.8f, 1.9f), new(0.5f, 2.2f), new(0, 2.2f));
        b.Fill = Steel;
        b.Around(3, () => b.Box(0, 1.1f, 1.1f, 0.4f, 0.4f, 1.6f, 0.08f), 30);
        b.Tower(16, new(0, 0.95f, 0, 1.9f, 1.9f, s_mana), new(0, 1.15f, 0, 2.2f, 2.2f, s_mana), new(0, 1.55f, 0, 2.2f, 2.2f, s_mana),
            new(0, 1.8f, 0, 1.95f, 1.95f, s_mana), new(0, 1.8f, 0, 1.6f, 1.6f, s_mana), new(0, 1.2f, 0, 1.35f, 1.35f, s_mana));
        b.Around(6, () =>
        {
            b.Fill = White;
            b.Box(new(0, 1.4f, 1.85f), new(0.75f, 1.15f, 1.15f), 0.14f, new(0.85f, 0.85f));
        }, 0);
        b.Fill = White;
        b.Lathe(8, default, new(0.55f, 2.15f), new(0.45f, 2.45f), new(0, 2.45f));
    }));

    /// <summary>Four warheads with red tips.</summary>
    public static Rig WarheadBay => field ??= Make(5, Hard(Gunmetal, b =>
    {
        b.Plate();
        b.Fill = White;
        b.Box(new(0, 1.15f, 0), new(3.5f, 1.3f, 3.5f), 0.22f, new(0.9f, 0.9f));
        b.Fill = Blue;
        b.Around(4, () => b.Box(0, 1.15f, 1.68f, 1.2f, 0.6f, 0.2f, 0.05f));
        b.Around(4, () =>
        {
            var at = new Vector3(0, 0, 1.15f);
            b.Fill = Dark;
            b.Lathe(10, at, new(0.76f, 1.7f), new(0.74f, 1.9f), new(0, 1.9f));
            b.Fill = Panel;
            b.Lathe(10, at, new(0.56f, 1.8f), new(0.56f, 2.9f), new(0, 2.9f));
            b.Fill = s_red;
            b.Lathe(10, at, new(0.6f, 2.8f), new(0.58f, 3.1f), new(0.4f, 3.7f), new(0, 4.1f));
        }, 45);
    }));

    /// <summary>Three connected tanks with frost on their lids.</summary>
    public static Rig CoolantLoop => field ??= Make(4, Hard(Gunmetal, b =>
    {
        b.Plate();
        b.Crease(60);
        b.Around(3, () =>
        {
            b.Fill = White;
            b.Lathe(10, new(0, 0, 1.15f), new(0.85f, 0.6f), new(0.85f, 2.5f), new(0.68f, 2.75f), new(0, 2.75f));
            b.Fill = Dark;
            b.Lathe(10, new(0, 0, 1.15f), new(0.4f, 2.7f), new(0.4f, 2.88f), new(0, 2.88f));
            b.Fill = Blue;
            b.Lathe(10, new(0, 0, 1.15f), new(0.89f, 1.2f), new(0.89f, 1.6f), new(0, 1.61f));
            b.Fill = Cyan;
            b.Box(0, 2.1f, 1.98f, 0.16f, 0.7f, 0.1f, 0.03f);
        });
        b.Crease(42);
        b.Fill = Steel;
        b.Rod(new(0, 0.6f, 0), new(0, 3.6f, 0), 0.3f, 0.22f, 8);
        Paint frost = Paint.Hex(0x9FE4FF, 0.8f, 0.25f);
        b.Fill = frost;
        b.Around(3, () =>
        {
            b.Lathe(10, new(0, 0, 1.15f), new(0.8f, 2.6f), new(0.7f, 2.95f), new(0.3f, 3.1f), new(0, 3.1f));
            b.Rod(new(0, 3, 1.15f), new(0, 3.5f, 0.1f), 0.2f, 0.2f, 6);
        });
        b.Ball(new(0, 3.55f, 0), new(0.5f, 0.4f, 0.5f), 8, 5);
    }));

    /// <summary>Crane over a container with gold scrap.</summary>
    public static Rig ScrapCollector => field ??= Make(5, Hard(Gunmetal, b =>
    {
        b.Plate();
        b.Fill = Blue;
        b.Around(4, () => b.Box(new(0, 0.95f, 1.5f), new(3.2f, 0.9f, 0.35f), 0.1f));
        b.Fill = s_gold;
        b.Box(new(0, 1, 0), new(2.8f, 0.9f, 2.8f), 0.2f, new(0.6f, 0.6f));
        Paint[] heap = [s_gold, Copper, s_gold, Steel, s_gold, Copper, s_gold];
        for (int lump = 0; lump < heap.Length; lump++)
        {
            (float sine, float cosine) = MathF.SinCos(lump * 2.1f);
            float distance = lump == 0 ? 0 : 0.95f;
            Paint paint = heap[lump];
            b.At(Matrix4x4.CreateFromYawPitchRoll(lump * 1.3f, 0.5f, lump * 0.7f) * Matrix4x4.CreateTranslation(sine * distance, lump == 0 ? 1.8f : 1.5f, cosine * distance), () =>
            {
                b.Fill = paint;
                b.Box(default, new(1.15f, 0.7f, 0.8f), 0.1f);
            });
        }
        b.Fill = Signal;
        b.Rod(new(-1.9f, 0.6f, -1.9f), new(-1.7f, 4.8f, -1.7f), 0.3f, 0.24f, 6);
        b.Rod(new(-1.8f, 4.7f, -1.8f), new(0.35f, 4.9f, 0.35f), 0.24f, 0.18f, 6);
        b.Fill = White;
        b.Box(-1.7f, 4.8f, -1.7f, 0.9f, 0.8f, 0.9f, 0.14f);
        b.Fill = Steel;
        b.Rod(new(0.2f, 4.7f, 0.2f), new(0.2f, 3.6f, 0.2f), 0.08f, 0.08f, 4);
        b.Fill = s_red;
        b.Lathe(10, new(0.2f, 3.1f, 0.2f), new(0.75f, 0), new(0.75f, 0.3f), new(0.4f, 0.55f), new(0, 0.55f));
    }));

    private static Rig Make(float height, Shape shape) => Turning(height, 0, shape, null);

    /// <param name="height">Height of the whole model.</param>
    /// <param name="joint">Height of the rotation axis.</param>
    /// <param name="shape">Part that does not move.</param>
    /// <param name="head">Part that rotates around the vertical axis.</param>
    private static Rig Turning(float height, float joint, Shape shape, Shape? head)
    {
        var rig = new Rig { Height = height, Footprint = 2.9f };
        rig.Add(shape, -1, 0, 0, 0);
        if (head is not null)
            rig.Add(new Part(head, -1, new Vector3(0, joint, 0)) { Name = "head" });
        return rig;
    }

    /// <summary>Six slanted armour plates around a hub.</summary>
    private static void PlateRing(this MeshBuilder b, float radius, float height, Paint plate, float startDegrees)
    {
        b.Fill = Gunmetal;
        b.Lathe(12, default, new(radius - 0.2f, height - 0.4f), new(radius - 0.3f, height + 0.35f), new(0, height + 0.35f));
        b.Fill = plate;
        b.Around(6, () => b.At(Matrix4x4.CreateRotationX(-0.55f) * Matrix4x4.CreateTranslation(0, height, radius),
            () => b.Box(default, new(radius * 0.92f, 1.2f, 0.4f), 0.12f, new(0.72f, 1))), startDegrees);
    }

    /// <summary>Upright disc that faces forward.</summary>
    private static void Disc(this MeshBuilder b, float y, float z, float radius, float width) =>
        b.Trunk(12, new Ring(0, y, z - (width / 2), radius, radius, b.Fill), new Ring(0, y, z + (width / 2), radius, radius, b.Fill));
}
