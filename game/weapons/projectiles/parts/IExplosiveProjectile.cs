/// <summary>Parameters of a projectile's explosion, for other components.</summary>
public interface IExplosiveProjectile
{
    float Damage { get; }
    float Radius { get; }
    float Power { get; }
}
