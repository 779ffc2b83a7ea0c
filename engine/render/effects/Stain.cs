namespace Engine.Render;

/// <summary>A mark that stays on the ground. It costs nothing once it is there.</summary>
/// <param name="Size">Its radius.</param>
/// <param name="Bright">For the light parts of the picture. Its alpha is that of the whole.</param>
/// <param name="Dark">For the dark parts.</param>
/// <param name="Shapes">One of them is picked.</param>
public sealed record Stain(FloatRange Size, Color Bright, Color Dark, params SpriteShape[] Shapes);
