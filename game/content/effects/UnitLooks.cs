/// <summary>What covers a unit from head to foot.</summary>
public static class UnitLooks
{
    public static Look White => Look.Covered(Color.Rgb(0xFFF6CC, 0.94f));
    public static Look Black => Look.Covered(Color.Rgb(0x181230, 0.9f));
    public static Look Frozen => Look.Covered(Color.Rgb(0x4CA6EA, 0.74f));
    public static Look Poisoned => Look.Covered(Color.Rgb(0x5CB814, 0.5f));

    /// <summary>For the blink of an eye.</summary>
    public static Look Struck(float strength) => Look.Covered(Color.Rgb(0xFFF0D8, strength));

    /// <summary>A corpse: the embers in it go out.</summary>
    public static Look Dead => new(0x30FFFFFF, Color.Rgb(0x2A1C2C, 0.62f).Pack());
}
