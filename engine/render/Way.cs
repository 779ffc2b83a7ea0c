namespace Engine.Render;

/// <summary>A paved path on a <see cref="HomeGround"/>.</summary>
/// <param name="From">Start: x and z.</param>
/// <param name="To">End: x and z.</param>
/// <param name="HalfWidth">Distance from the middle to the edge.</param>
public readonly record struct Way(Vector2 From, Vector2 To, float HalfWidth);
