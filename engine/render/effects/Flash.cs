namespace Engine.Render;

/// <summary>A short light on everything around it, and on the ground below.</summary>
/// <param name="Color">Of the light.</param>
/// <param name="Radius">How far it reaches.</param>
/// <param name="Strength">1 is a candle, 3 a blast.</param>
/// <param name="Life">Seconds until it is gone.</param>
public sealed record Flash(Color Color, float Radius, float Strength, float Life);
