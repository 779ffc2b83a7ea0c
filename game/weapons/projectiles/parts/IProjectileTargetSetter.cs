/// <summary>A part of a projectile that steers to a point. Whoever shoots sets it first.</summary>
public interface IProjectileTargetSetter
{
    Vector3 Target { get; set; }
}
