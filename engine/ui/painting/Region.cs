namespace Engine.UI;

/// <summary>A piece of the atlas, in texels.</summary>
/// <param name="Range">Of letters: how far their distance field reaches.</param>
internal readonly record struct Region(float X, float Y, float Width, float Height, float Range = 0);
