/// <summary>A blast. Whoever is in its reach takes all of its damage.</summary>
/// <param name="Position">Its middle.</param>
/// <param name="Damage">To each.</param>
/// <param name="Radius">Its reach.</param>
/// <param name="Power">How hard it pushes.</param>
public readonly record struct ExplosionArgs(Vector3 Position, float Damage, float Radius, float Power);
