/// <summary>Colours that cover a whole unit under status effects.</summary>
public static class UnitAppearances
{
    /// <summary>Small enemies are darker than large ones, so that one can count these in a crowd.</summary>
    public static Appearance Small => Appearance.Tinted(Color.Rgb(0xECDCE0));

    // A shocked unit flickers between these two. Both are faint: many units may flicker at the same time, and a boss does for most of its fight.
    public static Appearance White => Appearance.Covered(Color.Rgb(0xD8CCFF, 0.3f));
    public static Appearance Black => Appearance.Covered(Color.Rgb(0x4A2CB8, 0.35f));

    public static Appearance Frozen => Appearance.Covered(Color.Rgb(0x4CA6EA, 0.74f));
    public static Appearance Poisoned(float strength) => Appearance.Covered(Color.Rgb(0x5CB814, strength));

    /// <summary>Short flash after a hit.</summary>
    public static Appearance HitFlash(float strength) => Appearance.Covered(Color.Rgb(0xFFF0D8, strength));

    /// <summary>Dead body, without glowing parts.</summary>
    public static Appearance Dead => new(0x30FFFFFF, Color.Rgb(0x2C2C38, 0.88f).Pack());
}
