namespace Engine.UI;

/// <summary>A rectangle of the atlas, in texels.</summary>
/// <param name="Range">Of letters: the reach of their distance field.</param>
internal readonly record struct Region(float X, float Y, float Width, float Height, float Range = 0);
