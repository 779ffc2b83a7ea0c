using static ArmourKit;

/// <summary>The main building in its five stages.</summary>
public static class CommandCentres
{
    public static Rig Third => field ??= Building(12, Hard(Gunmetal, b =>
        {
            // plinth with a ring of light
            b.Lathe(16, default, new(7.3f, 0), new(7.3f, 0.45f), new(6.9f, 0.75f), new(0, 0.75f));
            b.Fill = CyanSoft;
            b.Lathe(16, new(0, 0.76f, 0), new(6.45f, 0), new(6.45f, 0.05f), new(6.2f, 0.06f), new(0, 0.06f));
            b.Fill = Steel;
            b.Lathe(16, new(0, 0.8f, 0), new(6.05f, 0), new(5.9f, 0.35f), new(0, 0.36f));

            // hull: eight sloped walls, white over blue
            b.Fill = White;
            b.Tower(8, new(0, 1.1f, 0, 5.5f, 5.5f, Panel), new(0, 1.9f, 0, 5.6f, 5.6f, White), new(0, 4.1f, 0, 4.75f, 4.75f, White),
                new(0, 4.45f, 0, 4.35f, 4.35f, White.Lighter(1.1f)), new(0, 4.46f, 0, 0, 0, Panel));
            b.Around(8, () =>
            {
                // wall panels between the ribs
                b.Fill = Panel;
                b.At(Matrix4x4.CreateRotationX(-0.36f) * Matrix4x4.CreateTranslation(0, 2.95f, 4.92f),
                    () => b.Box(0, 0, 0, 2.7f, 1.5f, 0.25f, 0.1f));
                b.Fill = Dark;
                b.At(Matrix4x4.CreateRotationX(-0.36f) * Matrix4x4.CreateTranslation(0, 3.30f, 4.93f),
                    () => b.Box(0, 0, 0, 2.2f, 0.42f, 0.34f, 0.06f));
                b.Fill = Cyan;
                b.At(Matrix4x4.CreateRotationX(-0.36f) * Matrix4x4.CreateTranslation(0, 3.30f, 4.97f),
                    () => b.Box(0, 0, 0, 1.9f, 0.17f, 0.36f, 0.03f));
            }, 22.5f + 22.5f);
            b.Around(8, () =>
            {
                b.Fill = BlueDark;
                b.At(Matrix4x4.CreateRotationX(-0.34f) * Matrix4x4.CreateTranslation(0, 2.75f, 5.45f),
                    () => b.Box(0, 0, 0, 0.75f, 3.6f, 0.75f, 0.16f));
            }, 22.5f);

            // four landing legs: the building came down from the sky
            b.Around(4, () =>
            {
                b.Fill = Blue;
                b.At(Matrix4x4.CreateRotationX(-0.62f) * Matrix4x4.CreateTranslation(0, 2.75f, 6.0f),
                    () => b.Box(new(0, 0, 0), new(1.9f, 4.3f, 1.05f), 0.22f, new(0.72f, 0.9f)));
                b.Fill = White;
                b.At(Matrix4x4.CreateRotationX(-0.62f) * Matrix4x4.CreateTranslation(0, 2.95f, 6.28f),
                    () => b.Box(new(0, 0, 0), new(1.15f, 3.1f, 0.9f), 0.18f, new(0.72f, 0.9f)));
                b.Fill = Gunmetal;
                b.Box(new(0, 0.55f, 7.45f), new(2.7f, 1.1f, 2.0f), 0.25f, new(0.8f, 0.75f));
                b.Fill = Amber;
                b.Box(0, 0.95f, 8.2f, 0.9f, 0.18f, 0.2f, 0.04f);
            }, 45);

            // gate with its ramp, towards the enemies
            b.Fill = Steel;
            b.Box(new(0, 2.0f, 5.35f), new(4.2f, 2.9f, 1.5f), 0.28f, new(0.8f, 0.75f));
            b.Fill = Dark;
            b.Box(0, 1.75f, 6.05f, 2.6f, 1.9f, 0.5f, 0.1f);
            b.Fill = Signal;
            b.Mirrored(() => { b.Box(1.42f, 1.75f, 6.12f, 0.22f, 1.9f, 0.5f, 0.05f); });
            b.Fill = Cyan;
            b.Box(0, 2.85f, 6.18f, 2.5f, 0.14f, 0.4f, 0.03f);
            b.Fill = Gunmetal;
            b.At(Matrix4x4.CreateRotationX(0.30f) * Matrix4x4.CreateTranslation(0, 0.62f, 7.3f), () => b.Box(0, 0, 0, 2.9f, 0.28f, 2.9f, 0.08f));
            b.Fill = Signal;
            b.At(Matrix4x4.CreateRotationX(0.30f) * Matrix4x4.CreateTranslation(0, 0.70f, 7.3f),
                () => b.Mirrored(() => b.Box(1.25f, 0, 0, 0.2f, 0.26f, 2.7f, 0.04f)));

            // upper deck
            b.Fill = Blue;
            b.Lathe(8, default, new(3.85f, 4.4f), new(3.95f, 4.75f), new(3.6f, 5.6f), new(3.2f, 5.85f), new(0, 5.86f));
            b.Fill = White;
            b.Around(8, () => b.At(Matrix4x4.CreateRotationX(-0.28f) * Matrix4x4.CreateTranslation(0, 5.15f, 3.55f),
                () => b.Box(0, 0, 0, 1.7f, 0.62f, 0.3f, 0.1f)), 45);
            b.Fill = Steel;
            b.Lathe(16, default, new(2.6f, 5.8f), new(2.6f, 6.1f), new(2.35f, 6.3f), new(0, 6.3f));
            b.Fill = Cyan;
            b.Lathe(16, default, new(2.7f, 5.92f), new(2.7f, 5.99f), new(0, 6.0f));

            // rear: bridge, mast, tanks
            b.Fill = White;
            b.Box(new(0, 5.6f, -4.1f), new(3.4f, 3.4f, 2.2f), 0.3f, new(0.75f, 0.7f));
            b.Fill = Dark;
            b.Box(0, 6.35f, -3.25f, 2.2f, 0.55f, 0.5f, 0.08f);
            b.Fill = Cyan;
            b.Box(0, 6.35f, -3.06f, 1.9f, 0.26f, 0.3f, 0.04f);
            b.Fill = Blue;
            b.Box(0, 7.4f, -4.2f, 2.0f, 0.4f, 1.3f, 0.12f);
            b.Fill = Steel;
            b.Rod(new(0.9f, 7.2f, -4.4f), new(0.9f, 10.2f, -4.4f), 0.14f, 0.07f, 6);
            b.Rod(new(-0.8f, 7.2f, -4.4f), new(-0.8f, 9.1f, -4.4f), 0.12f, 0.06f, 6);
            b.Fill = Amber;
            b.Ball(new(0.9f, 10.25f, -4.4f), new(0.19f, 0.19f, 0.19f), 6, 4);
            b.Fill = White;
            b.At(Matrix4x4.CreateRotationX(0.9f) * Matrix4x4.CreateTranslation(-0.8f, 8.5f, -4.1f), () => b.Lathe(10, default, new(0.15f, -0.15f),
                new(0.75f, 0.15f), new(0.95f, 0.38f), new(0.8f, 0.32f), new(0, 0.02f)));
            foreach (int s in (ReadOnlySpan<int>)[-1, 1])
            {
                b.Fill = Steel;
                b.Lathe(10, new(s * 3.5f, 0, -4.1f), new(1.0f, 3.2f), new(1.0f, 4.9f), new(0.82f, 5.1f), new(0, 5.1f));
                b.Fill = White;
                b.Lathe(10, new(s * 3.5f, 0, -4.1f), new(1.08f, 3.9f), new(1.08f, 4.6f), new(0, 4.61f));
                b.Fill = Dark;
                b.Lathe(10, new(s * 3.5f, 0, -4.1f), new(0.55f, 5.05f), new(0.55f, 5.2f), new(0, 5.2f));
            }
        }));

    private static Rig Building(float height, Shape hull)
    {
        var rig = new Rig { Height = height, Footprint = 9, ShadeReach = 3.2f, ShadeStrength = 0.8f };
        rig.Add(hull, -1, 0, 0, 0);
        return rig;
    }
}
