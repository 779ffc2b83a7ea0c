/// <summary>Part of a projectile that flies to a point. Set the target before the shot.</summary>
public interface IProjectileTargetSetter
{
    Vector3 Target { get; set; }
}
