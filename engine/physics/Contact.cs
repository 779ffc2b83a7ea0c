namespace Engine.Physics;

/// <summary>The first contact of a body with a watched collider.</summary>
/// <param name="Collider">The watched collider.</param>
/// <param name="Other">Collider of the body.</param>
/// <param name="Point">Position on the surface of the watched collider.</param>
public readonly record struct Contact(Collider Collider, Collider Other, Vector3 Point);
