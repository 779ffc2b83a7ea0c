namespace Engine.Render.Models;

/// <summary>Colour and material of a part of a model. Colours are sRGB.</summary>
public readonly record struct Paint(Vector3 Color, float Gloss = 0.15f, float Glow = 0)
{
    public static implicit operator Paint(uint rgb) => Hex(rgb);

    public static Paint Hex(uint rgb, float gloss = 0.15f, float glow = 0) =>
        new(new Vector3((rgb >> 16) & 255, (rgb >> 8) & 255, rgb & 255) / 255f, gloss, glow);

    public Paint Lighter(float factor) => this with { Color = Vector3.Clamp(Color * factor, Vector3.Zero, Vector3.One) };

    public Paint Mix(Paint other, float amount) =>
        new(Vector3.Lerp(Color, other.Color, amount), float.Lerp(Gloss, other.Gloss, amount), float.Lerp(Glow, other.Glow, amount));
}
