public interface IProjectileMoveValidator
{
    /// <summary>False: the projectile stays where it is in this step, and hits nothing.</summary>
    bool CanMove { get; }
}
