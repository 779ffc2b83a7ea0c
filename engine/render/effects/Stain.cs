namespace Engine.Render;

/// <summary>A mark that stays on the ground. It is painted into the ground's texture.</summary>
/// <param name="Size">Radius in units.</param>
/// <param name="Bright">Colour of the light parts of the picture. Its alpha applies to the whole.</param>
/// <param name="Dark">Colour of the dark parts.</param>
/// <param name="Shapes">One of them is picked at random.</param>
public sealed record Stain(FloatRange Size, Color Bright, Color Dark, params SpriteShape[] Shapes);
