/// <summary>Tells others what a projectile's blast will do.</summary>
public interface IExplosiveProjectile
{
    float Damage { get; }
    float Radius { get; }
    float Power { get; }
}
