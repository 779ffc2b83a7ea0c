/// <summary>What the player's things have in common: white armour, team blue, gunmetal, cyan light. Straight lines, chamfers, symmetry.</summary>
/// <remarks>Everything the enemies are not. Forward = +z, towards them.</remarks>
public static class ArmourKit
{
    public static readonly Coat
        White = Coat.Hex(0xDDE6EE, 0.35f),
        Panel = Coat.Hex(0xB4C2D0, 0.3f),
        Blue = Coat.Hex(0x2F6FD0, 0.45f),
        BlueDark = Coat.Hex(0x1F4488, 0.35f),
        Steel = Coat.Hex(0x7D8DA0, 0.5f),
        Gunmetal = Coat.Hex(0x3E4857, 0.55f),
        Dark = Coat.Hex(0x232A36, 0.3f),
        Copper = Coat.Hex(0xC47A48, 0.7f),
        Signal = Coat.Hex(0xF2A32C, 0.3f);

    /// <summary>Light. Nothing but the player's burns like this.</summary>
    public static readonly Coat
        Cyan = Coat.Hex(0x5AE8FF, 0, 1),
        CyanSoft = Coat.Hex(0x4AC8F0, 0, 0.45f),
        Amber = Coat.Hex(0xFFB040, 0, 1);

    public static Shape Hard(Coat fill, Action<MeshBuilder> build) => Hard(fill, 42, build);

    /// <param name="fill">The paint that it begins with.</param>
    /// <param name="crease">Up to this angle, in degrees, faces are shaded as one.</param>
    /// <param name="build">What it is made of.</param>
    public static Shape Hard(Coat fill, float crease, Action<MeshBuilder> build) => new(fill, crease, build);
}
