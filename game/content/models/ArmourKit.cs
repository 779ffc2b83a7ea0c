/// <summary>What the player's things have in common: white armour, team blue, gunmetal, cyan light. Straight lines, chamfers, symmetry.</summary>
/// <remarks>Everything the enemies are not. Forward = +z, towards them.</remarks>
public static class ArmourKit
{
    public static readonly Paint
        White = Paint.Hex(0xDDE6EE, 0.35f),
        Panel = Paint.Hex(0xB4C2D0, 0.3f),
        Blue = Paint.Hex(0x2F6FD0, 0.45f),
        BlueDark = Paint.Hex(0x1F4488, 0.35f),
        Steel = Paint.Hex(0x7D8DA0, 0.5f),
        Gunmetal = Paint.Hex(0x3E4857, 0.55f),
        Dark = Paint.Hex(0x232A36, 0.3f),
        Copper = Paint.Hex(0xC47A48, 0.7f),
        Signal = Paint.Hex(0xF2A32C, 0.3f);

    /// <summary>Light. Nothing but the player's burns like this.</summary>
    public static readonly Paint
        Cyan = Paint.Hex(0x5AE8FF, 0, 1),
        CyanSoft = Paint.Hex(0x4AC8F0, 0, 0.45f),
        Amber = Paint.Hex(0xFFB040, 0, 1);

    public static Shape Hard(Paint fill, Action<MeshBuilder> build) => Hard(fill, 42, build);

    /// <param name="fill">The paint that it begins with.</param>
    /// <param name="crease">Up to this angle, in degrees, faces are shaded as one.</param>
    /// <param name="build">What it is made of.</param>
    public static Shape Hard(Paint fill, float crease, Action<MeshBuilder> build) => new(fill, crease, build);
}
