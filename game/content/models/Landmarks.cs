/// <summary>Large remains of earlier visitors. Each stands on one ground only, by which a player recognises the place.</summary>
public static class Landmarks
{
    /// <summary>Abandoned polar station: a half-buried dome, and a large dish that has sunk into the ice.</summary>
    public static Mesh Station => field ??= MakeStation();

    /// <summary>Lower half of an old landing craft, with its flag.</summary>
    public static Mesh Lander => field ??= MakeLander();

    private static Mesh MakeStation()
    {
        Paint steel = Paint.Hex(0x5E6472, 0.15f), dark = Paint.Hex(0x40384A, 0.1f), shell = Paint.Hex(0x5E6A80, 0.2f), snow = Paint.Hex(0xE4EEF6, 0.15f);
        return new Shape(0xFFFFFF, 35, b =>
        {
            // dome with a dark door, and a tunnel to a hut
            b.Fill = shell;
            b.Ball(new(0, 0, 0), new(3.4f, 3.1f, 3.4f), 10, 6);
            b.Fill = dark;
            b.Around(5, () => b.Box(new(0, 1.5f, 2.95f), new(0.9f, 0.8f, 0.6f), 0.1f, new(0.9f, 0.6f)), 20);
            b.Fill = steel;
            b.Rod(new(2.4f, 0.6f, -1.2f), new(5, 0.5f, -2.6f), 1, 1, 8);
            b.Box(new(5.6f, 0.8f, -3), new(3, 2.2f, 2.6f), 0.15f);
            // dish on a broken tripod
            b.At(Matrix4x4.CreateFromYawPitchRoll(0.5f, -0.55f, 0.35f) * Matrix4x4.CreateTranslation(-1.2f, 2.6f, 7.6f), () =>
            {
                b.Fill = steel;
                b.Lathe(14, Vector3.Zero, new(0.5f, -0.4f), new(2.6f, 0.35f), new(4.2f, 1.5f), new(4.05f, 1.65f), new(2.5f, 0.65f), new(0, 0.15f));
                b.Fill = dark;
                b.Around(3, () => b.Rod(new(0, 1.3f, 3.7f), new(0, 3.6f, 0.2f), 0.13f, 0.1f, 4));
                b.Ball(new(0, 3.7f, 0), new(0.5f, 0.5f, 0.5f), 6, 4);
            });
            b.Fill = dark;
            b.Rod(new(-1.2f, 2.4f, 7.6f), new(-3.4f, -0.2f, 6), 0.3f, 0.34f, 5);
            b.Rod(new(-1.2f, 2.4f, 7.6f), new(0.9f, -0.2f, 6.2f), 0.3f, 0.34f, 5);
            b.Rod(new(-1.2f, 2.4f, 7.6f), new(-0.8f, -0.2f, 9.8f), 0.3f, 0.34f, 5);
            b.Repaint((p, n, old) => n.Y > 0.72f && p.Z < 4.5f ? snow : old);
        }).Alone(3, 0.8f);
    }

    private static Mesh MakeLander()
    {
        Paint foil = Paint.Hex(0xA08858, 0.5f), crumpled = Paint.Hex(0x786448, 0.4f), grey = Paint.Hex(0x8C8A98, 0.2f), dark = Paint.Hex(0x34303E, 0.1f);
        return new Shape(0xFFFFFF, 30, b =>
        {
            b.Fill = foil;
            b.Tower(8, new(0, 1.3f, 0, 2.3f, 2.3f, crumpled), new(0, 1.6f, 0, 2.9f, 2.9f, foil), new(0, 3, 0, 2.9f, 2.9f, foil), new(0, 3.3f, 0, 2.5f, 2.5f, grey));
            b.Fill = dark;
            b.Lathe(10, new(0, 0, 0), new(1.3f, 0.5f), new(0.6f, 1.4f));
            b.Lathe(10, new(0, 3.3f, 0), new(1.2f, 0), new(1.1f, 0.25f), new(0, 0.1f));
            b.Around(4, () =>
            {
                b.Fill = grey;
                b.Rod(new(0, 2.9f, 2.6f), new(0, 0.3f, 5.2f), 0.2f, 0.16f, 5);
                b.Rod(new(0.9f, 1.6f, 2.7f), new(0, 0.6f, 4.9f), 0.12f, 0.12f, 4);
                b.Rod(new(-0.9f, 1.6f, 2.7f), new(0, 0.6f, 4.9f), 0.12f, 0.12f, 4);
                b.Fill = foil;
                b.Lathe(9, new(0, 0.05f, 5.2f), new(0.95f, 0.25f), new(0.7f, 0), new(0, 0));
                b.Fill = crumpled;
                b.Box(new(0, 2.3f, 2.75f), new(1.3f, 1, 0.4f), 0.08f);
            }, 45);
            // flag, stiffened by a rod
            b.Fill = grey;
            b.Rod(new(6.4f, -0.2f, 4), new(6.6f, 5, 4), 0.1f, 0.08f, 4);
            b.Fill = Paint.Hex(0xB4B0C4, 0.1f);
            b.Box(new(8, 4.1f, 4), new(2.8f, 1.7f, 0.12f), 0.02f);
            b.Fill = Paint.Hex(0x5C6494, 0.1f);
            b.Box(new(7.2f, 4.45f, 4), new(1.2f, 1, 0.16f), 0.02f);
        }).Alone(2.5f, 0.8f);
    }
}
