/// <summary>Lines on the map of a planet.</summary>
public static class LockedPaths
{
    private const uint Red = 0xFF3E02;

    /// <summary>Line from a locked zone to a zone that locks it.</summary>
    public static Template Line => Template.Of("effect/locked-path", o => o.Add(new LockedPathVfx
    {
        Line = o.Add(new Line
        {
            Brush = new Brush { Bright = Color.Rgb(0xFFD9C8), Dark = Color.Rgb(Red), Intensity = 2.5f },
            Halo = new Brush { Bright = Color.Rgb(Red, 0.6f) },
            Width = 3,
            HaloWidth = 4,
        }),
    }));
}
