namespace Engine.Physics;

/// <summary>What a cast has met.</summary>
/// <param name="Point">On the collider's surface.</param>
/// <param name="Normal">Out of the collider, towards what was cast.</param>
/// <param name="Distance">How far it came before it touched.</param>
/// <param name="Collider">None in an empty hit.</param>
public readonly record struct CastHit(Vector3 Point, Vector3 Normal, float Distance, Collider? Collider);
