/// <summary>Replaces the movement of a projectile.</summary>
public interface IProjectileMover
{
    /// <summary>Moves the projectile by one physics step.</summary>
    void MoveProjectile();
}
