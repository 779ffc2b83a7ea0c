namespace Engine.Physics;

/// <summary>A body has begun to touch a collider.</summary>
/// <param name="Collider">The one that is watched.</param>
/// <param name="Other">The body's.</param>
/// <param name="Point">On the surface of the watched one.</param>
public readonly record struct Contact(Collider Collider, Collider Other, Vector3 Point);
