namespace Engine.Render;

/// <summary>A short light on everything around an effect.</summary>
/// <param name="Color">Colour of the light.</param>
/// <param name="Radius">Range in units.</param>
/// <param name="Strength">About 1 for a candle and 3 for an explosion.</param>
/// <param name="Life">Duration in seconds.</param>
public sealed record Flash(Color Color, float Radius, float Strength, float Life);
