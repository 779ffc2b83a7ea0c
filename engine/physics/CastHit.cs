namespace Engine.Physics;

/// <summary>Result of a cast.</summary>
/// <param name="Point">Position on the collider's surface.</param>
/// <param name="Normal">Surface normal, which points out of the collider.</param>
/// <param name="Distance">Distance from the start of the cast to the contact.</param>
/// <param name="Collider">Null if the cast hit nothing.</param>
public readonly record struct CastHit(Vector3 Point, Vector3 Normal, float Distance, Collider? Collider);
