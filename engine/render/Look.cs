namespace Engine.Render;

/// <summary>How a thing looks in this frame; all its parts share it.</summary>
/// <param name="Tint">Red, green and blue multiply the painted colour; alpha scales its glow, 128 = as painted.</param>
/// <param name="Cover">Painted over the model, alpha = how much: frozen, hit flash, charred, dead.</param>
/// <param name="Lamp">Light received from fires nearby, 255 = 4.</param>
public readonly record struct Look(uint Tint, uint Cover, uint Lamp)
{
    public static readonly Look Plain = new(0x80FFFFFF, 0, 0);

    public static uint Pack(float r, float g, float b, float a) =>
        Byte(r) | (Byte(g) << 8) | (Byte(b) << 16) | (Byte(a) << 24);

    private static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255);
}
