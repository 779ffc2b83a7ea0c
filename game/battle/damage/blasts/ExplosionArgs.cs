/// <summary>Parameters of an explosion. Every target within the radius takes the full damage.</summary>
/// <param name="Position">Centre.</param>
/// <param name="Damage">Damage per target.</param>
/// <param name="Radius">In units.</param>
/// <param name="Power">Strength of the push.</param>
public readonly record struct ExplosionArgs(Vector3 Position, float Damage, float Radius, float Power);
