/// <summary>Shared style of the player's buildings, turrets and troops: white armour, yellow for troops, blue, gunmetal and cyan light, with straight lines, chamfers and symmetry.</summary>
/// <remarks>This distinguishes them from all enemies. Forward is +z, towards the enemies.</remarks>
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

    /// <summary>Armour of troops. It contrasts with all grounds, with the enemies and with frozen ones.</summary>
    public static readonly Paint Yellow = Paint.Hex(0xFFC400, 0.2f);

    /// <summary>Light colours, used only by the player's side.</summary>
    public static readonly Paint
        Cyan = Paint.Hex(0x5AE8FF, 0, 1),
        CyanSoft = Paint.Hex(0x4AC8F0, 0, 0.45f),
        Amber = Paint.Hex(0xFFB040, 0, 1);

    public static Shape Hard(Paint fill, Action<MeshBuilder> build) => Hard(fill, 42, build);

    /// <param name="fill">First paint.</param>
    /// <param name="crease">Edges up to this angle, in degrees, are shaded smoothly.</param>
    /// <param name="build">Builds the shape.</param>
    public static Shape Hard(Paint fill, float crease, Action<MeshBuilder> build) => new(fill, crease, build);
}
