/// <summary>What covers a unit from head to foot.</summary>
public static class UnitLooks
{
    public static Look White => Look.Covered(Color.Rgb(0xE4F6FF, 0.85f));
    public static Look Black => Look.Covered(Color.Rgb(0x1C1838, 0.8f));
    public static Look Frozen => Look.Covered(Color.Rgb(0x9EDBFA, 0.8f));

    /// <summary>A corpse: the embers in it go out.</summary>
    public static Look Dead => new(0x30FFFFFF, Color.Rgb(0x2A1C2C, 0.62f).Pack());
}
