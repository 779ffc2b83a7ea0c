namespace Engine.Render;

/// <summary>A flagged way on a <see cref="HomeGround"/>.</summary>
/// <param name="From">Start: x and z.</param>
/// <param name="To">End: x and z.</param>
/// <param name="HalfWidth">From its middle to its border.</param>
public readonly record struct Way(Vector2 From, Vector2 To, float HalfWidth);
