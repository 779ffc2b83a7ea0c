using static ArmourKit;

/// <summary>Models of the planes. The nose points to +z, and the width is about 14.</summary>
public static class PlaneModels
{
    public static Shape Hull => field ??= Hard(White, b =>
    {
        b.HasUndersides = true;
        b.Trunk(8, new Ring(0, 0.1f, -5, 0.7f, 0.5f, Panel), new Ring(0, 0.1f, -2.5f, 1.45f, 1, White), new Ring(0, 0.1f, 2.4f, 1.3f, 0.95f, White),
            new Ring(0, -0.1f, 5, 0.7f, 0.5f, White), new Ring(0, -0.1f, 5, 0.72f, 0.52f, Blue), new Ring(0, -0.2f, 6.4f, 0, 0, Blue));
        b.Fill = Dark;
        b.Box(new(0, 0.85f, 3), new(1.2f, 0.7f, 2.4f), 0.2f, new(0.6f, 0.6f), new(0, -0.2f));
        b.Fill = Cyan;
        b.Box(0, 1.05f, 3.1f, 0.62f, 0.4f, 1.2f, 0.08f);
        b.Mirrored(() =>
        {
            b.Fill = White;
            AddWing(b, new(1, 0, 0), new(0.5f, 6, 4.4f), new(0.6f, 0.42f), -2);
            b.Fill = Blue;
            AddWing(b, new(5.2f, 0, -1.35f), new(0.44f, 1.2f, 2.7f), new(0.9f, 0.85f), -0.4f);
            b.Fill = Gunmetal;
            b.Rod(new(3.3f, 0.3f, -3), new(3.3f, 0.3f, 1.1f), 0.7f, 0.85f, 9);
            b.Fill = Cyan;
            b.Rod(new(3.3f, 0.3f, -3.2f), new(3.3f, 0.3f, -2.8f), 0.5f, 0.6f, 9);
            b.Fill = Blue;
            b.Box(new(1, 1.1f, -4.2f), new(0.3f, 2, 1.9f), 0.08f, new(0.9f, 0.6f), new(0.5f, -0.7f));
        });
    });

    /// <summary>Adds a flat tapered box that extends outwards along x.</summary>
    /// <param name="b">Builder of the hull.</param>
    /// <param name="root">Centre of the root.</param>
    /// <param name="size">Thickness, length and depth.</param>
    /// <param name="taper">Scale of thickness and depth at the tip.</param>
    /// <param name="sweep">Forward offset of the tip.</param>
    private static void AddWing(MeshBuilder b, Vector3 root, Vector3 size, Vector2 taper, float sweep) =>
        b.At(Matrix4x4.CreateRotationZ(-MathF.PI / 2) * Matrix4x4.CreateTranslation(root), () => b.Box(new(0, size.Y / 2, 0), size, 0.12f, taper, new(0, sweep)));
}
