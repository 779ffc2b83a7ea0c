/// <summary>What covers a unit from head to foot.</summary>
public static class UnitAppearances
{
    // A shock flickers between these two. Both lean to the lightning's violet and let the body show: a whole crowd may flicker at once.
    public static Appearance White => Appearance.Covered(Color.Rgb(0xD8CCFF, 0.7f));
    public static Appearance Black => Appearance.Covered(Color.Rgb(0x3C2890, 0.84f));

    public static Appearance Frozen => Appearance.Covered(Color.Rgb(0x4CA6EA, 0.74f));
    public static Appearance Poisoned => Appearance.Covered(Color.Rgb(0x5CB814, 0.5f));

    /// <summary>For the blink of an eye.</summary>
    public static Appearance HitFlash(float strength) => Appearance.Covered(Color.Rgb(0xFFF0D8, strength));

    /// <summary>Dead body, without its glow.</summary>
    public static Appearance Dead => new(0x30FFFFFF, Color.Rgb(0x2A1C2C, 0.74f).Pack());
}
