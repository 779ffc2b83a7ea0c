/// <summary>Visuals of beams, drawn along a <see cref="Line"/> with two points in the world. Widths are those at full strength.</summary>
public static class Beams
{
    private const uint Magenta = 0xFF40D0, Warm = 0xFFD890;

    /// <summary>Wide beam with rings, for a beam that stops at the first enemy.</summary>
    public static Line AddRam(SceneObject o) => Add(o, 2.1f, Magenta, 0xFFE8FA, BeamTrim.Rings);

    /// <summary>Beam with two thin rails, for a beam that pierces all enemies.</summary>
    public static Line AddLance(SceneObject o) => Add(o, 0.84f, Magenta, 0xFFE8FA, BeamTrim.Rails);

    /// <summary>Thin plain beam, for a beam to a single target.</summary>
    public static Line AddThread(SceneObject o) => Add(o, 0.52f, Magenta, 0xFFE8FA, BeamTrim.None);

    /// <summary>Beam with a wave around it, for a continuous beam.</summary>
    public static Line AddWinding(SceneObject o) => Add(o, 1.1f, Magenta, 0xFFE8FA, BeamTrim.Wave);

    /// <summary>Warm beam with moving barbs, for the charged crossbow.</summary>
    public static Line AddBolt(SceneObject o) => Add(o, 1.2f, Warm, 0xFFF8E0, BeamTrim.Barbs);

    private static Line Add(SceneObject o, float width, uint color, uint core, BeamTrim trim)
    {
        Line line = o.Add(new Line
        {
            Brush = new Brush { Bright = Color.Rgb(core), Dark = Color.Rgb(color), Intensity = 4.8f },
            Halo = new Brush { Bright = Color.Rgb(color, 0.34f), Intensity = 1.3f },
            Width = width,
            HaloWidth = 2.6f,
            Flicker = 0.12f,
        });
        o.Add(new BeamEnds { Line = line, Color = Color.Rgb(color), Trim = trim });
        return line;
    }
}
