/// <summary>Moves a projectile in place of its own flight.</summary>
public interface IProjectileMover
{
    /// <summary>By one physics step.</summary>
    void MoveProjectile();
}
