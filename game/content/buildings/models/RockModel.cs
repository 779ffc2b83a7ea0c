/// <summary>Boulders with plants between them, for empty slots.</summary>
public static class RockModel
{
    private static readonly Paint s_rock = Paint.Hex(0xA58590, 0.06f), s_light = Paint.Hex(0xD8B6A6, 0.06f), s_dark = Paint.Hex(0x6A5064, 0.05f);

    public static BuildingModel Rock => field ??= new BuildingModel(3, b =>
    {
        b.Crease(18);
        b.Fill = s_rock;
        foreach ((float x, float z, float radius, float height) in ((float, float, float, float)[])[(0.6f, 0.8f, 2.5f, 2.9f), (-2.2f, -0.9f, 1.7f, 1.8f), (1.9f,
            -1.9f, 1.35f, 1.2f), (3.4f, 0.9f, 0.7f, 0.6f), (-1, -2.9f, 0.6f, 0.5f)])
        {
            b.Seed((uint)(radius * 91));
            b.Ball(new(x, height * 0.32f, z), new(radius, height * 0.8f, radius * 0.9f), 12, 5, s_dark, 0.17f);
        }
        b.Repaint((_, normal, paint) => normal.Y > 0.62f ? s_light : paint);
        b.Crease(60);
        b.Fill = Paint.Hex(0x7FA04E, 0.04f);
        for (int i = 0; i < 5; i++)
            b.Ball(new(MathF.Cos(i * 1.9f) * 3.3f, 0.2f, MathF.Sin(i * 1.9f) * 2.9f), new(0.5f, 0.34f, 0.45f), 6, 3, Paint.Hex(0x3B6446, 0.04f), 0.12f);
    });
}
